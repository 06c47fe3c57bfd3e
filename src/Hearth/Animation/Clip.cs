namespace Hearth;

/// <summary>A movement written as code: puts a resting pose where the figure stands after so many seconds.</summary>
public delegate void Clip(float seconds, Pose pose);
