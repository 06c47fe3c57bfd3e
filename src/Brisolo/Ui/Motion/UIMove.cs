/*
 * Places the object at the position it woke with plus _limitValue times share; starting from the
 * stored position each time keeps offsets from adding up.
 */
namespace Brisolo;

/// <summary>Sways to and fro.</summary>
public sealed class UIMove : Swing
{
    Vector3 _initPos;

    public Vector3 _limitValue;

    public float MoveTime { get; set; } = 1;

    protected override float Seconds => MoveTime;

    protected override void OnWake() => _initPos = Object.LocalPosition;

    protected override void Show(float share) => Object.LocalPosition = _initPos + (_limitValue * share);
}
