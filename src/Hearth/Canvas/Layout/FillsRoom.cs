namespace Hearth;

/// <summary>Its object takes the room that its row or column has left. Several side by side share it evenly.</summary>
public sealed class FillsRoom : Component
{
    public bool Width { get; set; } = true;

    public bool Height { get; set; }
}
