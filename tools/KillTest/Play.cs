using System.Globalization;
using Brisolo;

namespace KillTest;

/// <summary>A short game that goes on from some saves. It is the same frame by frame, whoever plays it and however often.</summary>
/// <param name="Steps">Lines of script, each of which lets time pass.</param>
/// <param name="Saves">The folder that it begins with. Nobody plays in there.</param>
sealed record Play(string[] Steps, string Saves, DateTime Date)
{
    const int Seed = 1;

    static int copies;

    /// <summary>Each step is followed by an answer that tells how far the game has come.</summary>
    public string Script => string.Join('\n', Steps.Select(static step => $"{step}\nstats"));

    public GameOptions Options(string folder) => new() { Seed = Seed, Date = Date, DataFolder = folder };

    public string[] Arguments(string folder) =>
        ["--headless", "--script", "-", "--data", folder, "--seed", $"{Seed}", "--date", Date.ToString("O", CultureInfo.InvariantCulture)];

    /// <summary>A new folder beside the saves, with all that they hold.</summary>
    public string CopySaves()
    {
        string copy = Directory.CreateDirectory(Path.Join(Path.GetDirectoryName(Saves), $"game{Interlocked.Increment(ref copies)}")).FullName;
        foreach (string file in Directory.GetFiles(Saves))
            File.Copy(file, Path.Join(copy, Path.GetFileName(file)));
        return copy;
    }
}
