using System.Runtime;
using System.Runtime.CompilerServices;
using System.Text;
using Brisolo.Scripting;
using Hearth;
using Hearth.Desktop;

namespace Brisolo.Desktop;

/// <summary>One run of the game, from its start to its end, with a window or without.</summary>
sealed class GameRun(Arguments arguments, TextReader? lines)
{
    readonly FrameMeter meter = new();

    /// <summary>Gives the program's exit status.</summary>
    public int Play() => arguments.IsHeadless ? Play(null) : PlayInWindow();

    // On its own, so that a game without a window never touches the drawing libraries.
    [MethodImpl(MethodImplOptions.NoInlining)]
    int PlayInWindow()
    {
        // .NET notes what a start has to compile. The next start does that on other cores, while the window opens.
        ProfileOptimization.SetProfileRoot(arguments.Game.DataFolder);
        ProfileOptimization.StartProfile("Start.profile");

        // A script sees the same picture on every screen.
        using var window = new GameWindow("Brisolo", arguments.Size ?? (lines == null ? null : (720, 1280)));
        window.IsScripted = lines != null;
        // A script does not wait for sounds to end.
        using Speaker? speaker = window.IsScripted ? null : new Speaker();
        return Play(new ShownGame(window, speaker));
    }

    int Play(ShownGame? shown)
    {
        var commands = new ScriptCommands(meter, shown);
        using var signals = new LeaveSignals();
        ScriptPlayer? script = lines == null ? null : new ScriptPlayer(signals.Interrupting(lines), OpenAnswers(), commands);

        Launcher.Start(arguments.Game);
        while (!signals.HasCome && !GameLoop.IsQuitting && shown?.IsOpen != false && script?.Advance() != false)
        {
            float seconds = shown?.NextFrame() ?? WaitForFrame(isHurried: script != null);
            // A script sees the same game on every machine, however fast that draws.
            meter.RunFrame(script == null ? seconds : Clock.FrameSeconds);
            if (shown is { IsPictureDue: true })
                shown.Draw(meter);
        }

        if (!commands.WasKilled)
            GameLoop.Quit();
        return script?.HasFailed == true ? 1 : 0;
    }

    static float WaitForFrame(bool isHurried)
    {
        if (!isHurried)
            Thread.Sleep(TimeSpan.FromSeconds(Clock.FrameSeconds));
        return Clock.FrameSeconds;
    }

    // Each answer leaves at once: whoever drives the game may wait for it before the next command.
    static StreamWriter OpenAnswers() =>
        new(Console.OpenStandardOutput(), new UTF8Encoding(encoderShouldEmitUTF8Identifier: false)) { AutoFlush = true, NewLine = "\n" };
}
