using System.Text.Json.Nodes;

namespace Brisolo.Scripting;

/// <summary>Letting time pass. Seconds are those of the frames, so that a paused game does not hold the script up.</summary>
public sealed partial class ScriptCommands
{
    const float LongestAbsence = 1_000_000;     // hours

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

    /// <summary>The game learns of an absence when it gets the focus back.</summary>
    static IEnumerator<JsonObject?> Later(float hours)
    {
        if (hours is < 0 or > LongestAbsence)
            throw new ScriptError($"later takes 0 to {LongestAbsence} hours.");
        bool wasFocused = GameLoop.IsFocused;
        GameLoop.SetFocus(false);
        Calendar.Skip(TimeSpan.FromHours(hours));
        GameLoop.SetFocus(wasFocused);
        yield break;
    }

    static IEnumerator<JsonObject?> Focus(string word)
    {
        if (word is not ("on" or "off"))
            throw new ScriptError($"The focus is on or off, not \"{word}\".");
        GameLoop.SetFocus(word == "on");
        yield break;
    }
}
