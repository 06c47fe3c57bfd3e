/*
 * Runs a move and a swell with the same duration and easing, so that size keeps pace with place.
 */
namespace Brisolo;

/// <summary>Glides towards the player and back, growing as it comes nearer.</summary>
public sealed class UISkate : IdleMotion
{
    const float FarScale = 0.9f;
    static readonly Vector3 Reach = new(50, 35, 0);

    public float _scaleValue = 1.05f;
    public float _duration = 1;

    protected override IEnumerable<Tween> Begin()
    {
        // Read before the object is moved, as both ends depend on it: x runs from middle + 50 to
        // middle - 50.
        Vector3 middle = Object.LocalPosition;
        Object.LocalPosition = middle + Reach;
        return [ToAndFro(Object.TweenLocalPosition(middle - Reach, _duration), Ease.InQuad), Swell(Object, FarScale, _scaleValue, _duration, Ease.InQuad)];
    }
}
