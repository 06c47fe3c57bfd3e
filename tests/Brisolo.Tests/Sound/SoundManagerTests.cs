/*
 * Checks which music, ambience and effects sound in a restaurant, and how loud and how high, by
 * looking at the voices in SoundVoice.Playing. The constructor opens a restaurant for each test
 * and lets a second pass, so the music of the first zone already plays when a test begins. A test
 * then changes an option, the place of the cook or the open screen, waits for the volumes to
 * follow and asks Hears, which takes a voice as heard above a volume of 0.1.
 */
using Brisolo.Tests.WorldMap;
using static Brisolo.Tests.Sound.Ears;

namespace Brisolo.Tests.Sound;

public class SoundManagerTests
{
    public SoundManagerTests()
    {
        Restaurant.Open();
        GameLoop.RunSeconds(1);
    }

    static SoundManager Sound => Singletons.soundManager;

    [Fact]
    public void Music_plays_in_an_open_restaurant_as_long_as_the_player_likes_it()
    {
        Assert.True(Hears(BGMId.USA));

        UserOptions.EnableSound = false;
        GameLoop.RunSeconds(0.6f);
        // An effect is asked for while the sound is off, so that the check covers effects as well
        // as music.
        Sound.PlayFX(SoundId.GetMoney);
        // Stricter than Hears: a voice may still be in the list, but its volume must be zero.
        Assert.DoesNotContain(SoundVoice.Playing, voice => voice.Volume > 0);

        UserOptions.EnableSound = true;
        GameLoop.RunSeconds(0.6f);
        Assert.True(Hears(BGMId.USA));
    }

    [Fact]
    public void The_speaker_gets_the_music_and_the_effects_in_balance()
    {
        Sound.PlayFX(SoundId.GetMoney);
        // Single also demands that the clip plays in exactly one voice.
        SoundVoice music = SoundVoice.Playing.Single(static voice => voice.Clip == AudioStorage.Get(BGMId.USA));
        SoundVoice coins = SoundVoice.Playing.Single(static voice => voice.Clip == AudioStorage.Get(SoundId.GetMoney));

        Assert.InRange(LoudnessOf(music), -30, -18);
        Assert.InRange(LoudnessOf(coins), -30, -18);

        static float LoudnessOf(SoundVoice voice)
        {
            // The samples are asked for before the mixer runs; their value is not needed here.
            _ = voice.Clip.Samples;
            var speaker = new Mixer();
            var samples = new float[2 * Mixer.Rate];
            // The mixer follows this voice alone, so the other sounds of the restaurant do not
            // count towards its loudness.
            speaker.Follow([voice]);
            speaker.Mix(samples);
            return Loudness.OfLoudestMoment(samples);
        }
    }

    [Fact]
    public void Every_zone_has_its_music_once_guests_are_served_there_and_it_goes_on_where_he_left_it()
    {
        GameLoop.RunSeconds(10);
        WalkTo(new Vector3(25, 0, 7));
        // The second zone has no music of its own before its counter stands, and that of the first
        // must not carry over.
        Assert.False(Hears(BGMId.USA));
        CounterNode slot = Singletons.gameManager.ZoneNodes[1].OfType<CounterNode>().First();
        // An object counts as active only if those above it are too, so the whole chain up to the
        // root is switched on before the counter is built.
        for (SceneObject? place = slot.Object; place != null; place = place.Parent)
            place.Active = true;
        slot.Build();
        GameLoop.RunSeconds(0.6f);
        Assert.True(Hears(BGMId.USA_Expand));

        WalkTo(new Vector3(5, 0, 7));
        Assert.True(Hears(BGMId.USA));
        // The tune had played for about 11 seconds when he left, one in the constructor and ten
        // here. Begun afresh on his return it would stand near 1.2, outside the range.
        Assert.InRange(SoundVoice.Playing.Single(static voice => voice.Clip == AudioStorage.Get(BGMId.USA)).Position, 11, 14);
    }

    [Fact]
    public void Guests_are_heard_wherever_the_player_is_as_soon_as_there_is_a_table()
    {
        // The test writes into this array to change the tables per zone: first none here and two
        // in the next hall, later one here. Guests must be heard just where the count is above
        // zero.
        int[] tables = Singletons.gameManager.CurInstanceData!.zoneActiveTableCount;
        Assert.True(HearsGuests);
        (tables[0], tables[1]) = (0, 2);
        GameLoop.RunSeconds(1.2f);
        Assert.False(HearsGuests);

        WalkTo(new Vector3(25, 0, 7));
        Assert.True(HearsGuests);
        WalkTo(new Vector3(5, 0, 7));
        Assert.False(HearsGuests);

        tables[0] = 1;
        GameLoop.RunSeconds(1.2f);
        Assert.True(HearsGuests);
    }

