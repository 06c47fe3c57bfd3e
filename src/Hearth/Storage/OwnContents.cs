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

    /// <summary>What the file holds is this game's from now on, and so is its copy, which may be a little older.</summary>
    internal static void NoteFound(string name)
    {
        UInt128? copy = PrintOfCopy(name), file = WholeFile.PrintOf(Storage.PathOf(name));

        // At once: the thread that writes may look at any moment, and would take half of it for somebody else's.
        lock (Files)
        {
            Note(name, copy);
            Note(name, file);
        }
    }

    /// <summary>What lies in the folder now: the prints of these files, and of all that this game has read or written.</summary>
    internal static Dictionary<string, UInt128?> Look(IEnumerable<string> names)
    {
        lock (Files)
        {
            foreach (string unknown in names.Where(static name => !Files.ContainsKey(name)))
                NoteFound(unknown);
            names = [.. Files.Keys];
        }

        return names.ToDictionary(static name => name, static name => WholeFile.PrintOf(Storage.PathOf(name)));
    }

    internal static bool IsForeign(string name, UInt128? print)
    {
        UInt128? copy = PrintOfCopy(name);
        lock (Files)
            return !Files[name].Had(print) || !Files[name].Had(copy);
    }

    /// <summary>The file is gone, or back in an older state: its disk was away for a while, for example.</summary>
    internal static bool IsOutdated(string name, UInt128? print)
    {
        lock (Files)
            return print != Files[name].Newest;
    }

    internal static void Forget() => Files.Clear();

    /// <summary>A copy that can't be read keeps no game from saving.</summary>
    static UInt128? PrintOfCopy(string name)
    {
        try
        {
            return WholeFile.PrintOf(WholeFile.CopyOf(Storage.PathOf(name)));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    sealed class History
    {
        internal UInt128? Newest { get; set; }

        internal HashSet<UInt128> All { get; } = [];

        internal bool Had(UInt128? print) => print is not { } some || All.Contains(some);
    }
}
