namespace Hearth;

/// <summary>A part of a figure that moves as one. <see cref="Joint"/> is the point it turns about, in the figure's space while it rests.</summary>
public sealed record Bone(string Name, string? Parent, Vector3 Joint);
