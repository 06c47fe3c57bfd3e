namespace Hearth;

/// <summary>Round room, such as that of a body. Scaled unevenly it stays a ball, as wide as its widest side.</summary>
public sealed class BallVolume : Volume
{
    public Vector3 Center { get; set => Reshape(ref field, value); }

    public float Radius { get; set => Reshape(ref field, value); } = 0.5f;

    private protected override Solid MakeSolid() => Solid.Ball(Object, Center, Radius);
}
