/*
 * Draws the white, coloured and composed signs and registers them as icons, which gives them a
 * grey twin as well. Define passes small differences to shared helpers: a path to Bold, Lock and
 * Speaker, a turn and a colour to Arrow, a shift to Hand. Coordinates are those of a 96 × 96 sheet
 * with its middle at 48, 48, except for UpArrow, which is drawn around 0, 0 and must be moved into
 * place by whoever uses it.
 */
namespace Brisolo.Content;

/// <summary>Signs that mean the same everywhere: arrows, ticks, locks, clocks.</summary>
static class Signs
{
    /// <summary>A fat arrow around its own middle.</summary>
    internal const string UpArrow = "M-5 -37Q0 -42 5 -37L35 -6Q40 2 31 3H17V33Q17 39 11 39H-11Q-17 39 -17 33V3H-31Q-40 2 -35 -6Z";

    /// <summary>
    /// Shared by the filled pointer and its rim, so that the two cover each other exactly when laid
    /// together.
    /// </summary>
    const string Pointer = "M42 15Q48 9 54 15L81 43Q86 51 76 53H63V79Q63 86 56 86H40Q33 86 33 79V53H20Q10 51 15 43Z";

    internal static void Define()
    {
        Pictures.AddIcon("IconClose", pen => Bold(pen, "M24 24L72 72M72 24L24 72"));
        Pictures.AddIcon("IconTick", pen => Bold(pen, "M20 50L40 70 76 28"));
        Pictures.AddIcon("IconRight", pen => Bold(pen, "M36 20L64 48 36 76"));
        Pictures.AddIcon("IconLeft", pen => Bold(pen, "M60 20L32 48 60 76"));
        Pictures.AddIcon("IconPlay", pen => pen.Path("M32 22Q32 14 39 18L76 43Q82 48 76 53L39 78Q32 82 32 74Z").Fill(Color.White));
        Pictures.AddIcon("IconMenu", pen => Bold(pen, "M22 28H74M22 48H74M22 68H74"));
        Pictures.AddIcon("IconArrowUp", pen => Arrow(pen, 0, Inks.Green));
        Pictures.AddIcon("IconArrowUpBlue", pen => Arrow(pen, 0, Inks.Blue));
        // One path serves all directions: 0 degrees leaves it pointing up, 90 turns it to the
        // right and 180 turns it down.
        Pictures.AddIcon("IconArrowDown", pen => Arrow(pen, 180, Inks.Yellow));
        Pictures.AddIcon("IconArrowRight", pen => Arrow(pen, 90, Inks.Blue));
        Pictures.AddIcon("GuidePointer", pen => pen.Path(Pointer).Shadow(6, 8, Inks.Shadow).Fill(Color.White));
        Pictures.AddIcon("GuidePointerRim", pen => pen.Path(Pointer).Stroke(Color.White, 10));
        Pictures.AddIcon("IconTicked", pen => Round(pen, Inks.Green).Path("M28 49L42 63 68 34").Stroke(Color.White, 11));
        // The second stroke is only one unit long but 11 wide, which makes it the dot of the i.
        Pictures.AddIcon("IconInfo", pen => Round(pen, Inks.Blue).Path("M48 46V68M48 29V30").Stroke(Color.White, 11));
        Pictures.AddIcon("IconNew", pen => pen.Circle(48, 48, 34).Solid("#FF4D5A", 7).Path("M48 30V50M48 65V66").Stroke(Color.White, 11));
        Pictures.AddIcon("IconEmptyPlace", EmptyPlace);
        Pictures.AddIcon("IconClock", Clock);
        Pictures.AddIcon("IconLock", pen => Lock(pen, "M28 44V32C28 8 68 8 68 32V44"));
        // The left leg still ends at 44, inside the body, while the right one stops at 24, well
        // above the body's top at 42, so the bow looks open.
        Pictures.AddIcon("IconUnlock", pen => Lock(pen, "M28 44V32C28 8 64 6 68 24"));
        Pictures.AddIcon("IconGear", Gear);
        Pictures.AddIcon("IconAd", Advert);
        // At 0.88 the advert is about 84 wide, so a shift of 6 keeps it in the middle. The white
        // stroke of 15 under the red one of 9 leaves a white edge of 3 on both sides.
        Pictures.AddIcon("IconNoAds", pen => pen.At(6, 6, 0, 0.88f, Advert).Path("M16 80L80 16").Stroke(Color.White, 15).Stroke(Inks.Red, 9));
        Pictures.AddIcon("IconHand", pen => Hand(pen, 0));
        // The same hand lies 8 lower, so swapping the two icons looks like a press.
        Pictures.AddIcon("IconHandPressed", pen => Hand(pen, 8));
        Pictures.AddIcon("IconSound", pen => Speaker(pen, "M64 34C72 42 72 54 64 62M74 24C88 38 88 58 74 72"));
        // The cross takes the place of the waves, to the right of the speaker, whose body ends at
        // 52.
        Pictures.AddIcon("IconSoundOff", pen => Speaker(pen, "M66 38L84 58M84 38L66 58"));
        Pictures.AddIcon("IconMusic", pen => pen
            .Path("M36 72V24L74 16V64").Stroke(Color.White, 9)
            .Oval(27, 72, 12, 10).Fill(Color.White)
            .Oval(65, 64, 12, 10).Fill(Color.White));
        Pictures.AddIcon("IconVibrate", pen => pen
            .Rect(32, 14, 32, 68, 8).Stroke(Color.White, 8)
            .Path("M18 34V62M78 34V62M6 42V54M90 42V54").Stroke(Color.White, 7));
    }

