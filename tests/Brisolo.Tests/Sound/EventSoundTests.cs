/*
 * Plays out happenings in a restaurant and compares the short sounds that Ears.Listen collects
 * with the expected ones. Events pairs a name with an action and its sounds, and one theory runs
 * through them all; the facts cover the map, repeated payments and pressed controls. The static
 * helpers below stage the happenings by setting counts, money or levels directly and then moving
 * the cook or pressing a button. Time that a helper lets pass is not listened to frame by frame: a
 * sound from it counts only if it still plays when the helper returns.
 */
using Brisolo.Scripting;
using Brisolo.Tests.Customers;
using Brisolo.Tests.Stations;
using Brisolo.Tests.WorldMap;
using static Brisolo.SoundId;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Sound;

/// <summary>What the player hears when something happens, and that he hears nothing else.</summary>
public class EventSoundTests
{
    /// <summary>
    /// The sounds are a set: the theory sorts both sides and drops repeats, so a missing sound and
    /// an additional one both fail, but order and number do not matter.
    /// </summary>
    static readonly Dictionary<string, (Action Happens, SoundId[] Sounds)> Events = new()
    {
        ["He picks up his takings"] = (static () => Lay(200), [GetMoney]),
        ["He pays for a grill and takes its first burger"] = (PayForGrill, [GaugeMoneyFill, BuildComplete, GaugeFill]),
        ["He takes burgers from the grill"] = (TakeBurgers, [GaugeFill]),
        ["He throws his burgers away"] = (ThrowAway, [Trash]),
        ["He chooses the look of a better grill"] = (ChooseLook, [BuildComplete]),
        ["He learns to carry more"] = (LearnToCarry, [Upgrade]),
        ["A driver has got his boxes"] = (ServeCar, [GaugeFill, CarHorns]),
        ["Somebody orders by phone"] = (OrderByPhone, [PhoneRing]),
        ["He sells until somebody in the line takes a call"] = (static () => TroubleTests.Provoke(Singletons.troubleManager.Calls), [GaugeFill, PhoneRing]),
        ["The wheel turns and stops"] = (TurnWheel, [Roulette1, Roulette2]),
        ["A star level is reached"] = (ReachStarLevel, [Upgrade]),
        ["He takes the reward of a star level"] = (TakeReward, [GetMoney]),
        ["The store gives him the day's first reward"] = (TakeFirstOfTheDay, [GetMoney]),
        ["His pass gives him a jewel"] = (TakeFromPass, [Upgrade, ButtonPress]),
        ["A new restaurant opens on the map"] = (OpenNextRestaurant, [BuildComplete]),
    };

    /// <summary>
    /// The runner gets plain names, which it can list as separate cases; the test looks up the
    /// action by its name.
    /// </summary>
    public static TheoryData<string> Names => [.. Events.Keys];

    static GameManager Game => Singletons.gameManager;

    static CoffeeMachineNode Grill => Game.ZoneNodes[0].OfType<CoffeeMachineNode>().First();

    [Theory]
    [MemberData(nameof(Names))]
    public void Everything_that_happens_has_its_sound(string name)
    {
        Open("AB_RL_TC=0");
        Cook.ThisAgent.Warp(new Vector3(-6, 0, 6.5f));
        // Listen ignores voices numbered up to the highest one playing when it starts, so sounds
        // left over from the opening are not held against the event.
        GameLoop.RunSeconds(3);

        // Whether the call or the first sale comes first depends on how fast the line grows.
        Assert.Equal(Events[name].Sounds.Order(), Ears.Listen(Events[name].Happens, seconds: 6).Distinct().Order());
    }

    [Fact]
    public void Whoever_looks_at_the_map_does_not_hear_his_restaurant()
    {
        Open();
        DriveThru.Build();
        Car car = DriveThru.PullUp();
        WorldMapTests.OpenMap();
        // Filling the window and standing at it would be heard in the restaurant, as ServeCar
        // shows; with the map open the same steps must give no sound at all.
        Assert.Empty(Ears.Listen(
            () =>
            {
                DriveThru.Window.Boxes.Fill(9);
                StandAt(DriveThru.Window);
            },
            seconds: 5));
        // The car did get its order, so the silence does not come from nothing having happened.
        Assert.False(car.HasAnyFoodOrder);
    }

    [Fact]
    public void Coins_ring_once_for_each_payment_however_long_it_rains()
    {
        Open();
        // Two hundred notes are one payment and ring once. Lay also leaves him at the pile, where
        // the payments below arrive.
        Assert.Equal([GetMoney], Ears.Listen(static () => Lay(200), seconds: 2));
        // Each guest pays 40 notes and is listened to separately, so the second payment must ring
        // again and not be swallowed by the first.
        for (int guest = 0; guest < 2; guest++)
            Assert.Equal([GetMoney], Ears.Listen(static () => Game.ZoneMoneyAreas[0][0].AddMoneyCount(40), seconds: 3));
    }

