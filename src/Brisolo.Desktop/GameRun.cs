using System.Text;
using Brisolo.Scripting;
using Hearth;

namespace Brisolo.Desktop;

/// <summary>One run of the game, from its start to its end.</summary>
sealed class GameRun
{
    readonly Arguments arguments;
    readonly FrameMeter meter = new();
    readonly ScriptCommands commands;
    readonly ScriptPlayer? script;

    public GameRun(Arguments arguments, TextReader? lines)
    {
        this.arguments = arguments;
        commands = new ScriptCommands(meter, picture: null);
        if (lines != null)
            script = new ScriptPlayer(lines, OpenAnswers(), commands);
    }

    /// <summary>Gives the program's exit status.</summary>
    public int Play()
    {
        Launcher.Start(arguments.Game);
        while (!GameLoop.IsQuitting && script?.Advance() != false)
            meter.RunFrame(Clock.FrameSeconds);
        if (!commands.WasKilled)
            GameLoop.Quit();
        return script?.HasFailed == true ? 1 : 0;
    }

    // Each answer leaves at once: whoever drives the game may wait for it before the next command.
    static StreamWriter OpenAnswers() =>
        new(Console.OpenStandardOutput(), new UTF8Encoding(encoderShouldEmitUTF8Identifier: false)) { AutoFlush = true, NewLine = "\n" };
}
