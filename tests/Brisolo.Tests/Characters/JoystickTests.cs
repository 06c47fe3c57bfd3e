/*
 * Feeds touches, mouse and keys into Input and reads the resulting direction from the joystick.
 * The constructor opens a restaurant, which brings the joystick with it. Input has to be followed
 * by frames before the direction is read, and Touch does both. The first touch sets the centre of
 * the pad, and later places count from there.
 */
namespace Brisolo.Tests.Characters;

public class JoystickTests
{
    const float PadRadius = 100;
    static readonly Vector2 Somewhere = new(300, 700);

    public JoystickTests() => Restaurant.Open();

    static Vector2 Push => Singletons.Joystick.Direction;

    [Fact]
    public void The_pad_comes_to_the_finger_and_the_knob_follows_it()
    {
        Touch(Somewhere);
        Assert.Equal(Vector2.Zero, Push);

        Touch(Somewhere + new Vector2(PadRadius / 2, 0));
        Assert.Equal(0.5f, Push.X, 0.01f);

        // Screen y grows downwards while the push grows upwards, hence the minus. Five radii still
        // give a push of 1.
        Touch(Somewhere - new Vector2(0, 5 * PadRadius));
        Assert.Equal(1, Push.Y, 0.01f);

        Touch(Somewhere, isDown: false);
        Assert.Equal(Vector2.Zero, Push);
    }

    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(0, -1, 90)]
    [InlineData(-1, 1, 225)]
    public void The_push_is_an_angle_too(float right, float down, float degrees)
    {
        VirtualJoystick stick = VirtualJoystick.Instance!;
        Touch(Somewhere);
        Touch(Somewhere + (new Vector2(right, down) * PadRadius));
        Assert.Equal(degrees, stick.inputAngle, 0.1f);

        stick.ChangeFormRadianArray(12);
        Assert.Equal(-1, Push.Y, 0.01f);

        // The finger is still down, so it is the switch alone that ends the movement.
        stick.IsEnableTouch = false;
        GameLoop.RunFrame();
        Assert.False(stick.IsMove);
    }

    [Fact]
    public void Mouse_and_keys_steer_as_well()
    {
        Input.FeedPointer(Somewhere, isDown: true);
        GameLoop.RunFrame();
        GameLoop.RunFrame();
        Input.FeedPointer(Somewhere - new Vector2(PadRadius, 0), isDown: true);
        GameLoop.RunFrame();
        GameLoop.RunFrame();
        Assert.Equal(-1, Push.X, 0.01f);

        Input.FeedPointer(Somewhere, isDown: false);
        Input.FeedKey(Key.W, isDown: true);
        Input.FeedKey(Key.Right, isDown: true);
        GameLoop.RunFrame();
        GameLoop.RunFrame();
        // Up and right together give about 0.71 each, so a diagonal is no stronger than a single
        // key.
        Assert.Equal(Vector2.Normalize(Vector2.One), Push);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_press_on_a_button_steers_once_it_is_a_drag_unless_that_moves_a_list(bool isInList, float steers)
    {
        var canvas = new SceneObject("Hud");
        canvas.Add<Canvas>();
        if (isInList)
            canvas.Add<ScrollView>();
        var button = new SceneObject("Button", canvas);
        button.Add<Image>();
        button.Add<Button>();
        button.Position = Screen.ToCanvas(Somewhere);

        Touch(Somewhere);
        Touch(Somewhere + new Vector2(PadRadius / 4, 0));
        // A quarter of the radius is still a press, whereas without a button half a radius already
        // steers.
        Assert.Equal(Vector2.Zero, Push);

        Touch(Somewhere + new Vector2(PadRadius, 0));
        Assert.Equal(steers, Push.X, 0.01f);
    }

    static void Touch(Vector2 place, bool isDown = true)
    {
        Input.FeedTouch(1, place, isDown);
        GameLoop.RunFrame();
        GameLoop.RunFrame();
    }
}
