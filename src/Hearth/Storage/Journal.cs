using System.Text.Json;

namespace Hearth;

/// <summary>
/// Files that are saved at the same time tell one story, such as a purse and what was bought from it. They are written
/// down here together before each gets to its place. When the game dies in between, the next start finishes the work.
/// </summary>
static class Journal
{
    const string Name = "Journal";

    internal static void Begin(string folder, Dictionary<string, string> textsByName)
    {
        Directory.CreateDirectory(folder);
        WholeFile.Write(PathIn(folder), JsonSerializer.Serialize(textsByName));
    }

    internal static void End(string folder)
    {
        try
        {
            File.Delete(PathIn(folder));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // Somebody reads it just now, such as a virus scanner. All is written, and the next save takes it away.
        }
    }

    /// <summary>What the last game did not finish, by file name. A journal that makes no sense is of no use to anybody.</summary>
    internal static Dictionary<string, string> Read(string folder)
    {
        var journal = Reading<Dictionary<string, string>>.Of(() => WholeFile.Read(PathIn(folder)), text => Parse(folder, text));
        if (journal.Health == Health.Unreadable)
        {
            Log.Error($"What the last game began to save can't be finished: {journal.Faults}");
            End(folder);
        }

        return journal.Value ?? [];
    }

    static Dictionary<string, string> Parse(string folder, string text) =>
        JsonSerializer.Deserialize<Dictionary<string, string>>(text) is { } files && files.All(file => file.Value != null && IsInside(folder, file.Key))
            ? files
            : throw new FormatException("It is no list of saves.");

    static bool IsInside(string folder, string name) =>
        Path.GetFileName(name).Length > 0
        && Path.GetFullPath(Path.Join(folder, name))
            .StartsWith(Path.TrimEndingDirectorySeparator(folder) + Path.DirectorySeparatorChar, StringComparison.Ordinal);

    static string PathIn(string folder) => Path.Join(folder, Name);
}
