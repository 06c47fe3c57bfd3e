namespace Brisolo.Content;

/// <summary>The one family of buttons. What a button costs or gives decides its colour; grey ones can't be had.</summary>
static class ButtonFaces
{
    const float Radius = 24;
    const float RimWidth = 2;

    // How far the rim is from the button's colour towards its deep shade. Without one a white button is lost on a card.
    static readonly (string Suffix, float Depth)[] Rims = [("_noOutline", 0), ("", 0.3f), ("2", 0.4f), ("3", 1)];

    internal static void Define()
    {
        foreach ((string name, Color color) in (ReadOnlySpan<(string, Color)>)
        [
            ("Green", Inks.Green), ("Yellow", Inks.Yellow), ("Blue", Inks.Blue), ("Pink", Inks.Pink),
            ("Gray", Inks.Grey), ("Red", Inks.Red), ("Purple", Inks.Purple), ("White", "#FBF9FF"),
        ])
        {
            foreach ((string suffix, float depth) in Rims)
                Pictures.Add($"Btn_{name}{suffix}", () => Face(color, Color.Mix(color, Inks.Deep(color), depth)));
        }
    }

    static Picture Face(Color color, Color rim)
    {
        const int Size = (int)(2 * Radius) + 4;
        return new Picture(Size, Size, Draw) { Border = new Padding(Radius) };

        void Draw(Pen pen) => pen
            .Rect(0, 0, Size, Size, Radius).Fill(rim)
            .Rect(RimWidth, RimWidth, Size - (2 * RimWidth), Size - (2 * RimWidth), Radius - RimWidth).Gradient(Color.Mix(color, Color.White, 0.18f), color)
            .Rect(13, 6, Size - 26, 7, 3.5f).Shine(0.38f);
    }
}
