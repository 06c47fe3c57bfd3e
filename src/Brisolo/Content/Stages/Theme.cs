namespace Brisolo.Content;

/// <summary>The colours that make a restaurant its own.</summary>
public sealed record Theme
{
    /// <summary>The one strong colour, on walls, awnings and signs.</summary>
    public required Color Main { get; init; }

    /// <summary>The upper part of the inner walls: a quiet neighbour of the main colour.</summary>
    public required Color Wall { get; init; }

    public Color Trim { get; init; } = Palette.White;

    public (Color Light, Color Dark) DiningFloor { get; init; } = ("#F2E3CA", "#EDBE93");

    public (Color Light, Color Dark) KitchenFloor { get; init; } = ("#E4ECEF", "#C9DDE6");

    public Color Lawn { get; init; } = Palette.Grass;
}
