/*
 * Checks how large an order becomes and what it costs, for guests at the counter and for parties
 * on the phone. The size depends on the number of active tables, the guide's progress and the kind
 * of guest, all set on the shared game before an Order is placed. Random sizes are drawn 300 times
 * to see the whole range.
 */
namespace Brisolo.Tests.Customers;

public class OrderTests
{
    const int Guests = 300;

    public OrderTests() => Restaurant.Open();

    static GameManager Game => Singletons.gameManager;

    [Theory]
    [InlineData(1, ECustomerType.Normal, 1, 1)]
    [InlineData(2, ECustomerType.Normal, 2, 3)]
    [InlineData(5, ECustomerType.Normal, 3, 4)]
    [InlineData(1, ECustomerType.VIP, 1, 1)]
    [InlineData(5, ECustomerType.VIP, 7, 8)]
    public void The_more_tables_there_are_the_more_is_ordered_and_vips_pay_double(int tables, ECustomerType guest, int least, int most)
    {
        Game.ZoneActiveTableCount[0] = tables;
        // The guide has to be past Wait_Order, where orders stop at two.
        GuideManager.Instance!.GuideIndex = GuideIndex.Throw_EmptyCup;
        int price = Game.CurStage.CustomerCoffeeOrder[0].itemPrice + Restaurant.Cook.PriceUp;

        var sizes = new HashSet<int>();
        for (int i = 0; i < Guests; i++)
        {
            var order = new Order();
            order.PlaceOrder(guest, zone: 0);
            int size = Assert.Single(order.Missing).Value;
            sizes.Add(size);
            Assert.Equal((long)size * price * (guest == ECustomerType.VIP ? 2 : 1), order.FoodPrice);
        }

        // Every size in the range must turn up and no other: five tables give an ordinary guest 3
        // or 4.
        Assert.Equal(Enumerable.Range(least, most - least + 1), sizes.Order());
    }

    [Fact]
    public void On_the_first_day_nobody_wants_more_than_two()
    {
        GuideManager.Instance!.GuideIndex = GuideIndex.Wait_Order;
        Game.ZoneActiveTableCount[0] = 12;
        for (int i = 0; i < Guests; i++)
        {
            var order = new Order();
            order.PlaceOrder(ECustomerType.Normal, zone: 0);
            Assert.InRange(Assert.Single(order.Missing).Value, 1, 2);
        }
    }

    [Fact]
    public void A_party_on_the_phone_wants_a_hundred_of_everything_that_is_cooked()
    {
        GuideManager.Instance!.GuideIndex = GuideIndex.Throw_EmptyCup;
        var order = new Order();
        order.PlacePhoneOrder(ECustomerType.Delivery, zone: 0);
        // A hundred pieces and one more for each active table: two tables make 102.
        Assert.Equal(100 + Game.TotalActiveTableCount, Assert.Single(order.Missing).Value);

        long price = order.FoodPrice;
        // An order that is still open is not replaced by another call, so its price stays.
        order.PlaceOrder(ECustomerType.Normal, zone: 0);
        Assert.Equal(price, order.FoodPrice);
    }

    [Fact]
    public void A_vip_is_one_guest_however_many_kinds_of_food_he_wants()
    {
        int guests = 0;
        RollingQuestEventTrigger.Occurred += (_, count) => guests += count;
        var order = new Order();
        order.LoadPlaceOrderData(new() { [EFoodType.Type1] = 2, [EFoodType.Type2] = 1, [EFoodType.Type3] = 1 }, zone: 0);

        // Deliver works on Missing, so the pieces are copied first. Four deliveries, 2 + 1 + 1,
        // must add up to one guest in the quest.
        foreach (ItemType item in order.Missing.SelectMany(static food => Enumerable.Repeat(food.Key, food.Value)).ToArray())
            Assert.True(order.Deliver(item, ECustomerType.VIP));

        Assert.Equal(1, guests);
    }

    [Fact]
    public void Sums_that_no_purse_could_hold_are_still_right()
    {
        // Without tables a guest still orders one piece, so the price of one is easy to foresee.
        Game.ZoneActiveTableCount[0] = 0;
        Game.CurStage.CustomerCoffeeOrder[0].itemPrice = int.MaxValue;
        var order = new Order();
        order.PlaceOrder(ECustomerType.VIP, zone: 0);
        // The sum is widened to long before PriceUp is added. Twice int.MaxValue alone is
        // 4,294,967,294, which no int can hold.
        Assert.Equal(2L * ((long)int.MaxValue + Restaurant.Cook.PriceUp), order.FoodPrice);
    }
}
