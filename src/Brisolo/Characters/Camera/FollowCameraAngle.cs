using System.Collections;

namespace Brisolo;

/// <summary>Turns a thing in the world so that it faces the camera. The camera keeps its angle, so once is enough.</summary>
public sealed class FollowCameraAngle : Component
{
    protected override void OnEnable() => StartRoutine(Turn());

    IEnumerator Turn()
    {
        yield return null;
        Object.Angles = Singletons.followCamera.GetRotation();
    }
}
