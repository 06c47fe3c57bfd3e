using Game.Tutorial;

namespace Brisolo;

/// <summary>
/// While the camera shows something else than the cook, most buttons at the edges take no press, and look so: a window would
/// hold the camera there while the cook walks on unseen.
/// </summary>
sealed class FadeOnTour : Component
{
    const float Faded = 0.45f;
    const float FadeSeconds = 0.2f;

    CanvasGroup look = null!;

    protected override void OnWake() => look = Object.GetOrAdd<CanvasGroup>();

    // After the camera has moved: the first press counts as soon as it is back.
    protected override void OnLateFrame()
    {
        // During a lesson the camera stays, whoever has called it, and the hand may point at this button.
        look.Interactable = TutorialManager.IsPlaying || followCamera.OrNull() is not { following: false };
        float step = Clock.UnscaledDelta / FadeSeconds;
        look.Alpha = Math.Clamp(look.Alpha + (look.Interactable ? step : -step), Faded, 1);
    }
}
