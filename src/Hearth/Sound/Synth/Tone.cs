namespace Hearth;

/// <summary>
/// A tone that sings or rings: a sine, shaken by a second one. The more it is shaken, the brighter it sounds; what
/// remains of the shaking after the first moment tells a flute from a bell.
/// </summary>
public sealed class Tone : Instrument
{
    const float VibratoHertz = 5.2f;
    const float VibratoBegins = 0.25f;  // seconds

    /// <summary>How strongly the tone is shaken at first, in turns of the wave; 0 for a pure tone.</summary>
    public float Brightness { get; init; }

    /// <summary>Seconds in which the brightness falls to a third.</summary>
    public float BrightnessFade { get; init; } = float.PositiveInfinity;

    /// <summary>How fast it is shaken: whole numbers give a clear tone, others a bell or a piece of metal.</summary>
    public float Ratio { get; init; } = 1;

    /// <summary>Half-tones above its pitch from which the tone falls, or below from which it rises.</summary>
    public float Slide { get; init; }

    public float SlideFade { get; init; } = 0.03f;

    /// <summary>In half-tones.</summary>
    public float Vibrato { get; init; }

    protected override void Sound(Span<float> samples, float hertz)
    {
        float brightness = Brightness;
        float brightnessFade = PerSample(BrightnessFade);
        float slide = Slide;
        float slideFade = PerSample(SlideFade);
        bool isBent = Slide != 0 || Vibrato != 0;
        float turn = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            float bend = isBent ? MathF.Pow(2, (slide + VibratoAt(i / (float)Rate)) / 12) : 1;
            turn += hertz * bend / Rate;
            turn -= MathF.Floor(turn * 0.01f) * 100; // Keeps it exact over long notes; 100 turns suit ratios like 3.14.
            samples[i] = Sine(turn + (brightness == 0 ? 0 : brightness * Sine(turn * Ratio)));
            brightness *= brightnessFade;
            slide *= slideFade;
        }
    }

    float VibratoAt(float second) =>
        Vibrato == 0 ? 0 : Vibrato * Math.Clamp((second / VibratoBegins) - 0.5f, 0, 1) * Sine(second * VibratoHertz);

    static float Sine(float turns) => MathF.Sin(turns * MathF.Tau);
}
