/*
 * Plays a simulated restaurant to check how offers appear, pay out and leave: gifts on the floor,
 * upgrade pads paid with jewels, buttons on the screen, the free ride and data sharing. Every test
 * starts with Open or OpenForOffers, because the game lives in shared singletons and would
 * otherwise carry over from the test before. Time moves only through the run helpers, so a check
 * right after a call sees the state before the next frame. Gifts are found through Lying, which
 * throws when two of one kind show at once, so many tests also check that without saying so.
 */
using Brisolo.Scripting;
using static Brisolo.Tests.Boosts.Gifts;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Boosts;

public sealed class OfferTests
{
    static GameManager Game => Singletons.gameManager;

    static WindowStack Windows => Singletons.uiManager.Windows;

    /// <summary>
    /// The percentage is the part of the price still missing when the purse is empty. With 15 the
    /// purse starts at 85 percent of the price and a gift must come; with 25 it starts at 75
    /// percent and none may.
    /// </summary>
    [Theory]
    [InlineData(15, true)]
    [InlineData(25, false)]
    public void A_purse_that_runs_empty_just_short_of_a_price_calls_a_gift_that_covers_it(int percentOwed, bool isCalled)
    {
        OpenForOffers();
        GradeArea pad = GrantUpgrade();
        // The cast cuts the share to a whole number before it is multiplied, so the purse holds
        // whole money units.
        Game.Money = (long)(pad.MaxCreateCost * (100 - percentOwed) / 100) * Game.MoneyUnit;
        StandAt(pad);
        RunUntil(static () => Game.Money == 0, seconds: 10);
        GameLoop.RunSeconds(0.3f);
        // A missing gift and one worth less than the pad's price both read as false here.
        Assert.Equal(isCalled, Lying(ADObject.Money) is MoneyBoostArea gift && gift.Worth >= pad.WholeMoneyPrice);
    }

    [Fact]
    public void A_gift_of_money_that_is_called_again_goes_by_the_pads_that_are_on_offer_now()
    {
        OpenForOffers();
        var gift = (MoneyBoostArea)Call();
        // Copied before the second call, which writes a new reward into the same gift object.
        int before = gift.reward;
        GradeArea pad = GrantUpgrade();

        Assert.Same(gift, Call());
        Assert.NotEqual(before, gift.reward);
        Assert.Equal((pad.WholeMoneyPrice, Common.Helper.GetCountText(pad.WholeMoneyPrice)), (gift.Worth, gift.boostInfoText.Text));

        // The short run gives the called gift time to show; without it Lying could still return
        // null.
        static BoostArea Call()
        {
            Game.Gifts.Call(ADObject.Money);
            GameLoop.RunSeconds(0.3f);
            return Lying(ADObject.Money)!;
        }
    }

    /// <summary>
    /// The promise follows the money factor at the moment of reading. A reward worth 50 reads 100
    /// at factor 2 and 50 at factor 1, and a grant at factor 2 pays 100.
    /// </summary>
    [Fact]
    public void A_gift_of_money_promises_what_it_is_worth_while_all_money_counts_twice_and_afterwards()
    {
        OpenForOffers();
        Game.PriceDouble = 2;
        var gift = (MoneyBoostArea)StandOn(ADObject.Money);
        long promised = (long)gift.reward * Game.MoneyUnit * 2;
        AssertPromised(promised);

        Game.PriceDouble = 1;
        RunFrames(2);
        AssertPromised(promised / 2);

        Game.PriceDouble = 2;
        long before = Game.Money;
        gift.Grant();
        // The payment is measured as a difference in the purse after five seconds, since it need
        // not arrive in the frame of the grant.
        GameLoop.RunSeconds(5);
        Assert.Equal(promised, Game.Money - before);

        void AssertPromised(long amount)
        {
            string text = Common.Helper.GetCountText(amount);
            Assert.Equal(text, gift.boostInfoText.Text);
            Assert.Contains(text, ByName.Find("GiftADButton")!.Object.GetInChildren<Label>()!.PlainText);
        }
    }

