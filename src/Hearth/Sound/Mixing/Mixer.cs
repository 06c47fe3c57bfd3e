namespace Hearth;

/// <summary>
/// Adds up all voices. It keeps its own place in every clip: the game's clock moves in frames, the ear notices
/// thousandths of a second.
/// </summary>
public sealed class Mixer
{
    public const int Rate = 44100;
    const int MostVoices = 64;
    const float LinearUpTo = 0.7f;

    readonly Lock exchange = new();
    readonly List<Sounding> wanted = [];
    readonly List<Playback> playing = [];
    readonly HashSet<SoundClip> inRendering = [];
    float volume;

    /// <summary>What the game wants to be heard from now on; in the background it keeps quiet. Clips that are not rendered yet begin when they are.</summary>
    public void Follow(IReadOnlyList<SoundVoice> voices)
    {
        lock (exchange)
        {
            volume = GameLoop.IsFocused && !SoundSource.AreAllPaused ? 1 : 0;
            wanted.Clear();
            for (int i = 0; i < voices.Count && wanted.Count < MostVoices; i++)
            {
                SoundVoice voice = voices[i];
                if (voice.Position >= 0 && IsReady(voice.Clip))
                    wanted.Add(new Sounding(voice.Number, voice.Clip, voice.Start, voice.Volume, voice.Pitch, voice.Loop, voice.Pan));
            }
        }
    }

    /// <summary>Renders a clip away from the game's own thread.</summary>
    public void Prepare(SoundClip clip)
    {
        if (inRendering.Add(clip))
            Task.Run(() => clip.Samples);
    }

    /// <summary>Writes the next moment, left and right in turns.</summary>
    public void Mix(Span<float> samples)
    {
        samples.Clear();
        lock (exchange)
        {
            foreach (Playback playback in playing)
                playback.IsWanted = false;
            foreach (Sounding sounding in wanted)
                Find(sounding.Number).Follow(sounding, volume);
        }

        for (int i = playing.Count - 1; i >= 0; i--)
        {
            playing[i].AddTo(samples);
            if (playing[i].IsOver)
                playing.RemoveAt(i);
        }

        foreach (ref float sample in samples)
            sample = Soften(sample);
    }

    Playback Find(long number)
    {
        foreach (Playback playback in playing)
        {
            if (playback.Number == number)
                return playback;
        }

        var begun = new Playback(number);
        playing.Add(begun);
        return begun;
    }

    bool IsReady(SoundClip clip)
    {
        if (!clip.IsRendered)
            Prepare(clip);
        return clip.IsRendered;
    }

    /// <summary>Many sounds at once are pressed together, not cut off.</summary>
    static float Soften(float sample)
    {
        float over = MathF.Abs(sample) - LinearUpTo;
        return over <= 0 ? sample : MathF.CopySign(LinearUpTo + (over / (1 + (over / (1 - LinearUpTo)))), sample);
    }
}
