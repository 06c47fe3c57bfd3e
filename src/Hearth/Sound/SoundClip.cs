namespace Hearth;

/// <summary>
/// A sound of a known length. Its samples come from a recipe that runs when somebody first listens: a game without
/// a speaker never pays for them.
/// </summary>
public sealed class SoundClip
{
    readonly Lazy<float[]> samples;

    public SoundClip(float seconds, Func<float[]> render, int rate = Instrument.Rate, int channels = 2)
    {
        Seconds = seconds;
        Rate = rate;
        Channels = channels;
        samples = new Lazy<float[]>(render);
    }

    public float Seconds { get; }

    /// <summary>Samples a second, for each channel.</summary>
    public int Rate { get; }

    /// <summary>1, or 2 for left and right in turns.</summary>
    public int Channels { get; }

    /// <summary>Of a tune: by how many half-tones short sounds move to be in tune with it.</summary>
    public int Shift { get; init; }

    public bool IsRendered => samples.IsValueCreated;

    /// <summary>From -1 to 1. The first call renders them; it may come from any thread.</summary>
    public float[] Samples => samples.Value;
}