    // White signs lie on coloured buttons.
    static void Bold(Pen pen, string svg) => pen.Path(svg).Stroke(Color.White, 15);

    static Pen Round(Pen pen, Color color) => pen.Circle(48, 48, 40).Solid(color);

    /// <summary>
    /// The origin is moved to the middle of the sheet first, because UpArrow is drawn around 0, 0.
    /// The light streak is drawn inside the same turn, so it stays on the same edge of the arrow
    /// whichever way that points.
    /// </summary>
    static void Arrow(Pen pen, float degrees, Color color) => pen.At(48, 48, degrees, 1, arrow => arrow
        .Path(UpArrow).Solid(color, 5)
        .Path("M-20 -8L0 -28").Stroke(Color.White.WithAlpha(0.55f), 5));

    static void EmptyPlace(Pen pen)
    {
        const int Dashes = 10;
        pen.Circle(48, 48, 46).Fill(Inks.Ink.WithAlpha(0.66f));
        // Ten dashes lie 36 degrees apart. The arc is drawn at the top, about 38 above the middle,
        // and the turn carries it round, inside the dark disc of 46.
        for (int dash = 0; dash < Dashes; dash++)
            pen.At(48, 48, dash * 360f / Dashes, 1, static arc => arc.Path("M-7 -38Q0 -40 7 -38").Stroke(Color.White, 5));
    }

    static void Clock(Pen pen) => pen
        .Circle(48, 48, 40).Solid("#5AB7F2")
        .Circle(48, 48, 29).Fill(Color.White)
        .Path("M48 30V49L60 57").Stroke(Inks.Ink, 7);

    /// <summary>
    /// The body comes after the bow and starts at 42, so it hides bow ends that reach down to 44.
    /// </summary>
    static void Lock(Pen pen, string bow) => pen
        .Path(bow).Stroke("#7D8699", 15).Stroke("#C6CEDB", 8)
        .Rect(16, 42, 64, 46, 12).Solid(Inks.Yellow)
        .Path("M48 60V71").Stroke("#8A5A14", 10);

    static void Gear(Pen pen)
    {
        // Eight teeth at 45 degrees reach from 24 to 44 out of the middle. The disc of 31 drawn
        // afterwards covers their inner ends, so they seem to grow out of it.
        for (int i = 0; i < 8; i++)
            pen.At(48, 48, i * 45, 1, tooth => tooth.Rect(-9, -44, 18, 20, 5).Solid("#A9B4C7"));
        pen.Circle(48, 48, 31).Solid("#A9B4C7")
            .Circle(48, 48, 30).Fill("#B7C1D2")
            .Circle(48, 48, 13).Fill(Color.White).Stroke("#76819A", 4);
    }

    static void Advert(Pen pen) => pen
        .Rect(7, 18, 82, 60, 14).Solid("#FF6B5E")
        .Rect(15, 26, 66, 44, 8).Fill(Color.White.WithAlpha(0.22f))
        .Path("M39 33Q39 29 43 31L64 45Q67 48 64 51L43 65Q39 67 39 63Z").Fill(Color.White);

    /// <summary>
    /// The shift moves shadow, outline and finger lines together.
    /// </summary>
    static void Hand(Pen pen, float pressedBy) => pen.At(0, pressedBy, 0, 1, hand => hand
        .Path("M32 88C24 74 12 66 10 56 9 49 17 46 22 51L31 60V17C31 7 46 7 46 17V38C47 32 58 32 59 40 "
            + "61 35 71 36 72 44 75 40 84 42 84 50V64C84 74 79 80 77 88Z")
        .Shadow(4, 8, Inks.Shadow).Fill(Color.White).Stroke(Inks.Ink, 5)
        .Path("M46 40V52M59 42V53M72 46V55").Stroke(Inks.Ink.WithAlpha(0.35f), 4));

    static void Speaker(Pen pen, string waves) => pen
        .Path("M12 38Q12 34 16 34H28L46 18Q52 13 52 21V75Q52 83 46 78L28 62H16Q12 62 12 58Z").Fill(Color.White)
        .Path(waves).Stroke(Color.White, 8);
}
