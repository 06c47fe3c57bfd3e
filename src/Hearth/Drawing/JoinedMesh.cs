namespace Hearth;

/// <summary>Makes one mesh of all that a scene object would show if it were switched on.</summary>
public static class JoinedMesh
{
    /// <summary>In the object's own axes; what has bones is at rest.</summary>
    public static Mesh Of(SceneObject thing)
    {
        var vertices = new List<MeshVertex>();
        var indices = new List<int>();
        Add(thing, Matrix4x4.Identity);
        return new Mesh([.. vertices], [.. indices]);

        void Add(SceneObject part, Matrix4x4 place)
        {
            if ((part.Get<ModelView>()?.Mesh ?? part.Get<PersonView>()?.Body) is { } mesh)
            {
                int first = vertices.Count;
                indices.AddRange(mesh.Indices.Select(index => first + index));
                vertices.AddRange(mesh.Vertices.Select(corner => corner with
                {
                    Position = Vector3.Transform(corner.Position, place),
                    Normal = Vector3.Normalize(Vector3.TransformNormal(corner.Normal, place)),
                }));
            }

            foreach (SceneObject child in part.Children.Where(static child => child.Active))
                Add(child, PlaceOf(child) * place);
        }
    }

    static Matrix4x4 PlaceOf(SceneObject part) =>
        Matrix4x4.CreateScale(part.LocalScale) * Matrix4x4.CreateFromQuaternion(part.LocalRotation) * Matrix4x4.CreateTranslation(part.LocalPosition);
}
