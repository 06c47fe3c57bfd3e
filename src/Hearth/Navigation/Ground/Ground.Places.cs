namespace Hearth;

/// <summary>Which places of the ground lie where.</summary>
sealed partial class Ground
{
    const float Tolerance = 0.002f;      // metres by which rounding may put a body outside

    /// <summary>The point as a spot of the ground; null when it lies outside.</summary>
    internal Spot? SpotAt(Vector2 point)
    {
        Cell? near = null;
        foreach (Strip strip in strips)
        {
            if (point.X < strip.Left - Tolerance || point.X > strip.Right + Tolerance)
                continue;
            foreach (Cell cell in strip.Cells)
            {
                if (cell.Island == Cell.NoIsland || !cell.Contains(point, Tolerance))
                    continue;
                if (cell.Contains(point, 0))
                    return new Spot(cell, point);
                near = cell;
            }
        }

        return near == null ? null : new Spot(near, near.Nearest(point));
    }

    /// <summary>The nearest spot of the ground; of one island only, if that is given.</summary>
    internal Spot? FindNearest(Vector2 point, float within, int island = Cell.NoIsland)
    {
        Spot? found = null;
        float shortest = within * within;
        foreach (Strip strip in strips)
        {
            float across = Math.Max(strip.Left - point.X, point.X - strip.Right);
            if (across > 0 && across * across > shortest)
                continue;
            foreach (Cell cell in strip.Cells)
            {
                if (cell.Island == Cell.NoIsland || (island != Cell.NoIsland && cell.Island != island))
                    continue;
                Vector2 nearest = cell.Nearest(point);
                float distance = Vector2.DistanceSquared(point, nearest);
                if (distance < shortest || (distance == shortest && found == null))
                    (found, shortest) = (new Spot(cell, nearest), distance);
            }
        }

        return found;
    }

    /// <summary>The nearest point at which the ground ends.</summary>
    internal Vector2? FindNearestEdge(Vector2 point)
    {
        Vector2 best = new(float.PositiveInfinity);
        foreach (Strip strip in strips)
        {
            foreach (Cell cell in strip.Cells)
            {
                if (cell.Island == Cell.NoIsland)
                    continue;
                best = Cell.Nearer(point, best, cell.NearestOnLowBorder(point));
                best = Cell.Nearer(point, best, cell.NearestOnHighBorder(point));
                best = Cell.Nearer(point, best, NearestOnWall(cell, point, cell.Left, cell.LeftSide));
                best = Cell.Nearer(point, best, NearestOnWall(cell, point, cell.Right, cell.RightSide));
            }
        }

        return float.IsFinite(best.X) ? best : null;
    }

    /// <summary>The nearest point of a cell's side that is no opening.</summary>
    static Vector2 NearestOnWall(Cell cell, Vector2 point, float x, Side side)
    {
        double height = Math.Clamp(point.Y, side.Low, side.High);
        foreach (Door door in cell.Doors)
        {
            if (door.X == x && height > door.Low && height < door.High)
                height = height - door.Low < door.High - height ? door.Low : door.High;
        }

        return new Vector2(x, (float)height);
    }
}
