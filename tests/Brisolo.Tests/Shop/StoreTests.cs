/*
 * Tests the store as a player meets it: the chain of timed rewards, packs earned by videos, the
 * gift, the exchange of tickets and the notice about the purses. The constructor starts a game in
 * the test's own folder and opens the store, so a case begins in front of it. ComeBack starts the
 * game again from that folder at another hour, which shows what was stored; the store must then be
 * opened anew before its cards are read.
 */
using Brisolo.Scripting;
using Brisolo.Shop;
using Brisolo.Shop.UI;
using Brisolo.Tests.Save;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;
using static Brisolo.Tests.Shop.Shopper;

namespace Brisolo.Tests.Shop;

/// <summary>What a player can really get in the store.</summary>
public sealed class StoreTests : IDisposable
{
    readonly SaveFolder folder = new();

    /// <summary>
    /// xUnit runs this before each case, rows of a theory included, so no case starts from the
    /// steps of another.
    /// </summary>
    public StoreTests()
    {
        ComeBack(folder.Path, hours: 0);
        Furnish();
        Ui.OpenStore(isForceOpen: true);
    }

    static GameManager Game => Singletons.gameManager;

    static UIManager Ui => Singletons.uiManager;

    /// <summary>
    /// Counts from 0 and is null once all four steps of the chain are taken.
    /// </summary>
    static int? Step => TimeRewardHelper.CurrentTimeRewardInfo?.OrderIndex;

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Its_button_also_works_beside_the_panel_of_an_office()
    {
        Ui.Windows.CloseAll();
        Ui.OpenStoreButtonUI(isAnimation: false);
        Ui.Windows.Open<PlayerUpgradeUI>();
        GameLoop.RunSeconds(1);

        Press(StoreDoor.ButtonName);
        Assert.IsType<StoreView>(Assert.Single(Ui.Windows.Shown));
    }

    /// <summary>
    /// Twenty minutes are 1200 seconds, and the two frames run by Press already bring the countdown
    /// to 19:59. After 1199 skipped seconds the reward is still refused; the last Press then waits
    /// until the button appears.
    /// </summary>
    [Fact]
    public void The_first_reward_is_there_at_once_and_the_second_after_twenty_minutes()
    {
        Press("TimeReward1GetButton");
        Assert.Equal(TimeRewardHelper.GetAmountByOpenedHighStage(1), Game.Money);
        Assert.Contains("19:59", TextsOn("Countdown"));

        Calendar.Skip(TimeSpan.FromSeconds(1199));
        TimeRewardHelper.TryGetReward(static isTaken => Assert.False(isTaken));
        RunFrames(2);
        Assert.False(Sees("TimeReward2GetButton"));

        Press("TimeReward2GetButton");
        Assert.Equal(TimeRewardHelper.GetAmountByOpenedHighStage(1) + TimeRewardHelper.GetAmountByOpenedHighStage(2), Game.Money);
    }

    /// <summary>
    /// With room for 5 the card promises 5 and the step counts as taken. Emptying the purse
    /// afterwards must not change the card, which now tells what was paid.
    /// </summary>
    [Fact]
    public void A_full_purse_takes_what_fits_and_its_card_says_so_before_and_after()
    {
        Game.Money = int.MaxValue - 5;
        RunFrames(2);
        Assert.Contains(LocaleKey.PURSE_FULL.Locale(), TextsOn("TimeRewards"));
        Assert.Contains("5", TextsOn("TimeReward1"));

        Press("TimeReward1GetButton");
        Assert.Equal((1, int.MaxValue), (Step, Game.Money));
        Game.Money = 0;
        RunFrames(2);
        Assert.Contains("5", TextsOn("TimeReward1"));
    }

    /// <summary>
    /// The first early step costs 3 of the 5 jewels. The 2 left are too few for another, so the
    /// video button takes the place of the jewel button.
    /// </summary>
    [Fact]
    public void Taking_one_early_costs_three_jewels_and_who_has_fewer_is_offered_a_video()
    {
        Game.Jewel = 5;
        Press("TimeReward1GetButton");
        Assert.False(Sees("TimeRewardVideoButton"));

        Press("TimeRewardJewelButton");
        Assert.Equal((2, 2), (Step, Game.Jewel));
        Assert.Equal((true, false), (Sees("TimeRewardVideoButton"), Sees("TimeRewardJewelButton")));
    }

