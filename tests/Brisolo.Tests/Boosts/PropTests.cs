/*
 * Starts boosts, trials and products directly on the game manager, lets their time pass, and
 * compares three things that must agree: the multiplier, the gauge text and the props. Long waits
 * are cut short with RunFor, which leaves a timer a hundredth of a second, so that the next frames
 * end it the regular way. Boosts belong to the running game: a stage swap keeps them, while a new
 * Open drops them.
 */
using Rv;
using Vantrel.Core;
using Vantrel.Statics;
using static Brisolo.Tests.Boosts.Gifts;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Boosts;

/// <summary>Boosts, rides and products as the player sees them: on the cook, on his workers and in the column.</summary>
public sealed class PropTests
{
    static GameManager Game => Singletons.gameManager;

    /// <summary>
    /// After 99.5 of 180 seconds, 80.5 are left; another 180 makes 260.5, which the gauge cuts down
    /// to 04:20. When the time ends, multiplier, gauge and backpack must all go back together.
    /// </summary>
    [Fact]
    public void A_boost_taken_twice_adds_up_on_its_gauge_and_its_backpack_goes_with_it()
    {
        Open();
        Game.PlayerCapacityBoostOn(180);
        GameLoop.RunSeconds(99.5f);
        Game.PlayerCapacityBoostOn(180);
        RunFrames(1);
        Assert.Equal(260.5f, Game.PlayerCapacityBoost.Current.Timer, 0.1f);
        Assert.Equal(("04:20", 1.5f, true), (GaugeOf("PlayerCapacity"), Game.CurPlayerCapacityBoost, Cook.capacityBoostObject!.Active));

        Game.PlayerCapacityBoost.Current.RunFor(0.01f);
        RunFrames(2);
        Assert.Equal((null, 1, false), (GaugeOf("PlayerCapacity"), Game.CurPlayerCapacityBoost, Cook.capacityBoostObject.Active));
    }

    /// <summary>
    /// Both kinds feed one timer: 60 and 60 make 120 seconds, and the few frames since then make it
    /// read 01:59. Swapping to the same stage brings a new cook, who has to be dressed from that
    /// timer.
    /// </summary>
    [Fact]
    public void Boosts_wait_in_their_restaurant_and_dress_its_new_cook_but_do_not_outlast_the_game()
    {
        Open();
        Game.PlayerMoveSpeedBoostOn(60, kind: 1);
        Game.PlayerMoveSpeedBoostOn(60, kind: 0);
        StageSwitch.Swap(0);
        RunFrames(2);
        Assert.Equal(("01:59", true), (GaugeOf("PlayerMoveSpeed"), Cook.onTimeLimitSegway));

        Open();
        Assert.Equal((null, false), (GaugeOf("PlayerMoveSpeed"), Cook.moveSpeedBoostObject.Active));
    }

    /// <summary>
    /// Adding time must also set the multiplier, or the two seconds would run without effect. The
    /// worker is hired after the start and must still wear the prop until the time is up.
    /// </summary>
    [Fact]
    public void Time_added_to_a_worker_boost_that_does_not_run_starts_it_and_dresses_whoever_is_hired_later()
    {
        Open("AB_DRAW=0");
        Singletons.uiManager.WorkerCapacityBoostTimeAdd(2);
        Worker worker = Hire(1)[0];
        Assert.Equal((1.5f, 0), (Game.CurWorkerCapacityBoost, ShownOf(worker.capacityBoostObject!)));
        GameLoop.RunSeconds(2.2f);
        Assert.Equal(-1, ShownOf(worker.capacityBoostObject!));
    }

    /// <summary>
    /// Props are numbered from 0, which a plain boost of 1.5 shows; level 1 moves on to prop 1 and
    /// level 5 to prop 2.
    /// </summary>
    [Theory]
    [InlineData(1, 2, 1)]
    [InlineData(5, 2.5f, 2)]
    public void A_stronger_boost_changes_the_workers_props(int level, float multiplier, int prop)
    {
        Open("AB_DRAW=0");
        Worker worker = Hire(1)[0];
        Game.AllBoostsCheat();
        Game.WorkerCapacityBoostOn(60, level);
        Game.WorkerMoveSpeedBoostOn(60, level);
        RunFrames(2);

        Assert.Equal((multiplier, prop, prop), (Game.CurWorkerMoveSpeedBoost, ShownOf(worker.capacityBoostObject!), ShownOf(worker.moveSpeedBoostObject!)));
    }

