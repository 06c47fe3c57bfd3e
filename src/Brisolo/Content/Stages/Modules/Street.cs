namespace Brisolo.Content;

/// <summary>
/// Where guests and cars come from. It runs along its x, with the house before it: the pavement begins at z = 0, and the
/// road lies behind that. Cars in the two near lanes drive towards −x.
/// </summary>
sealed class Street(Lot lot, float guestsCome, bool isNarrow, bool isWindowFirst)
{
    public const float Kerb = -3.2f;        // z, as are the next eight
    public const float NarrowEdge = -7.8f;

    const float NarrowKerb = -7;
    const float FarKerb = -10.6f;
    const float FarEdge = -13;
    const float Footway = -1.6f;
    const float WayHome = Footway + 0.7f;
    const float KerbLane = -4.35f;
    const float NearLane = -6;
    const float FarLane = -8.7f;
    const float BetweenLamps = 7;           // metres
    const float BetweenCars = 19;
    const float OutOfSight = 26;            // beyond the ends of the walkable pavement
    const float RoadOutOfSight = 45;

    public required (float From, float To) Walkable { get; init; }

    /// <summary>From the end of the street to where they usually appear.</summary>
    public (float X, float Z)[] GuestsCome => [lot.OnStage(End, Footway), lot.OnStage(guestsCome, Footway)];

    public (float X, float Z) CarsCome => lot.OnStage(Walkable.To + OutOfSight, WindowLane);

    public (float X, float Z) ParkersCome => lot.OnStage(Walkable.To + OutOfSight, ParkLane);

    public (float X, float Z) ParkersLeave => lot.OnStage(Walkable.From - OutOfSight, NearLane);

    /// <summary>Beside those who come, so that they do not walk into each other.</summary>
    public Place GuestExit => lot.At(guestsCome, WayHome).Place;

    public Place StreetEnd => lot.At(End, WayHome).Place;

    /// <summary>The pavement beyond that on which the cook walks.</summary>
    public WalkArea Beyond => lot.OnStage(new WalkArea(Math.Min(End, Walkable.To), Kerb + 0.1f, Math.Max(End, Walkable.From), 0));

    public (float X, float Z) FootwayBefore((float X, float Z) point) => lot.OnStage(lot.Own(point).X, Footway);

    public (float X, float Z) LaneBefore((float X, float Z) point) => lot.OnStage(lot.Own(point).X, WindowLane);

    /// <summary>Who turns off first keeps to the kerb. The others pass him there, even if he waits.</summary>
    float WindowLane => isWindowFirst ? KerbLane : NearLane;

    float ParkLane => isWindowFirst ? NearLane : KerbLane;

    /// <summary>Where guests come from, and go to, if they would be seen anywhere nearer.</summary>
    float End => guestsCome > Crossing ? Walkable.To + OutOfSight : Walkable.From - OutOfSight;

    /// <summary>The x at which the way from the door meets the pavement.</summary>
    float Crossing => lot.Own(lot.Plan.Doorway.Via is [var first, ..] ? first : (lot.Plan.Doorway.Start.X, lot.Plan.Doorway.Start.Z)).X;

    public void Build(Scenery put)
    {
        var road = new WalkArea(Walkable.From - RoadOutOfSight, isNarrow ? NarrowKerb : FarKerb, Walkable.To + RoadOutOfSight, Kerb);
        put.Floor(put.Theme.Pavement, road with { FromZ = Kerb, ToZ = 0 });
        put.Floor(put.Theme.Pavement, road with { FromZ = isNarrow ? NarrowEdge : FarEdge, ToZ = road.FromZ });
        put.Draw("Road", shape => DrawRoad(shape, put.Theme, road), isFlat: true);
        LineKerb(put);
        if (isNarrow)
            return;

        // The near lanes belong to the guests' cars.
        Vector3[] way = [new(road.FromX, 0, FarLane), new(road.ToX, 0, FarLane)];
        foreach ((int i, Prop car) in put.Theme.Traffic.Index())
            put.Wander(car, way, speed: 5, start: BetweenCars * i);
    }

    /// <summary>Where cars cross the pavement, in the street's coordinates.</summary>
    IEnumerable<WalkArea> Drives =>
        from station in lot.Plan.StationsIn(Zone.Zone_1)
        where station.Places.WayOutStart != null
        from leg in WalkArea.Along(station.Queue).Concat(WalkArea.Along(station.WayOut))
        let own = WalkArea.Around(leg.Corners.Select(lot.Own))
        where own.FromZ < Kerb && own.ToZ > Kerb
        select own;

    /// <summary>A lamp, two other things, a lamp again.</summary>
    void LineKerb(Scenery put)
    {
        const float Z = Kerb + 0.35f;
        const int Places = 3;
        const float Turning = 2.4f;             // metres from the middle of a drive to that of a bench: cars swing out there
        Prop[] things = put.Theme.Kerbside;
        WalkArea[] drives = [.. Drives.Select(drive => drive.Grown(Turning))];
        int stood = 0;
        for (int i = 0; Walkable.From + 2 + (i * BetweenLamps / Places) is var x && x < Walkable.To; i++)
        {
            if (!lot.IsFree(x, Z, radius: 1.1f) || Array.Exists(drives, drive => drive.Contains(x, Z)))
                continue;
            if (i % Places == 0)
                put.Model(put.Theme.Lamp, x, Z, facing: 180, blocks: 0.3f);
            else if (things.Length > 0 && MathF.Abs(x - Crossing) > (Doorway.PathWidth / 2) + 0.5f)
                put.Model(things[stood++ % things.Length], x, Z, facing: 180, blocks: 0.5f);
        }
    }

    void DrawRoad(Shape shape, Theme theme, WalkArea road)
    {
        const float Dash = 1.3f;
        const float Stripe = 0.5f;
        float middle = (road.FromZ + road.ToZ) / 2;
        shape.At(new(0, -0.02f, 0), sunk => sunk.Scale(new(1, 0.2f, 1), flat => (theme.Roadway ?? FloorStyles.Plain(theme.Road))(flat, road)))
            .Paint("#EFEAE0").Area(road.FromX, Kerb - 0.1f, road.ToX, Kerb + 0.1f, 0.002f)
            .Area(road.FromX, road.FromZ - 0.1f, road.ToX, road.FromZ + 0.1f, 0.002f);
        if (isNarrow)
            return;
        shape.Row((int)((road.ToZ - road.FromZ) / (2 * Stripe)), new(0, 0, 2 * Stripe), stripe => stripe
            .Sheet(new(Crossing, -0.008f, middle), Doorway.PathWidth, Stripe));
        for (float x = road.FromX; theme.Roadway == null && x < road.ToX; x += 2 * Dash)
        {
            if (MathF.Abs(x + (Dash / 2) - Crossing) > Doorway.PathWidth)
                shape.Area(x, middle - 0.08f, x + Dash, middle + 0.08f, -0.008f);
        }
    }
}
