/*
 * Registers the icons for improvements, many of them put together from other drawings. Badged lays
 * a small picture over the lower right of a large one, and Plus sets a green plus at the upper
 * right. Both take drawing methods as arguments, so a part such as Shoe, Tray or Bolt serves alone
 * and inside a larger icon. Parts are expected to fill a 96 × 96 sheet, since the scales and
 * shifts count on that.
 */
namespace Brisolo.Content;

/// <summary>What can be made better: quicker feet, a larger tray, higher prices, more people.</summary>
static class Upgrades
{
    internal static void Define()
    {
        Pictures.AddIcon("IconSpeed", Shoe);
        Pictures.AddIcon("IconCapacity", Tray);
        Pictures.AddIcon("IconPriceUp", PriceUp);
        Pictures.AddIcon("IconEmploy", pen => Plus(pen, small => Features.Person(small, Inks.Blue)));
        Pictures.AddIcon("IconBolt", Bolt);
        // The shoe shrinks to about 81 of 96, and the worker, about 56 wide, starts at 40 and so
        // ends just inside the sheet.
        Pictures.AddIcon("IconWorkerSpeed", pen => Badged(pen, Shoe, Worker));
        Pictures.AddIcon("IconWorkerCapacity", pen => Badged(pen, Tray, Worker));
        Pictures.AddIcon("IconFastEat", pen => Badged(pen, Foods.Burger, Bolt));
        Pictures.AddIcon("IconWrench", Wrench);
        Pictures.AddIcon("IconPaint", Paints);
        Pictures.AddIcon("IconHourglass", Hourglass);
    }

    static void Shoe(Pen pen) => pen
        .Path("M26 26C34 36 44 30 46 24L56 34C66 46 90 46 90 64V72H18V40C18 32 20 24 26 26Z").Solid(Inks.Blue)
        .Path("M16 68H90Q92 82 82 82H24Q16 82 16 74Z").Solid(Color.White)
        .Path("M50 40L57 34M58 47L65 41").Stroke(Color.White, 5)
        .Path("M4 44H12M2 56H11M6 68H11").Stroke(Inks.Blue, 5.5f);

    /// <summary>
    /// The burgers are about 40 high. The upper one ends near 42 and the lower one starts at 33, so
    /// they overlap, and the tray at 68 covers the foot of the pile.
    /// </summary>
    static void Tray(Pen pen) => pen
        .At(28, 2, 0, 0.42f, Foods.Burger)
        .At(28, 33, 0, 0.42f, Foods.Burger)
        .Rect(6, 68, 84, 12, 6).Solid("#C98F52")
        .Path("M30 82H66").Stroke(Palette.DarkWood, 8);

    /// <summary>
    /// UpArrow is drawn around its own middle, so 72, 30 is where that middle lands. The wide white
    /// stroke goes under the green to part the arrow from the coin.
    /// </summary>
    static void PriceUp(Pen pen) => pen
        .Circle(40, 54, 32).Solid(Inks.Yellow)
        .Circle(40, 54, 22).Fill("#FFDC7A")
        .Text("$", 40, 54, 36).Fill("#B9741A")
        .At(72, 30, 0, 0.55f, arrow => arrow
            .Path(Signs.UpArrow).Stroke(Color.White, 16).Solid(Inks.Green, 6));

    static void Bolt(Pen pen) =>
        pen.Path("M54 6L18 52Q15 57 21 57H42L34 86Q33 93 39 88L78 41Q81 36 75 36H54L61 11Q62 3 54 6Z").Solid(Inks.Yellow);

    /// <summary>
    /// Has the shape of an Action&lt;Pen&gt;, so it can be handed to Badged as it is.
    /// </summary>
    static void Worker(Pen pen) => Features.Person(pen, Palette.Red);

    /// <summary>The small picture tells whom or what the large one is for.</summary>
    static void Badged(Pen pen, Action<Pen> what, Action<Pen> badge) => pen.At(0, 0, 0, 0.84f, what).At(40, 40, 0, 0.58f, badge);

    static void Plus(Pen pen, Action<Pen> what) => pen
        .At(0, 4, 0, 0.9f, what)
        .Circle(74, 24, 19).Solid(Inks.Green)
        .Path("M74 14V34M64 24H84").Stroke(Color.White, 7);

    /// <summary>
    /// The handle is drawn before the head, which covers its upper end.
    /// </summary>
    static void Wrench(Pen pen) => pen
        .Path("M20 76L56 40").Stroke(IconPen.RimOf("#A9B4C7"), 22).Stroke("#B7C1D2", 14)
        .Path("M62 8C48 14 44 30 50 42 60 52 78 50 86 36L88 26 72 34 62 24Z").Solid("#B7C1D2")
        .Circle(21, 75, 5).Fill("#76819A");

    static void Paints(Pen pen) => pen
        .Path("M48 10C22 10 6 28 6 50S24 86 44 86C58 86 50 70 60 66S90 70 90 46C90 26 72 10 48 10Z").Solid(Palette.LightWood)
        .Circle(26, 58, 9).Fill(Inks.Green)
        .Circle(29, 34, 9).Fill(Inks.Blue)
        .Circle(51, 26, 9).Fill(Inks.Red)
        .Circle(71, 41, 9).Fill(Inks.Purple);

    /// <summary>
    /// The two bars come last, to cover the ends of the glass at 16 and 80.
    /// </summary>
    static void Hourglass(Pen pen) => pen
        .Path("M22 16H74C74 38 56 40 56 48S74 58 74 80H22C22 58 40 56 40 48S22 38 22 16Z").Solid("#D6F0FF")
        .Path("M30 28H66C62 36 52 40 48 46 44 40 34 36 30 28ZM28 78C30 66 42 62 48 60 54 62 66 66 68 78Z").Fill(Inks.Yellow)
        .Rect(14, 7, 68, 12, 6).Solid("#B9743B")
        .Rect(14, 77, 68, 12, 6).Solid("#B9743B");
}
