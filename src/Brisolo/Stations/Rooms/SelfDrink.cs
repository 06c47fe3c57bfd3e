namespace Brisolo;

/// <summary>Where guests draw their own drinks.</summary>
public sealed class SelfDrink : Component
{
    public MoneyArea moneyArea = null!;
}
