namespace Brisolo.Content;

/// <summary>The floor of a zone and the walls around it, from its outline. A wall is high only where it hides no floor.</summary>
sealed class Hall(Blueprint plan, Zone zone, (float X, float Z)[] outline, bool isOpenAir)
{
    const float ShortestHighWall = 5;       // metres
    const float Hidden = 1.7f;              // how far a high wall hides the floor behind it, along x and z
    const float BetweenWallThings = 2.5f;
    const float SpotlightReach = 4;
    const float Hair = 0.05f;

    public Zone Zone => zone;

    /// <summary>The outline cut into rectangles, at every x that has a corner.</summary>
    public WalkArea[] Floors { get; } =
    [
        .. from strip in outline.Select(corner => corner.X).Distinct().Order().Pairs()
           from ends in EdgesOf(outline).Where(edge => edge.FromZ == edge.ToZ && edge.FromX <= strip.From && edge.ToX >= strip.To)
               .Select(edge => edge.FromZ).Order().Chunk(2)
           select new WalkArea(strip.From, ends[0], strip.To, ends[1]),
    ];

    IEnumerable<WalkArea> Edges => EdgesOf(outline);

    public void Build(Scenery put)
    {
        foreach (WalkArea floor in Floors)
            put.Floor(zone == Zone.Zone_1 ? put.Theme.HallFloor : put.Theme.SecondHallFloor, floor);

        // Where two halls touch, the wall of the earlier one does for both.
        WalkArea[] gaps = [.. plan.Openings, .. plan.Halls.TakeWhile(hall => hall != this).SelectMany(hall => hall.Edges).Select(edge => edge.Grown(Hair))];
        int hung = 0;
        foreach (WalkArea edge in Edges)
        {
            Lot wall = Inwards(edge);
            float half = (edge.ToX - edge.FromX + edge.ToZ - edge.FromZ) / 2;
            (float From, float To)[] pieces = [.. Pieces(wall, half, gaps)];
            bool isHigh = !isOpenAir && pieces.Length == 1 && 2 * half >= ShortestHighWall
                && wall.FacingOnScreen >= Looking.DownRight && !HidesFloor(edge);
            foreach ((float from, float to) in pieces)
                BuildWall(put.At(wall.Place), from, to, isHigh);
            if (isHigh)
                Hang(put.At(wall.Place), wall, pieces[0], ref hung);
        }
    }

    /// <summary>At night it is brightest where people cook, pay and eat.</summary>
    public void Light(Scenery put)
    {
        foreach (WalkArea floor in Floors)
            put.Light(floor);
        foreach (StationPlan station in plan.StationsIn(zone).Where(station => station.Kind is "Table" or "Counter" or "Machine" or "DriveWindow" or "Door"))
            put.Light(station.X, station.Z, SpotlightReach);
    }

    /// <summary>While nobody may come in: boxes stand where the tables will, and tools where the machines will.</summary>
    public void BuildClosed(Scenery put)
    {
        foreach (WalkArea floor in Floors)
            put.Close(floor.FromX, floor.FromZ, floor.ToX, floor.ToZ);
        if (zone == Zone.Zone_2)
            return;
        foreach ((int i, StationPlan table) in plan.StationsIn(zone).Where(station => station.Kind == "Table").Index())
        {
            put.Model("MovingBox", table.X, table.Z, 37 * i, 1.15f);
            put.Model(i % 2 == 0 ? "MovingBox" : "PaintPots", table.X + 0.9f, table.Z - 0.7f, 61 * i, 0.8f);
        }

        foreach ((int i, StationPlan machine) in plan.StationsIn(zone).Where(station => station.Kind == "Machine").Index())
            put.Model(i % 2 == 0 ? "Ladder" : "Planks", machine.X, machine.Z, machine.Facing);
    }

