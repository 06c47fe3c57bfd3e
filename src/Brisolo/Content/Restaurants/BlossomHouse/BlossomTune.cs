/*
 * Builds two scores from shared eight-bar rows of chords and melodies that are kept as text. Each
 * method makes a new Score and chains its voices on to it, melodies first. Bars count from zero,
 * so a melody's fromBar has to be the bar where its own chords begin: in the house the flute
 * enters at 8 with the chorus, and the marimba at 16 with the second verse.
 */
using static Brisolo.Content.Instruments;

namespace Brisolo.Content;

/// <summary>The sushi house: a zither and a bamboo flute take turns. On the pond only the flute and some bells are left.</summary>
static class BlossomTune
{
    const string Verse = "Am | F6 | Am | E7sus | Fmaj7 | Dm7 | E7sus | Am";
    const string Chorus = "Fmaj7 | Cmaj7 | Dm9 | Am | Fmaj7 | Cmaj7 | Dm6 | E7sus";

    /// <summary>
    /// Eight bars, one for each chord of the verse. A note without a number lasts one beat, so the
    /// first bar adds up to 1 + 0.5 + 0.5 + 1 + 1 = 4.
    /// </summary>
    const string Tune = """
        E5 A4:0.5 B4:0.5 C5 E5 | F5:1.5 E5:0.5 C5:2 | E5:0.5 C5:0.5 B4:0.5 A4:0.5 C5 A4 | B4:3 - |
        A4:0.5 C5:0.5 E5 F5 A5 | F5:1.5 E5:0.5 A4:2 | B4 E5 B4:0.5 A4:0.5 E4 | A4:3 -
        """;

    const string Refrain = """
        A5:2 F5 E5 | E5:1.5 C5:0.5 B4:2 | A4 C5 E5 F5 | E5:3 - |
        C5 E5 A5:2 | B5:1.5 A5:0.5 E5:2 | F5 E5:0.5 C5:0.5 B4 A4 | B4:3 -
        """;

    static readonly PluckedString Zither = new() { Softness = 0.6f, Dullness = 0.2f, Fade = 1.1f, Release = 0.4f };
    static readonly Tone Flute = new() { Brightness = 0.06f, Ratio = 1, Attack = 0.11f, Release = 0.15f, Vibrato = 0.2f, Slide = -1, SlideFade = 0.09f };

    internal static Score Score() => new Score(100, $"{Verse} | {Chorus} | {Verse}")
        .Melody(Zither, Tune, 0.5f, side: 0.2f)
        .Melody(Flute, Refrain, 0.17f, side: -0.2f, fromBar: 8)
        .Melody(Marimba, Tune, 0.42f, side: 0.2f, fromBar: 16)
        .Strum(Zither, "o....o.. o.......", 0.17f, side: -0.4f, beats: 2, spread: 0.08f)
        .Bass(DoubleBass, "1.....5. 1...5...", 0.68f, beats: 1.8f)
        .Beat(BassDrum, "x.....o. x...o.o.", 0.26f)
        .Beat(Wood, "....x... ....x..o", 0.2f, side: 0.45f);

    /// <summary>
    /// The chorus leads here, so the refrain starts at once and the tune waits for bar 8.
    /// </summary>
    internal static Score OnThePond() => new Score(76, $"{Chorus} | {Verse}")
        .Melody(Glockenspiel, Refrain, 0.2f, side: 0.25f)
        .Melody(Flute, Tune, 0.18f, side: -0.2f, fromBar: 8)
        .Strum(Zither, "o...o...", 0.2f, side: -0.4f, beats: 2, spread: 0.12f)
        .Bass(DoubleBass, "1.......", 0.65f, beats: 3.5f);
}
