namespace Hearth;

/// <summary>An element that knows how much room it wants.</summary>
public interface ISized
{
    Vector2 PreferredSize { get; }
}
