/*
 * Plays the entrance of an offer window each time its component is enabled. ComeIn first hides
 * what it has been given, then raises the panel and passes the groups one after another to Reveal,
 * whose returned wait sets the pace. The panel, button, close object and particles may each be
 * null and are then left out, so the properties have to be set before the component is enabled.
 */
namespace Brisolo.Shop.UI;

/// <summary>How an offer comes in: the panel rises, its parts appear one by one, then the price, and last the way out.</summary>
public sealed class InAppPopupTransition : Component
{
    const float RisesFrom = -1500;
    const float RestsAt = -20;
    const float FadeSeconds = 0.3f;
    const float PunchSeconds = 0.5f;
    const float Punch = 0.05f;
    const float StepSeconds = 0.2f;
    const float SecondsBeforeClose = 0.5f;

    public SceneObject? TR_Popup { get; set; }

    public CanvasGroup[] CG_CanvasGroups { get; set; } = [];

    public CanvasGroup? CG_Button { get; set; }

    public SceneObject? GO_Close { get; set; }

    public SceneObject? GO_Particle { get; set; }

    protected override void OnEnable() => StartRoutine(ComeIn());

    static Wait Reveal(CanvasGroup part)
    {
        part.TweenAlpha(1, FadeSeconds);
        part.Object.PunchScale(new Vector3(Punch), PunchSeconds, swings: 1);
        // The wait is shorter than the fade and the punch, so the next part starts while this one
        // still moves.
        return Yielders.WaitForSeconds(StepSeconds);
    }

    async Steps ComeIn()
    {
        // All is hidden before the first wait, or parts left visible from an earlier showing would
        // be seen while the panel rises.
        Array.ForEach(CG_CanvasGroups, static part => part.Alpha = 0);
        CG_Button?.Alpha = 0;
        GO_Close?.Active = false;
        GO_Particle?.Active = false;

        if (TR_Popup != null)
        {
            TR_Popup.LocalPosition = TR_Popup.LocalPosition with { Y = RisesFrom };
            TR_Popup.TweenLocalPositionY(RestsAt, FadeSeconds);
            await Yielders.WaitForSeconds(StepSeconds);
        }

        foreach (CanvasGroup part in CG_CanvasGroups)
            await Reveal(part);

        GO_Particle?.Active = true;
        if (CG_Button != null)
            await Reveal(CG_Button);

        // With a panel, three groups and a button, the groups start at 0.2, 0.4 and 0.6 seconds,
        // the button at 0.8, and the way out appears at 1.5.
        await Yielders.WaitForSeconds(SecondsBeforeClose);
        GO_Close?.Active = true;
    }
}
