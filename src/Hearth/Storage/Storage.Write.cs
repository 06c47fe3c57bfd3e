using System.Collections.Concurrent;

namespace Hearth;

public static partial class Storage
{
    const double SecondsBetweenTries = 5;

    /// <summary>What is not on the disk yet, in the order in which it came. A thread of its own takes it from here.</summary>
    static readonly OrderedDictionary<string, Draft> Unwritten = [];

    static readonly ConcurrentQueue<Action> Refusals = [];

    static Task writing = Task.CompletedTask;
    static volatile bool isFailing;
    static double nextTry;

    /// <summary>
    /// True while something can't be written: the disk is full, the folder read-only. The player should know; the game
    /// plays on, and all is written as soon as the disk lets it.
    /// </summary>
    public static bool IsFailing => isFailing;

    /// <summary>
    /// Hands a text over to be written. The game never waits for the disk: of a file that is saved twice in a row only
    /// the newest text may get there. <paramref name="refused"/> is told when it can't be written for now.
    /// </summary>
    public static void Write(string name, string text, Action<Exception> refused) => Write([KeyValuePair.Create(name, text)], refused);

    /// <summary>The same for files that belong together: the next start finds all of them new, or all old.</summary>
    public static void Write(IReadOnlyCollection<KeyValuePair<string, string>> textsByName, Action<Exception> refused)
    {
        lock (Unwritten)
        {
            foreach ((string name, string text) in textsByName)
                Unwritten[name] = new Draft(PathOf(name), text, refused) { WasRefused = FindDraft(name)?.WasRefused == true };
        }

        StartWriting();
    }

    /// <summary>Waits until everything lies on the disk; false when the disk refuses.</summary>
    public static bool Flush()
    {
        writing.Wait();
        WriteAll();
        TellRefusals();
        return !isFailing;
    }

    static void StartWriting()
    {
        if (!writing.IsCompleted || (isFailing && Clock.RealNow < nextTry))
            return;
        nextTry = Clock.RealNow + SecondsBetweenTries;
        writing = Task.Run(WriteAll);
    }

    static void WriteAll()
    {
        bool hasFailed = false;
        while (!hasFailed && TakeDrafts() is { Length: > 0 } drafts)
        {
            hasFailed = !TryBegin(drafts);
            foreach ((string name, Draft draft) in hasFailed ? [] : drafts)
                hasFailed |= !TryWrite(name, draft);
            if (!hasFailed)
                Journal.End(Folder);
        }

        isFailing = hasFailed;
    }

    static KeyValuePair<string, Draft>[] TakeDrafts()
    {
        lock (Unwritten)
            return [.. Unwritten];
    }

    static bool TryBegin(KeyValuePair<string, Draft>[] drafts)
    {
        try
        {
            if (drafts.Length > 1)
                Journal.Begin(Folder, drafts.ToDictionary(draft => draft.Value.Path, draft => draft.Value.Text));
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            foreach ((string _, Draft draft) in drafts)
                Refuse(draft, failure);
            return false;
        }
    }

    static bool TryWrite(string name, Draft draft)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(draft.Path)!);
            FreeLocked(draft.Path);
            WholeFile.Write(draft.Path, draft.Text);
        }
        catch (Exception failure)
        {
            Refuse(draft, failure);
            return false;
        }

        lock (Unwritten)
        {
            if (Unwritten.TryGetValue(name, out Draft? newest) && ReferenceEquals(newest, draft))
                Unwritten.Remove(name);
        }

        return true;
    }

    static void Refuse(Draft draft, Exception failure)
    {
        if (!draft.WasRefused)
            Refusals.Enqueue(() => draft.Refused(failure));
        draft.WasRefused = true;
    }

    static void TellRefusals()
    {
        while (Refusals.TryDequeue(out Action? tell))
            tell();
    }

    /// <summary>A text on its way to the disk. However often a file is refused, that is told once.</summary>
    sealed record Draft(string Path, string Text, Action<Exception> Refused)
    {
        internal bool WasRefused { get; set; }
    }
}
