using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// The left button, with clicks that begin and end between two frames, as a tap on a touch pad does. The library only
/// keeps the button's last state, but keeps it twice: as a button and as a finger. So the finger alone is marked as down
/// before events are read, and if it is up afterwards, the button was released in between.
/// </summary>
static class MouseButtonWatch
{
    const uint FingerDownEvent = 15;        // the library does not export the names of its recorded events

    static bool isMarked;

    // The library calls the button up if either of the two is up, and down if either is down.
    internal static bool IsDown => !Raylib.IsMouseButtonUp(MouseButton.Left);

    internal static bool WasClickedUnseen => isMarked && !Raylib.IsMouseButtonDown(MouseButton.Left);

    internal static void Mark()
    {
        if (!IsDown)
            Raylib.PlayAutomationEvent(new AutomationEvent { Type = FingerDownEvent });
        isMarked = !IsDown && Raylib.IsMouseButtonDown(MouseButton.Left);
    }
}
