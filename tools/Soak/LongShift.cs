using Brisolo;
using Brisolo.Scripting;
using Brisolo.Tests.Play;
using static Tools.ToolGame;

namespace Soak;

/// <summary>Hours in a finished restaurant with all its staff. Each pile must grow in every round, and nothing else.</summary>
sealed class LongShift(GameOptions options, int stageId, int framesPerSecond)
{
    const int MinutesInRound = 30;
    const double MostGrowth = 1.1;      // from the first half, in which the pools have their busiest moment, to the end

    readonly Dictionary<MoneyArea, (int Lying, int Paid)> piles = [];

    /// <summary>Prints a line for each round, and gives what was wrong.</summary>
    internal IEnumerable<string> Work(int hours)
    {
        Start(options, stageId);
        BuildAll();
        TheGame.StaffCheat();
        var cook = new PlainPlayer(Habits.Plain.Without(MapHabits.MoveOn));
        Inspector inspector = Inspector.Hire();
        List<(int Things, long Bytes)> sizes = [];
        for (int minutes = MinutesInRound; minutes <= 60 * hours; minutes += MinutesInRound)
        {
            double tablesTaken = PlayRound(cook);
            sizes.Add((CountObjects(), GC.GetTotalMemory(forceFullCollection: true)));
            MoneyArea[] tills = [.. piles.Keys.Where(IsTill)];
            Console.WriteLine(
                $"{minutes,5} min{sizes[^1].Things,8} objects{sizes[^1].Bytes / 1e6,7:0.0} MB"
                + $"{tills.Sum(pile => piles[pile].Paid),8} notes on {tills.Length} piles"
                + $"{tablesTaken,6:0.0} of {TheGame.TotalActiveTableCount} tables taken");
            foreach (string fault
                in inspector.Faults.Concat(tills.Where(pile => piles[pile].Paid == 0).Select(static pile => $"{pile.Object.Name} earned nothing")))
                yield return fault;
            inspector.Faults.Clear();
        }

        (int things, long bytes) = sizes[(sizes.Count - 1) / 2];
        if (sizes[^1].Things > MostGrowth * things || sizes[^1].Bytes > MostGrowth * bytes)
            yield return "The game keeps growing.";
    }

    /// <summary>Gives how many tables were taken on average.</summary>
    double PlayRound(PlainPlayer cook)
    {
        List<int> tablesTaken = [];
        piles.Clear();
        for (double end = Clock.Now + (60 * MinutesInRound); Clock.Now < end;)
        {
            cook.Play();
            GameLoop.RunFrame(1f / framesPerSecond);
            if (Clock.Frame % framesPerSecond == 0)
                tablesTaken.Add((int)GameState.Read()["tablesTaken"]!);
            foreach (MoneyArea pile in TheGame.ZoneMoneyAreas.SelectMany(static zone => zone))
            {
                (int lying, int paid) = piles.GetValueOrDefault(pile, (pile.MoneyCountForData, 0));
                piles[pile] = (pile.MoneyCountForData, paid + Math.Max(0, pile.MoneyCountForData - lying));
            }
        }

        return tablesTaken.Average();
    }

    /// <summary>The other piles hold presents.</summary>
    static bool IsTill(MoneyArea pile) =>
        pile.IsLive && !pile.Object.Name.StartsWith("Gift", StringComparison.Ordinal) && pile.Object.Name != "MoneyPile";
}
