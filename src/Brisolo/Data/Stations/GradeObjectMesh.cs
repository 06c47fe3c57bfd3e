namespace Brisolo;

/// <summary>A part of a station: how it is given a mesh, and its mesh for each look.</summary>
public sealed record GradeObjectMesh(Action<Mesh> Wear, IReadOnlyList<Mesh> Meshes)
{
    /// <summary>The mesh of a look; a look without one gets the last mesh.</summary>
    public Mesh MeshOf(int type) => Meshes.ElementAtOrDefault(type) ?? Meshes[^1];
}
