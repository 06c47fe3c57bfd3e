/*
 * Searches the scene tree for things whose name contains a text. Find starts Collect at each root,
 * and the recursion adds to one shared array, so a parent is listed before its children.
 */
using System.Text.Json.Nodes;

namespace Brisolo.Scripting;

/// <summary>Looking at the things in the scene.</summary>
public sealed partial class ScriptCommands
{
    static JsonObject Find(string text)
    {
        var found = new JsonArray();
        foreach (SceneObject root in Scenes.Roots)
            Collect(root, root.Name, text, found);
        return new JsonObject { ["objects"] = found };
    }

    static void Collect(SceneObject thing, string path, string text, JsonArray found)
    {
        // Case matters here. Activity is only reported, not used to filter.
        if (thing.Name.Contains(text, StringComparison.Ordinal))
        {
            found.Add(new JsonObject
            {
                ["name"] = thing.Name,
                ["path"] = path,
                ["active"] = thing.ActiveInHierarchy,
                ["position"] = GameState.Place(thing.Position),
            });
        }

        // Goes on below a match too, so one branch can give several entries, told apart by path.
        foreach (SceneObject child in thing.Children)
            Collect(child, $"{path}/{child.Name}", text, found);
    }
}
