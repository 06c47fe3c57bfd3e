namespace Hearth;

/// <summary>The speaker's place in one clip.</summary>
sealed class Playback(long number)
{
    const float RingsOut = 0.2f; // seconds: the game thinks a clip over a little before the last of it is heard

    Sounding now;
    double position;     // in samples of the clip, each of them left and right
    float loudness = -1; // not yet begun

    internal long Number { get; } = number;

    internal bool IsWanted { get; set; }

    /// <summary>Ended, and no longer wanted: a clip that is through stays here until the game, too, has done with it.</summary>
    internal bool IsOver => !IsWanted && (HasEnded || loudness == 0);

    bool HasEnded => !now.Loop && position >= Length - 1;

    int Length => now.Clip.Samples.Length / now.Clip.Channels;

    internal void Follow(in Sounding sounding, float masterVolume)
    {
        now = sounding with { Volume = sounding.Volume * masterVolume };
        IsWanted = true;
        if (loudness >= 0)
            return;

        // A loop may begin in the middle of a wave: it swells from silence, or it would click.
        loudness = now.Loop ? 0 : now.Volume;
        position = now.Start * now.Clip.Rate;
    }

    /// <summary>Adds the clip's next moment. Changes of volume are spread over it, so that they don't click.</summary>
    internal void AddTo(Span<float> mix)
    {
        bool ringsOut = !now.Loop && Length - position < RingsOut * now.Clip.Rate;
        float target = IsWanted || ringsOut ? now.Volume : 0;
        float change = (target - loudness) / (mix.Length / 2);
        float step = now.Pitch * now.Clip.Rate / Mixer.Rate;
        float[] samples = now.Clip.Samples;
        int channels = now.Clip.Channels;
        int length = Length;
        (float left, float right) = (Math.Min(1 - now.Pan, 1), Math.Min(1 + now.Pan, 1));
        for (int i = 0; i < mix.Length && !HasEnded; i += 2)
        {
            int here = (int)position;
            int next = here + 1 < length ? here + 1 : 0;
            float between = (float)(position - here);
            loudness += change;
            mix[i] += left * loudness * Between(samples[here * channels], samples[next * channels], between);
            mix[i + 1] += right * loudness * Between(samples[((here + 1) * channels) - 1], samples[((next + 1) * channels) - 1], between);
            position += step;
            if (now.Loop && position >= length)
                position -= length;
        }

        loudness = target;
    }

    static float Between(float here, float next, float share) => here + (share * (next - here));
}
