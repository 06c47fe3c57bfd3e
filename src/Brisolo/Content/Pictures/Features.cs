/*
 * Registers a set of icons with names that begin with Icon, each drawn by code in coordinates
 * whose middle is 48, 48. Define hands Pictures.AddIcon a drawing function for each name, and the
 * other methods do the drawing. They paint in order, so what comes later in a chain covers what
 * came before, and moving a step changes what is hidden. Solid gives a body its gradient and rim,
 * while Fill paints it flat. The drawings share fixed colours and keep no state between them.
 */
namespace Brisolo.Content;

/// <summary>The buttons around the edge of the screen, one for each part of the game.</summary>
static class Features
{
    static readonly Color Skin = "#FFD9B3";

    internal static void Define()
    {
        // Person wants a colour besides the pen, so it is wrapped in a function; the methods below
        // take a pen alone and are passed as they are.
        Pictures.AddIcon("IconStaff", pen => Person(pen, Palette.Red));
        Pictures.AddIcon("IconCook", Cook);
        Pictures.AddIcon("IconMap", Map);
        Pictures.AddIcon("IconShop", Shop);
        Pictures.AddIcon("IconSkin", Shirt);
        Pictures.AddIcon("IconPhone", Phone);
        Pictures.AddIcon("IconScooter", Scooter);
        Pictures.AddIcon("IconCar", Car);
        Pictures.AddIcon("IconRobot", Robot);
        Pictures.AddIcon("IconWheel", Wheel);
        Pictures.AddIcon("IconTrash", Trash);
        Pictures.AddIcon("IconCalendar", Calendar);
        Pictures.AddIcon("IconFlag", Flag);
    }

    /// <summary>
    /// The colour goes on the shoulders as well as on the cap. The cap's lower edge reaches y 42
    /// and the eyes begin at 41.5, so the eyes are painted after it.
    /// </summary>
    internal static void Person(Pen pen, Color cap) => pen
        .Path("M14 88C14 66 28 58 48 58S82 66 82 88Z").Solid(cap)
        .Circle(48, 40, 25).Solid(Skin)
        .Path("M22 36C20 14 34 8 48 8S76 14 74 36L84 38Q90 42 82 43 60 36 22 41Z").Solid(cap)
        .Circle(39, 45, 3.5f).Fill(Inks.Ink)
        .Circle(57, 45, 3.5f).Fill(Inks.Ink)
        .Path("M42 53Q48 58 54 53").Stroke(Inks.Ink, 3.5f);

    /// <summary>
    /// The head begins at y 27 and the hat's lower edge goes down to 42, so painting the hat second
    /// hides the top of the head.
    /// </summary>
    static void Cook(Pen pen) => pen
        .Path("M14 90C14 70 28 64 48 64S82 70 82 90Z").Solid("#FDFBFF")
        .Circle(48, 50, 23).Solid(Skin)
        .Path("M27 42V30C12 28 14 8 30 11 36 0 60 0 66 11 82 8 84 28 69 30V42Q48 36 27 42Z").Solid("#FDFBFF")
        .Circle(40, 53, 3.5f).Fill(Inks.Ink)
        .Circle(56, 53, 3.5f).Fill(Inks.Ink)
        .Path("M42 60Q48 65 54 60").Stroke(Inks.Ink, 3.5f)
        .Path("M38 76L48 82 58 76V88L48 82 38 88Z").Solid(Palette.Red, 3);

    /// <summary>
    /// The pole is one line stroked twice, 10 wide in dark brown and then 5 wide in wood, which
    /// leaves a rim of 2.5 on either side.
    /// </summary>
    static void Flag(Pen pen) => pen
        .Path("M26 12V86").Stroke("#8A5A2B", 10).Stroke(Palette.Wood, 5)
        .Path("M30 16C46 6 58 26 80 16V52C58 62 46 42 30 52Z").Solid(Inks.Red)
        .Star(54, 34, 5, 12, 6, 3).Fill(Color.White);

    /// <summary>
    /// The pale fill from x 34 to 62 makes the sheet look folded, so its corners have to match the
    /// fold points of the outline.
    /// </summary>
    static void Map(Pen pen) => pen
        .Path("M8 24Q8 19 13 20L34 27 62 18 83 25Q88 27 88 32V74Q88 79 83 78L62 71 34 80 13 73Q8 71 8 66Z").Solid("#8FD16A")
        .Path("M34 27L62 18V71L34 80Z").Fill(Color.White.WithAlpha(0.3f))
        .Path("M16 60C28 48 34 64 46 56").Stroke("#FFF3D6", 6)
        .Path("M64 62C50 46 46 38 46 30A18 18 0 0 1 82 30C82 38 78 46 64 62Z").Solid(Inks.Red)
        .Circle(64, 30, 7).Fill(Color.White);

    static void Shop(Pen pen)
    {
        // Inside keeps the stripes within the awning. The darker Stroke comes after them, since
        // they would otherwise lie over the rim that Solid painted.
        pen.Rect(15, 40, 66, 46, 6).Solid("#FFF3D6")
            .Rect(24, 54, 20, 32, 4).Solid("#B9743B", 3)
            .Rect(52, 54, 21, 17, 4).Solid(Palette.Glass, 3)
            .Path("M16 12H80L90 40Q90 50 80 50H16Q6 50 6 40Z").Solid(Palette.Red)
            .Inside(stripes => stripes.Path("M30 10L25 52M48 10V52M66 10L71 52").Stroke(Color.White, 9))
            .Stroke("#B53A3A", 4);
    }

