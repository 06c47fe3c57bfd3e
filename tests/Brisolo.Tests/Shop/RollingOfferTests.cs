/*
 * Plays the chained offer in a running game and checks what it pays, which box is next and when it
 * is open. A case starts a game through Open or ComeBack, usually lifts the player's progress with
 * ReachRollingOffer, and then presses the boxes' buttons or claims cards straight from
 * RollingOfferManager. GameLoop.RunSeconds plays time out in frames, while Calendar.Skip and a
 * later ComeBack move the clock. Game, managers and place are static, so the start has to come
 * first.
 */
using Brisolo.Game.Manager;
using Brisolo.Tests.Play;
using Brisolo.Tests.Save;
using Game.RollingOffer;
using Vantrel.Statics;
using Zt;
using static Brisolo.Tests.Restaurant;
using static Brisolo.Tests.Shop.Shopper;

namespace Brisolo.Tests.Shop;

/// <summary>The chain of boxes, and the days on which it is open.</summary>
public sealed class RollingOfferTests : IDisposable
{
    const string HudButton = RollingOfferDoor.ButtonName;

    const float SecondsOfShow = 4;      // after a box is taken

    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    static bool IsWindowOpen => Singletons.uiManager.Windows.IsOpen<RollingOfferView>();

    static (int Group, int Order) Place => (RollingOfferManager.CurGroup, RollingOfferManager.CurOrder);

    public void Dispose() => folder.Dispose();

    /// <summary>
    /// Two goals bring the button and one does not. The switches are split at the spaces, so the
    /// last row hands over two, and with both at 0 the button stays away.
    /// </summary>
    [Theory]
    [InlineData(1, "AB_RO_ACT=1", false)]
    [InlineData(2, "AB_RO_ACT=1", true)]
    [InlineData(2, "AB_RO_ACT=0", false)]
    [InlineData(2, "AB_RO_ON=0 AB_RO_OFF=0", false)]
    public void The_button_comes_with_its_goal_unless_the_switches_leave_no_period(int goals, string switches, bool isShown)
    {
        Open(switches.Split(' '));
        ReachRollingOffer(goals);
        GameLoop.RunSeconds(1);
        Assert.Equal(isShown, Sees(HudButton));
    }

    [Fact]
    public void Every_box_pays_what_it_shows_and_with_the_last_one_window_and_button_go()
    {
        Open();
        OpenOffer();
        Videos.Force(VideoOutcome.Watched);
        // A box out of its turn gives nothing, so this walk needs the cards in the order in which
        // the boxes open.
        foreach (RollingOfferData.RollingOffer card in RollingOfferData.Data.Values)
        {
            Press($"Box{card.Order}{(card.OfferType == ECostType.AD ? "Video" : "Get")}Button");
            GameLoop.RunSeconds(SecondsOfShow);
        }

        RunUntil(static () => !IsWindowOpen);
        Assert.Equal((Total(ERewardType.Money), Total(ERewardType.Jewel), false), (Game.Money, Game.Jewel, Sees(HudButton)));

        static long Total(ERewardType type) => RollingOfferData.Data.Values.SelectMany(card => card.Rewards)
            .Where(slot => slot.Type == type).Sum(slot => slot.Value);
    }

    /// <summary>
    /// Box 2 shows its button before its turn, or Press would go on waiting for it. After box 1 is
    /// pressed two frames pass before the second click, so it falls into the show and the place
    /// stays at (1, 2).
    /// </summary>
    [Fact]
    public void A_later_box_and_a_second_press_give_nothing_and_the_cross_always_closes()
    {
        Open();
        OpenOffer();
        Press("Box2GetButton");
        Assert.Equal((1, 1), Place);

        Press("Box1GetButton");
        Press("Box2GetButton");
        Assert.Equal((1, 2), Place);

        Singletons.uiManager.Windows.PressClose();
        Assert.False(IsWindowOpen);
    }

