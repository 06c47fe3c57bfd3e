namespace Hearth;

/// <summary>A line from a point without end, such as the one from the camera through the pointer.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction);
