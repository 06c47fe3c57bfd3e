/*
 * Checks how fast a food machine fills its output and how the cook empties it. The constructor
 * opens the restaurant and switches on a machine slot without building it, so a test calls
 * slot.Build() before it reads Machine, which is taken from that slot. The tests then put the cook
 * at the machine, run the game loop for a set time and compare what lies on the output with what
 * is in his hands.
 */
namespace Brisolo.Tests.Stations;

public class MachineTests
{
    /// <summary>
    /// Arrivals are noticed only after a whole frame has run, so a time can't match to the last
    /// digit.
    /// </summary>
    const float FrameTolerance = 0.06f;     // seconds

    readonly CoffeeMachineNode slot;

    public MachineTests()
    {
        Restaurant.Open();
        slot = (CoffeeMachineNode)Singletons.gameManager.ZoneNodes[0].First(node => node.NodeType == ENodeType.Machine && !node.Object.Active);
        slot.Object.Active = true;
    }

    static Player Cook => Restaurant.Cook;

    CoffeeMachine Machine => slot.coffeeMachine;

    [Fact]
    public void A_new_machine_serves_at_once_then_every_two_seconds_until_six_lie_there()
    {
        slot.Build();
        double built = Clock.Now;
        var times = new List<double>();
        while (Clock.Now < built + 15)
        {
            GameLoop.RunFrame();
            // A loop, not a single check, so that two pieces landing in one frame would get two
            // entries.
            while (times.Count < Machine.Ingredients.Count)
                times.Add(Clock.Now - built);
        }

        // The first piece comes after 0.6 s and five more at steps of two: 0.6 + 5 * 2 = 10.6. The
        // loop above ran for 15 s, so a seventh piece at 12.6 would lengthen the list and fail the
        // test.
        Assert.Equal([0.6, 2.6, 4.6, 6.6, 8.6, 10.6], times, (due, came) => Math.Abs(due - came) < FrameTolerance);
        Assert.True(Machine._maxObject!.ActiveInHierarchy);
    }

    [Fact]
    public void The_cook_takes_what_he_can_carry_and_then_makes_room_for_others()
    {
        slot.Build();
        Machine.SetCount(70);
        Assert.Equal(6, Machine.Ingredients.Count);

        Restaurant.StandAt(Machine);
        GameLoop.RunSeconds(0.2f);
        Assert.False(Machine._maxObject!.Active);
        GameLoop.RunSeconds(1);

        Assert.Equal(Cook.MaxCount, Cook.GetItems.Count);
        Assert.False(Machine.Output.Claim.IsBusy);
    }

    [Fact]
    public void Whoever_waits_at_an_empty_machine_gets_each_piece_and_never_one_too_many()
    {
        Singletons.gameManager.PlayerMaxCountLevel = 1;
        slot.Build();
        Restaurant.StandAt(Machine);
        // Pieces come at 0.6 and 2.6 s and the third is due at 4.6, so three seconds give exactly
        // two.
        GameLoop.RunSeconds(3);
        Assert.Equal(2, Cook.GetItems.Count);

        GameLoop.RunSeconds(20);
        Assert.Equal(Cook.MaxCount, Cook.GetItems.Count);
    }

    [Fact]
    public void Whoever_comes_with_full_hands_need_not_come_again()
    {
        slot.Build();
        Restaurant.RepeatWhile(static () => Cook.Room > 0, static () => Cook.CreateItem(ItemType.Burger1));
        GuideManager.Instance!.GuideIndex = GuideIndex.PickUp_Coffee1;
        Restaurant.StandAt(Machine);
        GameLoop.RunSeconds(0.5f);

        // The guide goes on to the next step although the cook could take nothing, since what he
        // carries already fills his hands.
        Assert.Equal(GuideIndex.Put_It_Counter1, GuideManager.Instance.GuideIndex);
        Assert.False(Machine.Output.Claim.IsBusy);
    }

    [Fact]
    public void Cups_in_the_hands_leave_no_place_for_food()
    {
        slot.Build();
        Machine.SetCount(3);
        Cook.CreateItem(ItemType.EmptyCup);
        Restaurant.StandAt(Machine);
        GameLoop.RunSeconds(1);

        Assert.Single(Cook.GetItems);
    }
}
