/*
 * Fills the surroundings of the sushi house through a Scenery, starting from Build, which
 * BlossomHouse hands to its first lot. Ground and stilts are drawn as single shapes, while plants,
 * stones and animals are Props set one by one, in rows or strewn. Strewn plants are kept out of
 * Clearings and of the village's own cleared areas, but what is set by hand has no such check.
 * Water is the common height for the pond's surface, the stilts and what floats or wades. Many
 * coordinates repeat those of BlossomHouse.LayOut, so the two have to change together.
 */
using static Brisolo.Content.Looking;

namespace Brisolo.Content;

/// <summary>The garden around the sushi house: a wood in blossom, an old tree behind the kitchen, and a carp pond with a red gate in it.</summary>
static class BlossomGarden
{
    /// <summary>
    /// Also the backdrop of the theme's daylight, so that the lawn and what lies behind it have one
    /// colour.
    /// </summary>
    internal static readonly Color Moss = "#93C470";

    const float Water = -0.5f;              // metres below the lawn
    /// <summary>
    /// How far the lawn reaches from the origin. Clearings uses it too, for strips that run on to
    /// the lawn's edge.
    /// </summary>
    const float Far = 110;

    /// <summary>A board can have no hole, so the lawn is two that overlap, each with half of the pond cut out.</summary>
    static readonly (float X, float Z)[][] Lawns =
    [
        [(-Far, -20), (-13, -20), (-13, -6), (-8, -0.8f), (-1, -2), (18.9f, -2), (18.9f, -7.4f), (24, -8), (24, -20), (Far, -20), (Far, Far), (-Far, Far)],
        [(-Far, -12), (-13, -12), (-13, -23), (-7, -30), (6, -27.5f), (17, -30), (24, -25), (24, -12), (Far, -12), (Far, -Far), (-Far, -Far)],
    ];

    /// <summary>The pond, the house, the lane, the plots and the street, each with the room in which a tree would hide them.</summary>
    static readonly WalkArea[] Clearings =
    [
        new(-15, -32, 26, 1), new(-7.5f, 0, 26, 25), new(-Far, -0.5f, 0, 7),
        new(-7.5f, 0, 1, Far), new(10.5f, 18, 26, 42), new(23, -Far, 40.5f, Far),
    ];

    /// <summary>
    /// Speed times life gives a path of 3.6 to 6.3, to suit the height of 4.5 at which Build lets
    /// the petals go. They grow in the first tenth of their life and shrink in the last, so none
    /// pops in or out.
    /// </summary>
    static readonly ParticleRecipe FallingPetals = new()
    {
        Rate = 10,
        SourceSize = new Vector3(24, 0, 22),
        Direction = new Vector3(-0.5f, -1, -0.3f),
        Fan = 15,
        Speed = (0.6f, 0.9f),
        Sway = 0.35f,
        Life = (6, 7),
        Size = (0.15f, 0.22f),
        SizeOverLife = new Curve((0, 0), (0.1f, 1), (0.9f, 1), (1, 0)),
        Spin = (-140, 140),
        Colors = ["#FFB3CD", "#FF96BA"],
        Glow = 0.3f,
        Mesh = Crumbs.Paper,
    };

    internal static void Build(Scenery put)
    {
        put.Draw("Lawn", DrawLawn, isFlat: true);
        put.Draw("Stilts", DrawStilts);
        PlantTrees(put);
        BlossomVillage.Build(put);
        FillPond(put);
        // The rails flank the bridge, whose floor runs from x = 2.5 to 6.5 and from z = −7 to
        // −1.6. Its middle is z = −4.3, and its length of 5.4 is that of one rail.
        put.Row(BlossomThings.BridgeRail, (2.35f, -4.3f), (6.65f, -4.3f), 2);
        put.Row(BlossomThings.StoneLantern, (25.2f, 2.2f), (25.2f, 6.2f), 2, blocks: 0.4f);
        put.Row(BlossomThings.Azalea, (20.2f, -5.6f), (22.6f, -5.8f), 2, blocks: 0.8f);
        put.Model(BlossomThings.MossStone, 23.2f, 1.4f, size: 2, blocks: 0.7f);
        put.Strew([BlossomThings.Petals], new(20, -6, 36, 16), count: 70);
        put.Model("Cat", 21.4f, -4.2f, 220);
        foreach ((float x, float z) in new[] { (12f, 12f), (10, -13), (27, 20) })
            put.Emit(FallingPetals, new Vector3(x, 4.5f, z));
    }

