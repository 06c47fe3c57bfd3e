namespace Brisolo.Content;

/// <summary>The front door of a plan, through which the lines of both counters lead.</summary>
sealed record Doorway(Lot Lot, DoorDirection Direction, (float X, float Z)[] Via)
{
    public const float PathLength = 7;      // metres
    public const float PathWidth = 3;

    const float Step = 1.6f;                // before and behind the door, where lines may turn
    const float Aside = 0.55f;              // from its middle

    /// <summary>Where the cook arrives: the start money lies between him and the door.</summary>
    public Place Start => Lot.At(0, PathLength - 0.6f, facing: 180).Place;

    /// <summary>From out of sight until just inside. The first counter's line keeps to the side on which it will turn, the second's to the other.</summary>
    public (float X, float Z)[] WayIn(Lot counter)
    {
        Place first = Lot.Plan.StationsIn(Zone.Zone_1).FirstOrDefault(station => station.Kind == "Counter")?.Floor ?? counter.Place;
        float side = (Lot.Own((first.X, first.Z)).X > 0) == (counter.Zone == Zone.Zone_1) ? Aside : -Aside;
        (float X, float Z)[] outside = [.. Via, Via is [.., var last] ? Lot.OnStage(side, Lot.Own(last).Z) : Lot.OnStage(side, Step)];
        Street street = Lot.Plan.Street;
        return [.. street.GuestsCome, street.FootwayBefore(outside[0]), .. outside, Lot.OnStage(side, -Step)];
    }
}
