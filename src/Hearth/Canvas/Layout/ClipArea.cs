namespace Hearth;

/// <summary>Nothing below its object shows, or can be pressed, outside the object's rectangle.</summary>
public sealed class ClipArea : Component;
