/*
 * Draws the boats, sea marks and gulls of the harbour from plain shapes. Hull draws the body of
 * each boat and returns the shape, so that the caller goes on with what stands on deck; Sailing
 * adds mast and sails to it, and both sailing boats differ only in colour. GullBody serves the
 * standing and the flying gull. Bows and beaks point towards +z. What floats also reaches below
 * height 0, so that no gap opens above the water.
 */
namespace Brisolo.Content;

/// <summary>What is out on the water or over it. Boats have their origin on the waterline.</summary>
static class Boats
{
    /// <summary>
    /// The windows are two crossed boxes, each 0.04 longer than the cabin in one direction, so that
    /// glass stands out on all four sides and the corners stay white. Deck fittings start at 0.9, a
    /// little below the deck at 1.
    /// </summary>
    internal static readonly Prop Trawler = new(shape => Hull(shape, Palette.Red, 2.5f, 6.4f, 1)
        .Paint(Palette.White).Box(new(0, 0.9f, -0.9f), new(1.5f, 1.4f, 1.8f), 0.1f)
        .Paint(Palette.DarkGlass).Box(new(0, 1.6f, -0.9f), new(1.54f, 0.42f, 1.2f), 0.03f).Box(new(0, 1.6f, -0.9f), new(1.1f, 0.42f, 1.84f), 0.03f)
        .Paint(Harbour.Blue).Box(new(0, 2.28f, -0.9f), new(1.8f, 0.14f, 2.1f), 0.06f)
        .Paint(Palette.Yellow).Cylinder(new(0, 2.4f, -1.3f), 0.22f, 0.6f).Paint(Palette.Iron).Cylinder(new(0, 2.9f, -1.3f), 0.23f, 0.14f)
        .Paint(Palette.DarkWood).Cylinder(new(0, 0.9f, 1.5f), 0.07f, 2.7f, 0).Capsule(new(0, 1.6f, 1.5f), new(0, 2.8f, 0.3f), 0.05f)
        .Paint(Palette.Teal).Dome(new(0, 1, 0.7f), 0.6f, 0.4f)
        .Paint(Palette.Orange).Mirrored(side => side.Row(3, new(0, 0, 1.1f), fender => fender.Ball(new(1.26f, 0.6f, -0.7f), 0.19f))));

    internal static readonly Prop RedSail = new(shape => Sailing(shape, Palette.White, Palette.Red));

    internal static readonly Prop YellowSail = new(shape => Sailing(shape, Palette.Navy, Palette.Yellow));

    /// <summary>
    /// The two benches are centred on z = −0.3 and so stand at −0.75 and 0.15; the oar lies across
    /// them.
    /// </summary>
    internal static readonly Prop Dinghy = new(shape => Hull(shape, Palette.Teal, 1.3f, 2.9f, 0.45f)
        .Paint(Palette.White).Row(2, new(0, 0, 0.9f), bench => bench.Box(new(0, 0.45f, -0.3f), new(1.1f, 0.07f, 0.28f), 0.02f))
        .Paint(Palette.DarkWood).Capsule(new(-0.3f, 0.58f, -1), new(0.25f, 0.58f, 0.8f), 0.04f, 0.08f));

    /// <summary>
    /// The white band is a cone around the cone: at its foot the red one has a radius of 0.25 and
    /// the white one 0.26. Equal radii would make the colours flicker.
    /// </summary>
    internal static readonly Prop Buoy = new(shape => shape
        .Paint(Palette.Red).Cylinder(new(0, -0.1f, 0), 0.5f, 0.35f, 0.1f).Cone(new(0, 0.2f, 0), 0.32f, 0.12f, 1)
        .Paint(Palette.White).Cone(new(0, 0.55f, 0), 0.26f, 0.21f, 0.28f, 0).Paint(Palette.Yellow).Ball(new(0, 1.3f, 0), 0.14f));

    /// <summary>
    /// The larger dome tops out at 0.05, just above the water; the smaller one ends at −0.35 and
    /// stays below it.
    /// </summary>
    internal static readonly Prop Reef = new(shape => shape.Paint("#6F7F88", "#B4BAC0", -0.8f, 0.2f)
        .Dome(new(0, -0.85f, 0), 0.9f, 0.9f).Dome(new(0.8f, -0.85f, 0.4f), 0.55f, 0.5f), detail: 0.45f);

    internal static readonly Prop Lighthouse = new(shape =>
    {
        // The lantern and its gallery have fixed heights that assume five bands: 1.1 + 5 × 1.05 =
        // 6.35, where the gallery starts. Another count needs new heights below.
        const int Bands = 5;
        shape.Paint("#6F7F88", "#B4BAC0", 0, 1.1f).Around(7, rock => rock.Dome(new(0, 0, 2), 1.15f, 1)).Cylinder(default, 2.2f, 1.1f, 0.15f);
        // Each band ends at the radius where the next begins, 1.4 to 1.3, then 1.3 to 1.2, so the
        // tower tapers without a step. Even bands are white, so both ends are.
        for (int band = 0; band < Bands; band++)
            shape.Paint(band % 2 == 0 ? Palette.White : Palette.Red)
                .Cone(new(0, 1.1f + (1.05f * band), 0), 1.4f - (0.1f * band), 1.3f - (0.1f * band), 1.05f, 0);
        // The upper window sits 0.2 further in than the lower one, as the wall draws in by 0.1 for
        // every 1.05 of height.
        shape.Paint(Harbour.Blue).Box(new(0, 1.1f, 1.25f), new(0.6f, 0.95f, 0.3f), 0.1f)
            .Paint(Palette.DarkGlass).Row(2, new(0, 2.1f, -0.2f), window => window.Box(new(0, 4.55f, 1), new(0.3f, 0.45f, 0.2f), 0.08f))
            .Paint(Palette.Navy).Cylinder(new(0, 6.35f, 0), 1.35f, 0.16f).Ring(new(0, 6.95f, 0), 1.25f, 0.04f)
            .Around(10, post => post.Cylinder(new(0, 6.5f, 1.25f), 0.03f, 0.45f, 0))
            .Paint("#FFE98A").Cylinder(new(0, 6.5f, 0), 0.65f, 1.05f)
            .Paint(Palette.Red).Cone(new(0, 7.55f, 0), 0.9f, 0.08f, 0.75f).Paint(Palette.Gold).Ball(new(0, 8.35f, 0), 0.15f);
    });

