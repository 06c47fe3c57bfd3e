namespace Brisolo;

/// <summary>Where guests leave their cars while they eat.</summary>
public sealed class Parking : Component
{
    public MoneyArea moneyArea = null!;
}
