namespace Hearth;

/// <summary>
/// A strip of stereo sound on which notes are laid. On a loop, what still rings at the end goes on at the beginning,
/// so that nobody hears where it closes.
/// </summary>
public sealed class Tape(float seconds, bool isLoop = false)
{
    const float LoudnessSpan = 0.2f;   // seconds over which the ear adds up
    const float LoudestPeak = 0.9f;

    readonly float[] left = new float[(int)(seconds * Instrument.Rate)];
    readonly float[] right = new float[(int)(seconds * Instrument.Rate)];
    readonly Dictionary<(Instrument, int, float), float[]> played = [];

    /// <summary>Lays a note down. <paramref name="side"/> goes from -1, all left, to 1.</summary>
    public void Play(Instrument instrument, int pitch, float at, float held, float volume = 1, float side = 0)
    {
        float[] note = Note(instrument, pitch, held);
        float toLeft = volume * MathF.Sqrt((1 - side) / 2);
        float toRight = volume * MathF.Sqrt((1 + side) / 2);
        int start = (int)(at * Instrument.Rate);
        for (int i = 0; i < note.Length; i++)
        {
            int place = start + i;
            if (place >= left.Length)
            {
                if (!isLoop)
                    return;
                place %= left.Length;
            }

            left[place] += toLeft * note[i];
            right[place] += toRight * note[i];
        }
    }

    public void Play(Instrument instrument, string pitch, float at, float held, float volume = 1, float side = 0) =>
        Play(instrument, Pitch.Of(pitch), at, held, volume, side);

    /// <summary>Puts the players into a room; <paramref name="share"/> is how much of it is heard.</summary>
    public void AddRoom(float share, float ringing = 1.2f)
    {
        new Room(ringing, widening: 0).AddTo(left, share, isLoop);
        new Room(ringing, widening: 23).AddTo(right, share, isLoop);
    }

    /// <summary>The finished samples, left and right in turns; <paramref name="loudness"/> is that of the loudest moment.</summary>
    public float[] Finish(float loudness)
    {
        float gain = loudness / Math.Max(LoudestMoment(), 1e-6f);
        var samples = new float[left.Length * 2];
        for (int i = 0; i < left.Length; i++)
        {
            float fadeOut = isLoop ? 1 : Math.Min(1, (left.Length - i) / 200f);
            samples[i * 2] = Soften(left[i] * gain) * fadeOut;
            samples[(i * 2) + 1] = Soften(right[i] * gain) * fadeOut;
        }

        return samples;
    }

    float[] Note(Instrument instrument, int pitch, float held)
    {
        if (!played.TryGetValue((instrument, pitch, held), out float[]? note))
        {
            note = new float[instrument.LengthOf(held)];
            instrument.Play(note, Pitch.Hertz(pitch), held);
            played[(instrument, pitch, held)] = note;
        }

        return note;
    }

    float LoudestMoment()
    {
        int span = Math.Min((int)(LoudnessSpan * Instrument.Rate), left.Length);
        double sum = 0;
        double loudest = 0;
        for (int i = 0; i < left.Length; i++)
        {
            sum += Power(i);
            if (i >= span)
                sum -= Power(i - span);
            loudest = Math.Max(loudest, sum);
        }

        return (float)Math.Sqrt(loudest / span / 2);
    }

    float Power(int i) => (left[i] * left[i]) + (right[i] * right[i]);

    /// <summary>Rounds peaks off in place of cutting them.</summary>
    static float Soften(float sample) => MathF.Abs(sample) < LoudestPeak / 2
        ? sample
        : MathF.CopySign(LoudestPeak * (1 - (LoudestPeak / (4 * MathF.Abs(sample)))), sample);
}