    /// <summary>
    /// The event comes between 1 and 1.5 seconds after the press, although the pay is stored
    /// earlier, as the case of 0 seconds in the next test shows.
    /// </summary>
    [Fact]
    public void The_purses_on_the_screen_count_what_is_in_a_box_when_it_opens()
    {
        Open();
        OpenOffer();
        int told = 0;
        Game.JewelChange += () => told++;
        Press("Box1GetButton");
        GameLoop.RunSeconds(1);
        Assert.Equal(0, told);

        GameLoop.RunSeconds(0.5f);
        Assert.Equal(1, told);
    }

    /// <summary>
    /// All three moments lie within SecondsOfShow. The expected sum is read before the press, so a
    /// reward lost or paid twice over the restart would show as a difference.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1.5f)]
    [InlineData(3)]
    public void A_game_that_ends_in_the_middle_of_the_show_has_paid_exactly_once(float seconds)
    {
        folder.CopyKept("QuarterOfAnHour");
        ComeBack(folder.Path, hours: 0);
        GameLoop.RunSeconds(1);
        Singletons.uiManager.OpenRollingOfferButtonUI(isAnimation: false);
        Singletons.uiManager.RollingOfferOpen(isForceOpen: true);
        long money = Game.Money + RollingOfferManager.Cards.First().RewardValue[0];
        Press("Box1GetButton");
        GameLoop.RunSeconds(seconds);

        folder.KillAndStart();
        Assert.Equal(((1, 2), money), (Place, Game.Money));
    }

    /// <summary>
    /// An open period lasts 48 hours and the pause after a finished chain 24; each row lies one
    /// hour to either side of such a bound. At 47 hours box 2 is still next, at 49 box 1 is.
    /// </summary>
    [Theory]
    [InlineData(false, 47, true, 2)]
    [InlineData(false, 49, true, 1)]
    [InlineData(true, 23, false, 1)]
    [InlineData(true, 25, true, 1)]
    public void The_periods_go_on_while_nobody_plays(bool isFinished, int hoursLater, bool isShown, int order)
    {
        ComeBack(folder.Path, hours: 0);
        ReachRollingOffer();
        RollingOfferManager.Claim(RollingOfferManager.Cards.First());
        // With isFinished false the condition fails at once, and box 1 remains the one box taken.
        TakeBoxesWhile(() => isFinished && RollingOfferManager.IsOpen);

        ComeBack(folder.Path, hoursLater);
        ReachRollingOffer();
        Assert.Equal((isShown, (1, order)), (RollingOfferManager.IsOpen, Place));
    }

    [Fact]
    public void A_tester_who_goes_on_to_the_next_day_finds_the_pause_over()
    {
        Open();
        ReachRollingOffer();
        TakeBoxesWhile(static () => RollingOfferManager.IsOpen);
        GameLoop.RunSeconds(1);
        Assert.False(RollingOfferManager.IsOpen);

        Game.SetCheatDay();
        GameLoop.RunSeconds(1);
        Assert.Equal((true, 1), (RollingOfferManager.IsOpen, PlayTimeGates.ElapsedDay));
    }

    /// <summary>
    /// The chain is finished with the clock 8760 hours ahead. A pause kept merely as an end date
    /// would still run at hour 25 after the setback; here it has to be over by then.
    /// </summary>
    [Fact]
    public void A_clock_set_back_by_a_year_does_not_make_the_pause_a_year_long()
    {
        ComeBack(folder.Path, hours: 365 * 24);
        ReachRollingOffer();
        TakeBoxesWhile(static () => RollingOfferManager.IsOpen);

        ComeBack(folder.Path, hours: 0);
        ReachRollingOffer();
        Assert.False(RollingOfferManager.IsOpen);

        ComeBack(folder.Path, hours: 25);
        ReachRollingOffer();
        Assert.True(RollingOfferManager.IsOpen);
        Assert.InRange(RollingOfferManager.MinutesLeft, 1, 48 * 60);
    }

