namespace Brisolo;

/// <summary>Who comes here, how often, and what they ask for.</summary>
public sealed partial class Stage
{
    public float customerSpawnTime = 3.5f;      // seconds, as all of these; with two zones, about what both cashiers can serve
    public float kioskCustomerSpawnTime = 5;
    public float takeOutTableCustomerSpawnTime = 2;
    public float parkingCustomerSpawnTime = 15;
    public float carSpawnTime = 7;              // with two zones, about what the best packer can serve

    /// <summary>How many stand in one line.</summary>
    public int maxCustomerCount = 10;           // most of them are still on their way: with fewer, a quick counter waits
    public int maxKioskCustomerCount = 1;
    public int maxTakeOutTableCustomerCount = 5;
    public int maxCarCount = 5;

    public List<CustomerType> customerType { get; } = [];

    public List<CustomerVIPType> customerVIPType { get; } = [];

    public List<CarType> driveCarType { get; } = [];

    public List<CarVIPType> driveCarVIPType { get; } = [];

    /// <summary>The highest chance of a VIP customer, in percent.</summary>
    public float customerVIPRate;
    public float driveCarVIPRate;

    /// <summary>Every <c>orderCountPerTableCount</c> tables add <c>orderCountPerTable</c> items to each order.</summary>
    public int orderCountPerTableCount = 2;
    public int orderCountPerTable = 1;

    /// <summary>The extra items in each order, by the number of tables built.</summary>
    public int MoreForTables(int tables) => orderCountPerTableCount > 0 ? tables / orderCountPerTableCount * orderCountPerTable : 0;

    /// <summary>Where people wait who fetch what was ordered by phone: a place for each zone.</summary>
    public List<Vector3> deliveryCustomerDestination { get; } = [];

    /// <summary>From where the estate agent comes.</summary>
    public Vector3 directionStartPosition;

    /// <summary>Where the street leads on from there, to a place that no camera gets to see.</summary>
    public Vector3 StreetEnd { get; set; }
}
