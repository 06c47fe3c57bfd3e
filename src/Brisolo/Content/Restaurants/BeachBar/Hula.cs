/*
 * Writes the music of the beach bar as text: chords, two melodies and rhythm patterns, which Score
 * puts together. Bars are parted by "|", a note lasts one beat unless a number follows it, and "-"
 * is a rest.
 */
using static Brisolo.Content.Instruments;

namespace Brisolo.Content;

/// <summary>The beach bar: a lazy tune for a steel guitar that slides into each note, over a ukulele.</summary>
static class Hula
{
    const string Verse = "C | C7 | F | C | C | A7 | D7 | G7 | C | C7 | F | Fm | D7 | G7 | C | C";
    const string Bridge = "F | F | C | C | A7 | A7 | D7 | G7";

    /// <summary>
    /// Sixteen bars, as many as Verse has, and each adds up to four beats: 1.5 + 0.5 + 1 + 1 in the
    /// seventh.
    /// </summary>
    const string Tune = """
        G4 C5 E5:2 | G5:3 E5 | F5 A5:2 F5 | E5:3 - | E5 D5:0.5 C5:0.5 G4:2 | A4 C#5 E5:2 | F#5:1.5 E5:0.5 D5 A4 | B4:3 - |
        G4 C5 E5:2 | G5:3 Bb5 | A5 F5:2 C5 | Ab5:2 F5:2 | F#5 A5 F#5 D5 | F5:1.5 D5:0.5 B4 D5 | C5:4 | -:4
        """;

    /// <summary>
    /// Eight bars for the eight chords of Bridge, which is why it enters at bar 16, counted from 0.
    /// </summary>
    const string Answer = """
        A4:0.5 C5:0.5 F5 F5:0.5 E5:0.5 F5 | A5:1.5 G5:0.5 F5:2 | G4:0.5 C5:0.5 E5 E5:0.5 D5:0.5 E5 | G5:3 - |
        A4:0.5 C#5:0.5 E5 G5 E5 | C#5:2 A4:2 | D5 F#5 A5 F#5 | G5 F5 D5 B4
        """;

    static readonly Tone SteelGuitar =
        new() { Brightness = 0.1f, Ratio = 1, Slide = -1.5f, SlideFade = 0.07f, Attack = 0.02f, Fade = 1.4f, Release = 0.2f, Vibrato = 0.22f };

    internal static Score Score() => new Score(104, $"{Verse} | {Bridge}", swing: 0.3f)
        .Melody(SteelGuitar, Tune, 0.3f, side: 0.2f)
        .Melody(Marimba, Answer, 0.45f, side: -0.2f, fromBar: 16)
        .Strum(Ukulele, "x.oo.ooo", 0.22f, side: -0.4f, beats: 0.5f)
        .Bass(DoubleBass, "1...5...", 0.75f, beats: 1.6f)
        .Beat(Wood, "o..o..o.", 0.12f, side: 0.3f)
        .Beat(Shaker, "o.xoo.xo", 0.12f, side: 0.4f);
}
