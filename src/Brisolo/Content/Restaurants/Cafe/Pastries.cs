/*
 * Draws the café's four dishes, the machines that make them, its cup sign and its emblem. Dishes
 * pairs each dish with a cooker built from one of the methods that also take a metal colour.
 * Dishes are drawn with their foot at the origin, so that other pieces can set them down and scale
 * them: the boiler holds small cups, the oven croissants and the wheel a large cake. In the
 * machines, Bone assigns what follows to a moving part, and Bone(0) goes back to the part that
 * stands still.
 */
namespace Brisolo.Content;

/// <summary>What the café sells, and the machines that make it.</summary>
static class Pastries
{
    internal static readonly Color Roast = "#6B3E26";

    static readonly Color Crust = "#E39A3B";
    /// <summary>
    /// Macarons reads all four entries and MacaronStand the first three, so the array must not get
    /// shorter.
    /// </summary>
    static readonly Color[] Shells = [Palette.Pink, Palette.Mint, Palette.Yellow, Palette.Purple];

    internal static readonly Prop CupSign = new(shape => shape
        .Paint(Cafe.BottleGreen).Lathe(default, 0.02f, (0.28f, 0), (0.2f, 0.3f), (0.08f, 0.5f), (0.07f, 2), (0.3f, 2.2f), (0, 2.2f))
        .At(new(0, 2.2f, 0), top => top.Scale(new(3), Coffee)), detail: 1.6f);

    /// <summary>
    /// Each read builds a new array with new items, so a caller that needs the same items again has
    /// to keep them.
    /// </summary>
    internal static MenuItem[] Dishes =>
    [
        new(Coffee, Cookers.Of(CoffeeBoiler, "Steam")),
        new(CroissantPlate, Cookers.Of(PastryOven, "Steam")),
        new(Macarons, Cookers.Of(MacaronStand)),
        new(BerryCake, Cookers.Of(CakeWheel)),
    ];

    /// <summary>
    /// Later strokes cover earlier ones: the cup is filled after the ring of its handle and hides
    /// the ring's left part, and the coffee goes over the cream so that a rim is left.
    /// </summary>
    internal static void Emblem(Pen pen) => pen
        .Path("M34 26Q27 18 34 8M52 26Q45 18 52 8").Stroke(Crust, 5)
        .Oval(46, 78, 38, 9).Solid(Palette.Gold)
        .Circle(75, 52, 12).Stroke(Cafe.Wine, 7)
        .Path("M14 38H74C74 88 14 88 14 38Z").Solid(Cafe.Wine)
        .Oval(44, 39, 30, 9).Fill(Palette.Cream).Oval(44, 39, 24, 6).Fill(Roast);

    /// <summary>
    /// The coffee's surface ends at 0.31 + 0.02 = 0.33, which is where the foam heart lies. The
    /// café's shelf, sign and gateway scale this drawing too, so a change here shows on all of
    /// them.
    /// </summary>
    internal static void Coffee(Shape shape) => shape
        .Paint(Palette.White).Cone(default, 0.17f, 0.27f, 0.05f, 0.015f)
        .Paint(Cafe.Wine).Lathe(new(0, 0.04f, 0), 0.02f, (0.1f, 0), (0.18f, 0.1f), (0.2f, 0.28f), (0, 0.28f))
        .Upright(new(0.21f, 0.2f, 0), handle => handle.Ring(default, 0.07f, 0.025f))
        .Paint(Palette.White).Ring(new(0, 0.32f, 0), 0.19f, 0.018f)
        .Paint("#A96A3C").Cylinder(new(0, 0.31f, 0), 0.18f, 0.02f, 0)
        .Paint(Palette.Cream).At(new(0, 0.33f, 0), 180, foam => foam.Prism(default, 0.008f, 0, Outline.Heart(0.2f)));

    static void CroissantPlate(Shape shape) => shape
        .Paint(Cafe.BottleGreen).Cone(default, 0.19f, 0.28f, 0.08f, 0.02f).Paint(Palette.White).Cylinder(new(0, 0.07f, 0), 0.24f, 0.02f, 0)
        .At(new(0, 0.09f, 0), Croissant);

    static void Croissant(Shape shape) => shape
        .Paint(Crust).Ball(new(0, 0.1f, -0.05f), new Vector3(0.19f, 0.24f, 0.26f))
        .Mirrored(horn => horn
            .Paint("#F3BC62").At(new(0.1f, 0.085f, -0.03f), -25, fold => fold.Ball(default, new Vector3(0.16f, 0.19f, 0.21f)))
            .Paint(Crust).Capsule(new(0.17f, 0.06f, 0.02f), new(0.19f, 0.04f, 0.16f), 0.068f, 0.03f));

    static void Macarons(Shape shape)
    {
        shape.Paint(Palette.White).Cone(default, 0.2f, 0.28f, 0.06f, 0.02f);
        // Three macarons stand at 0, 120 and 240 degrees in colours 1 to 3, and colour 0 is left
        // for the one on top. That one starts at 0.2, just under the tops of the others at 0.06 +
        // 0.15 = 0.21, so it rests on them without a gap.
        for (int i = 0; i < 3; i++)
            shape.At(default, 120 * i, side => Macaron(side, new(0, 0.06f, 0.135f), Shells[i + 1]));
        Macaron(shape, new(0, 0.2f, 0), Shells[0]);
    }

