/*
 * Proves that Inspector notices faults by causing them on purpose in a running restaurant and
 * looking for the matching text in Faults. Each test opens a restaurant, hires an inspector and
 * does its mischief while the game runs on. The texts are matched in part, so whoever rewords a
 * message in Inspector has to change it here too.
 */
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
        // Three burgers are needed: one is removed, the next goes to the cook, and the one behind
        // it is switched off.
        Restaurant.RunUntil(() => line.Count > 1 && line[0].FoodOrder.Count > 0 && burgers.Count > 2, seconds: 30);
        Assert.Empty(inspector.Faults);

        // The mischiefs pile up and are not undone. A complaint is written only once while it
        // lasts, so clearing Faults keeps older ones out of the next check.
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
            // Half a second holds several looks and outlasts the 0.2 seconds that a lying item is
            // granted.
            GameLoop.RunSeconds(0.5f);
            Assert.Contains(inspector.Faults, line => line.Contains(fault, StringComparison.Ordinal));
            inspector.Faults.Clear();
        }
    }

    [Fact]
    public void Nobody_walks_through_a_parked_car_unseen()
    {
        Restaurant.Open();
        Restaurant.BuildEverything();
        Inspector inspector = Inspector.Hire();
        Car? parked = null;
        Restaurant.RunUntil(() => (parked = Scenes.FindAll<Car>().Find(static car => car.movement.parkingEnd)) != null, seconds: 60);

        // At the car's own position the guest is within HalfCar, and that fault has no delay, so
        // half a second is enough.
        Scenes.Find<Customer>()!.Object.Position = parked!.Object.Position;
        Restaurant.RunUntil(() => inspector.Faults.Exists(static fault => fault.Contains("which is parked", StringComparison.Ordinal)), seconds: 0.5f);
    }

    [Theory]
    [InlineData("is claimed by Worker2, who is not here")]
    [InlineData("is claimed by Worker1, who has nothing to do with it")]
    [InlineData("is stuck")]
    [InlineData("stands idle beside work")]
    [InlineData("stands in Worker2")]
    public void No_fault_of_a_worker_escapes_him(string fault)
    {
        Restaurant.Open("AB_DRAW=0");
        Inspector inspector = Inspector.Hire();
        Worker[] crew = Restaurant.Hire(2);
        Claim table = Game.ZoneTables[0][0].Cleaning;
        // A text that no arm names ends in the last one, so a new fault needs its own arm. For the
        // absent worker both values on the right are worked out before either is assigned: he
        // reserves the table first and is then switched off.
        Action mischief = fault switch
        {
            "is stuck" => () => crew[0].ThisAgent.IsStopped = true,
            "stands idle beside work" => () => crew[0].thisStateMachine.ChangeState(Worker_State.Idle.instance),
            "stands in Worker2" => () => crew[0].Object.Position = crew[1].Object.Position,
            "is claimed by Worker2, who is not here" => () => (crew[1].Object.Active, _) = (false, table.Reserve(crew[1])),
            _ => () => table.Reserve(crew[0]),
        };

        Restaurant.RunUntil(
            () =>
            {
                // Repeated at each check, because the game may undo it, and a complaint that
                // misses a look starts its time anew; being stuck, for one, has to last 2 seconds.
                mischief();
                return inspector.Faults.Exists(line => line.Contains(fault, StringComparison.Ordinal));
            },
            seconds: 60);
    }
}
