/*
 * Holds the neon colours, the flame outline and the props that the grill's other classes share. A
 * Prop pairs a drawing with an optional list of Bulbs, which light its surroundings or give it a
 * halo; the drawn glow and the bulb are set apart, so moving one means moving the other. NeonLine
 * turns a flat outline into an upright glowing tube, for the sign here as well as for the wall
 * neon and the lounge's gateway.
 */
namespace Brisolo.Content;

/// <summary>What stands on the roofs of the grill, and what flies past them.</summary>
static class RoofThings
{
    /// <summary>
    /// Static fields are set from top to bottom, and the Bulbs of the props below read some of
    /// these colours at once, so the colours must stay above the props.
    /// </summary>
    internal static readonly Color Violet = "#8A55E0";
    internal static readonly Color Cyan = "#55E6F2";
    internal static readonly Color Magenta = "#FF62C2";
    internal static readonly Color Ember = "#FF7A2E";

    /// <summary>
    /// The first point isn't repeated at the end, since NeonLine closes the loop itself.
    /// </summary>
    internal static readonly (float X, float Z)[] Flame =
    [
        (0, 0.62f), (0.4f, 0.05f), (0.42f, -0.32f), (0, -0.56f), (-0.42f, -0.32f), (-0.36f, 0.22f), (-0.16f, 0.05f),
    ];

    /// <summary>
    /// The same outline is drawn twice, large in orange and small in yellow. The disc's front is at
    /// z = 0.07, and both flames stand before it at 0.14. The smaller one sits 0.28 lower, so its
    /// foot comes near that of the larger: 2.63 against 2.4.
    /// </summary>
    internal static readonly Prop FlameSign = new(shape => shape
        .Paint(Palette.Iron).Mirrored(side => side.Cylinder(new(0.4f, 0, 0), 0.07f, 2.4f, 0))
        .Upright(new(0, 3.3f, -0.05f), disc => disc.Paint(Palette.Navy).Cylinder(default, 1.3f, 0.12f)
            .Glow(NightThings.Candle).Around(16, bulb => bulb.Ball(new(0, 0.14f, 1.17f), 0.07f)))
        .At(new(0, 3.3f, 0.14f), sign => sign.Scale(new(1.6f), outer => NeonLine(outer, Ember, Flame)))
        .At(new(0, 3.02f, 0.14f), sign => sign.Scale(new(0.7f), inner => NeonLine(inner, Palette.Yellow, Flame))))
    {
        // The light hangs 0.9 in front of the sign, so that it falls on its face.
        Bulbs = [new(new(0, 3.3f, 0.9f), Ember.Shade(0.6f), Reach: 4.5f, Halo: 2.3f)],
    };

    /// <summary>
    /// The arm reaches 0.8 forward from the foot, so the way the lamp faces decides what it hangs
    /// over.
    /// </summary>
    internal static readonly Prop ArcLamp = new(shape => shape
        .Paint(Palette.Steel).Tube(0.055f, 0.6f, default, new(0, 2.9f, 0), new(0, 3, 0.8f))
        .Glow("#E6F4FF").Box(new(0, 2.92f, 0.8f), new(0.24f, 0.14f, 0.6f), 0.05f), detail: 0.6f)
    {
        Bulbs = [new(new(0, 2.95f, 0.8f), new Color(0.34f, 0.34f, 0.42f), Reach: 5, Halo: 0.9f)],
    };

    internal static readonly Prop Globe = new(shape => shape
        .Paint(Palette.Iron).Cylinder(default, 0.07f, 0.5f, 0).Glow("#FFE6B0").Ball(new(0, 0.66f, 0), 0.2f), detail: 0.7f)
    {
        Bulbs = [new(new(0, 0.66f, 0), Bulb.Warm, Reach: 2.4f, Halo: 0.8f)],
    };

    /// <summary>
    /// The ball's top is at the origin, so it hangs down from the point where a garland places it.
    /// Its bulb has a halo but a reach of 0.
    /// </summary>
    internal static readonly Prop HangingBulb = new(shape => shape.Glow("#FFE6A8").Ball(new(0, -0.1f, 0), 0.1f), detail: 0.5f)
    {
        Bulbs = [new(new(0, -0.1f, 0), Bulb.Warm, Reach: 0, Halo: 0.5f)],
    };

    /// <summary>
    /// Its height must match Top in Roofs.HangLights, where the garlands are tied.
    /// </summary>
    internal static readonly Prop Pole = new(shape => shape.Paint(Palette.Iron).Cylinder(default, 0.05f, 2.9f, 0), detail: 0.5f);

    /// <summary>
    /// Roofs sends flames up from 0.75, just above the embers, and the light sits a little higher
    /// at 0.9.
    /// </summary>
    internal static readonly Prop FireBowl = new(shape => shape
        .Paint(Palette.Iron).Cylinder(default, 0.22f, 0.4f).Cone(new(0, 0.35f, 0), 0.2f, 0.46f, 0.25f)
        .Glow(Ember).Dome(new(0, 0.6f, 0), 0.38f, 0.1f))
    {
        Bulbs = [new(new(0, 0.9f, 0), new Color(0.7f, 0.28f, 0.06f), Reach: 3.2f, Halo: 1.2f)],
    };

