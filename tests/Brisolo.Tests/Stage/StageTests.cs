/*
 * Checks what the open restaurant has on its menus and how much its workers can do. The
 * constructor opens a restaurant before each test. Game and Stage are properties that look up the
 * current objects at each use, so they still hold after a test has begun another restaurant.
 */
namespace Brisolo.Tests;

public class StageTests
{
    public StageTests() => Restaurant.Open();

    static GameManager Game => Singletons.gameManager;

    static Brisolo.Stage Stage => Game.CurStage;

    [Fact]
    public void Each_zone_has_its_own_part_of_the_menu()
    {
        Assert.Equal([EFoodType.Type1, EFoodType.Type2], Stage.FoodTypes[0].FoodTypes.Keys);
        Assert.Equal([EFoodType.Type4], Stage.FoodTypes[1].FoodTypes.Keys);
        Assert.Equal(EFoodType.Type2, Common.Helper.GetEFoodType(ItemType.Coke1));
        Assert.Equal(EFoodTypeFlag.Type4, Common.Helper.GetEFoodTypeFlag(ItemType.Hotdog));
        Assert.Equal(EFoodType.None, Common.Helper.GetEFoodType(ItemType.EmptyCup));
        // Type3 is on neither of the two menus above, and asking for its item gives Total instead
        // of an exception.
        Assert.Equal(ItemType.Total, Common.Helper.GetItemType(EFoodType.Type3));

        StageItem first = Stage.CustomerCoffeeOrder[0];
        Assert.Equal((ItemType.Burger1, 5, 1, 2), (first.itemType, first.itemPrice, first.minCount, first.maxCount));
        Assert.Equal((ItemType.Package1, 3), (Stage.DriveCarCoffeeOrder[0].itemType, Stage.DriveCarCoffeeOrder[0].maxCount));
    }

    [Fact]
    public void Only_what_a_built_machine_makes_can_be_ordered()
    {
        Assert.Equal(EFoodTypeFlag.Type1, Stage.GetActiveMachineTypes());

        Node drinks = Game.ZoneNodes[0].Last(node => node.NodeType == ENodeType.Machine);
        // Being active is not enough: a machine that is offered but not yet built adds nothing,
        // and its type counts only after Build.
        drinks.Object.Active = true;
        Assert.Equal(EFoodTypeFlag.Type1, Stage.GetActiveMachineTypes());
        drinks.Build();
        Assert.Equal(EFoodTypeFlag.Type1 | EFoodTypeFlag.Type2, Stage.GetActiveMachineTypes());
    }

    [Fact]
    public void Workers_are_as_good_as_their_training_and_boosts_make_them()
    {
        Restaurant.Begin(switches: "AB_DRAW=0");
        int untrained = Stage.WorkerMaxCount(Zone.Zone_2);
        // Index 1 belongs to Zone_2, so Zone_1 must stay at the untrained number.
        Game.ZoneWorkerMaxCountLevel[1] = 2;
        Assert.Equal(untrained + 2, Stage.WorkerMaxCount(Zone.Zone_2));
        Assert.Equal(untrained, Stage.WorkerMaxCount(Zone.Zone_1));

        Game.WorkerCapacityBoost.Current.Multiplier = 1.5f;
        // The boost applies to base and training together, and the result is rounded up: a base of
        // 1 would give (1 + 2) * 1.5 = 4.5, so 5.
        Assert.Equal((int)MathF.Ceiling((untrained + 2) * 1.5f), Stage.WorkerMaxCount(Zone.Zone_2));
    }
}
