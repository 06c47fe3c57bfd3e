/*
 * Plays the event restaurant, called the island here, through its weeks: opening, closing, being
 * wiped for a new run, and paying its quests. The tests start a game on a save folder of their
 * own, move between restaurants with GoTo, and pass time with Calendar.Skip or a restart. After a
 * skip they run some frames where the game has to notice the new date. The island has its own
 * purse, while quest rewards go to the main one. A wipe waits until the player is elsewhere, so
 * where he stands when time passes decides the outcome.
 */
using Brisolo.Tests.Save;
using Brisolo.Tests.Scripting;
using Brisolo.Tests.Shop;
using static Brisolo.Tests.Restaurant;
using static Vantrel.Statics.EQuestConditionType;

namespace Brisolo.Tests.Events;

/// <summary>The event's restaurant: its weeks, its quests, and what is different there.</summary>
public sealed class IslandTests : IDisposable
{
    const int Island = StageManager.EVENT_STAGE_START_ID;
    /// <summary>
    /// The id of the outfit that the island's last quest gives.
    /// </summary>
    const int Prize = 16;

    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    static UIManager Ui => Singletons.uiManager;

    static EventStageQuestManager Quests => GameFeatures.Get<EventStageQuestManager>();

    static SceneObject EventButton => Ui.Places.Right.Find("EventStageButton")!;

    public void Dispose() => folder.Dispose();

    /// <summary>
    /// A run lasts seven days and the next can start after fourteen. Day 6 leaves 7 - 6 = 1 day,
    /// and day 8 gives -1. Day 15 opens a new run, which counts a full 7 days from then. Day 22
    /// falls in a closed week and gives 7 - 22 = -15, with the old state kept. A clock set back one
    /// day gives 8 days left, but two days start the run anew. With the outfit owned no new run
    /// opens on day 15, though the old state is wiped.
    /// </summary>
    [Theory]
    [InlineData(6, false, true, false, 1)]
    [InlineData(8, false, false, false, -1)]
    [InlineData(15, false, true, true, 7)]
    [InlineData(22, false, false, false, -15)]
    [InlineData(-1, false, true, false, 8)]
    [InlineData(-2, false, true, true, 7)]
    [InlineData(15, true, false, true, -8)]
    public void It_is_open_every_other_week_and_each_run_starts_from_nothing(int days, bool hasPrize, bool isOpen, bool isWiped, int daysLeft)
    {
        Open();
        Game.ActiveEventStageButton(isLoadReward: false);
        GoTo(Island);
        Build(3);
        Game.PlayerTotalMaxCountLevel = 2;
        // Set after building, so that the cost of building cannot change the 77. The claim below
        // does not either, as it pays into the main purse.
        Game.Money = 77;
        EventStageQuestEventTrigger.EventOccurred(QCN_E_SELL_1, 9999);
        Quests.Claim(Quests.Quests[0]);
        if (hasPrize)
            Singletons.skinManager.Unlock(Prize, isNeedSave: true);
        // The player has to be off the island before the days pass, since it is not wiped under
        // him.
        GoTo(0);

        Calendar.Skip(TimeSpan.FromDays(days));
        RunFrames(2);

        Assert.Equal(isOpen, EventButton.Active);
        // The tolerance of 0.01 days is about 14 minutes, enough for the time the test itself
        // takes.
        Assert.Equal(daysLeft, Game.GetRemainOpendEventStageTime(Island).TotalDays, 0.01);
        Assert.Equal(isWiped ? EQuestState.Running : EQuestState.Rewarded, Quests.Quests[0].State);
        GoTo(Island);
        Assert.Equal(isWiped ? (0, 0, 0) : (77, 2, 1), (Game.Money, Game.PlayerTotalMaxCountLevel, Game.TotalActiveTableCount));
        Assert.Equal(isWiped ? 45 : 135, Camera.Main!.Object.Angles.Y, 0.1);
    }

