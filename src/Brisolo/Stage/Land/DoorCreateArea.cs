namespace Brisolo;

/// <summary>Opens the restaurant.</summary>
public sealed class DoorCreateArea : BuildPad
{
    public SceneObject door = null!;

    /// <summary>A ribbon to cut.</summary>
    public SceneObject? _ribon;

    /// <summary>What closes the entrance until then.</summary>
    public SceneObject? block;

    /// <summary>Whether the opening is celebrated.</summary>
    public bool isOnBoarding = true;

    /// <summary>Where the camera looks afterwards.</summary>
    public SceneObject? _targetTransform;

    protected override SceneObject Built => door;
}
