namespace Hearth;

/// <summary>Its object keeps its own place in a row, column or grid and takes no room there: a badge on a card's corner.</summary>
public sealed class OutOfLayout : Component;
