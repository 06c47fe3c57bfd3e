namespace Brisolo;

/// <summary>
/// A visit of the camera: where it looks and how long, and whom it tells on the way. The actions are for show: what
/// must happen in the restaurant happens before the visit is asked for.
/// </summary>
public sealed record FocusInfo(SceneObject TargetTransform)
{
    /// <summary>Zero stands for the camera's own offset.</summary>
    public Vector3 TargetOffset { get; init => field = value == default ? MyCamera.ORIGIN_OFFSET_POSITION : value; } = MyCamera.ORIGIN_OFFSET_POSITION;

    /// <summary>0 stands for the camera's own size.</summary>
    public float Size { get; init => field = value == 0 ? MyCamera.ORIGIN_OFFSET_SIZE : value; } = MyCamera.ORIGIN_OFFSET_SIZE;

    /// <summary>Seconds on the way there, standing there, and on the way back.</summary>
    public float GoTime { get; init; } = 0.3f;

    public float FocusTime { get; init; } = 0.7f;

    public float BackTime { get; init; } = 0.3f;

    /// <summary>Whether the camera returns to the player when no other visit waits.</summary>
    public bool IsBack { get; init; } = true;

    /// <summary>Seconds before the visit that follows.</summary>
    public float NextDelay { get; init; }

    /// <summary>Called when the camera sets off.</summary>
    public Action? GoAction { get; init; }

    /// <summary>Called when it has arrived.</summary>
    public Action? FocusAction { get; init; }

    /// <summary>Called when it turns back to the player.</summary>
    public Action? BackAction { get; init; }

    /// <summary>Called when the visit is over, and once more when the camera is back at the player.</summary>
    public Action? CompleteAction { get; init; }
}