    /// <summary>
    /// Nine jewels would pay for a second step too, so a balance of 6 proves that the second click,
    /// 0.2 seconds later, was ignored and not merely too dear.
    /// </summary>
    [Fact]
    public void A_double_click_takes_one_reward_early_and_not_the_next_one_too()
    {
        Game.Jewel = 9;
        Press("TimeReward1GetButton");

        Press("TimeRewardJewelButton");
        GameLoop.RunSeconds(0.2f);
        ByName.Find("TimeRewardJewelButton")!.Click();

        Assert.Equal((2, 6), (Step, Game.Jewel));
    }

    [Theory]
    [InlineData(2, 23, 2)]
    [InlineData(2, 25, 0)]
    [InlineData(4, 23, null)]
    [InlineData(4, 25, 0)]
    public void The_chain_is_kept_for_the_day_and_a_new_day_starts_a_new_one(int taken, int hoursLater, int? step)
    {
        TakeEarly(taken);
        ComeBack(folder.Path, hoursLater);
        Assert.Equal(step, Step);
    }

    /// <summary>
    /// One hour is added to each time. 23:30 at +08:00 becomes 00:30 local time, a new day. 07:30
    /// at +08:00 becomes 08:30 on the same local day, although UTC passes midnight in that hour, so
    /// the chain stays finished.
    /// </summary>
    [Theory]
    [InlineData("2026-02-01T23:30:00+08:00", 0)]
    [InlineData("2026-02-01T07:30:00+08:00", null)]
    [InlineData("2026-02-01T23:30:00Z", 0)]
    public void A_finished_chain_comes_back_at_midnight_by_local_time_in_a_game_that_stays_open(string date, int? step)
    {
        GameOptions options = new GameOptions().With("--date", date);
        Calendar.StartAt(options.Date, options.UtcOffset);
        TakeEarly(4);
        Assert.Null(Step);

        Calendar.Skip(TimeSpan.FromHours(1));
        Assert.Equal(step, Step);
    }

    /// <summary>
    /// The steps are taken with the clock a year ahead. After the setback the wait must count from
    /// the new time: an hour is enough for the second step, and 25 hours for a new chain.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(4, 25, 0)]
    public void A_clock_set_back_by_a_year_does_not_lengthen_the_wait(int taken, int hoursLater, int step)
    {
        ComeBack(folder.Path, hours: 365 * 24);
        TakeEarly(taken);

        ComeBack(folder.Path, hours: 0);
        Assert.False(TimeRewardHelper.IsRewardWaiting);
        GameLoop.RunSeconds(1);
        ComeBack(folder.Path, hoursLater);

        Assert.Equal((step, true), (Step, TimeRewardHelper.IsRewardWaiting));
    }

    /// <summary>
    /// Opening another stage changes the amounts. The step already taken keeps its old text, the
    /// one still to come shows a new sum, and the next day the first step pays by the new stage as
    /// well.
    /// </summary>
    [Fact]
    public void A_step_that_is_taken_shows_what_it_paid_until_the_next_day()
    {
        Press("TimeReward1GetButton");
        string[] paid = TextsOn("TimeReward1"), promised = TextsOn("TimeReward2");
        StageManager.MarkOpened(1);
        Storage.Save();

        ComeBack(folder.Path, hours: 0.1);
        Ui.OpenStore(isForceOpen: true);
        Assert.Equal(paid, TextsOn("TimeReward1"));
        Assert.NotEqual(promised, TextsOn("TimeReward2"));

        ComeBack(folder.Path, hours: 25);
        Ui.OpenStore(isForceOpen: true);
        Press("TimeReward1GetButton");
        Assert.Equal([Common.Helper.GetCountText(TimeRewardHelper.GetAmountByOpenedHighStage(1))], TextsOn("TimeReward1"));
        Assert.NotEqual(paid, TextsOn("TimeReward1"));
    }

