/*
 * Checks that a star level and its reward are neither lost nor given twice when the game ends
 * between paying, levelling up and answering the window. PayLastCoinOf brings the stars just over
 * the edge of a level; the tests then quit, kill, restart or switch restaurants at different
 * moments. Several of them first play without interruption and use that result as the measure for
 * the interrupted run. Saves lie in a folder of the test's own, which Dispose gives up at the end.
 */
using Brisolo.Tests.Save;
using Brisolo.Tests.Ui;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stage;

public sealed class MissedLevelTests : IDisposable
{
    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    static InstanceSaveData Record => Game.CurInstanceData!;

    static (int Level, int Stars, long Money, long Jewels) Owned => (Record.stageStarLevel, Record.stageStarExp, Game.Money, Game.Jewel);

    /// <summary>
    /// What the player owns, against OnScreen, what he has been told of. The two differ from the
    /// moment a level is reached until its window is answered or the restaurant is left.
    /// </summary>
    static (long Money, long Jewels) Purses => (Game.Wallet.GetMoney(0), Game.Jewel);

    static (long Money, long Jewels) OnScreen => (Game.Wallet.ToldMoney(0), Game.Jewels.ToldJewel);

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Leaving_with_the_last_coin_of_a_pad_brings_its_level_and_reward_at_the_next_start_and_only_once()
    {
        Open();
        PayLastCoinOf(level: 1);
        RunUntil(() => Record.stageStarLevel == 2);
        // The measure: level, stars, money and jewels of someone who never left.
        var ofPlayerWhoStayed = Owned;

        Begin(folder.Path);
        Furnish();
        PayLastCoinOf(level: 1);
        // PayLastCoinOf returns as soon as the stars are there, so the level has not risen yet and
        // quitting now really falls in between.
        Assert.Equal(1, Record.stageStarLevel);
        GameLoop.Quit();

        Begin(folder.Path);
        Assert.Equal(ofPlayerWhoStayed, Owned);

        // Without a goodbye this time: the level was saved together with its reward.
        RunUntil(() => StarLevelManager.IsOpenView, seconds: 15);
        // The level is already in the save, so this start must not pay its reward again.
        Begin(folder.Path);
        Assert.Equal(ofPlayerWhoStayed, Owned);
    }