    /// <summary>
    /// The origin is at the feet. The body's underside is at 0.12, so the legs, 0.14 long, reach
    /// into it.
    /// </summary>
    internal static readonly Prop Gull = new(shape => shape
        .Paint(Palette.Orange).Mirrored(leg => leg.Cylinder(new(0.05f, 0, 0), 0.015f, 0.14f, 0))
        .At(new(0, 0.24f, 0), GullBody)
        .Paint("#AEB8C4").Mirrored(wing => wing.Ball(new(0.1f, 0.27f, -0.07f), new Vector3(0.1f, 0.17f, 0.42f))));

    /// <summary>
    /// The origin is the middle of the body, as there are no legs to stand on. The scale halves the
    /// wings' height and almost doubles their depth, which turns two round capsules into a flat,
    /// bent wing.
    /// </summary>
    internal static readonly Prop FlyingGull = new(shape => shape
        .At(default, GullBody)
        .Mirrored(wing => wing.Scale(new(1, 0.5f, 1.9f), flat => flat
            .Paint(Palette.White).Capsule(default, new(0.36f, 0.3f, 0), 0.06f)
            .Paint("#AEB8C4").Capsule(new(0.36f, 0.3f, 0), new(0.72f, 0.16f, -0.05f), 0.06f, 0.02f))));

    /// <summary>
    /// Drawn around its own middle, so that each gull can set it at the height it needs.
    /// </summary>
    static void GullBody(Shape shape) => shape
        .Paint(Palette.White).Ball(default, new Vector3(0.25f, 0.24f, 0.46f)).Ball(new(0, 0.15f, 0.18f), 0.1f)
        .Paint(Palette.Yellow).Capsule(new(0, 0.14f, 0.26f), new(0, 0.12f, 0.37f), 0.03f, 0.012f)
        .Paint(Palette.Iron).Mirrored(eye => eye.Bead(new(0.075f, 0.18f, 0.23f), new(0.035f)));

    /// <summary>
    /// Rim gives the outline seen from above, shrunk by a share: a square stern, the widest point a
    /// little before the middle, a pointed bow. The full rim is 1.06 times the given width and
    /// length, so the trawler is 2.65 wide, not 2.5.
    /// </summary>
    static Shape Hull(Shape shape, Color color, float width, float length, float height)
    {
        (float, float)[] Rim(float share) => Outline.Soft(
            0.3f * width,
            (-0.42f * width * share, -0.5f * length * share), (0.42f * width * share, -0.5f * length * share),
            (0.53f * width * share, 0.14f * length), (0, 0.56f * length * share), (-0.53f * width * share, 0.14f * length));
        // Three layers. The body runs from −0.2 to 0.1 below the given height, the white rim
        // overlaps it and ends at the height itself, and the deck rises 0.01 above the rim, or it
        // would be hidden.
        return shape.Paint(color.Shade(0.7f), color, 0, height / 2).Prism(new(0, -0.2f, 0), height + 0.1f, 0.05f, Rim(0.96f))
            .Paint(Palette.White).Prism(new(0, height - 0.14f, 0), 0.14f, 0.04f, Rim(1))
            .Paint(Palette.Wood).Prism(new(0, height - 0.02f, 0), 0.03f, 0, Rim(0.84f));
    }

    /// <summary>
    /// The cloth is thin and lies on one side of the middle, so it is mirrored to show from both.
    /// The larger sail takes the given colour, the smaller one beyond the mast is white. The large
    /// one starts 0.1 above the boom and ends 0.2 below the top of the mast, at 4.3.
    /// </summary>
    static void Sailing(Shape shape, Color hull, Color sail) => Hull(shape, hull, 1.7f, 4.4f, 0.6f)
        .Paint(Palette.DarkWood).Cylinder(new(0, 0.6f, 0.4f), 0.06f, 3.7f, 0).Capsule(new(0, 1.1f, 0.4f), new(0, 1.1f, -1.7f), 0.05f)
        .Mirrored(side => side.At(new(0, 1.2f, 0.4f), 90, mast => mast.Upright(default, cloth => cloth
            .Paint(sail).Prism(default, 0.04f, 0, (-0.1f, 0), (-2, 0), (-0.1f, 2.9f))
            .Paint(Palette.White).Prism(default, 0.04f, 0, (1.5f, -0.2f), (0.1f, -0.2f), (0.1f, 2.5f)))));
}