    /// <summary>
    /// The wipe that is due on day 15 is put off while the player stays, and takes place when he
    /// leaves: his 77 is there until then and the purse is 0 after it.
    /// </summary>
    [Fact]
    public void Nothing_is_wiped_under_a_player_who_stays_on_and_he_is_asked_before_he_leaves_for_good()
    {
        Open();
        Game.ActiveEventStageButton(isLoadReward: false);
        GoTo(Island);
        Game.Money = 77;

        Calendar.Skip(TimeSpan.FromDays(15));
        RunFrames(2);
        Assert.Equal(77, Game.Money);

        Press("EventStageExitButton");
        RunFrames(2);
        Assert.Equal(Island, Game.StageId);
        Press("LeaveButton");
        RunUntil(() => Game.StageId == 0);
        Assert.Equal(0, Game.EventMoney);
    }

    [Theory]
    [InlineData("EventStageExitButton", 0)]
    [InlineData("GoButton", 1)]
    public void Every_way_out_of_an_island_that_is_over_says_the_same_first(string wayOut, int leadsTo)
    {
        Open();
        GoTo(1);
        // A waiting phone order in restaurant 1 gives a second way off the island, through the
        // button that goes to that order.
        if (leadsTo == 1)
            CallRider();
        // The exit leads back to the restaurant the player came from, so going through 0 makes
        // that its goal.
        GoTo(0);
        GoTo(Island);
        Calendar.Skip(TimeSpan.FromDays(8));
        RunFrames(2);

        Keys.Tap(Key.Escape);
        // The texts shown on the Escape key serve as the pattern that the other ways out must
        // match. Staying closes the window, so the next one is shown afresh.
        string[] onLeavingTheGame = Shopper.TextsOn("EventIsOver");
        Press("StayButton");
        if (leadsTo == 1)
            Press("PhoneOrderButton");
        Press(wayOut);
        RunFrames(2);
        Assert.Equal((Island, 2), (Game.StageId, onLeavingTheGame.Length));
        Assert.Equal(onLeavingTheGame, Shopper.TextsOn("EventIsOver"));

        Press("LeaveButton");
        RunUntil(() => Game.StageId == leadsTo);
    }

    /// <summary>
    /// Day 8 is just after the end, and on day 15 a new run begins, so the rewards must be handed
    /// out before the quests are wiped. Both are tried with the game running and after a restart.
    /// </summary>
    [Theory]
    [InlineData(Island, 8, false)]
    [InlineData(0, 8, false)]
    [InlineData(0, 15, false)]
    [InlineData(Island, 8, true)]
    [InlineData(0, 15, true)]
    public void What_was_won_there_and_never_fetched_is_given_when_the_week_is_over(int whereabouts, int days, bool isAway)
    {
        Begin(folder.Path);
        Game.SkipTutorialsCheat();
        // Visiting restaurant 1 and coming back is what opens the events.
        GoTo(1);
        GoTo(0);
        GoTo(Island);
        EventStageQuestInst[] won = [Quests.Quests[0], Quests.Quests.Find(static quest => quest.IsForSkin)!];
        foreach (EventStageQuestInst quest in won)
            EventStageQuestEventTrigger.EventOccurred(quest.Row.QuestConditionTypeEnum, quest.Row.target_value);
        if (whereabouts != Island)
            GoTo(whereabouts);
        // Taken before time moves, because a new run may reset the quests.
        long before = Game.Wallet.GetMoney(Game.MaxMoneyIndex), reward = won[0].RewardValue;
        RunFrames(1);
        // Reaching the target alone pays nothing; until the week is over the player has to claim.
        Assert.False(Singletons.skinManager.HasSkin(Prize));

        Game.SaveInstanceData();
        // ComeBack counts in hours, hence the factor of 24.
        if (isAway)
            Shopper.ComeBack(folder.Path, days * 24);
        else
            Calendar.Skip(TimeSpan.FromDays(days));
        RunFrames(2);

        Assert.True(Singletons.skinManager.HasSkin(Prize));
        Assert.Equal(before + reward, Game.Wallet.GetMoney(Game.MaxMoneyIndex));
        RunUntil(static () => Ui.Windows.IsOpen<GetRewardPopup>());
    }

