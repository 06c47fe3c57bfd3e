/*
 * Writes the tune for "SkinRoom": 16 bars at 100 beats a minute, about 38 seconds. The same eight
 * chords run twice, first under the clarinet's Tune, then under the vibraphone's Answer.
 */
using static Brisolo.Content.Instruments;

namespace Brisolo.Content;

/// <summary>The skin room: fingers snap, the bass walks, the clarinet tries on hats.</summary>
static class DressingRoom
{
    /// <summary>
    /// The closing run down to G#4 belongs to the E7 below it and pulls back to Am7, where the
    /// Answer starts.
    /// </summary>
    const string Tune = """
        - E4:0.5 G4:0.5 A4 C5 | B4:0.5 A4 F#4:0.5 -:2 | - E4:0.5 G4:0.5 A4 E5 | D5:0.5 C5 A4:0.5 -:2 |
        C5:1.5 A4:0.5 F4 A4 | G#4:1.5 B4:0.5 D5 B4 | A4:2 -:2 | -:2 E5:0.5 D5:0.5 B4:0.5 G#4:0.5
        """;

    const string Answer = """
        A4:0.5 C5:0.5 E5 -:2 | F#5:0.5 E5:0.5 C5 -:2 | G5:0.5 E5:0.5 C5 A4 - | F#4:0.5 A4:0.5 C5 -:2 |
        A5:1.5 F5:0.5 E5 C5 | B4:1.5 D5:0.5 E5 G#4 | A4:0.5 -:0.5 A4:0.5 -:0.5 E5 - | E5 -:3
        """;

    const string Chords = "Am7 | D9 | Am7 | D9 | Fmaj7 | E7 | Am7 | E7";

    /// <summary>
    /// The snaps fall on beats two and four, as eight steps make a bar.
    /// </summary>
    public static Score Score() => new Score(100, $"{Chords} | {Chords}", swing: 0.33f)
        .Melody(Clarinet, Tune, 0.15f, side: -0.15f)
        .Melody(Vibraphone, Answer, 0.36f, side: 0.25f, fromBar: 8)
        .Strum(ElectricPiano, "...x.... .x..x...", 0.1f, side: 0.35f, beats: 0.5f, spread: 0.004f)
        .Bass(DoubleBass, "1.3.5.7. 8.7.5.3.", 0.75f, beats: 0.8f)
        .Beat(FingerSnap, "..x...x.", 0.7f, side: -0.3f)
        .Beat(BassDrum, "x...o...", 0.4f)
        .Beat(Shaker, "oxoxoxox", 0.16f, side: 0.4f);
}
