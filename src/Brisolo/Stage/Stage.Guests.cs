namespace Brisolo;

/// <summary>Who comes here, how often, and what they ask for.</summary>
public sealed partial class Stage
{
    public float customerSpawnTime = 5;         // seconds, as all of these
    public float kioskCustomerSpawnTime = 5;
    public float takeOutTableCustomerSpawnTime = 2;
    public float parkingCustomerSpawnTime = 15;
    public float carSpawnTime = 5;

    /// <summary>How many stand in one line.</summary>
    public int maxCustomerCount = 5;
    public int maxKioskCustomerCount = 1;
    public int maxTakeOutTableCustomerCount = 5;
    public int maxCarCount = 5;

    public List<CustomerType> customerType { get; } = [];

    public List<CustomerVIPType> customerVIPType { get; } = [];

    public List<CarType> driveCarType { get; } = [];

    public List<CarVIPType> driveCarVIPType { get; } = [];

    /// <summary>The chance of guests who pay more, in percent at most.</summary>
    public float customerVIPRate;
    public float driveCarVIPRate;

    /// <summary>With so many tables more, everybody orders so many items more.</summary>
    public int orderCountPerTableCount = 2;
    public int orderCountPerTable = 1;

    /// <summary>What guests want more, the more tables there are.</summary>
    public int MoreForTables(int tables) => orderCountPerTableCount > 0 ? tables / orderCountPerTableCount * orderCountPerTable : 0;

    /// <summary>Where people wait who fetch what was ordered by phone.</summary>
    public SceneObject[] deliveryCustomerDestination = [];
}
