/*
 * Registers the icons of food and drink and draws them from simple shapes, back to front. Define
 * pairs each name with a drawing function, and Drink serves two names with different colours.
 * Burger, Fries and Shake are open to other classes because they are also drawn as parts of larger
 * pictures; FilmPictures places the last two in its kitchen. Moving or resizing a shape in them
 * therefore changes those pictures as well.
 */
namespace Brisolo.Content;

/// <summary>Dishes and drinks, as they stand on menus and in customers' wishes.</summary>
static class Foods
{
    /// <summary>
    /// These four colours are shared with the layers in FilmPictures, which keeps the burger there
    /// and the icon here alike.
    /// </summary>
    internal static readonly Color Bun = "#F2A654";
    internal static readonly Color Salad = "#79C94B";
    internal static readonly Color Patty = "#8A4B2D";
    internal static readonly Color Cheese = "#FFD24A";

    internal static void Define()
    {
        Pictures.AddIcon("IconBurger", Burger);
        Pictures.AddIcon("IconFries", Fries);
        Pictures.AddIcon("IconDrink", pen => Drink(pen, Palette.Red, Color.White));
        Pictures.AddIcon("IconJuice", pen => Drink(pen, "#FFB938", "#FFF3C9"));
        Pictures.AddIcon("IconShake", Shake);
        Pictures.AddIcon("IconCoffee", Coffee);
        Pictures.AddIcon("IconHotdog", Hotdog);
        Pictures.AddIcon("IconIcecream", Icecream);
        Pictures.AddIcon("IconPineapple", Refreshments.Emblem);
        Pictures.AddIcon("IconCake", Cake);
        Pictures.AddIcon("IconDonut", Donut);
        Pictures.AddIcon("IconPackage", Package);
    }

    /// <summary>
    /// Built from the bottom bun upwards, so that each layer covers the upper edge of the one
    /// below. The cheese comes after the patty because its corner hangs down over it.
    /// </summary>
    internal static void Burger(Pen pen) => pen
        .Rect(11, 66, 74, 19, 9).Solid(Bun)
        .Path("M8 58C14 66 20 56 27 62 34 68 40 57 48 62 56 68 62 57 69 62 76 67 82 58 88 59L84 70H12Z").Solid(Salad, 3)
        .Rect(10, 49, 76, 13, 6.5f).Solid(Patty, 3)
        .Path("M13 46H83L66 58Q62 61 58 57L51 50Z").Solid(Cheese, 2.5f)
        .Path("M9 46C9 24 26 13 48 13S87 24 87 46Q87 50 83 50H13Q9 50 9 46Z").Solid(Bun)
        .Path("M20 35C24 26 31 22 39 20").Stroke(Color.White.WithAlpha(0.55f), 5)
        .Path("M50 24L52 25M64 29L66 31M42 33L44 33M58 37L60 36M73 39L74 41").Stroke("#FFF0CC", 4.5f);

    internal static void Fries(Pen pen)
    {
        // The order is the order of painting, not from left to right: the last two sticks, at x 37
        // and 59, stand in front of the others.
        ReadOnlySpan<(float X, float Top, float Lean)> sticks = [(20, 24, -9), (31, 12, -4), (43, 18, 1), (54, 9, 3), (66, 20, 8), (37, 27, -2), (59, 28, 4)];
        foreach ((float x, float top, float lean) in sticks)
            pen.At(x, top, lean, 1, stick => stick.Rect(0, 0, 11, 50, 2.5f).Solid("#FFD24A", 3));
        // The bag is painted over the sticks to hide their lower ends. The highest stick starts at
        // y 9 and is 50 long, so it ends near 59, while the bag's edge dips only to 51.
        pen.Path("M12 42C24 54 72 54 84 42L76 83Q75 88 70 88H26Q21 88 20 83Z").Solid(Palette.Red)
            .Circle(48, 69, 10).Shine(0.9f)
            .Path("M43 69Q48 75 53 69").Stroke(Palette.Red, 3.5f);
    }

    /// <summary>
    /// The lid comes last because it covers both the foot of the straw at y 22 and the top of the
    /// cup at 30.
    /// </summary>
    static void Drink(Pen pen, Color color, Color mark) => pen
        .Path("M52 22L60 5H72").Stroke("#C9D4DF", 9).Stroke(Color.White, 4.5f)
        .Path("M20 30H76L69 84Q68 89 63 89H33Q28 89 27 84Z").Solid(color)
        .Path("M23 52H73L71 68H25Z").Fill(mark.WithAlpha(0.9f))
        .Rect(15, 20, 66, 13, 6).Solid("#F4F1FA");

