/*
 * Each accepted click runs one pulse: OnClickButton starts a routine that, frame by frame,
 * multiplies the scale remembered at waking by the curve. A click during a pulse stops it and
 * starts from that same remembered scale, so swellings never add up.
 */
namespace Vantrel.UIv2;

/// <summary>Lets its object swell by a fifth and settle again when a button is clicked.</summary>
public sealed class SimpleClickAnimation : Component
{
    const float _duration = 0.25f;      // seconds

    static readonly Curve BasicCurve = new(
        new CurveKey(0, 1, 1.485121f, 1.485121f),
        new CurveKey(0.2984212f, 1.200003f, 0.01557483f, 0.01557483f),
        new CurveKey(1, 1, -0.5665656f, -0.5665656f));

    Routine? _coPlayAnimation;
    Vector3 _orgScale;

    public EAnimationStyle Style { get; set; }

    public void OnClickButton(Button button)
    {
        if (!Object.ActiveInHierarchy || Style != EAnimationStyle.Bounce)
            return;
        _coPlayAnimation?.Stop();
        _coPlayAnimation = StartRoutine(Bounce());
    }

    protected override void OnWake() => _orgScale = Object.LocalScale;

    /// <summary>
    /// OnDisable only stops the routine and may leave the object half swollen.
    /// </summary>
    protected override void OnEnable() => Object.LocalScale = _orgScale;

    protected override void OnDisable() => _coPlayAnimation?.Stop();

    async Steps Bounce()
    {
        for (float timer = 0; timer < _duration; timer += Clock.Delta)
        {
            Object.LocalScale = _orgScale * BasicCurve.At(timer / _duration);
            await Wait.NextFrame;
        }

        // The loop ends before the curve reaches 1.
        Object.LocalScale = _orgScale;
    }
}
