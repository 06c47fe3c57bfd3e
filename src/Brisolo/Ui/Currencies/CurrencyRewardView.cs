using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>A line that tells how much of a currency was won.</summary>
public sealed class CurrencyRewardView : Component
{
    const float Width = 240;
    const float Height = 64;
    const float Gap = 12;
    const float LetterSize = 42;
    static readonly Color TEXT_MONEY_COLOR = "#88FF00";
    static readonly Color TEXT_JEWEL_COLOR = "#EF0AFF";

    Label TMP_Currency = null!;
    Image IMG_Currency = null!;

    public ECurrencyType CurrencyType { get; set; }

    public static CurrencyRewardView Build(SceneObject parent)
    {
        SceneObject line = parent.AddBox("CurrencyReward").Sized(Width, Height).Object;
        line.Add<RowLayout>().Spacing = Gap;
        return line.Add<CurrencyRewardView>(view =>
        {
            view.IMG_Currency = line.AddPicture("Icon", "IconMoney", Height);
            view.TMP_Currency = line.AddText("Amount", "", LetterSize).Rimmed(Inks.Ink, 4);
            view.TMP_Currency.Object.Add<ContentFitter>();
        });
    }

    public void Init(ECurrencyType rewardType, int value)
    {
        CurrencyType = rewardType;
        Refresh(rewardType, value);
    }

    public void Refresh(ECurrencyType rewardType, int value)
    {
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
