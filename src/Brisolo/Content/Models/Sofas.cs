/*
 * Draws the sofas as one LookBook. Couch makes the frame and two cushions, and most looks add
 * Arms, Pillows or an ornament to it. Heights are counted from SeatHeight, shared with the tables,
 * so that sofas follow when it changes.
 */
using static Brisolo.Content.Tables;
using static Brisolo.Content.Trimmings;

namespace Brisolo.Content;

/// <summary>The sofa that goes with each look of a table. Backs are low: those on the camera's side must not hide the meal.</summary>
static class Sofas
{
    const float Width = 1;

    /// <summary>
    /// The third group holds a pair as its first look: Lounge takes a theme, Own takes a
    /// HouseStyle, and HouseStyle.Or joins them into one entry.
    /// </summary>
    internal static LookBook Looks { get; } = new("Sofa", [Booth], [Plush, Wicker, Sweet], [HouseStyle.Or(Lounge, Own), Leather, Royal]);

    static void Booth(Shape shape, Theme theme) => shape.Couch(Palette.Wood, theme.Accent);

    static void Plush(Shape shape, Theme theme) => shape.Couch(theme.Main.Shade(0.8f), theme.Main).Arms(theme.Main.Shade(0.9f)).Pillows(theme.Trim);

    static void Wicker(Shape shape, Theme theme) => shape.Couch(Palette.LightWood, Palette.Cream).Arms(Palette.LightWood).Pillows(Palette.Leaf);

    /// <summary>
    /// The arm rolls end at SeatHeight + 0.1 + 0.085, so the cherries at + 0.2 belong on top of
    /// them and need Arms.
    /// </summary>
    static void Sweet(Shape shape, Theme theme) => shape
        .Couch(Sponge, Icing).Arms(Palette.White).Mirrored(side => side.Cherry(new(Width / 2, SeatHeight + 0.2f, 0.1f), 0.07f));

    static void Lounge(Shape shape, Theme theme) => shape.Couch(Palette.White, Palette.Navy).Pillows(theme.Main);

    static void Own(Shape shape, HouseStyle style) => shape
        .Couch(style.Upholstery.Frame, style.Upholstery.Cloth).Arms(style.Upholstery.Cloth.Shade(0.85f)).Pillows(Palette.Cream);

    /// <summary>
    /// The nails sit at SeatHeight + 0.35, exactly where the back cushions of Couch end.
    /// </summary>
    static void Leather(Shape shape, Theme theme) => shape
        .Couch(Palette.DarkWood, Palette.Clay).Arms(Palette.Clay.Shade(0.85f))
        .Paint(Copper).Row(5, new(0.2f, 0, 0), nail => nail.Bead(new(0, SeatHeight + 0.35f, -0.25f), new(0.06f, 0.05f, 0.06f)));

    static void Royal(Shape shape, Theme theme) => shape
        .Couch(Palette.Gold, Velvet).Arms(Palette.Gold).Pillows(Palette.White).Crown(new(0, SeatHeight + 0.34f, -0.27f), 0.2f);

    /// <summary>
    /// The seat cushion starts 0.17 below SeatHeight and is 0.17 thick, so its top is SeatHeight
    /// itself. Halves of 0.48 at a step of 0.49 leave a seam of 0.01.
    /// </summary>
    static Shape Couch(this Shape shape, Color frame, Color cloth) => shape
        .Paint(frame).Box(new(0, 0.03f, -0.05f), new(Width, 0.27f, 0.54f), 0.05f).Box(new(0, 0.03f, -0.31f), new(Width, 0.7f, 0.08f), 0.035f)
        .Paint(cloth).Row(2, new(0.49f, 0, 0), half => half
            .Box(new(0, SeatHeight - 0.17f, -0.02f), new(0.48f, 0.17f, 0.5f), 0.06f)
            .Box(new(0, SeatHeight - 0.04f, -0.24f), new(0.48f, 0.39f, 0.15f), 0.065f));

    /// <summary>
    /// Centred on the sofa's edge, an arm covers 0.055 of the seat and adds as much outside, so the
    /// whole is wider than Width.
    /// </summary>
    static Shape Arms(this Shape shape, Color color) => shape.Paint(color).Mirrored(side => side
        .Box(new(Width / 2, 0.03f, -0.06f), new(0.11f, 0.5f, 0.54f), 0.04f)
        .Capsule(new(Width / 2, SeatHeight + 0.1f, -0.26f), new(Width / 2, SeatHeight + 0.1f, 0.14f), 0.085f));

    static Shape Pillows(this Shape shape, Color color) => shape
        .Paint(color).Mirrored(side => side.At(new(0.33f, SeatHeight, -0.1f), -30, pillow => pillow.Box(default, new(0.24f, 0.24f, 0.1f), 0.045f)));
}
