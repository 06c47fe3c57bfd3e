using System.Diagnostics;

namespace Hearth.Desktop;

/// <summary>Keeps frames an even time apart.</summary>
sealed class FramePacer
{
    const double SleepSlack = 0.0015;    // seconds: sleeping may take that much longer than asked

    readonly Stopwatch watch = Stopwatch.StartNew();
    double lastFrame;

    /// <summary>Waits until the next frame is due, and tells how many seconds have passed since the last.</summary>
    /// <param name="isExact">Spins away the last moment, which is worth its power only while somebody looks.</param>
    internal float WaitForNext(int framesPerSecond, bool isExact)
    {
        double due = lastFrame + (1.0 / Math.Max(framesPerSecond, 1));
        double spare = due - watch.Elapsed.TotalSeconds - (isExact ? SleepSlack : 0);
        if (spare > 0)
            Thread.Sleep(TimeSpan.FromSeconds(spare));
        while (isExact && watch.Elapsed.TotalSeconds < due)
            Thread.SpinWait(50);

        double now = watch.Elapsed.TotalSeconds;
        var passed = (float)(now - lastFrame);
        lastFrame = now;
        return passed;
    }
}
