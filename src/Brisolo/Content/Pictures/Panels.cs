/*
 * Registers the backgrounds of the interface: panels, cards, bars, ribbons, balloons and a few
 * fixed shapes for doors, keys and the joystick. Most go through a small Add method for their
 * kind, which calls Sliced to make the smallest picture that still holds its round corners. Border
 * tells how much at each side keeps its shape when the picture is stretched, and Bleed how much
 * room a shadow needs outside it. Shapes drawn with a radius must use the one given to Sliced, or
 * their corners would be stretched too.
 */
namespace Brisolo.Content;

/// <summary>What lies under texts and icons. All of it is drawn small and stretched in slices.</summary>
static class Panels
{
    /// <summary>
    /// Room for the shadow around a panel, more below than above because the shadow falls
    /// downwards.
    /// </summary>
    static readonly Padding SoftShadow = new(14, 14, 10, 22);

    internal static void Define()
    {
        // The shapes sit at 50 and 150 in both directions, so copies laid side by side keep the
        // same distance of 100 throughout.
        Pictures.Add("Wallpaper", () => new Picture(200, 200, pen => pen
            .Star(50, 50, 5, 36, 19, 5).Fill(Color.White).Star(150, 150, 4, 32, 13, 4).Fill(Color.White)
            .Circle(150, 50, 9).Fill(Color.White).Circle(50, 150, 9).Fill(Color.White)));
        AddPanel("Panel", 32, Inks.Paper);
        Pictures.Add("PanelCream", () => Sliced(32, SoftShadow, CreamPanel));
        AddPanel("Pill", 28, Inks.Paper);
        AddPanel("SmallPill", 18, Inks.Paper);
        AddCard("Card", Inks.Paper, "#F0DFC6");
        AddCard("CardGold", "#FFF0B8", "#FFD15C");
        AddCard("CardBlue", "#E6F5FF", "#B5DDF7");
        AddCard("CardPurple", "#F3EBFF", "#D3BFF5");
        AddCard("CardNight", "#43366B", "#2E244D");
        AddCard("TitleGreen", "#7ED266", "#55AE40");
        AddCard("TitleBlue", "#8AD0F8", "#4FAAE0");
        AddCard("TitlePurple", "#B693F2", "#8C66D4");
        AddFlat("Well", 24, "#F5E6CF");
        AddFlat("Thread", 3, Color.White);          // to be tinted
        AddFlat("Slot", 20, Inks.Mist);
        AddFlat("Plate", 20, Color.White);          // to be tinted
        AddFlat("CardRim", 30, Color.White);        // to be tinted
        AddFlat("Round", 48, Color.White);          // to be tinted
        AddFlat("Track", 14, "#E4DDF0");
        AddFlat("DarkPill", 28, Inks.Ink.WithAlpha(0.85f));
        AddBalloon("Balloon", Inks.Paper);
        AddBalloon("BalloonYellow", "#FFE48A");
        AddRibbon("RibbonRed", Inks.Red);
        AddRibbon("RibbonBlue", Inks.Blue);
        AddRibbon("RibbonPurple", Inks.Purple);
        AddBar("BarGreen", Inks.Green);
        AddBar("BarYellow", Inks.Yellow);
        AddBar("BarBlue", Inks.Blue);
        AddBar("BarCoral", Inks.Coral);
        AddBar("BarWhite", Color.White);
        // The knob is 24 from the right end when on, 92 - 68, and 24 from the left when off.
        Pictures.Add("SwitchOn", () => new Picture(92, 48, pen => Switch(pen, Inks.Green, 68)));
        Pictures.Add("SwitchOff", () => new Picture(92, 48, pen => Switch(pen, "#CFC8DD", 24)));
        Pictures.Add("Ring", () => new Picture(128, 128, pen => pen.Circle(64, 64, 53).Stroke(Color.White, 20)));
        Pictures.Add("DoorPlate", () => new Picture(256, 256, pen => pen.Circle(128, 128, 126).Fill(Color.White).Circle(128, 128, 104).Fill(Inks.Cream)));
        // The diamond touches the middle of all four sides, so in a tiled floor each one meets its
        // neighbours at the points.
        Pictures.Add("DoorTiles", () => new Picture(160, 160, pen => pen.Path("M80 0L160 80 80 160 0 80Z").Fill(Color.White)));
        Pictures.Add("DoorSign", () => new Picture(220, 230, DoorSign) { Bleed = SoftShadow });
        Pictures.Add("Glow", () => new Picture(256, 256, pen => pen.Circle(128, 128, 128).Glow(Color.White.WithAlpha(0.9f), Color.White.WithAlpha(0))));
        // A stroke of 120 on a radius of 188 covers everything from 128 to 248 from the middle.
        // That leaves a hole that just touches the sides, and the corners, about 181 away, are
        // covered.
        Pictures.Add("RoundHole", () => new Picture(256, 256, pen => pen.Circle(128, 128, 188).Stroke(Color.White, 120)));
        Pictures.Add("Rays", () => new Picture(512, 512, Rays));
        Pictures.Add("BatteryShell", () => new Picture(44, 68, pen => pen
            .Rect(13, 0, 18, 12, 4).Fill(Color.White).Rect(0, 6, 44, 62, 10).Fill(Color.White).Rect(5, 11, 34, 52, 6).Fill(Inks.Ink)
            .Path("M25 18L13 39H21L19 55 31 33H23Z").Fill(Inks.Yellow)));
        // The white top ends at y 52 and the grey below it at 60, which leaves 8 of grey as the
        // side of the key.
        Pictures.Add("KeyCap", () => new Picture(60, 60, pen => pen.Rect(0, 4, 60, 56, 13).Fill(Inks.Grey).Rect(0, 0, 60, 52, 13).Fill(Color.White)));
        Pictures.Add("KeyArrow", () => new Picture(30, 30, pen => pen.Path("M15 26V5M6 13L15 4 24 13").Stroke(Inks.Ink, 5.5f)));
        Pictures.Add("JoystickPad", () => new Picture(240, 240, JoystickPad));
        Pictures.Add("JoystickKnob", () => new Picture(110, 110, JoystickKnob) { Bleed = new Padding(12, 12, 8, 18) });
    }

