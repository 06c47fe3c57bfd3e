namespace Worker_State;

/// <summary>Walks to the nearest post that has work and nobody to do it, and works there for one turn.</summary>
public sealed class ManPost(StationList<StaffedStation> stations) : StationJob<StaffedStation>(stations)
{
    protected override Claim ClaimOf(StaffedStation station) => station.Post.Claim;

    protected override Vector3 PlaceOf(StaffedStation station) => station.Post.Place;

    protected override bool HasWork(StaffedStation station) => station.Post.NeedsWorker;

    protected override Steps Work(StaffedStation station, Worker worker) => station.Post.WorkOnce(worker);
}
