namespace Hearth;

/// <summary>
/// How loud stereo sound is to the ear, in LUFS as ITU-R BS.1770 defines them: 10 more sound twice as loud, and silence
/// is minus infinity. The samples are left and right in turns.
/// </summary>
public static class Loudness
{
    const int StepsInSecond = 10;
    const int StepsInBlock = 4;
    const double Offset = -0.691;           // makes a tone of 1 kHz as loud as it measures
    const double Silence = -70;
    const double PauseBelowAverage = 10;

    /// <summary>The average, without the pauses.</summary>
    public static float Of(ReadOnlySpan<float> samples)
    {
        double[] heard = [.. Blocks(samples).Where(static power => InLufs(power) > Silence)];
        double pause = InLufs(heard.DefaultIfEmpty().Average()) - PauseBelowAverage;
        return (float)InLufs(heard.Where(power => InLufs(power) > pause).DefaultIfEmpty().Average());
    }

    /// <summary>The loudest 0.4 seconds. What is shorter counts as if silence went before and after it.</summary>
    public static float OfLoudestMoment(ReadOnlySpan<float> samples) => (float)InLufs(Blocks(samples).Max());

    /// <summary>The power of each block of 0.4 seconds; one begins every tenth of a second.</summary>
    static double[] Blocks(ReadOnlySpan<float> samples)
    {
        double[] steps = Steps(samples);
        var blocks = new double[Math.Max(1, steps.Length - StepsInBlock + 1)];
        for (int i = 0; i < blocks.Length; i++)
            blocks[i] = steps.Skip(i).Take(StepsInBlock).Sum() / StepsInBlock;
        return blocks;
    }

    static double[] Steps(ReadOnlySpan<float> samples)
    {
        const int Length = 2 * Instrument.Rate / StepsInSecond;
        var steps = new double[(samples.Length + Length - 1) / Length];
        (Ear left, Ear right) = (new(), new());
        for (int i = 0; i < samples.Length; i += 2)
            steps[i / Length] += Square(left.Hear(samples[i])) + Square(right.Hear(samples[i + 1]));
        return Array.ConvertAll(steps, static sum => sum / (Length / 2));
    }

    static double InLufs(double power) => Offset + (10 * Math.Log10(power));

    static double Square(double value) => value * value;

    /// <summary>
    /// Hears high notes better than low ones, as a head does that stands in their way, and hardly any rumble. The numbers are
    /// the standard's filters at our rate.
    /// </summary>
    sealed class Ear
    {
        readonly Filter head = new(1.53084123005, -2.65097999515, 1.16907907992, -1.66365511326, 0.71259542807);
        readonly Filter rumble = new(1, -2, 1, -1.98916967363, 0.98919903579);

        internal double Hear(double sample) => rumble.Pass(head.Pass(sample));
    }

    sealed class Filter(double b0, double b1, double b2, double a1, double a2)
    {
        double last;
        double beforeLast;

        internal double Pass(double sample)
        {
            double heard = (b0 * sample) + last;
            last = (b1 * sample) - (a1 * heard) + beforeLast;
            beforeLast = (b2 * sample) - (a2 * heard);
            return heard;
        }
    }
}
