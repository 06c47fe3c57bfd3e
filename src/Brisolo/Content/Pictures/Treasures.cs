/*
 * Registers the icons of money, jewels, tokens and prizes. Money is drawn once for each MoneyLook,
 * which supplies the colour, the sign and the suffix of the name, while the other icons have fixed
 * looks. The drawing methods build their picture from back to front on a 96 × 96 sheet, so the
 * order of the calls in a chain decides what hides what. Diamond is also used as a part of larger
 * pictures, shrunk and turned.
 */
namespace Brisolo.Content;

/// <summary>What a restaurant earns: money, jewels, tokens, stars, prizes.</summary>
static class Treasures
{
    /// <summary>
    /// Shared by the diamond and the two outer stones of the crown.
    /// </summary>
    static readonly Color Jewel = "#38B6F5";
    static readonly Color Gold = Inks.Yellow;

    internal static void Define()
    {
        foreach (MoneyLook look in MoneyLook.All)
            DefineMoney(look);
        // The suffix is left out here: this name stands for the event stage's note, whose look is
        // found by the id of the first event stage.
        Pictures.AddIcon("IconEventMoney", pen => Note(pen, MoneyLook.Of(StageManager.EVENT_STAGE_START_ID)));
        Pictures.AddIcon("IconJewel", Diamond);
        Pictures.AddIcon("IconJewels", Diamonds);
        Pictures.AddIcon("IconToken", Token);
        Pictures.AddIcon("IconTicket", Ticket);
        Pictures.AddIcon("IconStar", pen => Star(pen, Gold));
        Pictures.AddIcon("IconCrown", Crown);
        Pictures.AddIcon("IconGift", Gift);
        Pictures.AddIcon("IconMedal", Medal);
    }

    /// <summary>
    /// The suffix goes at the end of the name, so two looks with the same suffix would claim the
    /// same names.
    /// </summary>
    static void DefineMoney(MoneyLook look)
    {
        Pictures.AddIcon("IconMoney" + look.Suffix, pen => Note(pen, look));
        Pictures.AddIcon("IconMoneyStack1" + look.Suffix, pen => Stack(pen, look, 1));
        Pictures.AddIcon("IconMoneyStack2" + look.Suffix, pen => Stack(pen, look, 2));
        Pictures.AddIcon("IconMoneyStack3" + look.Suffix, pen => Stack(pen, look, 3));
        Pictures.AddIcon("IconMoneyBag" + look.Suffix, pen => Bag(pen, look));
    }

    /// <summary>
    /// Disc and sign share the middle of the note, 48 across and 22 + 27 = 49 down. The sign is a
    /// darker shade of the note's own colour, to stand out on the nearly white disc.
    /// </summary>
    static void Note(Pen pen, MoneyLook look) => pen
        .Rect(6, 22, 84, 54, 11).Solid(look.Color)
        .Rect(14, 30, 68, 38, 6).Stroke(Color.White.WithAlpha(0.45f), 3)
        .Circle(48, 49, 13).Fill(Color.White.WithAlpha(0.95f))
        .Text(look.Sign, 48, 49, 23).Fill(look.Color.Shade(0.8f));

    static void Stack(Pen pen, MoneyLook look, int bundles)
    {
        const float Step = 16;
        // The lowest bundle moves down half a step for each further one, which keeps the pile in
        // the middle. Three bundles start at 36 and go on at 20 and 4, while a single one lies at
        // 20.
        float lowest = 20 + ((bundles - 1) * Step / 2);
        // Goes from the bottom up, so that a higher bundle covers the one below. In a pile, odd
        // bundles are shifted 4 to the right, which makes it look stacked by hand; a single bundle
        // lies at 8.
        for (int i = 0; i < bundles; i++)
            pen.At(bundles == 1 ? 8 : 6 + (i % 2 * 4), lowest - (i * Step), 0, 1, bundle => Bundle(bundle, look.Color));
    }

    // Seen from above a corner, as the notes lie in the restaurant.
    static void Bundle(Pen pen, Color notes) => pen
        .Path("M0 26L48 2 80 18V32L32 56 0 40Z").Fill(notes.Shade(0.78f))
        .Path("M0 26L32 42V56L0 40Z").Fill(notes.Shade(0.92f))
        .Path("M0 26L48 2 80 18 32 42Z").Fill(Color.Mix(notes, Color.White, 0.2f))
        .Path("M13 26L48 8.5 67 18 32 35.5Z").Stroke(Color.White.WithAlpha(0.5f), 2)
        .Path("M0 33L32 49 80 25").Stroke(Color.White.WithAlpha(0.35f), 1.5f)
        .Path("M17 17.5L31 10.5 63 26.5 49 33.5Z").Fill("#FFF8E4")
        .Path("M49 33.5L63 26.5V40.5L49 47.5Z").Fill("#EBD7AC")
        .Path("M0 26L48 2 80 18V32L32 56 0 40Z").Stroke(IconPen.RimOf(notes), 3.5f);

