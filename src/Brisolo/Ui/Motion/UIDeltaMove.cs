namespace Brisolo;

/// <summary>Drifts one way, and jumps back: for patterns that repeat.</summary>
public sealed class UIDeltaMove : IdleMotion
{
    public Vector3 _moveVector = new(720, 0, 0);
    public float _duration = 10;

    protected override IEnumerable<Tween> Begin() => [Object.TweenLocalPosition(Object.LocalPosition + _moveVector, _duration).Ease(Ease.Linear).Loop()];
}
