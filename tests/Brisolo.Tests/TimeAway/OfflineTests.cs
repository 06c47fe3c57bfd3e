/*
 * Tests what a restaurant earns while its player is away, whether the game was closed, stood in
 * the background or slept along with the computer. Income counts in whole units of ten seconds,
 * each worth Rate, so an hour makes 360 units. LeaveInTheEvening plays up to a first sale, sets
 * the calendar to Evening and quits; ComeBackAfter starts the game again from the same folder at a
 * later date, and can be called several times for one evening. StayAway leaves the game running
 * and takes just the focus from it. Collect closes the popup, which pays the waiting sum.
 */
using Brisolo.Tests.Save;
using Brisolo.Tests.Ui;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.TimeAway;

public sealed class OfflineTests : IDisposable
{
    const int Hour = 3600;

    static readonly DateTime Evening = new(2026, 2, 1, 20, 0, 0);

    readonly SaveFolder folder = new();
    /// <summary>
    /// The clock's reading at leaving. ComeBackAfter dates the next start earlier by it, so that
    /// the seconds of starting up do not lengthen the absence. It stays 0 in tests that do not call
    /// LeaveInTheEvening.
    /// </summary>
    double secondsToStart;

    /// <summary>
    /// Looked up on each use, since a test may launch more than once and a kept reference would
    /// mean the game before.
    /// </summary>
    static GameManager Game => Singletons.gameManager;

    static WindowStack Windows => Singletons.uiManager.Windows;

    static int Rate => OfflineIncome.GetOfflineRewardPlus(0);

    public void Dispose() => folder.Dispose();

    /// <summary>
    /// Seven hours would be 2520 units, but six hours are the limit: 21600 / 10 = 2160. 9.9 seconds
    /// are no whole unit, and a clock that went back earns nothing and opens no popup.
    /// </summary>
    [Theory]
    [InlineData(9.9, 0)]
    [InlineData(10, 1)]
    [InlineData(7 * Hour, 2160)]
    [InlineData(-7 * Hour, 0)]
    public void A_closed_game_earns_in_whole_units_for_six_hours(double secondsAway, int units)
    {
        LeaveInTheEvening();

        ComeBackAfter(secondsAway);

        Assert.Equal(units * Rate, Game.CurStageOfflineReward);
        Assert.Equal(units > 0, Windows.IsOpen<OfflineRewardView>());
    }

    /// <summary>
    /// No focus is lost before the hour passes, so the jump of the calendar alone has to tell the
    /// game. If the computer wakes locked, the focus goes only afterwards, and the save and frames
    /// that follow must not use up the hour.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_computer_that_sleeps_with_the_game_in_front_earns_like_a_closed_game(bool wakesLocked)
    {
        Open();

        Calendar.Skip(TimeSpan.FromHours(1));
        GameLoop.SetFocus(!wakesLocked);
        Game.SaveInstanceData();
        RunFrames(2);
        GameLoop.SetFocus(true);

        RunUntil(Windows.IsOpen<OfflineRewardView>);
        Assert.Equal(360 * Rate, Game.CurStageOfflineReward);
    }

    [Fact]
    public void Killed_while_the_popup_waits_and_again_after_collecting_it_is_paid_once()
    {
        long before = LeaveInTheEvening();
        ComeBackAfter(Hour);
        Game.SaveInstanceData();
        RunFrames(1);

        // The same hour after the same evening, so no time is added. What waited in the popup must
        // still be there, and must not be counted twice.
        ComeBackAfter(Hour);
        Collect();
        // Were the collecting not stored, this start would offer the 360 units again.
        ComeBackAfter(Hour);

        Assert.Equal((before + (360 * Rate), 0), (Game.Money, Game.CurStageOfflineReward));
    }

    [Fact]
    public void Jewels_double_it_and_are_taken_once()
    {
        Open();
        (long before, Game.Jewel) = (Game.Money, 10);
        StayAway(TimeSpan.FromHours(1));
        RunUntil(Windows.IsOpen<OfflineRewardView>);

        Button jewels = Scenes.FindObject("OfflineRewardJewelButton")!.Get<Button>()!;
        jewels.Click();
        // No frame is run between the presses, and still the second must neither pay nor cost
        // anything.
        jewels.Click();
        Assert.Equal((before + (2 * 360 * Rate), 10 - GameManager.AD_JEWEL_USE_VALUE), (Game.Money, Game.Jewel));
    }

    /// <summary>
    /// 290 seconds make 29 units and 300 make 30. The button is there for the latter alone, though
    /// ten jewels are at hand both times.
    /// </summary>
    [Theory]
    [InlineData(290, false)]
    [InlineData(300, true)]
    public void Jewels_are_not_asked_for_the_income_of_a_moment(int secondsAway, bool areAsked)
    {
        LeaveInTheEvening(jewels: 10);

        ComeBackAfter(secondsAway);

        Assert.Equal(areAsked, Scenes.FindAll<Button>().Exists(static button => button.Object.Name == "OfflineRewardJewelButton"));
    }

