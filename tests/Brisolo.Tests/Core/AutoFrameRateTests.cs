/*
 * Checks how AutoFrameRate picks a frame rate and picture quality from memory, and how it then
 * moves the target by what it measures.
 */
namespace Brisolo.Tests.Core;

public class AutoFrameRateTests
{
    /// <summary>
    /// The target moves in steps of 5 between 30 and 60: 58 would become 63 and ends at 60, and 30
    /// stays at 30. A measurement within 5 of the target, as 40 or 50 for 45, changes nothing.
    /// </summary>
    [Theory]
    [InlineData(30, 55, 35)]
    [InlineData(58, 55, 60)]
    [InlineData(45, 35, 40)]
    [InlineData(30, 20, 30)]
    [InlineData(45, 40, 45)]
    [InlineData(45, 50, 45)]
    public void The_target_follows_what_the_machine_can_do(int target, float measured, int next) =>
        Assert.Equal(next, AutoFrameRate.NextTarget(target, measured));

    [Theory]
    [InlineData(3, 30, PictureQuality.Plain)]
    [InlineData(6, 60, PictureQuality.Good)]
    [InlineData(8, 60, PictureQuality.Best)]
    public void Little_memory_means_simpler_pictures(float gigabytes, int frames, PictureQuality quality)
    {
        GameLoop.Reset();
        Screen.Quality = PictureQuality.Best;

        new SceneObject("Camera").Add<AutoFrameRate>(rate => rate.MemoryGigabytes = gigabytes);
        GameLoop.RunFrame();

        Assert.Equal((frames, quality), (Clock.TargetFrameRate, Screen.Quality));
        Screen.Quality = PictureQuality.Best;
    }

    [Fact]
    public void A_weak_machine_that_keeps_up_is_given_more_frames_step_by_step()
    {
        new SceneObject("Camera").Add<AutoFrameRate>(static rate => rate.MemoryGigabytes = 2);
        GameLoop.RunSeconds(2.5f);
        Screen.Quality = PictureQuality.Best;

        // Two steps of 5 above the 30 that the theory above expects for little memory.
        Assert.Equal(40, Clock.TargetFrameRate);
    }
}
