/*
 * Checks how agents find their way, steer, avoid each other and come to rest on a walkable
 * surface. The constructor adds an empty surface; a test lays floors and tables on it, places
 * agents, and lets frames run while it watches them. The expected numbers rest on an agent's
 * radius of 0.3, which keeps its middle that far from edges and tables. Tests with chance in them
 * seed Dice first.
 */
namespace Hearth.Tests;

public class AgentTests
{
    readonly NavSurface surface;

    public AgentTests() => surface = new SceneObject("Stage").Add<NavSurface>();

    [Fact]
    public void An_agent_walks_round_a_table_and_looks_where_it_goes()
    {
        Floor(10, 10);
        Table(Vector3.Zero, 2);
        // The 0.1 to one side makes the way round that side of the table the shorter one.
        NavAgent agent = Agent(new Vector3(-3, 0, 0.1f));
        agent.Speed = 2;

        Assert.True(agent.SetDestination(new Vector3(3, 0, 0.1f)));
        Assert.False(agent.PathPending);
        Assert.True(agent.HasPath);
        float way = agent.RemainingDistance;
        // The way past the corners at (-1.3, 1.3) and (1.3, 1.3) is about 2.08 + 2.6 + 2.08 = 6.76
        // long.
        Assert.InRange(way, 6.4f, 7);

        float nearest = 9;
        float mostTurned = 0;
        // The limit of 600 frames ends the loop even if the agent never arrives.
        for (int i = 0; agent.HasPath && i < 600; i++)
        {
            Vector3 forward = agent.Object.Forward;
            GameLoop.RunFrame();
            nearest = Math.Min(nearest, agent.Object.Position.Length());
            // Rounding can push the dot product slightly above 1, where Acos would give NaN, hence
            // the clamp.
            mostTurned = Math.Max(mostTurned, MathF.Acos(Math.Clamp(Vector3.Dot(forward, agent.Object.Forward), -1, 1)));
        }

        Assert.Equal(way / agent.Speed, Clock.Now, 0.5);
        Assert.Equal(new Vector3(3, 0, 0.1f), agent.Object.Position, Within(0.02f));
        Assert.Equal(0, agent.RemainingDistance);
        // The table reaches 1 from the middle and the agent stays another 0.3 away, less a little
        // for rounding.
        Assert.True(nearest > 1.29f);
        Assert.True(mostTurned < 0.3f);
        // Having passed the table on the side of positive Z, the agent must come in facing back
        // towards smaller Z.
        Assert.True(Vector3.Dot(agent.Object.Forward, Vector3.Normalize(new Vector3(2, 0, -1))) > 0.8f);
    }

    [Fact]
    public void An_agent_goes_as_near_as_it_can()
    {
        Floor(10, 4);
        // The table is as deep as the floor and cuts it in two, so the goal can't be reached. The
        // agent ends at -2 - 0.3 = -2.3.
        Table(Vector3.Zero, 4);
        NavAgent agent = Agent(new Vector3(-4, 0, 0));
        agent.SetDestination(new Vector3(4, 0, 0));
        GameLoop.RunSeconds(2);
        Assert.False(agent.HasPath);
        Assert.Equal(-2.3f, agent.Object.Position.X, 0.02f);
    }

    [Fact]
    public void Walking_into_a_wall_slides_along_it()
    {
        Floor(10, 10);
        NavAgent agent = Agent(new Vector3(4.5f, 0, 0));
        for (int i = 0; i < 60; i++)
            agent.Move(new Vector3(0.05f, 0, 0.03f));
        // X stops 0.3 before the edge at 5, while Z keeps its full 60 * 0.03 = 1.8.
        Assert.Equal(new Vector3(4.7f, 0, 1.8f), agent.Object.Position, Within(0.02f));
    }

