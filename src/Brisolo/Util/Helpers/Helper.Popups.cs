using System.Collections;
using Brisolo.OnBoarding;

namespace Common;

/// <summary>When something may open by itself in front of the player.</summary>
public static partial class Helper
{
    static readonly Wait UntilGameHasBegun = Wait.Until(static () => gm is { IsEndRestore: true });

    /// <summary>
    /// Whoever was asked for, or teaches something, need not wait for the camera; but everybody waits for the game to
    /// begin, and until a restaurant has opened its door.
    /// </summary>
    public static bool ShowEnable(bool isForceOpen, bool isTutorial) =>
        gm is { IsEndRestore: true } && !CafeOpening.isOnBoarding && (isForceOpen || isTutorial || WindowStack.IsScreenFree);

    /// <summary>Waits for such a moment; right after the start a second longer, so that players see their restaurant first.</summary>
    public static IEnumerator ShowEnableWait()
    {
        if (gm is not { IsEndRestore: true })
        {
            yield return UntilGameHasBegun;
            yield return Yielders.WaitForSeconds(1);
        }

        yield return WindowStack.UntilScreenIsFree;
    }
}
