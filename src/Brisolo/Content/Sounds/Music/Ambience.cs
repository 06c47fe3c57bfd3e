/*
 * Fills looped tapes with background sound: 24 seconds of chatting guests and 3 seconds of a
 * humming machine. Guests lets Chat lay down eight voices one after the other, then scatters
 * clinking glasses and a bed of air over them. One seeded Random passes through all of it, so the
 * order of the calls decides what is heard.
 */
namespace Brisolo.Content;

/// <summary>Sounds that nobody listens to but everybody would miss: guests who chat, a machine that hums.</summary>
static class Ambience
{
    /// <summary>
    /// Sets the length of the clip, its tape and the loops that fill it, which have to agree.
    /// </summary>
    const float ChatSeconds = 24;
    const float HumSeconds = 3;

    static readonly Throat[] Vowels =
    [
        new() { First = 680, Second = 1150, Attack = 0.03f, Release = 0.04f },
        new() { First = 480, Second = 1700, Attack = 0.03f, Release = 0.04f },
        new() { First = 430, Second = 850, Attack = 0.04f, Release = 0.05f },
        new() { First = 330, Second = 1950, Attack = 0.03f, Release = 0.04f },
    ];

    static readonly Tone Glass = new() { Brightness = 0.1f, Ratio = 2.3f, BrightnessFade = 0.05f, Fade = 0.12f, Release = 0.12f };
    static readonly Brush Air = new() { Hertz = 260, Width = 1.8f, Attack = 0.5f, Release = 0.25f };
    static readonly Brush Sizzle = new() { Hertz = 5200, Width = 1.2f, Attack = 0.3f, Release = 0.15f };
    static readonly Tone Motor = new() { Brightness = 0.2f, Ratio = 2, Attack = 0.3f, Release = 0.15f };

    public static SoundClip Guests() => new(ChatSeconds, () =>
    {
        var tape = new Tape(ChatSeconds, isLoop: true);
        // The fixed seed makes each recording the same. One draw more or less changes all that
        // follows.
        var talk = new Random(4);
        foreach (string voice in "G2 B2 D3 A2 G3 B3 A3 D4".Split(' '))
            Chat(tape, Pitch.Of(voice), talk);
        // Glasses clink 1 to 4 seconds apart. The upper bound of Next is exclusive, so A6 itself
        // is never drawn.
        for (float at = 0; at < ChatSeconds; at += 1 + (3 * talk.NextSingle()))
            tape.Play(Glass, talk.Next(Pitch.Of("A5"), Pitch.Of("A6")), at, held: 0.05f, volume: 0.05f + (0.08f * talk.NextSingle()), Side(talk));
        tape.Play(Air, "C4", at: 0, held: ChatSeconds, volume: 0.03f);
        tape.AddRoom(1.2f);
        return tape.Finish(loudness: -23);
    });

    public static SoundClip Machine() => new(HumSeconds, () =>
    {
        var tape = new Tape(HumSeconds, isLoop: true);
        tape.Play(Motor, "G2", at: 0, held: HumSeconds, volume: 0.5f);
        tape.Play(Sizzle, "C4", at: 0, held: HumSeconds, volume: 0.06f, side: 0.3f);
        return tape.Finish(loudness: -25);
    });

    /// <summary>Sentences of a few syllables that sink towards their end, with time to chew in between.</summary>
    static void Chat(Tape tape, int pitch, Random talk)
    {
        // Drawn once per voice, so that a guest stays in one place; each glass draws its own.
        float side = Side(talk);
        float at = talk.NextSingle() * 3;
        // Checked just before a sentence: one that begins near the end can run about 2 seconds
        // past it, which is why the tape is a loop.
        while (at < ChatSeconds)
        {
            for (int left = talk.Next(3, 10); left > 0; left--)
            {
                float held = talk.Next(2, 5) * 0.05f;
                // The whole-number division lowers the voice in steps: left = 9 adds 3, 8 to 6 add
                // 2, 5 to 3 add 1, and the last two add nothing. The random part varies this by -1
                // to 2.
                tape.Play(Vowels[talk.Next(Vowels.Length)], pitch + talk.Next(-1, 3) + (left / 3), at, held, 0.5f + (0.5f * talk.NextSingle()), side);
                // The gap is shorter than each vowel's Release, so syllables run into one another.
                at += held + 0.03f;
            }

            at += 0.7f + (talk.NextSingle() * 3);
        }
    }

    static float Side(Random talk) => (talk.NextSingle() * 1.6f) - 0.8f;
}
