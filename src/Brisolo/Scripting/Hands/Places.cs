namespace Brisolo.Scripting;

/// <summary>Where things are, and where one stands to use them.</summary>
public static class Places
{
    const float ThingReach = 3;             // metres from the middle of a thing to where one can stand

    /// <summary>
    /// The thing of that name, in the current restaurant if it has one. The one nearest to the top of the tree wins:
    /// a station's own name goes before that of a model inside another station.
    /// </summary>
    public static SceneObject? Named(string name) =>
        Outermost([gameManager.CurStage.Object], name) ?? Outermost([.. Scenes.Roots], name);

    /// <summary>The middle of a thing's floor, or the nearest place beside it; null where nobody can stand.</summary>
    public static Vector3? FloorAt(SceneObject thing) =>
        FloorNear(thing.GetInChildren<BoxVolume>() is { } area ? area.Object.ToWorld(area.Center) : thing.Position, ThingReach);

    public static Vector3? FloorNear(Vector3 place, float within) =>
        Navigation.FindNearest(place with { Y = 0 }, within, out Vector3 floor) ? floor : null;

    /// <summary>All of a kind that stand in the restaurant now, the nearest to the player first.</summary>
    public static IEnumerable<T> Nearest<T>()
        where T : Component
    {
        Stage stage = gameManager.CurStage;
        return stage.Object.GetAllInChildren<T>().OrderBy(thing => Vector3.DistanceSquared(thing.Object.Position, stage.Player.Object.Position));
    }

    static SceneObject? Outermost(List<SceneObject> level, string name) => level.Count == 0
        ? null
        : level.Find(thing => thing.Name == name) ?? Outermost([.. level.SelectMany(static thing => thing.Children)], name);
}
