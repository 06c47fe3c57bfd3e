using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>The controller of the game scene: what the restaurants share, from the current stage to the purse.</summary>
public sealed partial class GameManager : Singleton<GameManager>, ITellsState
{
    public Stage CurStage { get; set; } = null!;

    /// <summary>The current restaurant, counted from 0.</summary>
    public int StageId { get; private set; }

    protected override void OnWake() => Singletons.gameManager = Instance;

    protected override void OnStart() => StartRoutine(LoadingCheck());

    /// <summary>Nothing happens in the restaurant while the player looks elsewhere.</summary>
    protected override void OnFocus(bool focused) => Clock.Scale = focused ? 1 : 0;

    void ITellsState.TellState(JsonObject state) => state["stage"] = StageId;
}
