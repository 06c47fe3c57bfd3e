/*
 * Checks that logging an exception gives a single entry, which begins with the given text and the
 * message and also names the type and the inner exception.
 */
namespace Hearth.Tests;

public class LogTests
{
    [Fact]
    public void An_exception_is_logged_with_its_type_and_its_cause()
    {
        Log.Error("The menu: ", new InvalidOperationException("no price", new FormatException("no number")));

        string line = Assert.Single(ErrorLog.Take());
        Assert.StartsWith("The menu: no price\n", line, StringComparison.Ordinal);
        Assert.Contains(nameof(InvalidOperationException), line, StringComparison.Ordinal);
        Assert.Contains("FormatException: no number", line, StringComparison.Ordinal);
    }
}
