using System.Text.Json.Nodes;
using Brisolo.Content;

namespace Brisolo.Scripting;

/// <summary>A picture of every window and every restaurant, for whoever wants to see that all of them can be drawn.</summary>
public sealed partial class ScriptCommands
{
    const int FramesToAppear = 2 * Clock.FramesPerSecond;

    IEnumerator<JsonObject?> Tour(string folder)
    {
        Directory.CreateDirectory(folder);
        foreach ((string name, Action open) in Sights())
        {
            open();
            for (int frame = 0; frame < FramesToAppear; frame += gameManager.isLoading ? 0 : 1)
                yield return null;
            yield return Shot(Path.Join(folder, name + ".png"));
            uiManager.Windows.CloseAll();
        }
    }

    static IEnumerable<(string Name, Action Open)> Sights()
    {
        foreach (WindowKind kind in WindowTable.Kinds)
            yield return ($"{kind}{(kind.Popup == null ? "" : $"-{kind.Popup}")}", () => OpenSample(kind));
        foreach (int stageId in StageLayouts.Ids)
            yield return (StageLayouts.NameOf(stageId), () => gameManager.StageChangeCheat(stageId));
    }

    static void OpenSample(WindowKind kind)
    {
        if (uiManager.Windows.OpenSample(kind) == null)
            throw new ScriptError($"The window {kind} does not open.");
    }
}
