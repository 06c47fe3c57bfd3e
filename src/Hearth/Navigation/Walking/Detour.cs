namespace Hearth;

/// <summary>
/// How somebody who is steered gets past a table, a post, or the end of a wall: round the nearer side, as a person does
/// without a thought. A wall stops him, and so does whatever else is too wide to be passed by the way.
/// </summary>
static class Detour
{
    const float Touch = 0.1f;            // metres ahead in which something is in the way
    const float Thickest = 4;            // metres of it, with a body's room on either side
    const float Probe = 0.2f;            // metres from one look at what lies behind it to the next
    const float Small = 3.1f;            // metres across, with the same room: a table with its chairs
    const float AroundSmall = 3;         // metres more than straight through it
    const float AroundCorner = 0.8f;     // the same where somebody just misses the end of something wide

    static readonly List<Vector2> Corners = [];

    /// <summary>The direction to take for somebody who is steered in that one; none when it is free, or blocked for good.</summary>
    internal static Vector2? Find(NavSurface surface, Ground ground, Spot from, Vector2 way)
    {
        Vector2 ahead = from.Point + (way * Touch);
        if (Ground.IsStraight(from, ahead) || FindBehind(ground, from, way) is not { } behind)
            return null;
        Navigation.Search.Find(from, behind, Corners);
        float most = Navigation.IsBlockedBySmallThing(surface, ahead, Small) ? AroundSmall : AroundCorner;
        bool isShort = LengthOf(Corners) <= Vector2.Distance(from.Point, behind.Point) + most;
        return isShort ? Vector2.Normalize(Corners[1] - from.Point) : null;
    }

    static Spot? FindBehind(Ground ground, Spot from, Vector2 way)
    {
        for (float distance = Touch; distance < Thickest; distance += Probe)
        {
            if (ground.SpotAt(from.Point + (way * distance)) is { } behind && behind.Cell.Island == from.Cell.Island)
                return behind;
        }

        return null;
    }

    static float LengthOf(List<Vector2> corners)
    {
        float length = 0;
        for (int i = 1; i < corners.Count; i++)
            length += Vector2.Distance(corners[i - 1], corners[i]);
        return length;
    }
}
