using System.Collections.Concurrent;

namespace Hearth;

public static partial class Storage
{
    const double SecondsBetweenTries = 5;

    /// <summary>What is committed and not on the disk yet, in the order in which it came. A thread of its own takes it from here.</summary>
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

    /// <summary>False while what the player achieves does not get to the disk, whatever the reason.</summary>
    public static bool CanSave => !isFailing && !IsStopped;

    /// <summary>The newest text of that file is not on the disk yet.</summary>
    public static bool IsUnwritten(string name)
    {
        lock (Unwritten)
            return Uncommitted.ContainsKey(name) || Unwritten.ContainsKey(name);
    }

    /// <summary>
    /// Waits until all that was saved lies on the disk; false when the disk refuses. Not for the middle of an action,
    /// which it would cut in two.
    /// </summary>
    public static bool Flush()
    {
        Commit();
        writing.Wait();
        WriteAll();
        TellRefusals();
        return CanSave;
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
        if (!isFailing)
            Patience.Renew();
        while (!hasFailed && !IsStopped && TakeDrafts().Length > 0)
        {
            hasFailed = !TryBegin(out KeyValuePair<string, Draft>[] drafts);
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

    static bool TryBegin(out KeyValuePair<string, Draft>[] drafts)
    {
        try
        {
            Dictionary<string, UInt128?> prints = CheckFolder();
            drafts = TakeDrafts();
            if (drafts.Length > 1)
                Journal.Begin(Folder, drafts.ToDictionary(draft => draft.Key, draft => draft.Value.Text), prints);
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            drafts = TakeDrafts();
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
            MoveUnmoved(draft.Path);
            byte[] bytes = WholeFile.BytesOf(draft.Text);
            OwnContents.Note(name, WholeFile.PrintOf(bytes));
            WholeFile.Write(draft.Path, bytes);
            if (!draft.SparesCopy)
                WholeFile.Write(WholeFile.CopyOf(draft.Path), bytes);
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

        internal bool SparesCopy { get; init; }
    }
}
