using Vantrel.Util;

namespace Vantrel.UI;

/// <summary>Turns its object round and round while the game's time runs.</summary>
public sealed class UISimpleRotation : Component
{
    const float FullTurn = 360;

    float _rot;

    /// <summary>Degrees a second.</summary>
    public float RotationSpeed { get; set; }

    protected override void OnFrame()
    {
        _rot = MathUtil.Repeat(_rot + (Clock.Delta * RotationSpeed), FullTurn);
        Object.LocalAngles = new Vector3(0, 0, _rot);
    }
}
