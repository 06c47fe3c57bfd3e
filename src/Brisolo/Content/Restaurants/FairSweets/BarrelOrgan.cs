/*
 * Builds the sweet shop's two pieces of music, one Score for each hall. The chords and tunes are
 * constants here; each method strings the chords into a song and adds melody, strumming and bass
 * in one chain. Bars are parted by |, so a tune has to have as many bars as the chords it is
 * played over.
 */
using static Brisolo.Content.Instruments;

namespace Brisolo.Content;

/// <summary>The sweet shop: a polka on the fair's organ. In the ring a music box plays a waltz.</summary>
static class BarrelOrgan
{
    const string Polka = "C | C | G7 | G7 | G7 | G7 | C | C7";
    const string Trio = "F | F | C | A7 | Dm | G7 | C G7 | C";
    const string Waltz = "F | Am | Bb | F | Gm | C7 | F | C7 | F | F7 | Bb | Bbm | F | C7 | F | F";

    /// <summary>
    /// Eight bars of four beats, as long as Polka. A note without a number lasts one beat: the
    /// first bar is six halves and one whole, 3 + 1 = 4.
    /// </summary>
    const string Tune = """
        G4:0.5 C5:0.5 E5:0.5 G5:0.5 F#5:0.5 G5:0.5 E5 | C5:0.5 E5:0.5 D#5:0.5 E5:0.5 G5 E5 | F5:0.5 E5:0.5 F5:0.5 D5:0.5 B4 G4 | D5:1.5 C#5:0.5 D5 - |
        G4:0.5 B4:0.5 D5:0.5 F5:0.5 E5:0.5 F5:0.5 D5 | A5 G5 F5:0.5 E5:0.5 D5 | E5:0.5 G5:0.5 E5:0.5 D5:0.5 C5 E5 | G5:2 -:2
        """;

    const string Answer = """
        A5:1.5 G#5:0.5 A5 F5 | C5 F5 A5:2 | G5:1.5 F#5:0.5 G5 E5 | C#5 E5 A5:2 |
        F5:0.5 E5:0.5 D5:0.5 E5:0.5 F5 A5 | G5:0.5 F5:0.5 E5:0.5 D5:0.5 B4 D5 | C5 E5 D5 B4 | C5 G4 C5 -
        """;

    const string Lullaby = """
        C5 F5 A5 | C6:2 A5 | Bb5 F5 D5 | A5:2 F5 | G5 D5 Bb4 | E5 G5 Bb5 | A5:1.5 G5:0.5 F5 | G5:3 |
        C5 F5 A5 | C6:2 Eb5 | D5 F5 Bb5 | Db5:2 F5 | C5 A5 F5 | G5:1.5 F5:0.5 E5 | F5:3 | -:3
        """;

    static readonly Tone Pipes = new() { Brightness = 0.12f, Ratio = 3, Attack = 0.015f, Release = 0.04f, Vibrato = 0.2f };
    static readonly Tone Tuba = new() { Brightness = 0.2f, Ratio = 1, Attack = 0.02f, Release = 0.05f };

    /// <summary>
    /// Polka and Trio take 8 bars each, so the melodies enter at 0, 8, 16 and 24: Tune over Polka,
    /// Answer over Trio.
    /// </summary>
    internal static Score Score() => new Score(148, $"{Polka} | {Trio} | {Polka} | {Trio}")
        .Melody(Pipes, Tune, 0.17f, side: 0.2f)
        .Melody(Pipes, Answer, 0.17f, side: 0.2f, fromBar: 8)
        .Melody(Glockenspiel, Tune, 0.28f, side: -0.2f, fromBar: 16)
        .Melody(Whistle, Answer, 0.16f, side: -0.2f, fromBar: 24)
        .Strum(Pipes, "..x...x.", 0.06f, side: -0.35f, beats: 0.4f, spread: 0)
        .Bass(Tuba, "1...5...", 0.3f, beats: 0.6f)
        .Beat(BassDrum, "o...o...", 0.25f)
        .Beat(Snare, "..o...o. ..o..ooo", 0.2f, side: 0.1f);

    /// <summary>
    /// Waltz is 16 bars long, so the second Lullaby starts at bar 16.
    /// </summary>
    internal static Score MusicBox() => new Score(126, $"{Waltz} | {Waltz}", beatsInBar: 3)
        .Melody(Glockenspiel, Lullaby, 0.3f, side: 0.2f)
        .Melody(Pipes, Lullaby, 0.14f, side: -0.2f, fromBar: 16)
        .Strum(Vibraphone, "..o.o.", 0.12f, side: -0.35f, beats: 0.6f)
        .Bass(DoubleBass, "1..... 5.....", 0.65f, beats: 2);
}
