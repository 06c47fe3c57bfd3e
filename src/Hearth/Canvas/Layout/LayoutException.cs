namespace Hearth;

/// <summary>Keeps an element where it is: rows and grids pass it over.</summary>
public sealed class LayoutException : Component;
