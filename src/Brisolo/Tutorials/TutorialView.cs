using Brisolo.Content;
using Vantrel.Statics;

namespace Game.Tutorial;

/// <summary>
/// Lies over the screen while a feature explains itself: all is dim but one control, and a hand points at it. It never
/// holds the player prisoner: it steps aside for other windows, and gives up when there is nothing that he could press.
/// </summary>
public sealed class TutorialView : Component
{
    const float SecondsOfPatience = 3;
    const float FadeSeconds = 0.25f;

    CanvasGroup overlay = null!;
    UpdateTransparentPartShader dim = null!;
    TutorialHand hand = null!;
    TutorialStep step = TutorialStep.Pause;
    LiftedControl? lifted;
    Action? lost;
    float secondsStuck;

    public SceneObject? PointedAt { get; private set; }

    static Window? TopWindow => uiManager.Windows.Top;

    /// <summary>He has closed the window that the control lies in.</summary>
    bool HasPlayerLeft => lifted is { WasPressed: false, Window.IsOpen: false };

    internal static TutorialView Build(SceneObject parent) =>
        Kit.AddScreen("Tutorial", TutorialManager.SORTING_ORDER, parent).Add<TutorialView>(static view =>
        {
            view.overlay = view.Object.AddBox("Overlay").Stretch().Object.Add<CanvasGroup>(static group => group.Alpha = 0);
            view.overlay.Object.AddGround("Guard", Color.Clear);    // a spotlight is only to look through
            view.dim = UpdateTransparentPartShader.AddTo(view.overlay.Object, Inks.Dim.WithAlpha(0.62f));
            view.hand = new TutorialHand(view.overlay.Object);
        });

    /// <param name="lost">Called when the step leads nowhere.</param>
    internal void Open(TutorialStep next, Action lost)
    {
        lifted?.PutBack();
        (step, this.lost, lifted, secondsStuck, Object.Active) = (next, lost, null, 0, true);
        hand.Say(next == TutorialStep.Pause ? "" : next.TextKey.Locale());
        Refresh();
    }

    internal void Close()
    {
        lifted?.PutBack();
        (lifted, PointedAt, overlay.Alpha, Object.Active) = (null, null, 0, false);
    }

    protected override void OnLateFrame()
    {
        Refresh();
        overlay.Alpha = Math.Clamp(overlay.Alpha + ((PointedAt != null ? 1 : -1) * Clock.UnscaledDelta / FadeSeconds), 0, 1);
        secondsStuck = IsStuck() ? secondsStuck + Clock.UnscaledDelta : 0;
        if (secondsStuck > SecondsOfPatience || HasPlayerLeft)
            lost?.Invoke();
    }

    void Refresh()
    {
        if (lifted?.Object.Exists() != true)
            lifted = step.Control() is { } control ? new LiftedControl(control) : null;
        bool isInFront = lifted != null && lifted.Window == TopWindow;
        lifted?.IsLifted = isInFront;
        Button? button = isInFront ? lifted!.Pressable : null;
        PointedAt = button?.Object;
        overlay.BlocksPresses = button != null;
        if (button == null)
            return;

        hand.PointAt(button.Object.Get<UiRect>()!.ScreenRect, lifted!.Object.Get<UiRect>()!.ScreenRect, step.GapAbove);
        if (step.Spotlight?.Invoke() is { } light)
            dim.Focus((light.Middle - (Screen.Size / 2)) * new Vector2(1, -1), new Vector2(light.Width));
        else
            dim.Focus(Vector2.Zero, Vector2.Zero);
    }

    /// <summary>There is nothing to press, or a press has led to no further step. Doors and other windows are waited for.</summary>
    bool IsStuck()
    {
        if (transitionManager.isTransitioning)
            return false;
        if (PointedAt != null)
            return lifted!.WasPressed;
        if (lifted?.Object.Exists() != true)
            return step != TutorialStep.Pause || TopWindow == null;
        return TopWindow == null || TopWindow == lifted.Window;
    }
}
