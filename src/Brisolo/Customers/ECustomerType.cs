namespace Brisolo;

/// <summary>What sort of customer somebody is.</summary>
public enum ECustomerType
{
    Normal,
    VIP,

    /// <summary>Ordered by phone, and eats here.</summary>
    Table,

    /// <summary>Fetches what was ordered by phone.</summary>
    Delivery,
}
