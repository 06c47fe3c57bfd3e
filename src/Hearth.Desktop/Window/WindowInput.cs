/*
 * Reads the window library's present state of mouse, keys and touches, and passes it to Input
 * through Feed. Mouse and finger places go through ToCanvas first. Only FingersDown lasts from one
 * call to the next, because a lifted finger has to be noticed by its absence. Clicks shorter than
 * a frame depend on MouseButtonWatch.Mark having run before the events were read.
 */
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Hands on what the player does at the window: mouse, fingers and keys.</summary>
public static class WindowInput
{
    /// <summary>
    /// Keys missing here never reach the game: the right Shift, for one, does nothing.
    /// </summary>
    static readonly (KeyboardKey Window, Key Game)[] Keys =
    [
        .. Enumerable.Range(0, 26).Select(static i => (KeyboardKey.A + i, Key.A + i)),
        .. Enumerable.Range(0, 10).Select(static i => (KeyboardKey.Zero + i, Key.Digit0 + i)),
        .. Enumerable.Range(0, 12).Select(static i => (KeyboardKey.F1 + i, Key.F1 + i)),
        (KeyboardKey.Left, Key.Left),
        (KeyboardKey.Right, Key.Right),
        (KeyboardKey.Up, Key.Up),
        (KeyboardKey.Down, Key.Down),
        (KeyboardKey.Space, Key.Space),
        (KeyboardKey.Enter, Key.Enter),
        (KeyboardKey.Escape, Key.Escape),
        (KeyboardKey.Tab, Key.Tab),
        (KeyboardKey.Backspace, Key.Backspace),
        (KeyboardKey.Delete, Key.Delete),
        (KeyboardKey.Home, Key.Home),
        (KeyboardKey.End, Key.End),
        (KeyboardKey.LeftShift, Key.Shift),
        (KeyboardKey.LeftControl, Key.Control),
        (KeyboardKey.LeftAlt, Key.Alt),
    ];

    /// <summary>
    /// The last canvas place of each finger, by its id, kept until its lift has been fed.
    /// </summary>
    static readonly Dictionary<int, Vector2> FingersDown = [];

    public static void Feed()
    {
        FeedMouse();
        FeedKeys();
        FeedFingers();
    }

    static void FeedMouse()
    {
        // With WindowSize.X 2560, a library width of 1280 and a Scale of 4, x = 100 becomes 200,
        // then 50.
        Vector2 place = ToCanvas(Raylib.GetMousePosition());
        // In this case IsDown is false, so the next call releases at once and Input gets both
        // halves of the click.
        if (MouseButtonWatch.WasClickedUnseen)
            Input.FeedPointer(place, isDown: true);
        Input.FeedPointer(place, MouseButtonWatch.IsDown);
        Input.FeedWheel(Raylib.GetMouseWheelMove());
    }

    static void FeedKeys()
    {
        // A key that is up again already is found only in the queue of presses.
        for (int pressed = Raylib.GetKeyPressed(); pressed != 0; pressed = Raylib.GetKeyPressed())
        {
            foreach ((KeyboardKey window, Key game) in Keys)
            {
                if ((int)window == pressed)
                    Input.FeedKey(game, isDown: true);
            }
        }

        // Must follow the queue: a key tapped within the frame is fed as down above and as up
        // here.
        foreach ((KeyboardKey window, Key game) in Keys)
            Input.FeedKey(game, Raylib.IsKeyDown(window));
    }

    static void FeedFingers()
    {
        int count = Raylib.GetTouchPointCount();
        for (int i = 0; i < count; i++)
        {
            int finger = Raylib.GetTouchPointId(i);
            FingersDown[finger] = ToCanvas(Raylib.GetTouchPosition(i));
            Input.FeedTouch(finger, FingersDown[finger], isDown: true);
        }

        // Touches present were all stored above, so a surplus means lifted ones. If finger 1 gives
        // way to finger 2, two are stored against a count of 1.
        if (FingersDown.Count > count)
            LiftFingers(count);
    }

    static void LiftFingers(int count)
    {
        foreach ((int finger, Vector2 lastPlace) in FingersDown)
        {
            bool isStillDown = false;
            for (int i = 0; i < count; i++)
                isStillDown |= Raylib.GetTouchPointId(i) == finger;
            if (isStillDown)
                continue;
            // The library no longer lists this finger, so it lifts where it was last seen.
            Input.FeedTouch(finger, lastPlace, isDown: false);
            // Removing during the foreach is allowed for a .NET Dictionary; adding would break the
            // enumeration.
            FingersDown.Remove(finger);
        }
    }

    // The window may count in larger dots than the screen really has.
    static Vector2 ToCanvas(Vector2 place) =>
        place * (Screen.WindowSize.X / Math.Max(Raylib.GetScreenWidth(), 1)) / Screen.Scale;
}
