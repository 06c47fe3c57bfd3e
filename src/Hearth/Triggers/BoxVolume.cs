namespace Hearth;

/// <summary>Room with corners, such as a pad on the floor.</summary>
public sealed class BoxVolume : Volume
{
    public Vector3 Center { get; set => Reshape(ref field, value); }

    public Vector3 Size { get; set => Reshape(ref field, value); } = Vector3.One;

    private protected override Solid MakeSolid() => Solid.Box(Object, Center, Size);
}
