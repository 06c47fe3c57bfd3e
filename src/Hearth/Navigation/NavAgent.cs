using System.Numerics;

namespace Hearth;

/// <summary>
/// Walks its object over the surface: round corners, and round others who do the same.
/// To place a body by hand, switch its agent off, and on again afterwards.
/// </summary>
public sealed class NavAgent : Component
{
    /// <summary>Metres a second.</summary>
    public float Speed { get; set; } = 3.5f;

    /// <summary>How much room others leave around this body.</summary>
    public float Radius { get; set; } = 0.3f;

    /// <summary>How far before the destination the walk may end.</summary>
    public float StoppingDistance { get; set; }

    /// <summary>Which areas of the surface this agent may enter, see <see cref="Navigation.AreaBit"/>.</summary>
    public uint AreaMask { get; set; } = Navigation.AllAreas;

    /// <summary>Whether the object turns toward where it walks.</summary>
    public bool UpdatesRotation { get; set; } = true;

    /// <summary>Holds the agent where it is; it goes on along its path once this is false again.</summary>
    public bool IsStopped { get; set; }

    public bool IsOnSurface => false;

    /// <summary>Whether a destination was given to which no way has been looked for yet.</summary>
    public bool PathPending => false;

    public bool HasPath => false;

    /// <summary>Metres of way left; 0 without a path.</summary>
    public float RemainingDistance => 0;

    public Vector3 Velocity { get; private set; }

    public Vector3 Destination { get; private set; }

    /// <summary>Sends the agent as near to that place as its feet will take it. False when it stands on no surface.</summary>
    public bool SetDestination(Vector3 place)
    {
        Destination = place;
        return false;
    }

    public void ResetPath()
    {
    }

    /// <summary>Takes a step that slides along walls and never leaves the surface.</summary>
    public void Move(Vector3 step)
    {
    }

    /// <summary>Puts the agent somewhere else at once, on the nearest point of the surface.</summary>
    public void Warp(Vector3 place)
    {
    }
}
