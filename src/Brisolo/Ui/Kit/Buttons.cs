using Brisolo.Content;

namespace Brisolo;

/// <summary>Buttons of the one family: a coloured face on a darker foot.</summary>
public static class Buttons
{
    public const float UsualHeight = 88;

    internal const float DoubleClickSeconds = 0.5f;

    internal const float LetterShare = 0.38f;       // of the button's height

    const float UsualWidth = 300;
    const float Foot = 7;
    const float IconShare = 0.62f;       // of the button's height

    static readonly string[] Outlines = ["_noOutline", "", "2", "3"];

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
        button.Touched += PlayPress;
        return button.Colored(color);
    }

    /// <summary>A button with its text on it.</summary>
    public static Button AddButton(
        this SceneObject parent, string name, ButtonColor color, string text, string? icon = null, float width = UsualWidth, float height = UsualHeight)
    {
        Button button = parent.AddButton(name, color, width, height);
        button.Write(text, LetterShare * height, icon);
        return button;
    }

    /// <summary>A button that shows a price and takes it: give it one with <see cref="CurrencyButtonView.Set"/>.</summary>
    public static CurrencyButtonView AddPriceButton(this SceneObject parent, string name, float width = 190, float height = 76) =>
        CurrencyButtonView.Build(parent, name, width, height);

    /// <summary>
    /// Makes a card, a pin or a bar a button. Many lie in lists that scroll: they are heard when the finger lets go, not when
    /// it begins to pull.
    /// </summary>
    public static Button AddPress(this SceneObject thing, Action pressed) => thing.Add<Button>().OnClick(pressed).OnClick(PlayPress);

    public static Button OnClick(this Button button, Action clicked)
    {
        button.Clicked += clicked;
        return button;
    }

    /// <summary>Paints the face, and the text on it to match.</summary>
    public static Button Colored(this Button button, ButtonColor color, EOutlineType outline = EOutlineType.Outline)
    {
        button.Face?.Get<Image>()?.Picture = Pictures.Get($"Btn_{color}{Outlines[(int)outline]}");
        if (button.Face?.Find("Content")?.Find("Text")?.Get<Label>() is { } text)
            Ink(text, color);
        if (button.Face?.Find("Gain")?.Get<Label>() is { } gain)
            Ink(gain, color);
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
        Ink(label, Enum.GetValues<ButtonColor>().FirstOrDefault(color => face.Get<Image>()?.Picture == Pictures.Get($"Btn_{color}")));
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
        dot.Rect.Badge(Anchor.TopRight, -10, -10);
        return dot.Object;
    }

    /// <summary>White letters on a button of that colour are rimmed with this.</summary>
    internal static Color RimOf(ButtonColor color) => Inks.Deep(color switch
    {
        ButtonColor.Green => Inks.Green,
        ButtonColor.Yellow => Inks.Yellow,
        ButtonColor.Blue => Inks.Blue,
        ButtonColor.Pink => Inks.Pink,
        ButtonColor.Red => Inks.Red,
        ButtonColor.Purple => Inks.Purple,
        _ => Inks.Grey,
    });

    static void PlayPress() => soundManager.OrNull()?.PlayFX(SoundId.ButtonPress);

    static void Ink(Label text, ButtonColor ground)
    {
        if (ground == ButtonColor.White)
            (text.Color, text.OutlineWidth) = (Inks.Ink, 0);
        else
            text.Rimmed(RimOf(ground));
    }
}
