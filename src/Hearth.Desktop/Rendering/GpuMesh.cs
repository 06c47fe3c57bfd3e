/*
 * Loads a mesh into buffers under one vertex array and draws it instanced. The constructor sorts
 * the triangles so that each part is one unbroken run, which Draw picks by a start and a length.
 * Small meshes are drawn by index, large ones corner by corner; both keep the sorted order, so the
 * same runs fit both. The instances lie in a buffer that the caller owns and names at each draw.
 */
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>A mesh on the graphics card. Its solid triangles come first, those that let light through after them.</summary>
sealed unsafe class GpuMesh : IDisposable
{
    const int VertexSize = 32;           // bytes of a MeshVertex
    const int FirstInstanceAttribute = 4;

    readonly uint array = Rlgl.LoadVertexArray();
    readonly uint vertexBuffer;
    /// <summary>
    /// Stays 0 for a mesh without indices; Draw and Dispose tell the two kinds apart by that.
    /// </summary>
    readonly uint indexBuffer;
    readonly int solidCount;
    readonly int clearCount;

    internal GpuMesh(ReadOnlySpan<MeshVertex> vertices, ReadOnlySpan<int> indices)
    {
        int[] sorted = SolidFirst(vertices, indices, out solidCount);
        clearCount = sorted.Length - solidCount;
        // Must be bound before the buffers are loaded: the array remembers the index buffer and
        // where each attribute is read.
        Rlgl.EnableVertexArray(array);
        // With 65535 vertices the highest index is 65534, so the cast to ushort below loses
        // nothing.
        if (vertices.Length <= ushort.MaxValue)
        {
            vertexBuffer = LoadVertices(vertices);
            ushort[] shorts = Array.ConvertAll(sorted, static index => (ushort)index);
            fixed (ushort* first = shorts)
                indexBuffer = Rlgl.LoadVertexBufferElement(first, shorts.Length * sizeof(ushort), false);
        }
        else
        {
            // The library draws with short indices only: a giant gets its corners written out.
            var corners = new MeshVertex[sorted.Length];
            for (int i = 0; i < corners.Length; i++)
                corners[i] = vertices[sorted[i]];
            vertexBuffer = LoadVertices(corners);
        }

        Rlgl.DisableVertexArray();
    }

    /// <summary>Draws the mesh once for each of <paramref name="count"/> instances, read from a buffer at <paramref name="offset"/>.</summary>
    internal void Draw(MeshParts parts, uint instances, int offset, int count)
    {
        int from = parts == MeshParts.Clear ? solidCount : 0;
        // With 30 solid and 6 clear indices, Clear draws 6 from 30 on, and All draws 36 from 0.
        int length = parts switch { MeshParts.Solid => solidCount, MeshParts.Clear => clearCount, _ => solidCount + clearCount };
        if (length == 0)
            return;
        Rlgl.EnableVertexArray(array);
        // Set anew at each draw, since the buffer and the offset, counted in instances, may differ
        // from the last.
        ReadInstances(instances, offset);
        if (indexBuffer != 0)
            Rlgl.DrawVertexArrayElementsInstanced(from, length, null, count);
        else
            Rlgl.DrawVertexArrayInstanced(from, length, count);
        Rlgl.DisableVertexArray();
        DrawCalls.Count++;
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(vertexBuffer);
        if (indexBuffer != 0)
            Rlgl.UnloadVertexBuffer(indexBuffer);
    }

    /// <summary>
    /// Keeps the order of triangles within each part. The number of indices must be a multiple of
    /// three, or the last Slice throws.
    /// </summary>
    static int[] SolidFirst(ReadOnlySpan<MeshVertex> vertices, ReadOnlySpan<int> indices, out int solidCount)
    {
        var solid = new List<int>(indices.Length);
        var clear = new List<int>();
        for (int i = 0; i < indices.Length; i += 3)
        {
            // The top byte is the opacity. The first corner decides for the whole triangle.
            bool letsLightThrough = vertices[indices[i]].Color >> 24 < byte.MaxValue;
            (letsLightThrough ? clear : solid).AddRange(indices.Slice(i, 3));
        }

        solidCount = solid.Count;
        return [.. solid, .. clear];
    }

    static uint LoadVertices(ReadOnlySpan<MeshVertex> vertices)
    {
        uint buffer;
        fixed (MeshVertex* first = vertices)
            buffer = Rlgl.LoadVertexBuffer(first, vertices.Length * VertexSize, false);
        // These read from the buffer just loaded, which is still bound.
        Attribute(0, 3, Rlgl.FLOAT, isShare: false, VertexSize, offset: 0);
        Attribute(1, 3, Rlgl.FLOAT, isShare: false, VertexSize, offset: 12);
        Attribute(2, 4, Rlgl.UNSIGNED_BYTE, isShare: true, VertexSize, offset: 24);
        Attribute(3, 3, Rlgl.UNSIGNED_BYTE, isShare: false, VertexSize, offset: 28);
        return buffer;
    }

    static void ReadInstances(uint buffer, int offset)
    {
        Rlgl.EnableVertexBuffer(buffer);
        for (uint i = 0; i < 5; i++)
        {
            uint attribute = FirstInstanceAttribute + i;
            // Four vectors of 16 bytes, then two floats, make the 72 bytes of an instance. For
            // offset 3 the last attribute starts at 3 * 72 + 64 = 280.
            Attribute(attribute, i == 4 ? 2 : 4, Rlgl.FLOAT, isShare: false, Instance.Size, (offset * Instance.Size) + ((int)i * sizeof(Vector4)));
            // Moves on once per instance instead of once per vertex.
            Rlgl.SetVertexAttributeDivisor(attribute, 1);
        }

        Rlgl.DisableVertexBuffer();
    }

    static void Attribute(uint place, int parts, int type, bool isShare, int stride, int offset)
    {
        Rlgl.SetVertexAttribute(place, parts, type, isShare, stride, offset);
        Rlgl.EnableVertexAttribute(place);
    }
}
