namespace Hearth;

/// <summary>Cues of a <see cref="Timeline"/> that are played or muted together.</summary>
public sealed class TrackGroup(string name)
{
    public string Name => name;

    /// <summary>Counts from the next <see cref="Timeline.Rebuild"/>.</summary>
    public bool IsMuted { get; set; }

    internal List<(float Seconds, Action Act)> Cues { get; } = [];

    public TrackGroup At(float seconds, Action act)
    {
        Cues.Add((seconds, act));
        return this;
    }
}
