namespace Hearth;

/// <summary>
/// How people pass each other: everybody looks a little ahead and gives way by half, so that both together do
/// enough. Each neighbour forbids some courses; the one taken is near to the wish and forbidden by none.
/// </summary>
static class Sidestep
{
    const float LookAhead = 1.2f;        // seconds
    const float Sight = 4;               // metres
    const float Untangling = 0.15f;      // seconds in which two that overlap want to be apart
    const float Patience = 0.5f;         // seconds of being held up before people begin to squeeze past
    const float Squeezing = 0.8f;        // seconds until they need no room at all: better through each other than never
    const int Rounds = 6;                // over all neighbours, until their demands are balanced

    static readonly List<(Vector2 Point, Vector2 Normal)> Limits = [];

    internal static Vector2 Choose(NavAgent agent, List<NavAgent> others)
    {
        Limits.Clear();
        foreach (NavAgent other in others)
        {
            Vector2 way = other.Place - agent.Place;
            if (other != agent && way.LengthSquared() < Sight * Sight && other.Surface == agent.Surface)
                Limits.Add(LimitBy(other, agent, way));
        }

        Vector2 course = agent.Wish;
        for (int round = 0; round < Rounds; round++)
        {
            foreach ((Vector2 point, Vector2 normal) in Limits)
                course += normal * Math.Max(0, Vector2.Dot(point - course, normal));
        }

        float speed = course.Length();
        return speed > agent.Speed ? course * (agent.Speed / speed) : course;
    }

    /// <summary>The line between the courses that lead past the other and those that do not; the normal points to the free ones.</summary>
    static (Vector2 Point, Vector2 Normal) LimitBy(NavAgent other, NavAgent agent, Vector2 way)
    {
        float heldUp = Math.Max(agent.HeldUp, other.HeldUp);
        float room = (agent.Radius + other.Radius) * (1 - Math.Clamp((heldUp - Patience) / Squeezing, 0, 1));
        float time = Math.Min(LookAhead, Untangling + (Vector2.Distance(agent.Place, agent.End) / agent.Speed));
        bool stands = other.Wish == default;
        Vector2 approach = agent.Course - other.Course;
        (Vector2 change, Vector2 normal) = way.Length() <= room ? Part(way, approach, room, Untangling)
            : MaySlowDown(way, approach, room, time, stands) ? Part(way, approach, room, time)
            : Pass(way, approach, room);
        return (agent.Course + (change * (stands ? 1 : 0.5f)), normal);
    }

    /// <summary>
    /// Seen from the agent, all courses that hit the other within the time lie in a cone with a round tip. To leave it
    /// at the tip is to slow down, to leave it at a side is to walk past. Nobody waits for someone who stands.
    /// </summary>
    static bool MaySlowDown(Vector2 way, Vector2 approach, float room, float time, bool stands)
    {
        Vector2 fromTip = approach - (way / time);
        float along = Vector2.Dot(fromTip, way);
        bool isNearTip = along < 0 && along * along > room * room * fromTip.LengthSquared();
        bool wouldHit = fromTip.Length() < room / time;
        return isNearTip && !(stands && wouldHit);
    }

    static (Vector2 Change, Vector2 Normal) Pass(Vector2 way, Vector2 approach, float room)
    {
        float leg = MathF.Sqrt(way.LengthSquared() - (room * room));
        float side = Vector2.Cross(way, approach) > 0 ? 1 : -1;
        var edge = new Vector2((way.X * leg) - (side * way.Y * room), (way.Y * leg) + (side * way.X * room));
        edge /= way.LengthSquared();
        return ((Vector2.Dot(approach, edge) * edge) - approach, new Vector2(-edge.Y, edge.X) * side);
    }

    /// <summary>The least change after which the two are apart when the time is over.</summary>
    static (Vector2 Change, Vector2 Normal) Part(Vector2 way, Vector2 approach, float room, float time)
    {
        Vector2 fromTip = approach - (way / time);
        float length = Math.Max(fromTip.Length(), 1e-6f);
        return (fromTip * (((room / time) - length) / length), fromTip / length);
    }
}
