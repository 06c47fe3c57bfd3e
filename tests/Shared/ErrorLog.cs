namespace Hearth.Tests;

/// <summary>
/// The errors that were logged since the test began. A test asks for an error by taking it from here;
/// whatever is left at its end fails it (see <see cref="TestWatch"/>).
/// </summary>
static class ErrorLog
{
    static readonly List<string> Lines = [];

    /// <summary>All errors so far, for a test that wants to look at each of them.</summary>
    public static List<string> Take()
    {
        List<string> taken = [.. Lines];
        Lines.Clear();
        return taken;
    }

    /// <summary>Takes the errors so far that contain a text, and fails when there is none.</summary>
    public static void Expect(string text) => Assert.True(
        Lines.RemoveAll(line => line.Contains(text, StringComparison.Ordinal)) > 0,
        $"No error says \"{text}\". The log has: {string.Join('\n', Lines)}");

    internal static void Note(LogLevel level, string line)
    {
        if (level == LogLevel.Error)
            Lines.Add(line);
    }
}
