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
        RunUntil(static () => !Camera.IsFocusing && Camera.IsEnableFocus, seconds: 60);
        List<SceneObject> places = Game.GetFocusGoal();
        Assert.True(places.Count > 1);
        Game.ActiveFocusGoalButton();

        ByName.Press("FocusGoalButton");
        List<SceneObject> seen = [];
        RunUntil(
            () =>
            {
                if (Camera.TargetTransform is { } target && target != Cook.Object && !seen.Contains(target))
                    seen.Add(target);
                return seen.Count > 0 && !Camera.IsFocusing;
            },
            seconds: 60);

        Assert.Equal(places.ToHashSet(), [.. seen]);
        Assert.Equal(places.MinBy(static place => Vector3.Distance(place.Position, Cook.Object.Position)), seen[0]);
        Assert.Equal(Cook.Object, Camera.TargetTransform);
    }
}
