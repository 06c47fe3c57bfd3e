namespace Brisolo;

/// <summary>Which way a restaurant's door faces, as seen on the screen.</summary>
public enum DoorDirection
{
    Unknown,
    UpperLeft,
    LowerLeft,
    UpperRight,
    UpperRightForward,
    LowerRight,
}
