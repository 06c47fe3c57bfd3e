/*
 * Plays a restaurant frame by frame for ten or thirty minutes of game time and checks that selling
 * does not stall and that the inspector finds no fault. The rows vary how the four workers are
 * got, the grade of the first counter and the zone's worker levels. A rise in the counter's money
 * count marks a sale, and the time since the last one is the pause being measured.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Play;

/// <summary>Four workers run the restaurant, under an inspector's eyes, while the cook stands outside.</summary>
public sealed class WorkingDayTests(Xunit.Abstractions.ITestOutputHelper output)
{
    const double LongestPause = 35;     // seconds between two sales; with some luck of the dice it takes 31

    [Theory]
    [InlineData(true, 0, 0, 30)]
    [InlineData(false, 0, 0, 30)]
    [InlineData(false, 1, 10, 10)]
    public void Four_workers_keep_a_restaurant_going(bool areStaff, int counterGrade, int level, int minutes)
    {
        Open(areStaff ? [] : ["AB_DRAW=0"]);
        if (areStaff)
            Unlock(4);
        else
            Hire(4);
        GameManager game = Singletons.gameManager;
        Counter counter = game.ZoneCounters[0][0];
        counter.node.SetGrade(counterGrade);
        game.ZoneWorkerMaxCountLevel[0] = game.ZoneWorkerMoveSpeedLevel[0] = level;
        Inspector inspector = Inspector.Hire();

        (int sales, int notes, double lastSale, double longest) = (0, 0, Clock.Now, 0);
        // The first fault or an overlong pause ends the day early, since the asserts below would
        // fail anyway.
        for (double end = Clock.Now + (60 * minutes); Clock.Now < end && inspector.Faults.Count == 0 && longest <= LongestPause;)
        {
            GameLoop.RunFrame();
            longest = Math.Max(longest, Clock.Now - lastSale);
            if (counter.moneyArea.MoneyCountForData > notes)
                (sales, notes, lastSale) = (sales + 1, counter.moneyArea.MoneyCountForData, Clock.Now);
        }

        output.WriteLine($"{sales} sales, the longest pause {longest:0.0} s");
        Assert.True(inspector.Faults.Count == 0, string.Join('\n', inspector.Faults));
        Assert.InRange(longest, 0, LongestPause);
    }
}
