namespace Brisolo;

/// <summary>The music of the restaurant that the player is in.</summary>
public sealed partial class SoundManager
{
    const float MusicVolume = 0.4f;
    const float TuneFade = 0.5f;        // seconds

    SoundSource _bgm = null!;
    (SoundClip? Clip, bool Plays) nextTune;

    public bool BGMIsPlaying => _bgm.IsPlaying;

    Action BeginNext => field ??= () => Begin(nextTune.Clip, nextTune.Plays);

    static bool MayPlayMusic => UserOptions.EnableSound && gameManager.isEnablePlayBGM;

    static bool IsOnEvent => gameManager.IsEventStage();

    /// <summary>Takes up the music of the place where the player is.</summary>
    public void PlayBGM()
    {
        if (!MayPlayMusic)
            return;
        _bgm.Clip = TuneOf(gameManager.CurStage.Player.Zone);
        if (!_bgm.IsPlaying)
            _bgm.Play();
        _bgm.FadeTo(MusicVolume, TuneFade);
        LeavePlaces();
    }

    /// <summary>Begins a tune at once.</summary>
    public void PlayBGM(SoundClip? clip)
    {
        if (!MayPlayMusic)
            return;
        _bgm.Clip = clip;
        _bgm.Play();
        _bgm.FadeTo(MusicVolume, TuneFade);
        LeavePlaces();
    }

    /// <summary>Fades from one tune to another, or into silence when it is not to play.</summary>
    public void BGMChange(SoundClip? clip, bool play)
    {
        if (!MayPlayMusic)
            return;
        if (_bgm.Clip != clip || Tweens.IsPlaying(_bgm))
        {
            nextTune = (clip, play);
            _bgm.FadeTo(0, TuneFade).OnDone(BeginNext);
        }

        LeavePlaces();
    }

    /// <summary>Changes to the music of a zone of this restaurant.</summary>
    public void ZoneBGMChange(Zone zone, bool play) => BGMChange(TuneOf(zone), play || IsOnEvent);

    public void StopBGM() => _bgm.FadeOut(TuneFade);

    /// <summary>The player has switched the sound on or off.</summary>
    public void FollowOption()
    {
        _ambientBgm.Mute = _worldMapBgm.Mute = !UserOptions.EnableSound;
        if (UserOptions.EnableSound)
            PlayBGM();
        else
            StopBGM();
    }

    void Begin(SoundClip? clip, bool play)
    {
        _bgm.Clip = clip;
        if (play)
            _bgm.Play();
        else
            _bgm.Stop();
        _bgm.FadeTo(MusicVolume, TuneFade);
    }

    static SoundClip? TuneOf(Zone zone)
    {
        bool isExpand = zone == Zone.Zone_2;
        SoundClip? own = AudioStorage.GetStageBGM(gameManager.StageId, isExpand);
        if (IsOnEvent)
            return own ?? AudioStorage.Get(EventBGMId.Hawaii);
        if (SeasonManager.IsChristmas && SeasonManager.SEASON_BGM_ACTIVE
            && AudioStorage.GetChristmasBGM(gameManager.StageId, isExpand) is { } christmas)
            return christmas;

        // Later purses have no tunes: they play those of the first.
        int purse = gameManager.CurMoneyIndex is var index and < (int)MainBGMId.Total ? index : 0;
        return own ?? (isExpand ? AudioStorage.Get((ExpandBGMId)purse) : AudioStorage.Get((MainBGMId)purse));
    }
}
