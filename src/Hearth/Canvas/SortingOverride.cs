namespace Hearth;

/// <summary>Lifts its object, and all below it, out of the order of its canvas: drawn and hit as if it had a canvas of that order.</summary>
public sealed class SortingOverride : Component
{
    public int Order { get; set; }
}
