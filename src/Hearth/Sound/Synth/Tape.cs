namespace Hearth;

/// <summary>
/// A strip of stereo sound on which notes are laid. On a loop, what still rings at the end goes on at the beginning,
/// so that nobody hears where it closes.
/// </summary>
public sealed class Tape(float seconds, bool isLoop = false)
{
    const float LoudestPeak = 0.9f;
    const float Faintest = -90;     // LUFS: what is fainter was never meant to be heard
    const float FadeOut = 2 * 0.02f * Instrument.Rate;    // samples at the end of a short sound that still rings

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

    /// <summary>
    /// The finished samples, left and right in turns. <paramref name="loudness"/> is in LUFS: of a loop the average, since
    /// one hears it for minutes, of a short sound the loudest moment.
    /// </summary>
    public float[] Finish(float loudness)
    {
        var samples = new float[left.Length * 2];
        for (int i = 0; i < left.Length; i++)
            (samples[i * 2], samples[(i * 2) + 1]) = (left[i], right[i]);

        float present = isLoop ? Loudness.Of(samples) : Loudness.OfLoudestMoment(samples);
        float gain = MathF.Pow(10, (loudness - Math.Max(present, Faintest)) / 20);
        for (int i = 0; i < samples.Length; i++)
            samples[i] = Soften(samples[i] * gain) * (isLoop ? 1 : Math.Min(1, (samples.Length - i) / FadeOut));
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

    /// <summary>Rounds peaks off in place of cutting them.</summary>
    static float Soften(float sample) => MathF.Abs(sample) < LoudestPeak / 2
        ? sample
        : MathF.CopySign(LoudestPeak * (1 - (LoudestPeak / (4 * MathF.Abs(sample)))), sample);
}
