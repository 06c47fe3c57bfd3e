/*
 * Checks which offers are current after restarts, passing hours, purchases and moments that
 * trigger an offer. Each test plays several starts of the game over one save folder: ComeBack
 * starts it at a given hour, and Trigger performs an action and then lets the game run for three
 * seconds before CurrentOffers is read. A state from the past is planted through Preferences and
 * stored with Storage.Save, so that the next ComeBack finds it.
 */
using Brisolo.Manager;
using Brisolo.Shop;
using Brisolo.Tests.Save;
using Game.Tutorial;
using Vantrel.Liftdeck.IAP_v2;
using static Brisolo.OfferInfoType;

namespace Brisolo.Tests.Shop;

/// <summary>Which paid offer has its turn.</summary>
public sealed class OfferScheduleTests : IDisposable
{
    /// <summary>
    /// Shared by all the starts within one test, which is how offers and their times carry over
    /// from one ComeBack to the next.
    /// </summary>
    readonly SaveFolder folder = new();

    public OfferScheduleTests() => ComeBack(hours: 0);

    static OfferManager Offers => GameFeatures.Get<OfferManager>();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData(0, null)]
    [InlineData(7, VIPSUBSCRIPTIONPACK_0)]
    [InlineData(8, PREMIUM_10)]
    [InlineData(10, VIPSUBSCRIPTIONPACK_0)]
    public void The_first_start_of_a_day_brings_an_offer_and_the_second_none(int day, OfferInfoType? offer)
    {
        // Day 7, for example, is started at hour 169 and again at hour 180. For day 0 the
        // constructor has already started the game at hour 0, so neither start here is the first
        // of that day.
        ComeBack((24 * day) + 1);
        Assert.Equal(offer is { } member ? [member] : [], Offers.CurrentOffers);

        ComeBack((24 * day) + 12);
        Assert.Empty(Offers.CurrentOffers);
    }

    [Fact]
    public void On_the_first_day_the_pack_without_adverts_gets_cheaper_and_then_gives_way_to_the_starter_pack()
    {
        Trigger(Offers.OfferAfterIntertial);
        ComeBack(hours: 1);
        Assert.Equal([ADSFREEPACK_0], Offers.CurrentOffers);

        Trigger(Offers.OfferAfterIntertial);
        // This is 5 h 58 min, two minutes short of the sixth hour. The 130 seconds run afterwards
        // carry the game across it, without another start.
        ComeBack(hours: 6 - (2 / 60.0));
        Assert.Equal([ADSFREEPACK_15], Offers.CurrentOffers);

        GameLoop.RunSeconds(130);
        Assert.Equal([STARTERPACK_50], Offers.CurrentOffers);
    }

    [Fact]
    public void Who_owns_the_premium_pack_is_offered_jewels_instead()
    {
        StoreSide.Current = new TestShop(EProductName.s7premiumpro);
        Trigger(Offers.OfferEndSegway);
        Assert.Equal([JEWEL_20], Offers.CurrentOffers);
    }

    [Fact]
    public void An_unknown_saved_offer_costs_only_itself_and_a_ticket_offer_becomes_one_of_jewels_once()
    {
        // A name that is no member of the enum stands beside a valid entry, to show that the valid
        // one is still loaded. TICKET_40 must come back as JEWEL_40.
        Preferences.SetText("CurrentOffer_ADSFREEPACK", "NO_SUCH_OFFER");
        Preferences.SetText("CurrentOffer_TICKET", "TICKET_40");
        Preferences.SetText("CurrentOffer_TICKET_StartTime", "2026/01/31 00:00:00");
        Storage.Save();
        ComeBack(hours: 1);
        Assert.Equal([JEWEL_40], Offers.CurrentOffers);

        // Were the ticket entry converted again at the next start, JEWEL_40 would appear once more
        // instead of JEWEL_20.
        StoreSide.Current = new TestShop(EProductName.s7premiumpro);
        Trigger(Offers.OfferEndSegway);
        ComeBack(hours: 2);
        Assert.Equal([JEWEL_20], Offers.CurrentOffers);
    }

    [Fact]
    public void Draw_offers_follow_one_another_and_the_senior_one_goes_with_the_tenth_pack()
    {
        TutorialManager.SetCompleteTutorial(ETutorialType.Draw, isComplete: true);
        Storage.Save();
        // The start at hour 1 brings the junior offer and the one at hour 8 comes after its time,
        // so the next trigger leads to the senior one.
        ComeBack(hours: 1, "AB_DRAW=1");
        ComeBack(hours: 8, "AB_DRAW=1");
        Trigger(Offers.OfferEndSegway);
        Assert.Equal([DRAW_SENIOR], Offers.CurrentOffers);

        Trigger(static () => Offers.DrawPackCount = 10);
        Assert.Equal([DRAW_JUNIOR_30], Offers.CurrentOffers);
    }

    [Fact]
    public void A_clock_set_back_by_a_year_does_not_keep_a_draw_offer_for_a_year()
    {
        TutorialManager.SetCompleteTutorial(ETutorialType.Draw, isComplete: true);
        Storage.Save();
        ComeBack(hours: 1, "AB_DRAW=1");
        Assert.Equal([DRAW_JUNIOR], Offers.CurrentOffers);

        // The saved offer now began a year in the future. Its end must not be awaited by that
        // date: seven hours after the clock was set back, the next offer has its turn.
        ComeBack(hours: -365 * 24, "AB_DRAW=1");
        ComeBack(hours: (-365 * 24) + 7, "AB_DRAW=1");
        Assert.Equal([DRAW_SENIOR], Offers.CurrentOffers);
    }

    [Fact]
    public void The_first_video_opens_a_time_deal_and_then_every_twentieth()
    {
        TimeDealManager deals = GameFeatures.Get<TimeDealManager>();
        deals.AddWatchCount();
        Assert.True(deals.IsActive);

        // The first deal has run out after 301 seconds. In the loop the deal must be inactive
        // before each of the twenty views, so only the last of them can open the second deal.
        GameLoop.RunSeconds(301);
        for (int watched = 0; watched < 20; watched++)
        {
            Assert.False(deals.IsActive);
            deals.AddWatchCount();
        }

        Assert.True(deals.IsActive);
    }

    [Theory]
    [InlineData(0, ADSFREEPACK_15, "ADSFREEPACK", STARTERPACK_50)]
    [InlineData(1, PREMIUM_10, "PREMIUM", ADSFREEPACK_30)]
    public void An_offer_that_ran_out_while_the_player_was_away_is_followed_by_the_next(int day, OfferInfoType ended, string family, OfferInfoType next)
    {
        ComeBack(24 * day);
        Preferences.SetText($"CurrentOffer_{family}", $"{ended}");
        // Day 0 gives 2026/01/31 and day 1 gives 2026/02/01. The game is started again 13 hours
        // after that day began, when the planted offer is over.
        Preferences.SetText($"CurrentOffer_{family}_StartTime", $"2026/0{day + 1}/{(day == 0 ? 31 : 1):00} 00:00:00");
        Preferences.SetInt($"CurrentOffer_{family}_StartTime_Day", day);
        Storage.Save();

        ComeBack((24 * day) + 13);

        Assert.Equal([next], Offers.CurrentOffers);
    }

    [Fact]
    public void A_draw_offer_outlasts_a_restart_and_runs_out_by_the_calendar_while_the_game_is_in_the_background()
    {
        TutorialManager.SetCompleteTutorial(ETutorialType.Draw, isComplete: true);
        Storage.Save();
        ComeBack(hours: 1, "AB_DRAW=1");
        ComeBack(hours: 2, "AB_DRAW=1");
        // One second away must leave the offer in place; only the second absence, as long as the
        // offer's whole time, ends it.
        Trigger(static () => TimeAway.OfflineTests.StayAway(TimeSpan.FromSeconds(1)));
        Assert.Equal([DRAW_JUNIOR], Offers.CurrentOffers);

        Trigger(static () => TimeAway.OfflineTests.StayAway(TimeSpan.FromSeconds(OfferManager.GetOfferTime(DRAW_JUNIOR))));
        Trigger(Singletons.uiManager.Windows.CloseAll);
        Assert.Equal([DRAW_SENIOR], Offers.CurrentOffers);
    }

    /// <summary>
    /// Performs the moment and runs three seconds of the game, since the offers are updated by the
    /// running game and not within the call.
    /// </summary>
    static void Trigger(Action moment)
    {
        moment();
        GameLoop.RunSeconds(3);
    }

    /// <summary>
    /// Starts the game again from the same folder, closes the windows that are open, and saves
    /// before the three seconds run. Switches hold for this start only, so a test has to pass them
    /// each time.
    /// </summary>
    void ComeBack(double hours, params string[] switches)
    {
        Shopper.ComeBack(folder.Path, hours, switches);
        Singletons.uiManager.Windows.CloseAll();
        Trigger(Storage.Save);
    }
}
