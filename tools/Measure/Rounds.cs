using System.Diagnostics;

namespace Measure;

/// <summary>What each of many rounds of the same work took.</summary>
sealed class Rounds
{
    readonly List<double> microseconds = [];
    long bytes;
    int roundsThatAllocate;

    internal static string Heading => $"{"",-50}{"median",12}{"99 of 100",12}{"allocated",12}{"nothing in",12}";

    internal void Run(Action round)
    {
        long bytesBefore = GC.GetAllocatedBytesForCurrentThread(), begun = Stopwatch.GetTimestamp();
        round();
        TimeSpan time = Stopwatch.GetElapsedTime(begun);
        long allocated = GC.GetAllocatedBytesForCurrentThread() - bytesBefore;
        microseconds.Add(time.TotalMicroseconds);
        bytes += allocated;
        roundsThatAllocate += allocated > 0 ? 1 : 0;
    }

    /// <summary>For work that is the same round by round: what a busy machine adds to one run is not in the other.</summary>
    internal void TakeFaster(Rounds again)
    {
        for (int i = 0; i < microseconds.Count; i++)
            microseconds[i] = Math.Min(microseconds[i], again.microseconds[i]);
    }

    internal void Print(string name)
    {
        int count = microseconds.Count;
        microseconds.Sort();
        Console.WriteLine(
            $"{name,-50}{microseconds[count / 2],9:F1} µs{microseconds[count * 99 / 100],9:F1} µs"
            + $"{bytes / count,10} B{100 - (100.0 * roundsThatAllocate / count),10:F1} %");
    }
}