    internal static void Shake(Pen pen) => pen
        .Path("M58 20L66 3").Stroke("#D24C7E", 8).Stroke(Palette.Pink, 4)
        .Path("M25 40H71L64 78Q63 82 59 82H37Q33 82 32 78Z").Solid("#FFD3E2")
        .Path("M31 54C40 60 56 50 67 56L64 72H34Z").Fill("#FF9FC0")
        .Path("M20 40C16 30 25 24 31 27 32 15 48 12 53 20 63 15 71 22 69 29 79 30 79 40 73 42H24Q21 42 20 40Z").Solid("#FFFDF7")
        .Circle(45, 14, 7.5f).Solid(Palette.Red, 3)
        .Rect(34, 81, 28, 8, 4).Solid("#F4F1FA", 3);

    /// <summary>
    /// The handle is painted before the cup, which hides its two ends. Its stroke of 13 under one
    /// of 6 leaves a grey rim of 3.5.
    /// </summary>
    static void Coffee(Pen pen) => pen
        .Path("M36 20C30 13 40 10 35 3M52 20C46 13 56 10 51 3").Stroke("#B9B3C8", 5)
        .Path("M70 42C88 38 92 64 66 66").Stroke("#B9B3C8", 13).Stroke(Color.White, 6)
        .Path("M14 32H74V58C74 74 64 82 44 82S14 74 14 58Z").Solid(Color.White)
        .Oval(44, 33, 27, 7).Fill("#8A5433")
        .Path("M44 66C32 58 33 49 39 49 42 49 44 52 44 54 44 52 46 49 49 49 55 49 56 58 44 66Z").Fill("#FF8A6B");

    /// <summary>
    /// Drawn around 0, 0 and then moved to 48, 50, so that the tilt of 24 degrees turns it about
    /// its own middle. The sausage lies between the two halves of the bun and is 5 longer at either
    /// end.
    /// </summary>
    static void Hotdog(Pen pen) => pen.At(48, 50, -24, 1, bun => bun
        .Rect(-41, -25, 82, 30, 15).Solid(Bun)
        .Rect(-46, -12, 92, 23, 11.5f).Solid("#D9532F")
        .Rect(-41, 2, 82, 24, 12).Solid(Bun)
        .Path("M-34 -3C-26 -12 -22 6 -14 -3S-2 6 6 -3 18 6 26 -3 34 -6 36 -3").Stroke(Cheese, 6));

    static void Icecream(Pen pen) => pen
        .Path("M24 48H72L52 89Q48 94 44 89Z").Solid("#E8A860")
        .Path("M33 52L56 78M46 52L61 68M64 52L41 78M51 52L36 68").Stroke("#C98440", 2.5f)
        .Circle(34, 38, 18).Solid("#FFB3CC")
        .Circle(63, 38, 18).Solid("#A8E6CF")
        .Circle(48, 23, 18).Solid("#FFF3D6")
        .Path("M22 48C26 57 33 46 38 52S50 58 54 50 70 56 76 46").Stroke("#FFB3CC", 6)
        .Circle(54, 7, 6).Solid(Palette.Red, 3);

    static void Cake(Pen pen) => pen
        .Path("M10 50L72 28Q86 34 86 50V80H10Z").Solid("#F3B27A")
        .Path("M10 62H86V70H10Z").Fill("#FFF6E3")
        .Path("M10 50L72 28Q86 34 86 50V54C80 60 76 52 70 56 62 62 56 52 48 56 40 61 34 52 26 56 18 60 14 54 10 55Z").Solid("#FFF6E3", 3)
        .Path("M54 34C50 22 58 16 64 22 70 28 64 36 58 38Z").Solid("#FF8A3D", 3)
        .Path("M62 20L66 9M65 22L74 14").Stroke("#6BBF47", 4.5f);

    /// <summary>
    /// The hole is painted in brown and not cut out, so whatever lies behind the icon does not show
    /// through it.
    /// </summary>
    static void Donut(Pen pen) => pen
        .Circle(48, 50, 40).Solid("#E8A860")
        .Path("M48 12C70 12 84 30 84 48 84 60 78 56 74 64S62 70 58 76 46 74 40 78 26 72 22 66 12 60 12 48C12 30 26 12 48 12Z").Solid(Palette.Pink, 3)
        .Circle(48, 46, 13).Fill("#C98440").Stroke("#B5713A", 3)
        .Circle(48, 48, 10).Fill("#8A5B33")
        .Path("M28 34L33 30M60 24L66 27M70 44L71 50M26 52L28 57M44 20L39 22M62 62L57 65").Stroke("#FFF3A8", 5);

    /// <summary>
    /// The burger shrinks to a quarter, from 96 to 24 units. Placed at 36, 48 it has its middle at
    /// 48, 60, the centre of the pale label.
    /// </summary>
    static void Package(Pen pen) => pen
        .Path("M34 22C34 4 62 4 62 22").Stroke("#A86C38", 8).Stroke("#D99A5B", 3)
        .Path("M18 22H78L84 82Q84 88 78 88H18Q12 88 12 82Z").Solid("#E3AC70")
        .Path("M18 22H78L79 34H17Z").Fill("#C98F52")
        .Circle(48, 60, 17).Fill("#FFF6E3")
        .At(36, 48, 0, 0.25f, Burger);
}
