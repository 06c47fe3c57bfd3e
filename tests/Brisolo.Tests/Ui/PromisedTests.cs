/*
 * Presses buttons that promise money, jewels or something else and compares what arrives with what
 * the screen said. Both theories run over the keys of Offers; a row tells how to reach the button,
 * what must have happened before and how to count what is no currency. MeetPlayer brings up a
 * furnished restaurant with fixed purses, the row's Open shows the button, and Take reads the
 * promise, double-clicks and compares. The first theory then kills the game and starts it again
 * from the same SaveFolder; the second changes prices and purse while the button is in sight.
 */
using Brisolo.Roulette;
using Brisolo.Scripting;
using Brisolo.Shop;
using Brisolo.Tests.Customers;
using Brisolo.Tests.Save;
using Brisolo.Tests.Shop;
using Brisolo.Tests.TimeAway;
using Game.Delivery;
using Game.RollingOffer;
using Game.Staff;
using Game.StaffRoom;
using Vantrel.Statics;
using Zt;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Ui;

/// <summary>
/// Whatever a button promises comes, once, and is still there after a restart. What it promises is read from the screen.
/// Whoever adds a button with a price, a video or a present adds a row.
/// </summary>
public sealed class PromisedTests : IDisposable
{
    /// <summary>
    /// For so long after a start MeetPlayer closes the window on top, once a second.
    /// </summary>
    const int SecondsOfWelcome = 15;
    const float SecondsToOpen = 2;
    const float SecondsOfShow = 7;
    /// <summary>
    /// A shown number lacks what was cut off: 16,669 reads as 16.66K, which is 16,660, and 1% of
    /// that forgives up to 166.6.
    /// </summary>
    const double ShareCutOff = 0.01;        // of "16.66K"

    /// <summary>By the button's name, and what is different where it has several rows.</summary>
    static readonly Dictionary<string, Offer> Offers = new()
    {
        // The store
        ["TimeReward1GetButton"] = new(OpenStore),
        ["TimeRewardJewelButton"] = new(OpenStore) { Before = TimeReward, Card = NextTimeReward },
        ["TimeRewardVideoButton"] = new(OpenStore) { Before = TimeReward, Card = NextTimeReward, HasJewels = false },
        ["PremiumGiftVideoButton"] = new(OpenStore),
        ["GrowthGiftVideoButton"] = new(OpenStore),
        ["Jewels3VideoButton"] = new(OpenStore),
        ["Jewels10VideoButton"] = new(OpenStore),
        ["Jewels25VideoButton"] = new(OpenStore),

        // The rolling offer
        ["Box1GetButton"] = new(OpenBoxes) { Before = static () => Shopper.ReachRollingOffer() },
        ["Box3VideoButton"] = new(OpenBoxes) { Before = TakeFreeBoxes },

        // Wheel and courier
        ["RouletteGetButton"] = new(RouletteManager.ShowView) { Things = static () => RouletteManager.Instance.IsFree ? 0 : 1 },
        ["RouletteJewelButton"] = new(RouletteManager.ShowView) { Before = SpinOnce, Things = PaidSpins },
        ["RouletteVideoButton"] = new(RouletteManager.ShowView) { Before = SpinOnce, Things = PaidSpins },
        ["DeliveryVideoButton"] = new(DeliveryManager.DeliveryOpen)
        {
            Before = static () => DeliveryManager.Instance.StartTimer(),
            Card = NextHouse,
            Things = static () => DeliveryManager.Instance.StopsDone,
        },

        // Quests and pass
        ["RollingQuestClaimButton"] = new(FinishQuest),
        ["Quest1ClaimButton"] = new(FinishIslandQuest),
        ["Free1ClaimButton"] = new(OpenPass) { Before = static () => Game.CurInstanceData!.stageStarLevel = 1 },
        ["ManagerTrackVideoButton"] = new(OpenPass)
        {
            Things = static () => BattlePathManager.IsUnlocked(BattlePathManager.EBattlePathType.Manager) ? 1 : 0,
        },

        // The robot
        ["CleanerJewelButton"] = new(OpenRobot) { Things = static () => Game.CleanerSpeedLevel },
        ["CleanerADButton"] = new(OpenRobot) { Things = static () => Game.CleanerSpeedLevel },

        // Upgrades
        ["UpgradeCapacityButton"] = new(OpenUpgrades) { Things = static () => Game.PlayerMaxCountLevel },
        ["UpgradeCapacityADButton"] = new(OpenUpgrades) { Things = static () => Game.PlayerMaxCountLevel },
        ["UpgradeCapacityADButton for a video"] = new(OpenUpgrades) { Things = static () => Game.PlayerMaxCountLevel, HasJewels = false },
        ["FreeLookButton"] = Look(2),
        ["JewelLookButton"] = Look(3),
        ["VideoLookButton"] = Look(3),

        // The wardrobe
        ["FreeSkinGetButton"] = Outfit(9),
        ["Skin12PriceButton"] = Outfit(12),
        ["Skin12VideoButton"] = Outfit(12),
        ["Skin12JewelButton"] = Outfit(12),

        // Staff
        ["Staff1GetButton"] = Staff(unlocked: 0),
        ["Staff1PriceButton"] = Staff(unlocked: 1),
        ["Staff1VideoButton"] = Staff(unlocked: 1),
        ["Staff2PriceButton"] = Staff(unlocked: 1),
        ["Staff2VideoButton"] = Staff(unlocked: 1),
        ["OneDrawJewelButton"] = Draws(),

        // For whoever keeps playing, or comes back
        ["OnlineRewardGetButton"] = new(static () => Hud.OnlineRewardUIOpen()),
        ["OnlineRewardJewelButton"] = new(static () => Hud.OnlineRewardUIOpen()),
        ["OnlineRewardADButton"] = new(static () => Hud.OnlineRewardUIOpen()),
        ["OfflineRewardGetButton"] = new(StayAway),
        ["OfflineRewardJewelButton"] = new(StayAway),
        ["OfflineRewardADButton"] = new(StayAway),

        // Orders
        ["OrderGetButton"] = new(ServeRider),
        ["OrderJewelButton"] = new(ServeRider),
        ["OrderADButton"] = new(ServeRider) { HasJewels = false },
    };

