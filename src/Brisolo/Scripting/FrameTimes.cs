namespace Brisolo.Scripting;

/// <summary>
/// How long frames took. A game may stay open for weeks without anybody asking: whenever its room is full, it keeps only
/// every second time, of the past as of what comes.
/// </summary>
public sealed class FrameTimes
{
    const int Room = 1 << 16;       // 18 minutes of frames

    readonly double[] kept = new double[Room];
    int keptCount;
    long framesPerKept = 1;

    /// <summary>All frames, also those whose time was not kept.</summary>
    public long Count { get; private set; }

    public void Add(double milliseconds)
    {
        if (Count++ % framesPerKept != 0)
            return;
        if (keptCount == Room)
            ThinOut();
        kept[keptCount++] = milliseconds;
    }

    /// <summary>The milliseconds that this share of the frames stays below.</summary>
    public double Below(double share) =>
        keptCount == 0 ? 0 : Math.Round(kept.Take(keptCount).Order().ElementAt((int)(share * (keptCount - 1))), 4);

    public void Clear() => (Count, keptCount, framesPerKept) = (0, 0, 1);

    void ThinOut()
    {
        (keptCount, framesPerKept) = (Room / 2, 2 * framesPerKept);
        for (int i = 0; i < keptCount; i++)
            kept[i] = kept[2 * i];
    }
}