    static void AddPanel(string name, float radius, Color color) => Pictures.Add(name, () => Sliced(radius, SoftShadow, (pen, size) => pen
        .Rect(0, 0, size, size, radius).Shadow(6, 14, Inks.Shadow).Fill(color)));

    // Floors are cream too: without its edge a sheet would melt into the restaurant.
    static void CreamPanel(Pen pen, int size) => pen
        .Rect(0, 0, size, size, 32).Shadow(6, 14, Inks.Shadow).Fill("#DDB483")
        .Rect(3, 3, size - 6, size - 10, 29).Fill(Inks.Cream);

    static void AddFlat(string name, float radius, Color color) => Pictures.Add(name, () => Sliced(radius, default, (pen, size) => pen
        .Rect(0, 0, size, size, radius).Fill(color)));

    /// <summary>
    /// The inner sheet leaves 2 of the edge at the top and sides but 6 at the bottom, which makes
    /// the card look thick. With a size of 52 it ends at y 46.
    /// </summary>
    static void AddCard(string name, Color color, Color edge) => Pictures.Add(name, () => Sliced(24, default, (pen, size) => pen
        .Rect(0, 0, size, size, 24).Fill(edge)
        .Rect(2, 2, size - 4, size - 8, 21).Fill(color)));

    /// <summary>
    /// The shine lies within the upper 14, which do not stretch in height, so it stays 6 thick. It
    /// crosses the middle, so it grows longer with the bar.
    /// </summary>
    static void AddBar(string name, Color color) => Pictures.Add(name, () => Sliced(14, default, (pen, size) => pen
        .Rect(0, 0, size, size, 14).Gradient(Color.Mix(color, Color.White, 0.15f), color.Shade(0.95f))
        .Rect(7, 4, size - 14, 6, 3).Shine(0.45f)));