    /// <summary>
    /// xUnit makes a new instance for each case, so no two rows share a save.
    /// </summary>
    readonly SaveFolder folder = new();

    public static TheoryData<string> Buttons => [.. Offers.Keys];

    static GameManager Game => Singletons.gameManager;

    static UIManager Hud => Singletons.uiManager;

    /// <summary>
    /// Found anew on each use, since a restart may replace the nodes.
    /// </summary>
    static Node Grill => Game.ZoneNodes[0].OfType<CoffeeMachineNode>().First();

    static ShownSum Purses => new(Game.Money, Game.Jewel);

    public void Dispose() => folder.Dispose();

    [Theory]
    [MemberData(nameof(Buttons))]
    public void Whatever_a_button_promises_comes_once_and_is_still_there_after_a_restart(string name)
    {
        Offer offer = Offers[name];
        // A key may carry a remark after a blank, which lets one button have two rows:
        // "UpgradeCapacityADButton for a video" presses UpgradeCapacityADButton.
        string button = name.Split(' ')[0];
        MeetPlayer(offer);

        // What is offered again is given again.
        for (int turn = 0; turn < 2; turn++)
        {
            offer.Open();
            GameLoop.RunSeconds(SecondsToOpen);
            // The first turn must find the button, as Take fails without it; in the second it may
            // be used up.
            if (turn == 0 || Shopper.Sees(button))
                Take(offer, button);
        }

        (ShownSum, long) owned = (Purses, offer.Count);
        folder.KillAndStart(offer.Switches);
        GameLoop.RunSeconds(SecondsToOpen);
        Assert.Equal(owned, (Purses, offer.Count));
    }

    /// <summary>What changes while the button can be seen changes its promise, too.</summary>
    [Theory]
    [MemberData(nameof(Buttons))]
    public void A_button_promises_what_comes_of_it_now_also_to_a_full_purse_and_when_a_doubling_ends(string name)
    {
        Offer offer = Offers[name];
        string button = name.Split(' ')[0];
        // A full purse may have no room for more money, so there the promise may be empty; the
        // other round keeps the 50,000 and looks at the doubling alone.
        foreach (bool isFull in new[] { true, false })
        {
            MeetPlayer(offer);
            // Doubled while the view opens, back to 1 while it is seen: a button that wrote its
            // promise only on opening would still show twice what comes.
            Game.PriceDouble = 2;
            offer.Open();
            GameLoop.RunSeconds(SecondsToOpen);
            Game.PriceDouble = 1;
            if (isFull)
                Game.Money = int.MaxValue;
            RunFrames(2);
            if (Shopper.Sees(button))
                Take(offer, button, mayBeNothing: isFull);
        }
    }

    /// <summary>He has played before: a start makes up for the stars of what was built for nothing.</summary>
    void MeetPlayer(Offer offer)
    {
        // Before runs ahead of the restart, so what it did has to come through the save.
        Begin(folder.Path, offer.Switches);
        Furnish();
        offer.Before();
        GameLoop.RunSeconds(2);
        folder.KillAndStart(offer.Switches);
        // Windows of welcome may follow one another, so the top one is closed each second and not
        // just once at the end.
        for (int second = 0; second < SecondsOfWelcome; second++)
        {
            GameLoop.RunSeconds(1);
            Hud.Windows.Top?.Close();
        }

        // The purses are set after the start and the welcome, so nothing paid there counts.
        Screen.Resize(1366, 768);
        (Game.Money, Game.Jewel) = (50_000, offer.HasJewels ? 60 : 0);
        Videos.Force(VideoOutcome.Watched);
    }

