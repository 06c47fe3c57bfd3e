/*
 * Walks an agent along x for three seconds at an obstacle standing across its way, asking for a
 * detour anew in each frame, and checks whether it gets past x = 1.
 */
namespace Hearth.Tests;

public class DetourTests
{
    /// <summary>Somebody walks along x and meets a thing with its broad side.</summary>
    [Theory]
    [InlineData("post", 0.3f, 0.3f, false, 0, true)]
    [InlineData("bin", 0.8f, 0.7f, false, 0.1f, true)]
    [InlineData("table with chairs", 2.4f, 2.4f, true, 0, true)]
    [InlineData("counter", 3.2f, 0.9f, false, 0.5f, false)]
    [InlineData("wall", 12, 0.3f, false, 0, false)]
    [InlineData("end of a wall, just missed", 12, 0.3f, false, 6.1f, true)]
    public void Whoever_is_steered_goes_round_small_things_and_corners(string what, float width, float depth, bool isRound, float beside, bool passes)
    {
        new SceneObject("Floor").Add<NavSurface>(floor => floor.AddFloor(Vector3.Zero, new Vector3(20, 0, 20)));
        // Width lies along z, across the walk: the wall of 12 ends at z = 6, so a start at 6.1
        // misses it by 0.1.
        new SceneObject(what).Add<NavObstacle>(thing => (thing.Size, thing.IsRound) = (new Vector3(depth, 2, width), isRound));
        NavAgent cook = new SceneObject("Cook") { Position = new Vector3(-3, 0, beside) }.Add<NavAgent>();

        for (int frame = 0; frame < 3 * Clock.FramesPerSecond; frame++)
        {
            // Where there is no detour, the step goes straight on; unhindered, the cook gets from
            // x = -3 to 6.
            cook.Move((cook.FindDetour(Vector3.UnitX) ?? Vector3.UnitX) * 3 * Clock.FrameSeconds);
            GameLoop.RunFrame();
        }

        Assert.Equal(passes, cook.Object.Position.X > 1);
    }
}
