/*
 * Times one scene after another and prints a line for each. A scene is built while the arguments
 * of its Report are evaluated, so it has the shared game loop to itself until Report resets that
 * at the end.
 */
namespace Measure;

/// <summary>The engine's moving parts, each in a restaurant of its own.</summary>
static class Engine
{
    const int Times = 2000;

    internal static void Report()
    {
        Console.WriteLine(Rounds.Heading);
        Report("frame with 200 volumes and 60 bodies", Crowded.Volumes());
        Report("frame with 60 people walking between tables", Crowded.Walkers());
        Report("frame with 1000 components and 200 routines", Crowded.Workers());
        Report("way through a restaurant with 60 obstacles", Errand.Way());
        Report("table that moves, until the ground is cut anew", Errand.MovingTable());
        Report("copy of a guest with 20 parts", Errand.Copy());
    }

    static void Report(string name, Action round)
    {
        // These rounds go uncounted, so that compiling and first-time growth stay out of the
        // numbers.
        for (int i = 0; i < Times; i++)
            round();

        var rounds = new Rounds();
        for (int i = 0; i < Times; i++)
            rounds.Run(round);
        rounds.Print(name);
        GameLoop.Reset();
    }
}
