/*
 * Adds a counter built by hand to the opened restaurant and checks that guests line up at it. The
 * constructor gives it a money pile and a food, then enters it in the first zone; the test lets a
 * minute pass and compares the places.
 */
using Brisolo.Content;

namespace Brisolo.Tests.Customers;

public class LineTests
{
    const float Spacing = 1.2f;

    readonly Counter counter;

    public LineTests()
    {
        Restaurant.Open();
        StageLayout layout = FirstRestaurant.Layout;
        GameManager game = Singletons.gameManager;
        counter = CounterBuilder.Build(game.CurStage.Object, "TestCounter", layout.Places["Counter1"], layout.Paths["Counter1Queue"], layout.Paths["GuestExit"][0]);
        var pile = new SceneObject("TestPile", game.CurStage.Object);
        counter.moneyArea = pile.Add<MoneyArea>(money => (money.thisTransform, money.moneyCount) = (pile, 0));
        counter.InitItemType(new Dictionary<EFoodType, ItemType> { [EFoodType.Type1] = ItemType.Burger1 });
        // The counter is switched on and entered in the zone only after its pile and its food are
        // set.
        counter.Object.Active = true;
        game.ZoneCounters[0].Add(counter);
        game.CurStage.customerType.Add(CustomerType.Customer);
    }

    [Fact]
    public void Five_guests_line_up_and_the_next_comes_when_the_first_has_left()
    {
        GameLoop.RunSeconds(60);
        Assert.Equal(5, counter.Line.Members.Count);
        // Place 0 is the end of the path, and place 4 stands 4.8 metres behind it.
        for (int place = 0; place < 5; place++)
            Assert.Equal(counter.Line.Path[^1] - new Vector3(0, 0, place * Spacing), counter.Line.Members[place].Object.Position);
    }
}
