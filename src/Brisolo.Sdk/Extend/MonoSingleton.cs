namespace Zt.Extend;

/// <summary>
/// A manager of the SDK, of which there is one. It stands on an object of its own name, because messages from the
/// other side of the bridge are addressed by that name. Calls that it has no rule for go straight to its interface.
/// </summary>
public abstract class MonoSingleton<T, V> : Component, IPlatformCalls
    where T : MonoSingleton<T, V>, new()
    where V : class, IPlatformCalls
{
    static T? mInstance;
    static bool applicationIsQuitting;

    static MonoSingleton() => Java.Connected += () => applicationIsQuitting = false;

    /// <summary>Made when it is first asked for. None once it has been destroyed: nothing may be built while the program ends.</summary>
    public static T? Instance => applicationIsQuitting ? null : mInstance ??= FindInScene() ?? Create();

    public string mTag { get; private set; } = "";

    public V mInterface => field ??= init();

    void IPlatformCalls.Send(string method, params object?[] args) => mInterface.Send(method, args);

    TAnswer IPlatformCalls.Ask<TAnswer>(string method, params object?[] args) => mInterface.Ask<TAnswer>(method, args);

    /// <summary>Makes the interface of this platform.</summary>
    protected abstract V init();

    protected override void OnDestroy()
    {
        Log.Info($"{typeof(T).Name} is destroyed.");
        applicationIsQuitting = true;
        mInstance = null;
    }

    static T? FindInScene()
    {
        List<T> found = Scenes.FindAll<T>();
        if (found.Count > 1)
            Log.Error("More than 1!");
        return found.FirstOrDefault();
    }

    static T Create()
    {
        string name = typeof(T).Name;
        Log.Info("Instance Name: " + name);
        T manager = (Scenes.FindObject(name) ?? new SceneObject(name)).Add<T>();
        manager.mTag = name.Replace("Manager", "", StringComparison.Ordinal);
        manager.Object.KeepAcrossScenes();
        return manager;
    }
}
