/*
 * Loads the cook and checks where the things stand, how they are counted and how boosts and riding
 * change him. Carried things form a chain in which an upper thing is a child of the one below, so
 * moving or removing a lower one affects all above it. The constructor opens a new restaurant for
 * each test case and notes where the hands are, and most positions are measured from there.
 */
namespace Brisolo.Tests.Characters;

public class CarryingTests
{
    /// <summary>
    /// Taken once, before the cook moves. After a walk only its height can still be compared.
    /// </summary>
    readonly Vector3 hands;

    public CarryingTests()
    {
        Restaurant.Open();
        hands = Cook.ItemParent.Position;
    }

    static Player Cook => Restaurant.Cook;

    static GameManager Game => Singletons.gameManager;

    [Fact]
    public void Burgers_stand_on_each_other()
    {
        Carry(ItemType.Burger1, ItemType.Burger1, ItemType.Burger1);

        float height = Cook.GetItems[0].ItemSizeY;
        Assert.Equal([0, height, 2 * height], Cook.GetItems.Select(item => item.Object.Position.Y - hands.Y), (one, other) => Math.Abs(one - other) < 0.001f);
        Assert.Equal(3, Game.ItemCount[ItemType.Burger1]);
        Assert.Equal(1, Cook.ThisAnimator!.GetFloat("Carry"));
    }

    /// <summary>
    /// Heights are not simply added up for large loads: 110 cups and 40 burgers both have to end
    /// two to three units above the hands, standing and walking.
    /// </summary>
    [Theory]
    [InlineData(ItemType.EmptyCup, 110)]
    [InlineData(ItemType.Burger1, 40)]
    public void A_very_large_load_neither_towers_over_the_restaurant_nor_curls_up_on_the_way(ItemType kind, int count)
    {
        Restaurant.Carry(kind, count);
        Assert.InRange(Cook.GetItems[^1].Object.Position.Y - hands.Y, 2, 3);

        Restaurant.PushStick(1, 0, seconds: 0.5f);
        Assert.InRange(Cook.GetItems[^1].Object.Position.Y - hands.Y, 2, 3);
    }

    /// <summary>
    /// The burger at the bottom is let go without moving, the first cup drops to the hands, and the
    /// second stays its child and comes down with it. The count of a kind that is used up is
    /// removed, not kept at zero.
    /// </summary>
    [Fact]
    public void What_stood_on_something_that_is_taken_away_comes_down()
    {
        Carry(ItemType.Burger1, ItemType.EmptyCup, ItemType.EmptyCup);
        Item burger = Cook.GetItems[0];
        Vector3 place = burger.Object.Position;

        Cook.RemoveItemReposition(burger);

        Assert.Null(burger.Object.Parent);
        Assert.Equal(place, burger.Object.Position);
        Assert.Equal(hands, Cook.GetItems[0].Object.Position, Nearly);
        Assert.Equal(Cook.GetItems[0].Object, Cook.GetItems[1].Object.Parent);
        Assert.False(Game.ItemCount.ContainsKey(ItemType.Burger1));
    }

    /// <summary>
    /// The second burger goes on top of the first and not on the coke that came in between. Once
    /// the coke is gone, the burgers move back to the middle.
    /// </summary>
    [Fact]
    public void Two_kinds_of_food_stand_side_by_side_on_a_tray_until_one_is_gone()
    {
        Game.IsSingleFoodCarry = false;
        Carry(ItemType.Burger1, ItemType.Coke1, ItemType.Burger1);

        Item coke = Cook.GetItems[1];
        Assert.Equal(0.4f, Vector3.Distance(coke.Object.Position, Cook.GetItems[0].Object.Position), 0.001f);
        Assert.Equal(Cook.GetItems[0].Object, Cook.GetItems[2].Object.Parent);

        Cook.RemoveItemReposition(coke);
        Assert.Equal(hands, Cook.GetItems[0].Object.Position, Nearly);
    }

    /// <summary>
    /// A note never joins the load but turns into money at once. The amount for an offset is the
    /// product of its parts: 5 times 3 times 10 is 150.
    /// </summary>
    [Fact]
    public void A_note_goes_to_the_purse()
    {
        const int NoteWorth = 10;
        long before = Game.Money;
        Cook.GetItem(Singletons.objectPoolManager.PopFromPool(ItemType.Money).Get<Item>()!);

        Assert.Empty(Cook.GetItems);
        Assert.Equal(before + NoteWorth, Game.Money);
        Assert.Equal(5 * 3 * NoteWorth, Cook.GetMoneyForOffset(5, offsetValue: 3, save: false));
    }

    /// <summary>
    /// A capacity of 5 times 1.5 is 7.5 and becomes 8, while a speed factor of 100 stops at 15.
    /// </summary>
    [Fact]
    public void Boosts_round_up_and_speed_has_an_end()
    {
        Game.PlayerMaxCountLevel = 1;
        Assert.Equal(5, Cook.MaxCount);
        Game.PlayerCapacityBoost.Current.Multiplier = 1.5f;
        Assert.Equal(8, Cook.MaxCount);

        Game.PlayerMoveSpeedBoost.Current.Multiplier = 100;
        Assert.Equal(15, Cook.MoveSpeed);
    }

    [Fact]
    public void Riding_lifts_the_cook_and_what_he_carries()
    {
        Game.IsSingleFoodCarry = true;
        Carry(ItemType.Burger1);
        float before = Cook.GetItems[0].Object.Position.Y;

        Cook.RideASegway(isRide: true, isSegway: true);
        Assert.Equal(before + 0.5f, Cook.GetItems[0].Object.Position.Y, 0.001f);

        Cook.RideASegway(isRide: false, isSegway: true);
        Assert.Equal(before, Cook.GetItems[0].Object.Position.Y, 0.001f);
        Assert.Equal(Vector3.Zero, Cook.ModelTransform!.LocalPosition);
    }

    /// <summary>
    /// Creates the things in the given order, so the first one is at index 0 and at the bottom.
    /// </summary>
    static void Carry(params ItemType[] things) => Array.ForEach(things, Cook.CreateItem);
}
