/*
 * Component.RefreshEnabled calls Add when a component goes live and Remove when it stops, so the
 * lists here follow IsLive. Add queues the component for its start and enters it in the frame sets
 * whose callbacks its type overrides. StartNewcomers empties that queue, while RunFrames and
 * RunLateFrames walk the sets in order of arrival. Callbacks may switch components on or off in
 * the middle of a walk, which OrderedSet allows for.
 */
using System.Reflection;

namespace Hearth;

/// <summary>Everything that is live now, sorted by the callbacks it really has: most components have no frames at all.</summary>
static class LiveComponents
{
    static readonly Dictionary<Type, Callbacks> KnownTypes = [];
    static readonly OrderedSet Frames = new();
    static readonly OrderedSet LateFrames = new();
    static readonly List<Component> NotStarted = [];

    [Flags]
    enum Callbacks
    {
        None = 0,
        Frame = 1,
        LateFrame = 2,
    }

    internal static void Add(Component component)
    {
        NotStarted.Add(component);
        Callbacks has = CallbacksOf(component.GetType());
        if ((has & Callbacks.Frame) != 0)
            Frames.Add(component);
        if ((has & Callbacks.LateFrame) != 0)
            LateFrames.Add(component);
    }

    internal static void Remove(Component component)
    {
        // NotStarted keeps the component: StartIfNeeded skips what is no longer live, and a second
        // entry after switching off and on does no harm, as hasStarted is set by then.
        Frames.Remove(component);
        LateFrames.Remove(component);
    }

    internal static void StartNewcomers()
    {
        // A start may switch on more: they start before the same frame, too.
        for (int i = 0; i < NotStarted.Count; i++)
            NotStarted[i].StartIfNeeded();
        NotStarted.Clear();
    }

    internal static void RunFrames() => Frames.ForEach(static component => component.RunFrame());

    internal static void RunLateFrames() => LateFrames.ForEach(static component => component.RunLateFrame());

    internal static void Clear()
    {
        Frames.Clear();
        LateFrames.Clear();
        NotStarted.Clear();
    }

    static Callbacks CallbacksOf(Type type)
    {
        if (!KnownTypes.TryGetValue(type, out Callbacks has))
        {
            has = (Overrides(type, "OnFrame") ? Callbacks.Frame : 0) | (Overrides(type, "OnLateFrame") ? Callbacks.LateFrame : 0);
            KnownTypes[type] = has;
        }

        return has;
    }

    /// <summary>
    /// Reflection finds the most derived override, so one inherited from a class between Component
    /// and the type counts too.
    /// </summary>
    static bool Overrides(Type type, string callback) =>
        type.GetMethod(callback, BindingFlags.Instance | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);

    /// <summary>Keeps the order of arrival, and may change while it is being walked.</summary>
    sealed class OrderedSet
    {
        readonly List<Component?> members = [];
        readonly Dictionary<Component, int> places = [];

        /// <summary>
        /// The component must not be in the set yet, or its earlier slot would be lost to Remove
        /// and go on being called.
        /// </summary>
        internal void Add(Component component)
        {
            places[component] = members.Count;
            members.Add(component);
        }

        internal void Remove(Component component)
        {
            if (places.Remove(component, out int place))
                members[place] = null;
        }

        internal void ForEach(Action<Component> act)
        {
            // Whoever joins during the walk gets a first frame with the next one.
            int count = members.Count;
            // The second check is needed because a callback may call Clear and shorten the list.
            for (int i = 0; i < count && i < members.Count; i++)
            {
                if (members[i] is { } member)
                    act(member);
            }

            if (members.Count > places.Count)
                CloseGaps();
        }

        internal void Clear()
        {
            members.Clear();
            places.Clear();
        }

        void CloseGaps()
        {
            // With A, a gap and C, C moves from place 2 to 1 and the last slot is cut off.
            int next = 0;
            for (int i = 0; i < members.Count; i++)
            {
                if (members[i] is not { } member)
                    continue;
                members[next] = member;
                places[member] = next++;
            }

            members.RemoveRange(next, members.Count - next);
        }
    }
}
