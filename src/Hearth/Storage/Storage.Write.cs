using System.Collections.Concurrent;

namespace Hearth;

public static partial class Storage
{
    const double SecondsBetweenTries = 5;

    /// <summary>What is committed and not on the disk yet, in the order in which it came. A thread of its own takes it from here.</summary>
    static readonly OrderedDictionary<string, Draft> Unwritten = [];

    static readonly ConcurrentQueue<Action> Refusals = [];

    static Task writing = Task.CompletedTask;

    /// <summary>What lies in the journal while its files can't be written. The next start would finish it.</summary>
    static volatile Draft[] inJournal = [];

    static volatile bool isRefused;
    static volatile bool isFailing;

    static double nextTry;

    /// <summary>The disk refuses some files, as while a program holds one. They are tried again now and then.</summary>
    public static bool IsRefused => isRefused || IsStopped;

    /// <summary>
    /// True while not even the journal can be written: the disk is full, the folder is gone. The player should know; the
    /// game plays on, and all is written as soon as the disk lets it.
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
    /// Waits until all that was saved lies in its files; false when the disk refuses. Not for the middle of an action,
    /// which it would cut in two.
    /// </summary>
    public static bool Flush()
    {
        Commit();
        writing.Wait();
        WriteAll();
        TellRefusals();
        return !IsRefused;
    }

    static void StartWriting()
    {
        if (!writing.IsCompleted || (isRefused && Clock.RealNow < nextTry))
            return;
        nextTry = Clock.RealNow + SecondsBetweenTries;
        writing = Task.Run(WriteAll);
    }

    static void WriteAll()
    {
        bool hasFailed = false;
        if (!isRefused)
            Patience.Renew();
        while (!hasFailed && !IsStopped && TakeDrafts().Length > 0)
        {
            hasFailed = !TryBegin(out KeyValuePair<string, Draft>[] drafts);
            foreach ((string name, Draft draft) in hasFailed ? [] : drafts)
                hasFailed |= !TryWrite(name, draft);
            if (!hasFailed)
                EndJournal();
        }

        bool wasRefused = isRefused;
        isRefused = hasFailed;
        if (hasFailed && !wasRefused && inJournal.Length == 0)
            WriteAll();     // a file that is written alone gets into the journal only now
        else
            isFailing = hasFailed && inJournal.Length == 0;
    }

    static KeyValuePair<string, Draft>[] TakeDrafts()
    {
        lock (Unwritten)
            return [.. Unwritten];
    }

    static bool TryBegin(out KeyValuePair<string, Draft>[] drafts)
    {
        inJournal = [];
        try
        {
            Dictionary<string, FoundFile> files = CheckFolder();
            drafts = TakeDrafts();
            if (drafts.Length > 1 || isRefused)
                BeginJournal(drafts, files);
            if (files.FirstOrDefault(static file => file.Value.Owner == Owner.Unknown).Key is { } held)
                throw new IOException($"{PathOf(held)} can't be read now, so nobody knows whose it is.");
            return true;
        }
        catch (Exception failure)
        {
            drafts = TakeDrafts();
            foreach ((string _, Draft draft) in drafts)
                Refuse(draft, failure);
            return false;
        }
    }

    static void BeginJournal(KeyValuePair<string, Draft>[] drafts, Dictionary<string, FoundFile> files)
    {
        Journal.Begin(
            Folder,
            drafts.ToDictionary(static draft => draft.Key, static draft => draft.Value.Text),
            files.ToDictionary(static file => file.Key, static file => file.Value.Print));
        inJournal = [.. drafts.Select(static draft => draft.Value)];
    }

    static void EndJournal()
    {
        inJournal = [];
        Journal.End(Folder);
    }

    static bool TryWrite(string name, Draft draft)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(draft.Path)!);
            MoveUnmoved(draft.Path);
            byte[] bytes = WholeFile.BytesOf(draft.Text);
            OwnContents.NoteComing(name, WholeFile.PrintOf(bytes));
            WholeFile.Write(draft.Path, bytes);
            OwnContents.Note(name, WholeFile.PrintOf(bytes));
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
