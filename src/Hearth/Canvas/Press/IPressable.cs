namespace Hearth;

/// <summary>A component that wants the presses on its object and on what lies in it.</summary>
public interface IPressable
{
    void OnPressBegan(CanvasPress press);

    /// <summary>Every frame while the finger stays down.</summary>
    void OnPressHeld(CanvasPress press);

    void OnPressEnded(CanvasPress press);
}
