namespace Hearth;

/// <summary>One crumb of an effect, ready to be drawn.</summary>
public struct Particle
{
    /// <summary>In the world.</summary>
    public Vector3 Position { get; internal set; }

    public float Size { get; internal set; }

    public Color Color { get; internal set; }

    /// <summary>The share of its life that is over.</summary>
    public float Age { get; internal set; }

    /// <summary>Degrees about the particle's own axis; a picture turns in the plane of the screen.</summary>
    public float Angle { get; internal set; }

    /// <summary>What a mesh tumbles about.</summary>
    public Vector3 Axis { get; internal set; }

    /// <summary>Where a mesh of one metre stands as this particle.</summary>
    public readonly Matrix4x4 Place =>
        Matrix4x4.CreateScale(Size)
        * Matrix4x4.CreateFromAxisAngle(Axis, float.DegreesToRadians(Angle))
        * Matrix4x4.CreateTranslation(Position);
}
