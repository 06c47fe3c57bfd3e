namespace Hearth;

/// <summary>
/// A box, or a pillar as wide as one, that nobody walks through. It cuts the surface while it is live, and may move and
/// change size.
/// </summary>
public sealed class NavObstacle : Component
{
    const float BodyHeight = 1.6f;       // metres above the floor in which a thing is in the way
    const float StepHeight = 0.05f;      // metres that everybody steps over

    // Of what is a metre wide.
    static readonly Vector2[] Square = [new(-0.5f, -0.5f), new(-0.5f, 0.5f), new(0.5f, -0.5f), new(0.5f, 0.5f)];
    static readonly Vector2[] Circle = Array.ConvertAll(Footprint.AroundCircle(corners: 12), static corner => corner / 2);

    int settledPose;

    public Vector3 Center { get; set => Reshape(ref field, value); }

    public Vector3 Size { get; set => Reshape(ref field, value); } = Vector3.One;

    public bool IsRound { get; set => Reshape(ref field, value); }

    internal NavSurface? Surface { get; private set; }

    /// <summary>What it cuts from its surface; null when it stands beside, above or below.</summary>
    internal Footprint? Footprint { get; private set; }

    /// <summary>Notices that the object moved, and tells the surface if that changes anything.</summary>
    internal void Settle(bool anew)
    {
        if (!anew && settledPose == Object.PoseVersion)
            return;
        settledPose = Object.PoseVersion;
        NavSurface? surface = Navigation.SurfaceAt(Object.ToWorld(Center));
        Place(surface, surface == null ? null : FootprintOn(surface));
    }

    // It may come back where it stood before, and its footprint went with it.
    protected override void OnEnable()
    {
        settledPose = -1;
        Navigation.Add(this);
    }

    protected override void OnDisable()
    {
        Navigation.Remove(this);
        Place(null, null);
    }

    void Place(NavSurface? surface, Footprint? footprint)
    {
        if (surface == Surface && (footprint?.IsSameAs(Footprint) ?? Footprint == null))
            return;
        if (Footprint != null)
            Surface?.MarkChanged(Footprint);
        if (footprint != null)
            surface?.MarkChanged(footprint);
        (Surface, Footprint) = (surface, footprint);
    }

    Footprint? FootprintOn(NavSurface surface)
    {
        Vector2[] outline = IsRound ? Circle : Square;
        Span<Vector2> corners = stackalloc Vector2[2 * outline.Length];
        (float bottom, float top) = (float.PositiveInfinity, float.NegativeInfinity);
        for (int i = 0; i < corners.Length; i++)
        {
            Vector2 rim = outline[i / 2];
            var side = new Vector3(rim.X, (i % 2) - 0.5f, rim.Y);
            Vector3 corner = surface.Object.ToLocal(Object.ToWorld(Center + (side * Size)));
            corners[i] = new Vector2(corner.X, corner.Z);
            (bottom, top) = (Math.Min(bottom, corner.Y), Math.Max(top, corner.Y));
        }

        bool isInTheWay = top > surface.Plan.Lowest + StepHeight && bottom < surface.Plan.Highest + BodyHeight;
        return isInTheWay ? Footprint.OfObstacle(corners, surface.BodyRadius) : null;
    }

    void Reshape<T>(ref T part, T value)
        where T : IEquatable<T>
    {
        if (part.Equals(value))
            return;
        part = value;
        settledPose = -1;
        Navigation.MarkChanged();
    }
}