    static void PlantTrees(Scenery put)
    {
        // PinkTree stands twice in the list, which gives it two of the seven entries.
        Prop[] wood =
        [
            BlossomThings.PinkTree, BlossomThings.Azalea, BlossomThings.PaleTree, BlossomThings.Petals,
            BlossomThings.PinkTree, BlossomThings.Pine, BlossomThings.Bamboo,
        ];
        Func<float, float, bool> isFree = WalkArea.Outside([.. Clearings, .. BlossomVillage.Cleared]);
        // This call and the next divide the same ground between them: trees go where IsGrove
        // holds, low plants and stones where it does not. At (−20, 50) the waves add up to 0.77 +
        // 0.97, which is wood; at (−30, −1) to −0.97 − 0.42, which is glade.
        put.Strew(wood, new(-40, -56, 70, 66), count: 900, (x, z) => IsGrove(x, z) && isFree(x, z));
        put.Strew([BlossomThings.Petals, BlossomThings.Azalea, BlossomThings.Petals, BlossomThings.MossStone], new(-40, -56, 70, 66), count: 420,
            (x, z) => !IsGrove(x, z) && isFree(x, z));
        // From here on the places are chosen by hand and bypass isFree. The old tree stands inside
        // a clearing on purpose, behind the hall that ends at z = 18, so check new places against
        // the house and the lanes yourself.
        put.Model(BlossomThings.OldTree, 6.4f, 22.4f, 20, size: 2.1f);
        put.Row(BlossomThings.Bamboo, (0.8f, 19.4f), (12, 19.4f), 5);
        put.Row(BlossomThings.Azalea, (-5.2f, 7.5f), (-5.2f, 30), 10, facing: 80);
        put.Row(BlossomThings.Azalea, (-24, 1), (-1.6f, 0.8f), 9);
        put.Row(BlossomThings.Azalea, (23.2f, 14), (23.4f, 18.6f), 2);
        put.Row(BlossomThings.PaleTree, (13.5f, 33), (15.5f, 39), 2);
        put.Row(BlossomThings.PaleTree, (25, -12), (25, -27), 4);
        put.Row(BlossomThings.PinkTree, (37.6f, -27), (37.6f, -3), 5);
        put.Row(BlossomThings.PinkTree, (37.6f, 11), (37.6f, 53), 8);
        put.Model(BlossomThings.PinkTree, 24.6f, -5.8f, blocks: 0.5f);
        put.Model(BlossomThings.PaleTree, 24.6f, 11.2f, size: 0.8f);
    }

    /// <summary>Trees stand together and leave glades between them.</summary>
    static bool IsGrove(float x, float z) => MathF.Sin(0.27f * x) + MathF.Sin((0.31f * z) + (0.08f * x)) > -0.5f;

