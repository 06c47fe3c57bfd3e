namespace Hearth;

/// <summary>A scene that is written down beforehand: what happens at which second, in groups that can be muted. Switched off, it stops.</summary>
public sealed class Timeline : Component
{
    readonly List<TrackGroup> groups = [];
    (float Seconds, Action Act)[] cues = [];
    int next;
    float passed;

    public IReadOnlyList<TrackGroup> Groups => groups;

    public bool IsPlaying => next < cues.Length;

    public TrackGroup AddGroup(string name)
    {
        groups.Add(new TrackGroup(name));
        return groups[^1];
    }

    /// <summary>Stops, and takes up the cues of the groups that are not muted now.</summary>
    public void Rebuild()
    {
        cues = [.. groups.Where(static group => !group.IsMuted).SelectMany(static group => group.Cues).OrderBy(static cue => cue.Seconds)];
        Stop();
    }

    public void Play() => (next, passed) = (0, 0);

    public void Stop() => next = cues.Length;

    protected override void OnFrame()
    {
        passed += Clock.Delta;
        while (IsPlaying && cues[next].Seconds <= passed)
            cues[next++].Act();
    }

    protected override void OnDisable() => Stop();
}
