namespace Hearth;

/// <summary>
/// Puts a model together from rounded solids, in metres. A solid stands on its place: that is the middle of its
/// foot; only balls and rings have it in their own middle. Paint, bone and dye hold for all that follows, and what
/// a part changes inside <see cref="At(Vector3, Action{Shape})"/> and its like ends with that part.
/// </summary>
public sealed partial class Shape
{
    const float Sliver = 1e-10f;    // square metres: thinner triangles can't be seen

    readonly List<MeshVertex> vertices = [];
    readonly List<int> indices = [];
    Matrix4x4 frame = Matrix4x4.Identity;
    Matrix4x4 normalFrame = Matrix4x4.Identity;
    Color paint = Color.White;
    Color paintAbove = Color.White;
    (float From, float To) fade = (0, 1);
    byte bone;
    byte dye;
    byte glow;

    /// <summary>How finely round parts are cut: above 1 for what is seen from near, below for what stands far away.</summary>
    public float Detail { get; set; } = 1;

    /// <summary>Leaves out what looks down so steeply that a camera above never sees it: a fifth of all triangles.</summary>
    public bool IsSeenFromAbove { get; init; }

    public Mesh Build() => new([.. vertices], [.. indices]);

    public Shape Paint(Color color) => Paint(color, color, 0, 1);

    /// <summary>Paint that turns from one colour into another between two heights of the whole model.</summary>
    public Shape Paint(Color below, Color above, float from, float to)
    {
        (paint, paintAbove, fade) = (below, above, (from, to));
        (dye, glow) = (0, 0);
        return this;
    }

    /// <summary>Paint that shines by itself, and so keeps its colour at night: a lantern, a lit window.</summary>
    public Shape Glow(Color color) => Glow(color, color, 0, 1);

    public Shape Glow(Color below, Color above, float from, float to)
    {
        Paint(below, above, from, to);
        glow = byte.MaxValue;
        return this;
    }

    /// <summary>What follows takes one of the wearer's colours, from 1 on.</summary>
    public Shape Dye(int number)
    {
        Paint(Color.White);
        dye = (byte)number;
        return this;
    }

    /// <summary>What follows moves with that bone of the rig.</summary>
    public Shape Bone(int number)
    {
        bone = (byte)number;
        return this;
    }

    int Corner(Vector3 position, Vector3 normal)
    {
        Vector3 outwards = Vector3.Normalize(Vector3.TransformNormal(normal, normalFrame));
        Vector3 place = Vector3.Transform(position, frame);
        float share = Math.Clamp((place.Y - fade.From) / (fade.To - fade.From), 0, 1);
        vertices.Add(new MeshVertex(place, outwards, Color.Mix(paint, paintAbove, share).ToBytes(), bone, dye, glow));
        return vertices.Count - 1;
    }

    void Quad(int a, int b, int c, int d)
    {
        Triangle(a, b, c);
        Triangle(a, c, d);
    }

    // The normals tell which side is outside, so that no solid needs to care, mirrored or not.
    void Triangle(int a, int b, int c)
    {
        (MeshVertex first, MeshVertex second, MeshVertex third) = (vertices[a], vertices[b], vertices[c]);
        Vector3 facing = Vector3.Cross(second.Position - first.Position, third.Position - first.Position);
        if (facing.LengthSquared() < Sliver * Sliver)
            return;
        bool isInsideOut = Vector3.Dot(facing, first.Normal + second.Normal + third.Normal) < 0;
        if (IsSeenFromAbove && facing.Y * (isInsideOut ? -1 : 1) < -0.7f * facing.Length())
            return;
        indices.AddRange(isInsideOut ? [a, c, b] : [a, b, c]);
    }
}
