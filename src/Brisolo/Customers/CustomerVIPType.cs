namespace Brisolo;

/// <summary>The kinds of VIP customers.</summary>
public enum CustomerVIPType
{
    VIPCustomer,
    Total,
}
