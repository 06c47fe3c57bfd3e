namespace Brisolo;

/// <summary>Opens the link that was pressed in the label beside it: <c>&lt;link=https://…&gt;</c>.</summary>
public class TMProHyperLink : Component, IPressable
{
    protected virtual void Follow(string link) => WebAddress.Open(link);

    protected override void OnWake() => Object.Get<Label>()?.CatchesPresses = true;

    void IPressable.OnPressBegan(CanvasPress press)
    {
    }

    void IPressable.OnPressHeld(CanvasPress press)
    {
    }

    void IPressable.OnPressEnded(CanvasPress press)
    {
        if (press.IsClick && Object.Get<Label>()?.LinkAt(press.Point) is { } link)
            Follow(link);
    }
}
