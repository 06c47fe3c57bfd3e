namespace Brisolo;

/// <summary>People who walk about on the world map.</summary>
public enum WorldMapCustomerType
{
    Customer,
    Total,
}
