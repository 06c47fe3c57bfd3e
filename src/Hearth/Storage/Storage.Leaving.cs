namespace Hearth;

/// <summary>The last saves of a player who leaves.</summary>
public static partial class Storage
{
    static readonly TimeSpan Moment = TimeSpan.FromSeconds(0.5);

    /// <summary>The next start would find whatever was saved until now.</summary>
    public static bool IsKept
    {
        get
        {
            lock (Unwritten)
                return !IsStopped && Uncommitted.Count == 0 && Unwritten.Values.All(inJournal.Contains);
        }
    }

    /// <summary>
    /// Saves, and waits a moment for the disk. False when that was not enough: it goes on trying, and <see cref="IsKept"/>
    /// tells when it is done.
    /// </summary>
    public static bool SaveNow()
    {
        Save();
        Commit();
        writing.Wait(Moment);
        nextTry = 0;
        StartWriting();
        writing.Wait(Moment);
        return IsKept;
    }

    /// <summary>The last chance to write, which has patience of its own.</summary>
    internal static void Finish()
    {
        Save();
        // What a program holds is in the journal after one try: nobody is kept waiting for it again.
        Flush();
        if (IsKept)
            return;
        Patience.Renew();
        while (!IsKept && !IsStopped && Patience.Lasts())
            Flush();
    }
}
