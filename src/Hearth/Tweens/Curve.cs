namespace Hearth;

/// <summary>A line drawn by hand through a few keys. Before the first key and after the last it stays level.</summary>
public sealed class Curve
{
    readonly CurveKey[] keys;

    /// <summary>A smooth curve: it never swings beyond its keys.</summary>
    public Curve(params (float Time, float Value)[] keys)
        : this(Smooth(keys))
    {
    }

    public Curve(params CurveKey[] keys) => this.keys = keys;

    /// <summary>The time of its last key.</summary>
    public float Seconds => keys.Length == 0 ? 0 : keys[^1].Time;

    public float At(float time)
    {
        if (keys.Length == 0)
            return 0;
        if (time <= keys[0].Time)
            return keys[0].Value;
        for (int next = 1; next < keys.Length; next++)
        {
            if (time < keys[next].Time)
                return Between(keys[next - 1], keys[next], time);
        }

        return keys[^1].Value;
    }

    /// <summary>The cubic that passes through both keys with their slopes.</summary>
    static float Between(CurveKey a, CurveKey b, float time)
    {
        float span = b.Time - a.Time;
        float t = (time - a.Time) / span;
        float t2 = t * t;
        float t3 = t2 * t;
        return (((2 * t3) - (3 * t2) + 1) * a.Value)
            + ((t3 - (2 * t2) + t) * span * a.SlopeAfter)
            + (((3 * t2) - (2 * t3)) * b.Value)
            + ((t3 - t2) * span * b.SlopeBefore);
    }

    static CurveKey[] Smooth((float Time, float Value)[] points)
    {
        var keys = new CurveKey[points.Length];
        for (int i = 0; i < points.Length; i++)
        {
            float slope = i == 0 || i == points.Length - 1 ? 0 : SlopeAt(points[i - 1], points[i], points[i + 1]);
            keys[i] = new CurveKey(points[i].Time, points[i].Value, slope, slope);
        }

        return keys;
    }

    /// <summary>Level at a peak or a dip, else between the slopes on both sides, nearer to the flatter one.</summary>
    static float SlopeAt((float Time, float Value) before, (float Time, float Value) at, (float Time, float Value) after)
    {
        float rise = (at.Value - before.Value) / (at.Time - before.Time);
        float next = (after.Value - at.Value) / (after.Time - at.Time);
        return rise * next <= 0 ? 0 : 2 * rise * next / (rise + next);
    }
}
