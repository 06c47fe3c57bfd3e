using System.Text.Json;
using Brisolo;
using Brisolo.Scripting;
using Tools;

namespace KillTest;

/// <summary>The game played once without harm, with a note of each of its saves: a killed game must have left one of them.</summary>
sealed class Rehearsal
{
    const int SecondsPlayedOn = 20;

    readonly Play play;

    /// <summary>By what the files hold; null while there is no restaurant yet.</summary>
    readonly Dictionary<int, Belongings?> saves = [];

    readonly Dictionary<int, long> jewelsForLevel = [];

    public Rehearsal(Play play)
    {
        this.play = play;
        string folder = play.CopySaves();
        Launcher.Start(play.Options(folder));
        saves[Fingerprint(folder)] = null;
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
    }

    /// <summary>How many percent of the first restaurant stand when the play begins.</summary>
    public static int ProgressOf(Play play)
    {
        ToolGame.Start(play.Options(play.CopySaves()));
        return Singletons.gameManager.StageId > 0 ? 100 : (int)GameState.Read()["progress"]!.Deserialize<double>();
    }

    /// <summary>Starts the game from what a killed one left. Null when all is well.</summary>
    public string? FindFault(string folder)
    {
        Launcher.Start(play.Options(folder));
        if (!saves.TryGetValue(Fingerprint(folder), out Belongings? saved))
            return "The files are not those of any one save.";
        while (!Singletons.gameManager.Exists())
            GameLoop.RunFrame();

        var found = Belongings.Now();
        if (Log.ErrorCount > 0)
            return "The start logs errors.";
        if (found.Stars >= StarLevelHelper.GetNeedExp(Singletons.gameManager.StageId, found.Level) && jewelsForLevel.ContainsKey(found.Level + 1))
            return $"A level is withheld: {found}.";
        if (saved != null && !found.Continues(saved, level => jewelsForLevel.GetValueOrDefault(level)))
            return $"Saved {saved}, found {found}.";
        return CanBePlayedOn() ? null : "The game can't be played on.";
    }

    static bool CanBePlayedOn()
    {
        var player = new PlainPlayer(Habits.Plain);
        bool wasFree = false;
        while (Clock.UnscaledNow < (wasFree ? 1 : 3) * SecondsPlayedOn)
        {
            player.Play();
            GameLoop.RunFrame();
            wasFree |= PlainPlayer.MayWalk;
        }

        return wasFree && Log.ErrorCount == 0;
    }

    void Note(string folder)
    {
        Storage.Flush();
        Belongings? before = saves.Values.LastOrDefault(), now = Singletons.gameManager.Exists() ? Belongings.Now() : null;
        saves.TryAdd(Fingerprint(folder), now);
        if (now?.Level > before?.Level && now.Stage == before.Stage)
            jewelsForLevel[now.Level] = now.Jewels - before.Jewels;
    }

    /// <summary>Of the saves themselves, without their copies and the lock.</summary>
    static int Fingerprint(string folder) => string.Join('\n', Directory.GetFiles(folder)
        .Where(file => !Path.HasExtension(file) && Path.GetFileName(file) != "Lock")
        .Order(StringComparer.Ordinal)
        .Select(File.ReadAllText)).GetHashCode(StringComparison.Ordinal);
}
