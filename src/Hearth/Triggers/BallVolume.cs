namespace Hearth;

/// <summary>Round room, such as that of a body. Scaled unevenly it stays a ball, as wide as its widest side.</summary>
public sealed class BallVolume : Volume
{
    Vector3 center;
    float radius = 0.5f;

    public Vector3 Center
    {
        get => center;
        set => Reshape(ref center, value);
    }

    public float Radius
    {
        get => radius;
        set => Reshape(ref radius, value);
    }

    private protected override Solid MakeSolid() => Solid.Ball(Object, center, radius);
}
