namespace Hearth;

/// <summary>Takes the presses on its rectangle, and can't be seen.</summary>
public sealed class PressArea : Graphic
{
    public PressArea() => (CatchesPresses, Color) = (true, Color.Clear);
}
