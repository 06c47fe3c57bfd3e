namespace Hearth;

/// <summary>One clip on its way out of a source. Speakers read all of them in each frame; none is ever called.</summary>
public sealed class SoundVoice
{
    static readonly List<SoundVoice> Sounding = [];
    static readonly Stack<SoundVoice> Silent = [];
    static long lastNumber;

    SoundSource source = null!;
    bool isOneShot;
    float share;
    float ownPitch;

    SoundVoice()
    {
    }

    /// <summary>Everything that can be heard now.</summary>
    public static IReadOnlyList<SoundVoice> Playing => Sounding;

    /// <summary>Tells this playing of a clip from every other.</summary>
    public long Number { get; private set; }

    public SoundClip Clip { get; private set; } = null!;

    /// <summary>How many seconds into the clip it begins.</summary>
    public double Start { get; private set; }

    /// <summary>Seconds since the start of the clip; below 0 while the voice waits to begin.</summary>
    public double Position { get; private set; }

    public float Volume => source.Mute ? 0 : source.Volume * share * (source.Group?.Loudness ?? 1);

    public float Pan => source.Pan;

    public float Pitch => isOneShot ? ownPitch : source.Pitch;

    public bool Loop => !isOneShot && source.Loop;

    internal static SoundVoice Begin(SoundSource source, SoundClip clip, float share, bool isOneShot, double from)
    {
        SoundVoice voice = Silent.TryPop(out SoundVoice? spare) ? spare : new SoundVoice();
        voice.Number = ++lastNumber;
        voice.source = source;
        voice.Clip = clip;
        voice.share = share;
        voice.ownPitch = source.Pitch;
        voice.isOneShot = isOneShot;
        voice.Position = from;
        voice.Start = Math.Max(from, 0);
        Sounding.Add(voice);
        return voice;
    }

    /// <summary>False when the clip has ended.</summary>
    internal bool Advance(float seconds)
    {
        Position += Position < 0 ? seconds : seconds * Pitch;
        if (Position < Clip.Seconds)
            return true;
        if (!Loop)
            return false;
        Position %= Clip.Seconds;
        return true;
    }

    internal void End()
    {
        Sounding.Remove(this);
        source = null!;
        Silent.Push(this);
    }
}
