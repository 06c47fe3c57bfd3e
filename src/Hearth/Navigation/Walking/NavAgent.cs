namespace Hearth;

/// <summary>
/// Walks its object over the surface: round corners, and round others who do the same. To place a body by hand,
/// switch its agent off, and on again afterwards. How it finds its way is in NavAgent.Way.cs, its steps in NavAgent.Steps.cs.
/// </summary>
public sealed partial class NavAgent : Component
{
    /// <summary>Metres a second.</summary>
    public float Speed { get; set; } = 3.5f;

    /// <summary>How much room others leave around the middle of this body.</summary>
    public float Radius { get; set; } = 0.3f;

    /// <summary>How far before the destination the walk may end.</summary>
    public float StoppingDistance { get; set; }

    /// <summary>Which areas of the surface this agent may enter, see <see cref="Navigation.AreaBit"/>.</summary>
    public uint AreaMask { get; set; } = Navigation.AllAreas;

    /// <summary>Whether the object turns toward where it walks.</summary>
    public bool UpdatesRotation { get; set; } = true;

    /// <summary>Holds the agent where it is; it goes on along its path once this is false again.</summary>
    public bool IsStopped { get; set; }

    /// <summary>Whether it can walk from where it is. A body that something was built upon steps aside by itself.</summary>
    public bool IsOnSurface => IsLive && FindSpot(StepAside) != null;

    /// <summary>Whether a destination was given before there was any surface to walk on.</summary>
    public bool PathPending { get; private set; }

    public bool HasPath => way.Count > 0;

    /// <summary>Metres of way left; 0 without a path.</summary>
    public float RemainingDistance => PathPending ? float.PositiveInfinity : LengthOfWay();

    /// <summary>Metres a second through the world, by its own way or by <see cref="Move"/>.</summary>
    public Vector3 Velocity => surface.Exists() ? ToWorld(Course) : default;

    public Vector3 Destination { get; private set; }

    /// <summary>Sends the agent as near to that place as its feet will take it. False while there is no surface.</summary>
    public bool SetDestination(Vector3 place)
    {
        // Whoever follows somebody asks again each frame.
        if (HasPath && place == Destination && !IsWayOutdated)
            return true;
        Destination = place;
        PathPending = true;
        isSettled = false;
        return IsLive && FindWay();
    }

    public void ResetPath()
    {
        way.Clear();
        PathPending = false;
        Course = default;
    }

    /// <summary>
    /// Where to go for somebody who steers it in that direction and has met something small, see <see cref="Detour"/>. Null
    /// when he may just go on, or can't.
    /// </summary>
    public Vector3? FindDetour(Vector3 direction)
    {
        if (!IsLive || FindSpot() is not { } from)
            return null;
        Vector2 way = surface!.ToGround(Object.Position + direction) - surface.ToGround(Object.Position);
        return Detour.Find(surface, ground!, from, Vector2.Normalize(way)) is { } aside ? ToWorld(aside) : null;
    }

    /// <summary>Takes a step that slides along walls and never leaves the surface.</summary>
    public void Move(Vector3 step)
    {
        if (!IsLive || FindSpot() is not { } spot)
            return;
        Vector2 before = surface!.ToGround(Object.Position);
        StepTo(spot, surface.ToGround(Object.Position + step));
        steeredInFrame = Clock.Frame;
        Course = Clock.Delta > 0 ? (surface.ToGround(Object.Position) - before) / Clock.Delta : default;
    }

    /// <summary>Puts the agent on the point of the surface nearest to a place, at once.</summary>
    public void Warp(Vector3 place)
    {
        ResetPath();
        Object.Position = place;
        if (FindSpot() is { } spot)
            Object.Position = surface!.ToWorld(spot.Point);
    }

    protected override void OnEnable() => Navigation.Add(this);

    protected override void OnDisable()
    {
        Navigation.Remove(this);
        ResetPath();
        // It may come back anywhere, and must not go on holding the place near which it came to rest.
        isSettled = false;
        (surface, ground, spot, wayFoundOn) = (null, null, null, default);
    }

    Vector3 ToWorld(Vector2 way) => Vector3.Transform(new Vector3(way.X, 0, way.Y), surface!.Object.Rotation);
}
