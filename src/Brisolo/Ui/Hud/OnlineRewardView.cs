/*
 * Builds a card that offers money in three ways: a larger sum for a video or for jewels, and a
 * smaller one for nothing. The constructor leaves it hidden, and OnlineReward attaches what the
 * buttons do. Write has to come before Show, and may come again while the card is up to change
 * only the amounts. Object.Active is the shared state: OnlineReward reads it to tell whether an
 * offer stands, and clears it to end one.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// A small card in the corner with money for whoever keeps playing. It is no window: it covers little, holds nothing up,
/// and waits until somebody has time for it.
/// </summary>
sealed class OnlineRewardView
{
    const float Width = 290;
    const float ButtonHeight = 74;
    const string SingleShare = "单倍领取 ";

    readonly Label freeText;

    internal OnlineRewardView(SceneObject place)
    {
        Object = place.AddCard("OnlineReward", "PanelCream");
        Object.Active = false;
        // The card gives up filling the width, so that the fixed width below can hold.
        Object.Get<FillsRoom>()!.Width = false;
        Object.GetOrAdd<UiRect>().Sized(Width, 0);
        SceneObject head = Object.AddRow("Head", gap: Layouts.Gap / 2);
        head.AddPicture("Gift", "IconGift", 64);
        head.AddLabel("Title", LocaleKey.ONLINE_REWARD.Locale(), TextSizes.Heading);
        ForVideo = OfferButton.ForVideo(Object, "OnlineRewardADButton", ButtonHeight);
        ForJewels = OfferButton.ForJewels(Object, "OnlineRewardJewelButton", GameManager.AD_JEWEL_USE_VALUE, ButtonHeight);
        Free = OfferButton.KeepRoom(Object, ButtonHeight).AddButton("OnlineRewardGetButton", ButtonColor.Green, 0, ButtonHeight);
        Free.Object.Wide();
        freeText = Free.Face!.AddText("Gain", "", TextSizes.Body).Rimmed(Buttons.RimOf(ButtonColor.Green));
        freeText.Shrinks = true;
        freeText.Rect.Stretch(left: Layouts.Gap, right: Layouts.Gap);
    }

    internal SceneObject Object { get; }

    internal OfferButton ForVideo { get; }

    internal OfferButton ForJewels { get; }

    internal Button Free { get; }

    internal void Write(long much, long little, bool isVideoReady)
    {
        ECurrencyType money = Wallet.CurrentMoney;
        // Paying must bring more than the free button: if both sums come out as 50, neither paid
        // offer is shown as available.
        ForVideo.Show(Amounts.Of(money, much), isVideoReady && much > little);
        ForJewels.Show(Amounts.Of(money, much), much > little);
        freeText.Text = SingleShare + Amounts.Of(money, little);
    }

    internal void Show()
    {
        Object.Active = true;
        Object.PopUp(0.25f).Id(Kit.TweenId);
    }
}
