/*
 * Shows one staff member's facts and the draw buttons in a window. Build makes the parts, Set
 * chooses the staff and the buttons, and OnOpen fills in the facts and starts the gauge. Each
 * button goes through Leave, which closes the window before it runs the chosen action.
 */
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The résumé of a draw as a plain window, for wherever there is no set to lay it on. Its buttons do what <see cref="Init"/> was given.</summary>
public sealed class ResumeView : Window
{
    StaffFacts facts = null!;
    ResumeButtonView buttons = null!;
    StaffInst? staff;
    (Action? OneDraw, Action? MultiDraw, Action? Confirm) actions;

    /// <summary>
    /// OnOpen counts on this when it takes staff as not null.
    /// </summary>
    public override bool CanOpen => staff != null;

    public void Init(Action oneDrawReAction, Action multiDrawReAction, Action confirmAction) =>
        actions = (oneDrawReAction, multiDrawReAction, confirmAction);

    public void Set(int drawCount, int id, EDrawPlaceType placeType)
    {
        buttons.Set(drawCount, placeType);
        // An unknown id keeps the staff shown before, or null if there was none.
        staff = StaffData.Insts.GetValueOrDefault(id) ?? staff;
    }

    public override void FillWithSample() => Set(1, StaffData.Insts.Keys.Min(), EDrawPlaceType.Store);

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.STAFF_RESUME.Locale(), hasCross: false);
        facts = new StaffFacts(body.AddCard("Facts"));
        buttons = new ResumeButtonView(body, LocaleKey.EMPLOYMENT);
        // The lambdas read actions at the press, so Init may be called after Build, or again
        // later.
        buttons.Init(() => Leave(actions.OneDraw), () => Leave(actions.MultiDraw), () => Leave(actions.Confirm));
        CloseButton = buttons.BTN_Confirm;
    }

    protected override void OnOpen()
    {
        facts.ShowAtStart(staff!);
        facts.LeaveOutGrade(staff!);
        facts.Gauge.Fill(staff!, points: 1);
        buttons.OpenComplete();
    }

    void Leave(Action? chosen)
    {
        // Closing first lets the action open this window anew without having it shut afterwards.
        Close();
        chosen?.Invoke();
    }
}
