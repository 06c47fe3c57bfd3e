/*
 * Plays one piece of music at a time and short sounds over it, through two sources on an object
 * kept across scenes. Init comes first: it builds that object, and OnWake adds the sources. Until
 * then, playing and stopping do nothing.
 */
namespace Vantrel.Core.Audio;

/// <summary>Plays what belongs to no scene and outlives them all. The restaurants' sounds are the sound manager's.</summary>
public sealed class AudioManager : Component
{
    static AudioManager? _instance;

    SoundSource _bgm = null!;
    SoundSource _sfx = null!;

    public static void Init()
    {
        // A repeated call keeps the first object, so its music is not doubled.
        if (_instance.Exists())
            return;
        var listener = new SceneObject("AudioManager");
        listener.KeepAcrossScenes();
        _instance = listener.Add<AudioManager>();
    }

    public static void PlayBGM(string resourcePath, float volume = 1, bool loop = true)
    {
        if (_instance.OrNull()?._bgm is not { } source)
            return;
        (source.Clip, source.Volume, source.Loop) = (Assets.Get<SoundClip>(resourcePath), volume, loop);
        source.Play();
    }

    /// <summary>
    /// PlayOneShot lets sounds overlap, where PlayBGM replaces the clip of its source.
    /// </summary>
    public static void PlaySFX(string resourcePath, float volume = 1) =>
        _instance.OrNull()?._sfx.PlayOneShot(Assets.Get<SoundClip>(resourcePath), volume);

    public static void StopAudio_All()
    {
        _instance.OrNull()?._bgm.Stop();
        _instance.OrNull()?._sfx.Stop();
    }

    protected override void OnWake()
    {
        _bgm = Object.Add<SoundSource>();
        _sfx = Object.Add<SoundSource>();
    }
}
