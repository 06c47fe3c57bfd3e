namespace Hearth.Desktop;

/// <summary>Remembers the planes around a point, so that it can tell how far any other place is from them.</summary>
readonly record struct Quadric(float Weight, Vector3 Squares, Vector3 Mixed, Vector3 Linear, float Constant)
{
    internal static Quadric Of(Vector3 normal, Vector3 on, float weight)
    {
        float distance = -Vector3.Dot(normal, on);
        return new Quadric(
            weight,
            normal * normal * weight,
            new Vector3(normal.X * normal.Y, normal.Y * normal.Z, normal.Z * normal.X) * weight,
            normal * distance * weight,
            distance * distance * weight);
    }

    public static Quadric operator +(in Quadric one, in Quadric other) => new(
        one.Weight + other.Weight,
        one.Squares + other.Squares,
        one.Mixed + other.Mixed,
        one.Linear + other.Linear,
        one.Constant + other.Constant);

    /// <summary>The mean of the squared distances from all planes.</summary>
    internal float ErrorAt(Vector3 place)
    {
        var neighbours = new Vector3(place.X * place.Y, place.Y * place.Z, place.Z * place.X);
        float sum = Vector3.Dot(Squares, place * place) + (2 * Vector3.Dot(Mixed, neighbours)) + (2 * Vector3.Dot(Linear, place)) + Constant;
        return Math.Max(sum, 0) / Math.Max(Weight, 1e-9f);
    }
}
