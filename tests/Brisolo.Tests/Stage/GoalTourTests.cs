/*
 * Checks the button that leads the camera to what can be built: the order and completeness of the
 * tour, and how long the button is offered. Both tests build a number of things first and then
 * watch the camera or the button while the loop runs.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stage;

public sealed class GoalTourTests
{
    static GameManager Game => Singletons.gameManager;

    static FollowCamera Camera => Singletons.followCamera;

    [Fact]
    public void Its_button_leads_the_camera_to_all_that_can_be_built_nearest_first_and_back_to_the_cook()
    {
        Begin();
        BuildFirst(16);
        // Building may move the camera by itself, so that has to end before the tour is started.
        RunUntil(static () => !Camera.IsFocusing && Camera.IsEnableFocus, seconds: 60);
        List<SceneObject> places = Game.GetFocusGoal();
        Assert.True(places.Count > 1);
        Game.ActiveFocusGoalButton();

        ByName.Press("FocusGoalButton");
        List<SceneObject> seen = [];
        RunUntil(
            () =>
            {
                // Targets are noted at first sight and without the cook, so the first entry is
                // where the tour began.
                if (Camera.TargetTransform is { } target && target != Cook.Object && !seen.Contains(target))
                    seen.Add(target);
                // The camera is not focusing before the tour starts either, so at least one place
                // must have been seen.
                return seen.Count > 0 && !Camera.IsFocusing;
            },
            seconds: 60);

        Assert.Equal(places.ToHashSet(), [.. seen]);
        Assert.Equal(places.MinBy(static place => Vector3.Distance(place.Position, Cook.Object.Position)), seen[0]);
        Assert.Equal(Cook.Object, Camera.TargetTransform);
    }

    /// <summary>The stars are full before everything is built.</summary>
    [Fact]
    public void Its_button_shows_for_as_long_as_something_is_for_sale()
    {
        EnterStage(1);
        BuildFirst(60);
        RepeatWhile(static () => Game.StageProgress < 100, static () =>
        {
            Assert.NotNull(ByName.Find("FocusGoalButton"));
            BuildFirst(1);
            GameLoop.RunSeconds(3);
        });

        Assert.Null(ByName.Find("FocusGoalButton"));
    }
}
