using Vantrel.Liftdeck.Analytics;

namespace Brisolo;

/// <summary>
/// The player's first jewels. They are his at once, but the screen counts them only when <see cref="JewelGuideView"/> has
/// tipped them out. Whoever leaves before he has pressed its button meets it again.
/// </summary>
public sealed class JewelGuide : IFeature
{
    const float SecondsBeforeOpening = 0.6f;
    const string UnansweredKey = "JewelGuideUnanswered";

    static bool IsUnanswered => Preferences.GetBool(UnansweredKey);

    /// <summary>
    /// Two goals call it. The first comes before any look that costs jewels; the second is for saves of an older version that
    /// are past it without the guide.
    /// </summary>
    internal static void StartOnce()
    {
        if (!Preferences.Has(AnalyticsHelper.TutorialJewelKey))
            Start();
    }

    internal static void Start()
    {
        gameManager.AddJewelNoChangeUI(GameManager.JEWEL_GUIDE_COUNT);
        Preferences.SetBool(AnalyticsHelper.TutorialJewelKey, true);
        Preferences.SetBool(UnansweredKey, true);
        Delayed.Call(SecondsBeforeOpening, static () => uiManager.Windows.OpenWhenFree<JewelGuideView>());
    }

    internal static void Answer() => Preferences.Delete(UnansweredKey);

    /// <summary>The jewels that were held back can be spent, and are counted.</summary>
    internal static void ReleaseJewels()
    {
        gameManager.UnusableJewel = 0;
        gameManager.TellOfCurrencies();
    }

    // Before anybody sees the purses.
    void IFeature.EnterStage()
    {
        if (!IsUnanswered)
            return;
        gameManager.UnusableJewel = GameManager.JEWEL_GUIDE_COUNT;
        gameManager.Jewels.TellOfChange();
    }

    void IFeature.OpenStage()
    {
        if (IsUnanswered)
            uiManager.Windows.OpenWhenFree<JewelGuideView>();
    }
}
