namespace Worker_State;

/// <summary>Walks to the nearest post that has work and nobody to do it, and works there for one turn.</summary>
public sealed class ManPost(StationList<IPostStation> stations) : StationJob<IPostStation>(stations)
{
    protected override Claim ClaimOf(IPostStation station) => station.Post.Claim;

    protected override Vector3 PlaceOf(IPostStation station) => station.Post.Place;

    protected override bool HasWork(IPostStation station) => station.Post.NeedsWorker;

    protected override Steps Work(IPostStation station, Worker worker) => station.Post.WorkOnce(worker);
}
