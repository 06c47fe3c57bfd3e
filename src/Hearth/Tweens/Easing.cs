namespace Hearth;

/// <summary>The shapes behind <see cref="Ease"/>: share of the time in, share of the way out.</summary>
public static class Easing
{
    const float Overshoot = 1.70158f;     // a tenth of the way beyond the target
    const float SwingShare = 0.3f;        // of the whole movement, for one elastic swing

    public static float At(Ease ease, float time)
    {
        if (ease == Ease.Linear)
            return time;
        int place = (int)ease - 1;
        int family = place / 3;
        return (place % 3) switch
        {
            0 => Gather(family, time),
            1 => 1 - Gather(family, 1 - time),
            _ when time < 0.5f => Gather(family, 2 * time) / 2,
            _ => 1 - (Gather(family, 2 - (2 * time)) / 2),
        };
    }

    /// <summary>Every family is written once, as it gathers speed; losing speed is the same seen from the end.</summary>
    static float Gather(int family, float t) => family switch
    {
        0 => 1 - MathF.Cos(t * MathF.PI / 2),
        1 => t * t,
        2 => t * t * t,
        3 => t * t * t * t,
        4 => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1)),
        5 => 1 - MathF.Sqrt(Math.Max(0, 1 - (t * t))),
        6 => t * t * (((Overshoot + 1) * t) - Overshoot),
        7 => Elastic(t),
        _ => 1 - Bounce(1 - t),
    };

    static float Elastic(float t)
    {
        if (t is <= 0 or >= 1)
            return t;
        return -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1 - (SwingShare / 4)) * 2 * MathF.PI / SwingShare);
    }

    /// <summary>A ball that falls onto the target and hops there three times, each hop lower.</summary>
    static float Bounce(float t)
    {
        const float Gravity = 7.5625f;
        (float top, float floor) = t switch
        {
            < 1 / 2.75f => (0, 0),
            < 2 / 2.75f => (1.5f / 2.75f, 0.75f),
            < 2.5f / 2.75f => (2.25f / 2.75f, 0.9375f),
            _ => (2.625f / 2.75f, 0.984375f),
        };
        return (Gravity * (t - top) * (t - top)) + floor;
    }
}