    [Fact]
    public void All_restaurants_are_collected_at_once_each_into_its_purse()
    {
        Open();
        foreach (int id in (int[])[1, 2])
        {
            Game.StageOpenings.StageOpen(id);
            AnalyticsForStageData.AddSellFoodCount(id, ItemType.Burger2, 1);
        }

        // Ten seconds are one unit, which rate 2 doubles. The whole purse is compared below, so
        // both purses have to be empty before.
        Calendar.Skip(TimeSpan.FromSeconds(10));

        Game.Offline.GetStageOfflineRewardAll(rate: 2);
        Assert.All([1, 2], id => Assert.Equal(2 * OfflineIncome.GetOfflineRewardPlus(id), Game.GetMoney(Game.GetStageData(id)!.money_index)));
    }

    /// <summary>
    /// 299 seconds in the background earn nothing rather than 29 units; at 300 the time counts from
    /// its beginning, which makes 30.
    /// </summary>
    [Theory]
    [InlineData(299, 0)]
    [InlineData(300, 30)]
    public void A_window_in_the_background_earns_from_five_minutes_on_and_no_save_takes_that(int seconds, int units)
    {
        Open();

        StayAway(TimeSpan.FromSeconds(seconds));
        Game.SaveInstanceData();
        RunFrames(2);

        Assert.Equal(units * Rate, Game.CurStageOfflineReward);
    }

    [Fact]
    public void A_game_that_is_ended_in_the_background_has_earned_since_it_went_there()
    {
        Launch(Evening, folder.Path);
        RunUntil(() => Singletons.gameManager is { IsEndRestore: true }, seconds: 10);
        SellOne();
        // The focus goes at Evening and the game ends an hour later, at the very date of the next
        // start. Counted from the end there would be next to nothing, so the 360 units must come
        // from the time before it.
        Calendar.StartAt(Evening);
        GameLoop.SetFocus(false);
        Calendar.Skip(TimeSpan.FromHours(1));
        GameLoop.Quit();

        ComeBackAfter(Hour);

        Assert.Equal(360 * Rate, Game.CurStageOfflineReward);
    }

    [Fact]
    public void A_restaurant_left_behind_earns_into_its_own_purse_and_a_clock_set_back_changes_nothing()
    {
        Begin(folder.Path, "AB_DRAW=0");
        SellOne();
        Calendar.StartAt(Evening);
        StageSwitch.Swap(1);
        // 105 seconds make ten units and leave five seconds over. The next start is 106 seconds
        // after the same evening, so the sum must still be ten units, not twenty.
        Calendar.Skip(TimeSpan.FromSeconds(105));
        Game.StageOfflineRewardInit();
        RunFrames(1);

        ComeBackAfter(106);
        Assert.Equal(10 * Rate, Game.Offline.StoredIn(0));
        Calendar.Skip(TimeSpan.FromHours(-5));
        (long first, long second) = (Game.GetMoney(0), Game.GetMoney(1));
        Game.GetStageOfflineReward(0, rate: 1);

        Assert.Equal((first + (10 * Rate), second, 0), (Game.GetMoney(0), Game.GetMoney(1), Game.Offline.StoredIn(0)));
    }

    /// <summary>Where he first comes nothing has been earned, whatever an older version has stored.</summary>
    [Fact]
    public void A_restaurant_earns_from_its_first_sale_on_and_nobody_is_welcomed_back_where_he_has_never_been()
    {
        Open();
        Game.StageOpenings.StageOpen(1);
        // A sum stored for a restaurant without a sale must read as 0, and the hour that follows
        // must add nothing to it.
        Preferences.SetInt("Stage_1_offlineReward", 18);
        Calendar.Skip(TimeSpan.FromHours(1));
        Game.StageOfflineRewardInit();
        Assert.Equal(0, Game.Offline.StoredIn(1));

        Assert.True(Game.StageChange(1));
        RunUntil(static () => Game is { isLoading: false, StageId: 1 }, seconds: 20);
        StayAway(TimeSpan.FromHours(1));
        GameLoop.RunSeconds(2);
        Assert.False(Windows.IsOpen<OfflineRewardView>());

        SellOne();
        StayAway(TimeSpan.FromHours(1));
        RunUntil(Windows.IsOpen<OfflineRewardView>);
    }

    [Fact]
    public void Sums_stop_at_what_a_purse_holds()
    {
        // The product is about 2 * 10^21, more than even a long holds, and must end at the limit
        // instead of wrapping round.
        Assert.Equal(int.MaxValue, OfflineIncome.After(int.MaxValue - 1, units: 1_000_000_000_000, rate: int.MaxValue));
        Open();
        // Leaves room for 1, so collecting pays 1 and keeps (360 * Rate) - 1 waiting.
        Game.Money = int.MaxValue - 1;
        StayAway(TimeSpan.FromHours(1));
        RunUntil(Windows.IsOpen<OfflineRewardView>);
        Assert.Equal(LocaleKey.PURSE_FULL.Locale(), Windows.Top!.Object.FindDeep("Note")!.Get<Label>()!.Text);

        Collect();

        Assert.Equal((int.MaxValue, (360 * Rate) - 1), (Game.Money, Game.CurStageOfflineReward));
    }

