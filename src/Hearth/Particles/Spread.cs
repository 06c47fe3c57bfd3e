namespace Hearth;

/// <summary>A number that is thrown anew each time, between two bounds. A plain number stands for itself.</summary>
public readonly record struct Spread(float From, float To)
{
    public static implicit operator Spread(float value) => new(value, value);

    public static implicit operator Spread((float From, float To) bounds) => new(bounds.From, bounds.To);

    internal float At(float share) => From + ((To - From) * share);
}
