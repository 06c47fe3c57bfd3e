namespace Hearth;

/// <summary>What a finger does in a frame.</summary>
public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    Ended,
}
