namespace Brisolo.Content;

/// <summary>The one family of buttons. What a button costs or gives decides its colour; grey ones can't be had.</summary>
static class ButtonFaces
{
    const float Radius = 24;

    // Every colour comes plain and with three rims, for buttons on panels, over the world and on coloured cards.
    static readonly (string Suffix, Color Rim)[] Rims =
    [
        ("_noOutline", Color.Clear),
        ("", Color.Clear),
        ("2", Color.White),
        ("3", Inks.Ink),
    ];

    internal static void Define()
    {
        foreach ((string name, Color color) in (ReadOnlySpan<(string, Color)>)
        [
            ("Green", Inks.Green), ("Yellow", Inks.Yellow), ("Blue", Inks.Blue), ("Pink", Inks.Pink),
            ("Gray", Inks.Grey), ("Red", Inks.Red), ("Purple", Inks.Purple), ("White", "#FBF9FF"),
        ])
        {
            foreach ((string suffix, Color rim) in Rims)
                Pictures.Add($"Btn_{name}{suffix}", () => Face(color, rim));
        }
    }

    static Picture Face(Color color, Color rim)
    {
        const int Size = (int)(2 * Radius) + 4;
        return new Picture(Size, Size, Draw) { Border = new Padding(Radius), Bleed = new Padding(rim.A > 0 ? 5 : 0) };

        void Draw(Pen pen)
        {
            pen.Rect(0, 0, Size, Size, Radius);
            if (rim.A > 0)
                pen.Stroke(rim, 8);
            pen.Gradient(Color.Mix(color, Color.White, 0.18f), color)
                .Rect(9, 5, Size - 18, 8, 4).Shine(0.38f);
        }
    }
}
