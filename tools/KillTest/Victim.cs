using System.Diagnostics;

namespace KillTest;

/// <summary>A game that saves without pause until it is killed.</summary>
static class Victim
{
    const int LongestLife = 60;     // milliseconds between the first save and the end

    public static readonly string Folder = Directory.CreateTempSubdirectory("brisolo-kill-").FullName;

    public static bool SurvivesBeingKilled(int time)
    {
        using Process game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["save", Folder]) { RedirectStandardOutput = true })!;
        string lastSave = game.StandardOutput.ReadLine() ?? "";
        Thread.Sleep(Random.Shared.Next(LongestLife));
        game.Kill();
        while (game.StandardOutput.ReadLine() is { } line)
            lastSave = line;
        game.WaitForExit();

        int before = int.Parse(lastSave);
        int[] found = Saver.Load(Folder);
        // What was paid into a pad must be missing from the purse: these two are of one save, always.
        bool isGood = found.All(number => number == before || number == before + 1) && found[0] == found[1];
        if (!isGood)
            Console.WriteLine($"kill {time}: save {before} was done, found {string.Join(", ", found)}");
        return isGood;
    }
}
