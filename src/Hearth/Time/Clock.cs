namespace Hearth;

/// <summary>
/// The game's clocks. Game time stands still while <see cref="Scale"/> is 0 and never jumps after a long frame;
/// unscaled time runs on; real time is what a wall clock says, or frame time in a game without a window.
/// </summary>
public static class Clock
{
    const float LongestFrame = 0.1f;     // seconds of game time that one frame may pass
    const float SmoothingWeight = 0.2f;  // how much of the newest frame goes into the smoothed frame time

    public const int FramesPerSecond = 60;
    public const float FrameSeconds = 1f / FramesPerSecond;

    static float smoothUnscaled;

    /// <summary>Game seconds since the start.</summary>
    public static double Now { get; private set; }

    /// <summary>Game seconds of this frame.</summary>
    public static float Delta { get; private set; }

    /// <summary>Game seconds of this frame, evened out over the last ones: for movement that must not stutter.</summary>
    public static float SmoothDelta { get; private set; }

    public static double UnscaledNow { get; private set; }

    public static float UnscaledDelta { get; private set; }

    public static double RealNow { get; private set; }

    public static float Scale { get; set; } = 1;

    public static long Frame { get; private set; }

    public static int TargetFrameRate { get; set; } = FramesPerSecond;

    internal static void Advance(float realSeconds)
    {
        Frame++;
        RealNow += realSeconds;
        UnscaledDelta = Math.Min(realSeconds, LongestFrame);
        UnscaledNow += UnscaledDelta;
        Delta = UnscaledDelta * Scale;
        Now += Delta;
        smoothUnscaled += Frame == 1 ? UnscaledDelta : (UnscaledDelta - smoothUnscaled) * SmoothingWeight;
        SmoothDelta = smoothUnscaled * Scale;
    }

    internal static void Reset()
    {
        Now = UnscaledNow = RealNow = 0;
        Delta = SmoothDelta = UnscaledDelta = smoothUnscaled = 0;
        Scale = 1;
        Frame = 0;
        TargetFrameRate = FramesPerSecond;
    }
}
