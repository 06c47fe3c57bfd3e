namespace Hearth;

/// <summary>Making more of the same.</summary>
public sealed partial class SceneObject
{
    /// <summary>A copy of this object and everything below it. References inside the tree point at the copy.</summary>
    public SceneObject Clone(SceneObject? parent = null) => throw new NotSupportedException("Templates can't be copied yet.");
}
