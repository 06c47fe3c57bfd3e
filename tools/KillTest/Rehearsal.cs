using Brisolo;
using Brisolo.Scripting;
using Hearth;

namespace KillTest;

/// <summary>The game played once without harm, with a note of each of its saves: a killed game must have left one of them.</summary>
sealed class Rehearsal
{
    /// <summary>By what the files hold; null while there is no restaurant yet.</summary>
    readonly Dictionary<int, Belongings?> saves = [];

    readonly Dictionary<int, long> jewelsForLevel = [];

    public Rehearsal(Play play)
    {
        string folder = play.Folder("rehearsal");
        saves[Fingerprint(folder)] = null;
        Launcher.Start(Play.Options(folder));
        bool hasSaved = false;
        Storage.AddKeeper(nameof(Rehearsal), () => hasSaved = true);
        var script = new ScriptPlayer(new StringReader(play.Script), TextWriter.Null, new ScriptCommands(new FrameMeter(), null));
        while (script.Advance())
        {
            GameLoop.RunFrame();
            if (hasSaved)
                Note(folder);
            hasSaved = false;
        }

        if (script.HasFailed)
            throw new InvalidOperationException($"\"{play.Script}\" fails even when nobody kills the game.");
        GameLoop.Quit();
        Note(folder);
    }

    public int SaveCount => saves.Count;

    /// <summary>Starts the game from what a killed one left. Null when all is well.</summary>
    public string? FindFault(string folder)
    {
        int errors = Log.ErrorCount;
        Launcher.Start(Play.Options(folder));
        if (!saves.TryGetValue(Fingerprint(folder), out Belongings? saved))
            return "The files are not those of any one save.";
        while (!Singletons.gameManager.Exists())
            GameLoop.RunFrame();

        var found = Belongings.Now();
        if (Log.ErrorCount > errors)
            return "The start logs errors.";
        if (found.Stars >= StarLevelHelper.GetNeedExp(Singletons.gameManager.StageId, found.Level) && jewelsForLevel.ContainsKey(found.Level + 1))
            return $"A level is withheld: {found}.";
        return saved == null || found.Continues(saved, level => jewelsForLevel.GetValueOrDefault(level)) ? null : $"Saved {saved}, found {found}.";
    }

    void Note(string folder)
    {
        Storage.Flush();
        Belongings? before = saves.Values.LastOrDefault(), now = Singletons.gameManager.Exists() ? Belongings.Now() : null;
        saves.TryAdd(Fingerprint(folder), now);
        if (now?.Level > before?.Level)
            jewelsForLevel[now.Level] = now.Jewels - before.Jewels;
    }

    /// <summary>Of the saves themselves, without their copies and the lock.</summary>
    static int Fingerprint(string folder) => string.Join('\n', Directory.GetFiles(folder)
        .Where(file => !Path.HasExtension(file) && Path.GetFileName(file) != "Lock")
        .Order(StringComparer.Ordinal)
        .Select(File.ReadAllText)).GetHashCode(StringComparison.Ordinal);
}
