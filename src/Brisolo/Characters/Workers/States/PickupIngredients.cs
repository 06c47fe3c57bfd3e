namespace Worker_State;

/// <summary>Fills his hands at a station that makes things: the one whose kind is shortest where it is sold, however far it is.</summary>
public class PickupIngredients(StationList<IPickupStation> stations) : StationJob<IPickupStation>(stations)
{
    protected override Claim ClaimOf(IPickupStation station) => station.Output.Claim;

    protected override Vector3 PlaceOf(IPickupStation station) => station.PickupPoint;

    protected override bool HasWork(IPickupStation station) => station.Output.Count > 0;

    protected override float? RankOf(IPickupStation station, int zone, Worker worker) =>
        FindsRoom(station, worker) ? Demand.StockIn(zone, station.Output.ItemType) : null;

    protected override Steps Work(IPickupStation station, Worker worker) => station.Output.Claim.Do(worker, Take(station.Output, worker));

    /// <summary>He fetches nothing that he could not put down: with full hands he clears no table, and then nothing is sold.</summary>
    protected static bool FindsRoom(IPickupStation station, Worker worker) =>
        Demand.Unmet(station.Output.ItemType) >= Math.Min(worker.MaxCount, station.Output.Count);

    static async Steps Take(FoodStack stack, Worker worker)
    {
        worker.TurnTo(stack.Place.Position);
        await stack.HandTo(worker);
        await Yielders.WaitForSeconds(SecondsToSettle);
    }
}
