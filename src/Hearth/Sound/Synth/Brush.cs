namespace Hearth;

/// <summary>Noise of a colour: a brush on a drum, a shaker, steam, paper. A higher note makes it lighter.</summary>
public sealed class Brush : Instrument
{
    const float MiddleC = 261.63f;

    /// <summary>The middle of what is heard when C4 is played.</summary>
    public float Hertz { get; init; } = 3000;

    /// <summary>Where the middle has moved to at the end; the same place when left out.</summary>
    public float EndHertz { get; init; }

    /// <summary>From 0.1 for a whistle in the noise to 2 for nearly all of it.</summary>
    public float Width { get; init; } = 1;

    protected override void Sound(Span<float> samples, float hertz)
    {
        var noise = new Random((int)hertz);
        float begin = Hertz * hertz / MiddleC;
        float end = EndHertz > 0 ? EndHertz * hertz / MiddleC : begin;
        var band = default(Band);
        for (int i = 0; i < samples.Length; i++)
        {
            float middle = begin + ((end - begin) * i / samples.Length);
            float narrowness = MathF.Sqrt(Width * Rate / middle); // A narrow band lets less noise through: make up for it.
            samples[i] = 0.4f * narrowness * band.Pass((noise.NextSingle() * 2) - 1, middle, Width);
        }
    }
}
