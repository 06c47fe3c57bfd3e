namespace Brisolo.Scripting;

/// <summary>
/// How long frames took. A game may stay open for weeks without anybody asking: whenever its room is full, it keeps only
/// every second time, of the past as of what comes.
/// </summary>
public sealed class FrameTimes
{
    const int Room = 1 << 16;       // 18 minutes of frames

    readonly List<double> kept = [];
    long framesPerKept = 1;

    /// <summary>All frames, also those whose time was not kept.</summary>
    public long Count { get; private set; }

    public void Add(double milliseconds)
    {
        if (Count++ % framesPerKept != 0)
            return;
        if (kept.Count == Room)
            ThinOut();
        kept.Add(milliseconds);
    }

    /// <summary>The milliseconds that this share of the frames stays below.</summary>
    public double Below(double share) =>
        kept.Count == 0 ? 0 : Math.Round(kept.Order().ElementAt((int)(share * (kept.Count - 1))), 4);

    public void Clear()
    {
        kept.Clear();
        (Count, framesPerKept) = (0, 1);
    }

    void ThinOut()
    {
        framesPerKept *= 2;
        for (int i = 0; i < Room / 2; i++)
            kept[i] = kept[2 * i];
        kept.RemoveRange(Room / 2, Room / 2);
    }
}
