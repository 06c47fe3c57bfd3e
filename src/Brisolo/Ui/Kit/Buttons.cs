using Brisolo.Content;

namespace Brisolo;

/// <summary>Buttons of the one family: a coloured face on a darker foot.</summary>
public static class Buttons
{
    const float Foot = 7;
    const float IconShare = 0.62f;       // of the button's height

    /// <summary>A button with room for a text and an icon on its face, see <see cref="Write"/>.</summary>
    public static Button AddButton(this SceneObject parent, string name, ButtonColor color, float width, float height)
    {
        var thing = new SceneObject(name, parent);
        thing.Add<UiRect>().Sized(width, height);
        Image face = thing.AddPanel("Face");
        face.Rect.Stretch(bottom: Foot);
        face.Foot = Foot;
        Button button = thing.Add<Button>();
        button.Face = face.Object;
        button.Touched += static () => Singletons.soundManager.OrNull()?.PlayFX(SoundId.ButtonPress);
        return button.Colored(color);
    }

    public static Button Colored(this Button button, ButtonColor color)
    {
        if (button.Face?.Get<Image>() is { } face)
            face.Picture = Pictures.Get($"Btn_{color}");
        return button;
    }

    /// <summary>Puts a text on the face, beside an icon if there is one.</summary>
    public static Label Write(this Button button, string text, float size = 30, string? icon = null)
    {
        SceneObject face = button.Face!;
        UiRect row = face.AddBox("Content").Stretch();
        row.Object.Add<RowLayout>().Spacing = size / 4;
        if (icon != null)
            row.Object.AddPicture("Icon", icon, button.Object.Get<UiRect>()!.Height * IconShare);
        Label label = row.Object.AddText("Text", text, size);
        bool liesOnWhite = face.Get<Image>()?.Picture == Pictures.Get($"Btn_{ButtonColor.White}");
        if (!liesOnWhite)
            label.Rimmed(Inks.Ink.WithAlpha(0.55f), 2.5f);
        label.Object.Add<ContentFitter>();
        return label;
    }

    /// <summary>A square button that shows only an icon.</summary>
    public static Button AddIconButton(this SceneObject parent, string name, ButtonColor color, string icon, float size = 84)
    {
        Button button = parent.AddButton(name, color, size, size + Foot);
        button.Face!.AddPicture("Icon", icon, size * 0.72f);
        return button;
    }

    /// <summary>A red spot at the corner of a button: there is something new behind it.</summary>
    public static SceneObject AddRedDot(this SceneObject button)
    {
        Image dot = button.AddPicture("RedDot", "IconNew", 38);
        dot.Rect.Pin(Anchor.TopRight, -10, -10);
        return dot.Object;
    }
}
