namespace Brisolo;

/// <summary>One restaurant with everything that stands in it.</summary>
public sealed partial class Stage : Component
{
    /// <summary>Where the player starts, seen from the stage's own place.</summary>
    public Vector3 firstPosition;

    public Player Player { get; set; } = null!;
}
