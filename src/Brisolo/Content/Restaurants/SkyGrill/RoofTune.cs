/*
 * Writes the grill's music as text: Score for the restaurant and AfterMidnight, slower, as its
 * second piece. Both use the same four strings of eight bars each, and Tune must lie over Verse
 * and Refrain over Chorus for notes and chords to agree.
 */
using static Brisolo.Content.Instruments;

namespace Brisolo.Content;

/// <summary>The rooftop grill: a saxophone over a walking bass. In the lounge it has gone home, and the piano plays on.</summary>
static class RoofTune
{
    const string Verse = "Cm9 | Fm7 | Bb9 | Ebmaj9 | Abmaj7 | Dm7b5 | G7 | Cm9";
    const string Chorus = "Fm9 | Bb9 | Gm7 | Cm7 | Fm9 | Abmaj7 | Dm7b5 | G7";

    /// <summary>
    /// Bars have four beats here. A dash is a rest, and a note or rest without a number lasts one
    /// beat, so "C5:3 -" fills a bar.
    /// </summary>
    const string Tune = """
        -:0.5 G4:0.5 Bb4:0.5 C5:0.5 D5:1.5 C5:0.5 | Eb5:1.5 C5:0.5 Ab4:2 | -:0.5 F4:0.5 Ab4:0.5 Bb4:0.5 C5:1.5 Bb4:0.5 | D5:1.5 Bb4:0.5 G4:2 |
        -:0.5 C5:0.5 Eb5:0.5 G5:1.5 Eb5 | F5:1.5 D5:0.5 C5 Ab4 | B4:0.5 D5:0.5 F5 Eb5:0.5 D5:0.5 B4 | C5:3 -
        """;

    const string Refrain = """
        G5:2 F5:0.5 Eb5:0.5 C5 | D5:1.5 F5:2.5 | F5:2 D5:0.5 C5:0.5 Bb4 | D5:1.5 Eb5:2.5 |
        Ab4:0.5 C5:0.5 Eb5 G5 F5 | Eb5:1.5 G5:2.5 | Ab5 F5 D5 C5 | B4:2 D5 -
        """;

    static readonly Tone Saxophone =
        new() { Brightness = 0.28f, Ratio = 1, BrightnessFade = 0.9f, Attack = 0.04f, Release = 0.07f, Vibrato = 0.18f, Slide = -0.6f, SlideFade = 0.04f };

    /// <summary>
    /// The 24 bars go verse, chorus, verse, which is why Refrain enters at bar 8 and Tune comes
    /// back at 16. A pattern has eight signs to the bar; the piano's has two bars and so repeats
    /// every second one.
    /// </summary>
    internal static Score Score() => new Score(124, $"{Verse} | {Chorus} | {Verse}", swing: 0.3f)
        .Melody(Saxophone, Tune, 0.18f, side: -0.15f)
        .Melody(Vibraphone, Refrain, 0.38f, side: 0.2f, fromBar: 8)
        .Melody(Saxophone, Tune, 0.18f, side: -0.15f, fromBar: 16)
        .Strum(ElectricPiano, "x..o.... ...x..o.", 0.17f, side: 0.4f, beats: 1.1f)
        .Bass(DoubleBass, "1.3.5.3. 1.5.3.5.", 0.72f)
        .Beat(Shaker, "x.xox.xo", 0.2f, side: -0.4f)
        .Beat(FingerSnap, "..x...x.", 0.22f, side: 0.3f);

    /// <summary>
    /// The sections are swapped, so Refrain opens and Tune waits until bar 8. The saxophone's tune
    /// goes to the vibraphone.
    /// </summary>
    internal static Score AfterMidnight() => new Score(86, $"{Chorus} | {Verse}", swing: 0.25f)
        .Melody(ElectricPiano, Refrain, 0.32f, side: 0.2f)
        .Melody(Vibraphone, Tune, 0.35f, side: -0.2f, fromBar: 8)
        .Strum(Guitar, "x....o..", 0.2f, side: -0.4f, beats: 2, spread: 0.03f)
        .Bass(DoubleBass, "1...5..5", 0.68f, beats: 1.6f)
        .Beat(Sweep, "o.x.o.x.", 0.16f, side: 0.35f);
}
