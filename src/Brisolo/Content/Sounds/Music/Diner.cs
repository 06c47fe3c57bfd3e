/*
 * Writes the swing tune that Music registers as "USA": 32 bars of four beats, about 71 seconds at
 * 108 beats a minute. Score lays three melodies end to end over one chord chart, and the
 * accompaniment patterns follow those chords. Each melody has to fill its eight bars exactly to
 * meet the next.
 */
using static Brisolo.Content.Instruments;

namespace Brisolo.Content;

/// <summary>The first restaurant: a small swing band, the marimba up front, a whistler in the middle.</summary>
static class Diner
{
    /// <summary>
    /// Six bars, which the score completes to eight with a different ending each time. Two chords
    /// in a bar get two beats each.
    /// </summary>
    const string Verse = "Fmaj7 | Dm7 | Gm7 | C7 | Am7 D7 | Gm7 C7";

    /// <summary>
    /// The last bar's E5 C5 leads into the Answer.
    /// </summary>
    const string Tune = """
        A4:1.5 C5:0.5 D5 C5 | A4 F4:0.5 A4 -:1.5 | Bb4:1.5 D5:0.5 F5 D5 | E5 C5:0.5 Bb4 -:1.5 |
        E5 C5:0.5 A4:0.5 F#4 A4 | D5 Bb4:0.5 G4:0.5 E4 G4 | A4 G4:0.5 F4:1.5 - | -:2 E5 C5
        """;

    const string Answer = """
        A4:1.5 C5:0.5 D5:0.5 C5:0.5 D5:0.5 F5:0.5 | F5 D5:0.5 A4 -:1.5 | Bb4:1.5 D5:0.5 F5 D5 | E5 C5:0.5 Bb4 -:1.5 |
        E5 C5:0.5 A4:0.5 F#4 A4 | D5 Bb4:0.5 G4:0.5 E4 G4 | F4:2 -:0.5 C5:0.5 A4:0.5 C5:0.5 | F5 -:3
        """;

    /// <summary>
    /// B4 in the sixth bar fits the G7 there, after the Bb4 over Gm7.
    /// </summary>
    const string Bridge = """
        D5:3 F5 | F5:1.5 D5:0.5 C5 A4 | C5:3 E5 | E5:1.5 D5:0.5 C5 A4 |
        Bb4:3 D5 | D5:1.5 B4:0.5 A4 G4 | G4:2 A4:0.5 Bb4:0.5 C5 | E5:2 -:2
        """;

    public static Score Score() => new Score(108, swing: 0.3f, chords: $"""
            {Verse} | F6 Dm7 | Gm7 C7 | {Verse} | F6 | F6 |
            Bbmaj7 | Bbmaj7 | Am7 | D7 | Gm7 | G7 | C7sus | C7 | {Verse} | F6 | F6
            """)
        .Melody(Marimba, Tune, 0.5f, side: 0.25f)
        .Melody(Marimba, Answer, 0.5f, side: 0.25f, fromBar: 8)
        .Melody(Whistle, Bridge, 0.16f, side: -0.2f, fromBar: 16)
        .Melody(Marimba, Answer, 0.5f, side: 0.25f, fromBar: 24)
        .Strum(Guitar, "o.x.o.x. o.x.o.xo", 0.2f, side: -0.4f, beats: 0.4f)
        .Bass(DoubleBass, "1...5... 1...5.3.", 0.75f, beats: 1.6f)
        .Beat(BassDrum, "o...o...", 0.35f)
        .Beat(Sweep, "x.o.x.o.", 0.2f, side: 0.35f)
        .Beat(Snare, "..x...x. ..x...xo", 0.3f, side: 0.1f);
}
