using Brisolo.Content;

namespace Brisolo;

/// <summary>Windows that lie over the game, and what they are made of.</summary>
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

    public static Button AddCloseButton(this SceneObject panel, Action close)
    {
        Button button = panel.AddIconButton("CloseButton", ButtonColor.Red, "IconClose", 64);
        button.Object.Get<UiRect>()!.Pin(Anchor.TopRight, -14, -18);
        button.Clicked += close;
        return button;
    }

    public static Toggle AddSwitch(this SceneObject parent, string name, bool isOn)
    {
        var thing = new SceneObject(name, parent);
        thing.Add<Image>().Color = Color.Clear;
        thing.Get<UiRect>()!.Sized(92, 48);
        (SceneObject on, SceneObject off) = (thing.AddPicture("On", "SwitchOn").Object, thing.AddPicture("Off", "SwitchOff").Object);
        return thing.Add<Toggle>(toggle => (toggle.OnLook, toggle.OffLook, toggle.IsOn) = (on, off, isOn));
    }

    /// <summary>A list to scroll through. Put its entries below <see cref="ScrollView.Content"/>: they line up by themselves.</summary>
    public static ScrollView AddList(this SceneObject parent, string name, float spacing = 12)
    {
        var window = new SceneObject(name, parent);
        window.Add<Image>().Color = Color.Clear;
        UiRect content = window.AddBox("Content").Band(Anchor.Top, 0, 0);
        content.Object.Add<RowLayout>(column => (column.IsColumn, column.Spacing, column.Align) = (true, spacing, Anchor.Top));
        content.Object.Add<ContentFitter>().FitsWidth = false;
        return window.Add<ScrollView>(list => list.Content = content);
    }
}
