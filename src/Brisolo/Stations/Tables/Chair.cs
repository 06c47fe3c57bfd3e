namespace Brisolo;

/// <summary>One seat at a table.</summary>
public struct Chair
{
    /// <summary>Hidden while somebody sits here and is ready to eat.</summary>
    public SceneObject chairObject;

    /// <summary>Where the customer sits, and which way he looks.</summary>
    public SceneObject chairTargetTransform;

    /// <summary>The chair itself, which is left turned about, and how it stands at rest.</summary>
    public SceneObject? chairTransform;
    public Vector3 chairFirstRotate;

    /// <summary>Somebody sits here or is on his way.</summary>
    public bool isCustomer;

    /// <summary>Whoever had this chair has left.</summary>
    public void Free()
    {
        isCustomer = false;
        chairObject.Active = true;
    }

    /// <summary>Pushes the chair about, or back to the table.</summary>
    public readonly void Turn(float degrees, float seconds)
    {
        if (!chairTransform.Exists())
            return;
        Tweens.Kill(chairTransform);
        chairTransform.TweenLocalAngles(chairFirstRotate + new Vector3(0, degrees, 0), seconds);
    }
}
