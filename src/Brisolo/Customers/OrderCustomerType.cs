namespace Brisolo;

/// <summary>The way in which somebody orders. The first two are also the kinds of those who order by phone.</summary>
public enum OrderCustomerType
{
    DeliveryCustomer,
    TableCustomer,
    Kiosk,
    TakeOutTable,

    /// <summary>At a counter.</summary>
    Total,
}
