namespace Hearth;

/// <summary>
/// Remembers what this game has read from each file and written to it. If it finds anything else there that makes sense,
/// somebody has played on in the folder, as on a second computer that is kept in step with this one. Whatever brings files
/// there may give them any date, so only what they hold counts (<see cref="WholeFile.PrintOf(string)"/>).
/// </summary>
static class OwnContents
{
    static readonly Dictionary<string, History> Files = [];

    /// <summary>Each throws when its file's text makes no sense.</summary>
    static readonly Dictionary<string, Func<string, object?>> Readers = [];

    /// <summary>What a file holds from now on; null when there is nothing.</summary>
    internal static void Note(string name, UInt128? print)
    {
        lock (Files)
        {
            HistoryOf(name).Newest = print;
            NoteComing(name, print);
        }
    }

    /// <summary>The file may hold this from now on, and is still this game's.</summary>
    internal static void NoteComing(string name, UInt128? print)
    {
        lock (Files)
        {
            if (print is { } some)
                HistoryOf(name).All.Add(some);
        }
    }

    /// <summary>What the file holds is this game's from now on, and so is its copy, which may be a little older.</summary>
    internal static void NoteFound(string name)
    {
        string path = Storage.PathOf(name);
        bool isCopyKnown = TryPrint(WholeFile.CopyOf(path), out UInt128? copy);
        UInt128? file = WholeFile.PrintOf(path);

        // At once: the thread that writes may look at any moment, and would take half of it for somebody else's.
        lock (Files)
        {
            Note(name, copy);
            Note(name, file);
            Files[name].IsCopyKnown = isCopyKnown;
        }
    }

    internal static void NoteReader(string name, Func<string, object?> read)
    {
        lock (Files)
            Readers[name] = read;
    }

    /// <summary>What lies in the folder now: these files, and all that this game has read or written.</summary>
    internal static Dictionary<string, FoundFile> Look(IEnumerable<string> names)
    {
        string[] unknown;
        lock (Files)
            unknown = [.. names.Where(static name => !Files.ContainsKey(name))];
        Array.ForEach(unknown, NoteFound);
        KeyValuePair<string, History>[] files;
        lock (Files)
            files = [.. Files];
        return files.ToDictionary(static file => file.Key, static file => Find(file.Key, file.Value));
    }

    /// <summary>Whatever lies there from now on, it keeps no game from saving.</summary>
    internal static void Forget(string name)
    {
        lock (Files)
            Files.Remove(name);
    }

    internal static void Forget()
    {
        Files.Clear();
        Readers.Clear();
    }

    static History HistoryOf(string name)
    {
        if (!Files.TryGetValue(name, out History? file))
            Files[name] = file = new History();
        return file;
    }

    static FoundFile Find(string name, History history)
    {
        string path = Storage.PathOf(name);
        bool isHeld = !TryPrint(path, out UInt128? print);
        if (TryPrint(WholeFile.CopyOf(path), out UInt128? copyPrint))
            NoteCopy(history, copyPrint);
        Owner copy = OwnerOf(name, history, WholeFile.CopyOf(path), copyPrint);
        Owner file = isHeld ? Owner.Unknown : OwnerOf(name, history, path, print);
        lock (Files)
        {
            if (isHeld)
                print = history.Newest;
            return new FoundFile(print, file > copy ? file : copy, IsNewest: print == history.Newest && copy != Owner.Nobody);
        }
    }

    static Owner OwnerOf(string name, History history, string path, UInt128? print)
    {
        Func<string, object?>? read;
        lock (Files)
        {
            if (print == history.Newest || (print is { } some && history.All.Contains(some)))
                return Owner.ThisGame;
            read = Readers.GetValueOrDefault(name, static text => text);
        }

        var found = Reading<object?>.Of(() => WholeFile.Read(path), read);
        if (found.Health <= Health.Missing)
            return Owner.ThisGame;
        if (found.Health == Health.Unreadable)
            return Owner.Nobody;

        // An editor may have put a line's end to it, or have changed all of them.
        UInt128? usual = WholeFile.PrintOf(WholeFile.BytesOf(found.Text.Trim().ReplaceLineEndings()));
        lock (Files)
            return usual is not { } own || history.All.Contains(own) ? Owner.ThisGame : Owner.AnotherGame;
    }

    /// <summary>What could not be read at the start was there before this game: it is nobody else's.</summary>
    static void NoteCopy(History history, UInt128? print)
    {
        lock (Files)
        {
            if (!history.IsCopyKnown && print is { } some)
                history.All.Add(some);
            history.IsCopyKnown = true;
        }
    }

    /// <summary>False when the file can't be read now. A copy like that keeps no game from saving.</summary>
    static bool TryPrint(string path, out UInt128? print)
    {
        print = null;
        try
        {
            print = WholeFile.PrintOf(path);
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    sealed class History
    {
        internal UInt128? Newest { get; set; }

        internal bool IsCopyKnown { get; set; } = true;

        internal HashSet<UInt128> All { get; } = [];
    }
}