    /// <summary>
    /// Which gift comes first depends on the day, so each round opens a fresh restaurant one day
    /// further on until both kinds have been first. Day 20 is the last one tried, which keeps a
    /// broken choice from looping forever.
    /// </summary>
    [Fact]
    public void Either_gift_may_be_the_first()
    {
        HashSet<ADObject> firsts = [];
        for (int day = 0; firsts.Count < 2; day++)
        {
            Assert.InRange(day, 0, 20);
            OpenForOffers("AB_FLOORAD=0");
            Calendar.Skip(TimeSpan.FromDays(day));
            ADObject[] lying = [];
            // The condition also fills the array, and the run stops at the first moment a gift
            // lies there. Two gifts arriving together would therefore fail the Single check below.
            RunUntil(() => (lying = [.. new[] { ADObject.Money, ADObject.MoveSpeed }.Where(static kind => Lying(kind) != null)]).Length > 0, seconds: 90);
            firsts.Add(Assert.Single(lying));
        }
    }

    /// <summary>
    /// The cook takes nothing for 140 seconds while each second is sampled. No window may hold him
    /// and no two gifts may share a position. At the end each expected kind must have been seen,
    /// and no window or screen button may be left.
    /// </summary>
    [Theory]
    [InlineData("AB_FLOORAD=1", false)]
    [InlineData("AB_FLOORAD=0", true)]
    public void Offers_come_and_go_by_themselves_and_never_hold_a_cook_who_ignores_them(string setting, bool hasCapacityGift)
    {
        OpenForOffers(setting);
        // OpenForOffers marks the free ride as already answered; deleting the mark lets it be
        // offered again, which the "Ride" entry needs.
        Preferences.Delete("SegwayFreeExperienceUIOpen");
        Preferences.SetBool("FloorADObjectGuide", true);
        GradeArea pad = GrantUpgrade();
        HashSet<string> seen = [];
        for (int second = 0; second < 140; second++)
        {
            GameLoop.RunSeconds(1);
            Assert.False(Windows.HoldsCook);
            BoostArea[] gifts = [.. Enum.GetValues<ADObject>().Select(Lying).OfType<BoostArea>()];
            Assert.Distinct(gifts.Select(static gift => gift.Object.Position));
            seen.UnionWith(gifts.Select(static gift => $"{gift.Kind}"));
            // Offers that are absent add an empty string, which does no harm because the set is
            // only checked for containing the expected names.
            seen.UnionWith([pad.IsADArea ? "Upgrade" : "", Windows.IsOpen<FreeRideView>() ? "Ride" : "", HudOffer() != null ? "Button" : ""]);
        }

        Assert.Superset(new HashSet<string> { "Money", "MoveSpeed", "Upgrade", "Ride", "Button" }, seen);
        Assert.Equal((hasCapacityGift, 0, null), (seen.Contains("Capacity"), Windows.Shown.Count, HudOffer()));

        static BoostOfferButton? HudOffer() => Scenes.FindAll<BoostOfferButton>().Find(static button => button.IsLive);
    }

    /// <summary>
    /// The first round ignores the window, which must close by itself within 25 seconds and come
    /// back later. The second round answers it, and after that even a direct request to open it has
    /// no effect, whichever answer was given.
    /// </summary>
    [Theory]
    [InlineData("RideGetButton")]
    [InlineData("CloseButton")]
    public void The_free_ride_is_offered_until_the_player_has_answered(string answer)
    {
        OpenForOffers();
        Preferences.Delete("SegwayFreeExperienceUIOpen");
        foreach (bool isAnswered in (bool[])[false, true])
        {
            RunUntil(Windows.IsOpen<FreeRideView>, seconds: 300);
            GameLoop.RunSeconds(1);
            if (isAnswered)
                ByName.Press(answer);
            RunUntil(static () => !Windows.IsOpen<FreeRideView>(), seconds: 25);
        }

        Assert.Equal(answer == "RideGetButton", Cook.onSegway);
        GameLoop.RunSeconds(1);
        Game.OpenSegwayPopup();
        GameLoop.RunSeconds(5);
        Assert.False(Windows.IsOpen<FreeRideView>());
    }

    /// <summary>
    /// Nothing may be offered in the new restaurant for 200 seconds, checked once a second. A
    /// single sale then has to bring an offer within another 200, which shows that the sale and not
    /// the waiting was missing.
    /// </summary>
    [Fact]
    public void A_new_restaurant_has_no_gifts_and_no_boost_cards_until_its_first_sale()
    {
        OpenForOffers();
        GameLoop.RunSeconds(50);
        StageSwitch.Swap(1);
        for (int second = 0; second < 200; second++)
        {
            GameLoop.RunSeconds(1);
            Assert.False(IsAnythingOffered());
        }

        SellOne();
        RunUntil(IsAnythingOffered, seconds: 200);

        // Looks at floor gifts and screen buttons only; upgrade pads and the free ride do not
        // count.
        static bool IsAnythingOffered() => Array.Exists(Enum.GetValues<ADObject>(), static kind => Lying(kind) != null) || Scenes.FindAll<BoostOfferButton>().Count > 0;
    }

