namespace Hearth;

/// <summary>
/// The folder where a player's saves lie, and the one way to write and read there. Writing is in Storage.Write.cs,
/// reading in Storage.Read.cs.
/// </summary>
public static partial class Storage
{
    static string? folder;
    static bool isFolderPassing;

    static Storage() => AppDomain.CurrentDomain.ProcessExit += static (_, _) => Reset();

    /// <summary>The folder of all saves. A game that was not told one gets an empty folder that goes away with it.</summary>
    public static string Folder
    {
        get => folder ??= MakePassingFolder();
        set
        {
            Reset();
            folder = Path.GetFullPath(value);
            Journal.Finish(folder);
        }
    }

    /// <summary>The place that the player's system keeps for the data of a program.</summary>
    public static string PlayerFolder(string program) => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        program);

    public static string PathOf(string name) => Path.Join(Folder, name);

    /// <summary>Called at the end of every frame: hands over what waits to be written.</summary>
    internal static void KeepUp()
    {
        Preferences.SaveWhenDue();
        TellRefusals();
        if (Unwritten.Count > 0)
            StartWriting();
    }

    /// <summary>The player leaves: the last chance to write.</summary>
    internal static void Finish()
    {
        Preferences.Save();
        Flush();
    }

    /// <summary>Forgets the folder. What was saved gets there first, even when the game was killed right after.</summary>
    internal static void Reset()
    {
        Flush();
        Preferences.Forget();
        Unwritten.Clear();
        Locked.Clear();
        isFailing = false;
        nextTry = 0;
        if (isFolderPassing && Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
        isFolderPassing = false;
        folder = null;
    }

    static string MakePassingFolder()
    {
        isFolderPassing = true;
        return Directory.CreateTempSubdirectory("hearth-").FullName;
    }
}
