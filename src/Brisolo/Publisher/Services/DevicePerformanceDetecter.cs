/*
 * StartDetect logs the stored flags and hands over to StartDetectPerformance, which calls back at
 * once if a result is stored and otherwise runs Detect. Detect builds the crowd, times a fixed
 * number of frames, removes the crowd and stores both flags. The callback comes last, so it can
 * already read IsLowQuality.
 */
namespace Rv;

/// <summary>
/// Finds out, once for an installation, whether the machine draws too slowly for full quality. The game never calls the
/// renderer, so it puts a crowd of tiny balls before the camera and sees how long the frames take.
/// </summary>
public sealed class DevicePerformanceDetecter : SingletonComponent<DevicePerformanceDetecter>
{
    const string DetectedKey = "DevicePerformanceChecker.IsDetected";
    const string LowQualityKey = "DevicePerformanceChecker.IsLowQuality";
    const int MeasuredFrames = 11;
    /// <summary>
    /// 4000 draws at 120 a millisecond take about 33 ms, which is the longest frame that still
    /// passes.
    /// </summary>
    const int DrawsPerFrame = 4000;         // at the least score that is 30 frames a second
    const float LeastScore = 120;           // draws a millisecond
    const float BallRadius = 0.0001f;
    const float BeforeCamera = 5;           // metres

    public static bool IsDetected => Preferences.GetInt(DetectedKey) == 1;

    public static bool IsLowQuality => Preferences.GetInt(LowQualityKey) == 1;

    public static void StartDetect(Action? onDetected)
    {
        GetIsDetected();
        GetIsLowQuality();
        inst.StartDetectPerformance(onDetected);
    }

    public static bool GetIsDetected() => Told("Performance IsDetected = ", IsDetected);

    public static bool GetIsLowQuality() => Told("Performance IsLowQuality = ", IsLowQuality);

    public static void SetIsDetected() => Preferences.SetBool(DetectedKey, Told("Performance SetIsDetected ", true));

    public static void SetIsLowQuality(bool isLow) => Preferences.SetBool(LowQualityKey, Told("Performance SetIsLowQuality ", isLow));

    public void StartDetectPerformance(Action? onDetected)
    {
        if (IsDetected)
            onDetected?.Invoke();
        else
            StartRoutine(Detect(onDetected));
    }

    /// <summary>
    /// Logs the flag and returns it unchanged, so that it can wrap a value on its way to or from
    /// the preferences.
    /// </summary>
    static bool Told(string line, bool flag)
    {
        Log.Info(line + flag);
        return flag;
    }

    async Steps Detect(Action? onDetected)
    {
        Log.Info("Performance\u00A0test\u00A0begin----------------");
        SceneObject crowd = BuildCrowd();
        // The clock starts a frame after the crowd is built, which keeps the building itself out
        // of the measured time.
        await Wait.NextFrame;
        double begin = Clock.RealNow;
        for (int frame = 0; frame < MeasuredFrames; frame++)
            await Wait.NextFrame;

        // The average time of one frame. If 11 frames take 0.55 s, that is 50 ms each and a score
        // of 4000 / 50 = 80, which is below 120 and counts as low quality.
        double milliseconds = 1000 * (Clock.RealNow - begin) / MeasuredFrames;
        double score = DrawsPerFrame / milliseconds;
        Log.Info($"Performance test draw mesh time(MS): {milliseconds:0}, draw times: {DrawsPerFrame}, score: {score:0.#}".Replace(' ', '\u00A0'));
        crowd.Destroy();
        SetIsDetected();
        SetIsLowQuality(score < LeastScore);
        onDetected?.Invoke();
    }

    /// <summary>
    /// Without a camera the crowd stays where it was created. The balls are its children and share
    /// one mesh, but each has its own ModelView.
    /// </summary>
    SceneObject BuildCrowd()
    {
        var crowd = new SceneObject("Crowd", Object);
        if (Scenes.FindAll<Camera>() is [var camera, ..])
            crowd.Position = camera.Object.Position + (camera.Object.Forward * BeforeCamera);
        var ball = new Mesh(static () => new Shape().Ball(default, BallRadius).Build());
        for (int i = 0; i < DrawsPerFrame; i++)
            new SceneObject("Ball", crowd).Add<ModelView>().Mesh = ball;
        return crowd;
    }
}
