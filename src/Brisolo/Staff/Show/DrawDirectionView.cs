/*
 * Lays the buttons and the résumé over the set, passes taps on to DrawDirection, and is told by it
 * which button to show. CloseButton follows the show: first the skip button, then the résumé's way
 * out. The set and the currency display are switched with the window, on enabling and on closing.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>What lies over the set: the tap that lets the staff in, the button that skips, and the résumé. The back key skips, and then confirms.</summary>
public sealed class DrawDirectionView : Window
{
    const float BlinkSeconds = 1;
    const float Faintest = 0.5f;

    Button BTN_Confirm = null!, BTN_Skip = null!;
    CanvasGroup touchText = null!;

    public DrawDirection Direction { get; private set; } = null!;

    public override void FillWithSample()
    {
        // The main staff comes last, so the highest id takes that part; the skip then leads
        // straight to the finished picture.
        Direction.Show([StaffData.Insts.Keys.Min(), StaffData.Insts.Keys.Max()], EDrawPlaceType.Store);
        Direction.OnSkipDirection();
    }

    internal void Open()
    {
        (BTN_Skip.Object.Active, CloseButton) = (true, BTN_Skip);
        // A redraw opens the window without closing it first, so the tap button is put away until
        // the folder is ready.
        ShowAfterTouch();
    }

    internal void ShowTouchButton()
    {
        (BTN_Confirm.Object.Active, touchText.Alpha) = (true, 1);
        // Fades from 1 to 0.5 within a second and back, until ShowAfterTouch kills the tween by
        // its target.
        touchText.TweenAlpha(Faintest, BlinkSeconds).Ease(Ease.InQuad).Loop(kind: LoopKind.BackAndForth);
    }

    internal void ShowAfterTouch()
    {
        Tweens.Kill(touchText);
        BTN_Confirm.Object.Active = false;
    }

    internal void CloseSkipButton(Button wayOut)
    {
        (BTN_Skip.Object.Active, CloseButton) = (false, wayOut);
        // A skip may come before the tap, with the button still blinking; left there, it would go
        // on taking taps beside the résumé.
        ShowAfterTouch();
    }

    protected override void Build()
    {
        Object.AddGround("Shield", Color.Clear);
        BTN_Confirm = Object.AddGround("TouchButton", Color.Clear).Object.Add<Button>().OnClick(() => Direction.ThirdDirection());
        touchText = BTN_Confirm.Object.AddBox("Touch").Pin(Anchor.Bottom, 0, 150).Sized(520, 100).Object.Add<RowLayout>().Object.Add<CanvasGroup>();
        touchText.Object.AddPicture("Hand", "IconHand", 96);
        touchText.Object.AddLabel("Text", LocaleKey.DRAW_TOUCH.Locale(), 60).Rimmed(Inks.Ink, 6);
        CloseButton = BTN_Skip = Object.AddButton("SkipButton", ButtonColor.White, LocaleKey.DRAW_SKIP.Locale(), width: 220, height: 104)
            .OnClick(() => Direction.OnSkipDirection());
        BTN_Skip.Object.Get<UiRect>()!.Pin(Anchor.BottomRight, 30, 30);
        // Comes last, but the click handlers above read Direction only when they are pressed, so
        // they find it.
        Direction = new DrawDirection(this, new Resume(Object));
    }

    protected override void OnEnable()
    {
        Direction.Active();
        uiManager.ActiveCurrencyAtDrawStore(isOpen: true);
    }

    protected override void OnDisable() => Direction.InActive();

    protected override void OnClose()
    {
        // Ends the blinking too, in case the window closes while it waits for the tap.
        ShowAfterTouch();
        Direction.InActive();
        uiManager.ActiveCurrencyAtDrawStore(isOpen: false);
    }
}
