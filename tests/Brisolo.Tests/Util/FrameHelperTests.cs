/*
 * Tests the frame rate average, its listeners and the printed line by running frames of chosen
 * lengths. FrameHelper is static, so Dispose removes the listeners after each test.
 */
using Vantrel.Util;

namespace Brisolo.Tests.Util;

public sealed class FrameHelperTests : IDisposable
{
    static string Line => ScreenLogPrinter.Instance.GetPrinterHandler("FPS").Log;

    public void Dispose() => FrameHelper.RemoveallOnChangeFrameListeners();

    [Fact]
    public void The_average_is_told_once_there_are_enough_frames_and_only_when_it_moves()
    {
        List<float> told = [];
        FrameHelper.AddOnChangeFrameListener(average => told.Add(MathF.Round(average)));
        FrameHelper.Init(useAvg: true, avgCount: 4);

        // Four frames fill the window without a call. The next 50 pushes out the 10 and tells 50,
        // two more change nothing, and 30 gives (50 * 3 + 30) / 4 = 45. The early 10 never counts
        // as the minimum.
        RunAt(10, 50, 50, 50);
        Assert.Equal((true, 0), (FrameHelper.ValidAvgFPS, told.Count));

        RunAt(50, 50, 50, 30);
        Assert.Equal([50, 45], told);
        Assert.Equal("MIN: 30,  MAX: 50,  AVG: 45", Line);

        FrameHelper.Init(useAvg: false, avgCount: 0);
        RunAt(25);
        // The maximum of 50 survives the second Init.
        Assert.Equal("MIN: 25,  MAX: 50,  FPS: 25", Line);
    }

    static void RunAt(params int[] rates) => Array.ForEach(rates, static rate => GameLoop.RunFrame(1f / rate));
}
