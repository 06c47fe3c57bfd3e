/*
 * Follows a sound from its SoundSource through SoundVoice.Playing into the samples that the Mixer
 * writes. Hear lets the mixer follow the voices of the moment and mixes one stretch. The clips
 * from Ramp rise steadily, so the height of a sample tells which moment of the clip is heard.
 */
namespace Hearth.Tests;

public class MixerTests
{
    readonly Mixer mixer = new();
    readonly SoundSource source = new SceneObject("Radio").Add<SoundSource>(static radio => radio.Loop = true);

    [Fact]
    public void What_sounds_in_the_scene_reaches_the_speaker_until_it_is_paused()
    {
        source.PlayOneShot(Ramp(seconds: 4));
        // After 0.1 of 4 seconds the ramp has got to 0.025.
        Assert.InRange(Hear(0.1f)[^1], 0.02f, 0.03f);

        SoundSource.AreAllPaused = true;
        // A sound may still fade out in this stretch; only the next has to be silent.
        Hear(0.1f);
        Assert.All(Hear(0.1f), static sample => Assert.Equal(0, sample));
        // This is static and would silence later tests.
        SoundSource.AreAllPaused = false;
    }

    [Fact]
    public void A_tune_goes_on_where_it_was_left_and_swells_so_that_nobody_hears_a_click()
    {
        source.Clip = Ramp(seconds: 4);
        source.Play(from: 3);
        float[] heard = Hear(0.1f);
        // At 3 of 4 seconds the ramp itself stands at 0.75, so a start near 0 shows the swelling.
        Assert.InRange(heard[0], 0, 0.01f);
        Assert.InRange(heard[^1], 0.7f, 0.8f);

        GameLoop.RunSeconds(0.5f);
        // Only the frames move the position; the 0.1 seconds mixed above are not in it.
        Assert.Equal(3.5, source.Position, 0.02);
    }

    /// <summary>A clip whose samples tell how far it has got, from 0 to 1.</summary>
    static SoundClip Ramp(float seconds)
    {
        var clip = new SoundClip(seconds, () => [.. Enumerable.Range(0, (int)(seconds * Mixer.Rate)).Select(i => i / (seconds * Mixer.Rate))], channels: 1);
        _ = clip.Samples;
        return clip;
    }

    float[] Hear(float seconds)
    {
        // Left and right take turns, so each moment needs two floats.
        var samples = new float[2 * (int)(seconds * Mixer.Rate)];
        mixer.Follow(SoundVoice.Playing);
        mixer.Mix(samples);
        return samples;
    }
}
