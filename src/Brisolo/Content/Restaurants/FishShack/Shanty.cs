/*
 * Holds the chords and melodies of one waltz and arranges them twice, for the shack and for the
 * pier. Verse and Chorus are 16 bars each; Tune is written for the first and Refrain for the
 * second. The fromBar values rest on this: whoever adds a bar or changes the order of the parts
 * must move the melodies too.
 */
using static Brisolo.Content.Instruments;

namespace Brisolo.Content;

/// <summary>The fish shack: a waltz for a squeezebox. Out on the pier it is slower, and only picked.</summary>
static class Shanty
{
    const int BeatsInBar = 3;
    /// <summary>
    /// One chord for each bar.
    /// </summary>
    const string Verse = "D | D | G | D | Bm | G | A | A7 | D | D7 | G | Em | D | A7 | D | D";
    const string Chorus = "G | G | D | D | Em | A7 | D | D7 | G | G | D | Bm | Em | A7 | D | D";

    /// <summary>
    /// A note lasts one beat unless a length follows the colon, and a dash is a rest. Each bar must
    /// add up to three beats, as in 1.5 + 0.5 + 1.
    /// </summary>
    const string Tune = """
        A4 D5 D5 | F#5:1.5 E5:0.5 D5 | B4 D5 B4 | A4:2 F#4 | B4 B4:0.5 C#5:0.5 D5 | B4 A4 G4 | E4 A4 C#5 | E5:2 - |
        A4 D5 D5 | F#5:1.5 E5:0.5 D5 | G5 F#5 E5 | B4:2 G4 | F#4 A4 D5 | E5:1.5 D5:0.5 C#5 | D5:3 | -:3
        """;

    const string Refrain = """
        B4:2 D5 | G5:2 F#5 | F#5:1.5 E5:0.5 D5 | A4:3 | G4 B4 E5 | E5 D5 C#5 | D5:2 F#5 | A5:2 - |
        G5:2 D5 | B4:2 G5 | F#5:1.5 E5:0.5 D5 | B4:3 | G4 B4 E5 | C#5:1.5 B4:0.5 C#5 | D5:3 | -:3
        """;

    static readonly Tone Squeezebox = new() { Brightness = 0.24f, Ratio = 1, Attack = 0.035f, Release = 0.06f, Vibrato = 0.1f };

    /// <summary>
    /// Verse, chorus and verse start at bars 0, 16 and 32, where the three melodies come in. A bar
    /// has six steps of half a beat: bass and drum take the first beat, ukulele and snare the
    /// second and third. Patterns with a space run over two bars.
    /// </summary>
    internal static Score Score() => new Score(156, $"{Verse} | {Chorus} | {Verse}", BeatsInBar)
        .Melody(Squeezebox, Tune, 0.2f, side: 0.2f)
        .Melody(Whistle, Refrain, 0.16f, side: -0.2f, fromBar: 16)
        .Melody(Marimba, Tune, 0.45f, side: 0.2f, fromBar: 32)
        .Strum(Ukulele, "..x.o.", 0.22f, side: -0.4f, beats: 0.5f)
        .Bass(DoubleBass, "1..... 5.....", 0.75f, beats: 1.6f)
        .Beat(BassDrum, "o.....", 0.3f)
        .Beat(Snare, "..o.o. ..o.oo", 0.2f, side: 0.1f);

    /// <summary>
    /// Begins with the chorus, so here Refrain starts at bar 0 and Tune at 16.
    /// </summary>
    internal static Score Slowly() => new Score(112, $"{Chorus} | {Verse}", BeatsInBar)
        .Melody(Vibraphone, Refrain, 0.35f, side: 0.2f)
        .Melody(Clarinet, Tune, 0.16f, side: -0.2f, fromBar: 16)
        .Strum(Guitar, "o.o.o.", 0.2f, side: -0.4f, spread: 0.03f)
        .Bass(DoubleBass, "1..... 5.....", 0.7f, beats: 2.6f)
        .Beat(Sweep, "x...o.", 0.15f, side: 0.35f);
}
