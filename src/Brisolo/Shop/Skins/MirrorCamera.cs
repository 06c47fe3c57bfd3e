namespace Brisolo;

/// <summary>Makes the camera beside it show what a mirror would.</summary>
public sealed class MirrorCamera : Component
{
    protected override void OnEnable() => Object.Get<Camera>()?.IsMirrored = true;

    protected override void OnDisable() => Object.Get<Camera>()?.IsMirrored = false;
}
