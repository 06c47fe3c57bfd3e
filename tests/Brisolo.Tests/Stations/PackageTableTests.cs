/*
 * Checks the packing of food into boxes of four at the drive-through. Food moves from two storage
 * stacks to the tray, and a full tray becomes one box on the output stack. The cook packs while he
 * stands at the table with empty hands, and a packer does so once the table's node has grade 1;
 * both work on the same tray. The constructor opens the restaurant and builds the drive-through,
 * so a test only has to fill the stacks and place the cook.
 */
using Brisolo.Tests.Save;
using static Brisolo.Tests.Restaurant;
using static Brisolo.Tests.Stations.DriveThru;

namespace Brisolo.Tests.Stations;

public class PackageTableTests
{
    static readonly Vector3 AwayFromAll = new(5, 0, 5);

    public PackageTableTests()
    {
        Open();
        Build();
    }

    static PackageTable Table => DriveThru.Table;

    static FoodStack Burgers => Table.StorageIngredients[EFoodType.Type1];

    static FoodStack Drinks => Table.StorageIngredients[EFoodType.Type2];

    [Fact]
    public void The_cook_packs_the_foods_in_turn_and_a_box_in_a_good_two_seconds()
    {
        Burgers.Fill(5);
        Drinks.Fill(5);
        double began = Clock.Now;
        StandAt(Table);

        RunUntil(() => Table.Tray.IsPacked);
        Assert.Equal([Burgers.ItemType, Drinks.ItemType, Burgers.ItemType, Drinks.ItemType], Table.Tray.TempItem.Select(food => food.itemType));

        RunUntil(() => Table.Output.Count == 1);
        Assert.InRange(Clock.Now - began, 2.1, 2.6);
        // Two of the five drinks went into the box. Only three are still in use, so the packed
        // ones are back in the pool and the closed box holds none.
        Assert.Equal(3, Singletons.objectPoolManager.UsedCount(Drinks.ItemType));
    }

    [Fact]
    public void With_anything_in_his_hands_he_packs_nothing()
    {
        Burgers.Fill(4);
        Carry(ItemType.Package1, 1);
        StandAt(Table);
        GameLoop.RunSeconds(1);
        Assert.Equal(4, Burgers.Count);

        Cook.Hands.Empty();
        RunUntil(() => Table.Output.Count == 1);
    }

    [Fact]
    public void The_packer_finishes_the_box_that_the_cook_has_left()
    {
        Burgers.Fill(4);
        StandAt(Table);
        RunUntil(() => Burgers.Count == 2);
        Cook.ThisAgent.Warp(AwayFromAll);
        // This second lets a food that was in the air land, and shows that the half-full tray
        // keeps its two foods with nobody there.
        GameLoop.RunSeconds(1);
        Assert.Equal(2, Table.Tray.TempItem.Count);

        Table.node.SetGrade(1);
        RunUntil(() => Table.Output.Count == 1, seconds: 10);
        // Two burgers on the tray and two in storage make just one box. A packer who began a new
        // box would not have enough.
        Assert.Equal(0, Burgers.Count);
    }

    [Fact]
    public void A_full_table_says_so_and_packs_again_when_a_box_is_taken()
    {
        // Asking for 99 fills the stack up to its own limit.
        Table.Output.Fill(99);
        Burgers.Fill(4);
        StandAt(Table);
        GameLoop.RunSeconds(1);
        Assert.Equal((4, true), (Burgers.Count, Table._maxItemObject.Active));

        StandAt(Table.packageTablePickup);
        RunUntil(() => Cook.Room == 0);
        Assert.False(Table._maxItemObject.Active);

        // Boxes in his hands would keep him from packing, so they go before he returns to the
        // table.
        Cook.Hands.Empty();
        StandAt(Table);
        RunUntil(() => Burgers.Count == 0);
    }

    [Theory]
    [InlineData(1.2f)]
    [InlineData(1.5f)]
    public void Whoever_is_seen_behind_the_boxes_takes_them(float metres)
    {
        Table.Output.Fill(1);
        // The camera's forward direction is laid flat and given length one, so the cook stands the
        // given metres behind the boxes as the player sees them. The outer Y = 0 puts him on the
        // floor, not at the height of the stack.
        Cook.ThisAgent.Warp((Table.Output.Place.Position + (metres * Vector3.Normalize(Camera.Main!.Object.Forward with { Y = 0 }))) with { Y = 0 });
        RunUntil(() => Table.Output.Count == 0);
    }

    [Fact]
    public void An_open_box_shows_its_food_and_takes_it_back_to_the_pool()
    {
        Table.Output.ItemType = ItemType.Package1001;
        Drinks.Fill(4);
        StandAt(Table);
        RunUntil(() => Table.Output.Count == 1);
        var box = (PackageItem)Table.Output.Items[0];
        Assert.All(box.items, food => Assert.Equal(box.Object, food!.Object.Parent));
        Assert.DoesNotContain(box.tempItems, standIn => standIn.Active);

        Table.Output.Empty();
        Assert.Equal(0, Singletons.objectPoolManager.UsedCount(Drinks.ItemType));

        Table.Output.Fill(1);
        Assert.All(((PackageItem)Table.Output.Items[0]).tempItems, standIn => Assert.True(standIn.Active));
    }

    [Theory]
    [InlineData(0.35f)]     // the first food is in the air
    [InlineData(1.2f)]
    [InlineData(2.05f)]     // the lid comes down
    [InlineData(2.25f)]     // the box is in the air
    public void Whenever_the_game_ends_no_food_and_no_box_is_lost_or_doubled(float seconds)
    {
        using var folder = new SaveFolder();
        Begin(folder.Path);
        Furnish();
        Build();
        Singletons.gameManager.StageFlowIndex[(int)Brisolo.Content.GoalRow.TakeAway] = 1;
        Burgers.Fill(50);
        Drinks.Fill(49);
        DriveThru.Window.Boxes.Fill(3);
        StandAt(Table);
        GameLoop.RunSeconds(seconds);
        // Brings the burgers back to 50 while others are on the tray, in the air or in a box, so
        // the save has to hold those on top of the stack. The count is taken after this.
        Burgers.Fill(50);
        int before = Foods();
        GameLoop.Quit();

        // Nothing is furnished or built this time, so table, stock and window must all come from
        // the save.
        Begin(folder.Path);
        GameLoop.RunSeconds(1);

        Assert.Equal((before, 3), (Foods(), DriveThru.Window.Boxes.Count));

        // Counts in foods, wherever they are, with a box as four. With two burgers and two drinks
        // boxed and the burgers refilled, that is 50 + 47 + 4 = 101, whether or not the box was
        // closed before the game ended.
        static int Foods() =>
            Burgers.CountForData + Drinks.CountForData + Table.Tray.TempItem.Count + Table.Tray.Coming.Count + (4 * Table.Output.CountForData);
    }
}
