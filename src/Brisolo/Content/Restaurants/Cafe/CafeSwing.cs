/*
 * Writes the café's two pieces of music from the same four strings, two of chords and two of
 * melody. Each string is eight bars long, so they can be joined in any order as long as Tune stays
 * over Verse and Answer over Bridge.
 */
using static Brisolo.Content.Instruments;

namespace Brisolo.Content;

/// <summary>The café: a clarinet swings over a pumping guitar. In the salon a piano takes its time with the same tune.</summary>
static class CafeSwing
{
    const string Verse = "Am6 | Am6 | Dm6 | Dm6 | E7 | E7 | Am6 | E7";
    const string Bridge = "Dm7 | G7 | Cmaj7 | F6 | Dm6 | Am6 | B7 E7 | Am6";

    /// <summary>
    /// A note without a number lasts one beat, and each bar adds up to four: B4:0.5 C5:0.5 E5 A4:2
    /// is 0.5 + 0.5 + 1 + 2.
    /// </summary>
    const string Tune = """
        E5:0.5 A5:0.5 G#5:0.5 A5:0.5 E5 C5 | B4:0.5 C5:0.5 E5 A4:2 | F5:0.5 A5:0.5 G#5:0.5 A5:0.5 F5 D5 | C#5:0.5 D5:0.5 F5 B4:2 |
        G#4:0.5 B4:0.5 D5:0.5 F5:0.5 E5:1.5 D5:0.5 | B4 G#4 E5:2 | C5:0.5 B4:0.5 A4:0.5 C5:0.5 E5 F#5 | E5:2 -:2
        """;

    const string Answer = """
        A5:1.5 F5:0.5 D5 C5 | B4:0.5 D5:0.5 F5 G5:2 | G5:1.5 E5:0.5 C5 B4 | A4:0.5 C5:0.5 E5 F5:2 |
        F5 E5:0.5 D5:0.5 B4 D5 | E5 C5:0.5 B4:0.5 A4 C5 | B4 D#5 E5 G#4 | A4:2 -:2
        """;

    /// <summary>
    /// The chords last 32 bars. Bars count from 0, so 16 is where the second verse starts and 24
    /// the second bridge.
    /// </summary>
    internal static Score Score() => new Score(148, $"{Verse} | {Bridge} | {Verse} | {Bridge}", swing: 0.3f)
        .Melody(Clarinet, $"{Tune} | {Answer}", 0.19f, side: 0.2f)
        .Melody(Vibraphone, Tune, 0.36f, side: -0.2f, fromBar: 16)
        .Melody(Clarinet, Answer, 0.19f, side: 0.2f, fromBar: 24)
        .Strum(Guitar, "o.x.o.x.", 0.19f, side: -0.4f, beats: 0.4f)
        .Bass(DoubleBass, "1...5... 1.3.5.3.", 0.72f)
        .Beat(Sweep, "o.xoo.xo", 0.14f, side: 0.35f);

    internal static Score InTheSalon() => new Score(96, $"{Bridge} | {Verse}", swing: 0.25f)
        .Melody(ElectricPiano, $"{Answer} | {Tune}", 0.3f, side: 0.2f)
        .Strum(Vibraphone, "x.......", 0.12f, side: -0.35f, beats: 3.5f, spread: 0.05f)
        .Bass(DoubleBass, "1...5...", 0.7f, beats: 1.8f)
        .Beat(Sweep, "..x...x.", 0.14f, side: 0.35f);
}
