using System.Text.Json.Nodes;

namespace Brisolo.Scripting;

/// <summary>Letting time pass. Seconds are those of the frames, so that a paused game does not hold the script up.</summary>
public sealed partial class ScriptCommands
{
    static IEnumerator<JsonObject?> Wait(ScriptLine line)
    {
        double end = Clock.UnscaledNow + line.Seconds(1, LongestWait);
        while (Clock.UnscaledNow < end)
            yield return null;
    }

    static IEnumerator<JsonObject?> Until(ScriptLine line)
    {
        var wish = new StateWish(line.Word(1), line.Word(2), line.Word(3));
        float seconds = line.Seconds(4, LongestWait);
        double end = Clock.UnscaledNow + seconds;
        while (!wish.IsTrue(GameState.Read()))
        {
            if (Clock.UnscaledNow >= end)
                throw new ScriptError($"After {seconds} s {wish.Tell(GameState.Read())}");
            yield return null;
        }
    }

    static IEnumerator<JsonObject?> Focus(string word)
    {
        if (word is not ("on" or "off"))
            throw new ScriptError($"The focus is on or off, not \"{word}\".");
        GameLoop.SetFocus(word == "on");
        yield break;
    }
}
