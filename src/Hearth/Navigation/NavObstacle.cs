using System.Numerics;

namespace Hearth;

/// <summary>A box that nobody walks through. It cuts the surface while it is live, and may move and change size.</summary>
public sealed class NavObstacle : Component
{
    public Vector3 Center { get; set; }

    public Vector3 Size { get; set; } = Vector3.One;
}
