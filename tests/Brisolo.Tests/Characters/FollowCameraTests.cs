/*
 * Checks how the follow camera queues visits to places, runs the actions attached to them and
 * returns to the cook. The constructor opens a restaurant and lets it run for a second, so that
 * the camera has settled before a test notes its position. Most tests queue visits made by Visit,
 * whose actions write into the shared diary, and then compare the diary after a stretch of
 * simulated time. The expected entries therefore depend on how long a visit lasts as well as on
 * the order.
 */
namespace Brisolo.Tests.Characters;

public class FollowCameraTests
{
    readonly List<string> diary = [];
    readonly SceneObject grill, door;

    public FollowCameraTests()
    {
        Restaurant.Open();
        GameLoop.RunSeconds(1);
        grill = new SceneObject("Grill") { Position = new Vector3(5, 0, 5) };
        door = new SceneObject("Door") { Position = new Vector3(0, 0, 5) };
    }

    static FollowCamera Camera => Singletons.followCamera;

    [Fact]
    public void The_camera_visits_what_is_new_and_comes_back_to_the_cook()
    {
        Vector3 home = Camera.Object.Position;
        Camera.Focus(Visit(grill));

        GameLoop.RunSeconds(0.5f);
        Assert.False(Camera.IsEnableFocus);
        // The camera keeps the distance it had from the cook: home minus cook is the offset, and
        // the grill's position is added to it.
        Assert.Equal(home + grill.Position - Restaurant.Cook.Object.Position, Camera.Object.Position, Within(0.01f));

        GameLoop.RunSeconds(1.5f);
        Assert.True(Camera.IsEnableFocus);
        Assert.False(Camera.IsFocusing);
        Assert.Equal(home, Camera.Object.Position, Within(0.01f));
        // One visit is expected to run CompleteAction twice, so whatever is put there must bear
        // being repeated.
        Assert.Equal(["go Grill", "see Grill", "leave Grill", "leave Grill"], diary);
    }

    [Fact]
    public void A_zoom_takes_its_time_and_does_not_follow_the_cook_into_the_next_restaurant()
    {
        Hearth.Camera eye = Camera.Object.Get<Hearth.Camera>()!;
        Vector3 home = Camera.Object.Position;
        Camera.ChangeSizeForce(5, time: 1);
        Camera.ChangeOffsetPositionForce(MyCamera.ORIGIN_OFFSET_POSITION + Vector3.UnitX, time: 1);

        GameLoop.RunSeconds(0.5f);
        Assert.InRange(eye.Size, 5.5f, 10);
        // Half of the second has passed, so half of the 1 m shift is done.
        Assert.Equal(home.X + 0.5f, Camera.Object.Position.X, 0.05f);

        StageSwitch.Swap(1);
        GameLoop.RunSeconds(1);
        // The swap came halfway through both changes. Had they run on, they would have ended at
        // size 5 and 1 m aside.
        Assert.Equal((MyCamera.ORIGIN_OFFSET_SIZE, MyCamera.ORIGIN_OFFSET_POSITION), (eye.Size, MyCamera.Instance!.OffsetPosition));
    }

    [Theory]
    [InlineData(45, -1)]
    [InlineData(135, 1)]
    public void Markers_hover_on_the_cameras_side_and_face_it(int side, float aside)
    {
        Camera.Set(side);
        FollowTarget marker = new SceneObject("Marker", door).Add<FollowTarget>();
        marker.ChangeTargetTransform(grill);
        door.Add<FollowCameraAngle>();
        Restaurant.RunFrames(3);

        // With the grill at (5, 0, 5) the marker hangs at (4, 4.5, 4) for a side of 45 and at (4,
        // 4.5, 6) for 135.
        Assert.Equal(grill.Position + new Vector3(-1, 4.5f, aside), marker.Object.Position, Within(0.01f));
        Assert.Equal(Camera.Object.Forward, door.Forward, Within(0.01f));
    }

    [Fact]
    public void Two_wishes_for_one_place_are_one_visit_but_both_are_told()
    {
        Camera.Focus(Visit(door));
        Camera.Focus(Visit(door));
        Camera.FocusFirst(Visit(grill));

        GameLoop.RunSeconds(2.3f);
        Assert.Equal(["go Grill", "see Grill", "leave Grill", "go Door", "see Door", "leave Door", "go Door", "see Door", "leave Door"], diary);
    }

    [Fact]
    public void A_visit_waits_until_nothing_covers_the_restaurant()
    {
        bool isMapOpen = true;
        // The cover is a question asked again as time goes on, so changing the local variable is
        // enough to let the visit start.
        Camera.AddCover(() => isMapOpen);
        Camera.Focus(Visit(grill));

        GameLoop.RunSeconds(5);
        Assert.Empty(diary);

        isMapOpen = false;
        GameLoop.RunSeconds(0.1f);
        Assert.Equal(["go Grill"], diary);
    }

    [Fact]
    public void The_camera_comes_back_even_when_a_visit_fails()
    {
        Camera.following = false;
        Camera.Focus(new FocusInfo(grill) { GoAction = () => throw new InvalidOperationException("The grill is gone.") });
        Camera.Focus(new FocusInfo(door));
        // The second target is destroyed while its visit is still queued, so the queue has to
        // survive a throwing action and a missing target in a row.
        door.Destroy();

        GameLoop.RunSeconds(5);

        Assert.False(Camera.IsFocusing);
        Assert.Equal(Restaurant.Cook.Object, Camera.TargetTransform);
        ErrorLog.Expect("The grill is gone.");
    }

    [Fact]
    public void A_list_is_visited_in_its_order_and_one_that_goes_first_from_its_end()
    {
        SceneObject[] places = [.. "ABC".Select(static name => new SceneObject($"{name}"))];
        // Only the action of this visit is shared by the lists. It notes the camera's current
        // target, so the diary shows the places themselves and not the grill each time.
        var like = new FocusInfo(grill) { FocusAction = () => diary.Add(Camera.TargetTransform!.Name) };
        Camera.Focus([grill, door], like);
        Camera.FocusFirst([.. places], like);

        GameLoop.RunSeconds(7);

        // The list that goes first ends up reversed, as if A, B and C had been put at the front
        // one after another.
        Assert.Equal(["C", "B", "A", "Grill", "Door"], diary);
        Assert.Equal(Restaurant.Cook.Object, Camera.TargetTransform);
    }

    FocusInfo Visit(SceneObject target) => new(target)
    {
        GoAction = () => diary.Add($"go {target.Name}"),
        FocusAction = () => diary.Add($"see {target.Name}"),
        CompleteAction = () => diary.Add($"leave {target.Name}"),
    };
}
