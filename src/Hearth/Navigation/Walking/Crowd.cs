namespace Hearth;

/// <summary>Lets all agents take their steps, each with an eye on the others.</summary>
static class Crowd
{
    const float ArmsLength = 1.1f;       // of the room two bodies need: who comes nearer has met the other

    static readonly List<Vector2> Courses = [];

    internal static void Walk(List<NavAgent> agents)
    {
        foreach (NavAgent agent in agents)
            agent.Look();
        foreach (NavAgent agent in agents)
        {
            if (agent.HasPath && MeetsThrongAtGoal(agent, agents))
                agent.SettleHere();
        }

        // All choose before anybody moves, so that nobody is ahead of the others.
        Courses.Clear();
        foreach (NavAgent agent in agents)
            Courses.Add(agent.Wish == default ? default : Sidestep.Choose(agent, agents));
        for (int i = 0; i < agents.Count; i++)
            agents[i].Go(Courses[i]);
    }

    /// <summary>Several may be sent to one place: the first stands there, the others come to rest around him.</summary>
    static bool MeetsThrongAtGoal(NavAgent agent, List<NavAgent> others)
    {
        foreach (NavAgent other in others)
        {
            float room = agent.Radius + other.Radius;
            Vector2 way = other.Place - agent.Place;
            bool stopsHim = other != agent && way.Length() < room * ArmsLength && Vector2.Dot(way, agent.Wish) > 0;
            if (stopsHim && other.Surface == agent.Surface && other.Occupies(agent.End, room))
                return true;
        }

        return false;
    }
}
