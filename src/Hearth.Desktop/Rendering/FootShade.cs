/*
 * Builds one flat disc of black corners, held just above the floor, whose opacity falls from the
 * centre to nothing at the rim.
 */
namespace Hearth.Desktop;

/// <summary>The little darkness between a person and the floor, which a shadow from one sun does not have.</summary>
static class FootShade
{
    const int Corners = 16;
    const float Radius = 0.36f;          // metres
    const float Height = 0.05f;          // metres: above mats and pads
    const float Darkness = 0.34f;

    internal static readonly Mesh Mesh = Build();

    static Mesh Build()
    {
        // Slot 0 is the centre, 1 to 16 the inner ring, 17 to 32 the rim.
        var vertices = new MeshVertex[1 + (2 * Corners)];
        vertices[0] = Corner(Vector3.Zero, Darkness);
        var indices = new List<int>();
        for (int i = 0; i < Corners; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * i / Corners);
            var rim = new Vector3(sin, 0, cos);
            (int inner, int outer, int next) = (1 + i, 1 + i + Corners, (i + 1) % Corners);
            vertices[inner] = Corner(rim * Radius * 0.55f, Darkness * 0.6f);
            vertices[outer] = Corner(rim * Radius, 0);
            // One triangle at the centre, two between the rings. The remainder in next closes the
            // disc: at i = 15 it is 0, which joins slots 16 and 32 to 1 and 17.
            indices.AddRange([0, inner, 1 + next, inner, outer, 1 + next, outer, 1 + next + Corners, 1 + next]);
        }

        return new Mesh(vertices, [.. indices]);
    }

    static MeshVertex Corner(Vector3 place, float darkness) =>
        new(place + new Vector3(0, Height, 0), Vector3.UnitY, Color.Black.WithAlpha(darkness).ToBytes(), 0, 0);
}
