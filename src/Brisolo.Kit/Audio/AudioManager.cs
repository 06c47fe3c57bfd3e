/*
 * Keeps one lasting object with the listener, a pool of sources for effects, a source for music
 * and a cache of clips; the first use of Instance creates it. A path becomes a clip through the
 * cache, GetSource finds a free source for an effect, and Start sets it going and records it in
 * _playList. OnLateFrame drops the records that have ended and adapts the others to the listener.
 * The cache asks the same list, through IsSounding, which clips it must keep.
 */
namespace Vantrel.Core.Audio;

/// <summary>
/// Plays what belongs to no scene and outlives them all: effects here, music in AudioManager.Music.cs. Whatever can't be
/// played gives an empty <see cref="AudioPlayInfo"/>. The restaurants' sounds are the sound manager's.
/// </summary>
public sealed partial class AudioManager : Component
{
    /// <summary>
    /// The key of whatever is played without one, so that Key is never null when
    /// StopAudio_TargetKey compares it.
    /// </summary>
    static readonly object SharedKey = typeof(AudioManager);
    static AudioManager? _instance;

    readonly List<SoundSource> _sfxPool = [];
    readonly List<Play> _playList = [];
    SoundSource _bgm = null!;
    CacheAudio _cachedAudio = null!;
    SceneObject? followed;
    /// <summary>
    /// At -1 the first search begins with source 0.
    /// </summary>
    int _lastPlayedIndex = -1;

    public static bool IsMuteSFX
    {
        get => Preferences.GetBool(nameof(IsMuteSFX));
        set
        {
            Preferences.SetBool(nameof(IsMuteSFX), value);
            Instance._sfxPool.ForEach(source => source.Mute = value);
        }
    }

    static AudioManager Instance
    {
        get
        {
            Init();
            return _instance!;
        }
    }

    /// <summary>
    /// The numbers count only for the call that creates the instance. Any earlier use of Instance
    /// has already created it with the defaults, and then this does nothing.
    /// </summary>
    public static void Init(int sfxPoolingCount = 64, int autoClearCondition = 64, int autoClearTargetCount = 32)
    {
        if (_instance.Exists())
            return;
        var listener = new SceneObject(nameof(AudioManager));
        listener.KeepAcrossScenes();
        _instance = listener.Add<AudioManager>();
        _instance._cachedAudio = new CacheAudio(autoClearCondition, autoClearTargetCount, _instance.IsSounding);
        _instance._bgm = AddSource("BGM", IsMuteBGM);
        _instance._sfxPool.AddRange(Enumerable.Range(0, sfxPoolingCount).Select(index => AddSource($"SFX_{index:00}", IsMuteSFX)));

        SoundSource AddSource(string name, bool isMute) => new SceneObject(name, listener).Add<SoundSource>(source => source.Mute = isMute);
    }

    public static bool CacheAudio(string resourcePath, bool preloadData = false) => Instance._cachedAudio.Cache(resourcePath, preloadData);

    public static void ClearAudio_BasedOnPriority(int targetRemaingCount) => Instance._cachedAudio.Trim(targetRemaingCount);

    public static void ClearAudio_All()
    {
        // Trim spares clips that sound, even with a target of 0. Stop takes the clip from its
        // source, so IsSounding no longer protects it.
        StopAudio_All();
        Instance._cachedAudio.Trim(0);
    }

    public static AudioPlayInfo PlaySFX(
        string resourcePath, float volume = 1, float pitch = 1, bool loop = false, float delay = 0, PlayOption3D option = default, object? key = null) =>
        PlaySFX(Instance._cachedAudio.Use(resourcePath), volume, pitch, loop, delay, option, key);

    /// <param name="key">Anything by which it can be stopped together with others.</param>
    public static AudioPlayInfo PlaySFX(
        SoundClip? clip, float volume = 1, float pitch = 1, bool loop = false, float delay = 0, PlayOption3D option = default, object? key = null) =>
        clip != null && Instance.GetSource() is { } source ? Instance.Start(source, clip, volume, pitch, loop, delay, option, key) : default;

