/*
 * Writes the waltz for "WorldMap": 32 bars of three beats, about 46 seconds at 126 beats a minute.
 * The whistle has the first 16 bars and the marimba the rest, while bells fill gaps in the first
 * half.
 */
using static Brisolo.Content.Instruments;

namespace Brisolo.Content;

/// <summary>The world map: a whistled waltz with a ukulele, as if one had the whole day.</summary>
static class Journey
{
    const string Tune = """
        D5:2 B4 | G4:2 B4 | B4 A4 G4 | E4:2 - | G4 A4 B4 | C5 B4 A4 | B4:2 G4 | A4:2 - |
        D5:2 B4 | G5:2 D5 | E5 D5 B4 | G4:2 - | E5 D5 C5 | B4 A4 F#4 | G4:3 | -:2 D5
        """;

    /// <summary>
    /// The second line repeats that of Tune except for its last bar, which rests before the loop
    /// begins again.
    /// </summary>
    const string Bridge = """
        E5:2 G5 | Eb5:2 G5 | D5:2 B4 | G#4 B4 D5 | C5:2 E5 | D5 C5 A4 | B4:2 D5 | C5 A4 F#4 |
        D5:2 B4 | G5:2 D5 | E5 D5 B4 | G4:2 - | E5 D5 C5 | B4 A4 F#4 | G4:3 | -:3
        """;

    /// <summary>
    /// Plays in bars four and eight alone, from the middle of the bar, where Tune holds a note and
    /// then rests.
    /// </summary>
    const string Sparkle = "-:3 | -:3 | -:3 | -:1.5 B6:0.5 G6:0.5 E6:0.5 | -:3 | -:3 | -:3 | -:1.5 A6:0.5 F#6:0.5 D6:0.5";

    /// <summary>
    /// Patterns have six steps to a bar here, two for each beat.
    /// </summary>
    public static Score Score() => new Score(126, beatsInBar: 3, chords: """
            G | G | Em7 | Em7 | C | D7 | G | D7 | G | G | Em7 | Em7 | C | D7 | G | G |
            C | Cm6 | G | E7 | Am7 | D7 | G | D7 | G | G | Em7 | Em7 | C | D7 | G | G
            """)
        .Melody(Whistle, Tune, 0.17f)
        .Melody(Marimba, Bridge, 0.42f, side: 0.2f, fromBar: 16)
        .Melody(Glockenspiel, Sparkle, 0.12f, side: 0.5f)
        .Melody(Glockenspiel, Sparkle, 0.12f, side: 0.5f, fromBar: 8)
        .Strum(Ukulele, "..x.x. ..x.xo", 0.28f, side: -0.35f, beats: 0.6f)
        .Bass(DoubleBass, "1..... 5.....", 0.65f, beats: 2.2f)
        .Beat(Shaker, "x.o.o.", 0.2f, side: 0.4f);
}
