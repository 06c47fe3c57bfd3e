/*
 * Keeps one source per clip path in soundDict, made at the first play and reused afterwards, so a
 * clip never overlaps itself. The public play methods all end in Play, which sets loop and volume
 * before it starts a silent source, and the stop methods end in StopSoundLoop. Music and sounds
 * differ only in which of the two volumes they follow.
 */
namespace Rv;

/// <summary>The publisher's own player of clips in "Sound/", a source for each. The game has <see cref="Brisolo.SoundManager"/>.</summary>
public sealed class SoundManager : SingletonComponent<SoundManager>
{
    const float SecondsUntilLoopStops = 0.2f;

    readonly Dictionary<string, SoundInfo> soundDict = [];
    float musicVolume = 1;
    float soundVolume = 1;
    /// <summary>
    /// Kept after StopBgm, so asking for the same path later starts it again through Play.
    /// </summary>
    string currBgm = "";

    /// <summary>One at a time; asking for the one that plays changes nothing.</summary>
    public void PlayBgm(string path)
    {
        if (currBgm != path)
            StopBgm();
        PlayMusic(currBgm = path);
    }

    public void StopBgm() => StopMusic(currBgm);

    public void PlayMusic(string path) => Play(path, loops: true, isMusic: true);

    public void StopMusic(string path) => StopSoundLoop(path);

    /// <summary>From its beginning.</summary>
    public void PlaySound(string path)
    {
        // Play leaves a running source alone, so only a stop beforehand makes the clip begin anew.
        StopSoundLoop(path);
        PlaySoundContinue(path);
    }

    public void PlaySoundContinue(string path) => Play(path, loops: false);

    public void PlaySoundLoop(string path) => Play(path, loops: true);

    /// <summary>Loops for as long as this is called again and again.</summary>
    public void PlaySoundLoopStop(string path)
    {
        SoundInfo sound = Play(path, loops: true);
        // The earlier countdown gives way to a new one: calls at 0 and 0.1 seconds let the loop
        // end at about 0.3, not at 0.2.
        sound.coDelayPause?.Stop();
        sound.coDelayPause = StartRoutine(StopSoon(sound.source));
    }

    public void StopSoundLoop(string path)
    {
        if (!soundDict.TryGetValue(path, out SoundInfo? sound))
            return;
        sound.source.Stop();
        // A countdown left waiting would cut off the clip if it were played again within that
        // time.
        sound.coDelayPause?.Stop();
    }

    public void SetMusic(bool isOn) => SetVolumes(isOn ? 1 : 0, soundVolume);

    public void SetSound(bool isOn) => SetVolumes(musicVolume, isOn ? 1 : 0);

    static async Steps StopSoon(SoundSource source)
    {
        await Wait.RealSeconds(SecondsUntilLoopStops);
        source.Stop();
    }

    SoundInfo Play(string path, bool loops, bool isMusic = false)
    {
        if (!soundDict.TryGetValue(path, out SoundInfo? sound))
            soundDict[path] = sound = new SoundInfo(AddSource(path));
        // Once played as music, a path follows the music volume from then on, even when PlaySound
        // asks for it later.
        sound.isMusic |= isMusic;
        (sound.source.Loop, sound.source.Volume) = (loops, VolumeOf(sound));
        if (!sound.source.IsPlaying)
            sound.source.Play();
        return sound;
    }

    SoundSource AddSource(string path) =>
        new SceneObject(path, Object).Add<SoundSource>(source => source.Clip = GameCtrl.LoadResource<SoundClip>("Sound/" + path));

    void SetVolumes(float music, float sounds)
    {
        (musicVolume, soundVolume) = (music, sounds);
        foreach (SoundInfo sound in soundDict.Values)
            sound.source.Volume = VolumeOf(sound);
    }

    float VolumeOf(SoundInfo sound) => sound.isMusic ? musicVolume : soundVolume;

    sealed record SoundInfo(SoundSource source)
    {
        internal bool isMusic { get; set; }

        internal Routine? coDelayPause { get; set; }
    }
}
