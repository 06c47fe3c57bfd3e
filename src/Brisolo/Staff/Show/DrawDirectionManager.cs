/*
 * Hides the change between restaurant and show behind a fade to dark. Show begins a redraw at once
 * and sends a first draw through FadeTo, while Close goes through FadeBack; both hand their change
 * to Dip, which carries it out in the dark. isOpening counts as directing before the window is
 * there, and isClosing keeps a second fade back from starting.
 */
using Game.Tutorial;
using Vantrel.Core;

namespace Game.Staff;

/// <summary>Fades from the game to the show of a draw, and back.</summary>
public sealed class DrawDirectionManager
{
    const float FadeSeconds = 0.5f;
    const float SecondsInTheDark = 0.1f;

    bool isOpening, isClosing, isCoverKnown;

    public bool IsDirecting => isOpening || Windows.IsOpen<DrawDirectionView>();

    /// <summary>None while there is no show.</summary>
    public EDirectionStep? Step => Windows.IsOpen<DrawDirectionView>() ? Windows.Get<DrawDirectionView>()!.Direction.Step : null;

    static WindowStack Windows => uiManager.Windows;

    static TransitionManager Transition => transitionManager;

    /// <summary>With <paramref name="isReDraw"/> the set is on the screen already, and begins anew at once.</summary>
    public void Show(IReadOnlyList<int> sortedNewDrawStaffIds, EDrawPlaceType placeType, bool isReDraw)
    {
        // One cover serves all shows, as it reads isOpening whenever it is asked; adding it with
        // each draw would pile up copies.
        if (!isCoverKnown)
            followCamera.AddCover(() => isOpening);
        isCoverKnown = true;
        if (isReDraw)
            Begin();
        else
            App.Coroutine(FadeTo(Begin));

        void Begin() => Windows.Open<DrawDirectionView>()?.Direction.Show(sortedNewDrawStaffIds, placeType);
    }

    public void Close()
    {
        if (!isClosing && Windows.IsOpen<DrawDirectionView>())
            App.Coroutine(FadeBack());
    }

    static async Steps Dip(Action inTheDark)
    {
        // A fade that is already running is waited out, so that two do not overlap.
        await Wait.While(static () => Transition.isTransitioning);
        Transition.FadeOut(FadeSeconds);
        await Wait.While(static () => Transition.isTransitioning);
        Guard.Try(inTheDark);
        await Wait.RealSeconds(SecondsInTheDark);
        Transition.FadeIn(FadeSeconds);
    }

    async Steps FadeTo(Action begin)
    {
        isOpening = true;
        DrawTutorial.Play(DrawTutorial.ShowRuns);
        await Dip(begin);
        isOpening = false;
    }

    async Steps FadeBack()
    {
        isClosing = true;
        // The window closes in the dark, and the tutorial goes on only when Dip is through.
        await Dip(static () => Windows.Close<DrawDirectionView>());
        isClosing = false;
        DrawTutorial.GoOnAfterShow();
    }
}
