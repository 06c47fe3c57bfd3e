/*
 * Follows an order by phone from the customer's arrival through the delivery of a hundred burgers
 * and more to the payment, the expiry or a journey to another restaurant. Call brings a customer
 * who waits with his order, and Serve has the cook bring him burgers; most tests start with one or
 * both. The state is shared through the singletons, mainly the phone manager with its timer,
 * record and reward. An inspector gathers faults on the way, and several tests end by asking it
 * for them.
 */
using Brisolo.Tests.Play;
using Brisolo.Tests.Stations;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Customers;

public sealed class PhoneOrderTests
{
    readonly List<ERollingQuestType> quests = [];
    readonly Inspector inspector;

    public PhoneOrderTests()
    {
        Open();
        RollingQuestEventTrigger.Occurred += (quest, _) => quests.Add(quest);
        inspector = Inspector.Hire();
    }

    static GameManager Game => Singletons.gameManager;

    static PhoneOrderManager Phone => Singletons.phoneOrderManager;

    static WindowStack Windows => Singletons.uiManager.Windows;

    /// <summary>
    /// The reward is one and a half times the price: 7 gives 10.5, rounded up to 11, and the video
    /// makes 55 of it. Multiplying first would give 52.5 and another result.
    /// </summary>
    [Theory]
    [InlineData(false, 11)]
    [InlineData(true, 55)]
    public void A_stored_value_of_seven_is_rounded_up_before_a_video_multiplies_it(bool isAdReward, long paid)
    {
        Call(OrderCustomerType.DeliveryCustomer);
        TempDataManager.Save(Phone.Record! with { FoodPrice = 7 });
        long before = Game.Money;

        Assert.True(Phone.TryGetReward(isAdReward));
        // The reward can be taken once; the second attempt is refused and adds no money.
        Assert.False(Phone.TryGetReward(isAdReward));
        Assert.Equal(paid, Game.Money - before);

        // The order's time has stopped: only the wait for the next one is counted.
        GameLoop.RunSeconds(10.5f);
        // Of the 300 seconds until the next order 289.5 are left, which Timer gives as 290.
        Assert.Equal(290, Phone.Timer);
    }

    [Theory]
    [InlineData(OrderCustomerType.DeliveryCustomer, ERollingQuestType.DELIVERY)]
    [InlineData(OrderCustomerType.TableCustomer, ERollingQuestType.STREAMER)]
    public void Who_has_got_his_hundred_burgers_pays_and_leaves_with_nothing_left_behind(OrderCustomerType kind, ERollingQuestType quest)
    {
        PhoneOrderCustomer guest = Call(kind);
        long before = Game.Money, worth = guest.FoodPrice * Game.MoneyUnit;
        Serve(guest);
        // The order is for 100 and one for each of the two tables. Serve brings 103, so one burger
        // stays in the cook's hands.
        Assert.Equal(102, guest.PhoneOrder.HoldItems[EFoodType.Type1]);
        Assert.Single(Cook.GetItems);

        Press("OrderGetButton");
        Assert.Equal(worth * 3 / 2, Game.Money - before);
        Assert.Equal([quest], quests);
        RunUntil(() => !guest.Object.Active, seconds: 90);
        Assert.Empty(Windows.Shown);
        Assert.Empty(inspector.Faults);
    }

