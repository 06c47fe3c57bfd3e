namespace Brisolo.Content;

/// <summary>The floor that a kind of station needs, in its own coordinates: its middle at 0, its front looking along +z.</summary>
public sealed record StationPlaces(float Width, float Depth)
{
    /// <summary>Where it is paid for, if not on its own floor.</summary>
    public Place? Pad { get; init; }

    public Vector3? UpgradePad { get; init; }

    /// <summary>Over which spot the button for another look hovers, if not halfway to the upgrade pad.</summary>
    public Vector3? LookButton { get; init; }

    /// <summary>Where its money piles up, if not on its own floor.</summary>
    public Place? Pile { get; init; }

    /// <summary>Where the first customer or car of its queue stands.</summary>
    public Vector3? QueueFront { get; init; }

    public Vector3? SecondQueueFront { get; init; }

    /// <summary>Where a rider waits for what was ordered by phone.</summary>
    public Place? RiderSpot { get; init; }

    /// <summary>From where cars drive off.</summary>
    public Vector3? WayOutStart { get; init; }

    /// <summary>It is land, on which scenery and other stations stand.</summary>
    public bool IsLand { get; init; }
}
