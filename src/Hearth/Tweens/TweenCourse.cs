namespace Hearth;

/// <summary>The way a value takes from where it starts, for each share of that way.</summary>
delegate Vector4 TweenCourse(TweenRun run, float share);