    /// <summary>
    /// The purse holds exactly the jewels that one upgrade costs. Sound and effect are checked two
    /// frames after the grade rises, so they must start with the upgrade itself.
    /// </summary>
    [Fact]
    public void An_upgrade_that_jewels_pay_for_is_heard_and_seen_before_its_look_is_chosen()
    {
        Open();
        GradeArea pad = GrantUpgrade();
        Game.Jewel = GameManager.AD_JEWEL_USE_VALUE;
        pad.ChangeADArea();
        StandAt(pad);
        RunUntil(() => pad.Station.grade == 1);
        RunFrames(2);

        Assert.Contains(SoundVoice.Playing, static voice => voice.Clip == AudioStorage.Get(SoundId.BuildComplete));
        Assert.Equal(1, Singletons.objectPoolManager.UsedCount(ParticleType.BuildEffect));
    }

    /// <summary>
    /// The first call shows which place is picked while nothing is in the way. A rider's order is
    /// then put two units off in X and Z from that place, and the next call has to pick another
    /// one.
    /// </summary>
    [Fact]
    public void No_gift_lies_behind_the_order_of_a_rider_while_there_is_another_place()
    {
        Open();
        BoostArea nearest = GiftPlaces.Lay(ADObject.Capacity)!;
        Vector3 belowIt = nearest.Object.Position - new Vector3(2, 0, 2);
        var order = new Dictionary<EFoodType, int> { [EFoodType.Type1] = 9 };
        Singletons.orderBalloonManager.SpecialOrders[0].Init(belowIt, Game.ZoneCounters[0][0], order, held: order);
        GameLoop.RunSeconds(0.5f);

        Assert.NotSame(nearest, GiftPlaces.Lay(ADObject.Capacity));
    }

    /// <summary>
    /// The screen holds one offer at a time, so the routine's button must replace the price offer.
    /// It still shows after 14 seconds and is gone after 16.
    /// </summary>
    [Fact]
    public void The_offer_of_quicker_meals_takes_the_place_of_another_and_leaves_by_itself()
    {
        OpenForOffers();
        HudOffers offers = GameFeatures.Get<HudOffers>();
        offers.Offer(BoostKind.PlayerPriceUp);
        Game.StartRoutine(offers.FoodEatSpeedBoostADUICheck());
        GameLoop.RunSeconds(14);
        Assert.Equal("FoodEatSpeedBoostADButton", Assert.Single(Scenes.FindAll<BoostOfferButton>()).Object.Name);

        GameLoop.RunSeconds(2);
        Assert.Empty(Scenes.FindAll<BoostOfferButton>());
    }

    /// <summary>
    /// The reward is called once before the cook stands on a gift, which must give nothing, and
    /// twice while he does, which must give it once.
    /// </summary>
    [Theory]
    [InlineData(ADObject.Money, true)]
    [InlineData(ADObject.Money, false)]
    [InlineData(ADObject.MoveSpeed, true)]
    [InlineData(ADObject.Capacity, false)]
    public void A_gift_may_be_had_without_a_video_but_only_once_and_only_by_who_stands_on_it(ADObject kind, bool isForJewels)
    {
        Open();
        UIManager screen = Singletons.uiManager;
        Action take = (kind, isForJewels) switch
        {
            (ADObject.Money, true) => screen.MoneyBoostJewel,
            (ADObject.Money, false) => screen.MoneyBoostADNoAds,
            (ADObject.MoveSpeed, _) => screen.PlayerMoveSpeedBoostJewel,
            _ => screen.PlayerCapacityBoostADNoAds,
        };
        take();
        Assert.Equal((0, 0, 0), Given());

        BoostArea gift = StandOn(kind);
        take();
        take();
        Assert.Equal(kind switch { ADObject.Money => (1, 0, 0), ADObject.MoveSpeed => (0, 1, 0), _ => (0, 0, 1) }, Given());
        RunUntil(() => !gift.IsShown && Windows.Shown.Count == 0);

        // Counts what was given as money, speed and capacity. The timers are divided by one
        // boost's length and rounded up, so a boost that has just begun to run down still counts
        // as 1, and a second one on top would count as 2. A money place counts as soon as it or
        // the purse holds anything.
        static (long, long, long) Given() => (
            GiftPlaces.Of(ADObject.Money).Cast<MoneyBoostArea>().Count(static money => money.moneyArea.MoneyCountForData + Game.Money > 0),
            (long)MathF.Ceiling(Game.PlayerMoveSpeedBoost.Current.Timer / Game.BoostTime),
            (long)MathF.Ceiling(Game.PlayerCapacityBoost.Current.Timer / Game.BoostTime));
    }

