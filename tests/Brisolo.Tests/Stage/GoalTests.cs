/*
 * Checks how rows of goals move on, both for the stage and for ZoneGoals, with small made-up goals
 * in place of a real stage's. A goal made by Goal writes its name into a shared list when it is
 * reached, so the order of that list is the order of progress. Follow puts the rows into the
 * current stage, and the game loop does the rest.
 */
namespace Brisolo.Tests.Stage;

public sealed class GoalTests
{
    readonly List<string> reached = [];

    public GoalTests()
    {
        Restaurant.Begin();
        // Two stars are enough for goals that name no level, and too few for the one that asks for
        // three.
        Game.CurInstanceData!.stageStarLevel = 2;
    }

    static GameManager Game => Singletons.gameManager;

    [Fact]
    public void Each_row_goes_as_far_as_it_can_one_goal_a_frame_and_the_last_row_first()
    {
        SceneObject house = new("House", active: false);
        // The table hangs under an inactive house, so it does not count as present until the house
        // is activated.
        SceneObject table = new("Table", house);
        Follow(
            [Goal("a"), Goal("b"), Goal("never") with { checkObjects = null }],
            [Goal("waits for the table") with { checkObjects = [table] }],
            [Goal("c"), Goal("waits for stars") with { starLevel = 3 }]);

        Restaurant.RunUntil(() => reached.Count > 0);
        Assert.Equal(["c"], reached);
        GameLoop.RunSeconds(1);
        Assert.Equal(["c", "a", "b"], reached);
        Assert.Equal([2, 0, 1], Game.StageFlowIndex);
        // Three of the six goals are reached (2 + 0 + 1), which makes 50 percent.
        Assert.Equal(50, Game.StageProgress);

        house.Active = true;
        Game.CurInstanceData!.stageStarLevel = 3;
        GameLoop.RunSeconds(1);
        Assert.Equal(["waits for stars", "waits for the table"], reached[3..]);
    }

    [Fact]
    public void A_goal_that_fails_to_tell_holds_nobody_up()
    {
        // The first goal throws when it reports; the row must still go on to the second, and the
        // error must be logged.
        Follow([Goal("a") with { progressEvent = static () => throw new InvalidOperationException("Nobody listens.") }, Goal("b")]);
        GameLoop.RunSeconds(1);
        Assert.Equal(["b"], reached);
        ErrorLog.Expect("Nobody listens.");
    }

    [Fact]
    public void Goals_by_zone_ask_for_no_stars_and_fall_back_when_something_is_gone()
    {
        SceneObject table = new("Table");
        // The first goal asks for nine stars while the record has two, and is reached all the
        // same. Null checkObjects block their row for good, so the goal behind is not reached
        // either.
        var goals = new Brisolo.Save.ZoneGoals(
            new StageFlow(Goal("a") with { starLevel = 9 }, Goal("table") with { checkObjects = [table] }),
            new StageFlow(Goal("never") with { checkObjects = null }, Goal("behind it")));
        Game.StartRoutine(goals.CheckProgress());
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(["a", "table"], reached);

        table.Active = false;
        GameLoop.RunSeconds(0.5f);
        // The live index falls back from 2 to 1 when the table goes, but the saved one keeps the
        // furthest point.
        Assert.Equal([1, 0], goals.ZoneProgressIndex);
        Assert.Equal([2, 0], Game.CurInstanceData!.zoneProgressIndex);

        table.Active = true;
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(["a", "table", "table"], reached);
    }

    /// <summary>
    /// An empty checkObjects has nothing to wait for, so such a goal is reached at once; null would
    /// mean never.
    /// </summary>
    Progress Goal(string name) => new() { checkObjects = [], progressEvent = () => reached.Add(name) };

    static void Follow(params Progress[][] rows)
    {
        Game.CurStage.StageFlows = [.. rows.Select(row => new StageFlow(row))];
        // One index for each row, all back at the first goal.
        Game.StageFlowIndex = new int[rows.Length];
    }
}