    [Fact]
    public void The_restaurant_waits_unheard_while_the_player_looks_at_the_map_or_into_the_wardrobe()
    {
        Sound.PlayWorldMapBGM();
        GameLoop.RunSeconds(1.1f);
        Assert.True(Hears(BGMId.WorldMap));
        Assert.False(Hears(BGMId.USA));

        // The map's waltz is in G, two half-tones above the short sounds.
        Sound.PlayFX(SoundId.Upgrade);
        // Two half-tones are a factor of 2^(2/12), about 1.122. The voice begun last stands at the
        // end of the list.
        Assert.Equal(MathF.Pow(2, 2 / 12f), SoundVoice.Playing[^1].Pitch, 0.001f);

        Sound.StopWorldMapBGM();
        GameLoop.RunSeconds(1.1f);
        Assert.False(Hears(BGMId.WorldMap));
        Assert.True(Hears(BGMId.USA));

        // Without the transition the wardrobe is open at once, so the wait covers the change of
        // music alone.
        Singletons.uiManager.SkinShopOpenNoTransition(isForceOpen: true);
        GameLoop.RunSeconds(1.1f);
        Assert.Equal((true, false), (Hears(BGMId.SkinRoom), Hears(BGMId.USA)));

        Singletons.uiManager.Windows.PressClose();
        GameLoop.RunSeconds(1.1f);
        Assert.Equal((false, true), (Hears(BGMId.SkinRoom), Hears(BGMId.USA)));
    }

    [Fact]
    public void A_grill_hums_while_it_cooks_but_not_as_far_as_the_map()
    {
        SoundClip hum = Assets.Get<SoundClip>("Sound/MachineHum")!;
        // The hum must have been heard first, or its absence on the map would prove nothing.
        Restaurant.RunUntil(() => Hears(hum));
        WorldMapTests.OpenMap();
        Assert.False(Hears(hum));
    }

    [Fact]
    public void Of_many_coins_at_once_one_is_heard()
    {
        int before = SoundVoice.Playing.Count;
        // Ten calls within one frame, with pitches from 1 to 1.9, may add a single voice.
        for (int i = 0; i < 10; i++)
            Sound.PlayFX(SoundId.GaugeMoneyFill, 1 + (i / 10f));
        Assert.Equal(before + 1, SoundVoice.Playing.Count);

        GameLoop.RunSeconds(0.04f);
        Sound.PlayFX(SoundId.GaugeMoneyFill, 2);
        // The pitches tell which calls got through: 1 is the first of the ten, 2 the one after the
        // pause of 0.04 seconds.
        Assert.Equal([1, 2], SoundVoice.Playing.Skip(before).Select(voice => voice.Pitch));
    }

    [Fact]
    public void Of_things_that_go_over_one_by_one_each_sounds_higher()
    {
        // In a run of four each knock is a quarter higher than the one before: 1, 1.25, 1.5, 1.75.
        var run = new ItemRun(4);
        foreach (float pitch in new[] { 1, 1.25f, 1.5f, 1.75f })
        {
            run.Knock();
            Assert.Equal(pitch, SoundVoice.Playing[^1].Pitch);
            // The run names its own pace, and waiting that long keeps the knocks apart so that
            // each gets its voice.
            GameLoop.RunSeconds(run.Seconds);
        }
    }

    [Fact]
    public void Of_many_fanfares_the_last_is_heard()
    {
        int before = SoundVoice.Playing.Count;
        foreach (SoundId fanfare in new[] { SoundId.BuildComplete, SoundId.Upgrade, SoundId.Upgrade })
            Sound.PlayFX(fanfare);
        // One voice is left from three calls. A later fanfare takes the place of an earlier one,
        // even when both are the same sound.
        Assert.Equal([AudioStorage.Get(SoundId.Upgrade)], SoundVoice.Playing.Skip(before).Select(static voice => voice.Clip));
    }

    [Fact]
    public void A_solo_waits_for_silence()
    {
        Sound.PlayFX(SoundId.Upgrade);
        Sound.PlaySoloFX(SoundId.Trash);
        Assert.False(Hears(AudioStorage.Get(SoundId.Trash)));

        // Silence means that the manager's own source has stopped; other voices, such as the
        // music, may go on. The solo is then asked for again.
        Restaurant.RunUntil(static () => !Sound.Object.Get<SoundSource>()!.IsPlaying, seconds: 10);
        Sound.PlaySoloFX(SoundId.Trash);
        Assert.True(Hears(AudioStorage.Get(SoundId.Trash)));
    }

    /// <summary>
    /// The values are the lengths of the shakes. The 0.02 that goes with the effect depends on the
    /// option, while the 0.04 of Vibrate comes either way.
    /// </summary>
    [Theory]
    [InlineData(true, new[] { 0.02f, 0.04f })]
    [InlineData(false, new[] { 0.04f })]
    public void The_player_can_switch_off_the_light_touches_only(bool wantsThem, float[] seconds)
    {
        var shakes = new List<float>();
        (UserOptions.EnableHaptic, Taptic.Shake) = (wantsThem, shakes.Add);
        Sound.PlayFXWithTaptic(SoundId.Upgrade);
        Taptic.Vibrate();
        // The hook is static, so it is taken out before the assertion, which could otherwise leave
        // it behind for other tests.
        Taptic.Shake = null;

        Assert.Equal(seconds, shakes);
    }

    static void WalkTo(Vector3 place)
    {
        // The agent is switched off so that it cannot steer him away from the place set by hand,
        // and it stays off for the rest of the test.
        Restaurant.Cook.ThisAgent.Enabled = false;
        Restaurant.Cook.Object.Position = place;
        GameLoop.RunSeconds(1.2f);
    }
}
