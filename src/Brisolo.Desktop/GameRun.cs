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
        using var window = new GameWindow("Brisolo", arguments.Size.Width, arguments.Size.Height);
        window.IsScripted = lines != null;
        return Play(new ShownGame(window));
    }

    int Play(ShownGame? shown)
    {
        var commands = new ScriptCommands(meter, shown);
        ScriptPlayer? script = lines == null ? null : new ScriptPlayer(lines, OpenAnswers(), commands);

        Launcher.Start(arguments.Game);
        while (!GameLoop.IsQuitting && shown?.IsOpen != false && script?.Advance() != false)
        {
            float seconds = shown?.NextFrame() ?? Clock.FrameSeconds;
            // A script sees the same game on every machine, however fast that draws.
            meter.RunFrame(script == null ? seconds : Clock.FrameSeconds);
            shown?.Draw(meter);
        }

        if (!commands.WasKilled)
            GameLoop.Quit();
        return script?.HasFailed == true ? 1 : 0;
    }

    // Each answer leaves at once: whoever drives the game may wait for it before the next command.
    static StreamWriter OpenAnswers() =>
        new(Console.OpenStandardOutput(), new UTF8Encoding(encoderShouldEmitUTF8Identifier: false)) { AutoFlush = true, NewLine = "\n" };
}
