/*
 * Gives the taco stop its furniture by overriding the members of HouseStyle, with most colours
 * taken from Adobe so that furniture and walls match. The methods draw into the Shape they are
 * given and measure tables and chairs from shared heights. isFine changes the colours of table and
 * chair and widens the star on the table.
 */
using static Brisolo.Content.Tables;

namespace Brisolo.Content;

/// <summary>Tables of painted tiles, chairs with a sun on their back, and counters of clay with a band of tiles.</summary>
sealed class AdobeStyle : HouseStyle
{
    static readonly Color Cobalt = "#3D63C4";

    public override (Color Frame, Color Cloth) Upholstery => (Adobe.Turquoise, Adobe.Rose);

    protected override Color Worktop => Palette.Clay;

    protected override (Color Ground, Color Pattern) Rug => ("#C9634A", Palette.Cream);

    /// <summary>
    /// The prisms of the top share one base at Height - 0.12 and differ in thickness, so each
    /// smaller figure shows above the larger one; the last ends at Height - 0.004. The star's outer
    /// radius must stay below the white's 0.58 and its inner one above the yellow disc's 0.22. The
    /// foot ends at Height - 0.1, inside the top, so its open end is hidden.
    /// </summary>
    public override void Table(Shape shape, bool isFine) => shape
        .Paint(Palette.Clay).Lathe(default, 0.02f, (0.26f, 0), (0.42f, 0.3f), (0.2f, 0.58f), (0.3f, Height - 0.1f))
        .At(new(0, Height - 0.12f, 0), 22.5f, top => top
            .Paint(isFine ? Cobalt : Adobe.Turquoise).Prism(default, 0.1f, 0.03f, Outline.Circle(0.7f, 8))
            .Paint(Palette.White).Prism(default, 0.108f, 0, Outline.Circle(0.58f, 8))
            .Paint(isFine ? Palette.Orange : Palette.Yellow).Prism(default, 0.112f, 0, Outline.Star(8, isFine ? 0.54f : 0.36f, 0.26f))
            .Paint(Palette.Yellow).Prism(default, 0.116f, 0, Outline.Circle(0.22f)));

    /// <summary>
    /// The back has no paint of its own and takes that of the legs. Its star starts 0.01 behind it
    /// and is 0.02 thicker, so it shows on both sides.
    /// </summary>
    public override void Chair(Shape shape, bool isFine) => shape
        .Paint(isFine ? Adobe.Turquoise : Palette.DarkWood).Around(4, leg => leg.Box(new(0.18f, 0, 0.18f), new(0.07f, SeatHeight - 0.04f, 0.07f), 0))
        .Upright(new(0, SeatHeight - 0.06f, -0.25f), back => back
            .Prism(default, 0.06f, 0.02f, Trimmings.Arch(0.46f, 0.58f))
            .Paint(isFine ? Palette.Yellow : Palette.LightWood).Prism(new(0, -0.01f, 0.35f), 0.08f, 0, Outline.Star(8, 0.17f, 0.1f)))
        .Paint(Adobe.Rose).Box(new(0, SeatHeight - 0.07f, 0), new(0.48f, 0.09f, 0.46f), 0.04f);

    /// <summary>
    /// Even parts are blue with a white star, odd ones yellow with a pink star. The star's height
    /// of 0.515 is the middle of the tile, 0.32 + 0.39 / 2, and its 0.055 lies just outside the
    /// tile's half depth of 0.045. The tiles reach up to 0.71, so a panel has to be taller than
    /// that.
    /// </summary>
    protected override void Panel(Shape shape, float width, float height) => Divide(
        shape.Paint(Adobe.Plaster).Box(default, new(width, height, 0.06f), 0).Paint(Adobe.Turquoise).Box(default, new(width, 0.2f, 0.09f), 0),
        width,
        0.42f,
        (part, i, own) => Badge(
            part.Paint(i % 2 == 0 ? Cobalt : Palette.Yellow).Box(new(0, 0.32f, 0), new(own - 0.03f, 0.39f, 0.09f), 0),
            i % 2 == 0 ? Palette.White : Adobe.Rose,
            0.515f,
            0.055f,
            Outline.Star(4, 0.17f, 0.07f)));

    /// <summary>An arch of clay with a bell.</summary>
    public override void Gateway(Shape shape) => shape
        .Mirrored(side => side
            .Paint(Adobe.Plaster).Box(new(Post, 0, 0), new(0.4f, 2.3f, 0.44f), 0.08f)
            .Paint(Adobe.Turquoise).Box(new(Post, 0, 0), new(0.44f, 0.6f, 0.48f)).Paint(Palette.Clay).Box(new(Post, 2.2f, 0), new(0.54f, 0.14f, 0.56f)))
        .Paint(Palette.Clay).Tube(0.17f, 0.1f, Bow(2.3f, 1, 12))
        .Bunting(new(-Post, 2.5f, 0), new(Post, 2.5f, 0), Adobe.Festive, sags: 1)
        .Paint(Palette.Gold).Lathe(new(0, 2.7f, 0), 0.02f, (0.25f, 0), (0.17f, 0.12f), (0.14f, 0.34f), (0, 0.45f))
        .Upright(new(0, 3.62f, -0.05f), sun => sun.Paint(Palette.Orange).Prism(default, 0.1f, 0, Outline.Star(10, 0.42f, 0.27f))
            .Paint(Palette.Yellow).Ball(new(0, 0.05f, 0), new Vector3(0.46f, 0.24f, 0.46f)));
}
