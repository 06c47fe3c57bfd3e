using System.Text.Json.Nodes;
using Brisolo.Content;

namespace Brisolo.Scripting;

/// <summary>A picture of every window, and two of every restaurant, finished and busy: whoever sees them knows that all of it can be drawn.</summary>
public sealed partial class ScriptCommands
{
    const float SecondsToFill = 90;     // until customers sit at the tables, with staff and cook at work

    IEnumerator<JsonObject?> Tour(string folder)
    {
        Directory.CreateDirectory(folder);
        return WindowTable.Kinds.SelectMany(kind => PictureOf(kind, folder))
            .Concat(StageLayouts.Ids.SelectMany(stageId => PicturesOf(stageId, folder)))
            .GetEnumerator();
    }

    IEnumerable<JsonObject?> PictureOf(WindowKind kind, string folder)
    {
        if (uiManager.Windows.OpenSample(kind) == null)
            throw new ScriptError($"The window {kind} does not open.");
        string name = kind.Popup == null ? $"{kind}" : $"{kind}-{kind.Popup}";
        foreach (JsonObject? answer in Do("wait 2", $"shot {Path.Join(folder, name)}.png"))
            yield return answer;
        uiManager.Windows.CloseAll();
    }

    IEnumerable<JsonObject?> PicturesOf(int stageId, string folder)
    {
        foreach (JsonObject? answer in Do($"cheat StageChangeCheat {stageId}", "cheat BuildAllCheat", "cheat StaffCheat"))
            yield return answer;

        var cook = new PlainPlayer(Habits.Plain.Without(MapHabits.MoveOn));
        for (double end = Clock.UnscaledNow + SecondsToFill; Clock.UnscaledNow < end;)
        {
            cook.Play();
            yield return null;
        }

        cook.Stop();
        string picture = Path.Join(folder, StageLayouts.NameOf(stageId));
        foreach (JsonObject? answer in Do("until tablesTaken > 0", "settle", $"shot {picture}.png", $"aerial {picture}-aerial.png"))
            yield return answer;
    }

    /// <summary>What these lines of a script would do.</summary>
    IEnumerable<JsonObject?> Do(params string[] lines)
    {
        foreach (string line in lines)
        {
            for (IEnumerator<JsonObject?> running = Begin(new ScriptLine(line)); running.MoveNext();)
                yield return running.Current;
        }
    }
}
