namespace Brisolo;

/// <summary>Lets a thing swell and shrink for as long as it is shown.</summary>
public sealed class Bounce : IdleMotion
{
    const float Largest = 1.1f;

    /// <summary>Seconds from small to large.</summary>
    public float _time = 1;

    protected override IEnumerable<Tween> Begin() => [ToAndFro(Object.TweenScale(Largest, _time), Ease.OutQuad)];
}
