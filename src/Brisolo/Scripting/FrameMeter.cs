/*
 * Times the logic of each frame, takes in drawing times measured by the caller, and sums up both
 * as JSON. RunFrame and AddDrawing fill the counters, and TakeFigures reads them and begins a new
 * span. Each call therefore reports only what came since the last, and two readers of one meter
 * would split the figures between them.
 */
using System.Diagnostics;
using System.Text.Json.Nodes;

namespace Brisolo.Scripting;

#pragma warning disable RS0030 // It measures the computer, and the game never reads it.

/// <summary>Runs the game's frames with a stopwatch in hand.</summary>
public sealed class FrameMeter
{
    readonly FrameTimes logicMs = new();
    readonly FrameTimes drawMs = new();
    double gameSecondsBegun;
    long realBegun = Stopwatch.GetTimestamp();
    long allocatedBytes;
    /// <summary>
    /// The latest picture's count, not a sum; it outlasts TakeFigures.
    /// </summary>
    int drawCalls;

    public void RunFrame(float seconds)
    {
        // Counts this thread only, so what a frame allocates on other threads is left out.
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        long begun = Stopwatch.GetTimestamp();
        GameLoop.RunFrame(seconds);
        double ms = Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
        allocatedBytes += GC.GetAllocatedBytesForCurrentThread() - bytes;
        logicMs.Add(ms);
    }

    public void AddDrawing(double milliseconds, int calls)
    {
        drawMs.Add(milliseconds);
        drawCalls = calls;
    }

    /// <summary>The figures since they were last taken.</summary>
    public JsonObject TakeFigures()
    {
        // Counts frames whose times were thinned out too, so the average of bytes per frame stays
        // right.
        long frames = logicMs.Count;
        var figures = new JsonObject
        {
            ["frames"] = frames,
            ["gameSeconds"] = GameState.Figure(Clock.Now - gameSecondsBegun),
            ["realSeconds"] = GameState.Figure(Stopwatch.GetElapsedTime(realBegun).TotalSeconds),
            ["logicMsMedian"] = logicMs.Below(0.5),
            ["logicMsP99"] = logicMs.Below(0.99),
            ["pictures"] = drawMs.Count,
            ["drawMsMedian"] = drawMs.Below(0.5),
            ["drawCalls"] = drawCalls,
            ["allocatedBytesPerFrame"] = allocatedBytes / Math.Max(frames, 1),
            ["memoryMb"] = GameState.Figure(Environment.WorkingSet / (1024.0 * 1024)),
        };
        logicMs.Clear();
        drawMs.Clear();
        allocatedBytes = 0;
        gameSecondsBegun = Clock.Now;
        realBegun = Stopwatch.GetTimestamp();
        return figures;
    }
}
