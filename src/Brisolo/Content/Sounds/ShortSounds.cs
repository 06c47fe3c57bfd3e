using static Brisolo.Content.Instruments;

namespace Brisolo.Content;

/// <summary>
/// The short sounds: soft, and rising wherever something good happens. All are written in F, and move into the key of the
/// tune that plays, so that whoever earns money plays along.
/// </summary>
static class ShortSounds
{
    /// <summary>What the ear takes with it from them.</summary>
    public const string Notes = "F4 A4 C5 D5";

    /// <summary>Half-tones within which they still sound like themselves.</summary>
    public const int LowestShift = -3;
    public const int HighestShift = 2;

    const float Loud = -18;     // LUFS
    const float Normal = -22;
    const float Soft = -28;     // for sounds that come many times a second

    static readonly Tone Pop = new() { Slide = -9, SlideFade = 0.014f, Fade = 0.035f, Attack = 0.002f };
    static readonly Tone Clink = new() { Brightness = 0.16f, Ratio = 2.76f, BrightnessFade = 0.03f, Fade = 0.05f, Release = 0.05f };
    static readonly Tone Horn = new() { Brightness = 0.34f, Ratio = 1, Attack = 0.012f, Release = 0.025f };
    static readonly Brush Paper = new() { Hertz = 3600, Width = 0.9f, Attack = 0.002f, Fade = 0.014f };
    static readonly Tone Lid = new() { Brightness = 0.3f, Ratio = 1.41f, BrightnessFade = 0.02f, Slide = 5, Fade = 0.05f };

    public static void Define()
    {
        // A warm chord, strummed upwards, with a sparkle on top: something new stands there.
        Define("BuildComplete", 1.9f, Loud, room: 0.5f, tape =>
        {
            Run(tape, Marimba, "F4 A4 C5 F5 A5 C6", at: 0, every: 0.05f, held: 0.5f);
            Run(tape, Vibraphone, "A5 C6 F6", at: 0.3f, every: 0.012f, held: 0.9f, volume: 0.7f);
            Run(tape, Glockenspiel, "C7 F7", at: 0.36f, every: 0.09f, held: 0.4f, volume: 0.25f);
        });

        // A handful of coins, each a little higher.
        Define("GetMoney", 1, Normal, room: 0.15f, tape =>
        {
            Run(tape, Coin, "A5 C6 D6 F6", at: 0, every: 0.055f, held: 0.05f, volume: 0.7f);
            Run(tape, Coin, "A6", at: 0.22f, every: 0, held: 0.3f);
        });

        // One thing lands on a stack. Whoever plays it raises the pitch with each of them.
        Define("GaugeFill", 0.2f, Soft, room: 0, tape => tape.Play(Pop, "D5", at: 0, held: 0.1f));
        Define("GaugeMoneyFill", 0.3f, Soft, room: 0, tape => tape.Play(Clink, "A5", at: 0, held: 0.02f));
        Define("ButtonPress", 0.2f, Soft, room: 0, tape => tape.Play(Pop, "G4", at: 0, held: 0.1f));

        // A small, polite car: two short calls.
        Define("CarHorns", 0.9f, Normal, room: 0.12f, tape =>
        {
            foreach (float at in new[] { 0, 0.22f })
                Run(tape, Horn, "F4 A4", at, every: 0, held: at == 0 ? 0.1f : 0.22f);
        });

        // Two quick trills.
        Define("PhoneRing", 1.4f, Normal, room: 0.15f, tape =>
        {
            foreach (float at in new[] { 0, 0.45f })
                Run(tape, Marimba, "A5 C6 A5 C6 A5 F6", at, every: 0.05f, held: 0.08f);
        });

        // Crumpled paper, then the lid.
        Define("Trash", 0.6f, Normal, room: 0.1f, tape =>
        {
            float at = 0;
            foreach (string fold in "C4 G4 E4 A3 D4 B4 F4 C5 E4 G3".Split(' '))
                tape.Play(Paper, fold, at += 0.01f + (0.0007f * (Pitch.Of(fold) % 24)), held: 0.01f, volume: Pitch.Of(fold) % 5 * 0.25f);
            tape.Play(Lid, "G3", at: 0.2f, held: 0.05f, volume: 1.1f);
        });

        Define("Upgrade", 1.8f, Loud, room: 0.4f, tape =>
        {
            Run(tape, Marimba, "A4 C5 F5 A5 C6 F6", at: 0, every: 0.06f, held: 0.2f);
            Run(tape, Glockenspiel, "F6 A6 C7", at: 0.36f, every: 0.02f, held: 0.5f, volume: 0.4f);
        });

        // The wheel's pin, and its stop.
        Define("Roulette1", 0.16f, Soft, room: 0, tape => tape.Play(Wood, "E6", at: 0, held: 0.02f));
        Define("Roulette2", 2.6f, Loud, room: 0.4f, tape =>
        {
            Run(tape, Marimba, "F5 F5 F5 A5 C6", at: 0, every: 0.09f, held: 0.1f);
            Run(tape, Vibraphone, "F5 A5 C6 F6", at: 0.45f, every: 0.015f, held: 0.8f);
        });
    }

    static void Define(string name, float seconds, float loudness, float room, Action<Tape> play) =>
        Assets.Define($"Sound/{name}", () => new SoundClip(seconds, () =>
        {
            var tape = new Tape(seconds);
            play(tape);
            if (room > 0)
                tape.AddRoom(room);
            return tape.Finish(loudness);
        }));

    static void Run(Tape tape, Instrument instrument, string notes, float at, float every, float held, float volume = 1)
    {
        foreach (string note in notes.Split(' '))
        {
            tape.Play(instrument, note, at, held, volume);
            at += every;
        }
    }
}
