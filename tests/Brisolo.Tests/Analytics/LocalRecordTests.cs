/*
 * Checks the figures that the game keeps about itself: counters in Preferences, sales, play time
 * and the summary of upgrades. The constructor begins a game on a fresh save folder, and xUnit
 * makes a new instance for each test. Where a test quits and begins again on the same folder, what
 * it reads afterwards has come through the save.
 */
using Brisolo.Tests.Save;
using Vantrel.Liftdeck.Ads;
using Vantrel.Liftdeck.Analytics;
using static Brisolo.AnalyticsForStageData;

namespace Brisolo.Tests.Analytics;

public sealed class LocalRecordTests : IDisposable
{
    readonly SaveFolder folder = new();

    public LocalRecordTests() => Restaurant.Begin(folder.Path);

    static GameManager Game => Singletons.gameManager;

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Counters_are_kept_under_their_keys_through_a_restart()
    {
        SetShowRewardAdCount(EPlacement.boost_floor);
        SetShowRewardAdCount(EPlacement.boost_floor);
        // Of these three only the last is counted, and only under the key that ends in its stage,
        // offerInteraction_Cleaner_4.
        AnalyticsHelper.Offer(EOfferId.None, EInteractionType.Seen);
        AnalyticsHelper.Offer(EOfferId.Cleaner, EInteractionType.Click);
        AnalyticsHelper.Offer(EOfferId.Cleaner, EInteractionType.Seen, stageId: 4);
        AnalyticsHelper.OpenStage(1);
        AnalyticsHelper.SendStageInfo_Design(3);
        AddSellFoodCount(ItemType.Burger1, 3);
        AddSellFoodCount(stageId: 99, ItemType.Burger1, 100);

        GameLoop.Quit();
        Restaurant.Begin(folder.Path);

        string[] keys = ["boost_floor_Count", "offerInteraction_None", "offerInteraction_Cleaner", "offerInteraction_Cleaner_4", "Stage2", "stageId_2_info"];
        Assert.Equal([2, 0, 0, 1, 1, 1], keys.Select(key => Preferences.GetInt(key)));
        Assert.Equal(3, GetSellFoodAllCount());
    }

    [Fact]
    public void Years_of_sales_stop_at_what_a_save_holds()
    {
        for (int year = 0; year < 10; year++)
        {
            // Ten rounds make 3,000,000,000. A plain int sum would overflow in the eighth, at
            // 2,400,000,000, so the total has to stop at its cap of 1,000,000,000 before that.
            AddSellFoodCount(ItemType.Burger1, 300_000_000);
            AddSellPackageCount(300_000_000);
        }

        GameLoop.Quit();
        Restaurant.Begin(folder.Path);

        Assert.Equal((1_000_000_000, 1_000_000_000), (GetSellFoodCount(ItemType.Burger1), GetSellPackageCount()));
    }

    [Fact]
    public void Play_time_still_counts_after_a_week()
    {
        const int Week = 7 * 24 * 3600;
        // Near 604,800 a float moves in steps of 0.0625, so a frame of 1/60 s added straight to
        // one would be rounded away. Init comes after this line to pick up the stored week.
        Preferences.SetFloat("playTime", Week);
        Init();

        GameLoop.RunSeconds(2);

        Assert.Equal(Week + 2, PlayTime, 0.1f);
    }

    [Fact]
    public void Play_time_is_counted_only_for_those_who_were_counted_from_their_first_step()
    {
        Assert.True(PlayTime > 0);

        Preferences.Delete("FirstUser_Using_AnalyticsForStageData");
        Game.CurInstanceData!.stageProgress = 5;
        Init();
        GameLoop.RunSeconds(1);

        Assert.Equal(0, PlayTime);
    }

    [Fact]
    public void A_summary_marks_a_missing_machine_and_reads_a_missing_stage_as_nothing()
    {
        Dictionary<int, int> machines = Game.CurInstanceData!.zoneMachineGrade[0];
        machines.Clear();
        (machines[0], machines[2]) = (3, 1);

        Assert.Equal([3, -1], GetUpgrade(0).machineLevel!);
        Assert.Equal((default, default), (GetUpgrade(99), GetEventPlayerUpgrade(0)));
    }
}
