using Brisolo.Content;

namespace Brisolo;

/// <summary>Windows that lie over the game.</summary>
public static class Popups
{
    const int TitleSize = 38;

    /// <summary>A panel in the middle of a darkened screen, with its title on a ribbon. Nothing behind it can be pressed.</summary>
    public static SceneObject AddPopup(this SceneObject screen, string title, float width, float height, string ribbon = "RibbonPurple")
    {
        Image dim = new SceneObject("Dim", screen).Add<Image>();
        dim.Color = Inks.Dim;
        dim.Rect.Stretch();
        SceneObject panel = screen.AddPanel("Panel").Rect.Sized(width, height).Object;
        SceneObject head = panel.AddPanel("Ribbon", ribbon).Rect.Pin(Anchor.Top, 0, -40).Sized(MathF.Min(420, width - 120), 90).Object;
        Label text = head.AddText("Title", title, TitleSize).Rimmed(Inks.Ink.WithAlpha(0.55f));
        text.Shrinks = true;
        text.Rect.Stretch(60, 0, 60, 14);
        return panel;
    }
}
