namespace Hearth;

/// <summary>One that takes a press over from the control inside it once the finger moves along: a scroll view.</summary>
public interface IDraggable : IPressable
{
    bool WantsDrag(CanvasPress press);
}
