namespace Hearth;

/// <summary>Finished meshes as parts of a new one.</summary>
public sealed partial class Shape
{
    /// <summary>A mesh as it is, or with each of its colours changed.</summary>
    public Shape Add(Mesh mesh, Func<Color, Color>? recolor = null)
    {
        int first = vertices.Count;
        foreach (MeshVertex corner in mesh.Vertices)
        {
            vertices.Add(corner with
            {
                Position = Vector3.Transform(corner.Position, frame),
                Normal = Vector3.Normalize(Vector3.TransformNormal(corner.Normal, normalFrame)),
                Color = recolor?.Invoke(Color.FromBytes(corner.Color)).ToBytes() ?? corner.Color,
            });
        }

        for (int i = 0; i < mesh.Indices.Length; i += 3)
            Triangle(first + mesh.Indices[i], first + mesh.Indices[i + 1], first + mesh.Indices[i + 2]);
        return this;
    }
}
