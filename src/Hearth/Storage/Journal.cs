using System.Text.Json;

namespace Hearth;

/// <summary>
/// Files that are saved at the same time tell one story, such as a purse and what was bought from it. They are written
/// down here together before each gets to its place. When the game dies in between, the next start finishes the work.
/// </summary>
static class Journal
{
    const string Name = "Journal";

    /// <summary>Some disks count the time in such steps.</summary>
    static readonly TimeSpan DateStep = TimeSpan.FromSeconds(2);

    /// <param name="prints">What the files in the folder hold now. It proves later that nobody has saved since.</param>
    internal static void Begin(string folder, Dictionary<string, string> textsByName, Dictionary<string, UInt128?> prints)
    {
        // Earlier versions write each entry to the file of its name: this one, too, they take away with the journal.
        textsByName[Name] = JsonSerializer.Serialize(prints);
        Directory.CreateDirectory(folder);
        WholeFile.Write(PathIn(folder), JsonSerializer.Serialize(textsByName));
    }

    internal static void End(string folder)
    {
        try
        {
            WholeFile.Delete(PathIn(folder));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // Somebody reads it just now, such as a virus scanner. All is written, and the next save takes it away.
        }
    }

    /// <summary>
    /// What the last game did not finish, by file name; null when the disk does not hand it out. A journal that makes no
    /// sense is of no use to anybody, nor is one that is older than the files, as when a backup has brought it back.
    /// </summary>
    internal static Dictionary<string, string>? Read(string folder)
    {
        var journal = Reading<Dictionary<string, string>>.Of(() => WholeFile.Read(PathIn(folder)), text => Parse(folder, text));
        if (journal.Health == Health.Inaccessible)
            return null;
        if (journal.Health == Health.Unreadable)
        {
            Log.Error($"What the last game began to save can't be finished: {journal.Faults}");
            End(folder);
        }

        return journal.Value ?? [];
    }

    static Dictionary<string, string> Parse(string folder, string text)
    {
        Dictionary<string, string>? texts = JsonSerializer.Deserialize<Dictionary<string, string>>(text);
        if (texts?.All(file => file.Value != null && IsInside(folder, file.Key)) != true)
            throw new FormatException("It is no list of saves.");
        texts.Remove(Name, out string? prints);
        return IsNewest(folder, texts, prints) ? texts : throw new FormatException("It is older than the files.");
    }

    /// <summary>
    /// Nobody has saved since: each file holds what it held then, or already its new text. One that is damaged is judged by
    /// its copy. An earlier version has noted no prints: there the dates must do.
    /// </summary>
    static bool IsNewest(string folder, Dictionary<string, string> texts, string? prints)
    {
        Dictionary<string, UInt128?>? then = prints == null ? null : JsonSerializer.Deserialize<Dictionary<string, UInt128?>>(prints);
        return texts.Keys.Union(then?.Keys.AsEnumerable() ?? []).All(name =>
            WholeFile.PrintOf(Path.Join(folder, name)) == null || IsAsThen(name, name) || IsAsThen(name, WholeFile.CopyOf(name)));

        bool IsAsThen(string name, string file) => WholeFile.PrintOf(Path.Join(folder, file)) is { } now
            && (now == WholeFile.PrintOf(WholeFile.BytesOf(texts.GetValueOrDefault(name, "")))
                || (then == null ? DateOf(folder, file) <= DateOf(folder, Name) + DateStep : now == then.GetValueOrDefault(name)));
    }

    static DateTime DateOf(string folder, string name) => File.GetLastWriteTimeUtc(Path.Join(folder, name));

    static bool IsInside(string folder, string name) =>
        Path.GetFileName(name).Length > 0
        && Path.GetFullPath(Path.Join(folder, name))
            .StartsWith(Path.TrimEndingDirectorySeparator(folder) + Path.DirectorySeparatorChar, StringComparison.Ordinal);

    static string PathIn(string folder) => Path.Join(folder, Name);
}
