/*
 * Checks when a SoundSource counts as playing, with the frames of the game as its only clock and
 * no mixer. The clips from Silence have a length but throw when asked for samples, so nothing here
 * rests on sound data.
 */
namespace Hearth.Tests;

public class SoundSourceTests
{
    readonly SoundSource source;

    public SoundSourceTests() => source = new SceneObject("Radio").Add<SoundSource>();

    [Fact]
    public void Sounds_end_after_their_length_and_tunes_go_round_without_a_speaker()
    {
        source.PlayOneShot(Silence(0.5f));
        GameLoop.RunSeconds(0.4f);
        Assert.True(source.IsPlaying);
        GameLoop.RunSeconds(0.2f);
        Assert.False(source.IsPlaying);

        source.Clip = Silence(1);
        // At double pitch the clip of 1 second is over after 0.5.
        source.Pitch = 2;
        source.Play();
        GameLoop.RunSeconds(0.6f);
        Assert.False(source.IsPlaying);

        source.Loop = true;
        source.PlayDelayed(1);
        GameLoop.RunSeconds(10);
        Assert.True(source.IsPlaying);
        // Another clip ends the tune, although it was set to loop.
        source.Clip = Silence(2);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_source_that_is_switched_off_falls_silent()
    {
        source.Clip = Silence(5);
        source.Play();
        source.PlayOneShot(Silence(5));
        // The tune and the single sound each have a voice of their own.
        Assert.Equal(2, SoundVoice.Playing.Count);

        source.Object.Active = false;
        Assert.Empty(SoundVoice.Playing);
        // Playing on a source that is switched off has no effect and does not throw.
        source.Play();
        Assert.False(source.IsPlaying);
    }

    static SoundClip Silence(float seconds) => new(seconds, () => throw new InvalidOperationException("Nobody listens."));
}
