namespace Hearth.Desktop;

/// <summary>
/// Makes meshes for shadows: edges shrink to a point, the least noticeable first, for as long as the outline stays
/// within a tolerance. A tenth of the triangles will do. The shrinking is in CoarseMesh.Shrinking.cs.
/// </summary>
sealed partial class CoarseMesh
{
    const float RimStrength = 4;               // how much firmer the edges of open shapes hold than their surface
    const float LeastArea = 1e-10f;            // square metres

    readonly List<Vector3> points = [];
    readonly List<byte> bones = [];
    readonly List<Quadric> planes = [];
    readonly List<List<int>> around = [];      // the triangles at each point
    readonly List<(int A, int B, int C)> triangles = [];

    CoarseMesh()
    {
    }

    /// <param name="tolerance">How far, in metres, the surface may move.</param>
    internal static Mesh Of(ReadOnlySpan<MeshVertex> vertices, ReadOnlySpan<int> indices, float tolerance)
    {
        var mesh = new CoarseMesh();
        mesh.Take(indices, mesh.Weld(vertices));
        mesh.MeasurePlanes();
        mesh.ShrinkEdges(tolerance);
        return mesh.Build();
    }

    /// <summary>A shadow has no colours: corners in one place become one point. Gives the point of each vertex.</summary>
    int[] Weld(ReadOnlySpan<MeshVertex> vertices)
    {
        var known = new Dictionary<(Vector3 Place, byte Bone), int>();
        var welded = new int[vertices.Length];
        for (int i = 0; i < vertices.Length; i++)
        {
            (Vector3, byte) corner = (vertices[i].Position, vertices[i].Bone);
            if (known.TryGetValue(corner, out welded[i]))
                continue;
            known[corner] = welded[i] = points.Count;
            points.Add(vertices[i].Position);
            bones.Add(vertices[i].Bone);
            planes.Add(default);
            around.Add([]);
        }

        return welded;
    }

    void Take(ReadOnlySpan<int> indices, int[] welded)
    {
        for (int i = 0; i < indices.Length; i += 3)
        {
            (int a, int b, int c) = (welded[indices[i]], welded[indices[i + 1]], welded[indices[i + 2]]);
            if (a == b || b == c || c == a)
                continue;
            around[a].Add(triangles.Count);
            around[b].Add(triangles.Count);
            around[c].Add(triangles.Count);
            triangles.Add((a, b, c));
        }
    }

    void MeasurePlanes()
    {
        foreach ((int a, int b, int c) in triangles)
        {
            Vector3 normal = NormalOf(points[a], points[b], points[c]);
            float area = normal.Length();
            if (area < LeastArea)
                continue;
            var plane = Quadric.Of(normal / area, points[a], area);
            planes[a] += plane;
            planes[b] += plane;
            planes[c] += plane;
            HoldRim(a, b, normal);
            HoldRim(b, c, normal);
            HoldRim(c, a, normal);
        }
    }

    /// <summary>An edge with a triangle on one side only would else eat its way inwards.</summary>
    void HoldRim(int a, int b, Vector3 normal)
    {
        if (around[a].Count(triangle => Has(triangles[triangle], b)) > 1)
            return;
        Vector3 edge = points[b] - points[a];
        var plane = Quadric.Of(Vector3.Normalize(Vector3.Cross(edge, normal)), points[a], edge.LengthSquared() * RimStrength);
        planes[a] += plane;
        planes[b] += plane;
    }

    Mesh Build()
    {
        var vertices = new MeshVertex[points.Count];
        for (int i = 0; i < vertices.Length; i++)
            vertices[i] = new MeshVertex(points[i], Vector3.UnitY, uint.MaxValue, bones[i], 0);
        return new Mesh(vertices, [.. triangles.Where(Exists).SelectMany(static triangle => (int[])[triangle.A, triangle.B, triangle.C])]);
    }

    static bool Exists((int A, int B, int C) triangle) => triangle != default;

    static bool Has((int A, int B, int C) triangle, int point) => triangle.A == point || triangle.B == point || triangle.C == point;

    static Vector3 NormalOf(Vector3 a, Vector3 b, Vector3 c) => Vector3.Cross(b - a, c - a);
}
