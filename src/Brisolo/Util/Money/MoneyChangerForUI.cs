using Common;

namespace Brisolo;

/// <summary>For a picture of money, on the screen or on a canvas in the restaurant.</summary>
public sealed class MoneyChangerForUI : MoneyChanger
{
    public EMoneyType Type { get; set; }

    /// <summary>How large a stack is.</summary>
    public int Kind { get; set; }

    protected override void OnChangeStageEvent() => Object.Get<Image>()?.Picture = MoneySprites.Get(Type, Kind, moneyIndex: MoneyIndex);
}
