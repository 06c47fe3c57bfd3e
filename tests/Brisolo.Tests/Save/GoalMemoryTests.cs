/*
 * Puts made-up goals into the current restaurant and checks what LevelObjectSetting makes of a
 * stored count of reached goals per row. Return sets the flows and the counts before that call,
 * and Goal and Find build the goals from names. The objects stay in a dictionary, so that a test
 * can ask afterwards which are active.
 */
using Vantrel.Util;

namespace Brisolo.Tests.Save;

/// <summary>What stands open in a restaurant that was left half-way.</summary>
public sealed class GoalMemoryTests
{
    readonly Dictionary<string, SceneObject> things = [];

    public GoalMemoryTests() => Restaurant.Open();

    static GameManager Game => Singletons.gameManager;

    [Fact]
    public void Reached_goals_show_what_they_gave_and_later_ones_hide_what_they_will_give()
    {
        Return(
            [1, 0],
            new StageFlow(Goal(check: ["Door"], create: ["Grill pad"], hide: ["Fence"]), Goal(check: ["Grill"], create: ["Counter pad"])),
            new StageFlow(Goal(check: ["Door"], create: ["Office pad"], hide: ["Fence", "Ribbon"])));

        // Row 0 has one goal reached, so Door and Grill pad show and Fence is hidden, while
        // Counter pad waits for the second goal. Row 1 has none, so Office pad stays hidden and
        // Ribbon stands.
        Assert.Equal(["Door", "Grill pad", "Ribbon"], things.Values.Where(thing => thing.Active).Select(thing => thing.Name).Order());
    }

    [Fact]
    public void An_update_that_adds_goals_takes_nothing_back()
    {
        Return(
            [2, 7],
            new StageFlow(Goal(create: ["Grill pad"]), Goal(create: ["Counter pad"]), Goal(create: ["Window pad"])),
            new StageFlow(Goal(create: ["Office pad"])),
            new StageFlow(Goal(create: ["Kiosk pad"])));

        // The stored 7 is cut to the one goal that row 1 has, and the row without a stored count
        // starts at 0.
        Assert.Equal([2, 1, 0], Game.StageFlowIndex);
        Assert.Equal(["Counter pad", "Grill pad", "Office pad"], things.Values.Where(thing => thing.Active).Select(thing => thing.Name).Order());
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 1)]
    [InlineData(2, 0)]
    public void Upgrades_that_goals_gave_and_nobody_bought_are_still_there(int grade, int left)
    {
        CounterNode slot = Game.ZoneNodes[0].OfType<CounterNode>().First();
        Game.CurInstanceData!.zoneNodeGrade[0].Refill(Game.ZoneNodes[0].Select(node => node == slot ? grade : -1));
        var upgrade = new Progress { checkObjects = [], upgradeAreaObjects = [slot.upgradeArea!.Object] };

        // Two of the three reached goals give an upgrade, so grade and upgrades left add up to 2.
        Return([3], new StageFlow(upgrade, Goal(), upgrade));
        Assert.Equal((grade, left), (slot.grade, slot.upgradeCount));
        Assert.Equal(left > 0, slot.upgradeArea.Object.Active);
    }

    static void Return(int[] reached, params StageFlow[] flows)
    {
        Game.CurStage.StageFlows = flows;
        Game.CurInstanceData!.stageFlowIndex.Refill(reached);
        Game.LevelObjectSetting();
    }

    Progress Goal(string[]? check = null, string[]? create = null, string[]? hide = null) =>
        new() { checkObjects = Find(check), createObjects = Find(create), disableObjects = Find(hide) };

    /// <summary>
    /// One name gives one object, however many goals use it; null gives an empty array.
    /// </summary>
    SceneObject[] Find(string[]? names) =>
        [.. names?.Select(name => things.TryGetValue(name, out SceneObject? thing) ? thing : things[name] = new SceneObject(name)) ?? []];
}
