namespace Hearth;

/// <summary>When a tween moves: delay, length, rounds and ease, boiled down to how far it is at a given time.</summary>
struct TweenPace
{
    public TweenPace()
    {
    }

    internal float Delay { get; set; }

    internal float Seconds { get; set; }

    /// <summary>How many times the tween runs; below 0 without end.</summary>
    internal int Loops { get; set; } = 1;

    internal LoopKind LoopKind { get; set; }

    internal Ease Ease { get; set; } = Ease.OutQuad;

    /// <summary>Takes the place of the ease when there is one.</summary>
    internal Curve? Curve { get; set; }

    internal readonly double End => Loops < 0 ? double.PositiveInfinity : Delay + ((double)Seconds * Loops);

    /// <summary>How much of the way lies behind the tween, with its ease.</summary>
    internal readonly float ShareAt(double time)
    {
        (long loop, float share) = RoundAt(time);
        if (LoopKind == LoopKind.BackAndForth && loop % 2 == 1)
            share = 1 - share;
        return Curve?.At(share) ?? Easing.At(Ease, share);
    }

    /// <summary>The round that runs at that time, and how much of it has passed; at the end, the last one in full.</summary>
    internal readonly (long Loop, float Share) RoundAt(double time)
    {
        if (time >= End)
            return (Loops - 1, 1);
        double rounds = Seconds <= 0 ? 0 : Math.Max(0, time - Delay) / Seconds;
        long loop = (long)rounds;
        return (loop, (float)(rounds - loop));
    }
}
