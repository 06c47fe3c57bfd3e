/*
 * Checks the film that is shown when the first door has been paid for, and the state it leaves
 * behind. The constructor begins a restaurant for each test case, the tests buy the door through
 * its pad, and CafeOpening.isOnBoarding tells whether the film is running. The camera goes on
 * focusing for a while after that flag falls, so tests that look at the camera or move the cook
 * wait for both.
 */
using Brisolo.Game.UI;
using Brisolo.OnBoarding;

namespace Brisolo.Tests.Opening;

public sealed class OpeningTests
{
    const int UsualAngle = 45;

    public OpeningTests() => Restaurant.Begin();

    static GameManager Game => Singletons.gameManager;

    static DoorCreateArea Pad => Game.ZoneDoorCreateAreas[0][0];

    [Theory]
    [InlineData(UsualAngle, DoorDirection.LowerLeft)]
    [InlineData(UsualAngle, DoorDirection.Unknown)]
    [InlineData(135, DoorDirection.LowerLeft)]
    public void However_it_is_filmed_the_door_is_open_afterwards_and_the_cook_walks_in(int angle, DoorDirection side)
    {
        // Angle and side are set before the door is bought, because the film starts from the
        // purchase.
        Game.CurStageData!.camera_angle = angle;
        Game.CurStage.DoorDirectionType = side;
        (Vector3 fromCook, float size) = (Camera.Main!.Object.Position - Restaurant.Cook.Object.Position, Camera.Main.Size);

        Pad.CreateForCheat();
        GameLoop.RunSeconds(0.2f);
        // With an unknown side there is no film at all, yet the door must still end up open.
        Assert.Equal(side != DoorDirection.Unknown, CafeOpening.isOnBoarding);
        Restaurant.RunUntil(static () => !CafeOpening.isOnBoarding && !Singletons.followCamera.IsFocusing, seconds: 15);

        Assert.True(Pad.door.Active);
        Vector3 place = Camera.Main!.Object.Position;
        Assert.Equal(angle, Camera.Main.Object.Angles.Y, 0.1f);
        Assert.Equal(size, Camera.Main.Size, 0.01f);
        // The distance between camera and cook is compared only at the usual angle; at 135 just
        // the angle and the size are checked.
        Assert.True(angle != UsualAngle || Vector3.Distance(fromCook, place - Restaurant.Cook.Object.Position) < 0.1f);
        // A camera that still follows the cook has to move when he does.
        Restaurant.PushStick(0, 1, seconds: 0.5f);
        Assert.NotEqual(place, Camera.Main.Object.Position);
    }

    [Theory]
    [InlineData(UsualAngle)]
    [InlineData(135)]
    public void A_door_that_is_paid_behind_a_window_is_filmed_when_that_has_closed(int angle)
    {
        Game.CurStageData!.camera_angle = angle;
        SettingView window = Singletons.uiManager.Windows.Open<SettingView>()!;

        Pad.CreateForCheat();
        // Two seconds are ten times what the film needs to start when no window is open.
        GameLoop.RunSeconds(2);
        Assert.False(CafeOpening.isOnBoarding);

        window.Close();
        Restaurant.RunUntil(static () => CafeOpening.isOnBoarding);
        Restaurant.RunUntil(static () => !CafeOpening.isOnBoarding, seconds: 15);
        Assert.True(Pad.door.Active);
    }

    [Fact]
    public void The_new_door_swings_open_for_whoever_stands_in_it_and_shuts_behind_him()
    {
        Animator leaves = Pad.door.Get<Door>()!.doorAnimator;
        Pad.CreateForCheat();
        Restaurant.RunUntil(static () => CafeOpening.isOnBoarding);
        Restaurant.RunUntil(static () => !CafeOpening.isOnBoarding && !Singletons.followCamera.IsFocusing, seconds: 15);

        Restaurant.Cook.PutAt(Pad.door.Position);
        Restaurant.RunUntil(IsOpen, seconds: 0.5f);
        Restaurant.Cook.PutAt(Game.StartOfStage);
        Restaurant.RunUntil(() => !IsOpen(), seconds: 0.5f);

        // Two flags of the animator stand for an open door, and either will do here.
        bool IsOpen() => leaves.GetBool("Open") || leaves.GetBool("OutOpen");
    }

    [Fact]
    public void Nobody_leaves_during_the_film_and_one_that_breaks_off_leaves_no_trace()
    {
        Pad.CreateForCheat();
        GameLoop.RunSeconds(0.2f);
        Assert.False(Game.StageChange(1));
        // No frame runs between this and the checks, so the door, the camera and the joystick must
        // be put right while the routine is being stopped.
        Pad.StopAllRoutines();

        Assert.False(CafeOpening.isOnBoarding);
        Assert.True(Pad.door.Active);
        Assert.True(Singletons.followCamera.IsFollowingMode);
        Assert.True(Singletons.Joystick.IsLive);
    }
}
