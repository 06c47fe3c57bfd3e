namespace Vantrel.Util;

/// <summary>The engine's eases by the kit's names, and blends of two of them.</summary>
public static class EaseUtil
{
    const float ElasticSwing = 0.3f;    // of the whole time

    /// <summary>How each pair of <see cref="EaseType"/> gathers speed. Losing it is the same seen from the end.</summary>
    static readonly Func<float, float>[] Gathering =
    [
        Of(Ease.InSine), Of(Ease.InQuad), Of(Ease.InCubic), Of(Ease.InQuart), static t => t * Easing.At(Ease.InQuart, t),
        Doubling, Of(Ease.InCirc), Of(Ease.InBack), static t => Doubling(t) * MathF.Cos((t - 1) * MathF.Tau / ElasticSwing), Of(Ease.InBounce),
    ];

    public static float Interpolate(EaseType type, float t)
    {
        if (type == EaseType.Linear)
            return t;
        (int pair, int isOut) = Math.DivRem((int)type - 1, 2);
        return isOut == 1 ? 1 - Gathering[pair](1 - t) : Gathering[pair](t);
    }

    /// <summary>The first ease up to the share <paramref name="p"/> of time and way, the second for the rest.</summary>
    public static float Interpolate(EaseType typeA, EaseType typeB, float t, float p = 0.5f) =>
        t < p ? Interpolate(typeA, t / p) * p : (Interpolate(typeB, (t - p) / (1 - p)) * (1 - p)) + p;

    public static Curve ToAnimationCurve(EaseType type, int keyCount, WeightedMode weightedMode = WeightedMode.None) =>
        AnimationCurveJob(t => Interpolate(type, t), keyCount, weightedMode);

    public static Curve ToAnimationCurve(EaseType typeA, EaseType typeB, int keyCount, float p = 0.5f, WeightedMode weightedMode = WeightedMode.None) =>
        AnimationCurveJob(t => Interpolate(typeA, typeB, t, p), keyCount, weightedMode);

    /// <summary>A curve through samples of an ease, at least two. They lie 1/n apart, but for the last, which lies at 1.</summary>
    public static Curve AnimationCurveJob(Func<float, float> easeFunc, int keyCount, WeightedMode weightedMode = WeightedMode.None)
    {
        int count = Math.Max(keyCount, 2);
        (float before, float after) = (WeightOn(WeightedMode.In), WeightOn(WeightedMode.Out));
        return new Curve([.. Enumerable.Range(0, count - 1).Select(i => (float)i / count).Append(1)
            .Select(time => new CurveKey(time, easeFunc(time), WeightBefore: before, WeightAfter: after))]);

        float WeightOn(WeightedMode side) => weightedMode.HasFlag(side) ? 0 : CurveKey.UsualWeight;
    }

    // The engine's curves are made to begin at exactly 0. These two begin a thousandth off, and go on beyond their ends.
    static float Doubling(float t) => MathF.Pow(2, 10 * (t - 1));

    static Func<float, float> Of(Ease ease) => t => Easing.At(ease, t);
}
