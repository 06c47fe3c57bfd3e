namespace Hearth;

/// <summary>
/// A part of a door as it is seen from a place, the root, to which the way so far leads. The walk goes on through
/// the door in a straight line, or bends at an end of it that is a corner.
/// </summary>
readonly record struct View(Door Door, double Low, double High, Vector2 Root, float Way, int Previous)
{
    const double Doorpost = 1e-4;        // metres beside a door at which one still stands in it

    internal bool MayBendLow => Door.LowIsCorner && Low == Door.Low;

    internal bool MayBendHigh => Door.HighIsCorner && High == Door.High;

    /// <summary>What the root sees through the door at a line farther on.</summary>
    internal (double Low, double High) SeenAt(float x)
    {
        if (Root.X != Door.X)
            return (Project(Low, x), Project(High, x));

        // The root stands in the door's own line: either in the doorway, where it sees all, or beside it, where it sees nothing.
        return Root.Y < Low - Doorpost ? (double.PositiveInfinity, double.PositiveInfinity)
            : Root.Y > High + Doorpost ? (double.NegativeInfinity, double.NegativeInfinity)
            : (double.NegativeInfinity, double.PositiveInfinity);
    }

    /// <summary>The point of the door on the shortest way to a goal behind it.</summary>
    internal Vector2 PassageTo(Vector2 goal)
    {
        float height = goal.X == Root.X ? Root.Y : Root.Y + ((goal.Y - Root.Y) * (Door.X - Root.X) / (goal.X - Root.X));
        return new Vector2(Door.X, (float)Math.Clamp(height, Low, High));
    }

    /// <summary>The least that a way through this door can measure.</summary>
    internal float LengthTo(Vector2 goal)
    {
        // A goal on this side of the door is as far away as its mirror image on the other.
        bool isBehind = Door.LeadsRight ? goal.X >= Door.X : goal.X <= Door.X;
        if (!isBehind)
            goal.X = (2 * Door.X) - goal.X;
        Vector2 passage = PassageTo(goal);
        return Way + Vector2.Distance(Root, passage) + Vector2.Distance(passage, goal);
    }

    double Project(double height, float x) => Root.Y + ((height - Root.Y) * ((double)x - Root.X) / ((double)Door.X - Root.X));
}
