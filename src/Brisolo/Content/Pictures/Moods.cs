/*
 * Registers the icons for moods, wishes and complaints, and the speech balloons that carry some of
 * them. Small drawings such as Heart, Laugh and Chair are methods of their own because they are
 * used both alone and inside another picture. Say puts such a drawing into a balloon, and Face
 * builds a face from two paths. TalkDish is the one name that can be pointed at something else
 * later, through TalkOfDishIn, so that its users need not know the restaurant.
 */
namespace Brisolo.Content;

/// <summary>What goes on in a customer's head, for the balloons above it.</summary>
static class Moods
{
    /// <summary>
    /// Used for the laughing face and for the bell of IconCall.
    /// </summary>
    static readonly Color Joy = "#FFD24A";
    static readonly Color Alarm = "#F2503F";

    internal static void Define()
    {
        DefineTalk();
        Pictures.AddIcon("IconHeart", Heart);
        Pictures.AddIcon("IconAnger", pen => pen
            .Path("M38 12C40 30 30 38 12 38M58 12C56 30 66 38 84 38M38 84C40 66 30 58 12 58M58 84C56 66 66 58 84 58").Stroke("#B52B2B", 16).Stroke(Alarm, 9));
        // The outline is stroked first and the letter filled over it, so only the outer half of
        // the stroke shows: 4 of the 8 around the larger letter.
        Pictures.AddIcon("IconSleep", pen => pen
            .Text("Z", 32, 62, 62).Stroke("#3F6FC4", 8).Fill("#8FC4FF")
            .Text("Z", 66, 34, 42).Stroke("#3F6FC4", 7).Fill("#8FC4FF"));
        Pictures.AddIcon("IconNoSeat", NoSeat);
        Pictures.AddIcon("IconSeat", Chair);
        Pictures.AddIcon("IconHappy", Laugh);
        Pictures.AddIcon("IconSad", pen => Face(pen, "#8FC4FF", "M34 68Q48 52 62 68", "M35 42V44M61 42V44"));
        Pictures.AddIcon("IconCall", pen => pen
            .Path("M18 66C18 34 30 26 48 26S78 34 78 66Z").Solid(Joy)
            .Rect(10, 66, 76, 13, 6.5f).Solid("#E3A22E")
            .Circle(48, 20, 8).Solid(Inks.Red)
            .Path("M10 34L4 28M86 34L92 28M18 20L14 12M78 20L82 12").Stroke(Inks.Red, 5));
        Pictures.AddIcon("IconMobile", pen => pen
            .Rect(29, 10, 38, 76, 9).Solid(Palette.Navy)
            .Rect(35, 19, 26, 50, 4).Fill("#9FE0FF")
            .Circle(48, 77, 3.5f).Fill(Color.White)
            .Path("M18 34Q10 48 18 62M78 34Q86 48 78 62").Stroke(Alarm, 7));
        Pictures.AddIcon("IconLive", pen => pen
            .Rect(4, 26, 88, 44, 14).Solid(Alarm)
            .Circle(22, 48, 7).Fill(Color.White)
            .Rect(36, 37, 30, 22, 5).Fill(Color.White)
            .Path("M66 48L81 38V58Z").Fill(Color.White));
        Pictures.AddIcon("IconLike", Like);
        // Half a turn about the middle sends x, y to 96 - x, 96 - y. The thumb points down, and
        // the cuff goes from the left side, 10 to 32, to the right, 64 to 86.
        Pictures.AddIcon("IconUnLike", pen => pen.At(96, 96, 180, 1, Like));
        Pictures.AddIcon("IconToilet", pen => pen
            .Rect(34, 18, 46, 56, 10).Solid(Color.White)
            .Path("M34 40V84Q34 88 38 86L46 82 54 86 62 82 70 86V56").Solid("#F4F1FA")
            .Oval(34, 44, 19, 26).Solid(Color.White)
            .Oval(34, 44, 7, 10).Solid("#C98F52", 3));
        Pictures.AddIcon("IconParkingTicket", pen => pen
            .Path("M22 10H74V86L65 80 56 86 48 80 39 86 30 80 22 86Z").Solid(Inks.Yellow)
            .Path("M40 54V24H50C62 24 62 42 50 42H40").Stroke(Inks.Red, 8)
            .Path("M33 67H63").Stroke("#C98A1E", 5));
        Pictures.AddIcon("IconBroom", pen => pen
            .Path("M80 10L48 50").Stroke(Palette.DarkWood, 12).Stroke(Palette.Wood, 6)
            .Path("M34 42L60 62C58 76 46 86 26 90 18 90 8 84 8 78 18 72 26 58 34 42Z").Solid(Inks.Yellow)
            .Path("M26 76L34 64M40 80L46 68").Stroke("#C98A1E", 4)
            .Path("M33 42L60 63").Stroke(Inks.Red, 9));
    }