    /// <summary>
    /// The cream spans 0.04 to 0.09 and overlaps the lower shell, which ends at 0.05, and the dome,
    /// which starts at 0.08. Its radius is 0.01 smaller, so it sits back between them.
    /// </summary>
    static void Macaron(Shape shape, Vector3 place, Color shell) => shape.At(place, there => there
        .Paint(Palette.Cream).Cylinder(new(0, 0.04f, 0), 0.11f, 0.05f, 0)
        .Paint(shell).Cylinder(default, 0.12f, 0.05f, 0.02f).Dome(new(0, 0.08f, 0), 0.12f, 0.07f));

    static void BerryCake(Shape shape) => shape
        .Paint(Palette.Gold).Cylinder(default, 0.27f, 0.03f, 0.01f)
        .Paint(Roast).Cylinder(new(0, 0.03f, 0), 0.22f, 0.22f, 0.02f).Paint(Trimmings.Icing).Cylinder(new(0, 0.11f, 0), 0.226f, 0.05f, 0)
        .Paint(Palette.White).Cylinder(new(0, 0.23f, 0), 0.23f, 0.06f, 0.025f)
        .Paint(Palette.Red).Around(5, berry => berry.Dome(new(0, 0.28f, 0.14f), 0.05f, 0.09f));

    /// <summary>A tall boiler, whose two levers are pulled in turns.</summary>
    static void CoffeeBoiler(Shape shape, Color metal)
    {
        shape.Paint(Cafe.Wine).Box(default, new(1.1f, 0.1f, 0.95f), 0.03f).Box(new(0, 0.1f, -0.15f), new(1.05f, 0.5f, 0.55f), 0.08f)
            .Paint(metal).Cylinder(new(0, 0.6f, -0.15f), 0.27f, 0.25f)
            .Paint(Palette.Gold).Dome(new(0, 0.85f, -0.15f), 0.28f, 0.24f).Ball(new(0, 1.13f, -0.15f), 0.06f);
        // Each lever has a bone of its own, so the two can move apart from each other. Bone(0) at
        // the end is needed within the loop too: without it, the second spout and cup would belong
        // to the first lever.
        foreach ((int bone, float x) in new[] { (Cookers.FirstHopper, -0.3f), (Cookers.SecondHopper, 0.3f) })
        {
            shape.Paint(metal).Cylinder(new(x, 0.38f, 0.22f), 0.1f, 0.28f).At(new(x, 0.1f, 0.28f), cup => cup.Scale(new(0.62f), Coffee))
                .Bone(bone).Paint(metal).Cylinder(new(x, 0.42f, 0.22f), 0.025f, 0.4f, 0).Paint(Roast).Ball(new(x, 0.84f, 0.22f), 0.065f).Bone(0);
        }
    }

    /// <summary>
    /// The large croissant alone is on the spinner; it sits at 0.62, the top of the body. The small
    /// ones lie at 0.1, the top of the tray.
    /// </summary>
    static void PastryOven(Shape shape, Color metal) => shape
        .Paint(metal).Box(new(0, 0, -0.12f), new(1.1f, 0.62f, 0.72f), 0.07f)
        .Glow("#FF9A3C", Trimmings.Flame, 0.9f, 1.4f).Box(new(0, 0.1f, 0.22f), new(0.88f, 0.4f, 0.06f), 0.03f)
        .Paint(Palette.Iron).Box(new(0, 0.06f, 0.36f), new(0.92f, 0.04f, 0.36f), 0.01f)
        .Row(2, new(0.44f, 0, 0), tray => tray.At(new(0, 0.1f, 0.38f), small => small.Scale(new(0.8f), Croissant)))
        .Bone(Cookers.Spinner).At(new(0, 0.62f, 0), top => top.Scale(new(1.9f), Croissant)).Bone(0);

    static void MacaronStand(Shape shape, Color metal)
    {
        // The foot stands still, and what is drawn from here to Bone(0) turns, plates and macarons
        // alike.
        shape.Paint(metal).Cone(default, 0.3f, 0.1f, 0.12f).Cylinder(default, 0.04f, 1, 0).Bone(Cookers.Spinner);
        // From the bottom up, the plates lie at 0.12, 0.42 and 0.72 with radii 0.52, 0.39 and
        // 0.26, and carry 8, 6 and 4 macarons. These stand 0.12 in from the edge, which is the
        // radius of a macaron, so they end flush with the plate.
        for (int tier = 0; tier < 3; tier++)
        {
            (float height, float radius, Color shell) = (0.12f + (0.3f * tier), 0.52f - (0.13f * tier), Shells[tier]);
            shape.Paint(Palette.White).Cylinder(new(0, height, 0), radius, 0.04f, 0.01f)
                .Around(8 - (2 * tier), side => Macaron(side, new(0, height + 0.04f, radius - 0.12f), shell));
        }

        shape.Bone(0).Paint(Palette.Gold).Ball(new(0, 1.02f, 0), 0.07f);
    }

    /// <summary>A cake turns under a piping bag.</summary>
    static void CakeWheel(Shape shape, Color metal) => shape
        .Paint(metal).Cone(default, 0.4f, 0.3f, 0.1f).Tube(0.04f, 0.15f, new(0, 0, -0.5f), new(0, 1.15f, -0.5f), new(0, 1.15f, -0.1f))
        .Bone(Cookers.Spinner).At(new(0, 0.1f, 0), wheel => wheel.Scale(new(1.7f, 1.3f, 1.7f), BerryCake))
        .Bone(Cookers.FirstHopper).Paint(Trimmings.Icing).Cone(new(0, 0.55f, 0), 0.03f, 0.19f, 0.42f).Dome(new(0, 0.96f, 0), 0.185f, 0.14f).Bone(0);
}
