namespace Brisolo;

/// <summary>While the camera shows something else than the cook, most buttons at the edges open nothing: they fade, and look so.</summary>
sealed class FadeOnTour : Component
{
    const float Faded = 0.45f;
    const float FadeSeconds = 0.2f;

    CanvasGroup look = null!;

    protected override void OnWake() => look = Object.GetOrAdd<CanvasGroup>();

    protected override void OnFrame()
    {
        float step = Clock.UnscaledDelta / FadeSeconds;
        look.Alpha = Math.Clamp(look.Alpha + (followCamera.OrNull() is { following: false } ? -step : step), Faded, 1);
    }
}
