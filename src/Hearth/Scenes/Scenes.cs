namespace Hearth;

/// <summary>The scenes of the game, the one that is open, and the objects that outlive them.</summary>
public static class Scenes
{
    static readonly Dictionary<int, Scene> Known = [];
    static Scene? next;

    public static Scene? Current { get; private set; }

    /// <summary>Everything at the top of the tree: the open scene's objects, then those kept across scenes.</summary>
    public static IEnumerable<SceneObject> Roots => (Current?.Roots ?? []).Concat(KeptObjects);

    internal static List<SceneObject> KeptObjects { get; } = [];

    /// <summary>Makes a scene known. <paramref name="build"/> puts its objects up each time it is loaded.</summary>
    public static void Define(int index, string name, Action build) => Known[index] = new Scene(name, build);

    /// <summary>Asks for a scene. It takes the place of the open one at the start of the next frame.</summary>
    public static void Load(int index) =>
        next = Known.GetValueOrDefault(index) ?? throw new ArgumentException($"There is no scene {index}.");

    public static void Load(string name) =>
        next = Known.Values.FirstOrDefault(scene => scene.Name == name) ?? throw new ArgumentException($"There is no scene {name}.");

    /// <summary>The first live component of a kind anywhere, or null.</summary>
    public static T? Find<T>(bool includeHidden = false)
        where T : class
    {
        foreach (SceneObject root in Roots)
        {
            if (root.GetInChildren<T>(includeHidden) is { } found)
                return found;
        }

        return null;
    }

    public static List<T> FindAll<T>(bool includeHidden = false)
        where T : class
    {
        var found = new List<T>();
        foreach (SceneObject root in Roots)
            root.Collect(found, includeHidden);
        return found;
    }

    /// <summary>The first object of that name, hidden or not.</summary>
    public static SceneObject? FindObject(string name) => SceneObject.FindIn(Roots, name);

    internal static void OpenNext()
    {
        if (next is not { } scene)
            return;
        next = null;
        Current?.Close();
        Current = scene;
        scene.Open();
    }

    internal static void Reset()
    {
        Current?.Close();
        foreach (SceneObject kept in KeptObjects.ToArray())
            kept.Destroy();
        Current = next = null;
        Known.Clear();
    }
}
