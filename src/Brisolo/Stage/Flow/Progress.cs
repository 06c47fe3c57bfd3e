namespace Brisolo;

/// <summary>One goal: what must stand for it, and what appears once it is reached.</summary>
public sealed record Progress
{
    public int starLevel { get; init; }

    /// <summary>All of these must stand. None at all is reached at once; without a list the goal is never reached.</summary>
    public SceneObject[]? checkObjects { get; init; }

    public SceneObject[] createObjects { get; init; } = [];

    public SceneObject[] disableObjects { get; init; } = [];

    /// <summary>Pads that appear, each with one upgrade more to buy.</summary>
    public SceneObject[] upgradeAreaObjects { get; init; } = [];

    public SceneObject[] districtAreaObjects { get; init; } = [];

    public FloorLock? floorLock { get; init; }

    /// <summary>Keeps the camera where it is.</summary>
    public bool noFocus { get; init; }

    public Action? progressEvent { get; init; }

    /// <summary>All that it asks for stands, and so does whatever it will upgrade: another row of goals may build that.</summary>
    public bool IsStanding =>
        checkObjects != null
        && Array.TrueForAll(checkObjects, static thing => thing.ActiveInHierarchy)
        && Array.TrueForAll(upgradeAreaObjects, static pad => pad.Get<GradeArea>() is not { Station.IsStanding: false });
}
