// Prints what the engine's moving parts cost, each in a restaurant of its own, and what the whole game costs. Half of
// all rounds are faster than the median, one in a hundred is slower than the last figure.
// usage: tools/measure
using Hearth;
using Measure;

Console.WriteLine($"{"",-50}{"median",12}{"99 of 100",12}{"allocated",12}");
Report("frame with 200 volumes and 60 bodies", Crowded.Volumes());
Report("frame with 60 people walking between tables", Crowded.Walkers());
Report("frame with 1000 components and 200 routines", Crowded.Workers());
Report("way through a restaurant with 60 obstacles", Errand.Way());
Report("table that moves, until the ground is cut anew", Errand.MovingTable());
Report("copy of a guest with 20 parts", Errand.Copy());
Report("frame of the first restaurant, all built, played", WholeGame.Frame());
Report("start of the game, until the cook may walk", WholeGame.Start, rounds: 100);

static void Report(string name, Action round, int rounds = 2000)
{
    for (int i = 0; i < rounds; i++)
        round();

    var times = new double[rounds];
    long allocated = GC.GetAllocatedBytesForCurrentThread();
    for (int i = 0; i < rounds; i++)
    {
        long start = System.Diagnostics.Stopwatch.GetTimestamp();
        round();
        times[i] = System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalMicroseconds;
    }

    allocated = (GC.GetAllocatedBytesForCurrentThread() - allocated) / rounds;
    Array.Sort(times);
    Console.WriteLine($"{name,-50}{times[rounds / 2],9:F1} µs{times[rounds * 99 / 100],9:F1} µs{allocated,10} B");
    GameLoop.Reset();
}
