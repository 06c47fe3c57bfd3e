namespace Hearth;

/// <summary>A part of space that notices what enters and leaves it.</summary>
public abstract class Volume : Component
{
}
