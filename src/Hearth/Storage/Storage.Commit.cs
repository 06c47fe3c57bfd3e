namespace Hearth;

/// <summary>
/// A save is always the whole game at the end of a frame: every file that was written during that frame, everything
/// that the keepers hold, and the preferences. So what an action pays and what it gives can't end up in two saves.
/// </summary>
public static partial class Storage
{
    const double LongestDelay = 10;     // seconds

    static readonly OrderedDictionary<string, Action> Keepers = [];

    /// <summary>What was written during this frame.</summary>
    static readonly OrderedDictionary<string, Draft> Uncommitted = [];

    /// <summary>What was last written of each file, so that a save touches only the files that have changed.</summary>
    static readonly Dictionary<string, Draft> Committed = [];

    static bool isSaveWanted;
    static bool isSaveWantedSoon;
    static double lastSave = double.NegativeInfinity;

    static volatile bool isStopped;

    /// <summary>Nothing gets to the disk any more, until the game is started again.</summary>
    public static bool IsStopped => isStopped;

    /// <summary>For a game that could not read its saves, and would write over them.</summary>
    public static void Stop() => isStopped = true;

    /// <summary>Saves the whole game at the end of this frame. Calling it again costs nothing.</summary>
    public static void Save() => isSaveWanted = true;

    /// <summary>
    /// For what happens every few seconds, and is merely undone when its save is lost: saves now if the last save was
    /// a while ago, and otherwise then. A game that runs all day must not keep the disk busy.
    /// </summary>
    public static void SaveSoon() => isSaveWantedSoon = true;

    /// <summary>
    /// Makes <paramref name="write"/> part of every save, whoever asked for it: it writes what its owner holds now.
    /// It takes the place of an earlier keeper of that name.
    /// </summary>
    public static void AddKeeper(string name, Action write) => Keepers[name] = write;

    /// <summary>
    /// Saves a text, and the rest of the game with it. The game never waits for the disk: <paramref name="refused"/> is
    /// told when the text can't be written for now.
    /// </summary>
    public static void Write(string name, string text, Action<Exception> refused)
    {
        Uncommitted[name] = new Draft(PathOf(name), text, refused);
        Save();
    }

    internal static void Commit()
    {
        isSaveWanted |= isSaveWantedSoon && Clock.RealNow >= lastSave + LongestDelay;
        if (!isSaveWanted || IsStopped)
            return;
        foreach ((string name, Action write) in Keepers.ToArray())
            Ask(name, write);
        ListNewFiles();
        Preferences.Write();

        lock (Unwritten)
        {
            foreach ((string name, Draft draft) in Uncommitted)
            {
                if (Committed.GetValueOrDefault(name)?.Text == draft.Text)
                    continue;
                Committed[name] = Known[name] = draft;
                draft.WasRefused = Unwritten.GetValueOrDefault(name)?.WasRefused == true;
                Unwritten[name] = draft;
            }
        }

        Uncommitted.Clear();
        isSaveWanted = isSaveWantedSoon = false;
        lastSave = Clock.RealNow;
    }

    /// <summary>One keeper's fault must not switch saving off for all.</summary>
    static void Ask(string name, Action write)
    {
        try
        {
            write();
        }
        catch (Exception failure)
        {
            Log.Error($"{name} can't be saved: ", failure);
        }
    }

    static void ForgetCommits()
    {
        Keepers.Clear();
        Uncommitted.Clear();
        Committed.Clear();
        Known.Clear();
        OwnContents.Forget();
        isSaveWanted = isSaveWantedSoon = isStopped = IsOvertaken = false;
        lastSave = double.NegativeInfinity;
    }
}
