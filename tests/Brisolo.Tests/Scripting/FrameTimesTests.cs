/*
 * Feeds FrameTimes 25 hours of frames and checks its memory and its quantiles.
 */
using Brisolo.Scripting;

namespace Brisolo.Tests.Scripting;

public sealed class FrameTimesTests
{
    [Fact]
    public void A_day_of_frames_takes_two_megabytes_at_most_and_all_of_its_hours_count()
    {
        const int FramesInHour = 3600 * Clock.FramesPerSecond;
        var times = new FrameTimes();
        long bytesBefore = GC.GetAllocatedBytesForCurrentThread();

        for (int frame = 0; frame < 25 * FramesInHour; frame++)
            times.Add(frame / FramesInHour);

        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - bytesBefore, 0, 2 << 20);
        // The hours 0 to 24 are equally full, so the middle falls into hour 12 and 0.99 × 25 =
        // 24.75 into hour 24.
        Assert.Equal((25 * FramesInHour, 0, 12, 24), ((int)times.Count, times.Below(0.01), times.Below(0.5), times.Below(0.99)));
    }
}
