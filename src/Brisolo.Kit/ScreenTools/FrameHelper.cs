namespace Vantrel.Util;

/// <summary>Measures the frame rate for developers, and writes it on the screen. It does nothing before <see cref="Init"/>.</summary>
public static partial class FrameHelper
{
    const float MinAfterClear = 300;

    static Meter? meter;

    /// <summary>The average has moved by a frame a second, or more, since it was last told.</summary>
    static event Action<float>? FrameChanged;

    public static float FPS { get; private set; }

    public static float MinFPS { get; private set; } = float.MaxValue;

    public static float MaxFPS { get; private set; }

    public static float AvgFPS { get; private set; }

    public static float OldAvgFPS { get; private set; }

    /// <summary>Enough frames were seen for an average.</summary>
    public static bool ValidAvgFPS { get; private set; }

    /// <summary>Once it runs, the average can be switched off and on, but keeps its number of frames.</summary>
    public static void Init(bool useAvg, int avgCount)
    {
        if (!meter.Exists())
        {
            (FPS, MinFPS, MaxFPS, AvgFPS, OldAvgFPS, ValidAvgFPS) = (0, float.MaxValue, 0, 0, 0, false);
            meter = new SceneObject("[FrameHelper]").Add<Meter>(made => made.Samples = new float[useAvg ? Math.Max(avgCount, 0) : 0]);
            meter.Object.KeepAcrossScenes();
        }

        meter.IsAveraging = useAvg && avgCount > 0 && meter.Samples.Length > 0;
    }

    public static void Clear() => (FPS, MinFPS, MaxFPS) = (0, MinAfterClear, 0);

    public static void AddOnChangeFrameListener(Action<float> listener) => FrameChanged += listener;

    public static void RemoveOnChangeFrameListener(Action<float> listener) => FrameChanged -= listener;

    public static void RemoveallOnChangeFrameListeners() => FrameChanged = null;
}
