/*
 * Writes the bossa for "USA_Expand": 24 bars of four beats, about 51 seconds at 112 beats a
 * minute. The vibraphone plays two eight-bar verses and the clarinet a bridge, from whose last bar
 * the loop returns to the first verse.
 */
using static Brisolo.Content.Instruments;

namespace Brisolo.Content;

/// <summary>The first restaurant's second room: the same band after hours, a slow bossa with a vibraphone.</summary>
static class Lounge
{
    const string Verse = "Bbmaj9 | Bbmaj9 | Cm7 | F9 | Cm7 | F9";

    /// <summary>
    /// The last bar climbs through B4, D5 and F5, notes of the G7 that replaces the second Bbmaj9
    /// in the first verse.
    /// </summary>
    const string Tune = """
        D5:1.5 F5:1.5 D5 | C5:1.5 A4:1.5 - | Eb5:1.5 G5:1.5 Eb5 | D5:1.5 C5:1.5 - |
        G4:1.5 Bb4:1.5 D5 | C5:1.5 A4:1.5 G4 | D5:3 - | - B4 D5 F5
        """;

    const string Answer = """
        D5:1.5 F5:1.5 D5 | C5:1.5 A4:1.5 - | Eb5:1.5 G5:1.5 Eb5 | D5:1.5 C5:1.5 - |
        G5:1.5 Eb5:1.5 D5 | C5:1.5 Eb5:1.5 D5 | D5:3 - | -:4
        """;

    /// <summary>
    /// C5 A4 over the closing F9 lead back to the D5 that opens Tune.
    /// </summary>
    const string Bridge = """
        G5:3 F5 | Gb5:3 Eb5 | F5:3 D5 | B4 D5 F5:2 |
        Eb5:3 D5 | G5:1.5 F5:1.5 Eb5 | D5:2 F5:2 | -:2 C5 A4
        """;

    /// <summary>
    /// Guitar and Wood share one two-bar rhythm; change both patterns together to keep them locked.
    /// </summary>
    public static Score Score() => new Score(112, $"""
            {Verse} | Bbmaj9 | G7 | {Verse} | Bbmaj9 | Bbmaj9 |
            Ebmaj9 | Ebm6 | Dm7 | G7 | Cm7 | F9 | Bbmaj9 | F9
            """)
        .Melody(Vibraphone, Tune, 0.4f, side: 0.2f)
        .Melody(Vibraphone, Answer, 0.4f, side: 0.2f, fromBar: 8)
        .Melody(Clarinet, Bridge, 0.13f, side: -0.15f, fromBar: 16)
        .Strum(Guitar, "x..x..x. ..x..x..", 0.26f, side: -0.35f, beats: 0.8f)
        .Strum(ElectricPiano, "o.......", 0.13f, side: 0.4f, beats: 3.6f, spread: 0.03f)
        .Bass(DoubleBass, "1..55..1 1..55..5", 0.7f, beats: 1.1f)
        .Beat(Shaker, "xoxoxoxo", 0.22f, side: 0.4f)
        .Beat(Wood, "x..x..x. ..x..x..", 0.22f, side: -0.5f)
        .Beat(BassDrum, "o..oo..o", 0.3f);
}
