namespace Hearth;

/// <summary>Shows a person: a body moved by bones, in the wearer's own colours, with hair, hat and tools that can be changed.</summary>
public sealed class PersonView : Component
{
    /// <summary>How many colours a person has; corners of a mesh name them from 1 on.</summary>
    public const int DyeCount = 8;

    readonly Dictionary<string, Mesh> worn = [];

    public static LiveSet<PersonView> Live { get; } = new();

    public Mesh? Body { get; set; }

    /// <summary>Multiplies all colours; an opacity below 1 lets the person fade.</summary>
    public Color Tint { get; set; } = Color.White;

    public bool CastsShadow { get; set; } = true;

    /// <summary>The wearer's colours by the numbers that the corners of a mesh name; the first, 0, is never used.</summary>
    public Color[] Dyes { get; } = [.. Enumerable.Repeat(Color.White, DyeCount + 1)];

    /// <summary>What the person wears, by slot, such as "Hat" or "Hair".</summary>
    public IReadOnlyDictionary<string, Mesh> Worn => worn;

    /// <summary>Puts something on in place of what was in that slot; null takes it off.</summary>
    public void Wear(string slot, Mesh? mesh)
    {
        if (mesh == null)
            worn.Remove(slot);
        else
            worn[slot] = mesh;
    }

    protected override void OnEnable() => Live.Add(this);

    protected override void OnDisable() => Live.Remove(this);
}
