/*
 * Checks how pointer, keys and touches that are fed between frames appear to the game. Feed calls
 * only hand over a change, and GameLoop.RunFrame makes it readable, so the tests alternate the
 * two. Pressed and released states last a single frame, which is why the number of frames run
 * before each check matters.
 */
namespace Hearth.Tests;

public class InputTests
{
    [Fact]
    public void A_press_lasts_one_frame_and_holding_lasts_until_the_release()
    {
        Input.FeedPointer(new Vector2(100, 200), isDown: true);
        GameLoop.RunFrame();
        Assert.Equal((true, true, false), (Input.Pointer.IsDown, Input.Pointer.WasPressed, Input.Pointer.WasReleased));
        Assert.Equal(new Vector2(100, 200), Input.Pointer.Position);

        GameLoop.RunFrame();
        // Nothing was fed for this frame: the pointer stays down but no longer counts as just
        // pressed.
        Assert.Equal((true, false, false), (Input.Pointer.IsDown, Input.Pointer.WasPressed, Input.Pointer.WasReleased));

        Input.FeedPointer(new Vector2(110, 200), isDown: false);
        GameLoop.RunFrame();
        Assert.Equal((false, false, true), (Input.Pointer.IsDown, Input.Pointer.WasPressed, Input.Pointer.WasReleased));
        // Moved is the way since the frame before: 110 - 100 = 10.
        Assert.Equal(new Vector2(10, 0), Input.Pointer.Moved);

        GameLoop.RunFrame();
        Assert.False(Input.Pointer.WasReleased);
    }

    [Fact]
    public void A_key_that_was_hit_between_two_frames_is_not_lost()
    {
        Input.FeedKey(Key.Escape, isDown: true);
        Input.FeedKey(Key.Escape, isDown: false);

        // Both changes were waiting, but this frame takes only the press and the next one the
        // release. Taken together, they would cancel out.
        GameLoop.RunFrame();
        Assert.True(Input.WasPressed(Key.Escape));
        GameLoop.RunFrame();
        Assert.True(Input.WasReleased(Key.Escape));
        GameLoop.RunFrame();
        Assert.False(Input.IsDown(Key.Escape) || Input.WasReleased(Key.Escape));
    }

    [Fact]
    public void Two_clicks_between_two_frames_both_press_the_button_under_them()
    {
        var screen = new SceneObject("Screen");
        screen.Add<Canvas>();
        Image face = new SceneObject("Face", screen).Add<Image>(static image => image.CatchesPresses = true);
        face.Rect.Sized(200, 80);
        int clicks = 0;
        face.Object.Add<Button>().Clicked += () => clicks++;
        GameLoop.RunFrame();

        // Four changes are fed with no frame in between. They have to be handled one after the
        // other in the frames that follow, or the two clicks would merge or vanish.
        foreach (bool isDown in (bool[])[true, false, true, false])
            Input.FeedPointer(Screen.Size / 2, isDown);
        GameLoop.RunSeconds(0.2f);

        Assert.Equal((2, false), (clicks, Input.Pointer.IsDown));
    }

    [Theory]
    [InlineData(Key.W, 0, 1)]
    [InlineData(Key.Down, 0, -1)]
    [InlineData(Key.A, -1, 0)]
    [InlineData(Key.Right, 1, 0)]
    public void Keys_steer(Key key, float horizontal, float vertical)
    {
        Input.FeedKey(key, isDown: true);
        GameLoop.RunFrame();

        Assert.Equal((horizontal, vertical), (Input.Axis("Horizontal"), Input.Axis("Vertical")));
    }

    [Fact]
    public void A_finger_comes_moves_rests_and_goes()
    {
        var phases = new List<TouchPhase>();
        Input.FeedTouch(7, new Vector2(10, 10), isDown: true);
        Next();
        Input.FeedTouch(7, new Vector2(20, 10), isDown: true);
        Next();
        // No touch is fed before this frame, so the finger is still there but at rest.
        Next();
        Input.FeedTouch(7, new Vector2(20, 10), isDown: false);
        Next();
        // The ended touch could still be read for one frame and is removed in this one.
        GameLoop.RunFrame();

        Assert.Equal([TouchPhase.Began, TouchPhase.Moved, TouchPhase.Stationary, TouchPhase.Ended], phases);
        Assert.Empty(Input.Touches);

        void Next()
        {
            GameLoop.RunFrame();
            // Single also makes sure that the finger is listed just once in each frame.
            phases.Add(Assert.Single(Input.Touches, touch => touch.Finger == 7).Phase);
        }
    }
}
