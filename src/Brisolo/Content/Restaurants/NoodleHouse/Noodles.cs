/*
 * Draws the noodle bar's three dishes, its emblem and the cookers that make the dishes. Dishes
 * pairs a drawing with its cooker, and the cookers reuse the food at a larger scale: the tea
 * shaker turns a huge PearlTea, and the steam tower stacks Basket under Dumplings. Moving parts
 * are drawn between a Bone call with a bone from Cookers and a closing Bone(0), which gives later
 * pieces back to the still body.
 */
namespace Brisolo.Content;

/// <summary>What the noodle bar sells, and the machines that make it.</summary>
static class Noodles
{
    static readonly Color Dough = "#FFE08A";
    static readonly Color Broth = "#C9772E";
    static readonly Color Bamboo = "#E2B66E";
    static readonly Color MilkTea = "#E9C39B";
    static readonly Color Pearl = "#40261E";

    /// <summary>
    /// Builds a new array at each read, so keep the result if the same items are needed again.
    /// </summary>
    internal static MenuItem[] Dishes =>
    [
        new(Bowl, Cookers.Of(NoodlePot, "Steam")),
        new(PearlTea, Cookers.Of(TeaShaker)),
        new(Dumplings, Cookers.Of(SteamTower, "Steam")),
    ];

    /// <summary>
    /// Drawn from back to front: the bowl begins at y = 48 and so covers the foot of the noodles,
    /// which reaches 50.
    /// </summary>
    internal static void Emblem(Pen pen) => pen
        .Path("M40 22L92 6M42 30L94 20").Stroke(Lanterns.Timber, 5)
        .Path("M16 50C16 28 80 28 80 50Z").Solid(Dough)
        .Path("M46 46V18M55 46V15M64 46V13").Stroke(Palette.Gold, 6)
        .Path("M6 48H90C90 68 76 80 64 83V90H32V83C20 80 6 68 6 48Z").Solid(Lanterns.Lacquer)
        .Path("M20 62H76").Stroke(Inks.Cream, 5);

    /// <summary>
    /// The profile runs from the foot out to a radius of 0.27, then back to 0.24 for the lip, and
    /// the white ring at 0.255 sits midway on it. The broth ends at 0.23, just below the rim at
    /// 0.24. The yolk tops out at 0.31 against 0.30 for the egg white, so it shows.
    /// </summary>
    internal static void Bowl(Shape shape) => shape
        .Paint(Lanterns.Lacquer).Lathe(default, 0.015f, (0, 0), (0.12f, 0), (0.13f, 0.04f), (0.23f, 0.12f), (0.27f, 0.24f), (0.24f, 0.24f))
        .Paint(Palette.White).Ring(new(0, 0.24f, 0), 0.255f, 0.02f)
        .Paint(Broth).Cylinder(new(0, 0.2f, 0), 0.245f, 0.03f, 0)
        .Paint(Dough).Ring(new(0, 0.24f, 0), 0.15f, 0.032f).Ring(new(0, 0.27f, 0), 0.09f, 0.032f).Bead(new(0, 0.29f, 0), new(0.09f))
        .Paint(Palette.White).Dome(new(-0.13f, 0.26f, 0.1f), 0.085f, 0.04f).Paint(Palette.Orange).Dome(new(-0.13f, 0.28f, 0.1f), 0.045f, 0.03f)
        .Paint(Palette.Leaf).Bead(new(0.14f, 0.28f, 0.08f), new(0.12f, 0.06f, 0.15f))
        .Paint(Lanterns.Timber).Row(2, new(0, 0, 0.05f), stick => stick.Capsule(new(-0.22f, 0.28f, -0.12f), new(0.29f, 0.33f, -0.1f), 0.012f));

    internal static void Basket(Shape shape) => shape
        .Paint(Bamboo).Cylinder(default, 0.26f, 0.16f, 0.015f)
        .Paint(Bamboo.Shade(0.8f)).Ring(new(0, 0.16f, 0), 0.25f, 0.022f).Ring(new(0, 0.04f, 0), 0.255f, 0.016f);

