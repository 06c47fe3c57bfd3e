using System.Diagnostics;

namespace KillTest;

/// <summary>The real program, which plays until it is killed.</summary>
sealed class Victim
{
    static readonly string Program = Path.Join(AppContext.BaseDirectory, "Brisolo.Desktop.dll");

    readonly Play play;
    readonly TimeSpan life;

    /// <summary>Lets one game play to its end, to learn how long that takes here.</summary>
    public Victim(Play play)
    {
        this.play = play;
        using Process game = Start(play.Folder("unharmed"));
        long begun = Stopwatch.GetTimestamp();
        game.WaitForExit();
        life = Stopwatch.GetElapsedTime(begun);
    }

    /// <summary>Gives the folder that the game left behind.</summary>
    public string Kill(int time)
    {
        string folder = play.Folder($"kill{time}");
        using Process game = Start(folder);
        game.WaitForExit(life * Random.Shared.NextDouble());
        game.Kill();
        game.WaitForExit();
        return folder;
    }

    Process Start(string folder)
    {
        Process game = Process.Start(new ProcessStartInfo("dotnet", [Program, .. Play.Arguments(folder)])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        game.BeginOutputReadLine();
        game.BeginErrorReadLine();
        game.StandardInput.WriteLine(play.Script);
        game.StandardInput.Close();
        return game;
    }
}
