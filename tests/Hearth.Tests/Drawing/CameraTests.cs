/*
 * Checks how a camera maps the world to the screen and back, and which camera is the main one. The
 * tests share a camera that looks down at the origin from 30 units away, tilted and turned by 45
 * degrees.
 */
namespace Hearth.Tests.Drawing;

public class CameraTests
{
    readonly Camera camera;

    public CameraTests()
    {
        var rig = new SceneObject("Camera") { LocalAngles = new Vector3(45, 45, 0) };
        // Forward depends on the angles, which the initializer has set already. Going back along
        // it keeps the origin in the middle of the view.
        rig.LocalPosition = -30 * rig.Forward;
        camera = rig.Add<Camera>();
    }

    [Fact]
    public void What_lies_behind_on_the_floor_is_seen_higher_up()
    {
        Assert.Equal(new Vector2(360, 640), Round(camera.WorldToScreen(Vector3.Zero)));
        // Screen Y grows downwards, so a smaller value is higher up.
        Assert.True(camera.WorldToScreen(new Vector3(1, 0, 1)).Y < 640);
        Assert.True(camera.WorldToScreen(new Vector3(1, 0, -1)).X > 360);
    }

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1600, 900)]
    [InlineData(500, 1200)]
    public void The_ray_through_a_place_on_the_screen_meets_what_is_seen_there(int width, int height)
    {
        Screen.Resize(width, height);
        var thing = new Vector3(3, 1.5f, -2);

        Ray ray = camera.RayAt(camera.WorldToScreen(thing));

        // The cross product is zero when the thing lies on the line of the ray, whatever its
        // distance.
        Vector3 beside = Vector3.Cross(thing - ray.Origin, ray.Direction);
        Assert.True(beside.Length() < 0.001f);
    }

    [Fact]
    public void The_camera_that_was_switched_on_last_is_the_one_we_look_through()
    {
        Camera scene = new SceneObject("CutScene").Add<Camera>();
        Assert.Same(scene, Camera.Main);

        scene.Object.Active = false;
        Assert.Same(camera, Camera.Main);
    }

    static Vector2 Round(Vector2 place) => new(MathF.Round(place.X), MathF.Round(place.Y));
}
