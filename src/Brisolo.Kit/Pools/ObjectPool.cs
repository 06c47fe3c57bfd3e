namespace Vantrel.Util;

/// <summary>A pool of scene objects, such as the rows of a list. Returned ones are switched off; whoever gets one switches it on.</summary>
public sealed class ObjectPool<T>(T origin, Func<T, T?> generator, int capacity) : PoolBase<T>(origin, generator, Terminator, capacity)
    where T : Component
{
    /// <summary>Makes its items by cloning <paramref name="origin"/> under <paramref name="initParent"/>.</summary>
    public ObjectPool(T origin, SceneObject initParent, int capacity)
        : this(origin, initParent, null, capacity)
    {
    }

    public ObjectPool(T origin, SceneObject initParent, Action<T>? initializer, int capacity)
        : this(origin, template => Clone(template, initParent, initializer), capacity)
    {
    }

    /// <summary>Whether returned items are switched off.</summary>
    public bool InactiveObject { get; set; } = true;

    public static void Terminator(T item)
    {
        if (item.Exists())
            item.Object.Destroy();
    }

    protected override void OnReturn(T item)
    {
        if (InactiveObject && item.Exists())
            item.Object.Active = false;
    }

    static T? Clone(T origin, SceneObject parent, Action<T>? initializer)
    {
        T? copy = origin.Object.Clone(parent).Get<T>();
        if (copy != null)
            initializer?.Invoke(copy);
        return copy;
    }
}
