namespace Hearth;

/// <summary>Looking for parts and neighbours.</summary>
public sealed partial class SceneObject
{
    /// <summary>The first component of a kind on this object, or null.</summary>
    public T? Get<T>()
        where T : class
    {
        foreach (Component component in components)
        {
            if (component is T found)
                return found;
        }

        return null;
    }

    /// <summary>The component of a kind, added when the object has none yet.</summary>
    public T GetOrAdd<T>()
        where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first of a kind on this object or below it.</summary>
    public T? GetInChildren<T>(bool includeHidden = false)
        where T : class
    {
        if (!includeHidden && !ActiveInHierarchy)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (SceneObject child in children)
        {
            if (child.GetInChildren<T>(includeHidden) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>All of a kind on this object and below it, parents before children.</summary>
    public List<T> GetAllInChildren<T>(bool includeHidden = false)
        where T : class
    {
        var found = new List<T>();
        Collect(found, includeHidden);
        return found;
    }

    /// <summary>The nearest of a kind on this object or above it.</summary>
    public T? GetInParents<T>()
        where T : class
    {
        for (SceneObject? above = this; above != null; above = above.Parent)
        {
            if (above.Get<T>() is { } found)
                return found;
        }

        return null;
    }

    /// <summary>Whether this is the other object, or lies anywhere below it.</summary>
    public bool IsWithin(SceneObject other) => this == other || Parent?.IsWithin(other) == true;

    /// <summary>A child by its path, such as "Body/Head".</summary>
    public SceneObject? Find(string path)
    {
        SceneObject? at = this;
        foreach (Range name in path.AsSpan().Split('/'))
            at = at?.ChildCalled(path.AsSpan(name));
        return at;
    }

    /// <summary>The first object of that name at any depth below this one.</summary>
    public SceneObject? FindDeep(string name) => FindIn(children, name);

    internal static SceneObject? FindIn(IEnumerable<SceneObject> trees, string name)
    {
        foreach (SceneObject top in trees)
        {
            if (top.Name == name)
                return top;
            if (top.FindDeep(name) is { } found)
                return found;
        }

        return null;
    }

    internal void Collect<T>(List<T> found, bool includeHidden)
        where T : class
    {
        if (!includeHidden && !ActiveInHierarchy)
            return;
        foreach (Component component in components)
        {
            if (component is T match)
                found.Add(match);
        }

        foreach (SceneObject child in children)
            child.Collect(found, includeHidden);
    }

    SceneObject? ChildCalled(ReadOnlySpan<char> name)
    {
        foreach (SceneObject child in children)
        {
            if (name.SequenceEqual(child.Name))
                return child;
        }

        return null;
    }
}
