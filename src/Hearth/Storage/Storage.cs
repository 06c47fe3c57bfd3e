namespace Hearth;

/// <summary>
/// Where a player's saves lie, and the one way to write and read them. A file is replaced whole: whoever pulls the
/// plug finds the state before or the state after, never half of it. Writing is in Storage.Write.cs, reading in
/// Storage.Read.cs.
/// </summary>
public static partial class Storage
{
    static string? folder;
    static bool isFolderPassing;

    static Storage() => AppDomain.CurrentDomain.ProcessExit += static (_, _) => RemovePassingFolder();

    /// <summary>The folder of all saves. A game that was not told one gets an empty folder that goes away with it.</summary>
    public static string Folder
    {
        get => folder ??= MakePassingFolder();
        set
        {
            Reset();
            folder = Path.GetFullPath(value);
            FinishJournal();
        }
    }

    /// <summary>The place that the player's system keeps for the data of a program.</summary>
    public static string PlayerFolder(string program) => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        program);

    public static string PathOf(string name) => Path.Join(Folder, name);

    public static bool Exists(string name) => Unwritten.ContainsKey(name) || File.Exists(PathOf(name));

    public static void Delete(string name)
    {
        Unwritten.Remove(name);
        File.Delete(PathOf(name));
        File.Delete(PathOf(name) + CopyEnding);
    }

    /// <summary>Called at the end of every frame: writes what waits to be written.</summary>
    internal static void KeepUp()
    {
        Preferences.SaveWhenDue();
        if (IsFailing && Clock.RealNow >= nextTry)
            TryAgain();
    }

    /// <summary>The last chance to write, when the player leaves.</summary>
    internal static void Finish()
    {
        Preferences.Save();
        TryAgain();
    }

    internal static void Reset()
    {
        Preferences.Forget();
        Unwritten.Clear();
        Locked.Clear();
        Failing = null;
        RemovePassingFolder();
        folder = null;
    }

    static string MakePassingFolder()
    {
        isFolderPassing = true;
        return Directory.CreateTempSubdirectory("hearth-").FullName;
    }

    static void RemovePassingFolder()
    {
        if (isFolderPassing && Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
        isFolderPassing = false;
    }
}
