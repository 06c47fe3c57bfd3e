/*
 * Holds the Props of the blossom garden, some of which the theme also uses as pots, lamps and
 * signs, along with two colours shared with BlossomStyle. Cherry and Fish are factories that turn
 * colours into a Prop, and CloudPine is a plain drawing that Pine and Bonsai scale to their needs.
 * A paint holds for the parts after it, so the order of a chain settles the colours as well as the
 * shape. Models stand on their origin, and the caller adds any sinking or turning.
 */
namespace Brisolo.Content;

/// <summary>What grows and stands in the blossom garden, and what swims in its pond.</summary>
static class BlossomThings
{
    /// <summary>
    /// The colours must stay above the Props: static fields are set in the order of the text, and
    /// Carp passes Vermilion on at once. Declared below, it would still have its default value
    /// there.
    /// </summary>
    internal static readonly Color Indigo = "#4C5DB2";
    internal static readonly Color Vermilion = "#E9503A";

    static readonly Color Granite = "#B9BAB8";
    static readonly Color Bark = "#6A4438";

    internal static readonly Prop PinkTree = Cherry("#EE86AC", "#FFC9DC", detail: 0.5f);

    internal static readonly Prop PaleTree = Cherry("#F3AEC6", "#FFEAF0", detail: 0.5f);

    /// <summary>
    /// The same model as the other cherries with detail 1.2 instead of 0.5; BlossomGarden sets it
    /// at 2.1 times its size.
    /// </summary>
    internal static readonly Prop OldTree = Cherry("#EC7BA5", "#FFD3E2", detail: 1.2f);

    /// <summary>
    /// CloudPine is about 1.14 high, so this tree comes to nearly 3.
    /// </summary>
    internal static readonly Prop Pine = new(shape => shape.Scale(new(2.6f), CloudPine), detail: 0.6f);

    /// <summary>
    /// The pot's rim is at 0.66 and the tree starts at 0.62, so its foot is hidden in the pot.
    /// </summary>
    internal static readonly Prop Bonsai = new(shape => shape
        .Paint(Palette.DarkWood).Box(default, new(0.9f, 0.5f, 0.7f)).Paint(Indigo).Box(new(0, 0.5f, 0), new(0.7f, 0.16f, 0.5f), 0.05f)
        .At(new(0, 0.62f, 0), tree => tree.Scale(new(0.8f), CloudPine)));

    /// <summary>
    /// The lean of 7 degrees comes inside At, so a stalk tilts about its own foot and not about the
    /// middle of the clump. Around then turns the lean along with the stalk, and the five lean in
    /// different directions.
    /// </summary>
    internal static readonly Prop Bamboo = new(shape => shape
        .Around(5, stalk => stalk.At(new(0.1f, 0, 0.35f), foot => foot.Turn(new(7, 0, 0), leaning => leaning
            .Paint("#5E9E4A", "#A9D36A", 0, 3).Cylinder(default, 0.06f, 3, 0)
            .Paint(Palette.Leaf).Row(3, new(0, 0.5f, 0), twig => twig.Bead(new(0.15f, 2.5f, 0.1f), new(0.75f, 0.14f, 0.3f)))))), detail: 0.4f);

    /// <summary>
    /// The paint changes with height, from leaf green at 0.1 to pink at 0.6, so a dome 0.62 high is
    /// green at its foot and in bloom on top.
    /// </summary>
    internal static readonly Prop Azalea = new(shape => shape
        .Paint(Palette.DarkLeaf, "#E8629A", 0.1f, 0.6f).Dome(default, 0.62f, 0.62f)
        .Paint(Palette.DarkLeaf, Palette.Leaf, 0, 0.4f).Dome(new(0.65f, 0, 0.25f), 0.42f, 0.4f), detail: 0.55f);

    internal static readonly Prop MossStone = new(shape => shape
        .Paint("#7FAE5C").Dome(default, 0.42f, 0.06f)
        .Paint("#8E9298", Granite, 0, 0.25f).Dome(new(0.05f, 0, 0), 0.24f, 0.22f).Dome(new(-0.2f, 0, 0.12f), 0.13f, 0.12f), detail: 0.5f);

    internal static readonly Prop Petals = new(shape => shape.Paint("#F9B4CC").Around(5, petal => petal.Bead(new(0.1f, 0.02f, 0.3f), new(0.16f, 0.03f, 0.1f))));

