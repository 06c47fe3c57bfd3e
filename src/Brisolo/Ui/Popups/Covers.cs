namespace Brisolo;

/// <summary>What a window takes from the player while it shows. The stack gives it all back, however the window goes.</summary>
[Flags]
public enum Covers
{
    /// <summary>The cook walks on.</summary>
    Nothing = 0,

    Steering = 1,

    /// <summary>The star bar and the buttons at the edges.</summary>
    Hud = 2,

    /// <summary>The boxes with money and jewels, which otherwise lie over all windows.</summary>
    Purses = 4,

    /// <summary>The camera that follows the cook, and the joystick with it.</summary>
    Camera = 8,

    Light = 16,

    /// <summary>The windows that were open before. They come back when this one closes.</summary>
    Windows = 32,

    /// <summary>The game stands still, except while the doors of a transition move.</summary>
    Time = 64,

    /// <summary>
    /// Only the place beside the cook, who walks on. One sheet at a time lies there, and it makes way for whatever a
    /// button at the edge opens, and for the camera.
    /// </summary>
    Sheet = 128,

    /// <summary>A panel over the darkened restaurant.</summary>
    Dialog = Steering,

    /// <summary>A sheet about something in the restaurant, which stays in plain view while the cook waits.</summary>
    Showcase = Steering | Hud,

    /// <summary>A screen of its own, such as a shop.</summary>
    Screen = Steering | Hud | Camera | Light | Windows,
}
