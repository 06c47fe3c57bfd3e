namespace Hearth;

/// <summary>
/// The folder where a player's saves lie, and the one way to write and read there. What a frame saves is gathered in
/// Storage.Commit.cs and brought to the disk in Storage.Write.cs, at the end in Storage.Leaving.cs; reading is in
/// Storage.Read.cs.
/// </summary>
public static partial class Storage
{
    static string? folder;

    static Storage() => AppDomain.CurrentDomain.ProcessExit += static (_, _) => Reset();

    /// <summary>The folder of all saves. A game that was not told one gets an empty folder that goes away with it.</summary>
    public static string Folder
    {
        get => folder ??= MakeTemporaryFolder();
        set
        {
            Reset();
            folder = Path.GetFullPath(value);
            FinishJournal();
        }
    }

    /// <summary>The folder goes away with the game, so nothing in it has to outlast a power cut.</summary>
    internal static bool IsFolderTemporary { get; private set; }

    /// <summary>The place that the player's system keeps for the data of a program.</summary>
    public static string PlayerFolder(string program) => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        program);

    public static string PathOf(string name) => Path.Join(Folder, name);

    /// <summary>Called at the end of every frame: commits what the frame saved, and hands it over to be written.</summary>
    internal static void KeepUp()
    {
        if (Preferences.IsDue)
            Save();
        if (!IsStopped)
            ReplaceVanished();
        Commit();
        TellRefusals();
        if (Unwritten.Count > 0 && !IsStopped)
            StartWriting();
    }

    /// <summary>Forgets the folder. What was saved gets there first, even when the game was killed right after.</summary>
    internal static void Reset()
    {
        Flush();
        Preferences.Forget();
        ForgetCommits();
        Unwritten.Clear();
        Unmoved.Clear();
        inJournal = [];
        isRefused = isFailing = HasLostData = false;
        nextTry = nextLook = 0;
        if (IsFolderTemporary && Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
        IsFolderTemporary = false;
        folder = null;
    }

    /// <summary>The copies stay as they are: nobody has checked yet that the journal's texts make sense.</summary>
    static void FinishJournal()
    {
        if (Journal.Read(Folder) is not { } unfinished)
        {
            Stop();
            Log.Error("What the last game began to save can't be read now. Nothing is saved before the next start.");
            return;
        }

        foreach ((string name, string text) in unfinished)
            Unwritten[name] = new Draft(PathOf(name), text, Complain) { SparesCopy = true };
        Flush();

        static void Complain(Exception failure) => Log.Error($"What the last game began to save can't be finished now: {failure.Message}");
    }

    static string MakeTemporaryFolder()
    {
        IsFolderTemporary = true;
        return Directory.CreateTempSubdirectory("hearth-").FullName;
    }
}
