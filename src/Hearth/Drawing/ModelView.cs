namespace Hearth;

/// <summary>Shows a mesh where its object stands.</summary>
public sealed class ModelView : Component, IColored
{
    public static LiveSet<ModelView> Live { get; } = new();

    public Mesh? Mesh { get; set; }

    /// <summary>Multiplies the mesh's colours; an opacity below 1 lets the model fade.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>How far the model shines by itself, from 0 to 1: a lamp at night, a thing that was just built.</summary>
    public float Glow { get; set; }

    /// <summary>The object never moves: its mesh may be merged with those of its neighbours.</summary>
    public bool IsStill { get; set; }

    public bool CastsShadow { get; set; } = true;

    Color IColored.Color { get => Tint; set => Tint = value; }

    protected override void OnEnable() => Live.Add(this);

    protected override void OnDisable() => Live.Remove(this);
}
