/*
 * Fills a card with an icon and an amount for one kind of currency. Build has to come first, since
 * it makes the picture and the label that Init and Refresh write to. Open and Close only switch
 * the card on and off and leave its content as it was.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>A card that tells how much of a currency was won.</summary>
public sealed class CurrencyRewardView : Component
{
    const float IconSize = 72;
    static readonly Color TEXT_MONEY_COLOR = "#88FF00";
    static readonly Color TEXT_JEWEL_COLOR = "#EF0AFF";

    Label TMP_Currency = null!;
    Image IMG_Currency = null!;

    public ECurrencyType CurrencyType { get; set; }

    public static CurrencyRewardView Build(SceneObject parent)
    {
        SceneObject card = parent.AddRowCard("CurrencyReward", "CardNight");
        return card.Add<CurrencyRewardView>(view =>
        {
            view.IMG_Currency = card.AddPicture("Icon", "IconMoney", IconSize);
            view.TMP_Currency = card.AddLabel("Amount", "", TextSizes.Amount).Rimmed(Inks.Ink);
        });
    }

    public void Init(ECurrencyType rewardType, long value)
    {
        CurrencyType = rewardType;
        Refresh(rewardType, value);
    }

    /// <summary>
    /// CurrencyType stays as it was, since only Init stores it: a call with another type changes
    /// the look alone.
    /// </summary>
    public void Refresh(ECurrencyType rewardType, long value)
    {
        // Whatever is neither jewel nor token counts as money here, that of events included, and
        // the colour below splits the types the same way.
        IMG_Currency.Picture = rewardType switch
        {
            ECurrencyType.Jewel => SpriteStorage.Get(SpriteId.RewardJewel1),
            ECurrencyType.Token => SpriteStorage.Get(SpriteId.Token),
            _ => Common.Helper.GetMoneySprite(Common.EMoneyType.Offline),
        };
        TMP_Currency.Color = rewardType is ECurrencyType.Jewel or ECurrencyType.Token ? TEXT_JEWEL_COLOR : TEXT_MONEY_COLOR;
        Common.Helper.SetCountText(value, TMP_Currency, "+");
    }

    public void Open() => Object.Active = true;

    public void Close() => Object.Active = false;
}
