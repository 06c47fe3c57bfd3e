namespace Vantrel.UI.Util;

/// <summary>A picture that is a grid of frames, which a particle goes through while it ages. The first lies at the top left.</summary>
public sealed record TextureSheet(int Across, int Down)
{
    /// <summary>Only this row is played; without it, all of them.</summary>
    public int? Row { get; init; }

    /// <summary>How far through the frames it is at each share of its life. Beyond 1 they begin again.</summary>
    public Curve FrameOverTime { get; init; } = new(new CurveKey(0, 0, 1, 1), new CurveKey(1, 1, 1, 1));

    public float StartFrame { get; init; }

    /// <summary>In shares of the picture, from its top left.</summary>
    public Rect FrameAt(float age)
    {
        float share = FrameOverTime.At(age) + StartFrame;
        share -= MathF.Floor(share);
        int total = Across * Down;
        int frame = (Row is { } row ? (int)(share * Across) + (row * Across) : (int)(share * total)) % total;
        (int line, int column) = Math.DivRem(frame, Across);
        return new Rect((float)column / Across, (float)line / Down, 1f / Across, 1f / Down);
    }
}
