/*
 * Checks how money and food pass from the cook to a pad: the pace, the sums, the saved remainder
 * and the report of what was spent. Sell gives a machine a price of the test's choosing, and Pay
 * fills the purse and lets the cook stand on the pad. Money is counted in tens and prices in
 * notes, so many asserts compare the purse with ten times what is owed.
 */
using Brisolo.Tests.Save;
using Vantrel.Liftdeck.Analytics;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Areas;

public sealed class PayInTests : IDisposable
{
    readonly SaveFolder folder = new();

    public PayInTests() => Begin(folder.Path);

    static GameManager Game => Singletons.gameManager;

    static DoorCreateArea Door => Game.ZoneDoorCreateAreas[0][0];

    /// <summary>A machine that can be had at any price.</summary>
    static CreateArea Machine => Game.ZoneNodes[0][2].createArea;

    static string SavedDoor => Game.StageData["0"]!["zoneDoorAreaCostCount"]!["Zone_1"]!.ToString();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData(1, 5, 1, 0.1f)]
    [InlineData(10, 40, 1, 0.05f)]
    [InlineData(1000, 5000, 1, 0.0005f)]
    [InlineData(1001, 1001, 2, 0.5f / 501)]
    [InlineData(3000, 2500, 5, 0.5f / 501)]
    [InlineData(100, 0, 1, 0.1f)]
    public void Whatever_one_can_afford_goes_over_in_half_a_second(int owed, int affordable, int batch, float seconds) =>
        Assert.Equal(new PayPace(batch, seconds), PayPace.For(owed, affordable));

    [Fact]
    public void A_half_paid_pad_remembers_what_was_paid_and_is_paid_once()
    {
        // The door costs ten notes. Four are paid, so six are owed: the label says 60 in money and
        // the save says 6 in notes.
        Pay(Door, 40);
        AssertLook("60", slide: 0.64f);
        Assert.Equal("Money_6", SavedDoor);
        Assert.Equal(0, Game.Money);

        GameLoop.Quit();
        Begin(folder.Path);
        AssertLook("60", slide: 0.64f);

        Pay(Door, 100);
        RunUntil(() => Door.door.Active);
        Assert.Equal(40, Game.Money);
        Assert.Equal("Money_0", SavedDoor);
    }

    [Fact]
    public void Who_walks_on_stops_paying_and_gets_what_he_has_paid_for()
    {
        Sell(Machine, price: 5);
        Game.Money = 50;
        StandAt(Machine);
        RunUntil(() => Game.Money == 0);
        Cook.ThisAgent.Warp(Door.Object.Position);
        // The purse is empty but the last note has not been credited yet. He leaves now, and the
        // machine must still be built.
        Assert.False(Machine._node.isCreated);
        RunUntil(() => Machine._node.isCreated, seconds: 1);

        Sell(Machine, price: 5);
        Game.Money = 50;
        StandAt(Machine);
        RunUntil(() => Game.Money < 50);
        Cook.ThisAgent.Warp(Door.Object.Position);
        GameLoop.RunSeconds(1);
        Assert.InRange(Game.Money, 10, 40);
        // Purse and price both began at five notes, so whatever he kept must equal what is still
        // owed. A note lost on the way would break this.
        Assert.Equal(Game.Money, 10 * Machine.curCost[ItemType.Money]);
        Assert.False(Cook.isAreaEnter);
    }

    [Theory]
    [InlineData(100, 400, 60)]
    [InlineData(3000, 20_010, 999)]
    [InlineData(5, 25, 2)]
    public void Nobody_pays_more_than_he_has(int price, int purse, int left)
    {
        // The event is static, so the listener is removed again, and before the asserts, where a
        // failure would leave it attached. One report must cover the whole visit, not one for each
        // note.
        var reports = new List<(string, long)>();
        Action<string, long> listen = (name, money) => reports.Add((name, money));
        AnalyticsHelper.Spent += listen;
        Sell(Machine, price);
        Pay(Machine, purse);
        AnalyticsHelper.Spent -= listen;

        // A purse of 25 pays three notes, the last with the 5 that remain: two are still owed, the
        // purse stops at 0, and the report says 30.
        Assert.Equal(left, Machine.curCost[ItemType.Money]);
        Assert.Equal(0, Game.Money);
        Assert.Equal([("Create_Machine_Type2_Stage_0", 10L * (price - left))], reports);
    }

    [Fact]
    public void Two_pads_under_one_player_never_take_the_same_money()
    {
        PaidArea office = Game.PlayerUpgradeAreaOpenArea[0];
        Sell(Machine, price: 100);
        office.Object.Active = true;
        Machine.Object.Position = office.Object.Position;
        int whole = office.curCost[ItemType.Money] + 100;
        Pay(office, 600);

        Assert.Equal(0, Game.Money);
        // Only the sum is fixed: 60 notes went over, however the two pads shared them.
        Assert.Equal(whole - 60, office.curCost[ItemType.Money] + Machine.curCost[ItemType.Money]);
    }

    [Fact]
    public void A_pad_whose_price_is_missing_takes_nothing_and_builds_nothing()
    {
        // Gives an empty cost list, which must not pass for a price that has been paid in full.
        Sell(Machine, price: null);
        Pay(Machine, 100);

        Assert.Equal(100, Game.Money);
        Assert.False(Machine._node.isCreated);
        Assert.False(Cook.isAreaEnter);
    }

    /// <summary>Whenever the game ends, every note is in the purse, on the floor or in the pad.</summary>
    [Fact]
    public void A_restart_at_any_moment_finds_every_note()
    {
        Game.Money = 100;
        int frames = 1;
        RepeatWhile(static () => !Door.door.Active, () =>
        {
            StandAt(Door);
            // Passes last 1, 4, 7 frames and so on, so that the quit falls at different moments of
            // the payment.
            RunFrames(frames);
            GameLoop.Quit();
            Begin(folder.Path);
            Assert.Equal(Game.Money, 10 * Door.curCost[ItemType.Money]);
            frames += 3;
        });

        Assert.Equal(0, Game.Money);
    }

    [Fact]
    public void A_pad_that_asks_for_food_takes_only_that_from_the_hands_and_builds_when_all_is_paid()
    {
        Sell(Machine, price: 1);
        Machine._node.Object.Active = false;
        Machine._node.GetUpgradableObject().levelCost[0] = new CostData([new CostItem(ItemType.Money, 3), new CostItem(ItemType.Burger1, 3)]);
        Machine._node.Object.Active = true;
        Machine.InitPrice();
        Carry(ItemType.Burger1, 2);

        Pay(Machine, 5 * Game.MoneyUnit);
        // Three of the five notes and both burgers go over. One burger is still owed, so nothing
        // is built until he comes back with more.
        Assert.Equal((2 * Game.MoneyUnit, 0, 1), (Game.Money, Cook.GetItems.Count, Machine.curCost[ItemType.Burger1]));

        Cook.ThisAgent.Warp(Door.Object.Position);
        RunFrames(5);
        Carry(ItemType.Burger1, 2);
        Pay(Machine, Game.Money);
        RunUntil(static () => !Machine.IsLive);
        Assert.Equal((2 * Game.MoneyUnit, 1), (Game.Money, Cook.GetItems.Count));
    }

    static void AssertLook(string price, float slide)
    {
        Assert.Equal(price, Door.priceText.Text);
        Assert.Equal(slide, Door.slide.LocalScale.Y, 0.001f);
    }

    static void Sell(CreateArea pad, int? price)
    {
        Door.SetPrice(new Dictionary<ItemType, int> { [ItemType.Money] = 0 });
        RunFrames(2);
        pad._node.Object.Active = false;
        pad._node.GradeInit();
        pad._node.GetUpgradableObject().levelCost[0] = new CostData(price is { } notes ? [new CostItem(ItemType.Money, notes)] : []);
        pad._node.Object.Active = true;
        // Comes last, because the pad takes its price from the cost that was just replaced.
        pad.InitPrice();
    }

    static void Pay(PaidArea pad, long money)
    {
        Game.Money = money;
        StandAt(pad);
        GameLoop.RunSeconds(1.2f);
    }
}
