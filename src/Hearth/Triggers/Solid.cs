/*
 * Answers whether a volume contains a point, overlaps another or is met by a ray. Box and Ball
 * take the object's pose at that moment, and the solid does not follow later changes. Overlap
 * compares extents first, then measures from a ball's centre or looks for an axis that separates
 * two boxes. Points and rays are turned into the solid's own sides, so that a turned box is
 * handled like a straight one.
 */
namespace Hearth;

/// <summary>What a volume takes up in the world: a turned box, or a ball, which is a box of no size with a radius.</summary>
readonly struct Solid
{
    readonly Vector3 center;
    readonly Vector3 half;
    readonly float radius;
    readonly Vector3 right;
    readonly Vector3 up;
    readonly Vector3 forward;

    Solid(SceneObject thing, Vector3 localCenter, Vector3 half, float radius)
    {
        center = thing.ToWorld(localCenter);
        this.half = half;
        this.radius = radius;
        (right, up, forward) = (thing.Right, thing.Up, thing.Forward);
        // Each turned side adds its absolute share to each world axis: a cube with halves of 1,
        // turned 45 degrees about Y, reaches 1.41 along X and Z.
        Vector3 reach = (Vector3.Abs(right) * half.X) + (Vector3.Abs(up) * half.Y) + (Vector3.Abs(forward) * half.Z) + new Vector3(radius);
        Extent = new Extent(center - reach, center + reach);
    }

    internal Extent Extent { get; }

    bool IsBall => radius > 0;

    internal static Solid Box(SceneObject thing, Vector3 center, Vector3 size) =>
        new(thing, center, Vector3.Abs(size * thing.Scale) / 2, 0);

    internal static Solid Ball(SceneObject thing, Vector3 center, float radius)
    {
        Vector3 scale = Vector3.Abs(thing.Scale);
        return new Solid(thing, center, Vector3.Zero, radius * Math.Max(scale.X, Math.Max(scale.Y, scale.Z)));
    }

    /// <summary>
    /// A box has radius 0, so just the points at distance 0 count, its surface included.
    /// </summary>
    internal bool Contains(Vector3 point) => DistanceSquared(point) <= radius * radius;

    internal static bool Overlap(in Solid one, in Solid other)
    {
        // Extents leave out height, so passing here does not yet mean an overlap.
        if (one.Extent.IsApartFrom(other.Extent))
            return false;

        if (one.IsBall || other.IsBall)
        {
            // A box adds 0. A ball of radius 0.5 whose centre is 0.4 outside a box overlaps it, as
            // 0.16 <= 0.25.
            float reach = one.radius + other.radius;
            return (one.IsBall ? other.DistanceSquared(one.center) : one.DistanceSquared(other.center)) <= reach * reach;
        }

        return !IsApartAlongSides(one, other) && !IsApartAlongSides(other, one) && !IsApartAlongEdges(one, other);
    }

    /// <summary>How far along the ray the solid begins: 0 from within, null when the ray misses it.</summary>
    internal float? DistanceAlong(Ray ray)
    {
        Vector3 way = center - ray.Origin;
        // Unit length makes the result a distance in the world, however long the ray's direction
        // is.
        Vector3 direction = Vector3.Normalize(ray.Direction);
        return IsBall ? DistanceToBall(way, direction) : DistanceToBox(ToSides(way), ToSides(direction));
    }

    float? DistanceToBall(Vector3 way, Vector3 direction)
    {
        float along = Vector3.Dot(way, direction);
        // Half the ray's way through the ball, squared; negative is a miss. With the centre 5
        // ahead and radius 1 it is 1, and the ball begins at 4.
        float depth = (radius * radius) - (way.LengthSquared() - (along * along));
        if (depth < 0 || along + MathF.Sqrt(depth) < 0)
            return null;
        return Math.Max(0, along - MathF.Sqrt(depth));
    }

    float? DistanceToBox(Vector3 way, Vector3 direction)
    {
        // Starting from 0 rules out boxes behind the origin, and gives 0 from within.
        float first = 0;
        float last = float.PositiveInfinity;
        for (int axis = 0; axis < 3; axis++)
        {
            // A ray parallel to these two faces never crosses them, and dividing would blow up: it
            // misses unless it starts between them.
            if (MathF.Abs(direction[axis]) < 1e-9f)
            {
                if (MathF.Abs(way[axis]) > half[axis])
                    return null;
                continue;
            }

            float middle = way[axis] / direction[axis];
            float reach = half[axis] / MathF.Abs(direction[axis]);
            first = Math.Max(first, middle - reach);
            last = Math.Min(last, middle + reach);
        }

        return first <= last ? first : null;
    }

    float DistanceSquared(Vector3 point)
    {
        // Negative where the point lies between two faces; the clamp below turns that into no
        // distance.
        Vector3 outside = Vector3.Abs(ToSides(point - center)) - half;
        return Vector3.Max(outside, Vector3.Zero).LengthSquared();
    }

    Vector3 ToSides(Vector3 way) => new(Vector3.Dot(way, right), Vector3.Dot(way, up), Vector3.Dot(way, forward));

    float ReachAlong(Vector3 axis)
    {
        Vector3 share = Vector3.Abs(ToSides(axis));
        return Vector3.Dot(share, half);
    }

    static bool IsApartAlongSides(in Solid one, in Solid other) =>
        IsApartAlong(one.right, one, other) || IsApartAlong(one.up, one, other) || IsApartAlong(one.forward, one, other);

    static bool IsApartAlongEdges(in Solid one, in Solid other) =>
        IsApartAcross(one.right, one, other) || IsApartAcross(one.up, one, other) || IsApartAcross(one.forward, one, other);

    /// <summary>
    /// Parallel edges give an axis of about zero length, which separates nothing; the small margin
    /// in IsApartAlong keeps rounding from deciding otherwise.
    /// </summary>
    static bool IsApartAcross(Vector3 edge, in Solid one, in Solid other) =>
        IsApartAlong(Vector3.Cross(edge, other.right), one, other)
        || IsApartAlong(Vector3.Cross(edge, other.up), one, other)
        || IsApartAlong(Vector3.Cross(edge, other.forward), one, other);

    // Two boxes are apart exactly when they are so along a side of one of them, or along the normal of two of their edges.
    static bool IsApartAlong(Vector3 axis, in Solid one, in Solid other) =>
        MathF.Abs(Vector3.Dot(other.center - one.center, axis)) > one.ReachAlong(axis) + other.ReachAlong(axis) + 1e-6f;
}
