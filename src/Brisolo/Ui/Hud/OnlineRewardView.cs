namespace Brisolo;

/// <summary>
/// A small card at the edge of the screen with money for whoever keeps playing. It covers little and holds nothing up:
/// it waits until somebody has time for it.
/// </summary>
public sealed class OnlineRewardView : Component
{
    const float Width = 216;
    const float Height = 236;
    const float ButtonWidth = 184;
    const float FromTop = 184;

    Label onlineRewardText = null!;
    Label onlineRewardText_ad = null!;

    public Button JewelButton { get; private set; } = null!;

    public Button ADButton { get; private set; } = null!;

    public Button GetButton { get; private set; } = null!;

    /// <summary>It is hidden at first.</summary>
    public static OnlineRewardView Build(SceneObject parent)
    {
        SceneObject card = parent.AddPanel("OnlineReward").Rect.Pin(Anchor.TopLeft, 14, FromTop).Sized(Width, Height).Object;
        card.Active = false;
        return card.Add<OnlineRewardView>(view =>
        {
            card.AddPicture("Gift", "IconGift", 76).Rect.Pin(Anchor.TopLeft, 10, 12);
            view.onlineRewardText_ad = card.AddText("Amount", "", 34);
            view.onlineRewardText_ad.Rect.Pin(Anchor.TopRight, 16, 24).Sized(110, 50);
            view.onlineRewardText_ad.Shrinks = true;
            view.ADButton = AddButton(card, "OnlineRewardADButton", ButtonColor.Blue, 84);
            view.ADButton.Write("", icon: "IconAd");
            view.JewelButton = AddButton(card, "OnlineRewardJewelButton", ButtonColor.Yellow, 84);
            view.JewelButton.Write($"{GameManager.AD_JEWEL_USE_VALUE}", icon: "IconJewel");
            view.GetButton = AddButton(card, "OnlineRewardGetButton", ButtonColor.White, 18);
            view.onlineRewardText = view.GetButton.Write("", 24);
        });
    }

    /// <summary>What a video or some jewels give, and what can simply be taken.</summary>
    public void Show(long forVideo, long forNothing)
    {
        Common.Helper.SetCountText(forVideo, onlineRewardText_ad, "<sprite=Picture/IconMoney>");
        Common.Helper.SetCountText(forNothing, onlineRewardText, "单倍领取 ");
        Object.Active = true;
        Object.PopUp(0.25f).Id(Kit.TweenId);
    }

    static Button AddButton(SceneObject card, string name, ButtonColor color, float fromBottom)
    {
        Button button = card.AddButton(name, color, ButtonWidth, 58);
        button.Object.GetOrAdd<UiRect>().Pin(Anchor.Bottom, 0, fromBottom);
        return button;
    }
}
