namespace Hearth;

/// <summary>A line drawn by hand through a few keys. Before the first key and after the last it stays level.</summary>
public sealed class Curve
{
    const float Tolerance = 0.000001f;     // of the time between two keys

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
        float at = PointAt((time - a.Time) / span, a.WeightAfter, 1 - b.WeightBefore);
        return Cubic(a.Value, a.Value + (a.SlopeAfter * a.WeightAfter * span), b.Value - (b.SlopeBefore * b.WeightBefore * span), b.Value, at);
    }

    /// <summary>Where on the cubic a share of its time has passed. With the usual weights time runs evenly, and the first guess is right.</summary>
    static float PointAt(float share, float first, float second)
    {
        (float from, float to, float guess) = (0, 1, share);
        while (Cubic(0, first, second, 1, guess) - share is var late && MathF.Abs(late) > Tolerance)
        {
            (from, to) = late > 0 ? (from, guess) : (guess, to);
            guess = (from + to) / 2;
        }

        return guess;
    }

    /// <summary>From the first number to the last, drawn towards the two between them.</summary>
    static float Cubic(float a, float b, float c, float d, float t)
    {
        float rest = 1 - t;
        return (rest * rest * ((rest * a) + (3 * t * b))) + (t * t * ((3 * rest * c) + (t * d)));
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
