using System.Numerics;

namespace Hearth;

/// <summary>
/// A thing in the scene: a name, a place in the tree, a pose, and the components that give it behaviour and looks.
/// Poses are in SceneObject.Pose.cs, searching in SceneObject.Find.cs.
/// </summary>
public sealed partial class SceneObject
{
    readonly List<SceneObject> children = [];
    readonly List<Component> components = [];
    bool active;

    /// <summary>
    /// Makes an object below <paramref name="parent"/>, or at the top of the current scene. One that is made
    /// switched off can be fitted out before anything on it wakes.
    /// </summary>
    public SceneObject(string name, SceneObject? parent = null, bool active = true)
    {
        Name = name;
        this.active = active;
        MoveTo(parent, Scenes.Current);
    }

    public string Name { get; set; }

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => children;

    public IReadOnlyList<Component> Components => components;

    public bool IsDestroyed { get; private set; }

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

    /// <summary>The scene that this object goes away with; null for objects that are kept across scenes.</summary>
    public Scene? Scene => Parent != null ? Parent.Scene : scene;

    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            List<SceneObject> siblings = Siblings;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            TreeVersion++;
        }
    }

    /// <summary>Grows with every change of any tree, so that drawing code can tell when to look again.</summary>
    public static int TreeVersion { get; private set; }

    Scene? scene;

    List<SceneObject> Siblings => Parent?.children ?? scene?.RootList ?? Scenes.KeptObjects;

    public T Add<T>()
        where T : Component, new()
    {
        var component = new T();
        Adopt(component);
        return component;
    }

    /// <summary>Adds a component and sets it up before it wakes.</summary>
    public T Add<T>(Action<T> setUp)
        where T : Component, new()
    {
        var component = new T();
        component.AttachTo(this);
        setUp(component);
        Adopt(component);
        return component;
    }

    public void SetParent(SceneObject? parent, bool keepWorldPose = true)
    {
        if (parent is { IsDestroyed: true })
            throw new ArgumentException($"{Name} can't be put below {parent.Name}, which was destroyed.");
        for (SceneObject? above = parent; above != null; above = above.Parent)
        {
            if (above == this)
                throw new ArgumentException($"{Name} can't be put below itself.");
        }

        (Vector3 position, Quaternion rotation, Vector3 scale) = (Position, Rotation, Scale);
        Scene? sceneBefore = Scene;
        Siblings.Remove(this);
        MoveTo(parent, sceneBefore);
        if (keepWorldPose)
            SetWorldPose(position, rotation, scale);
    }

    /// <summary>Takes the object out of its scene: it lives on when the next scene loads.</summary>
    public void KeepAcrossScenes()
    {
        SetParent(null);
        Siblings.Remove(this);
        MoveTo(null, null);
    }

    /// <summary>Ends the object and all below it at once. From then on it counts as missing everywhere.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        Active = false;
        foreach (SceneObject child in children.ToArray())
            child.Destroy();
        foreach (Component component in components.ToArray())
            component.Destroy();
        IsDestroyed = true;
        Siblings.Remove(this);
        TreeVersion++;
    }

    internal void Forget(Component component) => components.Remove(component);

    /// <summary>
    /// Brings the object and all below it in line with the switches above them. Everything wakes before anything
    /// is enabled, so that a part may call its neighbours as soon as it is enabled itself.
    /// </summary>
    internal void RefreshActivity()
    {
        bool parentIsLive = Parent?.ActiveInHierarchy ?? scene?.IsLive ?? true;
        bool shouldLive = active && parentIsLive && !IsDestroyed;
        if (shouldLive == ActiveInHierarchy)
            return;

        TreeVersion++;
        if (!shouldLive)
        {
            MarkDead();
            return;
        }

        var risen = new List<Component>();
        MarkLive(risen);
        foreach (Component component in risen)
            component.WakeIfNeeded();
        foreach (Component component in risen)
            component.RefreshEnabled();
    }

    void MoveTo(SceneObject? parent, Scene? sceneWithoutParent)
    {
        Parent = parent;
        scene = parent == null ? sceneWithoutParent : null;
        Siblings.Add(this);
        TreeVersion++;
        MarkMoved();
        RefreshActivity();
    }

    void MarkLive(List<Component> risen)
    {
        ActiveInHierarchy = true;
        risen.AddRange(components);
        foreach (SceneObject child in children)
        {
            if (child.active && !child.ActiveInHierarchy)
                child.MarkLive(risen);
        }
    }

    void MarkDead()
    {
        ActiveInHierarchy = false;
        for (int i = components.Count - 1; i >= 0 && !ActiveInHierarchy; i--)
        {
            if (i < components.Count)
                components[i].RefreshEnabled();
        }

        for (int i = children.Count - 1; i >= 0 && !ActiveInHierarchy; i--)
        {
            if (i < children.Count && children[i].ActiveInHierarchy)
                children[i].MarkDead();
        }
    }

    void Adopt(Component component)
    {
        component.AttachTo(this);
        components.Add(component);
        TreeVersion++;
        if (!ActiveInHierarchy)
            return;
        component.WakeIfNeeded();
        component.RefreshEnabled();
    }

    public override string ToString() => Name;
}
