/*
 * Fills in the steps of StationJob for tables: the base class chooses, reserves and walks, Clear
 * empties the table, and what his hands then hold decides the next state.
 */
namespace Worker_State;

/// <summary>Walks to the nearest dirty table and takes all its cups.</summary>
public sealed class CleanTable(StationList<Table> tables) : StationJob<Table>(tables)
{
    protected override Claim ClaimOf(Table station) => station.Cleaning;

    protected override Vector3 PlaceOf(Table station) => station.Object.Position;

    /// <summary>
    /// The walk ends beside the table, though rank is still measured to PlaceOf.
    /// </summary>
    protected override Vector3 GoalOf(Table station, Worker worker) => station.PlaceBeside(worker.Object.Position);

    protected override bool HasWork(Table station) => station.NeedsCleaning;

    protected override Steps Work(Table station, Worker worker) => station.Cleaning.Do(worker, Clear(station, worker));

    static async Steps Clear(Table table, Worker worker)
    {
        worker.TurnTo(table.Object.Position);
        await table.ClearInto(worker.Hands);
        await Yielders.WaitForSeconds(SecondsToSettle);
    }
}