    /// <summary>
    /// Before restaurant 1 has been visited, restaurant 0 shows no event button. Once it is shown
    /// there, it has to survive a restart.
    /// </summary>
    [Fact]
    public void Its_button_is_still_there_after_a_restart_in_a_restaurant_that_has_not_opened_events_itself()
    {
        Begin(folder.Path);
        Assert.False(EventButton.Active);
        GoTo(1);
        GoTo(0);
        Assert.True(EventButton.Active);

        Shopper.ComeBack(folder.Path, hours: 1);
        Assert.Equal((0, true), (Game.StageId, EventButton.Active));
    }

    [Fact]
    public void The_buttons_lead_there_and_back_and_both_restaurants_keep_what_is_theirs()
    {
        // The script builds up restaurant 1, enters the island through its buttons and waits for
        // an empty purse there before playing on, which shows that the money of restaurant 1 did
        // not come along.
        Script.Run("""
            until loading = false
            cheat StageChangeCheat 1
            until loading = false
            cheat BuildAllCheat 6
            cheat PlayMoneyCheat
            press EventStageButton
            wait 1
            press EnterEventButton
            until stage = 1000
            until loading = false
            until money = 0 0
            autoplay 100
            settle
            """);
        (long home, long there, string left) = (Game.GetMoney(1), Game.Money, LastSave.Record(1));
        Assert.True(home > there && Game.TotalActiveTableCount > 0);

        Press("EventStageExitButton");
        RunUntil(() => Game.StageId == 1);
        // The saved record of restaurant 1 must be the same text as before, so nothing done on the
        // island may leak into it.
        Assert.Equal((home, there, left), (Game.Money, Game.EventMoney, LastSave.Record(1)));
        Assert.Equal(45, Balloons.FacingCamera.Y);

        string island = LastSave.Record(Island);
        // The stage id changes before loading has ended, so the way back waits for the end of
        // loading too.
        RunUntil(() => !Game.isLoading);
        Game.StageChange(Island);
        RunUntil(() => Game.StageId == Island);
        Assert.Equal((there, island), (Game.Money, LastSave.Record(Island)));
        // The island's camera is turned to 135 degrees, not the 45 of the others, and the signs in
        // the world have to face it.
        Assert.All(Scenes.FindAll<Canvas>().Where(canvas => canvas.IsWorldSpace), canvas => Assert.Equal(135, canvas.Object.Angles.Y, 0.1));
    }

    [Fact]
    public void A_quest_pays_once_into_the_main_purse_and_a_restart_knows_it()
    {
        Begin(folder.Path);
        GoTo(Island);
        Game.EventDoor.OpenEventStageUI();
        SceneObject redDot = EventButton.Find("RedDot")!;
        EventStageQuestInst quest = Quests.Quests[0];
        EventStageQuestEventTrigger.EventOccurred(QCN_E_SELL_2, 5);
        EventStageQuestEventTrigger.EventOccurred(QCN_E_SELL_1, quest.Row.target_value - 1);
        // One sale is still missing, so this claim must do nothing and the red dot stays off.
        Quests.Claim(quest);
        Assert.False(redDot.Active);
        EventStageQuestEventTrigger.EventOccurred(QCN_E_SELL_1, 1);
        Assert.True(redDot.Active);

        Publisher.Phone phone = Publisher.Phone.Connect();
        Rv.GameTest.isSkipPlaqueAd = false;
        Quests.Claim(quest);
        Quests.Claim(quest);
        // The second claim is stopped before it gets as far as the ad, so the phone is asked once.
        Assert.Single(phone.Calls, """isAdReady["sign_game"]""");
        Assert.False(redDot.Active);
        long reward = quest.RewardValue;
        RunFrames(1);
        // Writes the save out, since the next Begin reads it from the folder.
        Storage.Flush();

        Begin(folder.Path);
        Quests.Claim(Quests.Quests[0]);
        // The claim after the restart adds nothing: the main purse holds one reward, the island's
        // purse is empty, and the 5 sales of the second quest are still counted.
        Assert.Equal((0, reward, 0, 5), (Game.StageId, Game.Money, Game.EventMoney, Quests.Quests[1].Count));
    }

