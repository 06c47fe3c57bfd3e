namespace Brisolo;

/// <summary>Lets a thing swell and shrink for as long as it is shown.</summary>
public sealed class Bounce : Component
{
    const float Largest = 1.1f;

    Tween _tween;

    /// <summary>Seconds from small to large.</summary>
    public float _time = 1;

    protected override void OnWake() =>
        _tween = Object.TweenScale(Largest, _time).Loop(-1, LoopKind.BackAndForth).Id(Kit.TweenId).Stay().Pause();

    protected override void OnEnable() => _tween.Restart();

    protected override void OnDisable() => _tween.Pause();
}
