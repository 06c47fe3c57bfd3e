namespace Hearth;

/// <summary>How one asset is made, and the asset once it has been.</summary>
sealed class Recipe<T>(Func<T> make)
    where T : class
{
    T? made;
    WeakReference<T>? unloaded;

    internal T Asset => made ??= unloaded != null && unloaded.TryGetTarget(out T? stillUsed) ? stillUsed : make();

    internal void Unload(T asset)
    {
        if (ReferenceEquals(made, asset))
            (unloaded, made) = (new WeakReference<T>(asset), null);
    }
}
