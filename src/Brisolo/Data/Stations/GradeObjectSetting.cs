namespace Brisolo;

/// <summary>Dresses a station's model in one of its looks.</summary>
public sealed class GradeObjectSetting : Component
{
    /// <summary>The parts that change their mesh.</summary>
    public List<GradeObjectMesh> typeObjectMesh { get; } = [];

    /// <summary>The parts that only one look has, by look.</summary>
    public List<SceneObject?> typeObject { get; } = [];

    public StageTypeThumbnails Thumbnails { get; set; } = new([]);

    public void SetType(int type)
    {
        foreach (GradeObjectMesh part in typeObjectMesh)
            part.Wear(part.MeshOf(type));
        for (int look = 0; look < typeObject.Count; look++)
        {
            if (typeObject[look].OrNull() is { } piece)
                piece.Active = look == type;
        }
    }
}
