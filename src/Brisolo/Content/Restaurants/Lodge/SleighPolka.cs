/*
 * Writes two scores from the same chords and melodies, which Lodge.Theme takes as Music and
 * SecondMusic. Tune fits the chords of Verse and Yodel those of Chorus, eight bars each, so a
 * melody has to start where its own chords do.
 */
using static Brisolo.Content.Instruments;

namespace Brisolo.Content;

/// <summary>The lodge: a polka with sleigh bells over a tuba, and a yodel for a refrain. On the deck a music box plays it.</summary>
static class SleighPolka
{
    const string Verse = "F | F | C7 | F | Bb | F | C7 | F";
    const string Chorus = "Bb | F | C7 | F7 | Bb | F | Gm C7 | F";

    /// <summary>
    /// Bars add up to 4 beats: a note without a number lasts 1, and "-" is a rest of 1. The first
    /// bar is 4 x 0.5 + 1 + 1.
    /// </summary>
    const string Tune = """
        C5:0.5 F5:0.5 A5:0.5 F5:0.5 C5 C5 | A5:0.5 G5:0.5 F5:0.5 G5:0.5 A5:2 | G5:0.5 E5:0.5 C5:0.5 E5:0.5 G5 Bb5 | A5 F5 C5:2 |
        D5:0.5 F5:0.5 Bb5:0.5 F5:0.5 D5 D5 | C5:0.5 F5:0.5 A5:0.5 F5:0.5 C5 A4 | G4:0.5 C5:0.5 E5:0.5 G5:0.5 Bb5 E5 | F5 F5 F5 -
        """;

    const string Yodel = """
        F4:0.5 D5:0.5 F5:2 D5 | F4:0.5 C5:0.5 F5:2 C5 | E4:0.5 C5:0.5 G5 E4:0.5 C5:0.5 G5 | F5 A5 Eb5:2 |
        F4:0.5 D5:0.5 Bb5:2 F5 | F4:0.5 C5:0.5 A5:2 F5 | G5 D5 E5 C5 | F5:3 -
        """;

    static readonly Tone Tuba = new() { Brightness = 0.2f, Ratio = 1, BrightnessFade = 0.2f, Attack = 0.025f, Release = 0.06f };

    /// <summary>
    /// 24 bars counted from 0: verse at 0, chorus at 8, verse at 16, which is where fromBar brings
    /// in Yodel and the second Tune.
    /// </summary>
    internal static Score Score() => new Score(138, $"{Verse} | {Chorus} | {Verse}")
        .Melody(Glockenspiel, Tune, 0.3f, side: 0.2f)
        .Melody(Whistle, Yodel, 0.17f, side: -0.2f, fromBar: 8)
        .Melody(Clarinet, Tune, 0.17f, side: 0.2f, fromBar: 16)
        .Strum(Ukulele, ".o.o.o.o", 0.17f, side: -0.4f, beats: 0.35f)
        .Bass(Tuba, "1.5.1.5.", 0.24f, beats: 0.5f)
        .Beat(Shaker, "xoxoxoxo", 0.16f, side: 0.35f);

    internal static Score MusicBox() => new Score(92, $"{Chorus} | {Verse}")
        .Melody(Glockenspiel, $"{Yodel} | {Tune}", 0.3f, side: 0.2f)
        .Strum(Vibraphone, "x...o...", 0.12f, side: -0.35f, beats: 1.9f, spread: 0.08f)
        .Bass(DoubleBass, "1...5...", 0.65f, beats: 1.8f);
}
