/*
 * Plays a game to the wanted state in this process, with its data in a temporary folder, then
 * starts the real program on that folder five times. Each start is driven by script lines on its
 * input, and its answers on the output mark two moments: the loading screen and the end of
 * loading.
 */
using System.Diagnostics;
using System.Text.Json.Nodes;
using static Measure.WholeGame;
using static Tools.ToolGame;

namespace Measure;

/// <summary>The real program, started in a window for a player who has one restaurant, and for one who has them all.</summary>
static class Starts
{
    const int Times = 5;

    static readonly string Program = Path.Join(AppContext.BaseDirectory, "Brisolo.Desktop.dll");

    internal static void Report()
    {
        Console.WriteLine($"{"a second start, at its best",-30}{"loading screen",24}{"cook may walk",24}   (on the clock / work of the game's thread)");
        Report([]);
        Report(Tour);
    }

    static void Report(int[] tour)
    {
        DirectoryInfo folder = Directory.CreateTempSubdirectory("brisolo-start-");
        Start(Usual with { DataFolder = folder.FullName });
        BuildAll();
        foreach (int stageId in tour)
        {
            Finish(TheGame.StageChangeCheat(stageId));
            BuildAll();
        }

        // The game in this process has to end before another process works on the same folder.
        GameLoop.Quit();
        GameLoop.Reset();
        (double Clock, double Work)[][] starts = [.. Enumerable.Range(0, Times).Select(_ => Time(folder.FullName))];
        Console.WriteLine($"{$"finished restaurants: {Math.Max(1, tour.Length)}",-30}{Best(0),24}{Best(1),24}");
        folder.Delete(recursive: true);

        // Clock and work are minimised separately, so the two may come from different starts.
        string Best(int moment) => $"{starts.Min(start => start[moment].Clock):F2} s / {starts.Min(start => start[moment].Work):F2} s";
    }

    static (double Clock, double Work)[] Time(string folder)
    {
        long begun = Stopwatch.GetTimestamp();
        using Process game = Process.Start(new ProcessStartInfo("dotnet", [Program, "--script", "-", "--data", folder, "--size", "360x640"])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        // Somebody has to empty the error pipe: once full, it would block the game.
        game.BeginErrorReadLine();
        (double, double)[] moments = [After("until scene = Loader"), After("until loading = false")];
        // Ends the script, and with it the game. Waiting for the exit keeps the next start, or the
        // deletion, from meeting a game that still runs.
        game.StandardInput.Close();
        game.WaitForExit();
        return moments;

        (double, double) After(string command)
        {
            // The answer to the shot comes only after the "until" before it is met, so reading a
            // line waits for the moment. Both times count from the same beginning, and include
            // their picture. If the output ends early, "{}" stands in and the exception follows.
            game.StandardInput.WriteLine($"{command}\nshot {Path.Join(folder, "start.png")}");
            if (JsonNode.Parse(game.StandardOutput.ReadLine() ?? "{}")!["shot"] == null)
                throw new InvalidOperationException($"The game does not get past \"{command}\".");
            return (Stopwatch.GetElapsedTime(begun).TotalSeconds, OwnWorkOf(game));
        }
    }
}
