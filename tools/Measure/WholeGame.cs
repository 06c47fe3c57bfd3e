using System.Diagnostics;
using System.Numerics;
using Brisolo;
using Brisolo.Content;
using Hearth.Desktop;

namespace Measure;

/// <summary>What it takes to measure the real game.</summary>
static class WholeGame
{
    const int MostTries = 300;

    static GameWindow? window;

    /// <summary>Through all later restaurants and back to the first.</summary>
    internal static int[] Tour => [.. StageLayouts.Ids.Where(static id => id is > 0 and < StageManager.EVENT_STAGE_START_ID), 0];

    /// <summary>A program has one window in its life.</summary>
    internal static GameWindow WindowOf(int width, int height)
    {
        window ??= new GameWindow("Measure", (width, height)) { IsScripted = true };
        Raylib_cs.Raylib.SetWindowSize(width, height);
        for (int tries = 0; Screen.WindowSize != new Vector2(width, height); tries++)
        {
            if (tries == MostTries)
                throw new InvalidOperationException($"This screen has no room for a window of {width} × {height}.");
            Thread.Sleep(10);
            window.NextFrame();
        }

        return window;
    }

    internal static void RunFrame() => GameLoop.RunFrame();

    /// <summary>Milliseconds of the processor, on all threads together.</summary>
    internal static double Work(Action work)
    {
        TimeSpan before = Environment.CpuUsage.TotalTime;
        work();
        return (Environment.CpuUsage.TotalTime - before).TotalMilliseconds;
    }

    /// <summary>Seconds of the processor on a program's first thread. The game runs there, and waits for little else than a software picture.</summary>
    internal static double OwnWorkOf(Process program)
    {
        program.Refresh();
        return program.Threads[0].TotalProcessorTime.TotalSeconds;
    }
}
