namespace Hearth;

/// <summary>Something that can play a note.</summary>
public abstract class Instrument
{
    public const int Rate = 44100;

    /// <summary>Seconds until a note has begun.</summary>
    public float Attack { get; init; } = 0.003f;

    /// <summary>Seconds in which a note that is held falls to a third; endless for instruments that are blown or bowed.</summary>
    public float Fade { get; init; } = float.PositiveInfinity;

    /// <summary>Seconds in which it falls to a third once it is let go.</summary>
    public float Release { get; init; } = 0.05f;

    /// <summary>Plays one note into silent samples, which go on long enough for it to die away.</summary>
    internal void Play(Span<float> samples, float hertz, float held)
    {
        Sound(samples, hertz);
        float level = 1;
        float fade = PerSample(Fade);
        float release = PerSample(Release);
        for (int i = 0; i < samples.Length; i++)
        {
            float second = i / (float)Rate;
            if (second > Attack)
                level *= second < held ? fade : release;
            samples[i] *= level * Math.Min(1, second / Attack);
        }
    }

    /// <summary>Samples until a note can't be heard any more.</summary>
    internal int LengthOf(float held)
    {
        const float Silence = 6; // times a third: less than a four-hundredth
        return (int)((Attack + Math.Min(held + (Release * Silence), Fade * Silence)) * Rate);
    }

    /// <summary>The bare sound, as loud at its end as at its beginning.</summary>
    protected abstract void Sound(Span<float> samples, float hertz);

    protected static float PerSample(float seconds) => MathF.Exp(-1 / (seconds * Rate));
}
