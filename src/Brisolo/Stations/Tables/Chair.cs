namespace Brisolo;

/// <summary>One seat at a table.</summary>
public struct Chair
{
    /// <summary>Hidden while somebody sits here and is ready to eat.</summary>
    public SceneObject chairObject;

    /// <summary>Where the guest sits.</summary>
    public SceneObject chairTargetTransform;

    /// <summary>The chair itself, which is left turned about, and how it stands at rest.</summary>
    public SceneObject? chairTransform;
    public Vector3 chairFirstRotate;

    /// <summary>Somebody sits here or is on his way.</summary>
    public bool isCustomer;
}
