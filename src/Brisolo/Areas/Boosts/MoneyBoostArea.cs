namespace Brisolo;

/// <summary>A gift of money, with a pile of its own.</summary>
public sealed class MoneyBoostArea : BoostArea
{
    public MoneyArea moneyArea = null!;
}
