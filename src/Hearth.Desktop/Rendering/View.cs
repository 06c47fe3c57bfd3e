namespace Hearth.Desktop;

/// <summary>A box of the world seen from one side without perspective, be it by the camera or by the sun.</summary>
readonly record struct View(Vector3 Center, Vector3 Right, Vector3 Up, Vector3 Forward, Vector3 HalfSize)
{
    /// <summary>Leads a point of the world to its place in the picture, each part from -1 to 1.</summary>
    internal Matrix4x4 Matrix
    {
        get
        {
            (Vector3 x, Vector3 y, Vector3 z) = (Right / HalfSize.X, Up / HalfSize.Y, Forward / HalfSize.Z);
            return new Matrix4x4(
                x.X, y.X, z.X, 0,
                x.Y, y.Y, z.Y, 0,
                x.Z, y.Z, z.Z, 0,
                -Vector3.Dot(Center, x), -Vector3.Dot(Center, y), -Vector3.Dot(Center, z), 1);
        }
    }

    /// <summary>Whether any part of a box may be seen; depth does not matter.</summary>
    internal bool Sees(in Bounds bounds)
    {
        Vector3 offset = bounds.Center - Center;
        Vector3 half = bounds.Size / 2;
        return MathF.Abs(Vector3.Dot(offset, Right)) <= HalfSize.X + Vector3.Dot(half, Vector3.Abs(Right))
            && MathF.Abs(Vector3.Dot(offset, Up)) <= HalfSize.Y + Vector3.Dot(half, Vector3.Abs(Up));
    }

    /// <summary>Whether a ball of that size around a point may be seen.</summary>
    internal bool Sees(Vector3 point, float size) =>
        MathF.Abs(Vector3.Dot(point - Center, Right)) <= HalfSize.X + size && MathF.Abs(Vector3.Dot(point - Center, Up)) <= HalfSize.Y + size;
}
