namespace Hearth;

/// <summary>Making more of the same.</summary>
public sealed partial class SceneObject
{
    /// <summary>
    /// A copy of this object and everything below it. References inside the tree point at the copy; what a component
    /// was given from outside, such as a mesh, is shared. Below a parent the copy keeps its local pose, else its place
    /// in the world. Build templates switched off: then nothing in them wakes, and each copy starts its life anew.
    /// </summary>
    public SceneObject Clone(SceneObject? parent = null)
    {
        SceneObject copy = new TreeCopy().Make(this, parent);
        if (parent == null)
            copy.SetWorldPose(Position, Rotation, Scale);
        copy.Active = Active;
        return copy;
    }
}
