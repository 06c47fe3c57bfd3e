namespace Hearth;

/// <summary>
/// A point that a <see cref="Curve"/> runs through, and how steeply it comes and goes there. That is felt for a share of the
/// way to the next key, the weight: between two keys without any, the curve runs straight.
/// </summary>
public readonly record struct CurveKey(
    float Time,
    float Value,
    float SlopeBefore = 0,
    float SlopeAfter = 0,
    float WeightBefore = CurveKey.UsualWeight,
    float WeightAfter = CurveKey.UsualWeight)
{
    public const float UsualWeight = 1 / 3f;
}
