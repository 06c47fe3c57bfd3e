namespace Brisolo;

/// <summary>Toilets for guests.</summary>
public sealed class RestRoom : Component
{
    public MoneyArea moneyArea = null!;
}
