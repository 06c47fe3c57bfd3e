/*
 * Turns a target, an optional start and an end into a PropertyJob, which writes the value for a
 * given ratio. Positions and scales go through Straight, rotations through Turning, and colors are
 * mixed in ColorJob. The property methods of TweenUtil hand these jobs to TweenManual or
 * LoopManual. A missing target or source throws while the job is being made.
 */
namespace Vantrel.Util;

/// <summary>The jobs behind the tweens of properties. Start and end are read once, when the job is made.</summary>
public static partial class TweenUtil
{
    /// <summary>
    /// Without a start the target's present value is taken. The other jobs with an optional start
    /// do the same.
    /// </summary>
    static PropertyJob<Vector3> WorldPositionJob(Component to, Vector3? start, Vector3 end) =>
        Straight(to, start ?? Target(to).Position, end, value => to.Object.Position = value);

    static PropertyJob<Vector3> PositionJob(Component to, Component from) => WorldPositionJob(to, Target(to).Position, Source(from).Position);

    static PropertyJob<Vector3> LocalPositionJob(Component to, Vector3? start, Vector3 end) =>
        Straight(to, start ?? Target(to).LocalPosition, end, value => to.Object.LocalPosition = value);

    static PropertyJob<Vector3> ScaleJob(Component to, Vector3? start, Vector3 end) =>
        Straight(to, start ?? Target(to).LocalScale, end, value => to.Object.LocalScale = value);

    static PropertyJob<Quaternion> WorldRotationJob(Component to, Turn? start, Turn end) =>
        Turning(to, start ?? Target(to).Rotation, end, value => to.Object.Rotation = value);

    static PropertyJob<Quaternion> LocalRotationJob(Component to, Turn? start, Turn end) =>
        Turning(to, start ?? Target(to).LocalRotation, end, value => to.Object.LocalRotation = value);

    /// <summary>
    /// The direction runs from the target to the source, as both stand now. Target is asked first,
    /// so to.Object can be used safely afterwards.
    /// </summary>
    static PropertyJob<Quaternion> LookAtJob(Component to, Component from) =>
        WorldRotationJob(to, Target(to).Rotation, Turns.LookAlong(Source(from).Position - to.Object.Position));

    static PropertyJob<Quaternion> LookAtJob(Component to, Vector3 from) => WorldRotationJob(to, null, Turns.LookAlong(from - Target(to).Position));

    /// <summary>
    /// The point is compared with LocalPosition, so it must be given in the space of the target's
    /// parent.
    /// </summary>
    static PropertyJob<Quaternion> LocalLookAtJob(Component to, Vector3 from) =>
        LocalRotationJob(to, null, Turns.LookAlong(from - Target(to).LocalPosition));

    /// <summary>
    /// The colored thing must be a component as well, because the job needs a scene object to tell
    /// whether its target still exists.
    /// </summary>
    static PropertyJob<Color> ColorJob(IColored to, Color? start, Color end)
    {
        Component owner = to as Component ?? throw Missing("to");
        Color first = start ?? to.Color;
        return new(Target(owner), first, end, ratio => Color.Mix(first, end, ratio), value => to.Color = value);
    }

    /// <summary>
    /// The ratio is not limited, so an ease that overshoots carries on past the end: from 0 to 10,
    /// a ratio of 1.1 gives 11.
    /// </summary>
    static PropertyJob<Vector3> Straight(Component to, Vector3 start, Vector3 end, Action<Vector3> write) =>
        new(Target(to), start, end, ratio => start + ((end - start) * ratio), write);

    // By the difference of the angles, not by the shortest way: 720 degrees turn twice.
    static PropertyJob<Quaternion> Turning(Component to, Turn start, Turn end, Action<Quaternion> write) =>
        new(Target(to), start.Rotation, end.Rotation, ratio => start.Rotation * Turns.FromAngles((end.Degrees - start.Degrees) * ratio), write);

    /// <summary>
    /// Checked when the job is made, so a missing target shows up in the caller's own call and not
    /// in some later frame.
    /// </summary>
    static SceneObject Target(Component to) => to.OrNull()?.Object ?? throw Missing("to");

    static SceneObject Source(Component from) => from.OrNull()?.Object ?? throw Missing("form");

    /// <summary>A rotation, given as such or by angles. The angles of a rotation lie between 0 and 360.</summary>
    public readonly record struct Turn(Quaternion Rotation, Vector3 Degrees)
    {
        const float FullTurn = 360;

        /// <summary>
        /// Angles are kept as given, without wrapping, since Turning works from their difference: 0
        /// to 720 must remain 720.
        /// </summary>
        public static implicit operator Turn(Vector3 degrees) => new(Turns.FromAngles(degrees), degrees);

        /// <summary>
        /// A quaternion holds no count of turns, so its angles are brought into one range: -10
        /// becomes 350. Set against an end of 370 degrees, that leaves a turn of 20.
        /// </summary>
        public static implicit operator Turn(Quaternion rotation)
        {
            Vector3 degrees = Turns.ToAngles(rotation);
            return new(rotation, new Vector3(Wrap(degrees.X), Wrap(degrees.Y), Wrap(degrees.Z)));
        }

        // Rounded first: a hair below 0 must not become a full turn.
        static float Wrap(float degrees) => MathUtil.Repeat(MathF.Round(degrees, 3), FullTurn);
    }

    sealed class PropertyJob<TValue>(SceneObject target, TValue start, TValue end, Func<float, TValue> between, Action<TValue> write) : ITweenJob
    {
        /// <summary>
        /// Asked afresh each time, since the target may be destroyed while its tween is running.
        /// </summary>
        public bool IsInvalid => !target.Exists();

        public void Set(float ratio) => write(between(ratio));

        /// <summary>
        /// The start stored at the making, even if something else has moved the target since.
        /// </summary>
        public void SetStart() => write(start);

        /// <summary>
        /// Writes the given end itself and not between(1), so no rounding from the calculation
        /// remains.
        /// </summary>
        public void SetEnd() => write(end);
    }
}
