/*
 * Checks the two bridges between the game and the desktop: keys that come in through Raylib, and
 * sound that goes out through Speaker. The key test plays recorded events into Raylib, so no
 * window or real keyboard is needed, and the sound test takes samples from the mixer itself.
 */
using Hearth.Desktop;
using Raylib_cs;

namespace Hearth.Tests;

/// <summary>What lies between the game and the computer, and needs no screen.</summary>
public class DesktopTests
{
    // The library does not export the names of its recorded events.
    const uint KeyUpEvent = 1, KeyDownEvent = 2;

    [Theory]
    [InlineData(KeyboardKey.Escape, Key.Escape)]
    [InlineData(KeyboardKey.W, Key.W)]
    [InlineData(KeyboardKey.Left, Key.Left)]
    public void A_key_that_is_pressed_in_the_window_is_pressed_in_the_game(KeyboardKey pressed, Key key)
    {
        // The tuple is evaluated from left to right, so the key goes down before it comes up.
        Assert.Equal((true, false), (Press(KeyDownEvent), Press(KeyUpEvent)));

        unsafe bool Press(uint type)
        {
            var change = new AutomationEvent { Type = type };
            change.Params[0] = (int)pressed;
            Raylib.PlayAutomationEvent(change);
            // Feed carries the state of the keys from Raylib to Input, and the frame after it
            // makes the change visible to IsDown.
            WindowInput.Feed();
            GameLoop.RunFrame();
            return Input.IsDown(key);
        }
    }

    [Fact]
    public void What_sounds_in_the_game_reaches_the_sound_card()
    {
        var clip = new SoundClip(seconds: 1, () => [.. Enumerable.Repeat(0.5f, Mixer.Rate)], channels: 1);
        _ = clip.Samples;
        new SceneObject("Radio").Add<SoundSource>().PlayOneShot(clip);

        using (var speaker = new Speaker())
            speaker.Follow();

        var samples = new float[1000];
        // The mixer belongs to the type Speaker and can still be read after the speaker has been
        // disposed.
        Speaker.Mixer.Mix(samples);
        Assert.Contains(samples, static sample => sample > 0);
    }
}
