/*
 * Starts tweens that move, turn and scale a scene object. The public methods choose a channel,
 * which says what is read and written, and a course, which says how the value gets from its start
 * to the target. The Start overloads pack the target into a Vector4 and meet in the last one,
 * which begins a run and returns a handle to it. The start value is read when the run first
 * writes, in a later frame, so changes made before that still count.
 */
namespace Hearth;

/// <summary>What a scene object can do over time.</summary>
public static class SceneObjectTweens
{
    public static Tween TweenPosition(this SceneObject thing, Vector3 to, float seconds) => thing.Start(PoseChannels.Position, to, seconds);

    public static Tween TweenLocalPosition(this SceneObject thing, Vector3 to, float seconds) => thing.Start(PoseChannels.LocalPosition, to, seconds);

    public static Tween TweenLocalPositionX(this SceneObject thing, float to, float seconds) => thing.Start(PoseChannels.LocalX, to, seconds);

    public static Tween TweenLocalPositionY(this SceneObject thing, float to, float seconds) => thing.Start(PoseChannels.LocalY, to, seconds);

    public static Tween TweenLocalPositionZ(this SceneObject thing, float to, float seconds) => thing.Start(PoseChannels.LocalZ, to, seconds);

    /// <summary>Turns the shorter way round.</summary>
    public static Tween TweenRotation(this SceneObject thing, Quaternion to, float seconds) => thing.Start(PoseChannels.Rotation, to, seconds);

    public static Tween TweenLocalRotation(this SceneObject thing, Quaternion to, float seconds) => thing.Start(PoseChannels.LocalRotation, to, seconds);

    /// <summary>
    /// The degrees become one rotation first, so whole rounds are lost: 270 about one axis arrives
    /// by 90 the other way. TweenSpin keeps them.
    /// </summary>
    public static Tween TweenAngles(this SceneObject thing, Vector3 degrees, float seconds) => thing.TweenRotation(Turns.FromAngles(degrees), seconds);

    public static Tween TweenLocalAngles(this SceneObject thing, Vector3 degrees, float seconds) =>
        thing.TweenLocalRotation(Turns.FromAngles(degrees), seconds);

    /// <summary>Turns by these degrees about the thing's own axes: more than a full round if you like.</summary>
    public static Tween TweenSpin(this SceneObject thing, Vector3 degrees, float seconds) =>
        thing.Start(PoseChannels.LocalRotation, TweenCourses.Spin, new Vector4(degrees, 0), seconds);

    /// <summary>Turns towards a point of the world.</summary>
    public static Tween TweenLookAt(this SceneObject thing, Vector3 point, float seconds) =>
        thing.Start(PoseChannels.Rotation, TweenCourses.LookAt, new Vector4(point, 0), seconds);

    public static Tween TweenScale(this SceneObject thing, Vector3 to, float seconds) => thing.Start(PoseChannels.Scale, to, seconds);

    public static Tween TweenScale(this SceneObject thing, float to, float seconds) => thing.Start(PoseChannels.Scale, new Vector3(to), seconds);

    public static Tween TweenScaleY(this SceneObject thing, float to, float seconds) => thing.Start(PoseChannels.ScaleY, to, seconds);

    /// <summary>Lets a thing appear: it grows to its full size, and for a moment past it.</summary>
    public static Tween PopUp(this SceneObject thing, float seconds, float from = 0)
    {
        // Set at once, so the thing already has this size before the tween first moves, and the
        // tween reads it as its start.
        thing.LocalScale = new Vector3(from);
        // The full size is 1 on all three axes, whatever scale the thing had before.
        return thing.TweenScale(1, seconds).Ease(Ease.OutBack);
    }

    /// <summary>Along a smooth line through the points, at an even speed.</summary>
    public static Tween TweenPath(this SceneObject thing, Vector3[] points, float seconds) =>
        thing.Start(PoseChannels.Position, TweenCourses.Path, default, seconds, points: points);

    /// <summary>Hops to a point of the world.</summary>
    public static Tween TweenJump(this SceneObject thing, Vector3 to, float height, float seconds, int jumps = 1) =>
        thing.Start(PoseChannels.Position, TweenCourses.Jump, new Vector4(to, height), seconds, jumps);

    /// <summary>
    /// Each swing is half a wave, so 8 make four pushes along the vector and four against it,
    /// fading to nothing at the end.
    /// </summary>
    public static Tween PunchPosition(this SceneObject thing, Vector3 by, float seconds, int swings = 8) =>
        thing.Start(PoseChannels.LocalPosition, TweenCourses.Punch, new Vector4(by, 0), seconds, swings);

    /// <summary>
    /// Added to the scale, not multiplied with it: from 1, a punch of 0.2 stands at 1.1875 in the
    /// middle of the first of 8 swings.
    /// </summary>
    public static Tween PunchScale(this SceneObject thing, Vector3 by, float seconds, int swings = 8) =>
        thing.Start(PoseChannels.Scale, TweenCourses.Punch, new Vector4(by, 0), seconds, swings);

    /// <summary>
    /// Swings are whole waves here, unlike in a punch: 10 on the X axis, but 13 and 17 on the
    /// others, which run 1.3 and 1.7 times as fast.
    /// </summary>
    public static Tween ShakePosition(this SceneObject thing, Vector3 width, float seconds, int swings = 10) =>
        thing.Start(PoseChannels.LocalPosition, TweenCourses.Shake, new Vector4(width, 0), seconds, swings);

    public static Tween ShakeRotation(this SceneObject thing, Vector3 degrees, float seconds, int swings = 10) =>
        thing.Start(PoseChannels.LocalRotation, TweenCourses.ShakeTurn, new Vector4(degrees, 0), seconds, swings);

    static Tween Start(this SceneObject thing, TweenChannel channel, Vector3 to, float seconds) =>
        thing.Start(channel, TweenCourses.Straight, new Vector4(to, 0), seconds);

    static Tween Start(this SceneObject thing, TweenChannel channel, float to, float seconds) =>
        thing.Start(channel, TweenCourses.Straight, new Vector4(to, 0, 0, 0), seconds);

    /// <summary>
    /// Rotations need the Turn course: mixing their four numbers in a straight line would not keep
    /// them a unit quaternion.
    /// </summary>
    static Tween Start(this SceneObject thing, TweenChannel channel, Quaternion to, float seconds) =>
        thing.Start(channel, TweenCourses.Turn, to.AsVector4(), seconds);

    static Tween Start(this SceneObject thing, TweenChannel channel, TweenCourse course, Vector4 to, float seconds, int beats = 0, Vector3[]? points = null)
    {
        // Begin writes nothing to the thing yet, so course, beats and points can still be filled
        // in before the run first moves.
        TweenRun run = TweenRuns.Begin(thing, thing, channel, to, seconds);
        (run.Course, run.Beats, run.Points) = (course, beats, points);
        return new Tween(run);
    }
}
