namespace Hearth;

/// <summary>Room with corners, such as a pad on the floor.</summary>
public sealed class BoxVolume : Volume
{
    Vector3 center;
    Vector3 size = Vector3.One;

    public Vector3 Center
    {
        get => center;
        set => Reshape(ref center, value);
    }

    public Vector3 Size
    {
        get => size;
        set => Reshape(ref size, value);
    }

    private protected override Solid MakeSolid() => Solid.Box(Object, center, size);
}
