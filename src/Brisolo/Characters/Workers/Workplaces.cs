using Worker_State;

namespace Brisolo;

/// <summary>
/// Everywhere that workers go. A new station implements <see cref="IPickupStation"/> or <see cref="IStorageStation"/>, or is a
/// <see cref="StaffedStation"/>, and gets a row here.
/// </summary>
public static class Workplaces
{
    internal static readonly StationList<Table> Tables = new(static game => game.ZoneTables);
    internal static readonly StationList<TrashBox> TrashBoxes = new(static game => game.ZoneTrashBox);
    internal static readonly StationList<IPickupStation> Machines = new(static game => game.ZoneCoffeeMachines);
    internal static readonly StationList<IPickupStation> Boxes = new(static game => game.ZonePackageTables);
    internal static readonly CleanTable Cleaning = new(Tables);

    /// <summary>What a worker with empty hands may do. Of those that have work for him, the dice pick one.</summary>
    public static readonly JobState[] Jobs =
    [
        Cleaning,
        new PickupIngredients(Machines),
        new ManPost(new(static game => game.ZoneCounters)),
        new ManPost(new(static game => game.ZonePackageTables)),
        new PickupPackages(Boxes),
        new ManPost(new(static game => game.ZoneDriveCarCounters)),
    ];

    /// <summary>Where loads are brought, the counters first. With equal stock the earlier row wins, unless the later one shares ties.</summary>
    public static readonly StorageRow[] Storages =
    [
        new(new(static game => game.ZoneCounters)),
        new(new(static game => game.ZonePackageTables), SharesTies: true),
        new(new(static game => game.Kiosk), SharesTies: true, YieldsToCounters: true),
        new(new(static game => game.TakeOutTable), SharesTies: true, YieldsToCounters: true),
        new(new(static game => game.ZoneDriveCarCounters)),
    ];
}
