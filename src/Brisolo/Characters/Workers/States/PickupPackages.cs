namespace Worker_State;

/// <summary>Fetches boxes from the nearest packing table, unless a switch leaves that to the cook.</summary>
public sealed class PickupPackages(StationList<IPickupStation> tables) : PickupIngredients(tables)
{
    protected override float? RankOf(IPickupStation station, int zone, Worker worker) =>
        gameManager.ABWorker == 0 && FindsRoom(station, worker) ? worker.SquaredDistanceTo(station.PickupPoint) : null;
}
