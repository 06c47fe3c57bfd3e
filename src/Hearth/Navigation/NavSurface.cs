using System.Numerics;

namespace Hearth;

/// <summary>The ground people walk on, put together from boxes; one for each stage.</summary>
public sealed class NavSurface : Component
{
    /// <summary>
    /// Adds a piece of floor, given in the space of this object; people walk on the top of the box.
    /// Where pieces overlap, the later one counts.
    /// </summary>
    public void AddFloor(Vector3 center, Vector3 size, string area = "Walkable")
    {
    }
}
