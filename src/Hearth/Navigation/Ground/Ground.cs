namespace Hearth;

/// <summary>
/// The ground that bodies of one width may walk in some areas of a surface. It is kept as cells: places are asked for
/// in Ground.Places.cs, steps in Ground.Steps.cs, and <see cref="WaySearch"/> looks for ways.
/// </summary>
sealed partial class Ground
{
    const float StripWidth = 3;          // metres
    const float SmallestIsland = 1;      // square metres

    static readonly Sweep Sweep = new();

    readonly NavSurface surface;
    readonly List<Footprint> floors;
    readonly Strip[] strips;
    readonly List<Cell> islandCells = [];
    bool isOutdated = true;

    internal Ground(NavSurface surface, uint areas)
    {
        this.surface = surface;
        Areas = areas;
        FloorPlan plan = surface.Plan;
        floors = plan.Draw(areas, surface.BodyRadius);
        int count = plan.IsEmpty ? 0 : (int)MathF.Ceiling((plan.Max.X - plan.Min.X) / StripWidth);
        strips = new Strip[count];
        for (int i = 0; i < count; i++)
            strips[i] = new Strip(plan.Min.X + (i * StripWidth), Math.Min(plan.Min.X + ((i + 1) * StripWidth), plan.Max.X));
    }

    internal uint Areas { get; }

    /// <summary>Grows with every change: ways that were found before may be blocked, or longer than they need be.</summary>
    internal int Version { get; private set; }

    internal void MarkChanged(Footprint footprint)
    {
        isOutdated = true;
        foreach (Strip strip in strips)
            strip.IsOutdated |= footprint.Left < strip.Right && footprint.Right > strip.Left;
    }

    /// <summary>Cuts what changed since the last time.</summary>
    internal void Renew()
    {
        if (!isOutdated)
            return;
        isOutdated = false;
        Version++;
        List<Footprint> obstacles = Navigation.ObstaclesOn(surface);
        bool previousIsNew = false;
        for (int i = 0; i < strips.Length; i++)
        {
            bool isNew = strips[i].IsOutdated;
            if (isNew)
                strips[i].Renew(Sweep, floors, obstacles);
            if (i > 0 && (isNew || previousIsNew))
                strips[i - 1].Join(strips[i]);
            previousIsNew = isNew;
        }

        FindIslands();
    }

    void FindIslands()
    {
        int islands = 0;
        visit++;
        foreach (Strip strip in strips)
        {
            foreach (Cell cell in strip.Cells)
            {
                if (cell.Visit != visit)
                    MarkIsland(cell, ++islands);
            }
        }
    }

    void MarkIsland(Cell first, int island)
    {
        float size = 0;
        islandCells.Clear();
        Reach(first);
        while (reached.TryPop(out Cell? cell))
        {
            cell.Island = island;
            size += cell.Size;
            islandCells.Add(cell);
            foreach (Door door in cell.Doors)
                Reach(door.To);
        }

        // Between things that almost touch nobody walks; whoever got in there steps out.
        if (size >= SmallestIsland)
            return;
        foreach (Cell cell in islandCells)
            cell.Island = Cell.NoIsland;
    }
}
