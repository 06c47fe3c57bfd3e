/*
 * Models the buildings and vehicles of a snowy village as props made of simple solids. Both
 * chalets come from the one method Chalet, which takes the colour that sets them apart. Solids
 * that meet overlap a little, and snow is laid over the roofs and tops. Windows are boxes slightly
 * larger than the wall or cabin they pass through, so that they show on two opposite sides at
 * once.
 */
using static Brisolo.Content.SnowThings;

namespace Brisolo.Content;

/// <summary>The village and its machines: chalets, the cable car, the snow plough.</summary>
static class Chalets
{
    /// <summary>
    /// Mast builds its column, wheel and snow cap from this height, so they move together.
    /// </summary>
    internal const float MastHeight = 4.6f;     // metres
    /// <summary>
    /// The wheel on the mast has half of this as its radius, so cables this far apart run at its
    /// rim.
    /// </summary>
    internal const float CablesApart = 2;

    /// <summary>
    /// The colour given goes on the shutters, the balcony and the roof. The roof's tilt of 36
    /// degrees follows from the gable, 1.5 high over a half width of 2.07, and its ridge at 3.8 is
    /// the gable's foot at 2.3 plus that 1.5; change these together.
    /// </summary>
    internal static readonly Prop RedChalet = new(shape => Chalet(shape, Lodge.Berry), detail: 0.7f);

    internal static readonly Prop GreenChalet = new(shape => Chalet(shape, Lodge.Spruce), detail: 0.7f);

    internal static readonly Prop Mast = new(shape => shape
        .Paint(Palette.Stone).Cylinder(new(0, -0.1f, 0), 0.55f, 0.4f).Paint(Lodge.Berry).Cone(default, 0.26f, 0.15f, MastHeight, 0)
        .Paint(Palette.DarkSteel).Cylinder(new(0, MastHeight - 0.1f, 0), CablesApart / 2, 0.16f).Paint(Snow).Dome(new(0, MastHeight + 0.05f, 0), 0.85f, 0.25f));

    /// <summary>It hangs below its origin.</summary>
    internal static readonly Prop Gondola = new(shape => shape
        .Paint(Palette.Iron).Capsule(default, new(0, -0.7f, 0), 0.04f).Box(new(0, -0.05f, 0), new(0.12f, 0.12f, 0.4f))
        .Paint(Lodge.Berry).Box(new(0, -1.9f, 0), new(1.05f, 1.25f, 1.25f), 0.22f)
        .Paint(Palette.Glass).Box(new(0, -1.3f, 0), new(1.08f, 0.4f, 0.8f), 0.03f).Box(new(0, -1.3f, 0), new(0.62f, 0.4f, 1.28f), 0.03f)
        .Paint(Snow).Box(new(0, -0.72f, 0), new(0.85f, 0.14f, 1.05f), 0.065f));

    /// <summary>
    /// The cab is 1.25 by 1.2. One glass box is 1.28 wide and shows at the sides, the other is 1.23
    /// deep and shows at front and back; each is shorter the other way, which leaves the corners
    /// orange. The snow lies before the blade, at z 1.75 against 1.45.
    /// </summary>
    internal static readonly Prop Plough = new(shape => shape
        .Paint(Palette.Iron).Mirrored(track => track.Box(new(0.62f, 0, 0), new(0.45f, 0.55f, 2.3f), 0.22f))
        .Paint(Palette.Orange).Box(new(0, 0.4f, 0), new(1.35f, 0.55f, 2.1f), 0.1f).Box(new(0, 0.9f, 0.25f), new(1.25f, 0.8f, 1.2f), 0.14f)
        .Paint(Palette.DarkGlass).Box(new(0, 1.1f, 0.25f), new(1.28f, 0.42f, 0.85f), 0.03f).Box(new(0, 1.1f, 0.25f), new(0.9f, 0.42f, 1.23f), 0.03f)
        .Paint(Palette.Yellow).Dome(new(0, 1.7f, 0.25f), 0.14f, 0.2f).Box(new(0, 0.03f, 1.45f), new(2, 0.62f, 0.14f), 0.05f)
        .Paint(Snow).Row(3, new(0.6f, 0, 0), heap => heap.Dome(new(0, 0, 1.75f), 0.42f, 0.45f)));

    /// <summary>Its gable looks forward.</summary>
    static void Chalet(Shape shape, Color shutters) => shape
        .Paint(Palette.Cream).Box(new(0, -0.1f, 0), new(4, 1.7f, 4), 0.04f).Paint("#A86A3C").Box(new(0, 1.6f, 0), new(4.15f, 0.7f, 4.15f), 0.04f)
        .Around(2, end => end.Upright(new(0, 2.3f, 1.85f), gable => gable
            .Paint("#A86A3C").Prism(default, 0.22f, 0, (-2.07f, 0), (2.07f, 0), (0, 1.5f)).Glow(Trimmings.Flame).Cylinder(new(0, 0.2f, 0.4f), 0.3f, 0.04f, 0)))
        .Around(4, side => side.Row(2, new(2, 0, 0), window => window
            .Paint(shutters).Box(new(0, 0.55f, 2), new(1.25f, 0.75f, 0.08f), 0).Glow(Trimmings.Flame).Box(new(0, 0.55f, 2), new(0.62f, 0.75f, 0.12f), 0)))
        .Paint(shutters).Box(new(0, 1.65f, 2.25f), new(3.2f, 0.45f, 0.4f), 0.03f)
        .Mirrored(side => side.At(new(0, 3.8f, 0), ridge => ridge.Turn(new(0, 0, -36), slope => slope
            .Paint(shutters).Box(new(1.5f, 0, 0), new(3.1f, 0.12f, 4.9f), 0.02f).Paint(Snow).Box(new(1.38f, 0.1f, 0), new(3.1f, 0.36f, 4.75f), 0.16f))))
        .Paint(Palette.DarkSteel).Box(new(1, 3.2f, -0.8f), new(0.55f, 1.4f, 0.55f), 0.04f)
        .Paint(Snow).Box(new(1, 4.55f, -0.8f), new(0.65f, 0.18f, 0.65f), 0.08f);
}