    static void FillPond(Scenery put)
    {
        put.Model(BlossomThings.Gate, -8.6f, -15.5f, DownLeft, rise: Water);
        put.Model(BlossomThings.Crane, -6.5f, -4.6f, 130, rise: Water);
        put.Model(BlossomThings.Crane, 20.6f, -24, 250, rise: Water);
        (float X, float Z)[] places =
        [
            (9f, -3f), (16.5f, -5.6f), (-0.6f, -5.4f), (-10, -8), (-4.4f, -10), (-10.6f, -21),
            (-5, -26), (3, -25), (12, -24), (16, -27), (21.4f, -11), (22, -19),
        ];
        // Turning by a multiple of the coordinate makes the pads differ without chance, so the
        // pond looks the same each time. The stones below do it with z.
        foreach ((float x, float z) in places)
            put.Bob(BlossomThings.LilyPads, new Vector3(x, Water + 0.02f, z), 40 * x, swing: 0.01f);
        foreach ((float x, float z)
            in new[] { (-13f, -9f), (-13.2f, -18), (-11, -25.6f), (-3, -29.2f), (7, -27.8f), (14, -29.6f), (21, -27.4f), (-10.4f, -3), (-4, -1.3f) })
            put.Model(BlossomThings.MossStone, x, z, 50 * z, size: 3, rise: -0.1f);
        // The circles keep outside the deck, which covers x from −2.25 to 18.25 and z from −22.25
        // to −6.75; hold to that when you move one.
        foreach ((float x, float z, float radius) in new[] { (12.5f, -4.4f, 1.5f), (-4.6f, -6, 2.2f), (-7, -21, 3), (8, -25, 1.8f), (21, -15, 2) })
        {
            // A higher index swims further in, faster and from another start. With radius 3 the
            // three carp get radii 3, 2.8 and 2.6 and speeds 0.55, 0.65 and 0.75, so their paths
            // do not coincide.
            foreach ((int i, Prop carp) in BlossomThings.Carp.Index())
                put.Circle(carp, new Vector3(x, Water + 0.02f, z), radius - (0.2f * i), speed: 0.55f + (0.1f * i), start: 2 * radius * i);
        }
    }

    static void DrawLawn(Shape shape)
    {
        const int Petals = 420;
        // The second paint is for the lawns: stone grey below −0.2 and moss above −0.06, which
        // makes the cut edges look like a bank.
        shape.Paint("#55B8B8").Area(-15, -32, 26, 0, Water).Paint("#7E8F8C", Moss, -0.2f, -0.06f);
        // The lawns start below the water, so no gap shows at the shore. Their tops lie at −0.03
        // and −0.035: at equal heights the two would flicker where they overlap.
        foreach ((int i, (float X, float Z)[] lawn) in Lawns.Index())
            shape.Prism(new(0, Water - 0.03f - (0.005f * i), 0), -Water, 0.12f, Outline.Soft(2.2f, lawn));
        for (int i = 0; i < Petals; i++)
        {
            // Multiples of a fraction, taken modulo 1, spread the marks evenly and alike each
            // time. For i = 1 they give 0.7549 and 0.5698, so x = 15.4 and z = −13.9. Marks that
            // fall beyond the shore are hidden under the lawn.
            var place = new Vector3(float.Lerp(-14, 25, i * 0.7549f % 1), Water + 0.01f, float.Lerp(-31, -1, i * i * 0.5698f % 1));
            shape.At(place, 45, i % 2 == 0 ? Petal : Ripple);
        }

        static void Petal(Shape shape) => shape.Paint("#FFC4D8").Bead(default, new(0.2f, 0.02f, 0.14f));

        static void Ripple(Shape shape) => shape.Paint("#8FD8D2").Sheet(default, 0.7f, 0.07f);
    }

    /// <summary>
    /// The deck matches the second hall in BlossomHouse, 20 by 15 around (8, −14.5). Nine stilts
    /// 2.5 apart span the 20 and seven span the 15. They reach from −0.5 to −0.2 and so end inside
    /// the deck, whose underside is at −0.25.
    /// </summary>
    static void DrawStilts(Shape shape) => shape.Paint(Palette.DarkWood)
        .Box(new(8, -0.25f, -14.5f), new(20.5f, 0.22f, 15.5f))
        .Row(9, new(2.5f, 0, 0), stilt => stilt.Cylinder(new(8, Water, -22.1f), 0.16f, 0.3f, 0))
        .Row(7, new(0, 0, 2.5f), stilt => stilt.Cylinder(new(-2.1f, Water, -14.5f), 0.16f, 0.3f, 0));
}