    /// <summary>The second hall while it is locked: finished, with its furniture waiting under sheets.</summary>
    public void BuildPromise(Scenery put)
    {
        Build(put);
        foreach (StationPlan station in plan.StationsIn(zone).Where(station => Array.Exists(Floors, floor => floor.Contains(station.X, station.Z))))
        {
            if (station.Kind == "Table")
                put.Model("WrappedTable", station.X, station.Z);
            else if (station.Kind is "Machine" or "Counter" or "GoodsTable" or "SkinRoom")
                put.Model("WrappedStation", station.X, station.Z, station.Facing);
        }
    }

    static IEnumerable<WalkArea> EdgesOf((float X, float Z)[] corners) => corners.Append(corners[0]).Pairs().Select(edge =>
        edge.From.X == edge.To.X || edge.From.Z == edge.To.Z
            ? WalkArea.Around([edge.From, edge.To])
            : throw new ArgumentException($"The wall from {edge.From} to {edge.To} must run along x or z."));

    /// <summary>The middle of an edge, looking into the hall.</summary>
    Lot Inwards(WalkArea edge)
    {
        var middle = new Lot(plan, zone, new Place((edge.FromX + edge.ToX) / 2, (edge.FromZ + edge.ToZ) / 2, edge.FromZ == edge.ToZ ? 0 : 90));
        (float x, float z) = middle.OnStage(0, Hair);
        return Array.Exists(Floors, floor => floor.Contains(x, z)) ? middle : middle.At(0, 0, 180);
    }

    bool HidesFloor(WalkArea edge)
    {
        WalkArea seen = WalkArea.Around(edge.Corners.Select(plan.Origin.Own));
        return plan.Walkable.Exists(plan.Origin.OnStage(new WalkArea(seen.FromX + Hair, seen.FromZ + Hair, seen.ToX + Hidden, seen.ToZ + Hidden)).Overlaps);
    }

    /// <summary>What the gaps leave of a wall, along its own x.</summary>
    static IEnumerable<(float From, float To)> Pieces(Lot wall, float half, WalkArea[] gaps)
    {
        float from = -half;
        foreach (WalkArea gap
            in gaps.Select(gap => WalkArea.Around(gap.Corners.Select(wall.Own))).Where(new WalkArea(-half, 0, half, 0).Overlaps).OrderBy(gap => gap.FromX))
        {
            if (gap.FromX > from + Hair)
                yield return (from, gap.FromX);
            from = Math.Max(from, gap.ToX);
        }

        if (half > from + Hair)
            yield return (from, half);
    }

    // A little longer than the floor, so that two walls close their corner.
    static void BuildWall(Scenery put, float from, float to, bool isHigh)
    {
        Theme theme = put.Theme;
        put.Close(from, -Walls.Thickness, to, 0.1f);
        put.Draw("Wall", shape => shape.At(
            new((from + to) / 2, 0, isHigh ? 0 : -0.1f),
            wall => (isHigh ? theme.HighWall : theme.LowWall)(wall, theme, to - from + (isHigh ? 2 * Walls.Thickness : 0))));
    }

    /// <summary>Offices and the dressing room bring tall furniture of their own.</summary>
    void Hang(Scenery put, Lot wall, (float From, float To) piece, ref int hung)
    {
        WalkArea[] rooms = [.. plan.StationsIn(zone).Where(station => station.Kind is "StaffOffice" or "PlayerOffice" or "SkinRoom")
            .Select(room => WalkArea.Under(room.Floor).Grown(0.8f))];
        int count = put.Theme.WallThings.Length == 0 ? 0 : (int)((piece.To - piece.From) / BetweenWallThings);
        for (int i = 0; i < count; i++)
        {
            float along = float.Lerp(piece.From, piece.To, (i + 0.5f) / count);
            (float x, float z) = wall.OnStage(along, 0);
            if (!Array.Exists(rooms, room => room.Contains(x, z)))
                put.Model(put.Theme.WallThings[hung++ % put.Theme.WallThings.Length], along, Hair);
        }
    }
}
