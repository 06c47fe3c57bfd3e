namespace Hearth;

/// <summary>Shows a person: a body moved by bones, in the wearer's own colours, with hair, hat and tools that can be changed.</summary>
public sealed class PersonView : Component
{
    /// <summary>How many colours a person has; corners of a mesh name them from 1 on.</summary>
    public const int DyeCount = 8;

    readonly Dictionary<string, Mesh> worn = [];
    Pose? pose;

    public static LiveSet<PersonView> Live { get; } = new();

    public Mesh? Body { get; set; }

    /// <summary>The bones that the body and all that is worn hang on.</summary>
    public Rig? Rig { get; set; }

    public Animator? Animator { get; set; }

    /// <summary>Multiplies all colours; an opacity below 1 lets the person fade.</summary>
    public Color Tint { get; set; } = Color.White;

    public bool CastsShadow { get; set; } = true;

    /// <summary>For the one whom the player must find at a glance: no canvas in the world covers him, and he shines through solid things.</summary>
    public bool StaysInSight { get; set; }

    /// <summary>The wearer's colours by the numbers that the corners of a mesh name; the first, 0, is never used.</summary>
    public Color[] Dyes { get; } = [.. Enumerable.Repeat(Color.White, DyeCount + 1)];

    /// <summary>What the person wears.</summary>
    public Dictionary<string, Mesh>.ValueCollection Worn => worn.Values;

    /// <summary>Puts something on in place of what was in that slot, such as "Hat"; null takes it off.</summary>
    public void Wear(string slot, Mesh? mesh)
    {
        if (mesh == null)
            worn.Remove(slot);
        else
            worn[slot] = mesh;
    }

    /// <summary>How the person holds itself at this moment; asked for only by whoever draws.</summary>
    public Pose? TakePose()
    {
        if (Rig == null)
            return null;
        if (pose?.Rig != Rig)
            pose = new Pose(Rig);
        Animator?.Sample(pose);
        return pose;
    }

    protected override void OnEnable() => Live.Add(this);

    protected override void OnDisable() => Live.Remove(this);
}
