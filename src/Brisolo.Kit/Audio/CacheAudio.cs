namespace Vantrel.Core.Audio;

/// <summary>The clips that were asked for, by path. When there are too many, those that were played least go; never one that sounds.</summary>
public sealed class CacheAudio(int autoClearCondition, int autoClearTargetCount, Func<SoundClip, bool> isSounding)
{
    const int LeastLimit = 16;
    const int LeastTarget = 8;

    readonly Dictionary<string, (SoundClip Clip, int Priority)> _dict = [];

    public IReadOnlyCollection<string> Paths => _dict.Keys;

    /// <param name="preload">Renders the clip now, so that playing it later does not have to.</param>
    public bool Cache(string path, bool preload)
    {
        if (Assets.Find<SoundClip>(path) is not { } clip)
        {
            Log.Warning($"[CacheAudio - OnPreloadAudio] Clip({path}) is null !");
            return false;
        }

        if (preload)
            _ = clip.Samples;
        if (!_dict.ContainsKey(path) && _dict.Count >= Math.Max(autoClearCondition, LeastLimit) - 1)
            Trim(Math.Max(autoClearTargetCount, LeastTarget) - 1);
        _dict.TryAdd(path, (clip, 0));
        return true;
    }

    /// <summary>The clip, counted as played once more.</summary>
    public SoundClip? Use(string path)
    {
        if (Cache(path, preload: false))
            return (_dict[path] = _dict[path] with { Priority = _dict[path].Priority + 1 }).Clip;
        Log.Warning($"[CacheAudio - GetClipInfo] Clip({path}) is null !");
        return null;
    }

    public void Trim(int target)
    {
        string[] dropped = [.. _dict.Where(entry => !isSounding(entry.Value.Clip)).OrderBy(static entry => entry.Value.Priority)
            .Take(_dict.Count - target).Select(static entry => entry.Key)];
        Array.ForEach(dropped, path => _dict.Remove(path));
    }
}