    /// <summary>
    /// The four steps have the indices 0 to 3, so a stored 4 points past the end.
    /// </summary>
    [Fact]
    public void A_stored_step_beyond_the_chain_starts_it_anew()
    {
        Preferences.SetInt("zw_tri_oi", 4);
        Storage.Save();
        ComeBack(folder.Path, hours: 1);
        Assert.Equal((0, true), (Step, TimeRewardHelper.IsRewardWaiting));
    }

    /// <summary>
    /// The first four videos pay nothing and just move the counter; the fifth pays all 25 and sets
    /// it back to 0/5.
    /// </summary>
    [Fact]
    public void Five_videos_earn_the_large_pack_of_jewels()
    {
        for (int watched = 0; watched < 5; watched++)
        {
            Assert.Equal((0, $"{watched}/5"), (Game.Jewel, TextsOn("Jewels25VideoButton").Single()));
            Videos.Play(static () => Press("Jewels25VideoButton"));
        }

        Assert.Equal((25, "0/5"), (Game.Jewel, TextsOn("Jewels25VideoButton").Single()));
    }

    /// <summary>
    /// 02:56 means 176 seconds are left, so after 178 more the boost is over, the price factor is
    /// back at 1 and the gift can be had again.
    /// </summary>
    [Fact]
    public void A_gift_runs_three_minutes_and_cannot_be_had_again_meanwhile()
    {
        Videos.Play(static () => Press("GrowthGiftVideoButton"));
        Assert.Equal((1000, 2, false), (Game.Money, Game.PriceDouble, Sees("GrowthGiftVideoButton")));
        Assert.Equal(["02:56"], TextsOn("GrowthGiftBoostIcon"));
        Assert.Contains("02:56", TextsOn("GrowthGift"));

        GameLoop.RunSeconds(178);
        Assert.Equal((1, true), (Game.PriceDouble, Sees("GrowthGiftVideoButton")));
        Assert.Empty(TextsOn("GrowthGiftBoostIcon"));
    }

    [Fact]
    public void Nothing_is_offered_for_real_money()
    {
        Assert.DoesNotContain(Controls.Shown(), static control => control.Name.Contains("Buy", StringComparison.Ordinal));

        Ui.Windows.CloseAll();
        Ui.OpenVIPSubscriptionPopupOffer();
        GameLoop.RunSeconds(4);
        Assert.False(Ui.Windows.IsOpen<VIPPackSubscriptionView>());
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(4, 12)]
    public void Tickets_become_three_jewels_each(int tickets, int jewels)
    {
        Game.Ticket = tickets;
        Ui.PopupView.Open(EPopupView.TICKET_EXCHANGE, isStack: true);
        Assert.Equal(tickets > 0, Ui.Windows.IsOpen<TicketExchangeView>());

        Ui.TicketExchange();
        Assert.Equal((jewels, 0, false), (Game.Jewel, Game.Ticket, Ui.Windows.IsOpen<TicketExchangeView>()));
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Only_a_save_from_before_the_purses_were_split_is_told_of_it(bool wasStartedSince, bool isTold)
    {
        StageManager.MarkOpened(3);
        Preferences.SetBool("CurrencyReformPopup", wasStartedSince);
        Storage.Save();
        ComeBack(folder.Path, hours: 0);
        WindowKind notice = WindowTable.Find<CurrencyReformView>()!;
        // The notice may be queued behind another window, so waiting counts as being told.
        Assert.Equal(isTold, Ui.Windows.IsOpen(notice) || Ui.Windows.IsWaiting(notice));
    }

    /// <summary>
    /// The 100 jewels are far more than four steps cost at 3 each, so no step fails for lack of
    /// them. Callers that check the purse must know that this overwrites it.
    /// </summary>
    static void TakeEarly(int steps)
    {
        Game.Jewel = 100;
        for (int i = 0; i < steps; i++)
            TimeRewardHelper.TryGetRewardWithAds();
    }
}
