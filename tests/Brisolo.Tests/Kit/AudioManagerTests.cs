using Vantrel.Core.Audio;

namespace Brisolo.Tests;

public sealed class AudioManagerTests
{
    const float ClipSeconds = 0.5f;

    [Fact]
    public void Effects_wait_for_a_free_source_and_are_stopped_by_their_key()
    {
        AudioManager.Init(sfxPoolingCount: 2);
        AudioPlayInfo bell = AudioManager.PlaySFX(Clip(0));
        AudioPlayInfo fan = AudioManager.PlaySFX(Clip(1), loop: true, key: "kitchen");
        // Both sources are taken, by the bell and by the fan that loops, so the third effect gets
        // none.
        Assert.Null(AudioManager.PlaySFX(Clip(2)).Source);

        GameLoop.RunSeconds(ClipSeconds + 0.1f);
        AudioPlayInfo again = AudioManager.PlaySFX(Clip(0));
        // The bell has ended and its source now plays another sound. Stopping through the old info
        // must leave that one alone.
        bell.Stop();
        Assert.Equal((bell.Source, true, true), (again.Source, again.IsPlaying, fan.IsPlaying));

        AudioManager.StopAudio_TargetKey("kitchen");
        Assert.Equal((true, false), (again.IsPlaying, fan.IsPlaying));
    }

    [Fact]
    public void A_sound_with_a_place_gets_softer_as_the_listener_walks_away()
    {
        var cook = new SceneObject("Cook");
        AudioManager.SetListener_AutoPositioning(cook);
        SoundSource grill = AudioManager.PlaySFX(Clip(0), volume: 0.8f, option: new PlayOption3D(default)).Source!;
        cook.Position = new Vector3(4, 0, 0);
        GameLoop.RunFrame();
        // Loudness falls with distance: 0.8 / 4 = 0.2.
        Assert.Equal(0.2f, grill.Volume, 0.001f);
    }

    /// <summary>
    /// The expected pan is 1 - spread / 180 for a sound on the right, with the spread held to 360:
    /// 0 gives 1, 180 gives 0, and 999 gives -1.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(180, 0)]
    [InlineData(999, -1)]
    public void A_sound_comes_from_its_side_and_is_higher_for_whoever_runs_towards_it(int spread, float pan)
    {
        var cook = new SceneObject("Cook");
        AudioManager.SetListener_AutoPositioning(cook);
        SoundSource horn = AudioManager.PlaySFX(Clip(0), option: new PlayOption3D(new Vector3(9, 0, 0), Spread: spread)).Source!;
        // One frame at 34.3 units a second, a tenth of the speed of sound (343 m/s), so the pitch
        // rises to 1.1. In the next frame the cook stands still and it is 1 again.
        cook.Position = new Vector3(34.3f * Clock.FrameSeconds, 0, 0);
        GameLoop.RunFrame();
        Assert.Equal(pan, horn.Pan, 0.001f);
        Assert.Equal(1.1f, horn.Pitch, 0.001f);

        GameLoop.RunFrame();
        Assert.Equal(1, horn.Pitch);
    }

    [Fact]
    public void A_mixer_turns_the_effects_down_and_leaves_the_music()
    {
        AudioManager.PlayBGM(Clip(0));
        AudioManager.PlaySFX(Clip(1));
        AudioManager.SetSfxMixer(new SoundGroup(new SoundGroup { Volume = 0.5f }) { Volume = 0.5f });

        // A group inside a group multiplies: 0.5 * 0.5 = 0.25. The music keeps its 1.
        Assert.Equal([1, 0.25f], SoundVoice.Playing.Select(static voice => voice.Volume));
    }

    [Fact]
    public void A_list_of_music_skips_what_is_missing_and_ends_with_its_last_piece()
    {
        SoundSource music = AudioManager.PlayBGMList([Clip(0), "Nothing", Clip(1)], loop: false).Source!;
        GameLoop.RunSeconds(ClipSeconds + 0.1f);
        Assert.Same(Assets.Get<SoundClip>("Test/1"), music.Clip);
        GameLoop.RunSeconds(ClipSeconds);
        Assert.False(AudioManager.IsPlayingBGM);
    }

    [Fact]
    public void A_full_cache_keeps_what_sounds_and_what_was_played_most()
    {
        // Test/0 counts as sounding, Test/1 was played once, and Test/63 came last; these three
        // must be among the 32 that are left of 64.
        var cache = new CacheAudio(64, 32, static clip => clip == Assets.Get<SoundClip>("Test/0"));
        cache.Use(Clip(1));
        for (int number = 0; number < 64; number++)
            cache.Cache(Clip(number), preload: false);

        Assert.Equal(32, cache.Paths.Count);
        Assert.Subset(cache.Paths.ToHashSet(), new HashSet<string> { "Test/0", "Test/1", "Test/63" });
    }

    /// <summary>
    /// Defines a clip the first time its number is asked for, so that later calls lead to the same
    /// asset, which the comparisons by identity need.
    /// </summary>
    static string Clip(int number)
    {
        string path = $"Test/{number}";
        if (!Assets.Has<SoundClip>(path))
            Assets.Define(path, static () => new SoundClip(ClipSeconds, static () => []));
        return path;
    }
}
