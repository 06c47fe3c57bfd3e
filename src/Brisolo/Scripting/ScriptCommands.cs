using System.Text.Json.Nodes;

namespace Brisolo.Scripting;

/// <summary>
/// Everything a script can ask for. A command yields null to let a frame pass, or an object to answer with.
/// The commands stand in the other files of this class, by what they are about.
/// </summary>
public sealed partial class ScriptCommands(FrameMeter meter, IGamePicture? picture)
{
    const float LongestWait = 60;     // game seconds, for commands that wait for something to happen

    /// <summary>Set by the commands that end the game before the script does.</summary>
    public bool IsLeaving { get; private set; }

    /// <summary>The game was cut off: it must not save.</summary>
    public bool WasKilled { get; private set; }

    public IEnumerator<JsonObject?> Begin(ScriptLine line) => line.Command switch
    {
        "wait" => Wait(line),
        "until" => Until(line),
        "walk" => Walk(line),
        "stick" => Stick(line),
        "hold" => Hold(line),
        "press" => Press(line),
        "key" => PressKey(line.Word(1)),
        "state" => Answer(GameState.Read()),
        "texts" => Answer(Texts()),
        "find" => Answer(Find(line.Rest)),
        "stats" => Answer(Stats()),
        "shot" => Answer(Shot(line.Rest)),
        "aerial" => Answer(Aerial(line.Rest)),
        "edges" => Edges(line.Rest),
        "tour" => Tour(line.Rest),
        "wheel" => Wheel(line.Number(1)),
        "autoplay" => Autoplay(line.Seconds(1, LongestWait)),
        "wishes" => Answer(Wishes()),
        "controls" => Answer(PressableControls()),
        "later" => Later(line.Number(1)),
        "cheat" => Cheat(line),
        "settle" => Settle(static () => true, line.Seconds(1, LongestWait)),
        "focus" => Focus(line.Word(1)),
        "quit" => Leave(saving: true),
        "kill" => Leave(saving: false),
        _ => throw new ScriptError($"There is no command \"{line.Command}\"."),
    };

    static IEnumerator<JsonObject?> Answer(JsonObject answer)
    {
        yield return answer;
    }

    static IEnumerator<JsonObject?> Nothing()
    {
        yield break;
    }

    IEnumerator<JsonObject?> Leave(bool saving)
    {
        // A scripted game outruns the disk: what it saved before must be there, as it would be for a player.
        Storage.Flush();
        IsLeaving = true;
        WasKilled = !saving;
        yield break;
    }

    JsonObject Stats()
    {
        picture?.Measure(meter);
        return meter.TakeFigures();
    }

    JsonObject Shot(string file)
    {
        if (picture == null)
            throw new ScriptError("There is no picture to take: the game runs without a window.");
        (int width, int height) = picture.Save(file);
        return new JsonObject { ["shot"] = file, ["width"] = width, ["height"] = height };
    }
}
