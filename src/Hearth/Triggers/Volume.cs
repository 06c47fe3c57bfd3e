using System.Numerics;

namespace Hearth;

/// <summary>A part of space that notices what enters and leaves it.</summary>
public abstract class Volume : Component
{
    /// <summary>Bodies (the player, guests, cars) are what volumes notice. Two volumes without a body never meet.</summary>
    public bool IsBody { get; set; }

    /// <summary>Whether a point of the world lies inside.</summary>
    public abstract bool Contains(Vector3 world);
}
