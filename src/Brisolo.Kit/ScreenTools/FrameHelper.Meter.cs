using System.Globalization;

namespace Vantrel.Util;

public static partial class FrameHelper
{
    /// <summary>Takes the time of each frame by the real clock, which no slow frame can stretch.</summary>
    sealed class Meter : Component
    {
        readonly IPrinterHandler line = ScreenLogPrinter.Instance.GetPrinterHandler("FPS");
        double lastFrame = Clock.RealNow;
        int next;

        internal float[] Samples { get; set; } = [];

        internal bool IsAveraging { get; set; }

        protected override void OnFrame()
        {
            if (Clock.RealNow <= lastFrame)
                return;
            FPS = (float)(1 / (Clock.RealNow - lastFrame));
            lastFrame = Clock.RealNow;
            (MinFPS, MaxFPS) = (Math.Min(MinFPS, FPS), Math.Max(MaxFPS, FPS));
            if (IsAveraging)
                Average();
            (string name, float rate) = IsAveraging ? ("AVG", AvgFPS) : ("FPS", FPS);
            line.Log = string.Create(CultureInfo.InvariantCulture, $"MIN: {MinFPS:0.#},  MAX: {MaxFPS:0.#},  {name}: {rate:0.#}");
        }

        void Average()
        {
            AvgFPS += (FPS - Samples[next]) / Samples.Length;
            Samples[next] = FPS;
            next = (next + 1) % Samples.Length;
            if (next == 0 && !ValidAvgFPS)
            {
                // The frames of a start are no measure: lowest and highest begin anew.
                Clear();
                (ValidAvgFPS, OldAvgFPS) = (true, AvgFPS);
            }

            if (!ValidAvgFPS || Math.Abs(AvgFPS - OldAvgFPS) < 1)
                return;
            OldAvgFPS = AvgFPS;
            FrameChanged?.Invoke(AvgFPS);
        }
    }
}
