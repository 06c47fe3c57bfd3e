namespace Brisolo.Tests.Play;

public class InspectorTests
{
    static GameManager Game => Singletons.gameManager;

    [Fact]
    public void Nothing_escapes_the_inspector()
    {
        Restaurant.Open();
        Inspector inspector = Inspector.Hire();
        List<Customer> line = Game.ZoneCounters[0][0].Line.Members;
        List<Item> burgers = Game.ZoneCoffeeMachines[0][0].Ingredients;
        Restaurant.RunUntil(() => line.Count > 1 && line[0].FoodOrder.Count > 0 && burgers.Count > 2, seconds: 30);
        Assert.Empty(inspector.Faults);

        AssertNotices("stands in 2 lines", () => line.Add(line[0]));
        AssertNotices("keeps chair 2 for nobody", () => Game.ZoneTables[0][0].chairs[2].isCustomer = true);
        AssertNotices("and his balloon shows", () => line[0].FoodOrder[ItemType.Burger1] += 7);
        AssertNotices("lies about and belongs to nobody", () => burgers.RemoveAt(0));
        AssertNotices("belongs to Machine1 and to Player", () => Restaurant.Cook.GetItems.Add(burgers[0]));
        AssertNotices("has something that is not there", () => burgers[1].Object.Active = false);
        AssertNotices("Somebody worries.", () => Log.Warning("Somebody worries."));

        void AssertNotices(string fault, Action mischief)
        {
            mischief();
            GameLoop.RunSeconds(0.5f);
            Assert.Contains(inspector.Faults, line => line.Contains(fault, StringComparison.Ordinal));
            inspector.Faults.Clear();
        }
    }
}
