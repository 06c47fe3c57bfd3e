namespace Hearth;

/// <summary>Switches objects on and off. One that is off switches off everything below it.</summary>
public sealed partial class SceneObject
{
    // The components that are being switched on or off. All switches share the list: one within a callback uses its end.
    static readonly List<Component> Affected = [];

    bool active;

    /// <summary>The object's own switch. It counts only while all objects above are on, see <see cref="ActiveInHierarchy"/>.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value || IsDestroyed)
                return;
            active = value;
            RefreshActivity();
        }
    }

    /// <summary>Whether the object lives in the scene: switched on, like everything above it.</summary>
    public bool ActiveInHierarchy { get; private set; }

    bool ShouldLive => active && !IsDestroyed && (Parent?.ActiveInHierarchy ?? scene?.IsLive ?? true);

    /// <summary>Wakes all objects of a scene before it enables any.</summary>
    internal static void Raise(List<SceneObject> roots)
    {
        int first = Affected.Count;
        foreach (SceneObject root in roots)
        {
            if (root.ShouldLive && !root.ActiveInHierarchy)
                root.Mark(live: true);
        }

        Rise(first);
    }

    /// <summary>Brings the object and all below it in line with the switches above them.</summary>
    void RefreshActivity()
    {
        bool live = ShouldLive;
        if (live == ActiveInHierarchy)
            return;
        int first = Affected.Count;
        Mark(live);
        if (live)
            Rise(first);
        else
            Rest(first);
    }

    void Mark(bool live)
    {
        TreeVersion++;
        ActiveInHierarchy = live;
        Affected.AddRange(components);
        foreach (SceneObject child in children)
        {
            if (child.active && child.ActiveInHierarchy != live)
                child.Mark(live);
        }
    }

    // Everything wakes before anything is enabled, so that a part may call its neighbours as soon as it is enabled itself.
    static void Rise(int first)
    {
        int end = Affected.Count;
        for (int i = first; i < end; i++)
            Affected[i].WakeIfNeeded();
        for (int i = first; i < end; i++)
            Affected[i].RefreshEnabled();
        Affected.RemoveRange(first, end - first);
    }

    static void Rest(int first)
    {
        int end = Affected.Count;
        for (int i = end - 1; i >= first; i--)
            Affected[i].Rest();
        Affected.RemoveRange(first, end - first);
    }
}
