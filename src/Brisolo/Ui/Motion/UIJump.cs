/*
 * Starts one tween towards a point _height above the local Y that Begin reads: from 10 the object
 * rises to 60.
 */
namespace Brisolo;

/// <summary>Hops on the spot.</summary>
public sealed class UIJump : IdleMotion
{
    public float _height = 50;
    public float _duration = 0.5f;

    protected override IEnumerable<Tween> Begin() => [ToAndFro(Object.TweenLocalPositionY(Object.LocalPosition.Y + _height, _duration), Ease.OutQuad)];
}