    /// <summary>
    /// The lower pearls sit 0.125 from the axis, where the cup's wall is at about 0.131, so their
    /// outer halves stick out and can be seen.
    /// </summary>
    static void PearlTea(Shape shape) => shape
        .Paint("#A8683C", MilkTea, 0.02f, 0.24f).Cone(default, 0.125f, 0.165f, 0.34f, 0.02f)
        .Paint(Pearl).Around(8, pearl => pearl.Bead(new(0, 0.05f, 0.125f), new(0.06f))).Around(6, pearl => pearl.Bead(new(0.03f, 0.12f, 0.13f), new(0.055f)))
        .Paint(Palette.White).Cylinder(new(0, 0.33f, 0), 0.175f, 0.03f, 0.01f)
        .Paint(Lanterns.Jade).Capsule(new(0, 0.33f, 0), new(0.04f, 0.47f, 0), 0.028f);

    static void Dumplings(Shape shape) => shape
        .At(default, Basket).Paint(Palette.Leaf).Cylinder(new(0, 0.15f, 0), 0.23f, 0.02f, 0)
        .Around(3, bun => bun.Paint(Palette.White).Dome(new(0, 0.17f, 0.12f), 0.105f, 0.13f).Paint(Palette.Coral).Bead(new(0, 0.3f, 0.12f), new(0.045f)));

    /// <summary>Two sieves are shaken over the broth in turns.</summary>
    static void NoodlePot(Shape shape, Color metal)
    {
        shape.Glow(Palette.Orange).Cylinder(default, 0.44f, 0.07f, 0)
            .Paint(metal).Cylinder(new(0, 0.07f, 0), 0.53f, 0.38f, 0.05f).Paint(Lanterns.Lacquer).Ring(new(0, 0.45f, 0), 0.5f, 0.04f)
            .Paint(Broth).Cylinder(new(0, 0.44f, 0), 0.47f, 0.02f, 0);
        // The sieves get a bone each, so that they can move apart from one another. Their rims are
        // 0.19 in radius and their middles 0.42 apart, which leaves a gap of 0.04.
        foreach ((int bone, float x) in new[] { (Cookers.FirstHopper, -0.21f), (Cookers.SecondHopper, 0.21f) })
        {
            shape.Bone(bone).Paint(Palette.DarkSteel).Cone(new(x, 0.36f, 0), 0.13f, 0.19f, 0.22f, 0.01f)
                .Paint(Dough).Ring(new(x, 0.59f, 0), 0.12f, 0.045f).Dome(new(x, 0.6f, 0), 0.09f, 0.09f)
                .Paint(Lanterns.Timber).Capsule(new(x, 0.56f, 0.18f), new(x, 0.82f, 0.55f), 0.03f).Bone(0);
        }
    }

    /// <summary>A cup as large as a barrel turns on its stand.</summary>
    static void TeaShaker(Shape shape, Color metal) => shape
        .Paint(metal).Cylinder(default, 0.48f, 0.14f).Capsule(new(0, 0.2f, 0.3f), new(0, 0.18f, 0.56f), 0.045f)
        .Bone(Cookers.Spinner).At(new(0, 0.14f, 0), cup => cup.Scale(new(2.3f), PearlTea)).Bone(0);

    /// <summary>
    /// A basket 0.16 high becomes 0.296 at this scale, so a step of 0.3 stacks the tiers without a
    /// visible gap. Just the dumplings on top follow the hopper bone; the tiers stay still.
    /// </summary>
    static void SteamTower(Shape shape, Color metal) => shape
        .Paint(metal).Cone(default, 0.4f, 0.55f, 0.16f)
        .Row(2, new(0, 0.3f, 0), tier => tier.At(new(0, 0.3f, 0), basket => basket.Scale(new(1.85f), Basket)))
        .Bone(Cookers.FirstHopper).At(new(0, 0.72f, 0), top => top.Scale(new(1.85f, 1.4f, 1.85f), Dumplings)).Bone(0);
}
