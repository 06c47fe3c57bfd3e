namespace Brisolo.Content;

/// <summary>A rectangle of floor, from its corner with the smallest x and z to the one opposite.</summary>
public readonly record struct WalkArea(float FromX, float FromZ, float ToX, float ToZ)
{
    public bool Contains(float x, float z) => x >= FromX && x < ToX && z >= FromZ && z < ToZ;

    /// <summary>The box between the floor and some height, which may lie below it.</summary>
    public (Vector3 Middle, Vector3 Size) BoxTo(float height) =>
        (new((FromX + ToX) / 2, height / 2, (FromZ + ToZ) / 2), new(ToX - FromX, MathF.Abs(height), ToZ - FromZ));
}
