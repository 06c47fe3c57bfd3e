/*
 * Makes one Swell tween for each entry of _transform, all with the same scale and duration; an
 * empty array gives none.
 */
namespace Brisolo;

/// <summary>Lets several things breathe in step.</summary>
public sealed class UIScaleGroup : IdleMotion
{
    public SceneObject[] _transform = [];
    public float _scaleValue = 1.1f;
    public float _scaleDuration = 0.5f;

    protected override IEnumerable<Tween> Begin() => _transform.Select(thing => Swell(thing, 1, _scaleValue, _scaleDuration));
}
