namespace Brisolo;

/// <summary>
/// The one control that walks the player, whether finger, mouse, keys or a script moves it. It rests while a popup
/// is open, and while it is hidden, as during a film.
/// </summary>
public sealed class Joystick : Component
{
    VirtualJoystick stick = null!;
    Vector2? held;

    /// <summary>Where it is pushed, x to the right and y up the screen; 1 is all the way.</summary>
    public Vector2 Direction
    {
        get
        {
            if (!IsLive || uiManager.OrNull() is { Windows.HoldsCook: true })
                return default;
            Vector2 push = held ?? new Vector2(stick.Horizontal, stick.Vertical);
            return push.Length() > 1 ? Vector2.Normalize(push) : push;
        }
    }

    /// <summary>Pushes the control without touching it, until it is let go with null.</summary>
    public void Hold(Vector2? direction) => held = direction;

    protected override void OnWake()
    {
        stick = Object.GetOrAdd<VirtualJoystick>();
        Singletons.Joystick = this;
    }
}
