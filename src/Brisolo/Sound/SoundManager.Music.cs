namespace Brisolo;

/// <summary>The music of the restaurant that the player is in.</summary>
public sealed partial class SoundManager
{
    const float MusicVolume = 0.4f;
    const float TuneFade = 0.5f;        // seconds

    readonly Dictionary<SoundClip, double> leftAt = [];     // seconds into the tunes of this restaurant

    SoundSource _bgm = null!;
    (SoundClip? Clip, bool Plays) nextTune;

    public bool BGMIsPlaying => _bgm.IsPlaying;

    Action BeginNext => field ??= () => Begin(nextTune.Clip, nextTune.Plays);

    /// <summary>The pitch that brings short sounds into the key of the tune that plays.</summary>
    float InTune => MathF.Pow(2, ((_worldMapBgm.IsPlaying ? _worldMapBgm : _bgm).Clip?.Shift ?? 0) / 12f);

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

    /// <summary>The next time, music begins anew.</summary>
    public void StopBGM()
    {
        leftAt.Clear();
        _bgm.FadeOut(TuneFade);
    }

    /// <summary>The player has switched the sound on or off.</summary>
    public void FollowOption()
    {
        _ambientBgm.Mute = _worldMapBgm.Mute = !UserOptions.EnableSound;
        if (UserOptions.EnableSound)
            PlayBGM();
        else
            StopBGM();
    }

    /// <summary>Each zone's tune goes on where the player left it: he walks to and fro all the time.</summary>
    void Begin(SoundClip? clip, bool play)
    {
        if (_bgm is { IsPlaying: true, Clip: { } left })
            leftAt[left] = _bgm.Position;
        _bgm.Clip = clip;
        if (play && clip != null)
            _bgm.Play(leftAt.GetValueOrDefault(clip));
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
