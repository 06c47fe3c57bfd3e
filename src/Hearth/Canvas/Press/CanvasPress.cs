namespace Hearth;

/// <summary>One finger, or the mouse button, from the moment it touches the screen until it lets go. Don't keep it longer.</summary>
public sealed class CanvasPress
{
    public Vector2 Start { get; private set; }

    /// <summary>Where it is now, on the screen.</summary>
    public Vector2 Point { get; internal set; }

    /// <summary>How far it went since the last frame.</summary>
    public Vector2 Step { get; internal set; }

    /// <summary>What lay on top where it began.</summary>
    public SceneObject? Topmost { get; internal set; }

    /// <summary>Letting go now presses the control that holds it: it is still over that, and has not been dragged.</summary>
    public bool IsClick { get; internal set; }

    /// <summary>Set when something else took the press over: whoever held it must not act on it.</summary>
    public bool IsCancelled { get; internal set; }

    internal IPressable? Holder { get; set; }

    /// <summary>It has moved further than a hand trembles, and presses nothing any more.</summary>
    internal bool IsDrag { get; set; }

    /// <summary>It has become a drag in this frame.</summary>
    internal bool BecameDrag { get; set; }

    internal bool WasOffered { get; set; }

    internal void Begin(Vector2 point, SceneObject? topmost)
    {
        (Start, Point, Step, Topmost) = (point, point, default, topmost);
        (IsClick, IsDrag, BecameDrag, IsCancelled, WasOffered) = (true, false, false, false, false);
    }
}
