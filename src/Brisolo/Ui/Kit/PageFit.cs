namespace Brisolo;

/// <summary>Stretches the panel of a screen of its own from top to bottom. On wide screens it is wider, and drawn larger.</summary>
sealed class PageFit : LayoutBox
{
    const float Margin = 24;
    const float WideScale = 1.2f;
    const float WiderBy = 1.6f;
    const float WiderForHalves = 2.2f;
    const float HeightOfHalves = 860;       // side by side they don't fill the screen
    const float RoomForPurses = 250;        // on either side

    public float Width { get; set; }

    public override void Arrange()
    {
        bool isWide = PanelFit.IsWide;
        float scale = isWide ? WideScale : 1;
        float wanted = Width * (Halves.AreSideBySide ? WiderForHalves : WiderBy);
        float width = isWide ? MathF.Min(wanted, (Screen.Size.X - (2 * RoomForPurses)) / scale) : Screen.Size.X - (2 * Margin);
        float room = Screen.Size.Y - PanelFit.Headroom - Margin;
        float height = Halves.AreSideBySide ? MathF.Min(HeightOfHalves, room / scale) : room / scale;
        Rect.Pin(Anchor.Bottom, 0, Margin + ((room - (height * scale)) / 2)).Sized(width, height);
        Object.LocalScale = new Vector3(scale);
    }
}
