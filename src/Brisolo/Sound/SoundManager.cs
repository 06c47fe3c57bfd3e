namespace Brisolo;

/// <summary>
/// Plays all that is heard in the game, as far as the player wants to hear it. Here are the short sounds; the music is
/// in SoundManager.Music.cs, what plays in other places in SoundManager.Places.cs.
/// </summary>
public sealed partial class SoundManager : Singleton<SoundManager>
{
    const float ShortestGap = 0.02f; // seconds: coins that land at once would only be one loud coin

    static readonly SoundId[] Fanfares = [SoundId.BuildComplete, SoundId.Upgrade, SoundId.Roulette2];

    SoundSource _fx = null!;
    double fxTimer = double.NegativeInfinity;

    /// <summary>Whether the player sees his restaurant, and so hears it: not from the map, nor from any other whole screen.</summary>
    public static bool IsRestaurantHeard => MyCamera.Instance is not { Camera.Enabled: false };

    /// <summary>Plays a sound at its own pitch.</summary>
    public void PlayFX(SoundId id) => PlayFX(_fx, id);

    /// <summary>Plays a sound higher or lower, for things that come one after the other: the pitch climbs with them.</summary>
    public void PlayFX(SoundId id, float pitch)
    {
        if (Clock.Now - fxTimer <= ShortestGap)
            return;
        fxTimer = Clock.Now;
        Play(_fx, id, pitch);
    }

    /// <summary>Plays a sound that comes from the restaurant.</summary>
    public void PlayRestaurantFX(SoundId id)
    {
        if (IsRestaurantHeard)
            PlayFX(id);
    }

    public void PlayRestaurantFX(SoundId id, float pitch)
    {
        if (IsRestaurantHeard)
            PlayFX(id, pitch);
    }

    /// <summary>Plays a sound where somebody stands.</summary>
    public void PlayFX(SoundSource source, SoundId id) => Play(source, id, pitch: 1);

    /// <summary>Plays a sound only into silence.</summary>
    public void PlaySoloFX(SoundId id)
    {
        if (!_fx.IsPlaying)
            PlayFX(id);
    }

    public void PlayFXWithTaptic(SoundId id, float pitch)
    {
        PlayFX(id, pitch);
        Taptic.Light();
    }

    public void PlayFXWithTaptic(SoundId id)
    {
        PlayFX(id);
        Taptic.Light();
    }

    protected override void OnWake()
    {
        Singletons.soundManager = this;
        _fx = Object.Add<SoundSource>();
        _bgm = AddMusic();
        _ambientBgm = AddMusic();
        _worldMapBgm = AddMusic();
    }

    /// <summary>A new one takes the place of the last: whoever buys three things in a second would hear three at once.</summary>
    static void StopFanfares(SoundSource source)
    {
        foreach (SoundId id in Fanfares)
            source.Stop(AudioStorage.Get(id));
    }

    SoundSource AddMusic() => Object.Add<SoundSource>(source => (source.Loop, source.Volume) = (true, 0));

    void Play(SoundSource source, SoundId id, float pitch)
    {
        if (!UserOptions.EnableSound)
            return;
        if (Fanfares.Contains(id))
            StopFanfares(source);
        source.Pitch = pitch * InTune;
        source.PlayOneShot(AudioStorage.Get(id));
    }
}
