using System.Globalization;
using Brisolo;

namespace KillTest;

/// <summary>One game, which is the same frame by frame whoever plays it and however often.</summary>
sealed record Play(string Script, string Work)
{
    const int Seed = 1;

    static readonly DateTime Date = new(2026, 1, 31, 12, 0, 0, DateTimeKind.Utc);

    public static GameOptions Options(string folder) => new() { Seed = Seed, Date = Date, DataFolder = folder };

    public static string[] Arguments(string folder) =>
        ["--headless", "--script", "-", "--data", folder, "--seed", $"{Seed}", "--date", Date.ToString("O", CultureInfo.InvariantCulture)];

    public string Folder(string name) => Directory.CreateDirectory(Path.Join(Work, name)).FullName;
}
