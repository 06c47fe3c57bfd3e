/*
 * Sets the marker at a fixed offset from its target in every late frame, and turns it only when
 * the camera's side has changed. A target given before waking is kept; otherwise the player is
 * taken.
 */
namespace Brisolo;

/// <summary>A marker that hovers over somebody, the player unless told otherwise, and faces the camera.</summary>
public sealed class FollowTarget : Component
{
    const float Tilt = 50;          // degrees
    const int LookFromOtherSide = 135;
    static readonly Vector3 OffsetPosition = new(-1, 4.5f, -1);
    static readonly Vector3 OtherSideOffset = new(0, 0, 2);

    SceneObject? targetTransform;
    int targetRotationY = -1;

    /// <summary>
    /// Null keeps the present target.
    /// </summary>
    public void ChangeTargetTransform(SceneObject? target) => targetTransform = target ?? targetTransform;

    protected override void OnWake()
    {
        Object.SetParent(null);
        targetTransform ??= FollowCamera.Player;
        Follow();
    }

    protected override void OnLateFrame() => Follow();

    void Follow()
    {
        // Without a camera the last angle counts as the present one, so nothing turns.
        int rotationY = followCamera.OrNull()?.GetRotationY() ?? targetRotationY;
        if (rotationY != targetRotationY)
        {
            targetRotationY = rotationY;
            Object.Angles = new Vector3(Tilt, rotationY, 0);
        }

        // At 135 degrees the offset is (-1, 4.5, 1) instead of (-1, 4.5, -1). When the target is
        // gone, the marker stays where it was.
        if (targetTransform.Exists())
            Object.Position = targetTransform.Position + OffsetPosition + (rotationY == LookFromOtherSide ? OtherSideOffset : default);
    }
}
