namespace Hearth;

/// <summary>Noticing that the folder is not as this game has left it, before anything is written there.</summary>
public static partial class Storage
{
    /// <summary>
    /// Somebody has played on in this folder, as on a second computer that is kept in step with this one. His saves are not
    /// to be written over: this game writes nothing more, and the next start begins from there.
    /// </summary>
    public static bool IsOvertaken { get; private set; }

    /// <summary>
    /// Gives what lies in the folder. Throws when it is not this game's to write in. Files that are gone, damaged or back in
    /// an older state are written again with the rest: the folder was away for a while, or a backup was restored.
    /// </summary>
    static Dictionary<string, FoundFile> CheckFolder()
    {
        bool isHeld = FolderLock.Renew();
        Dictionary<string, FoundFile> files;
        Owner owner;
        do
        {
            files = OwnContents.Look(TakeDrafts().Select(static draft => draft.Key));
            owner = files.Values.Max(static file => file.Owner);
        }
        while (owner == Owner.Nobody && Patience.Lasts());    // half a file may soon be whole, and somebody else's

        if (owner == Owner.AnotherGame)
        {
            IsOvertaken = true;
            Stop();
            throw new IOException("Somebody else has played on in this folder.");
        }

        if (!isHeld)
            throw new IOException("Another game has this folder now.");
        lock (Unwritten)
        {
            foreach ((string name, FoundFile file) in files)
            {
                if (!file.IsNewest && Known.TryGetValue(name, out Draft? newest))
                    Unwritten.TryAdd(name, newest);
            }
        }

        return files;
    }
}
