/*
 * Checks the ring gauge, which fills or empties over a time, then hides itself and calls back, or
 * is called off and runs back without a word. The tests set its fill going and read it after
 * running the loop.
 */
namespace Brisolo.Tests.Ui;

public class GaugeTests
{
    readonly ObjectGauge gauge;

    public GaugeTests()
    {
        GameLoop.Reset();
        var place = new SceneObject("Gauge");
        gauge = place.Add<ObjectGauge>(view => (view.gaugeObject, view.gauge) = (place, place.Add<Image>()));
    }

    [Theory]
    [InlineData(true, 0.25f, 1)]
    [InlineData(false, 0.75f, 0)]
    public void A_ring_fills_up_or_runs_out_and_tells_when_it_is_done(bool fill, float atFirst, float atEnd)
    {
        int done = 0;
        gauge.GaugeChange(duration: 1, startRate: 0.25f, fill, isAutoOff: true, doneCallback: () => done++);
        Assert.Equal(atFirst, gauge.gauge.Fill);

        GameLoop.RunSeconds(1.1f);
        Assert.Equal(atEnd, gauge.gauge.Fill);
        Assert.Equal(1, done);
        Assert.False(gauge.gaugeObject.Active);
    }

    [Fact]
    public void A_ring_that_is_called_off_goes_back_and_tells_nobody()
    {
        bool isDone = false;
        gauge.GaugeCancle(1, fill: true);
        // Read before a frame has run: calling off a ring that was not running must not make its
        // fill jump.
        Assert.Equal(1, gauge.gauge.Fill);

        gauge.GaugeChange(duration: 1, startRate: 0, fill: true, doneCallback: () => isDone = true);
        GameLoop.RunSeconds(0.5f);
        // Called off half way, the ring has 0.2 seconds to return to its start at 0; the second
        // that follows also outlasts the old run.
        gauge.GaugeCancle(0.2f, fill: true);
        GameLoop.RunSeconds(1);

        Assert.Equal(0, gauge.gauge.Fill);
        Assert.False(isDone);
    }
}
