/*
 * Loops one spin by _rotateVector; linear easing keeps the speed even, so that no halt shows
 * between turns.
 */
namespace Brisolo;

/// <summary>Turns round and round.</summary>
public sealed class UIRotation : IdleMotion
{
    public Vector3 _rotateVector = new(0, 0, -360);
    public float _rotateDuration = 10;

    protected override IEnumerable<Tween> Begin() => [Object.TweenSpin(_rotateVector, _rotateDuration).Ease(Ease.Linear).Loop()];
}