    [Fact]
    public void Ten_minutes_of_random_steering_never_stick_shake_or_leave_the_floor()
    {
        Dice.Seed(1);
        Floor(12, 12);
        // The second floor begins at Z = 6, where the first one ends, and lies 0.1 lower, so the
        // player also has to cross a step.
        surface.AddFloor(new Vector3(0, -0.1f, 8), new Vector3(3, 0, 4));
        // The division i / 4 is one of whole numbers and gives the row: four columns and three
        // rows, each table turned 15 degrees further than the last.
        for (int i = 0; i < 12; i++)
            Table(new Vector3((i % 4 * 2.6f) - 4, 0, (i / 4 * 3) - 3.5f), Dice.Range(0.4f, 1.4f)).Angles = new Vector3(0, i * 15, 0);
        NavAgent player = Agent(new Vector3(0, 0, 5.5f));
        Vector3 stick = default;
        Vector3 lastStep = default;
        float walked = 0;
        for (int i = 0; i < 36000; i++)
        {
            // The stick keeps its direction for 45 frames. Only within such a stretch can a step
            // back be called shaking, since a new direction may rightly turn the player round.
            bool isNewDirection = i % 45 == 0;
            if (isNewDirection)
                stick = Vector3.Transform(Vector3.UnitZ * 4 * Clock.FrameSeconds, Turns.FromAngles(0, Dice.Range(0f, 360f), 0));
            Vector3 before = player.Object.Position;
            player.Move(stick);
            GameLoop.RunFrame();

            Vector3 step = player.Object.Position - before;
            Vector3 flat = step with { Y = 0 };
            Assert.True(player.IsOnSurface);
            Assert.True(Navigation.FindNearest(player.Object.Position, 0.01f, out _));
            Assert.InRange(player.Object.Position.Y, -0.101f, 0.001f);
            Assert.True(flat.Length() <= stick.Length() * 1.1f);
            // Sliding along an obstacle may slow or bend a step but must not carry it against the
            // stick.
            Assert.True(Vector3.Dot(flat, stick) >= -1e-5f);
            Assert.True(isNewDirection || Vector3.Dot(flat, lastStep) > -1e-5f, $"shakes at {before}");
            lastStep = flat;
            walked += flat.Length();
        }

        // A player who got stuck would pass the checks on each step, so the whole distance is
        // checked as well.
        Assert.True(walked > 1000);
    }

    [Fact]
    public void Twenty_in_a_corridor_pass_each_other()
    {
        Floor(24, 2.4f);
        var agents = new List<NavAgent>();
        for (int i = 0; i < 20; i++)
        {
            float side = i % 2 == 0 ? -1 : 1;
            // Neighbours in the list get the same lane on opposite sides and start 0.8 apart
            // within each side, so the two groups meet head on.
            NavAgent agent = Agent(new Vector3(side * (3 + (i / 2 * 0.8f)), 0, i % 4 < 2 ? 0.4f : -0.4f));
            agent.Speed = 2.5f;
            // Turning the sign of X sends each agent to the mirrored place at the other end of its
            // own lane.
            agent.SetDestination(agent.Object.Position * new Vector3(-1, 1, 1));
            agents.Add(agent);
        }

        int shaking = 0;
        var headings = new Vector3[agents.Count];
        for (int frame = 0; frame < 900 && agents.Exists(agent => agent.HasPath); frame++)
        {
            GameLoop.RunFrame();
            for (int i = 0; i < agents.Count; i++)
            {
                // A dot product below 0.95 is a turn of more than about 18 degrees in one frame.
                // The first frame has no earlier heading to compare with.
                shaking += Vector3.Dot(headings[i], agents[i].Object.Forward) < 0.95f && frame > 0 ? 1 : 0;
                headings[i] = agents[i].Object.Forward;
            }
        }

        Assert.DoesNotContain(agents, agent => agent.HasPath);
        Assert.True(shaking < 20, $"{shaking} sudden turns");
    }

    [Fact]
    public void A_dozen_sent_to_one_place_come_to_rest_around_it()
    {
        Floor(12, 12);
        var agents = new List<NavAgent>();
        for (int i = 0; i < 12; i++)
        {
            // The twelve start on a circle of radius 5, 30 degrees apart, and so arrive at nearly
            // the same time.
            agents.Add(Agent(Vector3.Transform(new Vector3(0, 0, 5), Turns.FromAngles(0, i * 30, 0))));
            agents[i].SetDestination(Vector3.Zero);
        }

        GameLoop.RunSeconds(5);
        Vector3[] places = [.. agents.Select(agent => agent.Object.Position)];
        GameLoop.RunSeconds(1);

        // The places are compared exactly, because agents at rest must not even creep.
        Assert.Equal(places, agents.Select(agent => agent.Object.Position));
        Assert.All(agents, agent => Assert.Equal(0, agent.RemainingDistance));
        Assert.All(places, place => Assert.True(place.Length() < 2));
        // The one place closer than 0.4 is the agent's own.
        Assert.All(places, place => Assert.Equal(1, places.Count(other => Vector3.Distance(place, other) < 0.4f)));
    }

