namespace Hearth;

/// <summary>
/// Plays sounds: one clip of its own, such as a tune, and any number of short ones over it. Time passes for them
/// with or without a speaker.
/// </summary>
public sealed class SoundSource : Component
{
    readonly List<SoundVoice> voices = [];
    SoundClip? clip;
    SoundVoice? tune;

    /// <summary>While set, nothing of the game is heard.</summary>
    public static bool AreAllPaused { get; set; }

    /// <summary>What <see cref="Play"/> plays. Another clip ends the one that sounds.</summary>
    public SoundClip? Clip
    {
        get => clip;
        set
        {
            if (clip == value)
                return;
            clip = value;
            End(tune);
        }
    }

    public float Volume { get; set; } = 1;

    /// <summary>Speed and pitch in one: 2 is an octave up. Short sounds keep the pitch with which they began.</summary>
    public float Pitch { get; set; } = 1;

    public bool Loop { get; set; }

    public bool Mute { get; set; }

    /// <summary>From -1, heard only on the left, to 1.</summary>
    public float Pan { get; set; }

    public SoundGroup? Group { get; set; }

    /// <summary>Whether anything sounds here, short sounds included, or waits to begin.</summary>
    public bool IsPlaying => voices.Count > 0;

    /// <summary>How many seconds into its clip it is.</summary>
    public double Position => tune?.Position ?? 0;

    /// <summary>Plays the clip from its beginning, or from <paramref name="from"/> seconds into it. Below 0 it waits first.</summary>
    public void Play(double from = 0)
    {
        End(tune);
        if (clip != null)
            tune = Start(clip, 1, isOneShot: false, from);
    }

    public void PlayDelayed(float seconds) => Play(-seconds);

    /// <summary>Plays a short sound over whatever sounds already.</summary>
    public void PlayOneShot(SoundClip? shortClip, float volume = 1)
    {
        if (shortClip != null)
            Start(shortClip, volume, isOneShot: true, from: 0);
    }

    public void Stop()
    {
        for (int i = voices.Count - 1; i >= 0; i--)
            End(voices[i]);
    }

    /// <summary>Ends a short sound wherever it has got to.</summary>
    public void Stop(SoundClip? shortClip)
    {
        for (int i = voices.Count - 1; i >= 0; i--)
        {
            if (voices[i].Clip == shortClip)
                End(voices[i]);
        }
    }

    protected override void OnFrame()
    {
        for (int i = voices.Count - 1; i >= 0; i--)
        {
            if (!voices[i].Advance(Clock.UnscaledDelta))
                End(voices[i]);
        }
    }

    protected override void OnDisable() => Stop();

    SoundVoice? Start(SoundClip started, float volume, bool isOneShot, double from)
    {
        if (!IsLive)
            return null;
        SoundVoice voice = SoundVoice.Begin(this, started, volume, isOneShot, from);
        voices.Add(voice);
        return voice;
    }

    void End(SoundVoice? voice)
    {
        if (voice == null || !voices.Remove(voice))
            return;
        voice.End();
        if (voice == tune)
            tune = null;
    }
}
