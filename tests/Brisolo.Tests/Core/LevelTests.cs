/*
 * Checks how training levels show on the cook and the helpers, and that each event stage keeps its
 * own. The tests set levels through GameManager or the staff list, then read the animator, the
 * preferences or the particle that result. Where a stage is changed for real, the test waits for
 * the loading to end before it looks.
 */
using Game.StaffRoom;

namespace Brisolo.Tests.Core;

public sealed class LevelTests
{
    static GameManager Game => Singletons.gameManager;

    /// <summary>
    /// Level 4 gives 1 + 4 x 0.025 = 1.1, and the boost at level 2 adds 0.075. Riding lowers the
    /// stride to 0.34 in spite of both.
    /// </summary>
    [Theory]
    [InlineData(4, Boost.NoLevel, false, 1.1f)]
    [InlineData(4, 2, false, 1.175f)]
    [InlineData(4, 2, true, 0.34f)]
    public void Legs_keep_up_with_the_cook_and_hardly_move_on_wheels(int level, int boostLevel, bool isRiding, float stride)
    {
        Restaurant.Open();
        (Game.PlayerMoveSpeedBoost.Current.Level, Game.PlayerMoveSpeedBoost.Current.IsWorn) = (boostLevel, isRiding);
        Game.PlayerMoveSpeedLevel = level;

        Assert.Equal(stride, Restaurant.Cook.ThisAnimator!.GetFloat("MoveSpeed"), 0.0001f);
    }

    [Fact]
    public void The_legs_of_the_staff_get_quicker_with_every_third_level()
    {
        Restaurant.Open();
        Restaurant.Unlock(1);
        Worker helper = Assert.Single(Game.CurStage.WorkersAtWork);
        var strides = new List<float>();
        for (int level = 0; level <= 8; level++)
        {
            StaffRoomManager.CurStageStaff[0].SetLevel(level);
            helper.KeepPace();
            // Turns the stride back into steps of 0.025, so 1.05 counts as 2. The expected steps
            // are (level + 1) / 3 without remainder, and the rounding below removes the float
            // error.
            strides.Add((helper.ThisAnimator!.GetFloat("MoveSpeed") - 1) / 0.025f);
        }

        Assert.Equal([0, 0, 1, 1, 1, 2, 2, 2, 3], strides.Select(static stride => (int)MathF.Round(stride)));
    }

    [Fact]
    public void Each_event_has_levels_of_its_own()
    {
        Restaurant.Open();
        Game.PlayerTotalMaxCountLevel = 3;
        Game.StageId = 1000;
        // The same property now writes to the event's own key, so the 3 of the restaurant must
        // come back with stage 0.
        Game.PlayerTotalMaxCountLevel = 1;

        Game.StageId = 0;
        Assert.Equal(3, Game.PlayerTotalMaxCountLevel);
        Assert.Equal(1, Preferences.GetInt("PlayerTotalEventMaxCountLevel1000"));

        Game.DeleteEventData(1000);
        Game.StageId = 1000;
        Assert.Equal(0, Game.PlayerTotalMaxCountLevel);
    }

    [Fact]
    public void A_cook_who_trained_on_the_island_still_shows_it_when_he_comes_back()
    {
        Restaurant.EnterStage(1000);
        Game.PlayerTotalMoveSpeedLevel = 1;

        // The visit to stage 0 comes first, so that the second check sees a real return to the
        // island, with the particle started anew.
        Assert.False(IsSeenToBeQuickIn(0));
        Assert.True(IsSeenToBeQuickIn(1000));
    }

    static bool IsSeenToBeQuickIn(int stageId)
    {
        // A true result means that the change has begun; the cook is looked at once isLoading has
        // ended.
        Assert.True(Game.StageChange(stageId));
        Restaurant.RunUntil(static () => !Game.isLoading, seconds: 20);
        return Restaurant.Cook._speedUpParticle!.IsPlaying;
    }
}
