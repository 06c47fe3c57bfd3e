namespace Vantrel.Core.Audio;

/// <summary>The handle of something that was played. Once it has ended, it has no say over its source any more.</summary>
public readonly struct AudioPlayInfo(SoundSource source, float delay = 0)
{
    readonly SoundClip? _clip = source.Clip;
    readonly double _finishAt = source.Loop ? double.MaxValue : Clock.UnscaledNow + delay + (source.Clip!.Seconds / source.Pitch);

    /// <summary>Null when nothing was played.</summary>
    public SoundSource? Source { get; } = source;

    public bool IsPlaying => Source is { IsPlaying: true } && Source.Clip == _clip && Clock.UnscaledNow <= _finishAt;

    public void Stop()
    {
        if (IsPlaying)
            Source!.Clip = null;
    }
}
