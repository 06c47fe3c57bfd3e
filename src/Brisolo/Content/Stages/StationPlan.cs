namespace Brisolo.Content;

/// <summary>
/// A station in a restaurant's plan. Its name is the only one it has: without the number it tells the kind, and so the
/// builder, which brings pads, money pile, work spots and queue in its own coordinates.
/// </summary>
public sealed record StationPlan(string Name, float X, float Z, float Facing = 0)
{
    /// <summary>"Machine" for "Machine1".</summary>
    public string Kind => Name.TrimEnd([.. "0123456789"]);

    /// <summary>It is built when the restaurant is new, and nobody pays for it.</summary>
    public bool StandsFromStart { get; init; }

    /// <summary>Its pad asks for a video instead of money, if the publisher's switch says so.</summary>
    public bool IsForVideo { get; init; }

    /// <summary>The corners by which customers or cars come, until one more turn brings them before the station.</summary>
    public (float X, float Z)[] Approach { get; init; } = [];

    /// <summary>The corners by which cars leave.</summary>
    public (float X, float Z)[] Departure { get; init; } = [];

    /// <summary>For a plot: how much land it is.</summary>
    public (float Width, float Depth) Size { get; init; }

    /// <summary>For a machine: which kind it is. Without it, a grill.</summary>
    internal MachineLook? Looks { get; init; }

    /// <summary>For a machine in a tight kitchen, or a table by the door: where its upgrade pad lies, in its own coordinates.</summary>
    public Place? UpgradePad { get; init; }

    /// <summary>For a counter: left and right are swapped.</summary>
    public bool IsMirrored { get; init; }

    /// <summary>For a table: what its customers sit on.</summary>
    public Seating Seating { get; init; } = Seating.OnChairs;

    /// <summary>In place of the builder of its kind.</summary>
    internal StationBuilder? Builder { get; init; }

    /// <summary>Its places in its own coordinates.</summary>
    public StationPlaces Places => StationBuilders.Of(this).PlacesOf(this);

    /// <summary>The floor that the station itself takes.</summary>
    public Place Floor => new(X, Z, Facing, Places.Width, Places.Depth);

    /// <summary>The way of its queue, from the entry to the front; empty when it has none.</summary>
    public Vector3[] Queue => Places.QueueFront is { } front ? WayTo(front, Approach) : [];

    public Vector3[] SecondQueue => Places.SecondQueueFront is { } front ? WayTo(front, Approach) : [];

    /// <summary>The way by which cars leave it; empty when it has none.</summary>
    public Vector3[] WayOut => Places.WayOutStart is { } start ? [.. WayTo(start, Departure.Reverse()).Reverse()] : [];

    /// <summary>Where one of its own places lies in the restaurant.</summary>
    public Place OnStage(Place own)
    {
        Vector3 middle = OnStage(own.Position);
        return own with { X = middle.X, Z = middle.Z, Facing = (Facing + own.Facing) % 360 };
    }

    // Rounded to millimetres, so that the legs of a way run exactly along x or z.
    Vector3 OnStage(Vector3 own) =>
        Vector3.Round((new Vector3(X, 0, Z) + Vector3.Transform(own, Turns.FromAngles(0, Facing, 0))) * 1000) / 1000;

    /// <summary>Along the corners, then one turn, then straight towards the station's front.</summary>
    Vector3[] WayTo(Vector3 own, IEnumerable<(float X, float Z)> corners)
    {
        List<Vector3> way = [.. corners.Select(corner => new Vector3(corner.X, 0, corner.Z))];
        Vector3 end = OnStage(own);
        if (way is [.., var last])
            way.Add(Facing % 180 == 0 ? end with { Z = last.Z } : end with { X = last.X });
        return [.. way.Append(end).Distinct()];
    }
}