    /// <summary>
    /// The free boxes go first, so that the next card needs a video, and the purse is read after
    /// them. The period is one minute long, so the skipped minute ends it while the video still
    /// runs.
    /// </summary>
    [Fact]
    public void A_video_that_began_in_time_pays_although_the_period_has_ended_since()
    {
        Open("AB_RO_ON=1");
        ReachRollingOffer();
        TakeBoxesWhile(static () => RollingOfferManager.IsNextFree);
        RollingOfferData.RollingOffer card = RollingOfferManager.Cards.First();
        (ERewardType type, int value) = card.Rewards.First(static reward => reward.Type is ERewardType.Money or ERewardType.Jewel);
        long before = Owned();
        OpenOffer();

        Press($"Box{card.Order}VideoButton");
        Calendar.Skip(TimeSpan.FromMinutes(1));
        GameLoop.RunSeconds(Rv.VideoCard.Seconds + 1);

        Assert.Equal((false, before + value), (RollingOfferManager.IsOpen, Owned()));

        long Owned() => type == ERewardType.Money ? Game.Money : Game.Jewel;
    }

    /// <summary>
    /// Both switches count minutes. Box 1 is taken in the first period, so that (1, 1) at the end
    /// proves a new chain and not the old one carried on.
    /// </summary>
    [Fact]
    public void When_its_time_runs_out_it_closes_for_the_pause_and_then_begins_anew()
    {
        Open("AB_RO_ON=1", "AB_RO_OFF=1");
        OpenOffer();
        Press("Box1GetButton");
        Assert.Equal(["0h 01m"], TextsOn(HudButton));

        GameLoop.RunSeconds(61);
        Assert.Equal((false, false), (IsWindowOpen, Sees(HudButton)));

        GameLoop.RunSeconds(60);
        Assert.Equal((true, (1, 1)), (Sees(HudButton), Place));
    }

    [Fact]
    public void A_timer_from_outside_opens_and_closes_the_offer_once_the_player_has_come_far_enough()
    {
        Open();
        RollingOfferManager.OnTimerAction(ETimerActionType.OpenPeriod, 90);
        Assert.False(Sees(HudButton));

        ReachRollingOffer();
        RollingOfferManager.OnTimerAction(ETimerActionType.ClosedPeriod, 0);
        Assert.False(Sees(HudButton));
        RollingOfferManager.OnTimerAction(ETimerActionType.OpenPeriod, 90);
        RollingOfferManager.OnTimerAction(ETimerActionType.OpenPeriodTimerLoop, 90);
        Assert.Equal(["1h 30m"], TextsOn(HudButton));
    }

    /// <summary>
    /// Orders below the first give card 1 and orders beyond the last give card 6, even with 99 as
    /// the group.
    /// </summary>
    [Theory]
    [InlineData(-3, 1)]
    [InlineData(99, 6)]
    public void A_card_outside_its_group_is_the_nearest_one(int order, int found)
    {
        Open();
        RollingOfferDataHelper.TryGetGroupData(99, order, out RollingOfferData.RollingOffer? card);
        Assert.Equal(found, card?.Order);
        Assert.True(RollingOfferDataHelper.TryGetData(card!.Id, out RollingOfferData.RollingOffer? same) && same == card);
    }

    /// <summary>
    /// Place (1, 3) means that two boxes were taken. The store's button is opened too, because the
    /// goal also asks that no time reward is left waiting.
    /// </summary>
    [Fact]
    public void The_plain_player_takes_what_is_free_and_watches_no_video()
    {
        Open();
        ReachRollingOffer();
        Singletons.uiManager.OpenStoreButtonUI(isAnimation: false);
        Players.Newcomer().PlayUntil(static () => Place == (1, 3) && !Brisolo.Shop.TimeRewardHelper.IsRewardWaiting && !IsWindowOpen, 120);
        Assert.Equal(1, Game.Jewel);
    }

    static void OpenOffer()
    {
        ReachRollingOffer();
        Singletons.uiManager.RollingOfferOpen(isForceOpen: true);
    }
}
