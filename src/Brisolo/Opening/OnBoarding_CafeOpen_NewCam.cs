/*
 * Flies the camera in to the cook and back again around his cheer. Co_OnStart stores the camera's
 * size, offset and angles, then hands Play the flight in, the wait for the cheer and the flight
 * back. Each flight runs a zoom and a move side by side, as tweens tied to this component. End
 * sets the final view outright, so a scene cut short finishes with the same view as a complete
 * one.
 */
namespace Brisolo.OnBoarding;

/// <summary>
/// The opening of a restaurant that is seen from another side than the first one. The game's own camera comes close to
/// the cook, and looks from the restaurant's side when it goes back.
/// </summary>
public sealed class OnBoarding_CafeOpen_NewCam : CafeOpening
{
    const float SecondsToComeBack = 2;
    const float ZoomShare = 0.9f;               // the size is there a little before the camera
    const float CheeredEnough = 0.8f;           // of the cook's animation

    static readonly Vector3 ONBOARDING_CAMERA_OFFSETPOSITION = new(0, 1.5f, 0);     // the banner must clear his hat
    const float ONBOARDING_CAMERA_SIZE = 4.5f;
    static readonly Vector3 ONBOARDING_CAMERA_ANGLE = new(20, 20, 0);

    Vector3 _origin_OffPosition;
    float _origin_OrthographicSize;
    Vector3 _origin_RotationValue;
    Vector3 _target_RotationValue;

    static MyCamera Rig => MyCamera.Instance!;

    public Steps Co_OnStart(int curStageIdx, Vector3 doorPosition, Action doorOpenAction, int targetAngle)
    {
        _origin_OrthographicSize = Rig.Camera.Size;
        (_origin_OffPosition, _origin_RotationValue) = (Rig.OffsetPosition, Follower.GetRotation());
        // Only the turn about Y changes: stored angles of (30, 45, 0) and a target of 135 give
        // (30, 135, 0).
        _target_RotationValue = _origin_RotationValue with { Y = targetAngle };
        return Play(curStageIdx, Open, OnStartCam(), WatchCook(), OnEndCam());

        void Open()
        {
            doorOpenAction();
            // Play runs this after the flight in, so the yaw is that of the close view: 20 + 180
            // turns him to 200, facing the camera.
            Cook.Object.Angles = new Vector3(0, Follower.GetRotation().Y + 180, 0);
        }
    }

    protected override void End()
    {
        // Must come first: a tween still running would overwrite the view set below.
        Tweens.Kill(this);
        Look(_origin_OffPosition, _target_RotationValue);
        Follower.Set((int)_target_RotationValue.Y);
        MyCamera.Instance?.Camera.Size = _origin_OrthographicSize;
        Cook.ThisAgent.Enabled = true;
        base.End();
    }

    async Steps OnStartCam()
    {
        Cook.ThisAgent.Enabled = false;
        Zoom(_origin_OrthographicSize, ONBOARDING_CAMERA_SIZE, SecondsToGo);
        await Move(_origin_OffPosition, ONBOARDING_CAMERA_OFFSETPOSITION, _origin_RotationValue, ONBOARDING_CAMERA_ANGLE, SecondsToGo).UntilDone;
    }

    static async Steps WatchCook()
    {
        // Without an animator, or once another animation plays, the wait ends instead of holding
        // up the scene.
        while (Cook.ThisAnimator is { NormalizedTime: < CheeredEnough, StateName: CHANGE_CLOTH or NONE_CHANGE_CLOTH })
            await Wait.NextFrame;
    }

    async Steps OnEndCam()
    {
        Zoom(ONBOARDING_CAMERA_SIZE, _origin_OrthographicSize, SecondsToComeBack);
        await Move(ONBOARDING_CAMERA_OFFSETPOSITION, _origin_OffPosition, ONBOARDING_CAMERA_ANGLE, _target_RotationValue, SecondsToComeBack).UntilDone;
    }

    /// <summary>
    /// Ends before the move beside it, which is the one awaited: 0.9 of 1 second going in, 1.8 of 2
    /// coming back.
    /// </summary>
    void Zoom(float from, float to, float seconds) =>
        Tweens.Float(from, to, seconds * ZoomShare, static size => Rig.Camera.Size = size).For(this);

    Tween Move(Vector3 fromOffset, Vector3 toOffset, Vector3 fromAngles, Vector3 toAngles, float seconds) =>
        Tweens.Float(0, 1, seconds, share => Look(Vector3.Lerp(fromOffset, toOffset, share), Vector3.Lerp(fromAngles, toAngles, share))).For(this);

    static void Look(Vector3 offset, Vector3 angles)
    {
        Follower?.ChangeOffsetPosition(offset);
        Follower?.ChangeAngle(angles);
        Follower?.MoveCamera();
    }
}
