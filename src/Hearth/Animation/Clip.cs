namespace Hearth;

/// <summary>A movement written as code: changes a resting pose into the one that the figure has at <paramref name="seconds"/>.</summary>
public delegate void Clip(float seconds, Pose pose);
