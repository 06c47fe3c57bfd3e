namespace Hearth;

public static partial class Storage
{
    /// <summary>Damaged files that could not be moved out of the way: not to be written over before that has worked.</summary>
    static readonly HashSet<string> Unmoved = [];

    /// <summary>Something was saved once and is gone, from its file and from the copy. The player should know.</summary>
    public static bool HasLostData { get; private set; }

    /// <summary>
    /// Reads a file; nothing when there is none. <paramref name="read"/> throws when the text makes no sense, and tells
    /// <see cref="Repairs"/> of single values that are wrong. It may be called again, also by the thread that writes, which
    /// judges by it whether somebody else has saved there. Whenever the copy is in better shape than the file, it takes the
    /// file's place. What was damaged is kept under another name.
    /// </summary>
    /// <param name="nameBefore">What earlier versions called the file: it is read from there when there is none under its name.</param>
    public static T? Read<T>(string name, Func<string, T> read, string logLabel = "", string? nameBefore = null)
    {
        OwnContents.NoteReader(name, text => read(text));
        if (nameBefore != null && !Has(name))
        {
            NoticeLoss(name, logLabel);
            return Read(nameBefore, read, logLabel);
        }

        if (FindDraft(name) is { } newest)
            return Reading<T>.Of(() => newest.Text, read).Value;

        string path = PathOf(name);
        var file = Reading<T>.Of(() => Fetch(name), read);
        if (file.Health == Health.Sound)
        {
            Know(file);
            return file.Value;
        }

        var copy = Reading<T>.Of(() => WholeFile.Read(WholeFile.CopyOf(path)), read);
        if (file.Health == Health.Missing && copy.Health == Health.Missing)
        {
            NoticeLoss(name, logLabel);
            return default;
        }

        Reading<T> best = copy.Health > file.Health ? copy : file;
        if (file.Health == Health.Inaccessible || copy.Health == Health.Inaccessible)
        {
            Stop();
            Log.Error($"{logLabel}{path} can't be read now, and is left as it is: {file.Faults} Nothing is saved before the next start.");
            return best.Value;
        }

        HasLostData |= best.Health < Health.Mended;
        Committed.Remove(name);
        if (best.Health == Health.Unreadable)
            Unlist(name);
        else
            Know(best);
        string outcome = best.Health <= Health.Unreadable ? "Nothing can be rescued." : best == copy ? "Its copy is used." : "The rest is used.";
        Log.Error($"{logLabel}{path} is damaged: {file.Faults} {outcome}{(IsStopped ? "" : Replace(name, best, copy))}");
        return best.Value;

        void Know(Reading<T> reading)
        {
            var draft = new Draft(path, reading.Text, failure => Log.Error($"{logLabel}{path} can't be written again now: {failure.Message}"));
            lock (Unwritten)
                Known[name] = draft;
        }
    }

    static string? Fetch(string name)
    {
        OwnContents.NoteFound(name);
        return WholeFile.Read(PathOf(name));
    }

    /// <summary>Sets aside what is damaged, and puts the best text in the file's place. Says where things went.</summary>
    static string Replace<T>(string name, Reading<T> best, Reading<T> copy)
    {
        string path = PathOf(name);
        writing.Wait();     // the thread that writes would find nothing there in between
        try
        {
            string?[] kept = [WholeFile.SetAside(path), copy.Health == Health.Sound ? null : WholeFile.SetAside(WholeFile.CopyOf(path))];
            byte[] bytes = best.Health > Health.Unreadable ? WholeFile.BytesOf(best.Text) : [];
            OwnContents.Note(name, WholeFile.PrintOf(bytes));
            if (best.Health > Health.Unreadable)
                WholeFile.Write(path, bytes);
            return string.Concat(kept.OfType<string>().Select(name => $" Kept: {name}."));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            lock (Unmoved)
                Unmoved.Add(path);
            return $" It can't be replaced now: {failure.Message}";
        }
    }

    static void MoveUnmoved(string path)
    {
        lock (Unmoved)
        {
            if (!Unmoved.Contains(path))
                return;
            WholeFile.SetAside(path);
            WholeFile.SetAside(WholeFile.CopyOf(path));
            Unmoved.Remove(path);
        }
    }

    static Draft? FindDraft(string name)
    {
        lock (Unwritten)
            return Uncommitted.GetValueOrDefault(name) ?? Unwritten.GetValueOrDefault(name);
    }
}