    [Fact]
    public void For_a_tutorial_the_order_shows_only_after_a_visit_to_whoever_waits()
    {
        // Nobody waits yet, so this request lapses and must not open the window later, when a
        // customer has come.
        Singletons.uiManager.OpenPhoneOrderPopupUIForTutorial(isFocusUp: true);
        GameLoop.RunSeconds(1);
        Call(OrderCustomerType.DeliveryCustomer);
        Singletons.uiManager.OpenPhoneOrderPopupUIForTutorial(isFocusUp: false);
        GameLoop.RunSeconds(2);
        Assert.False(Windows.IsOpen<PhoneOrderPopupView>());

        // Now the camera goes to the customer first, and the window opens after that.
        Singletons.uiManager.OpenPhoneOrderPopupUIForTutorial(isFocusUp: true);
        RunUntil(static () => Singletons.followCamera.IsFocusing);
        RunUntil(Windows.IsOpen<PhoneOrderPopupView>);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_299_seconds_only_a_complete_order_is_paid_and_after_300_more_the_streamer_is_asked_for(bool isServed)
    {
        // Call has already used up some of the time, so the start is reckoned back from the timer:
        // if it shows 295, the order began 4 seconds ago.
        PhoneOrderCustomer rider = Call(OrderCustomerType.DeliveryCustomer);
        (double began, long before, long reward) = (Clock.Now - (299 - Phone.Timer), Game.Money, Phone.Reward);
        inspector.Object.Active = false;
        if (isServed)
            Serve(rider);
        RunUntil(() => !Phone.IsExistPhoneOrderAllStage, seconds: 305);
        Assert.InRange(Clock.Now - began, 298, 300);
        // A complete order is paid when its time is up, although nobody presses a button; an
        // incomplete one brings nothing.
        Assert.Equal(isServed ? reward : 0, Game.Money - before);

        // One second before the wait is over nobody has been sent for. After the rider it is the
        // streamer's turn.
        GameLoop.RunSeconds(299);
        Assert.Null(Phone.Customer);
        RunUntil(() => Phone.Customer is TableCustomer, seconds: 8);
    }

    [Theory]
    [InlineData(OrderCustomerType.DeliveryCustomer)]
    [InlineData(OrderCustomerType.TableCustomer)]
    public void Who_leaves_the_restaurant_finds_the_order_as_it_was_and_worth_as_much(OrderCustomerType kind)
    {
        PhoneOrderCustomer guest = Call(kind);
        Serve(guest, burgers: 30);
        (Vector3 place, long reward) = (guest.Object.Position, Phone.Reward);

        // Going to the same restaurant builds it anew, so the customer is gone and has to be
        // brought back from the record.
        StageSwitch.Swap(0);
        Assert.Null(Phone.Customer);
        Phone.Open(isLoadReward: true);
        GameLoop.RunSeconds(1);
        // Saving straight after the return must not alter the reward.
        Phone.Save();

        guest = Phone.Waiting!;
        // Of 102 burgers 30 have been handed over, so 72 are still wanted.
        Assert.Equal((30, 72), (guest.PhoneOrder.HoldItems[EFoodType.Type1], guest.PhoneOrder.OrderItems[EFoodType.Type1]));
        Assert.Equal((place, reward), (guest.Object.Position, Phone.Reward));
        // With a second left the order soon expires, and the customer who was brought back must
        // still find his way out.
        Phone.Timer = 1;
        RunUntil(() => !guest.Object.Active, seconds: 60);
        Assert.Empty(inspector.Faults);
    }

    [Theory]
    [InlineData(OrderCustomerType.DeliveryCustomer)]
    [InlineData(OrderCustomerType.TableCustomer)]
    public void From_another_restaurant_the_go_button_leads_back_to_the_waiting_order_and_cars_come_again(OrderCustomerType kind)
    {
        DriveThru.Build();
        Singletons.customerSpawner.SpawnStart();

        // A station comes back with its restaurant only if the goal that shows it is reached.
        foreach ((int row, StageFlow flow) in Game.CurStage.StageFlows.Index())
        {
            // In a row without this goal FindIndex gives -1, so goal + 1 is 0 and Max leaves the
            // row's progress as it is. A found goal only ever raises it.
            int goal = Array.FindIndex(flow.Progresses, static goal => goal.createObjects.Contains(DriveThru.Window.node.Object));
            Game.StageFlowIndex[row] = Math.Max(Game.StageFlowIndex[row], goal + 1);
        }

        Serve(Call(kind), burgers: 10);
        DriveThru.PullUp();
        DriveThru.Spawner.SpawnCar(CarType.Car02);

        Routine trip = Game.StageChangeCheat(1);
        RunUntil(() => trip.IsDone, seconds: 20);
        // Neither cars nor phone customers may travel along to the other restaurant.
        Assert.Empty(Scenes.FindAll<Car>());
        Assert.Empty(Scenes.FindAll<PhoneOrderCustomer>());

        RunUntil(() => WindowStack.IsScreenFree, seconds: 20);
        Press("PhoneOrderButton");
        RunUntil(Windows.IsOpen<PhoneOrderPopupView2>);
        Press("GoButton");

        // What the test has built brings a star level, which is settled on arrival.
        RunUntil(
            () =>
            {
                (Windows.Top as StarLevelUpView)?.Close();
                return Windows.IsOpen<PhoneOrderPopupView>();
            },
            seconds: 20);

        Assert.Equal((0, 10), (Game.StageId, Phone.Waiting!.PhoneOrder.HoldItems[EFoodType.Type1]));
        // A car with an open order at the window shows that traffic has started again after the
        // return.
        RunUntil(() => DriveThru.Window.Line.Front is { HasAnyFoodOrder: true }, seconds: 20);
        Assert.Empty(inspector.Faults);
    }

    [Fact]
    public void The_button_takes_the_camera_to_the_customer_and_a_step_brings_it_back()
    {
        PhoneOrderCustomer rider = Call(OrderCustomerType.DeliveryCustomer);
        Press("PhoneOrderButton");
        RunUntil(Windows.IsOpen<PhoneOrderPopupView>);
        Assert.Equal(rider.Object, Singletons.followCamera.TargetTransform);
        // While the camera is away the ordinary buttons cannot be pressed; the step has to bring
        // them back as well.
        RunUntil(static () => !ByName.Pressable.Contains("SettingButton"));

        PushStick(1, 0, seconds: 0.1f);
        RunUntil(() => WindowStack.IsScreenFree && Singletons.followCamera.TargetTransform == Cook.Object);
        RunUntil(static () => ByName.Pressable.Contains("SettingButton"));
    }

    [Fact]
    public void The_first_rider_orders_only_after_his_scene()
    {
        // This test does without Call, which would mark the rider as known and so skip his scene.
        Phone.Open(isLoadReward: false);
        RunUntil(Windows.IsOpen<DirectionView>, seconds: 30);
        GameLoop.RunSeconds(5);
        Assert.False(Phone.IsExistPhoneOrderAllStage);

        bool isElsewhere = false;
        // A request for the camera made during the scene must not be carried out before the order
        // exists.
        Singletons.followCamera.Focus(new FocusInfo(Game.ZoneTables[0][0].Object) { FocusAction = () => isElsewhere = true });
        Press("PlayButton");
        RunUntil(() => Phone.IsExistPhoneOrderAtCurrentStage);
        Assert.False(isElsewhere);
        // The question itself marks the kind as seen, so false means that the scene has already
        // done so.
        Assert.False(PhoneOrderManager.IsFirstAppear(OrderCustomerType.DeliveryCustomer));
    }

    [Fact]
    public void Scenes_wait_their_turn_and_one_without_a_speaker_still_ends()
    {
        List<string> ended = [];
        DirectionManager.Play(() => ended.Add("agent"));
        // This scene has no speaker and is asked for while the first is still running, so it has
        // to wait.
        Singletons.directionManager.Play(DirectionCharacterType.Delivery, null, () => ended.Add("nobody"));
        RunUntil(() => Windows.Top is DirectionView { CloseButton.Object.ActiveInHierarchy: true }, seconds: 15);
        Assert.Empty(ended);
        Assert.InRange(Vector3.Distance(Scenes.Find<DirectionCharacter>()!.Object.Position, Cook.Object.Position), 0, 1.1f);

        // One press is enough for both: it ends the agent's scene, and the one without a speaker
        // ends by itself.
        Press("PlayButton");
        RunUntil(() => !Singletons.directionManager.IsDirecting);
        Assert.Equal(["agent", "nobody"], ended);
        RunUntil(() => Singletons.objectPoolManager.UsedCount(DirectionCharacterType.EstateAgent) == 0, seconds: 15);
    }

    [Fact]
    public void Jewels_stand_in_for_the_video_and_a_second_press_costs_and_brings_nothing()
    {
        // There are jewels for two payments, so a second press cannot fail merely for want of
        // them.
        Game.Jewel = 2 * GameManager.AD_JEWEL_USE_VALUE;
        Serve(Call(OrderCustomerType.DeliveryCustomer));
        (long money, long jewels, long reward) = (Game.Money, Game.Jewel, Phone.Reward);
        // The button is kept from before the first press, so the second click reaches it even if
        // its window has closed by then.
        Button button = ByName.Find("OrderJewelButton")!;

        ByName.Press("OrderJewelButton");
        button.Click();

        Assert.Equal((money + (5 * reward), jewels - 3), (Game.Money, Game.Jewel));
    }

    [Theory]
    [InlineData(2.5f)]
    [InlineData(0.02f)]
    public void A_video_for_five_times_the_reward_counts_although_it_began_in_the_last_moment(float secondsLeft)
    {
        Game.Jewel = 0;
        Serve(Call(OrderCustomerType.DeliveryCustomer));
        (long money, long reward) = (Game.Money, Phone.Reward);
        Phone.Timer = 4;
        // Timer gives whole seconds, so the moment it changes to 3 marks the exact time. From
        // there 0.5 or 2.98 seconds are run, which leaves 2.5 or 0.02.
        RunUntil(() => Phone.Timer == 3);
        GameLoop.RunSeconds(3 - secondsLeft);

        Press("OrderADButton");
        // The video outlasts the last 0.02 seconds, yet the fivefold reward must be paid.
        GameLoop.RunSeconds(Rv.VideoCard.Seconds + 1);

        Assert.Equal(5 * reward, Game.Money - money);
    }

    [Fact]
    public void The_streamer_waits_at_the_counter_until_a_whole_table_is_clean()
    {
        inspector.Object.Active = false;
        Table[] tables = [.. Game.ZoneTables[0].Where(static table => table.Object.ActiveInHierarchy)];
        Array.ForEach(tables, static table => table.SetGarbageCount(2));
        PhoneOrderManager.IsFirstAppear(OrderCustomerType.TableCustomer);
        Game.ZoneCounters[0][0].Line.Members.ToList().ForEach(static guest => guest.GoHome());
        // Call cannot be used here: it waits until the customer has his place, which he does not
        // get before a table is clean.
        Game.PhoneOrderCheat((int)OrderCustomerType.TableCustomer);
        RunUntil(static () => Singletons.orderBalloonManager.IsActiveNoSeatBalloon(0), seconds: 40);
        Assert.Null(Phone.Waiting);

        tables[1].SetGarbageCount(0);
        RunUntil(static () => Phone.Waiting != null, seconds: 20);
        // He must take the table that was cleaned, and the balloon about missing seats must go.
        Assert.Equal((tables[1], false), (Phone.Waiting!.TargetTable, Singletons.orderBalloonManager.IsActiveNoSeatBalloon(0)));
    }

    [Fact]
    public void Where_the_only_table_waits_for_its_second_guest_no_streamer_comes_to_block_the_line()
    {
        Game.ZoneTableAreas[0][1].InitPrice();
        Game.ZoneTables[0][0].chairs[0].isCustomer = true;
        inspector.Object.Active = false;
        // Call marks only the streamer as known, but it is the rider who comes, and his scene
        // would hold up the order.
        PhoneOrderManager.IsFirstAppear(OrderCustomerType.DeliveryCustomer);

        // The streamer is asked for, yet the rider comes, since he needs no table.
        Assert.IsType<DeliveryCustomer>(Call(OrderCustomerType.TableCustomer));
    }

    [Fact]
    public void The_cups_of_a_whole_feast_are_still_there_after_a_visit_elsewhere()
    {
        PhoneOrderCustomer streamer = Call(OrderCustomerType.TableCustomer);
        Table table = streamer.TargetTable!;
        // The journey builds the tables anew, so the table is remembered by its place in the list
        // and not as an object.
        int place = Game.ZoneTables[0].IndexOf(table);
        Serve(streamer);
        Press("OrderGetButton");
        // The cook is sent away from the table so that he does not clear it before the cups are
        // counted.
        Cook.PutAt(Game.StartOfStage);
        RunUntil(() => table.NeedsCleaning, seconds: 90);

        StageSwitch.Swap(1);
        StageSwitch.Swap(0);

        // Each of the 102 burgers eaten leaves a cup.
        Assert.Equal(102, Game.ZoneTables[0][place].cupCount);
    }

    [Fact]
    public void Who_steps_away_from_an_order_during_a_boost_on_prices_is_paid_the_boosted_price()
    {
        // Two burgers leave the order open, so the reward is still a promise and not yet paid.
        Serve(Call(OrderCustomerType.DeliveryCustomer), burgers: 2);
        long plain = Phone.Reward;
        Game.AllBoostsCheat();

        // Stepping away from the customer is what prices the order again; the boost alone is not
        // what is tested.
        Cook.PutAt(Game.StartOfStage);
        RunFrames(5);

        Assert.True(Phone.Reward > plain);
    }

    [Fact]
    public void An_order_that_runs_out_on_the_island_is_the_last_until_the_player_is_back()
    {
        Call(OrderCustomerType.DeliveryCustomer);
        StageSwitch.Swap(StageManager.EVENT_STAGE_START_ID);
        // 310 seconds are more than the 300 an order lasts, so it expires while the player is
        // away.
        GameLoop.RunSeconds(310);
        Assert.False(Phone.IsExistPhoneOrderAllStage);

        // The same time again would be enough for the next customer, but neither he nor a wish for
        // one may turn up.
        GameLoop.RunSeconds(310);

        Assert.Equal((null, null), (Phone.Customer, Singletons.customerSpawner.WantedByPhone));
    }

    /// <summary>
    /// The order is for 102, so 100 burgers leave it open and 103 complete it.
    /// </summary>
    [Theory]
    [InlineData(100, false)]
    [InlineData(103, true)]
    public void Only_the_window_of_a_complete_order_goes_with_the_cook_and_waits_for_him_after_a_journey(int burgers, bool isOffered)
    {
        Serve(Call(OrderCustomerType.DeliveryCustomer), burgers);
        // Beside the customer the window is open in both cases; only the cook's leaving tells them
        // apart.
        Assert.True(Windows.IsOpen<PhoneOrderPopupView>());

        Cook.PutAt(Game.StartOfStage);
        GameLoop.RunSeconds(1);
        Assert.Equal((isOffered, isOffered), (Windows.IsOpen<PhoneOrderPopupView>(), ByName.Pressable.Contains("OrderGetButton")));

        StageSwitch.Swap(1);
        StageSwitch.Swap(0);
        Phone.Open(isLoadReward: true);
        GameLoop.RunSeconds(1);
        // After the journey the cook is not with the customer, so the window can only be open
        // because the pay is due.
        Assert.Equal(isOffered, Windows.IsOpen<PhoneOrderPopupView>());
    }

    [Fact]
    public void The_pay_makes_way_for_what_the_cook_builds_meanwhile_and_is_offered_again()
    {
        Serve(Call(OrderCustomerType.DeliveryCustomer));
        Cook.PutAt(Game.StartOfStage);
        GameLoop.RunSeconds(1);

        BuildPad pad = Game.ZoneTableAreas[0][2];
        pad.Object.Active = true;
        pad.CreateForCheat();
        // The pad's construction takes the player's freedom for a while. The test waits for it to
        // begin and to end, otherwise the window could be seen as it was before.
        RunUntil(static () => !PlayerSpot.IsPlayerFree);
        RunUntil(static () => PlayerSpot.IsPlayerFree, seconds: 10);
        RunUntil(Windows.IsOpen<PhoneOrderPopupView>, seconds: 10);
    }

    [Fact]
    public void Leaving_the_restaurant_does_not_price_the_order_anew()
    {
        Call(OrderCustomerType.DeliveryCustomer);
        long promised = Phone.Reward;
        // The boost would raise a price that is reckoned again, so an equal reward proves that the
        // journey keeps the old one. Stepping away from the customer, by contrast, does raise it.
        Game.AllBoostsCheat();

        StageSwitch.Swap(1);

        Assert.Equal(promised, Phone.Reward);
    }

    /// <summary>Lets somebody come whom the player knows already, until he has ordered and the camera is back.</summary>
    internal static PhoneOrderCustomer Call(OrderCustomerType kind)
    {
        // Called only for its effect: asking marks the kind as seen, so no scene comes before the
        // order.
        PhoneOrderManager.IsFirstAppear(kind);
        // The line is emptied so that nobody stands before the customer. GoHome changes the list,
        // hence the copy.
        Game.ZoneCounters[0][0].Line.Members.ToList().ForEach(static guest => guest.GoHome());
        Game.PhoneOrderCheat((int)kind);
        RunUntil(() => Phone.Waiting != null, seconds: 40);
        // The two seconds let the camera return before the test goes on.
        GameLoop.RunSeconds(2);
        return Phone.Waiting!;
    }

    /// <summary>The cook stays beside him, with the window open.</summary>
    internal static void Serve(PhoneOrderCustomer guest, int burgers = 103)
    {
        // The cook stands one metre from the guest, on the side away from the table: with the
        // table at x = 4 and the guest at x = 5 he stands at x = 6. Without a table he stands one
        // metre towards negative x.
        Vector3 away = guest.TargetTable is { } table ? Vector3.Normalize(guest.Object.Position - table.Object.Position) : -Vector3.UnitX;
        Cook.ThisAgent.Warp(guest.Object.Position + away);
        // Burgers come two at a time: 103 make 51 pairs and a single one, after which the count is
        // -1 and the loop ends.
        for (; burgers > 0; burgers -= 2)
        {
            Carry(ItemType.Burger1, Math.Min(burgers, 2));
            // When the order is complete, nothing more is taken from the cook, so waiting for
            // empty hands alone would run out of time.
            RunUntil(() => Cook.GetItems.Count == 0 || Phone.IsCompleteOrderItems());
        }

        GameLoop.RunSeconds(0.5f);
    }

    static void Press(string control) => ByName.Find(control)!.Click();
}
