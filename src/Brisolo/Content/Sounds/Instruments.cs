/*
 * Holds the shared presets that the scores and ShortSounds play, in three kinds: Tone,
 * PluckedString and Brush. Ambience and ShortSounds add a few private instruments of their own.
 * Each preset is one static object, so tuning it changes every piece that uses it.
 */
namespace Brisolo.Content;

/// <summary>The band of the house. Everything that is heard in the game is played on these.</summary>
static class Instruments
{
    // Wood and metal.
    public static readonly Tone Marimba = new() { Brightness = 0.11f, Ratio = 4, BrightnessFade = 0.03f, Fade = 0.22f, Release = 0.12f };
    /// <summary>
    /// Heard in DressingRoom, Lounge, SleighRide and two short sounds, so its long Fade has to suit
    /// both slow tunes and quick chords.
    /// </summary>
    public static readonly Tone Vibraphone = new() { Brightness = 0.07f, Ratio = 4, BrightnessFade = 0.25f, Fade = 0.8f, Release = 0.25f };
    public static readonly Tone Glockenspiel = new() { Brightness = 0.14f, Ratio = 3.5f, BrightnessFade = 0.12f, Fade = 0.45f, Release = 0.4f };
    public static readonly Tone Coin = new() { Brightness = 0.16f, Ratio = 2.76f, BrightnessFade = 0.08f, Fade = 0.16f, Release = 0.16f };

    // Keys and air.
    public static readonly Tone ElectricPiano = new() { Brightness = 0.16f, Ratio = 1, BrightnessFade = 0.5f, Fade = 1.1f, Release = 0.12f };
    /// <summary>
    /// Like the Clarinet it sets no Fade, unlike the struck and plucked instruments, whose notes
    /// die away while held.
    /// </summary>
    public static readonly Tone Whistle =
        new() { Brightness = 0.02f, Ratio = 2, Attack = 0.05f, Release = 0.06f, Vibrato = 0.25f, Slide = -0.7f, SlideFade = 0.04f };
    public static readonly Tone Clarinet = new() { Brightness = 0.17f, Ratio = 2, Attack = 0.04f, Release = 0.05f, Vibrato = 0.12f };

    // Strings.
    public static readonly PluckedString Ukulele = new() { Softness = 0.75f, Dullness = 0.5f, Fade = 0.5f, Release = 0.08f };
    public static readonly PluckedString Guitar = new() { Softness = 0.8f, Dullness = 0.35f, Fade = 1.2f, Release = 0.1f };
    /// <summary>
    /// Carries the bass line of all five scores; a change here shifts the balance of each.
    /// </summary>
    public static readonly PluckedString DoubleBass = new() { Softness = 0.97f, Dullness = 0.6f, Attack = 0.008f, Fade = 0.9f, Release = 0.08f };

    // Drums.
    public static readonly Tone Wood = new() { Brightness = 0.2f, Ratio = 1.7f, BrightnessFade = 0.01f, Fade = 0.018f, Attack = 0.001f };
    /// <summary>
    /// Slide is positive here and negative for the Whistle, so the two glide into their notes from
    /// opposite sides.
    /// </summary>
    public static readonly Tone BassDrum = new() { Slide = 24, SlideFade = 0.02f, Fade = 0.08f };
    public static readonly Brush Snare = new() { Hertz = 2600, Width = 1.4f, Attack = 0.004f, Fade = 0.05f };
    /// <summary>
    /// Its Attack is fifteen times that of the Snare, so a stroke swells in rather than hits.
    /// </summary>
    public static readonly Brush Sweep = new() { Hertz = 4200, Width = 1.2f, Attack = 0.06f, Fade = 0.07f };
    public static readonly Brush Shaker = new() { Hertz = 7000, Width = 0.8f, Attack = 0.012f, Fade = 0.025f };
    public static readonly Brush FingerSnap = new() { Hertz = 2100, Width = 0.35f, Attack = 0.001f, Fade = 0.018f };
}
