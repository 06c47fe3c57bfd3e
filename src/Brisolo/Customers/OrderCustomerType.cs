namespace Brisolo;

/// <summary>Where a guest orders; <see cref="Total"/> for those who line up at a counter.</summary>
public enum OrderCustomerType
{
    DeliveryCustomer,
    TableCustomer,
    Kiosk,
    TakeOutTable,
    Total,
}
