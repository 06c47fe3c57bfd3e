namespace Hearth;

/// <summary>Steps over the ground.</summary>
sealed partial class Ground
{
    readonly Stack<Cell> reached = [];
    int visit;

    /// <summary>
    /// Where a step ends that begins on the ground: as near to its goal as one gets without passing a wall. Along a
    /// wall that makes it slide, and in a corner it comes to rest.
    /// </summary>
    internal Vector2 Step(Spot from, Vector2 goal)
    {
        if (from.Cell.Contains(goal, 0))
            return goal;

        // Round a corner the nearest point may lie farther away than the step is long.
        Vector2 end = NearestWithinReach(from, goal);
        float length = Vector2.Distance(from.Point, goal);
        float distance = Vector2.Distance(from.Point, end);
        return distance <= length ? end : NearestWithinReach(from, Vector2.Lerp(from.Point, end, length / distance));
    }

    Vector2 NearestWithinReach(Spot from, Vector2 goal)
    {
        (Vector2 best, float shortest) = (from.Point, Vector2.DistanceSquared(from.Point, goal));
        float reach = shortest;
        visit++;
        Reach(from.Cell);
        while (reached.TryPop(out Cell? cell))
        {
            Vector2 candidate = cell.Nearest(goal);
            float distance = Vector2.DistanceSquared(candidate, goal);
            if (distance < shortest)
                (best, shortest) = (candidate, distance);
            foreach (Door door in cell.Doors)
            {
                var nearest = new Vector2(door.X, door.Clamp(goal.Y));
                if (Vector2.DistanceSquared(nearest, goal) <= reach)
                    Reach(door.To);
            }
        }

        reached.Clear();
        return best;
    }

    /// <summary>Whether nothing stands on the straight line between two points.</summary>
    internal static bool IsStraight(Spot from, Vector2 goal)
    {
        Vector2 start = from.Point;
        Cell? cell = from.Cell;
        if (MathF.Abs(goal.X - start.X) < Tolerance)
            return IsStraightAcross(cell, start, goal);
        while (cell != null && !cell.Contains(goal, Tolerance))
        {
            Cell? next = null;
            foreach (Door door in cell.Doors)
            {
                bool isAhead = door.LeadsRight ? goal.X > door.X : goal.X < door.X;
                if (!isAhead)
                    continue;
                float height = start.Y + ((goal.Y - start.Y) * (door.X - start.X) / (goal.X - start.X));
                if (height >= door.Low - Tolerance && height <= door.High + Tolerance)
                    next = door.To;
            }

            cell = next;
        }

        return cell != null;
    }

    // For a line along y, which crosses no door: both ends must lie in one cell. On the border of two, either will do.
    static bool IsStraightAcross(Cell cell, Vector2 start, Vector2 goal)
    {
        if (cell.Contains(goal, Tolerance))
            return true;
        foreach (Door door in cell.Doors)
        {
            if (door.To.Contains(start, Tolerance) && door.To.Contains(goal, Tolerance))
                return true;
        }

        return false;
    }

    void Reach(Cell cell)
    {
        if (cell.Visit == visit)
            return;
        cell.Visit = visit;
        reached.Push(cell);
    }
}
