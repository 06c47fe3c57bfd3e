/*
 * Registers the pictures of the store and its offers with Pictures, under fixed names and as
 * drawing functions. The closed and the open lunch box share Tub and Lid, which return the pen so
 * that calls can be nested. What is drawn later covers what came before, so the nesting order
 * matters.
 */
namespace Brisolo.Content;

/// <summary>What the store and its offers show.</summary>
static class ShopPictures
{
    static readonly Color Carton = "#FFE3B0";

    internal static void Define()
    {
        Pictures.AddIcon("IconStore", ShoppingBag);
        // The handle is drawn first, then the tub, then the lid at 26, which spans 26 to 47 and so
        // hides the handle's ends at 30 and the tub's edge at 42.
        Pictures.AddIcon("IconLunchBox", pen => Lid(Tub(pen.Path("M33 30V19Q33 11 41 11H55Q63 11 63 19V30").Stroke(IconPen.RimOf(Inks.Coral), 6)), 26));
        Pictures.AddIcon("IconLunchBoxOpen", OpenLunchBox);
        Pictures.AddIcon("IconJewelChest", JewelChest);
        Pictures.Add("PathArrow", () => new Picture(36, 36, pen => pen.Path("M13 8L24 18 13 28").Stroke(Inks.Coral, 7)));
        // The white arc is a quarter of the faint ring, from its top to its right, on the same
        // radius of 36.
        Pictures.Add("Spinner", () => new Picture(96, 96, pen => pen
            .Circle(48, 48, 36).Stroke(Inks.Ink.WithAlpha(0.35f), 14)
            .Path("M48 12A36 36 0 0 1 84 48").Stroke(Color.White, 10)));
    }

    static void ShoppingBag(Pen pen) => pen
        .Path("M20 30H76Q80 30 80 34L85 80Q86 88 78 88H18Q10 88 11 80L16 34Q16 30 20 30Z").Solid(Inks.Coral)
        .Path("M34 40V24C34 5 62 5 62 24V40").Stroke(IconPen.RimOf(Inks.Coral), 9).Stroke(Inks.Cream, 4)
        .Star(48, 64, 5, 18, 9.5f, 4).Fill(Color.White);

    static Pen Tub(Pen pen) => pen
        .Path("M11 42H85L79 80Q78 87 71 87H25Q18 87 17 80Z").Solid(Carton, 3);

    static Pen Lid(Pen pen, float top) => pen
        .Rect(6, top, 84, 21, 9).Solid(Inks.Coral, 3)
        .Rect(15, top + 5, 30, 5, 2.5f).Shine();

    /// <summary>
    /// The argument is drawn before Tub runs, so the tub covers the front half of the oval.
    /// </summary>
    static void OpenLunchBox(Pen pen) => Tub(pen
        .At(14, 12, -12, 0.8f, lid => Lid(lid, 6))
        .Oval(48, 42, 37, 8).Solid("#D9A45F", 3));

    static void JewelChest(Pen pen) => pen
        .Path("M14 50C10 20 22 10 48 10S86 20 82 50Z").Solid("#9A5C2E")
        .At(8, 26, -16, 0.42f, Treasures.Diamond)
        .At(52, 16, 16, 0.42f, Treasures.Diamond)
        .At(24, 16, 0, 0.5f, Treasures.Diamond)
        .Rect(10, 52, 76, 36, 8).Solid("#D08A4C")
        .Rect(8, 50, 80, 10, 5).Solid("#FFD45E", 3)
        .Rect(39, 54, 18, 20, 6).Solid(Inks.Yellow, 3);
}