    static void DefineTalk()
    {
        Pictures.AddIcon("TalkHeart", pen => Say(pen, Heart));
        Pictures.AddIcon("TalkLaugh", pen => Say(pen, Laugh));
        // Each restaurant gets its own balloon, drawn with the Treat of its theme, under the name
        // that TalkOfDishIn looks up.
        foreach (int stageId in StageLayouts.Ids)
            Pictures.AddIcon($"TalkDish{stageId}", pen => Say(pen, StageLayouts.ThemeOf(stageId).Treat));
        // Gives TalkDish a first meaning, so that the name exists before a restaurant is chosen.
        // The id passed must be one of StageLayouts.Ids, or there is no balloon to point to.
        TalkOfDishIn(stageId: 0);
    }

    /// <summary>From now on customers talk of what that restaurant sells.</summary>
    internal static void TalkOfDishIn(int stageId) => Pictures.Add("TalkDish", () => Pictures.Get($"TalkDish{stageId}")!);

    /// <summary>
    /// At 0.56 the drawing takes up about 54 units. From 21, 14 its middle comes to 48, 41, the
    /// middle of the balloon without its tail.
    /// </summary>
    static void Say(Pen pen, Action<Pen> word) => pen
        .Path("M48 4C74 4 92 19 92 41S74 77 53 77L40 93 38 76C18 73 4 60 4 41 4 19 22 4 48 4Z").Solid(Color.White, 4)
        .At(21, 14, 0, 0.56f, word);

    static void Heart(Pen pen) => pen
        .Path("M48 86C18 66 8 50 8 34 8 10 38 8 48 28 58 8 88 10 88 34 88 50 78 66 48 86Z").Solid("#FF5F7E", 5)
        .Path("M20 36C20 28 25 24 31 24").Stroke(Color.White.WithAlpha(0.7f), 6);

    static void Like(Pen pen) => pen
        .Path("M32 44L46 14C58 12 62 22 57 38H78C88 40 88 50 85 58L80 76C78 83 74 85 68 85H32Z").Solid(Color.White)
        .Rect(10, 42, 22, 45, 6).Solid(Inks.Blue);

    static void Laugh(Pen pen) => Face(pen, Joy, "M30 54Q48 78 66 54Z", "M32 42Q36 34 40 42M56 42Q60 34 64 42");

    /// <summary>
    /// The seat is painted after the legs and hides their upper ends at y 56.
    /// </summary>
    static void Chair(Pen pen) => pen
        .Path("M28 56V88M68 56V88M28 72H68").Stroke("#17807F", 11).Stroke(Palette.Teal, 5)
        .Rect(22, 8, 52, 38, 12).Solid("#4FD6D3")
        .Rect(16, 50, 64, 15, 7.5f).Solid(Palette.Teal);

    /// <summary>
    /// The bar's ends lie about 38 from the middle, under the ring of radius 39, so the two join
    /// without loose ends.
    /// </summary>
    static void NoSeat(Pen pen) => pen
        .At(14, 12, 0, 0.72f, Chair)
        .Circle(48, 48, 39).Stroke(Alarm, 9)
        .Path("M21 21L75 75").Stroke(Alarm, 9);

    /// <summary>
    /// The mouth comes last because the closing Fill is meant for it. A path that ends in a capital
    /// Z is closed and gets a dark red inside, as in Laugh; an open one, like that of IconSad, is
    /// filled with Color.Clear and stays a line.
    /// </summary>
    static void Face(Pen pen, Color color, string mouth, string eyes) => pen
        .Circle(48, 50, 40).Solid(color)
        .Path(eyes).Stroke(Inks.Ink, 6.5f)
        .Path(mouth).Stroke(Inks.Ink, 5.5f)
        .Fill(mouth.EndsWith('Z') ? "#A83A4A" : Color.Clear);
}
