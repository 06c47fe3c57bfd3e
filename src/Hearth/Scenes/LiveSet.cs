using System.Runtime.InteropServices;

namespace Hearth;

/// <summary>
/// The live components of one kind, for whoever looks at all of them in every frame, such as the renderer.
/// They join when they are enabled and stand in no order.
/// </summary>
public sealed class LiveSet<T>
    where T : Component
{
    readonly List<T> members = [];
    readonly Dictionary<T, int> places = [];

    public ReadOnlySpan<T> Members => CollectionsMarshal.AsSpan(members);

    internal void Add(T component)
    {
        places[component] = members.Count;
        members.Add(component);
    }

    internal void Remove(T component)
    {
        if (!places.Remove(component, out int place))
            return;
        T last = members[^1];
        members.RemoveAt(members.Count - 1);
        if (last == component)
            return;
        members[place] = last;
        places[last] = place;
    }
}
