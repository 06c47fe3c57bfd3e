/*
 * Follows one four-chair table through its whole round: guests sit down, eat together, leave tips
 * and cups, and the cook carries the cups to the bin. The constructor opens the table through its
 * pad, and SendTo puts guests on chosen chairs. Tests about clearing skip the meal and set the
 * cups directly. Several tests compare pool counts, because food or cups that vanish from view
 * must also be given back.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stations;

public class TableTests
{
    const int Chairs = 4;

    readonly Table table;

    public TableTests()
    {
        Open();
        GuideManager.Instance!.GuideIndex = GuideIndex.Open_HROffice;
        TableArea pad = Game.ZoneTableAreas[0][1];
        pad.Object.Active = true;
        pad.SetPrice(new Dictionary<ItemType, int> { [ItemType.Money] = 0 });
        table = pad.table;
        // The tip test reads the total on the table, so it has to start from zero.
        table.moneyArea.SetMoneyCount(0);
    }

    static GameManager Game => Singletons.gameManager;

    [Fact]
    public void Nobody_eats_before_the_last_chair_is_taken_and_then_all_leave_together()
    {
        Customer[] early = [.. Enumerable.Range(0, Chairs - 1).Select(chair => SendTo(chair, burgers: 2))];
        RunUntil(() => table.customerList.Count == Chairs - 1, seconds: 10);
        // Three guests with two burgers each sit for ten seconds, and all six burgers must still
        // be there.
        GameLoop.RunSeconds(10);
        Assert.Equal(2 * (Chairs - 1), table.GetItems[ItemType.Burger1].Count);

        Customer last = SendTo(Chairs - 1, burgers: 2);
        RunUntil(() => table.cupCount > 0, seconds: 35);

        // A chair index of -1 means that the guest has no seat. The chairs keep a flag of their
        // own, so both sides have to be released.
        Assert.All([.. early, last], guest => Assert.Equal(-1, guest.chairIndex));
        Assert.All(table.chairs, chair => Assert.False(chair.isCustomer));
        // Every burger leaves one cup, 4 * 2 = 8.
        Assert.Equal(2 * Chairs, table.cupCount);
        Assert.Empty(table.GetItems);
    }

    /// <summary>
    /// Four burgers at 3.2 seconds take 12.8 seconds. A multiplier of 0.5 halves that to 6.4, and
    /// so does a single VIP, who speeds up the whole table and not just his own meal.
    /// </summary>
    [Theory]
    [InlineData(1, false, 3.2f)]
    [InlineData(0.5f, false, 1.6f)]
    [InlineData(1, true, 1.6f)]
    public void Everything_that_is_eaten_takes_its_time_and_brings_a_tip(float boost, bool isVipThere, float secondsEach)
    {
        Game.FoodEatSpeedBoost.Current.Multiplier = boost;
        for (int chair = 0; chair < Chairs; chair++)
            SendTo(chair, burgers: 1, isVip: isVipThere && chair == 0);
        RunUntil(() => table.IsFull, seconds: 10);
        double began = Clock.Now;
        RunUntil(() => table.cupCount > 0, seconds: 15);

        Assert.Equal(Chairs * secondsEach, Clock.Now - began, 0.1);
        int price = Game.CurStage.CustomerCoffeeOrder[0].itemPrice + Cook.PriceUp;
        // Each tip lies between half the price, rounded up, and the full price. At a price of 5
        // that is (5 + 1) / 2 = 3 to 5 for each guest, or 12 to 20 for the table.
        Assert.InRange(table.moneyArea.MoneyCountForData, Chairs * ((price + 1) / 2), Chairs * price);
    }

    [Fact]
    public void Who_eats_alone_and_only_one_thing_leaves_a_clean_table()
    {
        // With one chair left a single guest fills the table, so the meal can begin without
        // company.
        table.chairs = table.chairs[..1];
        SendTo(0, burgers: 1);
        RunUntil(() => table.IsFull, seconds: 10);
        RunUntil(() => table.customerList.Count == 0);

        Assert.Null(table.garbage);
        Assert.Equal(0, table.cupCount);
    }

    [Fact]
    public void A_restaurant_that_closes_in_the_middle_of_a_meal_gets_its_food_back()
    {
        for (int chair = 0; chair < Chairs; chair++)
            SendTo(chair, burgers: 2);
        RunUntil(() => table.IsFull, seconds: 10);
        GameLoop.RunSeconds(2);
        table.Object.Active = false;

        // Burgers on the grill are rightly in use. Any number above theirs would be food from the
        // table that was never given back.
        int onGrill = Game.ZoneCoffeeMachines[0].Sum(machine => machine.Ingredients.Count);
        Assert.Equal(onGrill, Singletons.objectPoolManager.UsedCount(ItemType.Burger1));
        Assert.Empty(table.customerList);
        Assert.All(table.chairs, chair => Assert.False(chair.isCustomer));
    }

    [Fact]
    public void The_cook_clears_a_table_by_standing_there_however_much_he_can_carry()
    {
        table.SetGarbageCount(8);
        // The object is kept here because table.garbage is null once the table is clear, and it
        // still has to be seen to disappear.
        SceneObject rubbish = table.garbage!.Object;
        StandAt(table);
        RunUntil(() => table.garbage == null);
        GameLoop.RunSeconds(0.5f);

        Assert.False(rubbish.ActiveInHierarchy || table.tray!.Active);
        Assert.Equal(8, Cook.CountOf(ItemType.EmptyCup));
        Assert.False(table.Cleaning.IsBusy);
    }

    [Fact]
    public void Nobody_gets_more_cups_by_walking_off_and_coming_back()
    {
        table.SetGarbageCount(10);
        StandAt(table);
        // At seven cups three have been taken, so the cook leaves in the middle of the job. Two
        // frames away let the table notice it; afterwards he must hold ten cups, with none handed
        // out twice.
        RunUntil(() => table.cupCount == 7);
        Cook.ThisAgent.Warp(Cook.Object.Position + new Vector3(0, 0, -4));
        RunFrames(2);
        StandAt(table);
        GameLoop.RunSeconds(2);

        Assert.Equal(10, Cook.CountOf(ItemType.EmptyCup));
    }

    [Fact]
    public void With_food_in_his_hands_the_cook_clears_nothing()
    {
        Carry(ItemType.Burger1, 1);
        table.SetGarbageCount(3);
        StandAt(table);
        GameLoop.RunSeconds(1);

        Assert.Equal(3, table.cupCount);
    }

    [Fact]
    public void What_guests_left_behind_is_there_again_after_a_restart()
    {
        // Type and count are set one after the other, as two separate values. A count of zero then
        // removes the rubbish altogether.
        table.SetGarbage(GarbageType.Garbage02);
        table.SetGarbageCount(3);
        Assert.Equal((GarbageType.Garbage02, 3), (table.garbage!.garbageType, table.cupCount));
        Assert.True(table.tray!.Active);

        table.SetGarbageCount(0);
        Assert.Null(table.garbage);
    }

    [Theory]
    [InlineData(0.8f)]
    [InlineData(-0.7f)]
    public void The_bin_swallows_a_whole_armful_in_half_a_second_before_it_and_behind(float metresBefore)
    {
        // Taken before the cups are handed out, so the last line can tell whether all ten went
        // back to the pool.
        int used = Singletons.objectPoolManager.UsedCount(ItemType.EmptyCup);
        Carry(ItemType.EmptyCup, 10);
        Cook.ThisAgent.Warp(Game.ZoneTrashBox[0][0].Object.ToWorld(new Vector3(0, 0, metresBefore)));
        GameLoop.RunSeconds(0.6f);
        Assert.Empty(Cook.GetItems);

        // Empty hands come first; the cups get a little longer until the pool has them back.
        GameLoop.RunSeconds(0.3f);
        Assert.Equal(used, Singletons.objectPoolManager.UsedCount(ItemType.EmptyCup));
    }

    Customer SendTo(int chair, int burgers, bool isVip = false) => Guest.SentTo(table, chair, burgers, isVip);
}
