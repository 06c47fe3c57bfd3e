/*
 * Pushes the stick and checks how far, where and how smoothly the cook walks. Every test starts
 * from a freshly opened restaurant and moves him through the joystick, not by calling his own
 * methods. DistanceWalked measures the straight line between start and end, so it equals the way
 * walked only where nothing is in his path.
 */
namespace Brisolo.Tests.Characters;

public class PlayerMoveTests
{
    public PlayerMoveTests() => Restaurant.Open();

    static Player Cook => Restaurant.Cook;

    [Fact]
    public void Half_a_stick_walks_at_half_the_speed()
    {
        Cook.ThisAgent.Warp(new Vector3(5, 0, 5));

        float full = DistanceWalked(1);
        float half = DistanceWalked(0.5f);

        // Each walk lasts one second, so metres walked can be compared with speed directly.
        Assert.Equal(Cook.MoveSpeed, full, 0.2f);
        Assert.Equal(Cook.MoveSpeed / 2, half, 0.05f);
        // A push of 0.09 falls into the dead zone and must not move him at all.
        Assert.Equal(0, DistanceWalked(0.09f));
    }

    [Fact]
    public void The_cook_runs_while_the_stick_is_pushed()
    {
        Singletons.Joystick.Hold(Vector2.UnitY);
        GameLoop.RunSeconds(0.2f);
        Assert.Equal("Run", Cook.ThisAnimator!.StateName);

        Singletons.Joystick.Hold(null);
        GameLoop.RunSeconds(0.2f);
        Assert.Equal("Idle", Cook.ThisAnimator.StateName);
    }

    [Fact]
    public void Nobody_walks_while_the_camera_is_elsewhere()
    {
        Singletons.followCamera.Focus(new SceneObject("Grill"));
        GameLoop.RunFrame();

        // The time is kept short so that the camera is still away when it ends.
        Assert.Equal(0, DistanceWalked(1, seconds: 0.9f));
        Assert.False(Cook.ThisAnimator!.GetBool("Run"));
    }

    [Theory]
    [InlineData(-14, 0)]        // in the middle of the street
    [InlineData(-40, 36)]       // on the pavement's far end, where guests walk and he may not
    public void Whoever_was_put_beside_the_floor_is_put_back(float x, float z)
    {
        // The agent is off while he is moved, so that he really lands beside the floor and has to
        // find back once it is on again.
        Cook.ThisAgent.Enabled = false;
        Cook.Object.Position = new Vector3(x, 0, z);
        Cook.ThisAgent.Enabled = true;

        Restaurant.PushStick(0, 1, seconds: 0.1f);

        Assert.True(Cook.ThisAgent.IsOnSurface);
    }

    [Fact]
    public void Ten_minutes_of_wild_steering_never_stop_shake_or_lift_the_cook()
    {
        // Allows a frame a fifth more than an even pace: at 5 m a second and 60 frames that is 5 *
        // 1.2 / 60 = 0.1 m.
        const float LongestStep = 1.2f / Clock.FramesPerSecond;       // for each metre a second

        for (int second = 0; second < 600; second++)
        {
            float angle = Dice.Range(0, MathF.Tau);
            Singletons.Joystick.Hold(new Vector2(MathF.Cos(angle), MathF.Sin(angle)));
            GameLoop.RunSeconds(0.4f);                                // to turn, and to find the way along a wall

            Vector3 way = default;
            for (int frame = 0; frame < 36; frame++)
            {
                Vector3 before = Cook.Object.Position;
                GameLoop.RunFrame();
                Vector3 step = Cook.Object.Position - before;

                Assert.True(Cook.ThisAgent.IsOnSurface);
                Assert.Equal(0, Cook.Object.Position.Y, 0.01f);
                Assert.InRange(step.Length(), 0, Cook.MoveSpeed * LongestStep);
                // A negative product means that a step turned back against the one before. The
                // first step is compared with zero and passes.
                Assert.True(Vector3.Dot(step, way) > -0.0001f, $"The cook shakes at {before}.");
                way = step;
            }

            Vector3 ahead = Cook.Object.Position + (Cook.Object.Forward * 0.5f);
            bool isFree = Navigation.FindNearest(ahead, 0.01f, out _);
            // Standing still is allowed only if the point half a metre ahead lies off the floor.
            Assert.True(!isFree || way.Length() > 0.01f, $"The cook is stuck at {Cook.Object.Position}.");
        }
    }

    static float DistanceWalked(float push, float seconds = 1)
    {
        Vector3 start = Cook.Object.Position;
        Restaurant.PushStick(0, push, seconds);
        return Vector3.Distance(start, Cook.Object.Position);
    }
}
