namespace Brisolo;

/// <summary>How the camera looks at what it follows. The names with "Force" take effect by themselves, over some seconds.</summary>
public sealed partial class FollowCamera
{
    static MyCamera? Rig => MyCamera.Instance;

    public void ChangeAngle(Vector3 degrees) => Rig?.SetCameraAngle(degrees);

    public void ChangeDistance(float targetDistance) => Rig?.CameraDistance = targetDistance;

    public void ChangeOffsetPosition(Vector3 offset) => ChangeOffsetPositionForce(offset, time: 0);

    public void ChangeOriginOffsetPosition() => ChangeOffsetPosition(MyCamera.ORIGIN_OFFSET_POSITION);

    public void ChangeOffsetPositionForce(Vector3 offset, float time) => Rig?.SetCameraOffsetPositionForce(offset, time);

    public void ChangeOriginOffsetPositionForce(float time) => ChangeOffsetPositionForce(MyCamera.ORIGIN_OFFSET_POSITION, time);

    /// <summary>Takes effect with the next eased move.</summary>
    public void ChangeSize(float size) => Rig?.CameraSize = size;

    public void ChangeOriginSize() => ChangeSize(MyCamera.ORIGIN_OFFSET_SIZE);

    public void ChangeSizeForce(float size, float time) => Rig?.SetCameraSize(size, time);

    public void ChangeOriginSizeForce(float time) => ChangeSizeForce(MyCamera.ORIGIN_OFFSET_SIZE, time);

    public Vector3 GetRotation() => Object.Angles;

    /// <summary>The side from which the camera looks, in whole degrees.</summary>
    public int GetRotationY() => (int)MathF.Round(Object.LocalAngles.Y);

    /// <summary>In canvas pixels from the top left.</summary>
    public Vector2 ChangeWorldToScreen(Vector3 position) => Object.Get<Camera>()!.WorldToScreen(position);
}
