namespace Hearth;

/// <summary>
/// Remembers what this game has read from each file and written to it. If it finds anything else there, somebody has played
/// on in the folder, as on a second computer that is kept in step with this one. Whatever brings files there may give them
/// any date, so only what they hold counts (<see cref="WholeFile.PrintOf(string)"/>).
/// </summary>
static class OwnContents
{
    static readonly Dictionary<string, History> Files = [];

    /// <summary>What a file holds from now on; null when there is nothing.</summary>
    internal static void Note(string name, UInt128? print)
    {
        lock (Files)
        {
            if (!Files.TryGetValue(name, out History? file))
                Files[name] = file = new History();
            file.Newest = print;
            if (print is { } some)
                file.All.Add(some);
        }
    }

    /// <summary>What lies in the folder now: the prints of these files, and of all that this game has read or written.</summary>
    internal static Dictionary<string, UInt128?> Look(IEnumerable<string> names)
    {
        lock (Files)
            names = [.. Files.Keys.Union(names)];
        return names.ToDictionary(static name => name, static name => WholeFile.PrintOf(Storage.PathOf(name)));
    }

    internal static bool IsForeign(string name, UInt128? print)
    {
        lock (Files)
            return print is { } some && Files.TryGetValue(name, out History? file) && !file.All.Contains(some);
    }

    /// <summary>The file is gone, or back in an older state: its disk was away for a while, for example.</summary>
    internal static bool IsOutdated(string name, UInt128? print)
    {
        lock (Files)
            return Files.TryGetValue(name, out History? file) && print != file.Newest;
    }

    internal static void Forget() => Files.Clear();

    sealed class History
    {
        internal UInt128? Newest { get; set; }

        internal HashSet<UInt128> All { get; } = [];
    }
}
