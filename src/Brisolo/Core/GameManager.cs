namespace Brisolo;

/// <summary>The controller of the game scene: what the restaurants share, from the current stage to the purse.</summary>
public sealed partial class GameManager : Singleton<GameManager>
{
    public Stage CurStage { get; set; } = null!;

    /// <summary>The current restaurant, counted from 0.</summary>
    public int StageId { get; private set; }

    protected override void OnWake() => Singletons.gameManager = Instance;

    protected override void OnStart() => StartRoutine(LoadingCheck());
}
