namespace Brisolo;

/// <summary>Moves something on the screen from one place to another, again and again: a hand that shows how to swipe.</summary>
public sealed class UIStraightMove : Component
{
    const float MOVE_ANIMATION_TIME = 1;
    const float DELAY_TIME = 0.5f;

    Tween _sequence;

    public UiRect _rtf = null!;
    public Curve? _animationCurve;
    public Vector3 _startPosition;
    public Vector3 _goalPosition;

    protected override void OnWake()
    {
        _rtf.Object.LocalPosition = _startPosition;
        _sequence = Tweens.Sequence()
            .Then(_rtf.Object.TweenLocalPosition(_goalPosition, MOVE_ANIMATION_TIME).Curve(_animationCurve))
            .Wait(DELAY_TIME)
            .Loop().Id(Kit.TweenId).For(this).Stay();
    }

    protected override void OnEnable()
    {
        _rtf.Object.LocalPosition = _startPosition;
        _sequence.Restart();
    }

    protected override void OnDisable() => _sequence.Pause();
}
