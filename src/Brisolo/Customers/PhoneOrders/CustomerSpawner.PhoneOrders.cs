namespace Brisolo;

/// <summary>Who orders by phone comes however long the lines are: the rider at once, the streamer in place of the next customer.</summary>
public sealed partial class CustomerSpawner
{
    /// <summary>Whom the <see cref="PhoneOrderManager"/> has asked for, until he comes.</summary>
    public OrderCustomerType? WantedByPhone { get; set; }

    /// <summary>He puts himself back where he was.</summary>
    public static PhoneOrderCustomer SpawnPhoneOrderCustomerForLoadTempData(OrderCustomerType type) => TakeFromPool(type, default);

    static PhoneOrderCustomer TakeFromPool(OrderCustomerType type, Vector3 place) =>
        phoneOrderManager.Customer = objectPoolManager.PopFromPool(type, place).Get<PhoneOrderCustomer>()!;

    void SpawnPhoneOrderCustomer(OrderCustomerType type)
    {
        Counter counter = gameManager.ZoneCounters.SelectMany(static zone => zone)
            .Where(static counter => counter.Object.ActiveInHierarchy)
            .MinBy(static counter => counter.Line.Members.Count)!;
        WantedByPhone = null;
        TakeFromPool(type, PlaceToAppear(counter.Line)).Spawn(counter);
    }
}