    /// <summary>
    /// The second trial replaces what is left of the first instead of adding to it: 29.5 seconds
    /// after its start, two minutes have become 90.5, shown as 01:30. The backpack stays hidden
    /// during the ride although its boost already runs.
    /// </summary>
    [Fact]
    public void A_second_trial_has_its_whole_time_and_a_boost_won_meanwhile_shows_after_it()
    {
        Open("AB_SEGWAY=1");
        int usual = Cook.MaxCount;
        Game.Segway.SegwayFreeExperience();
        GameLoop.RunSeconds(100);
        Game.Segway.SegwayFreeExperience();
        GameLoop.RunSeconds(29.5f);
        Assert.Equal(("01:30", 2 * usual), (GaugeOf("Segway"), Cook.MaxCount));

        Game.PlayerCapacityBoostOn(180);
        Assert.False(Cook.capacityBoostObject!.Active);
        Game.Segway.Trial.RunFor(0.01f);
        RunFrames(2);
        Assert.Equal((false, true, 0), (Cook.onSegway, Cook.capacityBoostObject.Active, Cook.ModelTransform!.LocalPosition.Y));
    }

    /// <summary>
    /// The scooter has three sources: ownership, a gift and a trial. When one of the temporary ones
    /// ends, only ownership may keep the cook riding.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_who_owns_the_scooter_keeps_it_after_a_gift_and_a_trial(bool isOwned)
    {
        Open();
        Game.SetEnableIapProduct_PremiumPro(isOwned);
        GameCtrl.inst.SetPremiumOrGrowEndTime(GameCtrl.GiftType.premiumpro, true);
        Game.My_SetEnableIapProduct_PremiumPro(true);
        Assert.True(Cook.onSegway);
        GameCtrl.inst.SetPremiumOrGrowEndTime(GameCtrl.GiftType.premiumpro, false);
        RunFrames(2);
        Assert.Equal(isOwned, Cook.onSegway);

        Game.Segway.SegwayADExperience();
        Game.Segway.Trial.RunFor(0.01f);
        RunFrames(2);
        Assert.Equal(isOwned, Cook.onSegway);
    }

    /// <summary>
    /// Growth offer and subscription each double money, which gives 4. When the growth gift ends,
    /// the subscription's 2 remains and the lent worker leaves.
    /// </summary>
    [Fact]
    public void The_growth_gift_doubles_money_and_lends_a_worker_until_it_ends()
    {
        Open();
        GameCtrl.inst.SetPremiumOrGrowEndTime(GameCtrl.GiftType.growthoffer, true);
        Game.SetEnableIapProduct_GrowthOffer(true);
        Game.SetEnableIapProduct_Subscription(true);
        StageSwitch.Swap(0);
        RunFrames(2);
        Assert.Equal(("x4", 4L * Game.MoneyUnit, 1),
            (Shop.Shopper.TextsOn("PriceFactor").Single(), Cook.GetMoneyForOffset(1, 1, save: false), Game.CurStage.WorkersAtWork.Count));

        GameCtrl.inst.SetPremiumOrGrowEndTime(GameCtrl.GiftType.growthoffer, false);
        RunFrames(2);
        Assert.Equal(("x2", 0), (Shop.Shopper.TextsOn("PriceFactor").Single(), Game.CurStage.WorkersAtWork.Count));
    }

    /// <summary>
    /// A real save folder is opened twice, with a flush in between, to imitate a restart. Of 24
    /// hours, 20.9 pass, which leaves 3 hours 6 minutes; the frames already played bring the gauge
    /// to 3:05. A purchase hides the gauge and outlasts the day.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_day_without_adverts_ends_also_across_a_restart_unless_they_were_bought_away(bool isBought)
    {
        using var folder = new Save.SaveFolder();
        Begin(folder.Path);
        Brisolo.Game.Helper.RewardHelper.RewardReceived(ERewardType.NoAds, 1);
        if (isBought)
            Game.SetEnableIapProduct_NoAds(true);
        RunFrames(2);
        Storage.Flush();

        Begin(folder.Path);
        Assert.Equal((true, isBought ? null : "23:59"), (User.NoAds, GaugeOf("NoAds")));
        Calendar.Skip(TimeSpan.FromHours(20.9));
        RunFrames(2);
        Assert.Equal(isBought ? null : "3:05", GaugeOf("NoAds"));
        Calendar.Skip(TimeSpan.FromDays(1));
        RunFrames(2);
        Assert.Equal((isBought, null), (User.NoAds, GaugeOf("NoAds")));
    }

    /// <summary>
    /// Gives the index of the first visible prop, or -1 when none shows; a prop under a hidden
    /// parent counts as hidden.
    /// </summary>
    static int ShownOf(BoostObjectItem props) => Array.FindIndex(props.BoostObject, static prop => prop.ActiveInHierarchy);
}
