using System.Text.Json.Nodes;
using Brisolo;
using Brisolo.Scripting;
using Brisolo.Tests.Play;

namespace Campaign;

/// <summary>The plain player's time in one restaurant, until it is finished: all goals reached, and the last star level.</summary>
sealed class Stay
{
    const int MostMinutes = 150;
    const int MinutesToMoveOn = 3;

    readonly Regular player;
    readonly double began;
    readonly Dictionary<string, int> lying = [];
    long money = Game.Money;
    long earned;

    Stay(Regular player) => (this.player, began) = (player, player.SecondsPlayed);

    internal int StageId { get; } = Game.StageId;

    internal long MoneyUnit { get; } = Game.MoneyUnit;

    internal double Minutes { get; private set; }

    internal bool IsFinished { get; private set; }

    internal int Progress { get; private set; }

    internal int StarLevel { get; private set; }

    internal int Errors { get; private set; }

    /// <summary>What the inspector has found, if he was asked to come.</summary>
    internal string[] Faults { get; private set; } = [];

    internal long MostMoney { get; private set; }

    internal string LastThought { get; private set; } = "";

    /// <summary>With their times counted from the arrival.</summary>
    internal Purchase[] Bought { get; private set; } = [];

    /// <summary>Where switches give things for videos, a restaurant is meant to go faster.</summary>
    internal bool HasWatchedVideos => Array.Exists(Bought, static thing => thing.IsForVideo);

    /// <summary>The guide goes on only when its step is done: past the last one, all were met.</summary>
    internal GuideIndex GuideStep { get; private set; }

    /// <summary>For each second: what came into the purse, and how things stood at its end.</summary>
    internal List<Moment> Moments { get; } = [];

    /// <summary>Money units that customers have left, by the name of the pile.</summary>
    internal Dictionary<string, long> Takings { get; } = [];

    /// <summary>Seconds that he has spent on each kind of errand.</summary>
    internal Dictionary<string, double> Doings { get; } = [];

    static GameManager Game => Singletons.gameManager;

    internal static Stay Play(Regular player, int stageId, bool isInspected)
    {
        int errorsBefore = player.Errors;
        Arrive(player, stageId);
        var stay = new Stay(player);
        List<Inspector> inspectors = [];
        while (!stay.IsFinished && stay.Minutes < MostMinutes && Game.StageId == stageId)
        {
            // A night ends his work, too.
            if (isInspected && !inspectors.LastOrDefault().Exists())
                inspectors.Add(Inspector.Hire());
            player.PlayFrame();
            stay.Watch();
        }

        stay.Bought = [.. player.Bought.Where(thing => thing.Stage == stageId).Select(thing => thing with { Time = thing.Time - stay.began })];
        (stay.Errors, stay.LastThought) = (player.Errors - errorsBefore, player.Thought);
        stay.Faults = [.. inspectors.SelectMany(static inspector => inspector.Faults)];
        inspectors.LastOrDefault()?.Object.Destroy();
        return stay;
    }

    /// <summary>The longest time without a purchase that begins <paramref name="withinMinutes"/>, and what ended it.</summary>
    internal (double Seconds, string For) LongestWait(double withinMinutes = MostMinutes) => Bought
        .Zip(Bought.Select(static thing => thing.Time).Prepend(0), static (thing, before) => (Seconds: thing.Time - before, thing.Name, Before: before))
        .Where(wait => wait.Before < withinMinutes * 60)
        .Select(static wait => (wait.Seconds, For: $"{wait.Name} in minute {wait.Before / 60:0}"))
        .DefaultIfEmpty((Seconds: 0, For: ""))
        .MaxBy(static wait => wait.Seconds);

    /// <summary>The longest time in which the gauge of progress stands still, and where.</summary>
    internal (double Minutes, int Progress) LongestRest() =>
        Moments.CountBy(static moment => moment.Progress)
            .Select(static rest => (Minutes: rest.Value / 60.0, rest.Key)).DefaultIfEmpty().MaxBy(static rest => rest.Minutes);

    /// <summary>He travels by himself. If he does not, his stay counts as not finished.</summary>
    static void Arrive(Regular player, int stageId)
    {
        for (double end = player.SecondsPlayed + (60 * MinutesToMoveOn); player.SecondsPlayed < end && (Game.StageId != stageId || Game.isLoading);)
            player.PlayFrame();
    }

    void Watch()
    {
        string thought = player.Thought;
        string doing = thought.StartsWith("buy", StringComparison.Ordinal) ? "buy" : thought.Split(" at ")[0];
        Doings[doing] = Doings.GetValueOrDefault(doing) + Clock.FrameSeconds;
        Minutes = (player.SecondsPlayed - began) / 60;
        earned += Math.Max(0, Game.Money - money);
        (money, MostMoney) = (Game.Money, Math.Max(MostMoney, Game.Money));
        if (Clock.Frame % Clock.FramesPerSecond == 0)
            ReadState();

        foreach (MoneyArea pile in Game.ZoneMoneyAreas.SelectMany(static zone => zone))
        {
            int paid = pile.MoneyCountForData - lying.GetValueOrDefault(pile.Object.Name);
            if (paid > 0)
                Takings[pile.Object.Name] = Takings.GetValueOrDefault(pile.Object.Name) + (paid * pile.moneyValueOffset);
            lying[pile.Object.Name] = pile.MoneyCountForData;
        }
    }

    void ReadState()
    {
        JsonObject state = GameState.Read();
        (Progress, StarLevel) = ((int)(float)state["progress"]!, (int)state["starLevel"]!);
        GuideStep = (GuideIndex)(int)state["guide"]!;
        Moments.Add(new Moment(earned, Progress, Game.TotalActiveTableCount, (int)state["tablesTaken"]!));
        earned = 0;
        IsFinished = Progress == 100 && StarLevel + 1 >= StarLevelHelper.GetMaxStarLevelInGroup(StageId);
    }
}
