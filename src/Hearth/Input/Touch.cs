namespace Hearth;

/// <summary>A finger on the screen, as it is in this frame. Places are canvas pixels from the top left.</summary>
public readonly record struct Touch(int Finger, Vector2 Position, Vector2 Moved, TouchPhase Phase);
