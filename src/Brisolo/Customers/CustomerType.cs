namespace Brisolo;

/// <summary>Ordinary guests.</summary>
public enum CustomerType
{
    Customer,
    Total,
}