    /// <summary>
    /// Stacked from the ground: the cup ends at 0.72, where the light starts, and the roof starts
    /// at 0.97, just below the light's top at 0.98. Change one height and the parts above it must
    /// follow.
    /// </summary>
    internal static readonly Prop StoneLantern = new(shape => shape
        .Paint(Granite).Cylinder(default, 0.24f, 0.12f).Cylinder(default, 0.11f, 0.65f, 0).Cone(new(0, 0.6f, 0), 0.14f, 0.27f, 0.12f)
        .Glow("#FFE2A0").Box(new(0, 0.72f, 0), new(0.27f, 0.26f, 0.27f), 0)
        .Paint(Granite.Shade(0.85f)).Lathe(new(0, 0.97f, 0), 0.02f, (0.38f, 0), (0.38f, 0.05f), (0.16f, 0.13f), (0, 0.26f))
        .Ball(new(0, 1.25f, 0), 0.07f), detail: 0.6f);

    /// <summary>
    /// The shade starts at 1.88, just below the pole's end at 1.9, and widens up to 2.42, where the
    /// cap sits.
    /// </summary>
    internal static readonly Prop PaperLamp = new(shape => shape
        .Paint(Vermilion).Cylinder(default, 0.06f, 1.9f, 0).Paint(Palette.Navy).Cylinder(default, 0.13f, 0.25f).Cone(new(0, 2.42f, 0), 0.38f, 0.04f, 0.16f, 0)
        .Glow("#F590B4", "#FFE9EF", 1.9f, 2.25f).Cone(new(0, 1.88f, 0), 0.18f, 0.3f, 0.54f), detail: 0.6f);

    internal static readonly Prop RiceTubs = new(shape => shape
        .Barrel(new(-0.26f, 0, 0), 0.38f, 0.7f, Indigo).Barrel(new(0.4f, 0, 0.12f), 0.26f, 0.45f, Vermilion)
        .Paint(Palette.White).Dome(new(-0.26f, 0.69f, 0), 0.3f, 0.2f));

    /// <summary>
    /// The ribs run from the tip down to the rim, (0.05, 2.4) to (0.95, 2.01), along the slope of
    /// the cone, so they follow any change to it.
    /// </summary>
    internal static readonly Prop Parasol = new(shape => shape
        .Paint(Bark).Cylinder(default, 0.04f, 2.4f, 0).Paint(Vermilion).Cone(new(0, 2, 0), 0.95f, 0.05f, 0.4f, 0.01f)
        .Paint(Palette.Cream).Around(12, rib => rib.Capsule(new(0, 2.4f, 0.05f), new(0, 2.01f, 0.95f), 0.014f)));

    /// <summary>
    /// The piece starts at 2.5, just inside the board, whose top is at 2.51.
    /// </summary>
    internal static readonly Prop SushiSign = new(shape => shape
        .Paint(Vermilion).Mirrored(side => side.Cylinder(new(0.55f, 0, 0), 0.09f, 2.4f))
        .Paint(Palette.LightWood).Box(new(0, 2.35f, 0), new(2.3f, 0.16f, 1.1f))
        .At(new(0, 2.5f, 0), top => top.Scale(new(5.2f), piece => Sushi.OnRice(piece, "#FF8657"))), detail: 1.3f);

    /// <summary>
    /// The posts end at 3.9, inside the upper beam. The top beam is scaled by 2 along z, since a
    /// Tube has one thickness and would otherwise be as shallow as it is high.
    /// </summary>
    internal static readonly Prop Gate = new(shape => shape
        .Mirrored(side => side.Paint(Vermilion).Cone(new(1.6f, 0, 0), 0.27f, 0.21f, 3.9f).Paint(Palette.Navy).Cylinder(new(1.6f, 0, 0), 0.33f, 0.55f))
        .Paint(Vermilion).Box(new(0, 2.9f, 0), new(4.4f, 0.3f, 0.22f)).Box(new(0, 3.75f, 0), new(4.7f, 0.28f, 0.4f))
        .Paint(Palette.Gold).Box(new(0, 3.15f, 0), new(0.42f, 0.62f, 0.28f))
        .Paint(Palette.Navy).Scale(new(1, 1, 2), beam => beam
            .Tube(0.16f, 1.2f, new(-2.8f, 4.42f, 0), new(-1.7f, 4.12f, 0), new(1.7f, 4.12f, 0), new(2.8f, 4.42f, 0))));

    /// <summary>One side of the bridge, 5.4 long along z.</summary>
    internal static readonly Prop BridgeRail = new(shape => shape
        .Paint(Vermilion).Row(2, new(0, 0.4f, 0), rail => rail.Tube(0.08f, 2.4f, new(0, 0.45f, -2.4f), new(0, 1.5f, 0), new(0, 0.45f, 2.4f)))
        .Box(new(0, -0.25f, 0), new(0.3f, 0.45f, 5))
        .Row(5, new(0, 0, 1.2f), post => post
            .Paint(Vermilion).Cylinder(new(0, -0.5f, 0), 0.11f, 1.7f).Paint(Palette.Gold).Ball(new(0, 1.28f, 0), 0.13f)), detail: 0.8f);