    /// <summary>
    /// A corridor of 3 leaves room to walk round. One of 0.7 leaves the agents' middles a strip of
    /// just 0.1, so the guest has to pass through the cook and any distance will do.
    /// </summary>
    [Theory]
    [InlineData(3, 0.55f)]
    [InlineData(0.7f, 0)]
    public void Somebody_who_stands_in_the_way_is_walked_round_or_squeezed_past(float width, float leastDistance)
    {
        Floor(12, width);
        NavAgent cook = Agent(Vector3.Zero);
        NavAgent guest = Agent(new Vector3(-4, 0, 0));
        guest.SetDestination(new Vector3(4, 0, 0));

        float nearest = 9;
        for (int i = 0; i < 480 && guest.HasPath; i++)
        {
            GameLoop.RunFrame();
            nearest = Math.Min(nearest, Vector3.Distance(cook.Object.Position, guest.Object.Position));
        }

        Assert.Equal(new Vector3(4, 0, 0), guest.Object.Position, Within(0.02f));
        // The cook has no goal and must not be pushed aside.
        Assert.Equal(Vector3.Zero, cook.Object.Position);
        Assert.True(nearest >= leastDistance);
    }

    [Fact]
    public void Two_who_squeeze_past_others_do_not_stay_in_each_other()
    {
        Dice.Seed(1);
        for (int round = 0; round < 120; round++)
        {
            // The reset clears the scene of the round before, so each round lays its own corridor.
            GameLoop.Reset();
            new SceneObject("Corridor").Add<NavSurface>().AddFloor(Vector3.Zero, new Vector3(24, 0, 0.75f));
            // One walker stands in the middle, two follow each other from the left, and two come
            // towards them from the right.
            Walker(0, 0.1f, to: 0);
            (NavAgent first, NavAgent second) = (Walker(-4, 0.2f, to: 9), Walker(-4.7f, 0.2f, to: 10));
            Walker(5, 0.1f, to: -9);
            Walker(5.8f, 0.1f, to: -10);

            float seconds = 0;
            double end = Clock.Now + 60;
            while (first.HasPath || second.HasPath)
            {
                Assert.True(Clock.Now < end);
                GameLoop.RunFrame();
                bool isInside = Vector3.Distance(first.Object.Position, second.Object.Position) < 0.4f;
                // The count starts again whenever the two are apart, so only an unbroken overlap
                // of 1.2 seconds fails.
                seconds = isInside ? seconds + Clock.FrameSeconds : 0;
                Assert.True(seconds < 1.2f);
            }
        }

        static NavAgent Walker(float from, float spread, float to)
        {
            NavAgent agent = Agent(new Vector3(from, 0, Dice.Range(-spread, spread)));
            // A goal of 0 marks somebody who just stands there.
            if (to != 0)
                agent.SetDestination(new Vector3(to, 0, 0));
            return agent;
        }
    }

    [Fact]
    public void Whoever_gets_into_a_pocket_between_things_steps_out_of_it()
    {
        Floor(10, 10);
        for (int i = 0; i < 4; i++)
            Table(Vector3.Transform(new Vector3(0, 0, 1.1f), Turns.FromAngles(0, i * 90, 0)), 1.4f);
        NavAgent guest = Agent(Vector3.Zero);
        guest.SetDestination(new Vector3(4, 0, 4));
        GameLoop.RunSeconds(4);
        Assert.Equal(new Vector3(4, 0, 4), guest.Object.Position, Within(0.02f));
    }

