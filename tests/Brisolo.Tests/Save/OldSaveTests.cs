/*
 * Starts the game from single preference keys and checks what they are converted to: reached
 * goals, stations, stock, piles, star levels and purses. BeginWith stores the "name=text" entries
 * and saves them before it begins, because the game reads them as it starts. One test begins a
 * second time, to show that the conversion is not repeated.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Save;

/// <summary>Games that were saved key by key, with steps in place of goals, or before later restaurants had purses of their own.</summary>
public sealed class OldSaveTests : IDisposable
{
    const int GoalsReachedOnTheWay = 3;     // all that they ask for stands already

    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData(0, 3, 0, 3 / 16f)]
    [InlineData(0, 25, 0, 1)]
    [InlineData(0, 1, 70, 0.7f)]
    [InlineData(0, 999, 0, 1)]
    [InlineData(2, 1, 60, 0.6f)]
    public void The_share_of_steps_that_were_done_becomes_goals_whose_stations_stand(int stageId, int steps, int percent, float share)
    {
        BeginWith($"StageIndex={stageId}", $"Stage_{stageId}_progressIndex={steps}", $"Stage_{stageId}_stageProgress={percent}");

        int all = Game.CurStage.StageFlows.Sum(row => row.Progresses.Length);
        // The share is cut to whole goals: of 40 goals, 3 / 16 would give 7.5 and so 7, and 7 to
        // 10 could be reached. The upper end is held at the number of goals there are.
        Assert.InRange(Game.StageFlowIndex.Sum(), (int)(all * share), Math.Min(all, (int)(all * share) + GoalsReachedOnTheWay));
        IEnumerable<Progress> reached = Game.CurStage.StageFlows.SelectMany((row, at) => row.Progresses.Take(Game.StageFlowIndex[at]));
        IEnumerable<SceneObject> asked = reached.SelectMany(goal => goal.checkObjects!);
        // An object inside a graded station stands for one of its grades. The station may have
        // gone beyond it, so a grade at least as high is enough, and the object itself need not be
        // active.
        Assert.All(asked, thing => Assert.True(thing.GetInParents<Graded>() is { } station
            ? station.Object.ActiveInHierarchy && station.grade >= station.GradeOf(thing)
            : thing.ActiveInHierarchy, thing.Name));
        // An unfinished restaurant must show at least one pad, or the player could not go on.
        Assert.True(Game.StageProgress == 100 || Game.CurStage.Object.GetAllInChildren<PaidArea>().Exists(pad => pad.thisTransform.ActiveInHierarchy));
    }

    [Fact]
    public void Converting_keeps_what_was_built_stocked_and_paid_and_rewards_no_level_again()
    {
        BeginWith(
            "Stage_0_progressIndex=1",
            "Stage_0_stageStarLevel=1",
            "Stage_0_stageStarExp=18",
            "Stage_0_doorAreaCostCount=Money_0",
            "Stage_0_tableAreaCostCount=Money_0;Money_2",
            "Stage_0_nodeGrade=0;0",
            "Stage_0_counterItemCount=4",
            "Stage_0_moneyAreaMoneyCount=6;11");

        Assert.Equal(4, Game.StageFlowIndex[0]);
        // Money_2 is what is still owed on the second table, not what was paid.
        Assert.Equal(2, Game.ZoneTableAreas[0][1].curCost[ItemType.Money]);
        Assert.Equal(4, Game.ZoneCounters[0][0].GetFoodList.Values.Sum(stack => stack.Count));
        Assert.Equal([6, 11], Game.ZoneMoneyAreas[0].Take(2).Select(pile => pile.MoneyCountForData));
        // Level 1 is kept without its reward, so money and jewels stay at 0.
        Assert.Equal((1, 0L, 0L), (Game.CurInstanceData!.stageStarLevel, Game.Money, Game.Jewel));
        Assert.InRange(GuideManager.Instance!.GuideIndex, GuideIndex.Wait_Customer, GuideIndex.PickUp_Coffee1);
        Storage.Flush();
        Assert.Equal((1, 18), (Preferences.GetInt("Stage_0_stageStarLevel"), Preferences.GetInt("Stage_0_stageStarExp")));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void The_next_restaurant_is_earned_only_if_it_was(int stored, bool isEarned)
    {
        BeginWith($"Stage_0_isRewardNewStage={stored}");
        Assert.Equal(isEarned, StageOpenings.IsEarned(1));
    }

    [Fact]
    public void Another_restaurant_gets_its_levels_once_into_its_own_purse_and_opens_nothing_here()
    {
        BeginWith("Stage_6_progressIndex=30");
        RunFrames(10);
        (int purse, int level) = (Game.GetStageData(6)!.money_index, Game.InstanceData[6].stageStarLevel);
        // Adds up the notes of the levels from 1 to the one reached; the purse must hold them
        // times the restaurant's money unit.
        long notes = Enumerable.Range(1, level).Sum(at => Vantrel.Statics.StarLevelData.Data[StarLevelHelper.GetStarLevelId(6, at)].CurrencyRewardValue1);
        Assert.True(level > 1);
        Assert.Equal((notes * Game.StageManager.MoneyUnitOf(6), 0L, 0L), (Game.Wallet.Purses[purse], Game.Money, Game.UnusableJewel));

        StarLevelHelper.AcquireExp(1, default);
        Assert.Equal(0, StarLevelManager.GetReservedViewCount);
        Assert.False(StarLevelManager.IsOpenView);

        long jewels = Game.Jewel;
        RunFrames(1);
        // Begins again without new keys: level and jewels must not change.
        BeginWith();
        RunFrames(10);
        Assert.Equal((level, jewels), (Game.InstanceData[6].stageStarLevel, Game.Jewel));
    }

    [Theory]
    [InlineData("stageFlowIndex=3", false, true)]
    [InlineData("stageFlowIndex=4", false, false)]
    [InlineData("stageFlowIndex=3", true, false)]
    [InlineData("progressIndex=2", false, true)]
    [InlineData("progressIndex=30", false, false)]
    public void A_restaurant_barely_begun_with_shared_money_starts_anew_once(string progress, bool wasDone, bool isReset)
    {
        // Restaurants 1 to 9 get the same keys, so that those which must stay untouched are
        // checked too.
        BeginWith(
        [
            $"CurrencyReformPopup={(wasDone ? 1 : 0)}",
            .. Enumerable.Range(1, 9).SelectMany(id => new[] { $"Stage_{id}_{progress}", $"Stage_{id}_workerCount=1", $"Stage_{id}_offlineReward=50" }),
        ]);

        for (int id = 1; id <= 9; id++)
        {
            // A reset is expected only from restaurant 3 on, and only where the purse differs from
            // that of the restaurant before; the others keep their worker and the 50.
            bool isNew = isReset && id >= 3 && Game.GetStageData(id)!.money_index != Game.GetStageData(id - 1)!.money_index;
            Assert.Equal(isNew ? (0, 0) : (1, 50), (Game.InstanceData[id].zoneWorkerCount[0], Game.Offline.StoredIn(id)));
        }
    }

    void BeginWith(params string[] preferences)
    {
        // An entry is cut at the equals sign, so its text must not contain another.
        foreach (string[] entry in preferences.Select(static entry => entry.Split('=')))
            Preferences.SetText(entry[0], entry[1]);
        Preferences.Save();
        Begin(folder.Path);
    }
}