    /// <summary>
    /// No frame passes between taking a boost and checking it, so its timer must equal the full
    /// length exactly and its button must be gone at once.
    /// </summary>
    [Fact]
    public void The_offers_of_the_screen_may_be_had_without_a_video_and_go_with_that()
    {
        Open();
        UIManager screen = Singletons.uiManager;
        foreach ((BoostKind kind, Action take) in new (BoostKind, Action)[]
        {
            (BoostKind.WorkerCapacity, screen.WorkerCapacityBoostADNoAds), (BoostKind.WorkerMoveSpeed, screen.WorkerMoveSpeedBoostADNoAds),
            (BoostKind.PlayerPriceUp, screen.PlayerPriceUpBoostADNoAds), (BoostKind.FoodEatSpeed, screen.FoodEatSpeedBoostADNoAds),
        })
        {
            GameFeatures.Get<HudOffers>().Offer(kind);
            take();
            Assert.Equal((Game.UIBoostTime, 0), (kind.Current.Timer, Scenes.FindAll<BoostOfferButton>().Count));
        }

        Windows.Open<VideoRideView>();
        screen.SegwayADExperienceNoAds();
        Assert.Equal((Game.BoostTime, true), (Game.Segway.Trial.Timer, Cook.onSegway));
        RunUntil(static () => Windows.Shown.Count == 0);
    }

    /// <summary>
    /// The gift's two seconds run down only while nobody stands on it. It outlasts four seconds
    /// under the cook, still lies there one second after he leaves, and is gone after 2.1.
    /// </summary>
    [Fact]
    public void A_gift_waits_for_who_stands_on_it_and_not_for_who_has_left()
    {
        Open();
        // Noted before StandOn moves the cook, to have a spot off the gift to send him back to.
        Vector3 beside = Cook.Object.Position;
        GiftPlaces.Of(ADObject.Capacity).ToList().ForEach(static place => place.remainTime = 2);
        BoostArea gift = StandOn(ADObject.Capacity);
        GameLoop.RunSeconds(4);
        Assert.True(gift.IsShown);

        Cook.ThisAgent.Warp(beside);
        GameLoop.RunSeconds(1);
        Assert.Equal((true, null), (gift.IsShown, Windows.Top));
        GameLoop.RunSeconds(1.1f);
        Assert.False(gift.IsShown);
    }

    /// <summary>
    /// Puts a note on the money places of the first group one after another. Before each note at
    /// least the current place is free, so laying a gift must work; once all of them hold one, the
    /// result is null, and places outside the group do not fill in.
    /// </summary>
    [Fact]
    public void Money_is_not_offered_on_an_old_heap_nor_behind_the_wall_of_the_second_hall()
    {
        Open();
        foreach (MoneyBoostArea gift in Game.CurStage.moneyADBoostAreas[0].boostArea)
        {
            Assert.NotNull(GiftPlaces.Lay(ADObject.Money));
            gift.moneyArea.AddMoneyCount(1);
        }

        Assert.Null(GiftPlaces.Lay(ADObject.Money));
    }

    /// <summary>
    /// Gifts of different kinds share parents on the floor, so a speed gift can occupy a place for
    /// money. Only the speed gifts on money places are switched on, which leaves no money place
    /// free.
    /// </summary>
    [Fact]
    public void Money_finds_a_place_even_when_boosts_lie_on_all_of_them()
    {
        Open();
        SceneObject[] places = [.. Game.CurStage.moneyADBoostAreas[0].boostArea.Select(static gift => gift.Object.Parent!)];
        foreach (BoostArea boost in GiftPlaces.Of(ADObject.MoveSpeed))
            boost.Object.Active = places.Contains(boost.Object.Parent);

        BoostArea money = GiftPlaces.Lay(ADObject.Money)!;
        // Lying returns a gift only if exactly one speed gift is still shown, so the others on
        // these places must have been hidden by now.
        Assert.NotSame(money.Object.Parent, Lying(ADObject.MoveSpeed)!.Object.Parent);
    }

