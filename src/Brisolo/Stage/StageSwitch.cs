using Brisolo.Content;

namespace Brisolo;

/// <summary>
/// Brings the player to another stage, behind closed doors. The old stage is saved and taken down, and the new one put
/// up from its record, all in one frame: no save ever sees half of it, and coming back is the same as a restart.
/// </summary>
public sealed class StageSwitch : IFeature
{
    /// <summary>Tweens of the screen, which go on while the stage changes.</summary>
    static readonly string[] LastingTweens = ["CameraMove", "MoneyEffect", "OfferTween", "DrawOfferTween", "DrawOfferPopupTween", Kit.TweenId, "UITween2"];

    /// <summary>From the wish until the doors are open again.</summary>
    public bool IsSwitching { get; private set; }

    /// <summary>From the wish until the new stage stands.</summary>
    public bool StageChangeWait { get; private set; }

    static GameManager Game => Singletons.gameManager;

    static TransitionManager Doors => Singletons.transitionManager;

    /// <summary>False, and nothing happens, for the current stage, for one that does not exist, and while the game is loading.</summary>
    /// <param name="arrived">Called when the doors are open again.</param>
    public bool StageChange(int stageId, Action? arrived = null)
    {
        if (stageId < 0 || stageId == Game.StageId || Game.isLoading)
            return false;
        if (!StageLayouts.Has(stageId) || Game.GetStageData(stageId) == null)
        {
            Log.Error($"Restaurant {stageId} is not there: the player stays where he is.");
            return false;
        }

        Game.SaveInstanceData();
        Singletons.uiManager.Counters.Flights.HideAll();
        Singletons.uiManager.ChangeMap();
        Game.isLoading = IsSwitching = StageChangeWait = true;
        Game.StartRoutine(StageChangeCoroutine(stageId, arrived));
        return true;
    }

    /// <summary>What happens behind the doors.</summary>
    public static void Swap(int stageId)
    {
        Singletons.uiManager.PopupView.AllClose();
        GameFeatures.Live.LeaveStage();
        KillStageTweens();
        if (Game.IsEventStage(stageId) && !Game.IsEventStage())
            Game.PrevMainStageId = Game.StageId;
        Game.StageId = stageId;
        GameFeatures.Live.EnterStage();
        Guard.Try(TellOfNewStage);
    }

    static void KillStageTweens()
    {
        foreach (Tween tween in Tweens.Playing.ToArray())
        {
            if (tween.TextId is not { } id || !(LastingTweens.Contains(id) || id.Contains("ProgressTween", StringComparison.Ordinal)))
                tween.Kill();
        }
    }

    static void TellOfNewStage()
    {
        Singletons.uiManager.ActiveCurrency(Game.IsEventStage(), isRefresh: true);
        Singletons.uiManager.Counters.ShowPurse(null);
        Game.ItemCountInit();
        Game.TellOfCurrencies();
        Game.MoneyObjectChange?.Invoke();
        Game.ChangeStageEvent?.Invoke();
    }

    async Steps StageChangeCoroutine(int stageId, Action? arrived)
    {
        Singletons.soundManager.StopBGM();
        Singletons.soundManager.StopAmbientBGM();
        Singletons.followCamera.following = false;
        await Wait.While(static () => Doors.isTransitioning);
        Doors.BehindDoors(
            () =>
            {
                Swap(stageId);
                StageChangeWait = false;
            },
            Game.IsEventStage(stageId));
        await Wait.While(static () => Doors.isTransitioning);

        Singletons.followCamera.following = true;
        Game.isLoading = IsSwitching = StageChangeWait = false;
        GameFeatures.Live.OpenStage();
        arrived?.Invoke();
    }
}
