namespace Brisolo;

/// <summary>
/// The rig that holds the camera: it knows where to stand so that a place is in the middle of the picture, and gets
/// there at once or with an ease. What to look at is decided by <see cref="FollowCamera"/>.
/// </summary>
public sealed partial class MyCamera : Singleton<MyCamera>
{
    public static readonly Vector3 ORIGIN_OFFSET_POSITION = new(0, -1.34f, 0);

    public const float ORIGIN_OFFSET_SIZE = 11;     // metres from the middle of the picture to its upper edge

    public const int UsualSide = 45;                // degrees around the upright axis

    /// <summary>From above, over a corner of the floor.</summary>
    public static readonly Vector3 UsualAngles = new(45, UsualSide, 0);

    /// <summary>Metres from the camera to what it frames; without perspective it only has to clear the roofs.</summary>
    public const float Distance = 40;

    // A wide window is low: without coming nearer, the cook would be no taller than a line of text on a laptop.
    public const float WideZoom = 1.45f;

    static readonly Vector3 HeadHeight = Vector3.UnitY;
    static readonly Curve MoveCurve = new((0, 0), (1, 1));

    Vector3 angles = UsualAngles;
    Vector3 startPosition;
    SceneObject? target;
    float secondsMoved;

    /// <summary>Switched off while a whole screen hides the restaurant; <see cref="Camera.Main"/> is then another, or none.</summary>
    public Camera Camera => field ??= Object.Get<Camera>()!;

    /// <summary>Seconds that an eased move takes.</summary>
    public float LerpTime { get; set; } = 0.3f;

    public Vector3 OffsetPosition { get; private set; } = ORIGIN_OFFSET_POSITION;

    public float CameraDistance { get; set; } = Distance;

    /// <summary>Metres further back, and further up, than usual.</summary>
    public float AddCameraDistance { get; set; }

    public float AddCameraHeight { get; set; }

    /// <summary>The size that eased moves lead to.</summary>
    public float CameraSize { get; set; } = ORIGIN_OFFSET_SIZE;

    /// <summary>From which corner the restaurant is seen, whatever a scene does with the camera for a while.</summary>
    public int Side { get; private set; } = UsualSide;

    public void SetCameraAngle(Vector3 degrees) => angles = degrees;

    public void SetCameraAngleY(int degrees) => angles.Y = Side = degrees;

    /// <summary>Lets the next eased steps begin a new move.</summary>
    public void BeginMove() => secondsMoved = 0;

    /// <summary>One frame's step toward the place from which the target is seen; without ease, right there.</summary>
    public void MoveCamera(SceneObject newTarget, bool isLerp)
    {
        if (newTarget != target)
        {
            target = newTarget;
            startPosition = Object.Position;
        }

        secondsMoved += Clock.SmoothDelta;
        if (isLerp)
            EaseTo(Framing(newTarget.Position));
        else
            JumpTo(Framing(newTarget.Position));
    }

    /// <summary>Jumps to where somebody standing at that place is seen.</summary>
    public void MoveCamera(Vector3 place) => JumpTo(GetCamPosForTargetFocus(place));

    public Vector3 GetCamPosForTargetFocus(Vector3 place) => Framing(place + HeadHeight);

    protected override void OnWake() => Camera.WideZoom = WideZoom;

    Vector3 Framing(Vector3 place) => place + OffsetPosition + (Vector3.UnitY * AddCameraHeight)
        - (Vector3.Transform(Vector3.UnitZ, Turns.FromAngles(angles)) * (CameraDistance + AddCameraDistance));

    void JumpTo(Vector3 place)
    {
        Object.Position = place;
        Object.Rotation = Turns.FromAngles(angles);
    }

    void EaseTo(Vector3 place)
    {
        float passed = LerpTime > 0 ? Math.Min(secondsMoved / LerpTime, 1) : 1;
        float share = MoveCurve.At(passed);
        Object.Rotation = Quaternion.Slerp(Object.Rotation, Turns.FromAngles(angles), passed);
        Object.Position = Vector3.Lerp(startPosition, place, share);
        Camera.Size += (CameraSize - Camera.Size) * share;
    }
}
