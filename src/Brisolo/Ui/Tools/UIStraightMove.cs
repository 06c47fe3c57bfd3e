namespace Brisolo;

/// <summary>Moves something on the screen from one place to another, again and again: a hand that shows how to swipe.</summary>
public sealed class UIStraightMove : IdleMotion
{
    const float MOVE_ANIMATION_TIME = 1;
    const float DELAY_TIME = 0.5f;

    public UiRect _rtf = null!;
    public Curve? _animationCurve;
    public Vector3 _startPosition;
    public Vector3 _goalPosition;

    protected override IEnumerable<Tween> Begin()
    {
        _rtf.Object.LocalPosition = _startPosition;
        Tween move = _rtf.Object.TweenLocalPosition(_goalPosition, MOVE_ANIMATION_TIME).Curve(_animationCurve);
        return [Tweens.Sequence().Then(move).Wait(DELAY_TIME).Loop()];
    }
}