    [Fact]
    public void Buttons_cards_pins_and_the_star_bar_are_heard_when_they_are_pressed()
    {
        Open();
        // Star level 1 makes the first free reward claimable, which the second press below needs.
        Game.CurInstanceData!.stageStarLevel = 1;
        StarLevelHelper.AcquireExp(1, default);
        RunUntil(static () => ByName.Pressable.Contains("StarBar"));
        AssertHeard("StarBar", "Free1ClaimButton", "CloseButton");
        WorldMapTests.OpenMap();
        AssertHeard("Stage1Stop", "Stage1Pin");

        static void AssertHeard(params string[] names) => Assert.All(names, static name =>
        {
            // The window that the previous press opened gets a second to settle before the next
            // control is looked for.
            GameLoop.RunSeconds(1);
            // Contains and not Equal, because a press may set off more than its click: claiming
            // the reward also plays Upgrade.
            Assert.Contains(ButtonPress, Ears.Listen(() => Press(name), seconds: 0.1f));
        });
    }

    /// <summary>
    /// Carries a finger through a whole press, with one frame for each Move that answers true.
    /// First throws if no pressable control has the name, so the control must be there already.
    /// </summary>
    static void Press(string name)
    {
        var finger = new Finger();
        for (finger.Press(Controls.Pressable().First(control => control.Name == name)); finger.Move();)
            GameLoop.RunFrame();
    }

    static void Lay(int notes)
    {
        MoneyArea pile = Game.ZoneMoneyAreas[0][0];
        pile.SetMoneyCount(notes);
        // Warping puts him at the pile at once, so no walking time is taken from the seconds of
        // listening.
        Cook.ThisAgent.Warp(pile.Object.Position);
    }

    static void PayForGrill()
    {
        CreateArea pad = Game.ZoneNodes[0][2].createArea;
        // The node must be active before he steps on its pad.
        pad._node.Object.Active = true;
        pad.SetPrice(new Dictionary<ItemType, int> { [ItemType.Money] = 20 });
        // He gets exactly the 20 units that the pad asks for, so it can be paid in full. He stays
        // there while the new grill cooks, and thus also takes the first burger.
        Game.Money = 20 * Game.MoneyUnit;
        StandAt(pad);
    }

    static void TakeBurgers()
    {
        // Four burgers lie ready, so the sound does not depend on how fast the grill cooks.
        Grill.coffeeMachine.SetCount(4);
        StandAt(Grill.coffeeMachine);
    }

    static void ThrowAway()
    {
        // He must hold something before he reaches the bin, or there would be nothing to throw
        // away.
        Carry(ItemType.Burger1, 3);
        StandAt(Game.ZoneTrashBox[0][0]);
    }

    static void ChooseLook()
    {
        Grill.upgradeArea!.CreateForCheat();
        RunUntil(static () => ByName.Pressable.Contains("FreeLookButton"));
        GameLoop.RunSeconds(2);
        ByName.Press("FreeLookButton");
    }

    static void LearnToCarry()
    {
        // Far more than needed, so the price of the upgrade plays no part.
        Game.Money = 1_000_000;
        Singletons.uiManager.PlayerUpgradeUIOpen();
        RunUntil(static () => ByName.Pressable.Contains("UpgradeCapacityButton"));
        ByName.Press("UpgradeCapacityButton");
    }

    static void ServeCar()
    {
        DriveThru.Build();
        DriveThru.PullUp();
        // Nine boxes are enough for the car's order, as the test with the map confirms.
        DriveThru.Window.Boxes.Fill(9);
        StandAt(DriveThru.Window);
    }

    static void OrderByPhone()
    {
        // Called for its effect alone; the answer is not used.
        PhoneOrderManager.IsFirstAppear(OrderCustomerType.DeliveryCustomer);
        Game.PhoneOrderCheat();
        // Returns as soon as somebody waits on the phone, so that the ringing falls into the
        // seconds of listening.
        RunUntil(static () => Singletons.phoneOrderManager.Waiting != null, seconds: 40);
    }

    static void TurnWheel()
    {
        Game.ActiveButtons();
        ByName.Press("RouletteButton");
        RunUntil(static () => ByName.Pressable.Contains("RouletteGetButton"));
        ByName.Press("RouletteGetButton");
    }

    static void ReachStarLevel()
    {
        // Exactly the experience that the first level needs, so one level is reached and not two.
        StarLevelManager.AcquireExp(StarLevelHelper.GetNeedExp(0, 0), default);
        RunUntil(Singletons.uiManager.Windows.IsOpen<StarLevelUpView>, seconds: 20);
    }

    static void TakeReward()
    {
        ReachStarLevel();
        // Upgrade from reaching the level is newer than the mark Listen has set. It must have
        // ended by the time this helper returns, or it would be heard beside GetMoney.
        GameLoop.RunSeconds(3);
        ByName.Press("GetButton");
    }

    static void TakeFirstOfTheDay()
    {
        Singletons.uiManager.Windows.Open<StoreView>();
        // The button has to exist and be pressable before it is clicked, as Open does not promise
        // that for the same frame.
        RunUntil(static () => ByName.Find("TimeReward1GetButton") is { CanBePressed: true });
        ByName.Find("TimeReward1GetButton")!.Click();
    }

    static void TakeFromPass()
    {
        Game.CurInstanceData!.stageStarLevel = 1;
        Singletons.uiManager.Windows.Open<BattlePathView>();
        RunUntil(static () => ByName.Pressable.Contains("Free1ClaimButton"));
        ByName.Press("Free1ClaimButton");
    }

    static void OpenNextRestaurant()
    {
        // The flag must be set before the progress check looks at it, and the check must run
        // before the map opens to show the new restaurant.
        Game.CurInstanceData!.isRewardNewStage = true;
        Game.StageProgressCheck();
        WorldMapTests.OpenMap();
    }
}