    [Fact]
    public void A_welcome_that_stays_open_over_night_shows_what_it_pays()
    {
        Open();
        StayAway(TimeSpan.FromMinutes(10));
        RunUntil(Windows.IsOpen<OfflineRewardView>);
        (double promised, long before) = (Promise(), Game.Money);
        // Ten minutes are 60 units; with five hours more there are 1860, thirty-one times as much.
        // The open popup has to follow.
        StayAway(TimeSpan.FromHours(5));
        RunFrames(1);
        Assert.True(Promise() > 10 * promised);

        promised = Promise();
        Collect();
        Assert.Equal(promised, Game.Money - before, tolerance: 0.01 * promised);

        static double Promise() => ShownSum.OnButton(Scenes.FindObject("OfflineRewardGetButton")!).Money;
    }

    [Fact]
    public void A_doubling_that_ends_during_the_video_is_still_paid()
    {
        Open();
        Game.PriceDouble = 2;
        StayAway(TimeSpan.FromHours(1));
        RunUntil(Windows.IsOpen<OfflineRewardView>);
        long before = Game.Money;

        ByName.Press("OfflineRewardADButton");
        GameLoop.RunSeconds(1);
        // The price doubling ends between the press and the pay. Both factors are still due, 2 for
        // the price and 2 for the video.
        Game.PriceDouble = 1;
        RunUntil(static () => !Windows.IsOpen<OfflineRewardView>());

        Assert.Equal(before + (2 * 2 * 360 * Rate), Game.Money);
    }

    [Fact]
    public void A_full_purse_leaves_waiting_what_it_can_not_take_and_no_video_doubles_that()
    {
        Open();
        StageSwitch.Swap(1);
        Calendar.Skip(TimeSpan.FromHours(1));
        Game.StageOfflineRewardInit();
        (Game.Wallet.Purses[0], int earned) = (int.MaxValue - 20, Game.Offline.StoredIn(0));
        Assert.False(Game.Offline.CanBeDoubled(0));

        // The purse has room for 20. At rate 2 that takes ten of the stored income, so just ten
        // leave the store and the rest waits for an emptier purse.
        Game.GetStageOfflineReward(0, rate: 2);
        Assert.Equal((int.MaxValue, earned - 10), (Game.GetMoney(0), Game.Offline.StoredIn(0)));
        Game.Wallet.Purses[0] = 0;
        Game.GetStageOfflineReward(0, rate: 1);
        Assert.Equal((earned - 10, 0), (Game.GetMoney(0), Game.Offline.StoredIn(0)));
    }

    [Fact]
    public void A_restaurant_earns_by_its_own_staff_while_the_player_is_in_another()
    {
        Open();
        Game.StaffCheat(3);
        // Read before the switch, because the staff of this restaurant must go on setting its rate
        // when the player has left.
        int rate = OfflineIncome.GetOfflineRewardPlus(0);

        StageSwitch.Swap(1);
        Calendar.Skip(TimeSpan.FromSeconds(100));
        Game.StageOfflineRewardInit();

        Assert.True(rate > 1);
        Assert.Equal((10 * rate, OfflineIncome.InMoney(1, 1)), (Game.Offline.StoredIn(0), OfflineIncome.GetOfflineRewardPlus(1)));
    }

    internal static void StayAway(TimeSpan time)
    {
        GameLoop.SetFocus(false);
        Calendar.Skip(time);
        GameLoop.SetFocus(true);
    }

    static void Collect()
    {
        // The popup may be on top before its button takes a press, so both are waited for.
        RunUntil(() => Windows.Top is OfflineRewardView { CloseButton.CanBePressed: true }, seconds: 10);
        Windows.PressClose();
        RunFrames(1);
    }

    /// <summary>
    /// Returns the money held at leaving, read before Quit. The sale is needed, as a restaurant
    /// earns nothing before its first one.
    /// </summary>
    long LeaveInTheEvening(int jewels = 0)
    {
        Enter(folder.Path, "AB_DRAW=0");
        SellOne();
        Game.Jewel += jewels;
        // The millisecond taken off makes the next start that much later, so that 10 seconds do
        // not fall just short of a unit while 9.9 still do.
        secondsToStart = Clock.Now - 0.001;
        Calendar.StartAt(Evening);
        long money = Game.Money;
        GameLoop.Quit();
        return money;
    }

    /// <summary>A game that still runs is ended without a last save.</summary>
    void ComeBackAfter(double seconds)
    {
        Storage.Flush();
        Launch(Evening.AddSeconds(seconds - secondsToStart), folder.Path, "AB_DRAW=0");
        RunUntil(() => Singletons.gameManager is { IsEndRestore: true }, seconds: 10);
    }
}
