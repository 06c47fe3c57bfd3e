/*
 * Makes one Swell tween for its own object between scale 1 and _scaleValue.
 */
namespace Brisolo;

/// <summary>Breathes.</summary>
public sealed class UIScale : IdleMotion
{
    public float _scaleValue = 1.1f;
    public float _scaleDuration = 0.5f;

    protected override IEnumerable<Tween> Begin() => [Swell(Object, 1, _scaleValue, _scaleDuration)];
}
