/*
 * Checks that a start copes with whatever restaurant number was remembered, that ids and indexes
 * fit together, and how opened restaurants and notes are counted. xUnit makes a new object for
 * each test, so each gets its own SaveFolder.
 */
using Brisolo.Tests.Save;

namespace Brisolo.Tests.Stage;

public sealed class StageManagerTests : IDisposable
{
    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData(1000)]
    [InlineData(270)]
    [InlineData(-1)]
    public void Whatever_restaurant_was_the_last_a_start_finds_one_that_is_there(int last)
    {
        // Stored before Begin, because the start has to meet the unusable number; all three cases
        // must fall back to restaurant 0.
        Preferences.SetInt("StageIndex", last);

        Restaurant.Begin(folder.Path);
        Assert.Equal(0, Game.StageId);
        Game.AddMoneyWithSave(1);
        Assert.Equal(1, Game.Money);
    }

    [Fact]
    public void Restaurants_are_known_by_id_and_by_index()
    {
        Restaurant.Begin(folder.Path);
        Assert.Equal((0, 9, 1000), (Game.GetStageIndex(1000), Game.GetStageIndex(9), Game.GetStageId(0, isEventStage: true)));
        Assert.True(Game.IsEventStage(1000));
        Assert.False(Game.IsEventStage(7777));

        // Stage_3 adds nothing while Stage_2 is missing: two flags raise the result only from 1 to
        // 2.
        Assert.Equal(1, Game.OpendedLastStage);
        Preferences.SetInt("Stage_1", 1);
        Preferences.SetInt("Stage_3", 1);
        Assert.Equal(2, Game.OpendedLastStage);
    }

    [Fact]
    public void A_started_note_counts_as_one()
    {
        Restaurant.Begin(folder.Path);
        int unit = Game.CurStageData!.money_unit;
        // Two full notes and one unit over make 3, so the count rounds up.
        Game.Money = (2 * unit) + 1;
        Assert.Equal(3, Game.MoneyCount);
    }
}
