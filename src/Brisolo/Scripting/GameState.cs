using System.Text.Json.Nodes;
using Game.Tutorial;

namespace Brisolo.Scripting;

/// <summary>The game in figures, gathered from everyone in the scene who has something to tell.</summary>
public static class GameState
{
    public static JsonObject Read()
    {
        var state = new JsonObject
        {
            ["time"] = Figure(Clock.Now),
            ["scene"] = Scenes.Current?.Name,
            ["loading"] = !gameManager.Exists() || gameManager.isLoading,
            ["errors"] = Log.ErrorCount,
            ["tutorial"] = TutorialManager.Playing?.ToString(),
        };
        foreach (ITellsState part in Scenes.FindAll<ITellsState>())
            part.TellState(state);
        return state;
    }

    /// <summary>Three digits are enough to see what happens, and hide what is mere rounding.</summary>
    public static double Figure(double value) => Math.Round(value, 3) + 0.0;

    public static JsonArray Place(Vector3 position) => [Figure(position.X), Figure(position.Y), Figure(position.Z)];
}
