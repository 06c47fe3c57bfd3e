/*
 * Supplies the furniture, wall panels and gateway that the sushi house shows in place of those of
 * other houses. For tables and chairs, isFine chooses between a plain model and a lacquered one.
 * Their parts are measured down or up from Height and SeatHeight, so they follow those values.
 * Blossom makes the flower outline that the fine table and the curtains share.
 */
using static Brisolo.Content.Tables;

namespace Brisolo.Content;

/// <summary>Black lacquer with a blossom on it, benches with cushions, and pale wood behind indigo curtains.</summary>
sealed class BlossomStyle : HouseStyle
{
    static readonly Color Lacquer = "#3E3550";
    static readonly Color Petal = "#FFB3CD";

    public override (Color Frame, Color Cloth) Upholstery => (BlossomThings.Vermilion, BlossomThings.Indigo);

    /// <summary>
    /// Also the top of the plain table.
    /// </summary>
    protected override Color Worktop => "#F6E2BC";

    protected override (Color Ground, Color Pattern) Rug => ("#F3C3D0", Palette.White);

    public override void Table(Shape shape, bool isFine)
    {
        // The block ends at Height − 0.015 and the sheet lies 0.005 above it, so the two faces do
        // not fight. The legs run 0.02 into the block.
        shape.Paint(isFine ? Lacquer : Palette.DarkWood).Row(2, new(0.7f, 0, 0), leg => leg.Box(default, new(0.1f, Height - 0.1f, 0.7f), 0))
            .Paint(isFine ? BlossomThings.Vermilion : Palette.DarkWood).Box(new(0, Height - 0.12f, 0), new(1.18f, 0.105f, 1.18f))
            .Paint(isFine ? Lacquer : Worktop).Sheet(new(0, Height - 0.01f, 0), 1.02f, 1.02f);
        // The blossom ends at Height − 0.004 and its gold heart at Height, so the heart shows and
        // nothing rises above the table's height. The plain table's runner also lies just above
        // the sheet.
        if (isFine)
            shape.Paint(Petal).Prism(new(0, Height - 0.01f, 0), 0.006f, 0, Blossom(0.42f))
                .Paint(Palette.Gold).Prism(new(0, Height - 0.01f, 0), 0.01f, 0, Outline.Circle(0.09f, 10));
        else
            shape.Paint(BlossomThings.Indigo).Sheet(new(0, Height - 0.004f, 0), 0.42f, 1.12f);
    }

    public override void Chair(Shape shape, bool isFine)
    {
        // The cushion sinks 0.01 into the board and ends 0.03 above SeatHeight.
        shape.Paint(isFine ? Lacquer : Palette.DarkWood).Mirrored(leg => leg.Box(new(0.19f, 0, 0), new(0.07f, SeatHeight - 0.12f, 0.42f), 0))
            .Box(new(0, SeatHeight - 0.14f, 0), new(0.52f, 0.06f, 0.48f), 0)
            .Paint(isFine ? BlossomThings.Indigo : "#F07FA6").Box(new(0, SeatHeight - 0.09f, 0), new(0.46f, 0.12f, 0.44f), 0.055f);
        // A plain seat stays a bench without a back. The back stands at z = −0.24, so the sitter
        // looks along +z.
        if (isFine)
        {
            shape.Paint(BlossomThings.Vermilion).Mirrored(post => post.Box(new(0.17f, SeatHeight - 0.1f, -0.24f), new(0.06f, 0.46f, 0.06f), 0))
                .Box(new(0, SeatHeight + 0.2f, -0.24f), new(0.48f, 0.05f, 0.04f), 0).Box(new(0, SeatHeight + 0.34f, -0.24f), new(0.58f, 0.08f, 0.09f), 0.02f);
        }
    }

    protected override void Panel(Shape shape, float width, float height)
    {
        // Slats alternate between full and 0.92 brightness, and each is 0.025 narrower than its
        // share, which leaves a gap.
        Divide(shape, width, 0.14f,
            (slat, i, own) => slat.Paint(Palette.LightWood.Shade(1 - (0.08f * (i % 2)))).Box(default, new(own - 0.025f, height, 0.06f), 0));
        // The curtains hang over the top 0.5 of the slats. They are 0.09 deep against 0.06, so
        // they stand out from the wood instead of sharing its faces.
        Divide(shape, width, 0.52f, (cloth, _, own) =>
            Badge(cloth.Paint(BlossomThings.Indigo).Box(new(0, height - 0.5f, 0), new(own - 0.04f, 0.5f, 0.09f), 0),
                Petal, height - 0.29f, 0.055f, Blossom(0.16f)));
    }

    /// <summary>Its beams are short, or they would hide the kiosk.</summary>
    public override void Gateway(Shape shape) => shape
        .Mirrored(side => side.Paint(BlossomThings.Vermilion).Cone(new(Post, 0, 0), 0.16f, 0.12f, 2.6f).Paint(Lacquer).Cylinder(new(Post, 0, 0), 0.2f, 0.4f))
        .Paint(BlossomThings.Vermilion).Box(new(0, 2.1f, 0), new((2 * Post) + 0.5f, 0.16f, 0.12f))
        .Paint(Palette.Gold).Box(new(0, 2.2f, 0), new(0.3f, 0.42f, 0.17f))
        .Paint(Lacquer).Tube(0.12f, 0.8f, new(-Post - 0.4f, 2.8f, 0), new(-1.1f, 2.62f, 0), new(1.1f, 2.62f, 0), new(Post + 0.4f, 2.8f, 0));

    /// <summary>Five round petals.</summary>
    static (float X, float Z)[] Blossom(float radius) => [.. Outline.Circle(radius, steps: 30).Select(static (point, step) =>
    {
        // The sine is zero at every sixth step, which makes 30 / 6 = 5 notches with a reach of
        // 0.55; halfway between, at step 3, the reach is 1. The root keeps petals broad and
        // notches narrow: step 1 already gives 0.87. Abs is needed because the sine is negative
        // for every other petal, and the 30 steps must stay a multiple of 6.
        float reach = 0.55f + (0.45f * MathF.Sqrt(MathF.Abs(MathF.Sin(MathF.PI * step / 6))));
        return (point.X * reach, point.Z * reach);
    })];
}
