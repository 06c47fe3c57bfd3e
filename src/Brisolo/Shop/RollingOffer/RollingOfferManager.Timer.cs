using Brisolo.Game.Manager;
using Game.Tutorial;

namespace Game.RollingOffer;

/// <summary>For a timer that tells of the periods from outside. Without one, <see cref="RollingOfferDoor"/> follows the clock.</summary>
public static partial class RollingOfferManager
{
    static bool IsUnlocked => gameManager.CheckRollingOfferButtonTime;

    /// <summary>Waits until the player has come far enough.</summary>
    public static async Steps OnTimerFunc() => await Wait.Until(static () => IsUnlocked);

    /// <param name="timer">Minutes that are left of the open period.</param>
    public static void OnTimerAction(ETimerActionType type, float timer)
    {
        if (!IsUnlocked)
            return;
        switch (type)
        {
            case ETimerActionType.OpenPeriod:
                uiManager.OpenRollingOfferButtonUI(isAnimation: TutorialManager.IsEnableTutorial(ETutorialType.RollingOffer));
                break;
            case ETimerActionType.OpenPeriodTimerLoop:
                uiManager.RefreshRollingOfferTimer(timer);
                break;
            case ETimerActionType.ClosedPeriod:
                uiManager.CloseRollingOfferButton();
                uiManager.RollingOfferClose();
                break;
        }
    }
}
