/*
 * Writes the music of both halls from the same two chord sequences and two melodies. Verse,
 * Chorus, Tune and Refrain are eight bars each, so the bar at which a melody enters must match the
 * place of its chords in the score. Each call makes a new score, and NoodleHouse hands over the
 * methods themselves.
 */
using static Brisolo.Content.Instruments;

namespace Brisolo.Content;

/// <summary>The noodle bar: five notes, a plucked lute and a wood block in a hurry. In the temple court a fiddle takes its time over them.</summary>
static class MarketTune
{
    const string Verse = "G | Em | C6 | D7sus | G | Em7 | Am7 D7sus | G";
    const string Chorus = "Em | G | Am7 | Em | C6 | G | Am7 | D7sus";

    /// <summary>
    /// A number after the colon is the length in beats, a bare note lasts one, and a dash is a
    /// rest. Each bar adds up to four: 4 * 0.5 + 1 + 1 in the first.
    /// </summary>
    const string Tune = """
        D5:0.5 D5:0.5 E5:0.5 G5:0.5 D5 B4 | E5:0.5 D5:0.5 B4:0.5 A4:0.5 B4:2 | G4:0.5 A4:0.5 G4:0.5 E4:0.5 G4 E5 | D5:0.5 E5:0.5 D5:0.5 B4:0.5 A4:2 |
        D5:0.5 D5:0.5 E5:0.5 G5:0.5 A5 G5 | E5:0.5 G5:0.5 E5:0.5 D5:0.5 B4:2 | A4:0.5 B4:0.5 E5 D5:0.5 B4:0.5 A4 | G4:3 -
        """;

    const string Refrain = """
        E5:1.5 G5:0.5 E5 D5 | B4:1.5 D5:0.5 B4:2 | A4 B4:0.5 D5:0.5 E5 A5 | G5:1.5 E5:2.5 |
        G5:1.5 A5:0.5 G5 E5 | D5:1.5 E5:0.5 B4:2 | A4 E5 D5:0.5 B4:0.5 G4 | A4:3 -
        """;

    static readonly PluckedString Lute = new() { Softness = 0.5f, Dullness = 0.25f, Fade = 0.6f, Release = 0.15f };
    static readonly Tone Fiddle = new() { Brightness = 0.2f, Ratio = 1, Attack = 0.07f, Release = 0.1f, Vibrato = 0.3f, Slide = -1.2f, SlideFade = 0.06f };

    /// <summary>
    /// The form is verse, chorus, verse, or 24 bars. The refrain therefore enters at bar 8 over the
    /// chorus and the tune returns at bar 16.
    /// </summary>
    internal static Score Score() => new Score(118, $"{Verse} | {Chorus} | {Verse}")
        .Melody(Lute, Tune, 0.55f, side: 0.2f)
        .Melody(Fiddle, Refrain, 0.17f, side: -0.2f, fromBar: 8)
        .Melody(Marimba, Tune, 0.45f, side: 0.2f, fromBar: 16)
        .Strum(Guitar, "..o...o.", 0.18f, side: -0.4f, beats: 0.6f)
        .Bass(DoubleBass, "1...5... 1..15...", 0.7f, beats: 1.2f)
        .Beat(Wood, "x.oox.o. x.ooxoo.", 0.24f, side: 0.45f)
        .Beat(BassDrum, "o...o...", 0.28f);

    /// <summary>
    /// Here the chorus comes first, so the refrain starts at once and the tune waits until bar 8.
    /// </summary>
    internal static Score AtTheTemple() => new Score(84, $"{Chorus} | {Verse}")
        .Melody(Fiddle, Refrain, 0.17f, side: -0.2f)
        .Melody(Vibraphone, Tune, 0.33f, side: 0.2f, fromBar: 8)
        .Strum(Lute, "o...o...", 0.2f, side: 0.4f, beats: 2, spread: 0.07f)
        .Bass(DoubleBass, "1.....5.", 0.65f, beats: 2.5f)
        .Beat(Wood, "....o... ....o.o.", 0.18f, side: -0.45f);
}
