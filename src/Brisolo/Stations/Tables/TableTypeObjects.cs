namespace Brisolo;

/// <summary>What one grade of a table looks like.</summary>
public readonly record struct TableTypeObjects(SceneObject tableObjects, SceneObject[] chairs);
