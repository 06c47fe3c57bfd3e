namespace Hearth;

/// <summary>
/// A thing in the scene: a name, a place in the tree, a pose, and the components that give it behaviour and looks.
/// Switching is in SceneObject.Activity.cs, poses are in SceneObject.Pose.cs, searching in SceneObject.Find.cs.
/// </summary>
public sealed partial class SceneObject
{
    readonly List<SceneObject> children = new(2);
    readonly List<Component> components = [];
    Scene? scene;

    /// <summary>
    /// Makes an object below <paramref name="parent"/>, or at the top of the current scene. One that is made
    /// switched off can be fitted out before anything on it wakes.
    /// </summary>
    public SceneObject(string name, SceneObject? parent = null, bool active = true)
    {
        Name = name;
        this.active = active;
        MoveTo(parent, Scenes.Current);
        RefreshActivity();
    }

    /// <summary>Grows with every change of any tree, so that drawing code can tell when to look again.</summary>
    public static int TreeVersion { get; private set; }

    public string Name { get; set; }

    /// <summary>One of the <see cref="Layers"/>. It holds for this object alone, not for those below it.</summary>
    public int Layer
    {
        get;
        set => field = value is >= 0 and < Layers.Count ? value : throw new ArgumentOutOfRangeException(nameof(value));
    }

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => children;

    public IReadOnlyList<Component> Components => components;

    public bool IsDestroyed { get; private set; }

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

    List<SceneObject> Siblings => Parent?.children ?? scene?.Roots ?? Scenes.KeptObjects;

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

    /// <summary>Hangs the object below another one, or at the top of the tree; there it comes last.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPose = true)
    {
        if (parent == Parent || IsDestroyed)
            return;
        if (parent is { IsDestroyed: true })
            throw new ArgumentException($"{Name} can't be put below {parent.Name}, which was destroyed.");
        if (parent?.IsWithin(this) == true)
            throw new ArgumentException($"{Name} can't be put below itself.");

        (Vector3 position, Quaternion rotation, Vector3 scale) = (Position, Rotation, Scale);
        Scene? sceneBefore = Scene;
        Siblings.Remove(this);
        MoveTo(parent, sceneBefore);
        if (keepWorldPose)
            SetWorldPose(position, rotation, scale);
        RefreshActivity();
    }

    /// <summary>Takes the object out of its scene: it lives on when the next scene loads.</summary>
    public void KeepAcrossScenes()
    {
        SetParent(null);
        Siblings.Remove(this);
        MoveTo(null, null);
        RefreshActivity();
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

    public override string ToString() => Name;

    internal void Forget(Component component) => components.Remove(component);

    internal void Adopt(Component component)
    {
        component.AttachTo(this);
        components.Add(component);
        TreeVersion++;
        if (!ActiveInHierarchy)
            return;
        component.WakeIfNeeded();
        component.RefreshEnabled();
    }

    void MoveTo(SceneObject? parent, Scene? sceneWithoutParent)
    {
        Parent = parent;
        scene = parent == null ? sceneWithoutParent : null;
        Siblings.Add(this);
        TreeVersion++;
        MarkMoved();
    }
}
