using Brisolo.Content;
using Brisolo.OnBoarding;

namespace Brisolo;

/// <summary>
/// Brings the player to another stage, behind closed doors. The old stage is saved and taken down, and the new one put
/// up from its record, all in one frame: no save ever sees half of it, and coming back is the same as a restart.
/// </summary>
public sealed class StageSwitch : IFeature
{
    /// <summary>Tweens of the screen and of the music, which go on while the stage changes.</summary>
    static readonly string[] LastingTweens =
        ["CameraMove", "MoneyEffect", "OfferTween", "DrawOfferTween", "DrawOfferPopupTween", Kit.TweenId, "UITween2", SoundTweens.FadeId];

    /// <summary>From the wish until the doors are open again.</summary>
    public bool IsSwitching { get; private set; }

    /// <summary>From the wish until the new stage stands.</summary>
    public bool StageChangeWait { get; private set; }

    static TransitionManager Doors => transitionManager;

    /// <summary>
    /// Takes the player to another stage. False, and nothing happens, for the current stage, for one that does not exist,
    /// while the game is loading, and while a new restaurant's opening scene plays.
    /// </summary>
    /// <param name="arrived">Called when the doors are open again.</param>
    public bool StageChange(int stageId, Action? arrived = null)
    {
        if (stageId < 0 || stageId == gameManager.StageId || gameManager.isLoading || CafeOpening.isOnBoarding)
            return false;
        if (!StageLayouts.Has(stageId) || gameManager.GetStageData(stageId) == null)
        {
            Log.Error($"Restaurant {stageId} is not there: the player stays where he is.");
            return false;
        }

        gameManager.SaveInstanceData();
        uiManager.Counters.Flights.HideAll();
        uiManager.ChangeMap();
        gameManager.isLoading = IsSwitching = StageChangeWait = true;
        gameManager.StartRoutine(StageChangeCoroutine(stageId, arrived));
        return true;
    }

    /// <summary>What happens behind the doors.</summary>
    public static void Swap(int stageId)
    {
        uiManager.PopupView.AllClose();
        GameFeatures.Live.LeaveStage();
        KillStageTweens();
        if (gameManager.IsEventStage(stageId) && !gameManager.IsEventStage())
            gameManager.PrevMainStageId = gameManager.StageId;
        gameManager.StageId = stageId;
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
        uiManager.ActiveCurrency(gameManager.IsEventStage(), isRefresh: true);
        uiManager.Counters.ShowPurse(null);
        gameManager.ItemCountInit();
        gameManager.TellOfCurrencies();
        gameManager.MoneyObjectChange?.Invoke();
        gameManager.ChangeStageEvent?.Invoke();
    }

    async Steps StageChangeCoroutine(int stageId, Action? arrived)
    {
        soundManager.StopBGM();
        followCamera.following = false;
        await Wait.While(static () => Doors.isTransitioning);
        Doors.BehindDoors(
            () =>
            {
                Swap(stageId);
                StageChangeWait = false;
            },
            gameManager.IsEventStage(stageId));
        await Wait.While(static () => Doors.isTransitioning);

        followCamera.following = true;
        gameManager.isLoading = IsSwitching = StageChangeWait = false;
        GameFeatures.Live.OpenStage();
        arrived?.Invoke();
    }
}
