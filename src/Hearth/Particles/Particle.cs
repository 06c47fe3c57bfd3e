using System.Numerics;

namespace Hearth;

/// <summary>One crumb of an effect, ready to be drawn.</summary>
public struct Particle
{
    /// <summary>In the world.</summary>
    public Vector3 Position { get; internal set; }

    public float Size { get; internal set; }

    public Color Color { get; internal set; }

    /// <summary>Degrees about the particle's own axis; a picture turns in the plane of the screen.</summary>
    public float Angle { get; internal set; }

    /// <summary>What a mesh tumbles about.</summary>
    public Vector3 Axis { get; internal set; }
}