    /// <summary>
    /// The blossom stands on the larger pad, at the origin. The pads are 0.03 thick, so they stay
    /// clear of the water when FillPond bobs them.
    /// </summary>
    internal static readonly Prop LilyPads = new(shape => shape
        .Paint("#62B85E").Cylinder(default, 0.42f, 0.03f, 0).Cylinder(new(0.7f, 0, 0.3f), 0.28f, 0.03f, 0)
        .Paint("#FF9CC0", Palette.White, 0, 0.35f).Around(6, petal => petal.Capsule(new(0, 0.06f, 0.04f), new(0, 0.19f, 0.15f), 0.06f, 0.025f)), detail: 0.6f);

    /// <summary>
    /// FillPond takes radius, speed and start from the index. A further carp would swim 0.2 closer
    /// to the middle, and the smallest circle there has a radius of 1.5.
    /// </summary>
    internal static readonly Prop[] Carp = [Fish(Palette.White, Vermilion), Fish(Palette.Orange, Palette.White), Fish(Palette.Gold, Palette.Orange)];

    /// <summary>
    /// Legs, tail and neck share the Iron set at the start. The white body comes after them and
    /// hides their inner ends.
    /// </summary>
    internal static readonly Prop Crane = new(shape => shape
        .Paint(Palette.Iron).Mirrored(leg => leg.Cylinder(new(0.07f, 0, 0), 0.02f, 0.8f, 0)).Ball(new(0, 0.92f, -0.36f), new Vector3(0.26f, 0.22f, 0.4f))
        .Tube(0.045f, 0.2f, new(0, 1, 0.25f), new(0, 1.2f, 0.4f), new(0, 1.55f, 0.33f))
        .Paint(Palette.White).Ball(new(0, 0.97f, 0), new Vector3(0.4f, 0.38f, 0.75f)).Ball(new(0, 1.6f, 0.36f), 0.09f)
        .Paint(Palette.Red).Bead(new(0, 1.68f, 0.37f), new(0.1f)).Paint(Palette.Gold).Capsule(new(0, 1.59f, 0.42f), new(0, 1.54f, 0.68f), 0.03f, 0.008f));

    /// <summary>
    /// The blossom's paint runs from shade at 1.5 to light at 3 across the whole crown, so the
    /// separate balls read as one mass lit from above. It is set again for the middle ball, after
    /// the boughs. The boughs start at 1, inside the trunk, which ends at 1.2, and end within their
    /// blossom.
    /// </summary>
    static Prop Cherry(Color shade, Color light, float detail) => new(shape => shape
        .Paint(Bark).Cone(default, 0.26f, 0.16f, 1.2f, 0)
        .Around(5, bough => bough
            .Paint(Bark).Capsule(new(0, 1, 0), new(0, 1.8f, 0.9f), 0.11f, 0.06f)
            .Paint(shade, light, 1.5f, 3).Ball(new(0, 2.05f, 1), new Vector3(1.4f, 0.95f, 1.35f))
            .Ball(new(0.45f, 2.5f, 0.55f), new Vector3(0.95f, 0.7f, 0.95f)))
        .Paint(shade, light, 1.5f, 3).Ball(new(0, 2.75f, 0), new Vector3(1.3f, 0.85f, 1.3f)), detail);

    /// <summary>
    /// The head points along +z and the tail's root at −0.35 is hidden in the body. The spots sit
    /// 0.04 above the middle so that they show on the back, which is what is seen from above the
    /// water.
    /// </summary>
    static Prop Fish(Color body, Color spots) => new(shape => shape
        .Paint(body).Ball(default, new Vector3(0.34f, 0.16f, 0.95f))
        .Prism(default, 0.02f, 0, (0, -0.35f), (0.22f, -0.75f), (0, -0.64f), (-0.22f, -0.75f))
        .Mirrored(fin => fin.Bead(new(0.21f, 0.01f, 0.12f), new(0.24f, 0.03f, 0.14f)))
        .Paint(spots).Ball(new(0, 0.04f, 0.22f), new Vector3(0.2f, 0.09f, 0.24f))
        .Ball(new(0.02f, 0.045f, -0.1f), new Vector3(0.2f, 0.09f, 0.28f)), detail: 0.7f);

    /// <summary>
    /// Stands on its origin and sets its own paints, so a caller has just to scale and place it.
    /// The trunk ends at 1, inside the top cushion, which spans 0.94 to 1.14.
    /// </summary>
    static void CloudPine(Shape shape) => shape
        .Paint(Bark).Tube(0.06f, 0.2f, default, new(0.14f, 0.35f, 0), new(-0.1f, 0.65f, 0), new(0, 1, 0))
        .Paint("#3F8E58").Dome(new(0.3f, 0.42f, 0.05f), 0.3f, 0.17f).Dome(new(-0.28f, 0.66f, -0.05f), 0.3f, 0.17f)
        .Paint("#56A866").Dome(new(0.03f, 0.94f, 0), 0.33f, 0.2f);
}
