namespace Brisolo;

/// <summary>Turns a thing in the world so that it faces the camera. The camera keeps its angle, so once is enough.</summary>
public sealed class FollowCameraAngle : Component
{
    protected override void OnEnable() => StartRoutine(Turn());

    async Steps Turn()
    {
        await Wait.NextFrame;
        Object.Angles = followCamera.GetRotation();
    }
}
