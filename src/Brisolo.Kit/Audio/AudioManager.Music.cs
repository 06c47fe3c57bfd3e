/*
 * Plays music through the single source _bgm, either one clip or a list that a routine works
 * through. Both ways begin with StopBGMList, so a new request replaces whatever sounded, even when
 * its own clip turns out to be missing. Start then records each piece like an effect.
 */
namespace Vantrel.Core.Audio;

/// <summary>One piece of music at a time, or a list of them.</summary>
public sealed partial class AudioManager
{
    public static bool IsMuteBGM
    {
        get => Preferences.GetBool(nameof(IsMuteBGM));
        set => Preferences.SetBool(nameof(IsMuteBGM), Instance._bgm.Mute = value);
    }

    public static bool IsPlayingBGM => Instance._bgm.IsPlaying;

    public static AudioPlayInfo PlayBGM(string resourcePath, float volume = 1, float pitch = 1, bool loop = true, float delay = 0) =>
        PlayBGM(Instance._cachedAudio.Use(resourcePath), volume, pitch, loop, delay);

    /// <summary>Always from its beginning.</summary>
    public static AudioPlayInfo PlayBGM(SoundClip? clip, float volume = 1, float pitch = 1, bool loop = true, float delay = 0)
    {
        StopBGMList();
        return clip == null ? default : Instance.Start(Instance._bgm, clip, volume, pitch, loop, delay);
    }

    /// <summary>Pieces that don't exist are left out.</summary>
    public static AudioPlayInfo PlayBGMList(IEnumerable<string> resourcePaths, float volume = 1, float pitch = 1, bool loop = true)
    {
        StopBGMList();
        SoundClip[] clips = [.. resourcePaths.Where(static path => !string.IsNullOrEmpty(path)).Select(Instance._cachedAudio.Use).OfType<SoundClip>()];
        if (clips.Length == 0)
            return default;
        Instance.StartRoutine(Instance.PlayInTurn(clips, volume, pitch, loop), nameof(PlayInTurn));
        // The handle notes the clip that the source has now. Once the next piece takes over, it
        // reports nothing playing and its Stop does nothing; StopBGMList ends the whole list.
        return new AudioPlayInfo(Instance._bgm);
    }

    public static void StopBGMList()
    {
        // Stopping the source alone would not do: the routine would take the silence for the end
        // of a piece and start the next.
        Instance.StopRoutine(nameof(PlayInTurn));
        Instance._bgm.Stop();
    }

    async Steps PlayInTurn(SoundClip[] clips, float volume, float pitch, bool loop)
    {
        // With three clips, a played of 4 gives 4 % 3 = 1, the second clip again.
        for (int played = 0; loop || played < clips.Length; played++)
        {
            Start(_bgm, clips[played % clips.Length], volume, pitch, loop: false, delay: 0);
            // Waits at least one frame per piece, so a looping list can't spin within a single
            // frame when a piece doesn't sound.
            do
                await Wait.NextFrame;
            while (_bgm.IsPlaying);
        }
    }
}
