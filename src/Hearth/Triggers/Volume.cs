namespace Hearth;

/// <summary>A part of space that notices what enters and leaves it. It moves, turns and grows with its object.</summary>
public abstract class Volume : Component
{
    Solid solid;
    int solidPose;
    bool hasNewShape = true;

    /// <summary>Bodies (the player, guests, cars) are what volumes notice. Two volumes without a body never meet.</summary>
    public bool IsBody { get; set; }

    /// <summary>Those it overlaps, as far as both have been told.</summary>
    [field: StartsFresh]
    internal List<Volume> Touching { get; } = new(16);

    internal ref readonly Solid Solid => ref solid;

    /// <summary>Whether a point of the world lies inside.</summary>
    public bool Contains(Vector3 world)
    {
        Settle();
        return solid.Contains(world);
    }

    /// <summary>Whether the two overlap, as far as both have been told.</summary>
    public bool Touches(Volume other) => Touching.Contains(other);

    /// <summary>Brings the solid in line with the object's pose.</summary>
    internal void Settle()
    {
        if (!hasNewShape && solidPose == Object.PoseVersion)
            return;
        hasNewShape = false;
        solidPose = Object.PoseVersion;
        solid = MakeSolid();
    }

    private protected abstract Solid MakeSolid();

    private protected void Reshape<T>(ref T part, T value)
    {
        part = value;
        hasNewShape = true;
    }

    protected override void OnEnable() => Triggers.Add(this);

    protected override void OnDisable() => Triggers.Remove(this);
}