    // The tail is a picture of its own: stretched with the balloon it would grow fat.
    static void AddBalloon(string name, Color color)
    {
        AddPanel(name, 28, color);
        Pictures.Add(name + "Tail", () => new Picture(36, 24, pen => pen.Path("M0 0H36L21 21Q18 25 15 21Z").Fill(color)));
    }

    /// <summary>
    /// The stretchable middle is 44 by 24. The borders of 58 take in the notched ends, which are 40
    /// wide, and the plate's round corners, so a longer title does not distort them.
    /// </summary>
    static void AddRibbon(string name, Color color) => Pictures.Add(name, () => new Picture(160, 84, pen => pen
        .Path("M0 20H40V84H0L14 52ZM160 20H120V84H160L146 52Z").Fill(color.Shade(0.62f))
        .Rect(22, 0, 116, 70, 14).Shadow(4, 8, Inks.Shadow).Solid(color, 0)
        .Rect(30, 7, 100, 56, 9).Stroke(Color.White.WithAlpha(0.35f), 3))
    { Border = new Padding(58, 58, 30, 30), Bleed = new Padding(4, 4, 4, 10) });

    static Picture Sliced(float radius, Padding bleed, Action<Pen, int> draw)
    {
        // Two corners and 4 between them that may stretch: a radius of 32 gives 68. The cast drops
        // fractions, so radii are best kept to whole or half numbers.
        int size = (int)(2 * radius) + 4;
        return new Picture(size, size, pen => draw(pen, size)) { Border = new Padding(radius), Bleed = bleed };
    }

    static void Switch(Pen pen, Color color, float knob) => pen
        .Rect(0, 0, 92, 48, 24).Fill(color)
        .Circle(knob, 24, 19).Shadow(2, 4, Inks.Shadow).Fill(Color.White);

    /// <summary>
    /// The cord is painted first, and the board, which starts at y 70, hides its ends at 84.
    /// </summary>
    static void DoorSign(Pen pen) => pen
        .Path("M46 84L110 12 174 84").Stroke(Inks.Cream, 6)
        .Circle(110, 12, 10).Solid(Inks.Yellow, 3)
        .Rect(6, 70, 208, 156, 26).Shadow(6, 12, Inks.Shadow).Solid("#D99A5B")
        .Rect(20, 84, 180, 128, 16).Fill(Inks.Cream);

    static void Rays(Pen pen)
    {
        // Twelve rays at steps of 30 degrees go once round. Each is 68 wide at a distance of 256,
        // about 15 degrees, so rays and gaps are equally wide. They are clear at the outer end and
        // brightest in the middle.
        for (int i = 0; i < 12; i++)
            pen.At(256, 256, i * 30, 1, ray => ray.Path("M0 0L-34 -256H34Z").Gradient(Color.White.WithAlpha(0), Color.White.WithAlpha(0.5f)));
    }

    static void JoystickPad(Pen pen) => pen
        .Circle(120, 120, 114).Fill(Inks.Ink.WithAlpha(0.25f)).Stroke(Color.White.WithAlpha(0.85f), 6)
        .Path("M120 22L132 36H108ZM120 218L132 204H108ZM22 120L36 108V132ZM218 120L204 108V132Z").Shine(0.85f);

    /// <summary>
    /// The two gradients run in opposite directions, light at the top outside and light at the
    /// bottom inside, which makes the middle look hollow.
    /// </summary>
    static void JoystickKnob(Pen pen) => pen
        .Circle(55, 55, 53).Shadow(6, 12, Inks.Shadow).Gradient(Color.White, "#E9E2F5")
        .Circle(55, 55, 34).Gradient("#EFE9F8", Color.White);
}
