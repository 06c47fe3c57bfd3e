/*
 * The public tweens and loops of position, scale, rotation and color. Each method builds the
 * matching job and passes it on: Tween methods to TweenManual, with a callback for the end, and
 * Loop methods to LoopManual, which gets none. Both return a Token. The job is built within the
 * call, so a missing target throws here.
 */
namespace Vantrel.Util;

/// <summary>Tweens of the usual properties, once or for ever. Without a start they begin where the target is now.</summary>
public static partial class TweenUtil
{
    /// <summary>
    /// The source's position is read once, now; if it moves later, the tween still ends at the old
    /// place.
    /// </summary>
    public static Token TweenPosition(Component to, Component from, Params args, Action<int>? doneCallback = null) =>
        TweenManual(PositionJob(to, from), args, doneCallback);

    /// <summary>
    /// All rounds share one job, so start and end stay those of this call.
    /// </summary>
    public static Token LoopPosition(Component to, Component from, Params args) => LoopManual(PositionJob(to, from), args);

    /// <summary>
    /// In world space. A given start takes the place of the target's present position.
    /// </summary>
    public static Token TweenPosition(Component to, Vector3 end, Params args, Action<int>? doneCallback = null, Vector3? start = null) =>
        TweenManual(WorldPositionJob(to, start, end), args, doneCallback);

    public static Token LoopPosition(Component to, Vector3 end, Params args, Vector3? start = null) => LoopManual(WorldPositionJob(to, start, end), args);

    /// <summary>
    /// Relative to the parent, so the target goes along with a parent that moves meanwhile.
    /// </summary>
    public static Token TweenLocalPosition(Component to, Vector3 end, Params args, Action<int>? doneCallback = null, Vector3? start = null) =>
        TweenManual(LocalPositionJob(to, start, end), args, doneCallback);

    public static Token LoopLocalPosition(Component to, Vector3 end, Params args, Vector3? start = null) =>
        LoopManual(LocalPositionJob(to, start, end), args);

    public static Token TweenScale(Component to, Vector3 end, Params args, Action<int>? doneCallback = null, Vector3? start = null) =>
        TweenManual(ScaleJob(to, start, end), args, doneCallback);

    public static Token LoopScale(Component to, Vector3 end, Params args, Vector3? start = null) => LoopManual(ScaleJob(to, start, end), args);

    /// <summary>
    /// The final direction is worked out once from both positions, and is not corrected when either
    /// of them moves.
    /// </summary>
    public static Token TweenLookAt(Component to, Component from, Params args, Action<int>? doneCallback = null) =>
        TweenManual(LookAtJob(to, from), args, doneCallback);

    public static Token LoopLookAt(Component to, Component from, Params args) => LoopManual(LookAtJob(to, from), args);

    public static Token TweenLookAt(Component to, Vector3 from, Params args, Action<int>? doneCallback = null) =>
        TweenManual(LookAtJob(to, from), args, doneCallback);

    public static Token LoopLookAt(Component to, Vector3 from, Params args) => LoopManual(LookAtJob(to, from), args);

    /// <summary>
    /// The point is in the parent's space, unlike that of TweenLookAt, which is in world space.
    /// </summary>
    public static Token TweenLocalLookAt(Component to, Vector3 from, Params args, Action<int>? doneCallback = null) =>
        TweenManual(LocalLookAtJob(to, from), args, doneCallback);

    public static Token LoopLocalLookAt(Component to, Vector3 from, Params args) => LoopManual(LocalLookAtJob(to, from), args);

    /// <summary>
    /// The end may be angles or a quaternion. From 0, angles of (0, 720, 0) turn twice, while a
    /// quaternion made from them does not turn at all. A start left out is read between 0 and 360:
    /// a target at -90 counts as 270 and turns back by 270 to reach 0. Give the start as angles of
    /// -90 to turn by 90 instead.
    /// </summary>
    public static Token TweenRotation(Component to, Turn end, Params args, Action<int>? doneCallback = null, Turn? start = null) =>
        TweenManual(WorldRotationJob(to, start, end), args, doneCallback);

    /// <summary>
    /// For a full turn give start and end as angles, such as 0 and 360: the pose is the same at
    /// both ends, but the difference remains.
    /// </summary>
    public static Token LoopRotation(Component to, Turn end, Params args, Turn? start = null) => LoopManual(WorldRotationJob(to, start, end), args);

    /// <summary>
    /// The same rules for angles as in TweenRotation, but relative to the parent.
    /// </summary>
    public static Token TweenLocalRotation(Component to, Turn end, Params args, Action<int>? doneCallback = null, Turn? start = null) =>
        TweenManual(LocalRotationJob(to, start, end), args, doneCallback);

    public static Token LoopLocalRotation(Component to, Turn end, Params args, Turn? start = null) => LoopManual(LocalRotationJob(to, start, end), args);

    /// <summary>
    /// The target must also be a Component, or the call throws.
    /// </summary>
    public static Token TweenColor(IColored to, Color end, Params args, Action<int>? doneCallback = null, Color? start = null) =>
        TweenManual(ColorJob(to, start, end), args, doneCallback);

    public static Token LoopColor(IColored to, Color end, Params args, Color? start = null) => LoopManual(ColorJob(to, start, end), args);
}
