namespace Brisolo;

/// <summary>
/// A timer that takes the hint away from a player who has had time to read it. It waits: start it with
/// <c>Tweens.Restart(GuideManager.guideTimerId)</c>, as often as you like.
/// </summary>
public sealed partial class GuideManager
{
    public const string guideTimerId = "GuideTimer";

    const float guideCheckTime = 3;         // seconds

    void PrepareTimer() =>
        Tweens.Float(0, 1, guideCheckTime, static _ => { }).Ease(Ease.Linear).Id(guideTimerId).For(this).Stay().Pause().OnDone(HideKnownHint);

    /// <summary>Later on the player no longer needs an arrow to what is out of sight, nor a text for what he has done before.</summary>
    void HideKnownHint()
    {
        showGuideArrowUI &= GuideIndex <= GuideIndex.Put_It_Counter1;
        if (GuideIndex is GuideIndex.Create_Table1 or GuideIndex.PickUp_Coffee1 or GuideIndex.Put_It_Counter1 or >= GuideIndex.Clean_Table)
            uiManager.InActiveGuide();
    }
}