    [Fact]
    public void A_body_is_placed_by_hand_while_its_agent_is_off()
    {
        Floor(10, 10);
        Table(Vector3.Zero, 2);
        NavAgent agent = Agent(new Vector3(-3, 0, 0));
        agent.SetDestination(new Vector3(3, 0, 0));
        agent.Enabled = false;
        // This place is inside the table and above the floor, where an agent that is switched on
        // could not stand.
        agent.Object.Position = new Vector3(0.8f, 0.5f, 0);
        GameLoop.RunSeconds(1);
        Assert.Equal(new Vector3(0.8f, 0.5f, 0), agent.Object.Position);
        Assert.False(agent.HasPath || agent.IsOnSurface);

        agent.Enabled = true;
        Assert.True(agent.IsOnSurface);
        GameLoop.RunSeconds(1);
        // Switched on again, the agent leaves the table by its nearest side, at 1 + 0.3 = 1.3, and
        // comes down to the floor.
        Assert.Equal(new Vector3(1.3f, 0, 0), agent.Object.Position, Within(0.02f));

        agent.Enabled = false;
        // The floor ends at 5, too far away for the agent to be put back on it.
        agent.Object.Position = new Vector3(20, 0, 0);
        agent.Enabled = true;
        Assert.False(agent.IsOnSurface);
    }

    [Fact]
    public void A_way_that_gets_blocked_is_found_anew()
    {
        Floor(10, 10);
        NavAgent agent = Agent(new Vector3(-4, 0, 0.1f));
        agent.SetDestination(new Vector3(4, 0, 0.1f));
        GameLoop.RunSeconds(0.5f);
        Table(Vector3.Zero, 3);
        GameLoop.RunSeconds(0.1f);
        // The straight way was 8 long and 0.6 seconds of it have been walked, so more than 7 left
        // shows the detour round the table.
        Assert.True(agent.RemainingDistance > 7);
        GameLoop.RunSeconds(3);
        Assert.Equal(new Vector3(4, 0, 0.1f), agent.Object.Position, Within(0.02f));
    }

    [Fact]
    public void A_stopped_agent_waits_and_then_goes_on()
    {
        Floor(10, 10);
        NavAgent agent = Agent(new Vector3(-4, 0, 0));
        agent.SetDestination(new Vector3(4, 0, 0));
        agent.IsStopped = true;
        GameLoop.RunSeconds(1);
        Assert.Equal(new Vector3(-4, 0, 0), agent.Object.Position);
        // Stopping keeps the path, so the agent goes on later without a new destination.
        Assert.True(agent.HasPath);

        agent.IsStopped = false;
        GameLoop.RunSeconds(4);
        Assert.Equal(new Vector3(4, 0, 0), agent.Object.Position, Within(0.02f));
    }

    [Fact]
    public void A_walking_crowd_allocates_nothing()
    {
        Floor(20, 20);
        Table(Vector3.Zero, 3);
        var agents = new List<NavAgent>();
        for (int i = 0; i < 40; i++)
            agents.Add(Agent(new Vector3((i % 8 * 2) - 7, 0, (i / 8 * 3) - 7)));
        // Four crossings before the measurement let buffers grow to the size they need, and leave
        // the crowd on the left for the measured walk to the right.
        for (int i = 0; i < 4; i++)
            WalkAcross(i % 2 == 0 ? 1 : -1);

        long before = GC.GetAllocatedBytesForCurrentThread();
        WalkAcross(1);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void WalkAcross(int side)
        {
            foreach (NavAgent agent in agents)
                agent.SetDestination(new Vector3(8 * side, 0, agent.Object.Position.Z));
            GameLoop.RunSeconds(4);
        }
    }

    void Floor(float width, float depth) => surface.AddFloor(Vector3.Zero, new Vector3(width, 0, depth));

    static SceneObject Table(Vector3 place, float size)
    {
        var table = new SceneObject("Table") { Position = place };
        table.Add<NavObstacle>(obstacle => obstacle.Size = new Vector3(size, 2, size));
        return table;
    }

    /// <summary>
    /// The initializer sets the place before the agent is added, so the agent starts from there.
    /// </summary>
    static NavAgent Agent(Vector3 place) => new SceneObject("Guest") { Position = place }.Add<NavAgent>();
}
