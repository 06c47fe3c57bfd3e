using System.Globalization;

namespace Hearth;

/// <summary>
/// A tune that goes round, in bars and beats. Melodies are lists of notes with their beats ("C5:1.5 -:0.5 E5"); all
/// else is a rhythm in eighths for one or more bars ("x.o.X.x."), played on the tune's chords.
/// </summary>
public sealed class Score
{
    const int EighthsInBeat = 2;
    const float Unsteadiness = 0.006f; // seconds: nobody plays like a clock

    readonly List<Action<Tape>> parts = [];
    readonly Random mood = new(1);
    readonly float secondsPerBeat;
    readonly int beatsInBar;
    readonly float swing;
    readonly Chord[][] chords;

    /// <param name="beatsPerMinute">How fast it goes.</param>
    /// <param name="chords">Those of each bar, "Fmaj7 | Gm7 C7"; several in one bar share its time.</param>
    /// <param name="beatsInBar">Three for a waltz.</param>
    /// <param name="swing">How much later the second half of a beat comes: 0 is straight, 0.33 swings.</param>
    public Score(float beatsPerMinute, string chords, int beatsInBar = 4, float swing = 0)
    {
        secondsPerBeat = 60 / beatsPerMinute;
        this.beatsInBar = beatsInBar;
        this.swing = swing;
        this.chords = [.. chords.Split('|').Select(bar => Words(bar).Select(name => new Chord(name)).ToArray())];
    }

    public float Seconds => Beats * secondsPerBeat;

    int Beats => chords.Length * beatsInBar;

    /// <summary>A note lasts one beat unless it says otherwise; "-" is a rest. Each bar must be full.</summary>
    public Score Melody(Instrument instrument, string notes, float volume, float side = 0, int fromBar = 0)
    {
        (int Pitch, float Beat, float Beats)[] melody = [.. Read(notes, fromBar * beatsInBar)];
        return Add(tape =>
        {
            foreach ((int pitch, float beat, float beats) in melody)
                Play(tape, instrument, pitch, beat, beats * 0.9f, volume, side);
        });
    }

    /// <summary>Plays the chords from the lowest string up, each a moment after the other.</summary>
    public Score Strum(Instrument instrument, string rhythm, float volume, float side = 0, float beats = 0.9f, float spread = 0.012f) =>
        Repeat(rhythm, (tape, beat, sign) =>
        {
            float late = 0;
            foreach (int pitch in ChordAt(beat).Hand)
            {
                Play(tape, instrument, pitch, beat, beats, volume * Strength(sign), side, late);
                late += spread;
            }
        });

    /// <summary>Plays single steps of the chords: "1..5" is the root, then the fifth.</summary>
    public Score Bass(Instrument instrument, string rhythm, float volume, float beats = 0.9f) =>
        Repeat(rhythm, (tape, beat, step) => Play(tape, instrument, ChordAt(beat).Bass(step - '0'), beat, beats, volume, side: 0));

    public Score Beat(Instrument drum, string rhythm, float volume, float side = 0) =>
        Repeat(rhythm, (tape, beat, sign) => Play(tape, drum, Pitch.Of("C4"), beat, beats: 0.1f, volume * Strength(sign), side));

    /// <summary>Everybody plays it once through.</summary>
    public Tape Play()
    {
        var tape = new Tape(Seconds, isLoop: true);
        foreach (Action<Tape> part in parts)
            part(tape);
        return tape;
    }

    /// <summary>By how many half-tones notes have to move, within a range, to sound well over the chords whenever they come.</summary>
    public int ShiftFor(string notes, int lowest, int highest)
    {
        int[] pitches = [.. Words(notes).Select(static name => Pitch.Of(name))];
        return Enumerable.Range(lowest, highest - lowest + 1).OrderBy(Math.Abs).MaxBy(shift => pitches.Sum(pitch => Harmony(pitch + shift)));
    }

    /// <summary>In how many bars a note belongs to the chord, less those in which it rubs against it.</summary>
    double Harmony(int pitch) => chords.Sum(bar => bar.Average(chord =>
        chord.Has(pitch) ? 1 : chord.Has(pitch - 1) || chord.Has(pitch + 1) ? -1 : 0));

    IEnumerable<(int Pitch, float Beat, float Beats)> Read(string notes, float barBegins)
    {
        foreach (string bar in notes.Split('|'))
        {
            float beat = barBegins;
            foreach (string note in Words(bar))
            {
                string[] parts = note.Split(':');
                float beats = parts.Length > 1 ? float.Parse(parts[1], CultureInfo.InvariantCulture) : 1;
                if (parts[0] != "-")
                    yield return (Pitch.Of(parts[0]), beat, beats);
                beat += beats;
            }

            barBegins += beatsInBar;
            if (MathF.Abs(beat - barBegins) > 0.01f)
                throw new FormatException($"This bar is not full: {bar}");
        }
    }

    Score Add(Action<Tape> part)
    {
        parts.Add(part);
        return this;
    }

    Score Repeat(string rhythm, Action<Tape, float, char> play) => Add(tape =>
    {
        string signs = string.Concat(Words(rhythm));
        for (int eighth = 0; eighth < Beats * EighthsInBeat; eighth++)
        {
            if (signs[eighth % signs.Length] is not '.' and var sign)
                play(tape, (float)eighth / EighthsInBeat, sign);
        }
    });

    void Play(Tape tape, Instrument instrument, int pitch, float beat, float beats, float volume, float side, float late = 0)
    {
        float swung = beat % 1 == 0.5f ? beat + (swing / 2) : beat;
        float at = (swung * secondsPerBeat) + late + (mood.NextSingle() * Unsteadiness);
        tape.Play(instrument, pitch, at, beats * secondsPerBeat, volume * (0.9f + (mood.NextSingle() * 0.2f)), side);
    }

    Chord ChordAt(float beat)
    {
        Chord[] bar = chords[(int)beat / beatsInBar];
        return bar[(int)(beat % beatsInBar * bar.Length / beatsInBar)];
    }

    static float Strength(char sign) => sign switch { 'X' => 1.3f, 'o' => 0.5f, _ => 1 };

    static string[] Words(string text) => text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
}
