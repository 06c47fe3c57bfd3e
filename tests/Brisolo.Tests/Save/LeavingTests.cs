/*
 * Starts the built game as a process of its own, feeds it a script through standard input and then
 * reads the saved money from the folder.
 */
using System.Diagnostics;
using Brisolo.Game.Util;

namespace Brisolo.Tests.Save;

/// <summary>The real program, which writes its last seconds when it ends.</summary>
public sealed class LeavingTests : IDisposable
{
    readonly SaveFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData("", "100000")]
    [InlineData("kill", "0")]
    public void Only_a_killed_program_loses_what_nothing_has_saved_yet(string ending, string money)
    {
        string program = Path.Join(AppContext.BaseDirectory, "Brisolo.Desktop.dll");
        string[] arguments = ["--headless", "--script", "-", "--data", folder.Path, "--seed", "1", "--date", "2026-01-31T12:00:00Z"];
        using Process game = Process.Start(new ProcessStartInfo("dotnet", [program, .. arguments])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        // Both outputs are drained in the background, or a full pipe could block the game until
        // the wait runs out.
        game.BeginOutputReadLine();
        game.BeginErrorReadLine();
        // With an empty ending the script runs out at the closed input and the program ends in
        // order, saving the money; after "kill" the file still has 0.
        game.StandardInput.Write($"until loading = false\nwait 1\ncheat PlayMoneyCheat\n{ending}");
        game.StandardInput.Close();
        Assert.True(game.WaitForExit(TimeSpan.FromMinutes(1)));

        Assert.Equal(money, (string?)FileIOUtil.LoadObject("StageMoneySave")?["Money_0"]);
    }
}