    static void Shirt(Pen pen) => pen
        .Path("M34 14C38 24 58 24 62 14L84 26Q90 30 87 36L79 50 70 46V82Q70 87 65 87H31Q26 87 26 82V46L17 50 9 36Q6 30 12 26Z").Solid("#8E7BF0")
        .Star(48, 54, 5, 14, 7, 3).Fill(Inks.Yellow);

    /// <summary>
    /// The path is cut in two in the middle of a curve, so the space that ends the first piece
    /// matters: without it 58 and 65 would be read as 5865.
    /// </summary>
    static void Phone(Pen pen) => pen
        .Path("M20 16C26 10 34 12 36 20L39 33C40 39 34 41 31 45 36 56 42 62 53 67 57 63 59 58 "
            + "65 59L78 62C86 64 88 72 82 78 74 88 62 90 50 84 32 76 20 62 13 44 8 32 12 22 20 16Z")
        .Solid(Inks.Green)
        .Path("M54 12C72 14 84 26 86 44M54 27C64 29 70 35 71 44").Stroke(Inks.Blue, 6.5f);

    static void Scooter(Pen pen) => pen
        .Circle(24, 72, 14).Solid(Palette.Iron)
        .Circle(24, 72, 5).Fill(Color.White)
        .Circle(74, 72, 14).Solid(Palette.Iron)
        .Circle(74, 72, 5).Fill(Color.White)
        .Path("M12 60C12 48 24 46 34 48L38 62H52C52 48 58 40 66 40L60 20H50").Stroke("#B53A3A", 13).Stroke(Inks.Red, 7)
        .Rect(8, 16, 36, 28, 6).Solid(Inks.Yellow)
        .Path("M66 42L78 58").Stroke(Inks.Red, 9);

    /// <summary>
    /// The cabin goes down to y 40 and the body starts at 38, so the body is painted second and
    /// hides the cabin's lower edge.
    /// </summary>
    static void Car(Pen pen) => pen
        .Path("M24 40L31 22Q33 17 39 17H60Q66 17 69 22L78 40Z").Solid(Palette.Glass)
        .Path("M48 18V40").Stroke("#2F86C4", 5)
        .Path("M10 48Q10 38 20 38H78Q88 38 88 48V66Q88 72 82 72H16Q10 72 10 66Z").Solid(Inks.Blue)
        .Circle(28, 72, 12).Solid(Palette.Iron)
        .Circle(28, 72, 4.5f).Fill(Color.White)
        .Circle(70, 72, 12).Solid(Palette.Iron)
        .Circle(70, 72, 4.5f).Fill(Color.White)
        .Circle(80, 52, 4.5f).Fill("#FFE9A3");

    static void Robot(Pen pen) => pen
        .Path("M48 20V8").Stroke("#76819A", 5)
        .Circle(48, 8, 6).Solid(Inks.Red, 3)
        .Path("M12 66C12 36 26 20 48 20S84 36 84 66Z").Solid("#EDF2FA")
        .Rect(24, 36, 48, 20, 10).Fill("#2F3B57")
        .Circle(37, 46, 5).Fill("#5CF0D0")
        .Circle(59, 46, 5).Fill("#5CF0D0")
        .Rect(7, 64, 82, 16, 8).Solid(Palette.Teal)
        .Path("M18 86H30M42 87H54M66 86H78").Stroke("#8A82A3", 5);

    static void Wheel(Pen pen)
    {
        // Six colours at 60 degrees each fill the circle exactly. A seventh would be turned by 360
        // degrees and cover the first.
        Color[] slices = [Inks.Red, Inks.Yellow, Inks.Green, Inks.Blue, Inks.Purple, Inks.Pink];
        pen.Circle(48, 52, 39).Solid("#FFE08A", 6).Circle(48, 52, 33);
        for (int i = 0; i < slices.Length; i++)
        {
            Color color = slices[i];
            // The slice is drawn pointing up and then turned. Its corners are 33 times the sine
            // and cosine of 30 degrees, 16.5 and 28.6, so neighbours meet without a gap.
            pen.At(48, 52, i * 60, 1, slice => slice.Path("M0 0L-16.5 -28.6A33 33 0 0 1 16.5 -28.6Z").Fill(color));
        }

        // The hub hides the point where the slices meet. The pointer's red line, 2 wide, lies over
        // an ink line of 7, so 2.5 of ink shows around it.
        pen.Circle(48, 52, 9).Solid(Color.White, 3)
            .Path("M38 6H58L48 26Z").Stroke(Inks.Ink, 7).Fill(Inks.Red).Stroke(Inks.Red, 2);
    }

    /// <summary>
    /// The lid comes last: it covers the top of the can at y 28 and the lower edge of the handle at
    /// 21.
    /// </summary>
    static void Trash(Pen pen) => pen
        .Rect(36, 7, 24, 14, 5).Stroke("#5B6B7E", 6)
        .Path("M18 28H78L72 82Q71 89 64 89H32Q25 89 24 82Z").Solid("#8FA3B8")
        .Path("M36 42L38 74M48 42V74M60 42L58 74").Stroke(Color.White.WithAlpha(0.75f), 6)
        .Rect(10, 16, 76, 14, 7).Solid("#A9BCCF");

    static void Calendar(Pen pen) => pen
        .Rect(10, 16, 76, 72, 12).Solid("#FDFBFF")
        .Path("M10 40V28Q10 16 22 16H74Q86 16 86 28V40Z").Solid(Inks.Red)
        .Path("M30 8V22M66 8V22").Stroke(Inks.Ink, 8)
        .Star(48, 63, 5, 17, 8.5f, 4).Solid(Inks.Yellow, 3);
}