    /// <summary>
    /// The rings of lights follow the slope of the cone: 0.43 from the middle at height 0.75, and
    /// about 0.31 at 1.15. The x of 0.12 turns the upper ring a little.
    /// </summary>
    internal static readonly Prop LitTree = new(shape => shape
        .Paint("#C9C6DC").Cone(default, 0.28f, 0.36f, 0.5f).Paint(Palette.DarkLeaf, Palette.Leaf, 0.5f, 1.8f).Cone(new(0, 0.5f, 0), 0.48f, 0.08f, 1.35f, 0.1f)
        .Glow(NightThings.Candle).Around(6, bulb => bulb.Bead(new(0, 0.75f, 0.43f), new(0.1f)))
        .Around(4, bulb => bulb.Bead(new(0.12f, 1.15f, 0.29f), new(0.1f))).Bead(new(0, 1.9f, 0), new(0.14f)), detail: 0.6f)
    {
        Bulbs = [new(new(0, 1, 0), Bulb.Warm.Shade(0.7f), Reach: 2.2f)],
    };

    internal static readonly Prop Cooler = new(shape => shape
        .Paint(Palette.Steel).Box(default, new(1.3f, 0.7f, 0.8f), 0.05f)
        .Row(2, new(0.6f, 0, 0), fan => fan.Paint(Palette.Iron).Cylinder(new(0, 0.7f, 0), 0.25f, 0.02f, 0)
            .Paint(Palette.Steel).Around(3, blade => blade.Sheet(new(0, 0.73f, 0.11f), 0.09f, 0.22f))), detail: 0.6f);

    /// <summary>
    /// The slots reach z = 0.37, just past the drum's radius of 0.36, so the embers seem to shine
    /// through its side.
    /// </summary>
    internal static readonly Prop Smoker = new(shape => shape
        .Paint(Palette.Iron).Mirrored(leg => leg.Box(new(0.35f, 0, 0), new(0.08f, 0.6f, 0.5f), 0)).Capsule(new(-0.3f, 0.85f, 0), new(0.3f, 0.85f, 0), 0.36f)
        .Paint(Trimmings.Copper).Cylinder(new(0.35f, 1, 0), 0.08f, 0.9f, 0)
        .Glow(Ember).Row(4, new(0.15f, 0, 0), slot => slot.Box(new(0, 0.8f, 0.35f), new(0.07f, 0.2f, 0.04f), 0)));

    internal static readonly Prop IceBucket = new(shape => shape
        .Paint(Palette.Gold).Cylinder(default, 0.3f, 0.06f).Cylinder(default, 0.06f, 0.55f, 0).Cone(new(0, 0.5f, 0), 0.28f, 0.42f, 0.4f)
        .Paint(Palette.Glass).Dome(new(0, 0.88f, 0), 0.38f, 0.1f)
        .Paint(Palette.DarkLeaf).Around(3, bottle => bottle.Capsule(new(0, 0.9f, 0.15f), new(0, 1.3f, 0.27f), 0.09f, 0.03f)));

    /// <summary>
    /// The three legs meet at 0.95 under the tube, which rises toward +z and widens from 0.06 to
    /// 0.13.
    /// </summary>
    internal static readonly Prop Telescope = new(shape => shape
        .Paint(Palette.DarkWood).Around(3, leg => leg.Capsule(new(0, 0, 0.35f), new(0, 0.95f, 0), 0.03f))
        .Paint(Palette.Gold).Capsule(new(0, 0.9f, -0.35f), new(0, 1.3f, 0.45f), 0.06f, 0.13f));

    /// <summary>
    /// The ring's underside is at -0.07, so it dips below the water when it floats near height 0.
    /// </summary>
    internal static readonly Prop SwimRing = new(shape => shape.Glow(Magenta.Shade(0.9f)).Ring(new(0, 0.08f, 0), 0.4f, 0.15f)
        .Tube(0.08f, 0.2f, new(0, 0.1f, 0.4f), new(0, 0.75f, 0.35f), new(0, 0.72f, 0.62f))
        .Paint(Palette.Iron).Bead(new(0, 0.68f, 0.72f), new(0.1f, 0.1f, 0.2f)));

    /// <summary>
    /// The hull is 2.8 wide, so the boards at 1.42 stand just outside it, turned by 90 to face
    /// sideways. The stars lie at 0.06, before the board's face at 0.05.
    /// </summary>
    internal static readonly Prop Airship = new(shape => shape
        .Glow("#5C4C9C", "#D9CCF5", -1.2f, 1.8f).Ball(default, new Vector3(2.8f, 2.8f, 7.5f))
        .Glow(Violet).Box(new(0, -1.5f, -3), new(0.12f, 3, 1.2f), 0.05f).Box(new(0, 0, -3), new(3, 0.12f, 1.2f), 0.05f)
        .Glow(NightThings.Candle).Box(new(0, -1.85f, 0.3f), new(0.9f, 0.5f, 2), 0.15f)
        .Mirrored(side => side.At(new(1.42f, 0.25f, 0), 90, board => board.Paint(Palette.Navy).Box(new(0, -0.55f, 0), new(2.8f, 1.1f, 0.1f))
            .Row(3, new(0.85f, 0, 0), star => star
                .Upright(new(0, 0, 0.06f), flat => flat.Glow(Palette.Yellow).Prism(default, 0.02f, 0, Outline.Star(5, 0.38f, 0.17f)))))))
    {
        // A red light just above the tail fin, whose top is at 1.5.
        Bulbs = [new(new(0, 1.6f, -3), Palette.Red, Reach: 0, Halo: 0.7f)],
    };

    /// <summary>A glowing tube along an outline that stands upright.</summary>
    internal static void NeonLine(Shape shape, Color color, (float X, float Z)[] outline) =>
        shape.Glow(Color.Mix(color, Color.White, 0.25f)).Tube(0.045f, 0.12f, [.. outline.Append(outline[0]).Select(point => new Vector3(point.X, point.Z, 0))]);
}
