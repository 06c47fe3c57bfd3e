using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>
/// The front of the game. It holds nothing: this file passes the scene's moments on to <see cref="GameFeatures"/>, and
/// in the others each name forwards to the feature that owns it, where it is also explained.
/// </summary>
public sealed partial class GameManager : Singleton<GameManager>, ITellsState
{
    bool hasEnteredStage;

    /// <summary>By now everybody in the scene has woken.</summary>
    protected override void OnEnable()
    {
        if (hasEnteredStage)
            return;
        hasEnteredStage = true;
        GameFeatures.Live.EnterStage();
    }

    protected override void OnStart() => GameFeatures.Live.Run(this);

    /// <summary>The game stands still while its window has no focus.</summary>
    protected override void OnFocus(bool focused)
    {
        if (!focused)
            SaveInstanceData();
        Rv.GamePause.Set(this, isPaused: !focused);
    }

    protected override void OnQuit() => SaveInstanceData();

    void ITellsState.TellState(JsonObject state)
    {
        state["stage"] = StageId;
        GameFeatures.Live.TellState(state);
    }
}
