namespace Brisolo.Content;

/// <summary>
/// Where guests and cars come from. It runs along its x, with the house before it: the pavement begins at z = 0, and the
/// road lies behind that. Cars in the near lane drive towards −x.
/// </summary>
sealed class Street(Lot lot, float guestsCome)
{
    public const float Kerb = -3.2f;        // z, as are the next five
    public const float FarKerb = -10.6f;
    public const float FarEdge = -13;

    const float Footway = -1.6f;
    const float NearLane = -5.1f;
    const float FarLane = -8.7f;
    const float BetweenLamps = 7;           // metres
    const float BetweenCars = 19;
    const float CarsOutOfSight = 26;        // beyond the ends of the walkable pavement
    const float RoadOutOfSight = 45;

    public required (float From, float To) Walkable { get; init; }

    public (float X, float Z) GuestsCome => lot.OnStage(guestsCome, Footway);

    public (float X, float Z) CarsCome => lot.OnStage(Walkable.To + CarsOutOfSight, NearLane);

    public (float X, float Z) CarsLeave => lot.OnStage(Walkable.From - CarsOutOfSight, NearLane);

    /// <summary>Beside those who come, so that they do not walk into each other.</summary>
    public Place GuestExit => lot.At(guestsCome, Footway + 0.7f).Place;

    public (float X, float Z) FootwayBefore((float X, float Z) point) => lot.OnStage(lot.Own(point).X, Footway);

    public (float X, float Z) LaneBefore((float X, float Z) point) => lot.OnStage(lot.Own(point).X, NearLane);

    public void Build(Scenery put)
    {
        (float from, float to) = (Walkable.From - RoadOutOfSight, Walkable.To + RoadOutOfSight);
        put.Floor(put.Theme.Pavement, new(from, Kerb, to, 0));
        put.Floor(put.Theme.Pavement, new(from, FarEdge, to, FarKerb));
        put.Draw("Road", shape => DrawRoad(shape, put.Theme, from, to), isFlat: true);
        for (float x = Walkable.From + 2; x < Walkable.To; x += BetweenLamps)
        {
            if (lot.IsFree(x, Kerb + 0.35f, radius: 1.1f))
                put.Model(put.Theme.Lamp, x, Kerb + 0.35f, facing: 180, blocks: 0.3f);
        }

        // The near lane belongs to the guests' cars.
        Vector3[] way = [new(from, 0, FarLane), new(to, 0, FarLane)];
        foreach ((int i, Prop car) in put.Theme.Traffic.Index())
            put.Wander(car, way, speed: 5, start: BetweenCars * i);
    }

    static void DrawRoad(Shape shape, Theme theme, float from, float to)
    {
        const float Dash = 1.3f;
        const float Middle = (Kerb + FarKerb) / 2;
        shape.Paint(theme.Road).Area(from, FarKerb, to, Kerb, -0.02f)
            .Paint("#EFEAE0").Area(from, Kerb - 0.1f, to, Kerb + 0.1f, 0.002f).Area(from, FarKerb - 0.1f, to, FarKerb + 0.1f, 0.002f);
        for (float x = from; x < to; x += 2 * Dash)
            shape.Area(x, Middle - 0.08f, x + Dash, Middle + 0.08f, -0.008f);
    }
}