    static void Take(Offer offer, string name, bool mayBeNothing = false)
    {
        // Fails when no control of this name can be pressed, and also when there are two.
        SceneObject button = Assert.Single(Controls.Pressable(), control => control.Name == name);
        // Read before the click, which may change what the button says.
        ShownSum promised = PromiseOf(button, offer);
        Assert.True(promised != default || offer.Things != null || mayBeNothing, "It promises nothing.");

        // Money buys one step with each click: he has enough for one.
        if (promised.Money < 0)
            Game.Money = -(long)promised.Money;
        (ShownSum purses, long count) = (Purses, offer.Count);
        // With "1/3" on the button two videos are left, so two rounds follow. The purses were
        // noted after the price was put into them, so a purchase shows as a loss of that price.
        for (int videos = VideosLeft(name); videos > 0; videos--)
        {
            // The second click must bring nothing more; the comparisons below would show it.
            DoubleClick(button);
            GameLoop.RunSeconds(SecondsOfShow);
        }

        // The wheel tells only now what it is.
        if (promised is { Money: <= 0, Jewels: <= 0 } && Hud.Windows.Get<GetRewardPopup>() is { IsOpen: true } prize)
            promised += ShownSum.On(prize.Object);
        Hud.Windows.CloseAll();
        GameLoop.RunSeconds(1);
        ShownSum given = Purses - purses;
        // Jewels must match exactly, and Count must have risen by 1 where the row counts
        // something. A price is a negative promise and a negative gift, so it compares in the same
        // way.
        Assert.Equal((promised.Jewels, offer.Things == null ? 0 : 1), (given.Jewels, offer.Count - count));
        // With no money promised the tolerance is 0, and the money may not change at all.
        Assert.Equal(promised.Money, given.Money, tolerance: ShareCutOff * Math.Abs(promised.Money));

        // When all is told, the purses on the screen hide nothing any more.
        Assert.Equal(Purses, new(Game.Wallet.ToldMoney(Game.CurMoneyIndex), Game.Jewels.ToldJewel));
    }

    /// <summary>It stands on the button, or on the card after which the button is named.</summary>
    static ShownSum PromiseOf(SceneObject button, Offer offer)
    {
        ShownSum promised = ShownSum.OnButton(button);
        // A row's Card is added to what the button says: -5 jewels there and 300 money on the card
        // make 300 and -5. Without a Card, one is looked for only if the button shows no sum
        // itself.
        SceneObject? card = offer.Card?.Invoke() ?? (promised == default ? CardOf(button) : null);
        return card == null ? promised : promised + ShownSum.On(card);
    }

    /// <summary>
    /// Climbs until a parent's name begins the button's name: TimeReward1GetButton would stop at
    /// TimeReward1. Ends in null when none fits.
    /// </summary>
    static SceneObject? CardOf(SceneObject button)
    {
        SceneObject? card = button.Parent;
        while (card != null && !button.Name.StartsWith(card.Name, StringComparison.Ordinal))
            card = card.Parent;
        return card;
    }

    /// <summary>"1/3" on a button: the third video brings what it promises.</summary>
    static int VideosLeft(string button) =>
        Array.Find(Shopper.TextsOn(button), static text => text is [>= '0' and <= '9', '/', >= '0' and <= '9']) is { } count ? count[2] - count[0] : 1;

    static void DoubleClick(SceneObject button)
    {
        // Taken once, so the second click falls on the same place even if the button has moved or
        // something lies over it.
        Vector2 place = Controls.MiddleOf(button);
        foreach (bool isDown in new[] { true, false, true, false })
        {
            Input.FeedPointer(place, isDown);
            RunFrames(5);
        }
    }

    static void OpenStore() => Hud.OpenStore(isForceOpen: true);

    static void TimeReward() => TimeRewardHelper.TryGetReward();

    /// <summary>
    /// The names run one ahead of OrderIndex: index 1 lies on TimeReward2.
    /// </summary>
    static SceneObject NextTimeReward() => Hud.Object.FindDeep($"TimeReward{TimeRewardHelper.CurrentTimeRewardInfo!.OrderIndex + 1}")!;

    /// <summary>
    /// StopsDone serves as the index of the house to come: after two stops it is Children[2], the
    /// third.
    /// </summary>
    static SceneObject NextHouse() => Hud.Object.FindDeep("Houses")!.Children[DeliveryManager.Instance.StopsDone];

