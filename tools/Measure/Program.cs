// Prints what the engine's moving parts cost, each in a restaurant of its own. Half of all rounds are faster than the
// median, one in a hundred is slower than the last figure.
// usage: tools/measure
using Hearth;
using Measure;

Console.WriteLine($"{"",-46}{"median",12}{"99 of 100",12}{"allocated",12}");
Report("frame with 200 volumes and 60 bodies", Crowded.Volumes());
Report("frame with 60 people walking between tables", Crowded.Walkers());
Report("frame with 1000 components and 200 routines", Crowded.Workers());
Report("way through a restaurant with 60 obstacles", Errand.Way());
Report("table that moves, until the ground is cut anew", Errand.MovingTable());
Report("copy of a guest with 20 parts", Errand.Copy());

static void Report(string name, Action round)
{
    const int Rounds = 2000;
    for (int i = 0; i < Rounds; i++)
        round();

    var times = new double[Rounds];
    long allocated = GC.GetAllocatedBytesForCurrentThread();
    for (int i = 0; i < Rounds; i++)
    {
        long start = System.Diagnostics.Stopwatch.GetTimestamp();
        round();
        times[i] = System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalMicroseconds;
    }

    allocated = (GC.GetAllocatedBytesForCurrentThread() - allocated) / Rounds;
    Array.Sort(times);
    Console.WriteLine($"{name,-46}{times[Rounds / 2],9:F1} µs{times[Rounds * 99 / 100],9:F1} µs{allocated,10} B");
    GameLoop.Reset();
}
