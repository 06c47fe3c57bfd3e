/*
 * Reaches the last star level by cheat, waits for the monument to appear before the camera, and
 * checks that a rebuilt restaurant still has it.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stage;

public sealed class StructureTests
{
    static GameManager Game => Singletons.gameManager;

    static SceneObject Monument => Game.CurStage.StructuralController!.GetTransform(0)!;

    [Fact]
    public void The_last_star_level_brings_a_monument_before_the_camera_and_it_is_there_on_return()
    {
        Open();
        Game.MaxLevelUpCheat();
        Game.MaxLevelUpCheat();
        Assert.False(Monument.Active);

        RunUntil(
            () =>
            {
                // Closes the top window at each check, so that none stays open during the wait.
                Singletons.uiManager.Windows.Top?.Close();
                return Monument.Active;
            },
            seconds: 120);
        Assert.Equal(Monument, Singletons.followCamera.TargetTransform);

        // Monument is looked up anew afterwards, so the assertion concerns the rebuilt
        // restaurant's object.
        StageSwitch.Swap(0);
        GameLoop.RunSeconds(1);
        Assert.True(Monument.Active);
    }
}
