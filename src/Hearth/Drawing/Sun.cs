namespace Hearth;

/// <summary>The light of a scene. It shines along its object's forward direction.</summary>
public sealed class Sun : Component
{
    public static LiveSet<Sun> Live { get; } = new();

    public Color Color { get; set; } = new(1, 0.93f, 0.80f);

    public float Strength { get; set; } = 1.08f;

    /// <summary>What lights the tops of things.</summary>
    public Color Sky { get; set; } = new(0.70f, 0.745f, 0.95f);

    /// <summary>What the floor throws back from below.</summary>
    public Color Ground { get; set; } = new(0.72f, 0.55f, 0.45f);

    protected override void OnEnable() => Live.Add(this);

    protected override void OnDisable() => Live.Remove(this);
}
