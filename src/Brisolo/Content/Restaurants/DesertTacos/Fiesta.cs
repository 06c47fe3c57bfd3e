/*
 * Holds the restaurant's two pieces of music as text and puts them together into scores. The chord
 * constants give eight bars each, and so do the melodies, which is why voices enter at bars 8, 16
 * and 24. Score plays verse and chorus twice over, and Siesta plays Dusk twice. A section that
 * changes length has to change its melodies and the later entries with it.
 */
using static Brisolo.Content.Instruments;

namespace Brisolo.Content;

/// <summary>The taco stop: two trumpets in thirds over a galloping guitar. In the courtyard somebody only whistles.</summary>
static class Fiesta
{
    const string Verse = "G | G | D7 | D7 | D7 | D7 | G | G";
    const string Chorus = "C | C | G | G | D7 | D7 | G | G";
    /// <summary>
    /// The seventh bar holds two chords, C and B7, and the melody turns with them: G5 E5, then F#5
    /// D#5.
    /// </summary>
    const string Dusk = "Em | D | C | B7 | Em | D | C B7 | Em";

    /// <summary>
    /// Bars add up to four beats, and a note without a number lasts one: 0.5 + 0.5 + 0.5 + 0.5 + 1
    /// + 1 in the first.
    /// </summary>
    const string Tune = """
        D5:0.5 G5:0.5 -:0.5 G5:0.5 B5 G5 | D5:1.5 E5:0.5 D5 B4 | C5:0.5 F#5:0.5 -:0.5 F#5:0.5 A5 F#5 | D5:3 - |
        A5:1.5 G5:0.5 F#5 E5 | D5:0.5 E5:0.5 F#5:0.5 G5:0.5 A5 F#5 | G5 D5 B4 D5 | G5:2 -:2
        """;

    /// <summary>
    /// Keeps the rhythm of Tune note for note, so the two trumpets move together. A change of
    /// length in one belongs in the other too.
    /// </summary>
    const string SecondVoice = """
        B4:0.5 B4:0.5 -:0.5 B4:0.5 G5 D5 | B4:1.5 C5:0.5 B4 G4 | A4:0.5 D5:0.5 -:0.5 D5:0.5 F#5 D5 | A4:3 - |
        F#5:1.5 E5:0.5 D5 C5 | B4:0.5 C5:0.5 D5:0.5 E5:0.5 F#5 D5 | B4 B4 G4 B4 | B4:2 -:2
        """;

    const string Refrain = """
        E5:1.5 E5:0.5 G5 E5 | C5:0.5 D5:0.5 E5:0.5 G5:0.5 E5:2 | D5:1.5 D5:0.5 G5 D5 | B4:0.5 C5:0.5 D5:0.5 G5:0.5 D5:2 |
        C5:1.5 C5:0.5 F#5 A5 | A5:0.5 G5:0.5 F#5:0.5 E5:0.5 D5 C5 | B4 D5 G5 B5 | G5 -:3
        """;

    const string Lonesome =
        "B4:0.5 E5:0.5 G5:3 | F#5:1.5 E5:0.5 D5:2 | E5:0.5 G5:0.5 E5 C5:2 | B4:3 - | B4:0.5 E5:0.5 B5:3 | A5:1.5 G5:0.5 F#5:2 | G5 E5 F#5 D#5 | E5:3 -";

    static readonly Tone Trumpet = new() { Brightness = 0.3f, Ratio = 1, Attack = 0.025f, Release = 0.05f, Vibrato = 0.2f, Slide = -0.6f, SlideFade = 0.025f };

    /// <summary>
    /// The sections need the bar line between them, or the last chord of one and the first of the
    /// next would share a bar. The marimba carries the first verse alone, and the trumpets join in
    /// harmony at bar 16, set to opposite sides.
    /// </summary>
    internal static Score Score() => new Score(132, $"{Verse} | {Chorus} | {Verse} | {Chorus}")
        .Melody(Marimba, Tune, 0.45f, side: 0.2f)
        .Melody(Trumpet, Refrain, 0.15f, side: 0.2f, fromBar: 8)
        .Melody(Trumpet, Tune, 0.14f, side: 0.25f, fromBar: 16)
        .Melody(Trumpet, SecondVoice, 0.1f, side: -0.25f, fromBar: 16)
        .Melody(Marimba, Refrain, 0.45f, side: -0.2f, fromBar: 24)
        .Strum(Guitar, "..xo..xo", 0.2f, side: -0.4f, beats: 0.4f)
        .Bass(DoubleBass, "1..3..5.", 0.75f)
        .Beat(Shaker, "xoooxooo", 0.14f, side: 0.4f)
        .Beat(Wood, "x..x..x. ..x.x...", 0.16f, side: -0.2f);

    /// <summary>
    /// The whistle has the first eight bars, then the guitar repeats the same melody from bar 8.
    /// </summary>
    internal static Score Siesta() => new Score(88, $"{Dusk} | {Dusk}")
        .Melody(Whistle, Lonesome, 0.16f, side: 0.2f)
        .Melody(Guitar, Lonesome, 0.45f, side: 0.2f, fromBar: 8)
        .Strum(Guitar, "x..o.o.o", 0.17f, side: -0.4f, spread: 0.03f)
        .Bass(DoubleBass, "1...5...", 0.7f, beats: 1.8f)
        .Beat(Wood, "o.oo o.oo", 0.1f, side: 0.35f);
}
