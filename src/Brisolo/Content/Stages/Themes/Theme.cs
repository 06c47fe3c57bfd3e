namespace Brisolo.Content;

/// <summary>What makes a restaurant its own, besides its plan. Whatever it leaves out is as in the first one.</summary>
public sealed partial record Theme
{
    readonly Color? accent;

    /// <summary>The one strong colour: on walls, counters, uniforms and boxes, its logo, its gauge and its pin on the map.</summary>
    public required Color Main { get; init; }

    /// <summary>The upper part of the inner walls: a quiet neighbour of the main colour.</summary>
    public required Color Wall { get; init; }

    /// <summary>Of edges, stripes and fences.</summary>
    public Color Trim { get; init; } = Palette.White;

    /// <summary>A second strong colour, for plain chairs, the drink bar and the stalls in the garden. Without one they are in the main colour.</summary>
    public Color Accent { get => accent ?? Main; init => accent = value; }

    /// <summary>The colours of the rest room's three stalls.</summary>
    public Color[] Stalls { get => field ?? [Main, Color.Mix(Main, Palette.White, 0.5f), Accent]; init; }

    public (Color Light, Color Dark) DiningFloor { get; init; } = ("#F2E3CA", "#EDBE93");

    public (Color Light, Color Dark) KitchenFloor { get; init; } = ("#E4ECEF", "#C9DDE6");

    public Color Lawn { get; init; } = Palette.Grass;

    public Daylight Light { get; init; } = Daylight.Noon;

    /// <summary>Its own tables, counters and gateway.</summary>
    public HouseStyle? Style { get; init; }

    /// <summary>What its logo shows, on a sheet of 96 × 96.</summary>
    public Action<Pen> Emblem { get; init; } = Foods.Burger;

    /// <summary>What its customers talk of, drawn in the same way. Without one, the emblem is a dish.</summary>
    public Action<Pen> Treat { get => field ?? Emblem; init; }

    public Func<Score> Music { get; init; } = Diner.Score;

    /// <summary>Without it, the second zone has the music of the first.</summary>
    public Func<Score>? SecondMusic { get; init; }

    /// <summary>Changes the uniform, which is in the main colour already.</summary>
    public Func<PersonLook, PersonLook> DressWorker { get; init; } = static worker => worker;

    /// <summary>One for each food of its <see cref="Menu"/>, the second zone's last.</summary>
    internal MenuItem[] Dishes { get; init; } = [];
}