    /// <summary>
    /// Four jewels become one and the money stays untouched. Two upgrades are granted so that a
    /// next one remains, and the pad must then show its money cost again.
    /// </summary>
    [Fact]
    public void An_offered_upgrade_takes_three_jewels_and_no_money_and_the_next_one_asks_for_money_again()
    {
        Open();
        (Game.Money, Game.Jewel) = (100_000, 4);
        GradeArea pad = GrantUpgrade(count: 2);
        Assert.Same(pad, UpgradeOffer.Dearest());
        pad.ChangeADArea();
        StandAt(pad);
        RunUntil(() => pad.Station.grade == 1);
        Assert.Equal((100_000, 1, false, true), (Game.Money, Game.Jewel, pad.IsPaidByVideo, pad.costObject.Active));
    }

    /// <summary>
    /// Both cases spend the three jewels, but only the station clears the "GetTutorialJewel" mark;
    /// after a table upgrade it is still set.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_first_jewels_count_as_used_at_a_station_but_not_at_a_table(bool isTable)
    {
        Open();
        Game.Jewel = 3;
        Preferences.SetBool("GetTutorialJewel", true);
        TableArea table = Game.ZoneTableAreas[0][0];
        // Set before GrantUpgrade, whose two frames then pass for the table as well.
        table.upgradeCount = 1;
        GradeArea pad = GrantUpgrade();
        pad = isTable ? table.tableUpgradeArea : pad;
        pad.ChangeADArea();
        StandAt(pad);
        RunUntil(() => pad.Station.grade == 1);

        Assert.Equal((0, isTable), (Game.Jewel, Preferences.GetBool("GetTutorialJewel")));
    }

    /// <summary>
    /// A player without any offers in his habits has the exact price in money and enough jewels,
    /// and the pad turns into an offer while he plays. After 14 seconds neither the grade nor the
    /// jewels may have changed.
    /// </summary>
    [Fact]
    public void The_plain_player_on_his_way_to_a_pad_does_not_fall_for_its_offer()
    {
        OpenForOffers();
        GradeArea pad = GrantUpgrade();
        (Game.Money, Game.Jewel) = (pad.MoneyOwed, 4);
        Common.Helper.CheckPlayTime(0.5f, pad.ChangeADArea);
        var player = new PlainPlayer(Habits.Plain with { Offers = [] });
        for (int frame = 0; frame < 14 * Clock.FramesPerSecond; frame++)
        {
            // The player acts before each frame, so that frame already carries out his move.
            player.Play();
            GameLoop.RunFrame();
        }

        Assert.Equal((0, 4), (pad.Station.grade, Game.Jewel));
    }

    /// <summary>
    /// No place shows until the routine runs, and then exactly one does. Agreeing gives three
    /// jewels, and asking for the reward a second time by hand must add nothing.
    /// </summary>
    [Fact]
    public void Data_sharing_lies_still_until_it_is_started_and_thanks_only_once()
    {
        OpenForOffers();
        Assert.DoesNotContain(DataSharing.Places, static place => place.IsShown);
        Routine check = Game.StartRoutine(DataSharing.BrightDataAreaCheck(_isFirst: true));
        RunFrames(2);
        StandAt(DataSharing.Places.Single(static place => place.IsShown));
        RunUntil(Windows.IsOpen<DataSharingView>);
        ByName.Find("AgreeButton")!.Click();
        RunFrames(2);
        DataSharing.GetBrightDataReward(Windows.Object);
        Assert.Equal((3, 1, true), (Game.Jewel, Game.BrightdataCheckCount, check.IsDone));
    }

    /// <summary>
    /// Starts at two invitations, so the one that runs out here is the third. The count stays at 3
    /// on the same day and returns to 0 only after the calendar has moved on.
    /// </summary>
    [Fact]
    public void Data_sharing_invites_three_times_a_day()
    {
        OpenForOffers();
        Game.BrightdataCheckCount = 2;
        Array.ForEach(DataSharing.Places, static place => place.remainTime = 1);
        Routine check = Game.StartRoutine(DataSharing.BrightDataAreaCheck(_isFirst: true));
        RunUntil(() => check.IsDone);
        // The count is read without a frame in between, so the routine must do its work in the
        // step that StartRoutine runs at once.
        Game.StartRoutine(DataSharing.BrightDataNextDayPopupRoutine());
        Assert.Equal(3, Game.BrightdataCheckCount);

        Calendar.Skip(TimeSpan.FromDays(1));
        Game.StartRoutine(DataSharing.BrightDataNextDayPopupRoutine());
        Assert.Equal(0, Game.BrightdataCheckCount);
    }
}
