/*
 * Writes the winter tune that Music registers for both "Christmas0" and "Christmas4": 32 bars,
 * about 66 seconds at 116 beats a minute. Tune sounds three times, on bells, vibraphone and bells
 * again, with the clarinet's Middle before the last.
 */
using static Brisolo.Content.Instruments;

namespace Brisolo.Content;

/// <summary>December: bells over a trotting bass, and a clarinet by the fire in the middle.</summary>
static class SleighRide
{
    /// <summary>
    /// A full eight bars, so it can be repeated as it stands; Tune must keep the same length.
    /// </summary>
    const string Verse = "G | Em7 | Am7 | D7 | G | C | Am7 D7 | G";

    const string Tune = """
        D5 G5:0.5 F#5:0.5 G5 B4 | E5:1.5 D5:0.5 B4:2 | C5 E5:0.5 D5:0.5 E5 A4 | D5:1.5 C5:0.5 A4:2 |
        B4 D5:0.5 G5:0.5 B5 G5 | A5:1.5 G5:0.5 E5:2 | E5 C5 F#5 A5 | G5:3 -
        """;

    /// <summary>
    /// C#5 fits the A7 in bar seven, and the D7 after it leads home to G.
    /// </summary>
    const string Middle = """
        E4:2 G4 C5 | B4:3 G4 | A4:2 C5 E5 | D5:3 B4 | C5:2 G4 E4 | G4:2 B4 E5 | C#5:2 A4:2 | D5:2 F#4 A4
        """;

    public static Score Score() => new Score(116, swing: 0.15f, chords: $"{Verse} | {Verse} | C | G | Am7 | G | C | Em7 | A7 | D7 | {Verse}")
        .Melody(Glockenspiel, Tune, 0.3f, side: 0.25f)
        .Melody(Vibraphone, Tune, 0.4f, side: 0.25f, fromBar: 8)
        .Melody(Clarinet, Middle, 0.22f, side: -0.2f, fromBar: 16)
        .Melody(Glockenspiel, Tune, 0.3f, side: 0.25f, fromBar: 24)
        .Strum(ElectricPiano, "..x...x.", 0.16f, side: -0.4f, beats: 0.6f)
        .Bass(DoubleBass, "1...5...", 0.7f, beats: 1.4f)
        .Beat(Shaker, "xoxoxoxo", 0.22f, side: 0.35f)
        .Beat(Wood, "....o.o.", 0.14f, side: -0.3f);
}
