namespace Brisolo;

/// <summary>Guests who pay more.</summary>
public enum CustomerVIPType
{
    VIPCustomer,
    Total,
}
