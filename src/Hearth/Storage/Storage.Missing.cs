namespace Hearth;

/// <summary>Noticing that files were deleted: while the game runs, or since it last did.</summary>
public static partial class Storage
{
    /// <summary>The names of all files that were saved here: without them, a lost file would look like a new game.</summary>
    const string FilesKey = "SavedFiles";

    const char Separator = ';';
    const double SecondsBetweenLooks = 1;

    /// <summary>The newest text of each file that this game has read or written: all that is left when it vanishes.</summary>
    static readonly Dictionary<string, Draft> Known = [];

    static double nextLook;

    static string[] SavedFiles
    {
        get => Preferences.GetText(FilesKey).Split(Separator, StringSplitOptions.RemoveEmptyEntries);
        set => Preferences.SetText(FilesKey, string.Join(Separator, value));
    }

    /// <summary>
    /// Writes everything again when a file has vanished under the running game. The next save would only write what has
    /// changed, and the next start would find half a game.
    /// </summary>
    static void ReplaceVanished()
    {
        if (Clock.RealNow < nextLook)
            return;
        nextLook = Clock.RealNow + SecondsBetweenLooks;
        if (!FolderLock.IsGone && !HasAnyVanished())
            return;
        Log.Warning($"Saves have vanished from {Folder}: all are written again.");
        foreach ((string name, Draft draft) in Known)
            Uncommitted.TryAdd(name, draft);
        Committed.Clear();
        Save();
    }

    // A loop, because it is called all day: LINQ would allocate.
    static bool HasAnyVanished()
    {
        foreach ((string name, Draft draft) in Known)
        {
            if (!IsUnwritten(name) && !File.Exists(draft.Path))
                return true;
        }

        return false;
    }

    static void ListNewFiles()
    {
        if (!Uncommitted.Keys.All(Committed.ContainsKey))
            SavedFiles = [.. SavedFiles.Union(Uncommitted.Keys)];
    }

    /// <summary>
    /// There is neither the file nor its copy. That is no loss in a new game, nor in a save of an older version that
    /// never had the file.
    /// </summary>
    static void NoticeLoss(string name, string logLabel)
    {
        if (!Unlist(name))
            return;
        HasLostData = true;
        Log.Error($"{logLabel}{PathOf(name)} is gone, and so is its copy.");
    }

    /// <summary>False when it was not in the list. The preferences can't be, but every save that has copies has them.</summary>
    static bool Unlist(string name)
    {
        if (name == Preferences.FileName)
            return Directory.Exists(Folder) && Directory.EnumerateFiles(Folder, WholeFile.CopyOf("*")).Any();
        if (!SavedFiles.Contains(name))
            return false;
        SavedFiles = [.. SavedFiles.Where(saved => saved != name)];
        return true;
    }
}
