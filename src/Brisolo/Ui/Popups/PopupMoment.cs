using Brisolo.OnBoarding;

namespace Brisolo;

/// <summary>When something may open by itself in front of the player.</summary>
public static class PopupMoment
{
    static readonly Wait UntilGameHasBegun = Wait.Until(static () => gameManager is { IsEndRestore: true });

    /// <summary>
    /// A forced window and a tutorial need not wait for a free screen; but every window waits for the start to end, for
    /// the opening scene, and for doors that move.
    /// </summary>
    public static bool IsNow(bool isForceOpen, bool isTutorial) =>
        gameManager is { IsEndRestore: true } && !CafeOpening.isOnBoarding && !transitionManager.isTransitioning
        && (isForceOpen || isTutorial || WindowStack.IsScreenFree);

    /// <summary>Waits for such a moment; right after the start a second longer, so that players see their restaurant first.</summary>
    public static async Steps WaitFor()
    {
        if (gameManager is not { IsEndRestore: true })
        {
            await UntilGameHasBegun;
            await Yielders.WaitForSeconds(1);
        }

        await WindowStack.UntilScreenIsFree;
    }
}
