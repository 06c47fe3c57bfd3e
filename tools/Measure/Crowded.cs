/*
 * Sets up crowded scenes and hands back an action that plays one frame of them. The setup runs
 * once, when a method is called, so a caller that times only the action leaves it out. All scenes
 * live in the one game loop, which is emptied before each is built.
 */
using System.Numerics;

namespace Measure;

/// <summary>Frames in which many do the same thing.</summary>
static class Crowded
{
    internal static Action Volumes()
    {
        GameLoop.Reset();
        for (int i = 0; i < 200; i++)
            new SceneObject("Pad") { Position = Restaurant.Anywhere() }.Add<BoxVolume>(pad => pad.Size = new Vector3(1.5f, 1, 1.5f));
        var bodies = new List<SceneObject>();
        for (int i = 0; i < 60; i++)
        {
            bodies.Add(new SceneObject("Guest") { Position = Restaurant.Anywhere() });
            bodies[i].Add<BallVolume>(body => (body.IsBody, body.Radius) = (true, 0.3f));
        }

        return () =>
        {
            // Sine and cosine of the same angle give a step of length 1, so each body moves 0.05 a
            // frame, in a direction that circles with the clock.
            var step = new Vector3(MathF.Sin((float)Clock.Now), 0, MathF.Cos((float)Clock.Now));
            foreach (SceneObject body in bodies)
                body.Position += step * 0.05f;
            GameLoop.RunFrame();
        };
    }

    internal static Action Walkers()
    {
        Restaurant.Build();
        var agents = new List<NavAgent>();
        for (int i = 0; i < 60; i++)
            agents.Add(new SceneObject("Guest") { Position = Restaurant.Anywhere() }.Add<NavAgent>(agent => agent.Speed = 2.5f));
        return () =>
        {
            foreach (NavAgent agent in agents)
            {
                // Only who has no path gets a new goal: all 60 in the first round, later just
                // those who need one.
                if (!agent.HasPath)
                    agent.SetDestination(Restaurant.Anywhere());
            }

            GameLoop.RunFrame();
        };
    }

    internal static Action Workers()
    {
        GameLoop.Reset();
        for (int i = 0; i < 1000; i++)
        {
            Worker worker = new SceneObject("Worker").Add<Worker>();
            // True for 0, 5, 10 up to 995: 200 of the 1000 workers also run a routine.
            if (i % 5 == 0)
                worker.StartRoutine(worker.Work());
        }

        return static () => GameLoop.RunFrame();
    }

    sealed class Worker : Component
    {
        int steps;

        internal async Steps Work()
        {
            while (true)
            {
                steps++;
                await Wait.Seconds(0.1f);
            }
        }

        protected override void OnFrame() => steps++;
    }
}
