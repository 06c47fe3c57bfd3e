using System.Text.Json.Nodes;

namespace Brisolo.Scripting;

/// <summary>A component with something to tell about the game: a purse its money, a spawner its customers.</summary>
public interface ITellsState
{
    void TellState(JsonObject state);
}
