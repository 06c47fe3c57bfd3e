namespace Hearth;

/// <summary>One scene of the game, such as the loading screen or the restaurants: what it is called and how it is built.</summary>
public sealed class Scene(int index, string name, Action build)
{
    public int Index { get; } = index;

    public string Name { get; } = name;

    public IReadOnlyList<SceneObject> Roots => RootList;

    /// <summary>False while the scene is being built: its objects wake together once all of them stand.</summary>
    public bool IsLive { get; private set; }

    internal List<SceneObject> RootList { get; } = [];

    internal void Open()
    {
        build();
        IsLive = true;
        SceneObject.Raise(RootList);
    }

    internal void Close()
    {
        // What somebody puts up while the scene goes down never wakes, and goes with it.
        IsLive = false;
        while (RootList.Count > 0)
            RootList[^1].Destroy();
    }
}
