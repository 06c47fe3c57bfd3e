using System.Diagnostics;
using System.Numerics;
using Brisolo;
using Brisolo.Scripting;
using Hearth;
using Hearth.Desktop;

namespace Measure;

/// <summary>The real game.</summary>
static class WholeGame
{
    const int MostTries = 300;

    static GameWindow? window;

    internal static GameManager TheGame => Singletons.gameManager;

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

    internal static void Start(string folder = "")
    {
        Launcher.Start(new GameOptions { Seed = 1, Date = new DateTime(2026, 1, 31), DataFolder = folder });
        while (Singletons.gameManager is not { isLoading: false })
            GameLoop.RunFrame();
    }

    internal static void BuildAll() => Finish(TheGame.BuildAllCheat());

    /// <summary>Lets time pass until a cheat has done its work, and closes the windows that come up.</summary>
    internal static void Finish(Routine cheat)
    {
        var clerk = new PlainPlayer(new Habits { Windows = Habits.Plain.Windows });
        while (!cheat.IsDone)
        {
            clerk.Play();
            GameLoop.RunFrame();
        }

        clerk.Stop();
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
