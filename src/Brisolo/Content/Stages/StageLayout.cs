namespace Brisolo.Content;

/// <summary>A restaurant as its designer wrote it down: where everything stands, walks and drives, and what stands around it.</summary>
public sealed record StageLayout
{
    public required Theme Theme { get; init; }

    /// <summary>Where the player starts.</summary>
    public required Place FirstPosition { get; init; }

    /// <summary>Room for all that can be built, by the name of what will stand there.</summary>
    public required IReadOnlyDictionary<string, Place> Places { get; init; }

    /// <summary>The ways of queues and cars, from the entry to the front; their legs run along x or z.</summary>
    public required IReadOnlyDictionary<string, Vector3[]> Paths { get; init; }

    /// <summary>The floor that people may walk on.</summary>
    public required WalkArea[] Walkable { get; init; }

    /// <summary>What belongs to the first and to the second zone, the land around the house included.</summary>
    public required WalkArea[] Zones { get; init; }

    public required Section[] Scenery { get; init; }

    /// <summary>What stands there from the first day, by its place.</summary>
    public required IReadOnlyCollection<string> FirstDay { get; init; }

    /// <summary>Puts up what can be built.</summary>
    internal Action<Furnisher, Stage> Furnish { get; init; } = static (_, _) => { };
}
