namespace Brisolo;

/// <summary>Tilts a thing in the world toward the camera, and again whenever one of them has turned.</summary>
public sealed class LookAtTheCamera : Component
{
    const float Tilt = 50;          // degrees

    Quaternion _prevRotation;
    Quaternion _prevCameraRotation;

    protected override void OnFrame()
    {
        if (Camera.Main is not { } camera || (camera.Object.Rotation == _prevCameraRotation && Object.Rotation == _prevRotation))
            return;
        Object.Angles = new Vector3(Tilt, camera.Object.Angles.Y, 0);
        (_prevRotation, _prevCameraRotation) = (Object.Rotation, camera.Object.Rotation);
    }
}
