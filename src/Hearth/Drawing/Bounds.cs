namespace Hearth;

/// <summary>The smallest box, in line with the axes, that holds something.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    /// <summary>Around nothing at all: whatever is added becomes the whole.</summary>
    public static readonly Bounds Empty = new(new Vector3(float.PositiveInfinity), new Vector3(float.NegativeInfinity));

    public Vector3 Center => (Min + Max) / 2;

    public Vector3 Size => Max - Min;

    public static Bounds Of(ReadOnlySpan<MeshVertex> vertices)
    {
        if (vertices.IsEmpty)
            return default;
        (Vector3 min, Vector3 max) = (vertices[0].Position, vertices[0].Position);
        foreach (MeshVertex vertex in vertices)
            (min, max) = (Vector3.Min(min, vertex.Position), Vector3.Max(max, vertex.Position));
        return new Bounds(min, max);
    }

    public Bounds With(Bounds other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>The box with more room on every side.</summary>
    public Bounds Grown(float by) => new(Min - new Vector3(by), Max + new Vector3(by));

    public Bounds Scaled(float by) => new(Center - (Size * by / 2), Center + (Size * by / 2));

    /// <summary>The box that holds this one after it was moved, turned and scaled.</summary>
    public Bounds Transformed(in Matrix4x4 matrix)
    {
        Vector3 half = Size / 2;
        Vector3 center = Vector3.Transform(Center, matrix);
        var reach = new Vector3(
            MathF.Abs(matrix.M11 * half.X) + MathF.Abs(matrix.M21 * half.Y) + MathF.Abs(matrix.M31 * half.Z),
            MathF.Abs(matrix.M12 * half.X) + MathF.Abs(matrix.M22 * half.Y) + MathF.Abs(matrix.M32 * half.Z),
            MathF.Abs(matrix.M13 * half.X) + MathF.Abs(matrix.M23 * half.Y) + MathF.Abs(matrix.M33 * half.Z));
        return new Bounds(center - reach, center + reach);
    }
}