    /// <summary>
    /// The neck is drawn over the sack and the gold band over the seam at 30, where the two meet.
    /// </summary>
    static void Bag(Pen pen, MoneyLook look) => pen
        .Path("M36 30C16 44 8 60 12 74 15 86 26 89 48 89S81 86 84 74C88 60 80 44 60 30Z").Solid("#D99A5B")
        .Path("M32 12C38 17 42 10 48 14 54 10 58 17 64 12L60 30H36Z").Solid("#E8B07A")
        .Rect(31, 26, 34, 9, 4.5f).Solid(Gold, 3)
        .Circle(48, 62, 16).Solid(look.Color, 3)
        .Text(look.Sign, 48, 62, 24).Fill(Color.White);

    /// <summary>
    /// The stone comes first and the facets are laid over it, so their edges must stay within its
    /// outline.
    /// </summary>
    internal static void Diamond(Pen pen) => pen
        .Path("M27 16H69Q73 16 75 19L89 39Q91 43 88 46L52 84Q48 88 44 84L8 46Q5 43 7 39L21 19Q23 16 27 16Z").Solid(Jewel)
        .Path("M9 42H87L48 86Z").Fill("#1E8FDD8C")
        .Path("M34 42H62L48 84Z").Fill("#7FDBFFB0")
        .Path("M27 18H45L32 40H12Z").Shine(0.55f)
        .Path("M48 18L62 40H34Z").Shine(0.28f);

    /// <summary>
    /// The two tilted stones come first, so the larger one in front covers their inner sides.
    /// </summary>
    static void Diamonds(Pen pen) => pen
        .At(-4, 14, -14, 0.56f, Diamond)
        .At(48, 1, 14, 0.56f, Diamond)
        .At(10, 18, 0, 0.8f, Diamond);

    static void Token(Pen pen) => pen
        .Circle(48, 48, 40).Solid("#FF6FA8")
        .Circle(48, 48, 29).Fill("#FF9CC6").Stroke("#E24C8C", 3)
        .Star(48, 49, 5, 20, 10, 5).Fill(Color.White)
        .Path("M20 34C26 22 36 16 46 15").Stroke(Color.White.WithAlpha(0.7f), 5);

    /// <summary>
    /// The arcs have a radius of 8 and span 16, from 41 to 57, so they are exact half circles.
    /// Their sweep flag of 0 makes them cut into the ticket; 1 would make them bulge out.
    /// </summary>
    static void Ticket(Pen pen) => pen
        .Path("M14 26H82Q89 26 89 33V41A8 8 0 0 0 89 57V65Q89 72 82 72H14Q7 72 7 65V57A8 8 0 0 0 7 41V33Q7 26 14 26Z").Solid(Palette.Orange)
        .Path("M62 34V64").Stroke(Color.White.WithAlpha(0.7f), 3)
        .Star(36, 49, 5, 15, 7.5f, 3).Fill(Color.White);

    static void Star(Pen pen, Color color) => pen
        .Star(48, 51, 5, 45, 25, 14).Solid(color, 5)
        .Path("M21 41L35 37").Stroke(Color.White.WithAlpha(0.65f), 5)
        .Path("M42 29L47 19").Stroke(Color.White.WithAlpha(0.65f), 5);

    static void Crown(Pen pen) => pen
        .Path("M10 30Q9 25 14 27L31 42 45 16Q48 11 51 16L65 42 82 27Q87 25 86 30L78 74Q77 79 72 79H24Q19 79 18 74Z").Solid(Gold)
        .Rect(20, 64, 56, 10, 5).Fill("#FFE08A")
        .Circle(48, 54, 6).Fill("#FF6B6B")
        .Circle(29, 55, 4).Fill(Jewel)
        .Circle(67, 55, 4).Fill(Jewel);

    /// <summary>
    /// The bow is drawn first, so the lid hides its lower end. The lid, from 28 to 47, overlaps the
    /// box that starts at 42, and the ribbon comes last because it runs over both.
    /// </summary>
    static void Gift(Pen pen) => pen
        .Path("M48 28C30 28 22 20 26 13 31 5 44 12 48 28 52 12 65 5 70 13 74 20 66 28 48 28Z").Stroke("#C93E64", 11).Stroke("#FF6F91", 5)
        .Rect(14, 42, 68, 44, 8).Solid(Palette.Pink)
        .Rect(8, 28, 80, 19, 7).Solid("#FFA6C0")
        .Rect(40, 28, 16, 58).Solid("#FFE08A", 3);

    /// <summary>
    /// The ribbons end at 40, below the disc's top edge at 31, so the disc drawn after them hides
    /// their ends.
    /// </summary>
    static void Medal(Pen pen) => pen
        .Path("M26 6H44L56 40H38ZM70 6H52L40 40H58Z").Solid(Inks.Red, 3)
        .Circle(48, 60, 29).Solid(Gold)
        .Circle(48, 60, 20).Fill("#FFDC7A")
        .Star(48, 61, 5, 15, 7.5f, 3).Fill(Color.White);
}
