/*
 * Checks the meshes that Shape builds by measuring them instead of comparing them corner by
 * corner. Triangles reads the index list as triples of positions; VolumeOf and AreaFrom add up
 * over these, and AssertVolume compares the sum with the formula for the solid. The tests for
 * paint, glow, bone and dye draw flat sheets and read the values off their vertices.
 */
namespace Hearth.Tests;

public class ShapeTests
{
    [Fact]
    public void Solids_are_closed_and_face_outwards()
    {
        const float Pi = MathF.PI;
        AssertVolume(6, shape => shape.Box(new(3, 0, 1), new(1, 2, 3), bevel: 0.001f));
        // Rounding takes bevel² * (1 - Pi / 4) from an edge per unit of length, which for twelve
        // edges is bevel² * 3 * (4 - Pi).
        AssertVolume(1 - (0.2f * 0.2f * (4 - Pi) * 3 * 0.73f), shape => shape.Box(default, Vector3.One, bevel: 0.2f));
        AssertVolume(Pi, shape => shape.Cylinder(default, radius: 1, height: 1, bevel: 0.01f));
        AssertVolume(Pi * 4 / 3, shape => shape.Ball(new(0, 5, 0), radius: 1));
        AssertVolume(Pi * 2 / 3 * 0.5f, shape => shape.Dome(default, radius: 1, height: 0.5f));
        // From (0, 0, 0) to (3, 0, 4) it is 5, so this is a cylinder of that length and two half
        // balls around the given points.
        AssertVolume((Pi * 4 / 3) + (Pi * 5), shape => shape.Capsule(new(0, 0, 0), new(3, 0, 4), radius: 1));
        AssertVolume(2 * Pi * Pi * 2 * 0.25f, shape => shape.Ring(default, radius: 2, thickness: 0.5f));
        // Mirroring turns triangles inside out. Without a change in their order the second box
        // would count as -6 and cancel the first.
        AssertVolume(2 * 6, shape => shape.Mirrored(side => side.At(new(4, 0, 0), yaw: 30, part => part.Box(default, new(1, 2, 3), 0.001f))));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.2f)]
    [InlineData(5)]
    public void A_tube_gets_round_its_corners_however_sharp_they_are(float bend)
    {
        Mesh mesh = new Shape().Tube(0.1f, bend, new(0, 0, 0), new(0, 1, 0), new(1, 1, 0), new(1, 1, 1)).Build();

        // Three stretches of length 1 and radius 0.1 hold about 0.094. A bend of 5 is far longer
        // than a stretch and must not blow the tube up.
        Assert.InRange(VolumeOf(mesh), 0.05f, 0.11f);
        // One NaN or infinity in any coordinate carries through to the sum of the lengths.
        Assert.All(mesh.Vertices, static corner => Assert.True(float.IsFinite(corner.Position.Length() + corner.Normal.Length())));
    }

    [Fact]
    public void Glowing_paint_ends_with_its_part_or_with_the_next_paint()
    {
        Mesh mesh = new Shape()
            .At(new(0, 1, 0), lantern => lantern.Glow(Color.White).Sheet(default, 1, 1)).Sheet(default, 1, 1)
            .Glow(Color.White).Sheet(new(0, 1, 0), 1, 1).Paint(Color.White).Sheet(default, 1, 1).Build();

        // The sheets that should glow lie at height 1 and the others at 0, so the height tells
        // what to expect.
        Assert.All(mesh.Vertices, corner => Assert.Equal(corner.Position.Y > 0, corner.Glow > 0));
    }

    [Fact]
    public void A_star_is_cut_along_its_dents()
    {
        (float, float)[] star = Outline.Star(points: 5, radius: 1, dent: 0.5f);
        // Ten triangles around the middle, each with sides 1 and 0.5 and an angle of Pi / 5, make
        // up the star: about 1.47.
        float area = 5 * MathF.Sin(MathF.PI / 5) * 0.5f;

        Mesh mesh = new Shape().Prism(default, height: 1, bevel: 0.001f, star).Build();

        // A cut across a dent would cover ground outside the star and give more.
        Assert.Equal(area, AreaFrom(mesh, Vector3.UnitY), 0.01f);
    }

    [Fact]
    public void Paint_bone_and_dye_end_with_the_part_that_changed_them()
    {
        Mesh mesh = new Shape().Paint(Color.Black).Bone(2)
            .At(Vector3.Zero, part => part.Dye(3).Bone(4).Sheet(default, 1, 1))
            .Sheet(default, 1, 1)
            .Build();

        // The first vertex comes from the part, where the dye has also replaced black by white;
        // the last comes from the sheet after it.
        Assert.Equal((4, 3, Color.White.ToBytes()), (mesh.Vertices[0].Bone, mesh.Vertices[0].Dye, mesh.Vertices[0].Color));
        Assert.Equal((2, 0, Color.Black.ToBytes()), (mesh.Vertices[^1].Bone, mesh.Vertices[^1].Dye, mesh.Vertices[^1].Color));
    }

    // Round things are made of flat pieces and so come out a little too small.
    static void AssertVolume(float expected, Action<Shape> draw)
    {
        var shape = new Shape { Detail = 2 };
        draw(shape);
        Assert.InRange(VolumeOf(shape.Build()), expected * 0.92f, expected * 1.005f);
    }

    /// <summary>
    /// Adds up the signed tetrahedra between the origin and each triangle. The parts outside cancel
    /// only if the mesh is closed, and triangles that face inwards count as negative.
    /// </summary>
    static float VolumeOf(Mesh mesh) =>
        Triangles(mesh).Sum(triangle => Vector3.Dot(triangle.A, Vector3.Cross(triangle.B, triangle.C)) / 6);

    /// <summary>
    /// Half the cross product is the triangle's area along its normal. What faces away from the
    /// side counts as 0 and so can't cancel the top.
    /// </summary>
    static float AreaFrom(Mesh mesh, Vector3 side) => Triangles(mesh)
        .Sum(triangle => Math.Max(0, Vector3.Dot(side, Vector3.Cross(triangle.B - triangle.A, triangle.C - triangle.A) / 2)));

    static IEnumerable<(Vector3 A, Vector3 B, Vector3 C)> Triangles(Mesh mesh) =>
        mesh.Indices.Select(index => mesh.Vertices[index].Position).Chunk(3).Select(corners => (corners[0], corners[1], corners[2]));
}
