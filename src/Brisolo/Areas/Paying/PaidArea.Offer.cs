namespace Brisolo;

/// <summary>What others may know of a pad: whether it sells something, and for how much.</summary>
public abstract partial class PaidArea
{
    /// <summary>Whoever steps on it now can pay.</summary>
    public bool IsOnOffer => IsLive && createCollider.IsLive && IsForSale && !IsPaid;

    /// <summary>The money that is still missing.</summary>
    public long MoneyOwed => curCost.GetValueOrDefault(ItemType.Money) * MoneyUnit;

    public long WholeMoneyPrice => (long)MaxCreateCost * MoneyUnit;

    /// <summary>What was paid here already. A pad that has not woken yet knows no price.</summary>
    public long MoneyPaid => Math.Max(WholeMoneyPrice - MoneyOwed, 0);

    /// <summary>How often it was paid in full since the restaurant was put up: a pad for upgrades sells more than once.</summary>
    public int TimesPaid { get; private set; }

    /// <summary>The pads of the current restaurant that are on offer, the cheapest first.</summary>
    public static IEnumerable<PaidArea> OnOffer() =>
        gameManager.CurStage.Object.GetAllInChildren<PaidArea>().Where(static pad => pad.IsOnOffer).OrderBy(static pad => pad.MoneyOwed);
}
