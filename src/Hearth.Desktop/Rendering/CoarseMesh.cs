using System.Numerics;

namespace Hearth.Desktop;

/// <summary>Makes meshes for shadows: corners that lie close together become one, and thin triangles go.</summary>
static class CoarseMesh
{
    /// <param name="grain">How far apart, in metres, corners must lie to stay apart.</param>
    internal static GpuMesh Of(ReadOnlySpan<MeshVertex> vertices, ReadOnlySpan<int> indices, float grain)
    {
        var places = new Dictionary<(int X, int Y, int Z, byte Bone), int>();
        var corners = new List<MeshVertex>();
        var shares = new List<int>();
        var newIndex = new int[vertices.Length];
        for (int i = 0; i < vertices.Length; i++)
        {
            MeshVertex vertex = vertices[i];
            Vector3 cell = vertex.Position / grain;
            var place = ((int)MathF.Round(cell.X), (int)MathF.Round(cell.Y), (int)MathF.Round(cell.Z), vertex.Bone);
            if (!places.TryGetValue(place, out int corner))
            {
                places[place] = corner = corners.Count;
                corners.Add(vertex with { Position = Vector3.Zero });
                shares.Add(0);
            }

            corners[corner] = corners[corner] with { Position = corners[corner].Position + vertex.Position };
            shares[corner]++;
            newIndex[i] = corner;
        }

        for (int i = 0; i < corners.Count; i++)
            corners[i] = corners[i] with { Position = corners[i].Position / shares[i] };
        return new GpuMesh([.. corners], [.. RemainingTriangles(indices, newIndex)]);
    }

    static List<int> RemainingTriangles(ReadOnlySpan<int> indices, int[] newIndex)
    {
        var remaining = new List<int>();
        var known = new HashSet<(int, int, int)>();
        for (int i = 0; i < indices.Length; i += 3)
        {
            (int a, int b, int c) = (newIndex[indices[i]], newIndex[indices[i + 1]], newIndex[indices[i + 2]]);
            if (a == b || b == c || c == a)
                continue;
            int first = Math.Min(a, Math.Min(b, c));
            (a, b, c) = a == first ? (a, b, c) : b == first ? (b, c, a) : (c, a, b);
            if (known.Add((a, b, c)))
                remaining.AddRange([a, b, c]);
        }

        return remaining;
    }
}