    [Theory]
    [InlineData(0, "GetButton")]
    [InlineData(1, "JewelButton")]
    [InlineData(1, "CloseButton")]
    public void The_window_of_a_level_comes_again_until_the_player_has_answered_it(int level, string button)
    {
        Begin();
        Reach();
        Answer();
        // The same level and button without interruption give the sums that the run below has to
        // arrive at.
        var ofPlayerWhoStayed = Purses;

        Begin(folder.Path);
        Reach();
        // Killed before the window has come, and below once more while it is open; neither counts
        // as an answer.
        folder.KillAndStart();
        RunUntil(() => StarLevelManager.IsOpenView, seconds: 15);
        folder.KillAndStart();
        RunUntil(() => StarLevelManager.IsOpenView, seconds: 15);
        StageSwitch.Swap(1);
        // Elsewhere nothing is held back from the screen; back in restaurant 0 the unanswered
        // reward is missing from it again.
        Assert.Equal(Purses, OnScreen);
        StageSwitch.Swap(0);
        Assert.NotEqual(Purses, OnScreen);
        GameFeatures.Live.OpenStage();
        Answer();
        Assert.Equal(ofPlayerWhoStayed, Purses);

        folder.KillAndStart();
        Assert.Equal(ofPlayerWhoStayed, Purses);
        // Long enough for the window to have come, had the answer not been saved.
        GameLoop.RunSeconds(15);
        Assert.False(StarLevelManager.IsOpenView);

        void Reach()
        {
            Furnish();
            // A fixed number of jewels, so that both runs can be compared and the button that
            // costs some can be paid.
            Game.Jewel = 10;
            PayLastCoinOf(level);
            RunUntil(() => Record.stageStarLevel > level);
            RunFrames(1);
        }

        void Answer()
        {
            RunUntil(() => StarLevelManager.IsOpenView, seconds: 15);
            ByName.Find(button)!.Click();
            RunFrames(1);
            Assert.Equal(Purses, OnScreen);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_a_level_offers_while_money_is_doubled_is_paid_when_that_has_ended(bool hasRestarted)
    {
        Begin(folder.Path);
        Furnish();
        Game.Jewel = 10;
        Game.PriceDouble = 2;
        PayLastCoinOf(level: 1);
        // The sum on the button is read while money still counts double.
        RunUntil(() => StarLevelManager.IsOpenView, seconds: 15);
        (double offered, long before) = (ShownSum.OnButton(ByName.Find("JewelButton")!.Object).Money, OnScreen.Money);

        Game.PriceDouble = 1;
        if (hasRestarted)
            folder.KillAndStart();
        RunUntil(() => StarLevelManager.IsOpenView, seconds: 15);
        ByName.Find("JewelButton")!.Click();
        RunFrames(2);
        // What arrives is the sum that was offered, although the doubling had ended before the
        // click.
        Assert.Equal((Purses, offered), (OnScreen, OnScreen.Money - before));
    }

    [Fact]
    public void Whoever_leaves_before_he_is_told_of_a_level_sees_all_that_it_has_brought()
    {
        Begin();
        Furnish();
        PayLastCoinOf(level: 1);
        RunUntil(() => Record.stageStarLevel == 2);
        // The reward is owned but not yet told, so leaving now is what has to bring the screen up
        // to date.
        Assert.NotEqual(Purses, OnScreen);

        StageSwitch.Swap(1);
        Assert.Equal(Purses, OnScreen);
    }

    [Fact]
    public void In_a_full_restaurant_stars_that_were_paid_for_when_the_game_ended_go_again()
    {
        Begin(folder.Path);
        Furnish();
        // The last level that can still be filled, and the stars that fill it.
        int lastLevel = StarLevelHelper.GetMaxStarLevelInGroup(0) - 1, most = StarLevelHelper.GetNeedExp(0, lastLevel);
        PayLastCoinOf(lastLevel);
        // The pad gives more stars than the one that was missing, so there is a surplus for the
        // next start to cut back to the limit.
        Assert.True(Record.stageStarExp > most);
        GameLoop.Quit();

        Begin(folder.Path);
        Assert.Equal((lastLevel, most), (Record.stageStarLevel, Record.stageStarExp));
    }

    [Fact]
    public void Stars_that_are_missing_are_counted_again_and_a_premium_look_at_its_own_worth()
    {
        int ofPremium = StarsOfUpgradedGrill(look: 2);
        // Both runs differ only in the look of the grill, so the rest of the stars cancels out and
        // 8 against 4 remains.
        Assert.Equal(8 - 4, ofPremium - StarsOfUpgradedGrill(look: 0));

        int StarsOfUpgradedGrill(int look)
        {
            Begin(folder.Path);
            Furnish();
            Node grill = Game.ZoneNodes[0].OfType<CoffeeMachineNode>().First();
            foreach ((int row, StageFlow flow) in Game.CurStage.StageFlows.Index())
                Game.StageFlowIndex[row] = Math.Max(Game.StageFlowIndex[row], 1 + Array.FindIndex(flow.Progresses, AsksForUpgrade));

            grill.grade = 1;
            grill.SetType(look);
            (Record.stageStarLevel, Record.stageStarExp) = (0, 0);
            // Level and stars were just set to zero, so whatever the next start shows has been
            // counted anew from what is built.
            GameLoop.Quit();
            Begin(folder.Path);
            return Record.stageStarExp;

            bool AsksForUpgrade(Progress goal) =>
                Array.Exists(goal.checkObjects!, thing => thing.GetInParents<Node>() == grill && grill.GradeOf(thing) == 1);
        }
    }

    /// <summary>
    /// Sets the stars one short of the level's need and lets the cook pay a pad with exactly the
    /// money it costs. It returns once the stars suffice, which may be before the level itself has
    /// risen.
    /// </summary>
    static void PayLastCoinOf(int level)
    {
        int need = StarLevelHelper.GetNeedExp(0, level);
        (Record.stageStarLevel, Record.stageStarExp) = (level, need - 1);
        TableArea pad = Game.ZoneTableAreas[0][2];
        pad.Object.Active = true;
        Game.Money = pad.curCost[ItemType.Money] * Game.MoneyUnit;
        StandAt(pad);
        RunUntil(() => Record.stageStarExp >= need, seconds: 15);
    }
}
