/*
 * Runs a script against a freshly started game without a picture and parses what it wrote. The
 * player advances first and one frame of fixed length follows, until the script has ended. Seed 7
 * is the default, and switches are applied after it.
 */
using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo.Tests.Scripting;

/// <summary>Plays a new game by a script, as the program does, and gives its answers.</summary>
static class Script
{
    public static JsonObject[] Run(string script, Action? whenOpen = null, params string[] switches) =>
        Run(script, Restaurant.FirstDay, switches, whenOpen);

    public static JsonObject[] Run(string script, DateTime date, string[] switches, Action? whenOpen = null)
    {
        var answers = new StringWriter();
        var meter = new FrameMeter();
        var player = new ScriptPlayer(new StringReader(script), answers, new ScriptCommands(meter, picture: null));

        Launcher.Start(switches.Aggregate(new GameOptions { Seed = 7, Date = date }, static (options, setting) => options.WithSwitch(setting)));
        while (player.Advance())
        {
            meter.RunFrame(Clock.FrameSeconds);
            // Called once, in the first frame after which a game manager exists, then cleared so
            // that it can't run again.
            if (whenOpen != null && Singletons.gameManager.Exists())
            {
                whenOpen();
                whenOpen = null;
            }
        }

        return [.. answers.ToString().Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => JsonNode.Parse(line)!.AsObject())];
    }
}
