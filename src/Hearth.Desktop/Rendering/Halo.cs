/*
 * Builds one disc of unit radius from rings of fading white, shared by all lamps; Of gives it a
 * lamp's size, place and colour and turns it along the camera's view.
 */
namespace Hearth.Desktop;

/// <summary>The shimmer around a lamp: a disc that looks at the camera and fades towards its rim.</summary>
static class Halo
{
    const int Steps = 14;

    /// <summary>
    /// The ring of radius 0 repeats the centre, so that all rings have equally many corners and the
    /// index arithmetic below needs no special case.
    /// </summary>
    static readonly (float Radius, float Opacity)[] Rings = [(0, 0.5f), (0.3f, 0.3f), (0.6f, 0.09f), (1, 0)];

    internal static Mesh Mesh { get; } = Build();

    internal static Instance Of(Lamp lamp, View seen)
    {
        Color color = lamp.Color;
        Matrix4x4 place = Matrix4x4.CreateScale(lamp.Halo) * Matrix4x4.CreateFromQuaternion(Turns.LookAlong(seen.Forward));
        // The factor is one over the brightest channel: 2 for a colour whose highest is 0.5.
        return new Instance(place with { Translation = lamp.Object.Position }, color.Shade(1 / Math.Max(color.R, Math.Max(color.G, color.B))), glow: 1);
    }

    static Mesh Build()
    {
        var vertices = new List<MeshVertex>();
        var indices = new List<int>();
        foreach ((float radius, float opacity) in Rings)
        {
            foreach ((float x, float y) in Outline.Circle(radius, Steps))
                vertices.Add(new MeshVertex(new Vector3(x, y, 0), -Vector3.UnitZ, Color.White.WithAlpha(opacity).ToBytes(), Bone: 0, Dye: 0));
        }

        for (int inner = 0; inner < vertices.Count - Steps; inner++)
        {
            // Wraps within the ring: 13 leads to 0, and 27 to 14.
            int next = (inner / Steps * Steps) + ((inner + 1) % Steps);
            indices.AddRange([inner, inner + Steps, next + Steps, inner, next + Steps, next]);
        }

        return new Mesh([.. vertices], [.. indices]);
    }
}
