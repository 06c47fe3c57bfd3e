/*
 * Writes the pizzeria's two pieces of music as chords, tunes and rhythm patterns in text, and
 * hands them to a Score. Verse and Tune belong together, as do Chorus and Refrain; each is eight
 * bars long, so sections can be joined with a bar line and entries fall on multiples of eight.
 */
using static Brisolo.Content.Instruments;

namespace Brisolo.Content;

/// <summary>The pizzeria: a whirling dance in six-eight for mandolin and tambourine. On the terrace its refrain is a serenade.</summary>
static class Tarantella
{
    /// <summary>
    /// Six-eight is counted here as three beats of two eighths, so each rhythm pattern below has
    /// six signs to the bar.
    /// </summary>
    const int BeatsInBar = 3;
    const string Verse = "Em | Em | Am | Em | B7 | Em | B7 | Em";
    /// <summary>
    /// The last bar holds two chords, matching the two notes that end Refrain: G over G, then F#
    /// over B7, which leads back to the Em of Verse.
    /// </summary>
    const string Chorus = "G | G | D7 | G | C | G | D7 | G B7";

    /// <summary>
    /// A note without a number lasts one beat, and each bar must add up to 3. The last row has no
    /// closing bar line, because the callers add one when they join tunes.
    /// </summary>
    const string Tune = """
        E5 B4:0.5 E5 B4:0.5 | E5:0.5 F#5:0.5 G5:0.5 B5 G5:0.5 | A5 E5:0.5 C5:0.5 D5:0.5 E5:0.5 | G5 E5:0.5 B4:1.5 |
        F#5:0.5 G5:0.5 A5:0.5 F#5 D#5:0.5 | E5:0.5 F#5:0.5 G5:0.5 E5 B4:0.5 | B4:0.5 D#5:0.5 F#5:0.5 A5:0.5 G5:0.5 F#5:0.5 | E5:1.5 -:1.5
        """;

    const string Refrain = """
        D5:1.5 G5:1.5 | B5 A5:0.5 G5 D5:0.5 | F#5:1.5 A5 F#5:0.5 | G5 D5:0.5 B4:1.5 |
        C5 E5:0.5 G5 E5:0.5 | D5 G5:0.5 B5:1.5 | A5:0.5 G5:0.5 F#5:0.5 E5 F#5:0.5 | G5:1.5 F#5:1.5
        """;

    static readonly PluckedString Mandolin = new() { Softness = 0.55f, Dullness = 0.25f, Fade = 0.6f, Release = 0.1f };

    /// <summary>
    /// Five sections make 40 bars, counted from 0. Tune fills 0 to 15, Refrain 16 to 31 and Tune
    /// again from 32; a change in the order of the chords must move fromBar too.
    /// </summary>
    internal static Score Score() => new Score(174, $"{Verse} | {Verse} | {Chorus} | {Chorus} | {Verse}", BeatsInBar)
        .Melody(Mandolin, $"{Tune} | {Tune}", 0.5f, side: 0.2f)
        .Melody(Whistle, Refrain, 0.16f, side: -0.2f, fromBar: 16)
        .Melody(Mandolin, Refrain, 0.5f, side: 0.2f, fromBar: 24)
        .Melody(Clarinet, Tune, 0.16f, side: -0.2f, fromBar: 32)
        .Strum(Guitar, "..o..o", 0.2f, side: -0.4f, beats: 0.45f)
        .Bass(DoubleBass, "1..5..", 0.7f, beats: 1.2f)
        .Beat(Shaker, "x.oxoo", 0.16f, side: 0.35f);

    /// <summary>
    /// Here Chorus comes first, so Refrain must come before Tune in the melody.
    /// </summary>
    internal static Score Serenade() => new Score(96, $"{Chorus} | {Verse}", BeatsInBar)
        .Melody(Mandolin, $"{Refrain} | {Tune}", 0.5f, side: 0.2f)
        .Strum(Guitar, "x..o..", 0.2f, side: -0.4f, beats: 1.4f, spread: 0.05f)
        .Bass(DoubleBass, "1..5..", 0.7f, beats: 1.4f);
}
