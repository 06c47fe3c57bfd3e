/*
 * Checks the measuring of loudness and the rules of harmony against known results. Tone makes the
 * samples for the loudness test, with left and right taking turns. The chord and key tests need no
 * sound: they compare notes and shifts with small tables.
 */
namespace Hearth.Tests;

public class SynthTests
{
    /// <summary>The standard's own check: a tone of 997 Hz on one side at full volume measures 3.01 less than 0.</summary>
    [Fact]
    public void Loudness_is_that_of_the_standard_and_pauses_do_not_count()
    {
        float[] tone = Tone(hertz: 997, seconds: 2);
        Assert.Equal(-3.01f, Loudness.Of(tone), 0.02f);
        // The pause lasts 3 seconds, as two floats make one moment. Counted in, it would leave
        // tone in 4 of 7 seconds and lower the result by about 2.4. The wider tolerance is for the
        // edges of the pause.
        Assert.Equal(-3.01f, Loudness.Of([.. tone, .. new float[6 * Instrument.Rate], .. tone]), 0.5f);
        Assert.Equal(-3.01f, Loudness.OfLoudestMoment([.. new float[Instrument.Rate], .. tone]), 0.02f);
        // A low tone of the same height counts for less than the one at 997 Hz.
        Assert.InRange(Loudness.Of(Tone(hertz: 50, seconds: 2)), -10, -5);
        Assert.Equal(float.NegativeInfinity, Loudness.Of(new float[Instrument.Rate]));
    }

    /// <summary>
    /// Bbmaj7 could lie as A3 Bb3 D4 F4, but its two lowest notes would be a half tone apart, so it
    /// starts at Bb3. Fm9 goes without its F.
    /// </summary>
    [Theory]
    [InlineData("Bbmaj7", "Bb3 D4 F4 A4")]
    [InlineData("Abmaj7", "Ab3 C4 Eb4 G4")]
    [InlineData("Fm9", "Ab3 C4 Eb4 G4")]
    [InlineData("C7", "G3 Bb3 C4 E4")]
    public void A_hand_takes_a_chord_without_a_half_tone_at_its_bottom(string name, string notes) =>
        Assert.Equal(notes.Split(' ').Select(static note => Pitch.Of(note)), new Chord(name).Hand);

    /// <summary>
    /// The shift is the way from F to the key of the chords within the given limits: D is 3 below,
    /// while 9 above would be out of range.
    /// </summary>
    [Theory]
    [InlineData("F | Bb | C7 | F", 0)]
    [InlineData("D | G | A7 | D", -3)]
    [InlineData("G | C | D7 | G", 2)]
    [InlineData("Eb | Ab | Bb7 | Eb", -2)]
    public void Notes_in_F_move_into_the_key_of_a_tune(string chords, int halfTones) =>
        Assert.Equal(halfTones, new Score(100, chords).ShiftFor("F4 A4 C5 D5", lowest: -3, highest: 2));

    /// <summary>On the left only.</summary>
    static float[] Tone(float hertz, float seconds)
    {
        var samples = new float[2 * (int)(seconds * Instrument.Rate)];
        // Steps over the right side, which stays 0. Taking the phase modulo 1 keeps the argument
        // of Sin small and so exact.
        for (int i = 0; i < samples.Length; i += 2)
            samples[i] = MathF.Sin(MathF.Tau * ((hertz * (i / 2) / Instrument.Rate) % 1));
        return samples;
    }
}
