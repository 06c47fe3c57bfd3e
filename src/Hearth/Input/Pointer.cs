namespace Hearth;

/// <summary>The mouse, or the finger that acts as one.</summary>
public sealed class Pointer
{
    internal Pointer()
    {
    }

    /// <summary>In canvas pixels from the top left.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>How far the pointer has moved since the last frame.</summary>
    public Vector2 Moved { get; internal set; }

    /// <summary>How far the wheel was turned in this frame; above 0 away from the player.</summary>
    public float Wheel { get; internal set; }

    public bool IsDown => Button.IsDown;

    public bool WasPressed => Button.WasPressed;

    public bool WasReleased => Button.WasReleased;

    internal Press Button { get; } = new();
}