    static void OpenBoxes() => Hud.RollingOfferOpen(isForceOpen: true);

    static void TakeFreeBoxes()
    {
        Shopper.ReachRollingOffer();
        // Ends at the first box that is not free, where the video button is wanted.
        Shopper.TakeBoxesWhile(static () => RollingOfferManager.IsNextFree);
    }

    static void SpinOnce() => RouletteManager.Instance.Spin();

    /// <summary>
    /// Turns spins left into spins used, since Count has to rise: 2 left gives 1.
    /// </summary>
    static long PaidSpins() => 3 - RouletteManager.Instance.SpinsLeft;

    static void OpenPass() => Hud.Windows.Open<BattlePathView>();

    static void OpenRobot()
    {
        Hud.OpenCleanerButton(showButton: false);
        Hud.CleanerUIOpen();
    }

    static void OpenUpgrades() => Hud.PlayerUpgradeUIOpen();

    static void StayAway()
    {
        OfflineTests.StayAway(TimeSpan.FromHours(1));
        // The view is not opened from here, so it has to be waited for.
        RunUntil(Hud.Windows.IsOpen<OfflineRewardView>);
    }

    static void ServeRider() => PhoneOrderTests.Serve(PhoneOrderTests.Call(OrderCustomerType.DeliveryCustomer));

    static void FinishQuest()
    {
        Singletons.troubleManager.AppearTrouble(isLoadReward: true);
        RollingQuestManager.Play();
        RunFrames(3);
        // Reported for whatever kind the current quest asks, so Current has to be set by now.
        RollingQuestEventTrigger.EventOccurred(RollingQuestManager.Instance.Current!.Kind, 99);
    }

    static void FinishIslandQuest()
    {
        EventStageQuestEventTrigger.EventOccurred(EQuestConditionType.QCN_E_SELL_1, 9999);
        Hud.Windows.Open<EventPopupView>();
    }

    /// <summary>
    /// The cards run one ahead of Grill.Look: Look(3) clicks Look3Card and counts 1 once Grill.Look
    /// is 2.
    /// </summary>
    static Offer Look(int look) => new(() =>
    {
        if (Grill.grade > 0)
            return;
        Grill.upgradeArea!.CreateForCheat();
        RunUntil(static () => Hud.UpgradeObjectView.IsActiveAnyone(), seconds: 20);
        ByName.Find($"Look{look}Card")!.Click();
    })
    {
        Before = static () => Unlock(0),     // or a star level would come with the look
        Things = () => Grill.Look == look - 1 ? 1 : 0,
    };

    /// <summary>
    /// Things counts the unlocked ids whatever the id of the row, so an outfit too many would show
    /// as a rise of 2.
    /// </summary>
    static Offer Outfit(int id) => new(() =>
    {
        Hud.SkinShopOpenNoTransition(isForceOpen: true);
        ByName.Find($"Skin{id}Card")!.Click();
    })
    {
        Things = static () => Game.SkinUnlockId.Count,
    };

    /// <summary>
    /// An unlocked person counts 1 + Level, so hiring one at level 0 and raising one by a level
    /// both add 1.
    /// </summary>
    static Offer Staff(int unlocked) => new(static () => Hud.StaffUIOpenNoTransition(isForceOpen: true))
    {
        Before = () => Unlock(unlocked),
        Things = static () => StaffRoomManager.CurStageStaff.Sum(static person => person.IsUnlock ? 1 + person.Level : 0),
    };

    /// <summary>
    /// The switch is needed at the start and again after the kill, so it stands in Switches and not
    /// in Before.
    /// </summary>
    static Offer Draws() => new(static () => Hud.Windows.Open<DrawStoreView>())
    {
        Switches = ["AB_DRAW=1"],
        Before = static () => Unlock(0),
        Things = static () => StaffManager.GetTotalDrawCount(),
    };

    /// <summary>
    /// Open has to bear being called twice, as the first theory does so without a restart in
    /// between.
    /// </summary>
    sealed record Offer(Action Open)
    {
        /// <summary>What has happened before the player comes.</summary>
        public Action Before { get; init; } = static () => { };

        /// <summary>Where the promise stands too, if the button isn't named after it.</summary>
        public Func<SceneObject>? Card { get; init; }

        /// <summary>
        /// Decides between 60 jewels and 0, for buttons that should be tried by someone who cannot
        /// pay in jewels.
        /// </summary>
        public bool HasJewels { get; init; } = true;

        public string[] Switches { get; init; } = [];

        /// <summary>Counts what is neither money nor jewels.</summary>
        public Func<long>? Things { get; init; }

        public long Count => Things?.Invoke() ?? 0;
    }
}
