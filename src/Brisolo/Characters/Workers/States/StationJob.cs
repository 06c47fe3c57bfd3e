namespace Worker_State;

/// <summary>What all jobs share: find a station, reserve it, walk there while it is still needed, and work.</summary>
public abstract class StationJob<TStation>(StationList<TStation> stations) : JobState
    where TStation : class
{
    /// <summary>A worker takes a job from another only when his squared distance, times this, is still the smaller one.</summary>
    const float DistanceOffset = 1.5f;

    public override bool HasJobFor(Worker worker) => Find(worker) != null;

    protected abstract Claim ClaimOf(TStation station);

    /// <summary>What distances are measured to.</summary>
    protected abstract Vector3 PlaceOf(TStation station);

    /// <summary>Where the worker walks to.</summary>
    protected virtual Vector3 GoalOf(TStation station, Worker worker) => PlaceOf(station);

    /// <summary>Asked at the choice, and in every frame of the walk.</summary>
    protected abstract bool HasWork(TStation station);

    /// <summary>The station with the lowest rank is chosen; null rules it out.</summary>
    protected virtual float? RankOf(TStation station, int zone, Worker worker) => worker.SquaredDistanceTo(PlaceOf(station));

    protected abstract Steps Work(TStation station, Worker worker);

    protected sealed override async Steps Run(Worker worker)
    {
        if (Find(worker) is not { } station)
            return;
        using Claim.Reservation job = ClaimOf(station).Reserve(worker);
        var errand = new Errand(this, station, job);
        await worker.WalkTo(GoalOf(station, worker), errand, static errand => errand.IsCalledOff);
        if (!errand.IsCalledOff)
            await Work(station, worker);
    }

    TStation? Find(Worker worker) => Find(worker, takesOver: false) ?? Find(worker, takesOver: true);

    TStation? Find(Worker worker, bool takesOver)
    {
        (TStation? Station, float Rank) best = (null, float.MaxValue);
        foreach ((TStation station, int zone) in stations.Built())
        {
            Claim claim = ClaimOf(station);
            bool isOpen = takesOver ? IsMuchNearer(worker, claim.Owner, PlaceOf(station)) : claim.Owner == null;
            if (isOpen && !claim.IsBusy && HasWork(station) && RankOf(station, zone, worker) is { } rank && rank < best.Rank)
                best = (station, rank);
        }

        return best.Station;
    }

    // Nobody takes a table from the robot.
    static bool IsMuchNearer(Worker worker, Component? owner, Vector3 place) =>
        owner is Worker other && worker.SquaredDistanceTo(place) * DistanceOffset < other.SquaredDistanceTo(place);

    readonly record struct Errand(StationJob<TStation> Job, TStation Station, Claim.Reservation Reservation)
    {
        internal bool IsCalledOff => Reservation.IsLost || Station is not Component { IsLive: true } || !Job.HasWork(Station);
    }
}
