namespace Hearth;

/// <summary>One scene of the game, such as the loading screen or the restaurants: what it is called and how it is built.</summary>
public sealed class Scene(string name, Action build)
{
    public string Name { get; } = name;

    /// <summary>False while the scene is being built: its objects wake together once all of them stand.</summary>
    internal bool IsLive { get; private set; }

    internal List<SceneObject> Roots { get; } = [];

    internal void Open()
    {
        build();
        IsLive = true;
        SceneObject.Raise(Roots);
    }

    internal void Close()
    {
        // What somebody puts up while the scene goes down never wakes, and goes with it.
        IsLive = false;
        while (Roots.Count > 0)
            Roots[^1].Destroy();
    }
}
