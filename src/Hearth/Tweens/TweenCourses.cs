namespace Hearth;

/// <summary>All the ways that tweens know.</summary>
static class TweenCourses
{
    internal static Vector4 Straight(TweenRun run, float share) => run.From + ((run.To - run.From) * share);

    /// <summary>The shorter way round to a rotation.</summary>
    internal static Vector4 Turn(TweenRun run, float share) =>
        Quaternion.Slerp(run.From.AsQuaternion(), run.To.AsQuaternion(), share).AsVector4();

    /// <summary>The shorter way round until a scene object looks at a point, wherever it goes meanwhile.</summary>
    internal static Vector4 LookAt(TweenRun run, float share)
    {
        Vector3 ahead = run.To.AsVector3() - ((SceneObject)run.Subject!).Position;
        Quaternion from = run.From.AsQuaternion();
        return ahead.LengthSquared() < 1e-8f ? run.From : Quaternion.Slerp(from, Turns.LookAlong(ahead), share).AsVector4();
    }

    /// <summary>Rounds about the thing's own axes, as many as asked for.</summary>
    internal static Vector4 Spin(TweenRun run, float share) => Turned(run, run.To.AsVector3() * share);

    /// <summary>Hops along the straight way; the fourth number of the target is their height.</summary>
    internal static Vector4 Jump(TweenRun run, float share)
    {
        float hop = share * run.Beats % 1;
        return Straight(run, share) + (Vector4.UnitY * (4 * run.To.W * hop * (1 - hop)));
    }

    /// <summary>Along the target and back beyond the start, weaker each time, to rest where it began.</summary>
    internal static Vector4 Punch(TweenRun run, float share) => run.From + new Vector4(PunchAt(run, share), 0);

    /// <summary>A tremble as wide as the target that dies away.</summary>
    internal static Vector4 Shake(TweenRun run, float share) => run.From + new Vector4(ShakeAt(run, share), 0);

    internal static Vector4 ShakeTurn(TweenRun run, float share) => Turned(run, ShakeAt(run, share));

    /// <summary>A smooth line through the points of the run, at an even speed.</summary>
    internal static Vector4 Path(TweenRun run, float share)
    {
        Vector3[] points = run.Points!;
        float left = Math.Clamp(share, 0, 1) * LengthOf(run);
        int leg = 0;
        while (leg < points.Length - 1 && left > LegLength(run, leg))
            left -= LegLength(run, leg++);

        Vector3 from = PointAt(run, leg);
        Vector3 to = PointAt(run, leg + 1);
        Vector3 before = leg > 0 ? PointAt(run, leg - 1) : from + from - to;
        Vector3 after = leg + 2 <= points.Length ? PointAt(run, leg + 2) : to + to - from;
        float t = left / Math.Max(LegLength(run, leg), float.Epsilon);
        Vector3 bend = (2 * before) - (5 * from) + (4 * to) - after;
        Vector3 twist = (3 * from) - before - (3 * to) + after;
        return new Vector4(((2 * from) + ((to - before) * t) + (bend * (t * t)) + (twist * (t * t * t))) / 2, 0);
    }

    static Vector4 Turned(TweenRun run, Vector3 degrees) => (run.From.AsQuaternion() * Turns.FromAngles(degrees)).AsVector4();

    static Vector3 PunchAt(TweenRun run, float share) =>
        run.To.AsVector3() * (MathF.Sin(share * run.Beats * MathF.PI) * (1 - share));

    // The axes run out of step: in step, the thing would only slide along one line.
    static Vector3 ShakeAt(TweenRun run, float share)
    {
        float phase = share * run.Beats * 2 * MathF.PI;
        return run.To.AsVector3() * new Vector3(MathF.Sin(phase), MathF.Sin(phase * 1.3f), MathF.Sin(phase * 1.7f)) * (1 - share);
    }

    static Vector3 PointAt(TweenRun run, int index) => index == 0 ? run.From.AsVector3() : run.Points![index - 1];

    static float LegLength(TweenRun run, int leg) => Vector3.Distance(PointAt(run, leg), PointAt(run, leg + 1));

    static float LengthOf(TweenRun run)
    {
        float length = 0;
        for (int leg = 0; leg < run.Points!.Length; leg++)
            length += LegLength(run, leg);
        return length;
    }
}
