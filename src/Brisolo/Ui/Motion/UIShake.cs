/*
 * Sets the local angles to those the object woke with, turned about Z by _limitValue times share:
 * a share of 0.5 gives 5 degrees at the default limit.
 */
namespace Brisolo;

/// <summary>Wobbles.</summary>
public sealed class UIShake : Swing
{
    Vector3 _initEulerAngles;

    /// <summary>Degrees.</summary>
    public float _limitValue = 10;

    public float ShakeTime { get; set; } = 1;

    protected override float Seconds => ShakeTime;

    protected override void OnWake() => _initEulerAngles = Object.LocalAngles;

    protected override void Show(float share) => Object.LocalAngles = _initEulerAngles + new Vector3(0, 0, _limitValue * share);
}
