namespace Hearth;

/// <summary>
/// Finds the shortest way over the ground. It follows what can be seen from the start through one door after
/// another, and bends only at corners: so the first way that arrives is the shortest there is, and no grid shows in it.
/// </summary>
sealed class WaySearch
{
    const double Sliver = 1e-7;          // metres of a door that only rounding opens
    const double Doorpost = 0.001;       // metres that hide no end of a door: rounding must not hide a corner

    readonly List<View> views = new(capacity: 256);
    readonly PriorityQueue<int, float> open = new();
    readonly Dictionary<Vector2, float> shortestTo = [];
    Vector2 goal;

    /// <summary>Fills in the corners of the way, both ends included.</summary>
    internal bool Find(Spot from, Spot to, List<Vector2> corners)
    {
        corners.Clear();
        if (from.Cell.Island != to.Cell.Island)
            return false;
        if (from.Cell == to.Cell || from.Point == to.Point)
        {
            corners.Add(from.Point);
            corners.Add(to.Point);
            return true;
        }

        views.Clear();
        open.Clear();
        shortestTo.Clear();
        goal = to.Point;
        foreach (Door door in from.Cell.Doors)
            Look(door, door.Low, door.High, from.Point, way: 0, previous: -1);
        while (open.TryDequeue(out int index, out _))
        {
            if (views[index].Door.To == to.Cell)
            {
                Trace(index, corners);
                return true;
            }

            if (shortestTo[views[index].Root] >= views[index].Way)
                LookOn(index);
        }

        return false;
    }

    void LookOn(int index)
    {
        View view = views[index];
        foreach (Door door in view.Door.To.Doors)
        {
            bool isWayBack = door.X == view.Door.X && door.Low == view.Door.Low;
            if (isWayBack)
                continue;
            (double low, double high) = door.X == view.Door.X ? Beside(view, door) : view.SeenAt(door.X);
            Look(door, Math.Max(door.Low, low), Math.Min(door.High, high), view.Root, view.Way, index);
            if (view.MayBendLow)
                LookAround(new Vector2(view.Door.X, (float)view.Low), door, door.Low, Math.Min(door.High, low));
            if (view.MayBendHigh)
                LookAround(new Vector2(view.Door.X, (float)view.High), door, Math.Max(door.Low, high), door.High);
        }

        void LookAround(Vector2 corner, Door door, double low, double high) =>
            Look(door, low, high, corner, view.Way + Vector2.Distance(view.Root, corner), index);
    }

    // A neighbouring door in the same wall is reached around the end of the wall between, and never seen.
    static (double Low, double High) Beside(in View view, in Door door) => door.High <= view.Low
        ? (double.PositiveInfinity, double.PositiveInfinity)
        : (double.NegativeInfinity, double.NegativeInfinity);

    void Look(Door door, double low, double high, Vector2 root, float way, int previous)
    {
        if (high - low < Sliver)
            return;
        low = low - door.Low < Doorpost ? door.Low : low;
        high = door.High - high < Doorpost ? door.High : high;
        if (shortestTo.TryGetValue(root, out float known) && known < way)
            return;
        shortestTo[root] = way;
        views.Add(new View(door, low, high, root, way, previous));
        open.Enqueue(views.Count - 1, views[^1].LengthTo(goal));
    }

    void Trace(int index, List<Vector2> corners)
    {
        corners.Add(goal);
        Vector2 passage = views[index].PassageTo(goal);
        if (passage.Y == (float)views[index].Low || passage.Y == (float)views[index].High)
            Add(passage);
        for (; index >= 0; index = views[index].Previous)
            Add(views[index].Root);
        corners.Reverse();

        void Add(Vector2 corner)
        {
            if (corner != corners[^1])
                corners.Add(corner);
        }
    }
}
