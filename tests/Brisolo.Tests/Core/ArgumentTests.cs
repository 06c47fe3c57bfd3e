/*
 * Runs Brisolo.Desktop.dll through dotnet as a process of its own and compares the start of its
 * answer and its exit status, with help expected on standard output and errors on standard error.
 */
using System.Diagnostics;

namespace Brisolo.Tests.Core;

/// <summary>What the real program says about its arguments, before there is any game.</summary>
public class ArgumentTests
{
    [Theory]
    [InlineData(0, "usage: ./play", "--help")]
    [InlineData(2, "--data needs a folder for the saves after it.", "--headless", "--data", "")]
    [InlineData(2, "--data needs a folder for the saves after it.", "--data", "--headless")]
    [InlineData(2, "Unknown argument \"play\".", "play")]
    public void Whoever_asks_gets_help_and_whoever_errs_reads_why(int status, string answer, params string[] arguments)
    {
        using Process game = Process.Start(new ProcessStartInfo("dotnet", [Path.Join(AppContext.BaseDirectory, "Brisolo.Desktop.dll"), .. arguments])
        {
            RedirectStandardOutput = status == 0,
            RedirectStandardError = status != 0,
        })!;

        // Just the stream that the status picks is redirected and can be read. It is read to its
        // end before WaitForExit, because a process that fills the pipe would wait for a reader.
        Assert.StartsWith(answer, (status == 0 ? game.StandardOutput : game.StandardError).ReadToEnd());
        game.WaitForExit();
        Assert.Equal(status, game.ExitCode);
    }
}
