/*
 * Checks how stars become levels, money and jewels, on a short table that the constructor puts in
 * place of the loaded one. Give adds stars and Press clicks a button in the window that opens;
 * both let half a second pass, so that the window has followed before anything is asserted. The
 * results are read from the saved record, the purse and the window's state.
 */
using Vantrel.Statics;

namespace Brisolo.Tests.Stage;

public sealed class StarLevelTests
{
    const int MoneyInNotes = 50;

    public StarLevelTests()
    {
        Restaurant.Begin();
        // The table is static and Begin comes first, so rows already loaded are removed before the
        // test's own go in.
        StarLevelData.Data.Clear();
        (int Needs, int Money)[] levels = [(10, 0), (30, MoneyInNotes), (60, MoneyInNotes)];
        for (int level = 0; level < levels.Length; level++)
        {
            // exp is the total of stars at which a level is left, and the reward is paid on
            // reaching the level: 10 stars end level 0 and bring the 50 notes of level 1.
            new StarLevelData
            {
                id = StarLevelData.IdOf(0, level),
                level = level,
                exp = levels[level].Needs,
                currency_reward_type1 = 1,
                currency_reward_value_1 = levels[level].Money,
            }.ParseJson();
        }
    }

    static GameManager Game => Singletons.gameManager;

    static InstanceSaveData Record => Game.CurInstanceData!;

    /// <summary>
    /// Rewards are counted in notes, the purse in money, hence the factor.
    /// </summary>
    static long MoneyOfLevel => MoneyInNotes * Game.CurStageData!.money_unit;

    [Fact]
    public void Several_levels_at_once_are_told_in_one_window_and_the_last_level_stays_full()
    {
        // 35 stars pass both 10 and 30, so two rewards are paid, yet one window tells of both and
        // none waits behind it.
        Give(35);
        Assert.Equal((2, 35), (Record.stageStarLevel, Record.stageStarExp));
        Assert.Equal(2 * MoneyOfLevel, Game.Money);
        Assert.True(StarLevelManager.IsOpenView);
        Assert.Equal(0, StarLevelManager.GetReservedViewCount);
        Press("CloseButton");

        // 35 + 100 would be 135, but the record stops at the last row's 60 and no further window
        // opens.
        Give(100);
        Assert.Equal((2, 60), (Record.stageStarLevel, Record.stageStarExp));
        Assert.False(StarLevelManager.IsOpenView);
    }

    [Theory]
    [InlineData(9, 0)]
    [InlineData(10, 1)]
    [InlineData(29, 1)]
    [InlineData(30, 2)]
    public void A_level_comes_with_its_last_star(int stars, int level)
    {
        Give(stars);
        Assert.Equal(level, Record.stageStarLevel);
    }

    [Fact]
    public void Stars_that_are_paid_for_count_once_the_thing_stands_there()
    {
        // With levelUp false the stars are only recorded: 12 are more than the 10 needed, and the
        // level still stays 0.
        StarLevelManager.AddExp(0, addExp: 12, levelUp: false, isRefreshUI: false, default);
        Assert.Equal((0, 12), (Record.stageStarLevel, Record.stageStarExp));

        // Adding no stars still runs the level check, which now finds the 12.
        Give(0);
        Assert.Equal((1, 12), (Record.stageStarLevel, Record.stageStarExp));
    }

    [Fact]
    public void The_very_first_level_pays_twice()
    {
        Give(10);
        Assert.Equal(MoneyOfLevel, Game.Money);

        // The first reward was paid without any click; this button pays the same amount once more
        // and closes the window.
        Press("GetButton");
        Assert.Equal(2 * MoneyOfLevel, Game.Money);
        Assert.False(StarLevelManager.IsOpenView);
    }

    [Fact]
    public void Jewels_of_a_level_are_recorded_as_jewels_and_none_is_held_back_after_doubling()
    {
        // With a fourth row, 60 stars no longer end at level 2 but lead on to level 3 and its 4
        // jewels.
        new StarLevelData { id = StarLevelData.IdOf(0, 3), level = 3, exp = 99, currency_reward_type2 = 2, currency_reward_value_2 = 4 }.ParseJson();
        List<long> spent = [], won = [];
        Vantrel.Liftdeck.Analytics.AnalyticsHelper.Spent += (_, amount) => spent.Add(amount);
        Vantrel.Liftdeck.Analytics.AnalyticsHelper.EarnedJewels += (_, count) => won.Add(count);
        Give(60);
        Assert.True(Singletons.uiManager.BoxOf(ECurrencyType.Jewel).Object.ActiveInHierarchy);

        Press("JewelButton");
        // The level gives 4 jewels, the button costs 3 and doubling gives another 4, which makes
        // 5. The gains are reported as two entries of 4, not as one net sum.
        Assert.Equal((4 - 3 + 4, 0), (Game.Jewel, Game.UnusableJewel));
        Assert.Equal([3], spent);
        Assert.Equal([4, 4], won);
    }

    [Fact]
    public void A_level_leaves_the_jewels_to_the_lesson_that_is_still_to_give_them()
    {
        new StarLevelData { id = StarLevelData.IdOf(0, 3), level = 3, exp = 99, currency_reward_type2 = 2, currency_reward_value_2 = 4 }.ParseJson();
        Give(60);
        Game.StartJewelGuide();
        // The 4 jewels of the level and 3 that come with the guide make 7. None is told while the
        // window is open; closing it tells the level's 4 and leaves the other 3 to the lesson.
        Assert.Equal((7, 0), (Game.Jewel, Game.Jewels.ToldJewel));

        Press("CloseButton");
        Assert.Equal((7, 4), (Game.Jewel, Game.Jewels.ToldJewel));
    }

    /// <summary>Two levels come at once.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(3, false)]
    [InlineData(4, true)]
    public void Doubling_is_offered_only_to_a_purse_that_can_take_it(int levelsThatFit, bool isOffered)
    {
        // Two levels are paid at once and doubling pays them again, so there must be room for four
        // rewards below int.MaxValue. Room for three is too little, and then neither button can be
        // pressed, though the window opens all the same.
        Game.Money = int.MaxValue - (levelsThatFit * MoneyOfLevel);
        Give(30);
        Assert.True(StarLevelManager.IsOpenView);
        Assert.All(["AdButton", "JewelButton"], button => Assert.Equal(isOffered, ByName.Pressable.Contains(button)));
    }

    static void Give(int stars)
    {
        StarLevelHelper.AcquireExp(stars, default);
        GameLoop.RunSeconds(0.5f);
    }

    static void Press(string button)
    {
        // A button that is not found ends the test here with an exception.
        ByName.Find(button)!.Click();
        GameLoop.RunSeconds(0.5f);
    }
}
