/*
 * Logs an error in the constructor and a trace line in the test; just the error may be kept.
 */
namespace Hearth.Tests;

public sealed class TestWatchTests
{
    public TestWatchTests() => Log.Error("Logged before the test.");

    [Fact]
    public void The_watch_hears_errors_from_the_constructor_on_and_no_trace_lines()
    {
        Log.Trace("Harmless.");

        Assert.Equal(["Logged before the test."], ErrorLog.Take());
        Assert.Equal(1, Log.ErrorCount);
    }
}
