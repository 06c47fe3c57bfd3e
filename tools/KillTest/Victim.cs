using System.Diagnostics;

namespace KillTest;

/// <summary>The real program, which plays until it is killed.</summary>
/// <param name="Folder">What it left behind.</param>
/// <param name="Step">The step of the script in which it was killed; 0 is the program's start.</param>
sealed record Victim(string Folder, int Step)
{
    static readonly string Program = Path.Join(AppContext.BaseDirectory, "Brisolo.Desktop.dll");

    /// <summary>How long each step took when it was last played to its end.</summary>
    static readonly Dictionary<int, TimeSpan> Lengths = [];

    static readonly TimeSpan GuessedLength = TimeSpan.FromSeconds(0.2);

    public static Victim Kill(Play play, int step)
    {
        string folder = play.CopySaves();
        using Process game = Process.Start(new ProcessStartInfo("dotnet", [Program, .. play.Arguments(folder)])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        game.BeginErrorReadLine();

        // The script stays open: a game that gets to its end waits for more, and never leaves in good order.
        game.StandardInput.WriteLine(play.Script);
        for (int done = 0; done < step; done++)
            WaitForStep(game, done);
        Thread.Sleep(LengthOf(step) * Random.Shared.NextDouble());
        if (game.HasExited)
            throw new InvalidOperationException($"The game ended by itself. See {folder}");
        game.Kill();
        game.WaitForExit();
        return new Victim(folder, step);
    }

    static void WaitForStep(Process game, int step)
    {
        long begun = Stopwatch.GetTimestamp();
        while (game.StandardOutput.ReadLine()?.StartsWith("{\"frames\"", StringComparison.Ordinal) == false)
        {
        }

        lock (Lengths)
            Lengths[step] = Stopwatch.GetElapsedTime(begun);
    }

    // Nobody ever finishes the last step, but it is like the one before.
    static TimeSpan LengthOf(int step)
    {
        lock (Lengths)
            return Lengths.GetValueOrDefault(step, Lengths.GetValueOrDefault(step - 1, GuessedLength));
    }
}