    /// <summary>
    /// Stop leaves _playList alone, so the list can be walked here; OnLateFrame removes the ended
    /// records later.
    /// </summary>
    public static void StopAudio_All() => Instance._playList.ForEach(static play => play.Info.Stop());

    public static void StopAudio_TargetKey(object? key) =>
        Instance._playList.FindAll(play => play.Key.Equals(key)).ForEach(static play => play.Info.Stop());

    public static void StopAudio_PlayInfo(AudioPlayInfo info) => info.Stop();

    public static void SetListener_Position(Vector3 position) => Instance.Object.Position = position;

    /// <summary>The listener goes where the target goes, as long as that exists.</summary>
    public static void SetListener_AutoPositioning(SceneObject? target)
    {
        // Null, or a target that goes away later, leaves the listener where it was last.
        Instance.followed = target;
        if (target.Exists())
            SetListener_Position(target.Position);
        else
            Log.Warning("[AudioManager - CoroutineListener_AutoPositioning] Target is null !");
    }

    /// <summary>Puts all effects under one fader, those that sound already too.</summary>
    public static void SetSfxMixer(SoundGroup? group)
    {
        // Asks _instance rather than Instance, so that setting a fader doesn't create the player.
        // Music keeps its own group.
        if (_instance.Exists())
            _instance._sfxPool.ForEach(source => source.Group = group);
        else
            Log.Warning("[AudioManager - SetSfxMixer] _instance is null !");
    }

    protected override void OnLateFrame()
    {
        Vector3 before = Object.Position;
        if (followed.Exists())
            Object.Position = followed.Position;
        // Moving 2 units in 0.5 seconds gives 4 per second. A frame that took no time counts as
        // standing still, which avoids a division by zero.
        Vector3 velocity = Clock.UnscaledDelta > 0 ? (Object.Position - before) / Clock.UnscaledDelta : default;
        // Must come before the loop: an ended record may have no clip on its source any more, and
        // its option must not be applied again.
        _playList.RemoveAll(static play => !play.Info.IsPlaying);
        foreach (Play play in _playList)
            play.Option.ApplyOption(play.Info.Source!, play.Volume, play.Pitch, Object, velocity);
    }

    bool IsSounding(SoundClip clip) => _playList.Exists(play => play.Info.IsPlaying && play.Info.Source!.Clip == clip);

    /// <summary>The sources take turns.</summary>
    SoundSource? GetSource()
    {
        // Starts after the source used last and tries that one at the very end. With 64 sources
        // and 62 used last, the order is 63, 0, 1 and so on up to 62.
        for (int step = 1; step <= _sfxPool.Count; step++)
        {
            int index = (_lastPlayedIndex + step) % _sfxPool.Count;
            if (!_sfxPool[index].IsPlaying)
                return _sfxPool[_lastPlayedIndex = index];
        }

        Log.Warning("[AudioManager - GetSource] Need more SFX's Source !");
        return null;
    }

    AudioPlayInfo Start(
        SoundSource source, SoundClip clip, float volume, float pitch, bool loop, float delay, PlayOption3D option = default, object? key = null)
    {
        // A source has one record at most. An older one with the same clip would look as if it
        // still played, and OnLateFrame would apply its option as well.
        _playList.RemoveAll(play => play.Info.Source == source);
        (source.Clip, source.Loop) = (clip, loop);
        option.ApplyOption(source, volume, pitch, Object, velocity: default);
        source.PlayDelayed(delay);
        // The handle is made only now because it reads clip, loop and pitch from the source to
        // work out the end: 3 seconds of sound at pitch 1.5 after a delay of 1 end 1 + 3 / 1.5 = 3
        // seconds from now.
        _playList.Add(new Play(key ?? SharedKey, new AudioPlayInfo(source, delay), volume, pitch, option));
        return _playList[^1].Info;
    }

    /// <summary>
    /// Volume and pitch stay as the caller asked for them, so each frame's ApplyOption starts from
    /// the same values.
    /// </summary>
    readonly record struct Play(object Key, AudioPlayInfo Info, float Volume, float Pitch, PlayOption3D Option);
}