    [Fact]
    public void Each_dish_that_is_sold_there_counts_for_its_own_quest()
    {
        EnterStage(Island);
        var order = new Order();
        order.LoadPlaceOrderData(new() { [EFoodType.Type1] = 2, [EFoodType.Type2] = 3, [EFoodType.Type3] = 4 }, zone: 0);
        // Works on a copy of what is missing, so that Deliver can change the order during the
        // loop.
        foreach ((ItemType dish, int count) in order.Missing.ToArray())
        {
            for (int served = 0; served < count; served++)
                order.Deliver(dish, ECustomerType.Normal);
        }

        Assert.Equal([2, 3, 4], new[] { QCN_E_SELL_1, QCN_E_SELL_2, QCN_E_SELL_3 }
            .Select(static kind => Quests.Quests.Single(quest => quest.Row.QuestConditionTypeEnum == kind).Count));
    }

    /// <summary>
    /// Owning outfit 16 marks the last quest as paid without a claim, while its neighbour 17 leaves
    /// it running.
    /// </summary>
    [Theory]
    [InlineData(16, EQuestState.Rewarded)]
    [InlineData(17, EQuestState.Running)]
    public void Only_the_outfit_itself_makes_its_quest_paid(int owned, EQuestState state)
    {
        Open();
        Singletons.skinManager.Unlock(owned, isNeedSave: true);
        Assert.Equal(state, Quests.Quests[^1].State);
    }

    [Fact]
    public void Building_it_up_wins_the_outfit_and_lets_counter_and_package_table_grow()
    {
        Script.Run("until loading = false\ncheat StageChangeCheat 1000\nuntil loading = false\ncheat BuildAllCheat\nautoplay 25");

        Assert.True(Singletons.skinManager.HasSkin(Prize));
        Assert.True(Preferences.GetBool("Stage_1000_Clear"));
        Assert.Equal(["PlayerTotalUpgradeButton"], Singletons.uiManager.Places.Left.Children
            .Where(static button => button.Active && button.Name.EndsWith("UpgradeButton", StringComparison.Ordinal))
            .Select(static button => button.Name));
        Assert.Equal(StarLevelHelper.GetNeedExp(Island, StarLevelHelper.GetMaxStarLevel(Island) - 1), Game.GetInstanceData(Island)!.stageStarExp);
        Assert.Equal(EQuestState.Rewarded, Quests.Quests.Single(quest => quest.Row.QuestConditionTypeEnum == QCN_E_CREATE_TABLE).State);
        // Leaving and coming back builds the stations again from the saved state, so their steps
        // are checked as a returning player sees them.
        GoTo(0);
        GoTo(Island);
        Assert.Equal([2, 2], Scenes.FindAll<AppearanceChanger>().Select(station => station.Step));
        Counter counter = Scenes.Find<Counter>()!;
        // The drop point lies on the floor, so the height of the stack is taken out before the
        // distance is measured.
        Assert.All(counter.GetFoodList.Values, stack =>
            Assert.InRange(Vector3.Distance(counter.DropPoint(stack), stack.Place.Position with { Y = 0 }), 0, 1));
    }

