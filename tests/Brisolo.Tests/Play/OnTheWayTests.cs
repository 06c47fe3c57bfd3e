/*
 * Shows for the grill and the bin that the guide's goal decides whether a station acts on a
 * passer-by. Each test prepares hands and station, and Pass sets a goal elsewhere and leads the
 * cook across. The hands must be unchanged right after it, and changed once he has stood there for
 * two seconds.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Play;

/// <summary>Stations that a newcomer only passes on his way leave his hands alone until he stops there.</summary>
public sealed class OnTheWayTests
{
    const float SecondsToPass = 0.3f;
    const float SecondsToStop = 2;

    public OnTheWayTests() => Open();

    static GameManager Game => Singletons.gameManager;

    [Fact]
    public void The_grill_gives_nothing_to_whoever_is_on_his_way_to_a_dirty_table()
    {
        CoffeeMachine grill = Game.ZoneCoffeeMachines[0][0];
        // With food ready, empty hands can only mean that the grill held it back.
        RunUntil(() => grill.Output.Count > 2, seconds: 30);
        Game.ZoneTables[0][0].SetGarbageCount(2);

        Pass(grill.Object.GetInChildren<PickupZone>()!, GuideIndex.Clean_Table);
        Assert.Empty(Cook.GetItems);

        GameLoop.RunSeconds(SecondsToStop);
        Assert.NotEmpty(Cook.GetItems);
    }

    [Fact]
    public void The_bin_takes_nothing_from_whoever_is_on_his_way_to_the_counter()
    {
        Carry(ItemType.Burger1, 2);

        Pass(Game.ZoneTrashBox[0][0], GuideIndex.Put_It_Counter1);
        Assert.Equal(2, Cook.GetItems.Count);

        GameLoop.RunSeconds(SecondsToStop);
        Assert.Empty(Cook.GetItems);
    }

    /// <summary>Walks over the station's floor, and then stops on it.</summary>
    static void Pass(Component station, GuideIndex goal)
    {
        GuideManager.Instance!.GuideIndex = goal;
        GuideManager.Instance.Resume();
        // The guide needs a target before he walks, or he would not be on his way to anything.
        RunUntil(static () => GuideManager.Instance!.Target != null);
        StandAt(station);
        PushStick(0, -1, SecondsToPass);
        // The push has carried him off, so he is set on the station again to stop there.
        StandAt(station);
    }
}
