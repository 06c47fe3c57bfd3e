namespace Hearth;

/// <summary>A point that a <see cref="Curve"/> runs through, and how steeply it comes and goes there.</summary>
public readonly record struct CurveKey(float Time, float Value, float SlopeBefore = 0, float SlopeAfter = 0);