    [Theory]
    [InlineData("AB_DRAW=0")]
    [InlineData("AB_DRAW=1")]
    [InlineData("AB_DRAW=2")]
    public void Its_workers_are_hired_and_trained_whatever_staff_the_other_restaurants_have(string staff)
    {
        Open(staff);
        GoTo(Island);
        Build(4);
        GameLoop.RunSeconds(6);
        Game.Money = 100_000;
        Press("PlayerTotalUpgradeButton", "WorkersTab", "UpgradeWorkerEmployButton");
        Worker worker = Assert.Single(Scenes.FindAll<Worker>());
        (float speed, int capacity, long money) = (worker.MoveSpeed, worker.MaxCount, Game.Money);
        // The two buttons below buy the first step of the first two worker skills, so the purse
        // must fall by exactly these two prices.
        long price = SkillTable.Workers.Take(2).Sum(skill => (long)skill.Ladder(Zone.Zone_1).PriceAt(0).Amount);

        Press("UpgradeWorkerSpeedButton", "UpgradeWorkerCapacityButton");

        Assert.True(worker.MoveSpeed > speed && worker.MaxCount > capacity);
        Assert.Equal(money - price, Game.Money);
    }

    /// <summary>
    /// Leaves a phone order waiting in the current restaurant. The last wait lets windows go, so
    /// that the test can move on with a free screen.
    /// </summary>
    static void CallRider()
    {
        PhoneOrderManager.IsFirstAppear(OrderCustomerType.DeliveryCustomer);
        Build(4);
        Game.PhoneOrderCheat(0);
        RunUntil(static () => Singletons.phoneOrderManager.Waiting != null, seconds: 60);
        RunUntil(static () => WindowStack.IsScreenFree, seconds: 20);
    }

    /// <summary>
    /// Fails at once if the change is refused, and returns when the restaurant is loaded, so
    /// callers can act on it straight away.
    /// </summary>
    static void GoTo(int stageId)
    {
        Assert.True(Game.StageChange(stageId));
        RunUntil(() => !Game.isLoading);
    }

    /// <summary>
    /// Building runs as a routine over many frames; waiting for its end lets callers count on the
    /// result.
    /// </summary>
    static void Build(int count)
    {
        Routine building = Game.BuildAllCheat(count);
        RunUntil(() => building.IsDone, seconds: 60);
    }

    /// <summary>
    /// The red dot is on when the event opens with its reward flag, and goes out once the
    /// invitation has been shown.
    /// </summary>
    [Fact]
    public void A_running_event_can_invite_the_player_who_then_knows_of_it()
    {
        Open();
        Game.ActiveEventStageButton(isLoadReward: true);
        Assert.True(EventButton.Find("RedDot")!.Active);

        EventDoor.ActiveEventStagePopup();
        RunUntil(() => Singletons.uiManager.Windows.Top is EventPopupView { StageId: Island });
        Assert.False(EventButton.Find("RedDot")!.Active);
    }

    /// <summary>
    /// Nothing is built here, so the 100 percent can come only from the closing reward flag.
    /// </summary>
    [Fact]
    public void An_event_whose_closing_reward_is_won_counts_as_finished_whatever_is_left_to_build()
    {
        Restaurant.EnterStage(StageManager.EVENT_STAGE_START_ID);
        Game.CurInstanceData!.isRewardNewStage = true;
        Game.StageProgressCheck();

        Assert.Equal((100, true), (Game.CurInstanceData.stageProgress, Preferences.GetBool("Stage_1000_Clear")));
    }

    [Fact]
    public void An_invitation_does_not_wipe_the_island_under_a_player_who_has_stayed_for_weeks()
    {
        Open();
        Game.ActiveEventStageButton(isLoadReward: true);
        GoTo(Island);
        Game.Money = 77;
        Calendar.Skip(TimeSpan.FromDays(15));

        // No frame runs after the skip, so the invitation is the first to meet the new date and
        // must itself leave the purse alone.
        EventDoor.ActiveEventStagePopup();

        Assert.Equal(77, Game.Money);
    }

    /// <summary>
    /// Waits for each control to become pressable before pressing it, so a list of controls can
    /// lead through windows that open one after another.
    /// </summary>
    static void Press(params string[] controls)
    {
        foreach (string control in controls)
        {
            RunUntil(() => ByName.Pressable.Contains(control));
            Shopper.Press(control);
        }
    }
}
