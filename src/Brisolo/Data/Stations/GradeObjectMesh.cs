namespace Brisolo;

/// <summary>A part of a station and its mesh for each look.</summary>
public sealed record GradeObjectMesh(ModelView View, IReadOnlyList<Mesh?> Meshes)
{
    /// <summary>The mesh of a look; a look without one gets the last mesh.</summary>
    public Mesh? MeshOf(int type) => Meshes.ElementAtOrDefault(type) ?? Meshes.LastOrDefault();
}
