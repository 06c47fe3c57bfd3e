namespace Brisolo.OnBoarding;

/// <summary>
/// The moment in which a new restaurant opens: the screen is cleared, the camera goes to the door, the door appears
/// under confetti, and the cook cheers. However the scene ends, the door is open and the game goes on.
/// </summary>
public abstract class CafeOpening : Component
{
    /// <summary>What the cook does. To a later restaurant he comes in new clothes.</summary>
    public const string CHANGE_CLOTH = "ChangeCloth_CafeOpen";
    public const string NONE_CHANGE_CLOTH = "NoneChangeCloth_CafeOpen";

    protected const float SecondsToGo = 1;
    const float SecondsBeforeClothes = 1.5f;

    /// <summary>Nothing else may ask for the player's attention now.</summary>
    public static bool isOnBoarding { get; private set; }

    protected static FollowCamera Follower => followCamera;

    protected static Player Cook => gameManager.CurStage.Player;

    internal static void Reset() => isOnBoarding = false;

    /// <summary>Plays the scene. The door opens once the camera is there.</summary>
    protected async Steps Play(int stageIndex, Action openDoor, Steps goThere, Steps celebrate, Steps comeBack)
    {
        Action? openOnce = openDoor;
        SceneObject? banner = null;
        isOnBoarding = true;
        try
        {
            Follower.IsFollowingMode = false;
            uiManager.ActiveUICanvasGroup(isActive: false, isOnOffJoystick: true);
            await goThere;

            openOnce = null;
            openDoor();
            banner = OpeningBanner.Show(gameManager.CurStageData?.stage_name ?? "");
            Cook.ThisAnimator?.CrossFade(stageIndex == 0 ? NONE_CHANGE_CLOTH : CHANGE_CLOTH, 0);
            await Yielders.WaitForSeconds(SecondsBeforeClothes);
            skinManager.ChangeSkinOnStageChange(stageIndex, isPlayDoorOpenFx: true);
            await celebrate;
            OpeningBanner.Leave(banner);
            await comeBack;
        }
        finally
        {
            isOnBoarding = false;
            if (gameManager.Exists())
            {
                openOnce?.Invoke();
                OpeningBanner.Leave(banner);
                End();
            }
        }
    }

    /// <summary>Puts everything back, also when the scene was cut off.</summary>
    protected virtual void End()
    {
        Follower.IsFollowingMode = true;
        uiManager.ActiveUICanvasGroup(isActive: true, isOnOffJoystick: true);
    }
}
