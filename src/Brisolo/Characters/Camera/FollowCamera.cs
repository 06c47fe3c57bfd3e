using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>
/// Keeps the player in the picture, and visits other places when somebody asks for it. The visits stand in
/// FollowCamera.Focus.cs.
/// </summary>
public sealed partial class FollowCamera : Singleton<FollowCamera>, ITellsState
{
    SceneObject? targetTransform;
    SceneObject? prevTransform;

    /// <summary>False keeps the camera still but for its visits.</summary>
    public bool IsFollowingMode { get; set; } = true;

    /// <summary>Cleared to freeze the camera, and the player with it, before a visit. The visit's end sets it again.</summary>
    public bool following = true;

    /// <summary>True while the camera is away, on its way, or about to leave.</summary>
    public bool IsFocusing => visits.Count > 0 || !following;

    /// <summary>What the camera follows; null goes back to what it followed before.</summary>
    public SceneObject? TargetTransform
    {
        get => targetTransform.OrNull();
        set => (targetTransform, prevTransform) = (value ?? prevTransform, value == null ? prevTransform : targetTransform);
    }

    /// <summary>The cook; null while there is no restaurant.</summary>
    internal static SceneObject? Player => gameManager.OrNull()?.CurStage.OrNull()?.Player.OrNull()?.Object;

    /// <summary>Looks at the player from the side that the restaurant asks for.</summary>
    public void Set(int rotationY)
    {
        Rig?.SetCameraAngleY(rotationY);
        Balloons.TurnAllToCamera();
        TargetTransform ??= Player;
        MoveCamera();
    }

    /// <summary>Jumps to what the camera follows.</summary>
    public void MoveCamera()
    {
        if (TargetTransform is { } target)
            Rig?.MoveCamera(target, isLerp: false);
    }

    /// <summary>Jumps to a place, until it follows again.</summary>
    public void MoveCamera(Vector3 place) => Rig?.MoveCamera(place);

    protected override void OnWake()
    {
        Singletons.followCamera = Instance;
        TargetTransform = Player;
        MoveCamera();
    }

    protected override void OnStart() => StartRoutine(FocusDequeue());

    // After everybody has moved, so that the player never runs ahead of the picture.
    protected override void OnLateFrame()
    {
        if (((IsFollowingMode && following) || isLerp) && TargetTransform is { } target)
            Rig?.MoveCamera(target, isLerp);
    }

    void ITellsState.TellState(JsonObject state) => state["focusing"] = IsFocusing;
}
