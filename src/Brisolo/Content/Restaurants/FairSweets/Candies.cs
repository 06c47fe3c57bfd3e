/*
 * Holds the shop's own colours, its sign and emblem, its three dishes and the machines that make
 * them. Dishes pairs each dish's drawing with its cooker. Cloud, Shake and Apple are each drawn
 * both in a dish and in its machine, so a change to one shows in both. Parts drawn after Bone
 * belong to that bone until Bone(0) ends it.
 */
namespace Brisolo.Content;

/// <summary>What the sweet shop sells, and the machines that make it.</summary>
static class Candies
{
    internal static readonly Color Pink = "#FF6FA5";
    internal static readonly Color Violet = "#8E6FDB";
    internal static readonly Color Floss = "#FFA9CC";
    /// <summary>
    /// Static fields are set in the order they are written, so this has to stay below Pink and
    /// Violet. The balloon cart and the striker are measured for five colours.
    /// </summary>
    internal static readonly Color[] Colors = [Pink, Palette.Yellow, Palette.Teal, Violet, Palette.Orange];

    static readonly Color Waffle = "#E8AC5E";
    static readonly Color Toffee = "#E2303F";

    /// <summary>
    /// The waffle's rings follow the slope of the cone: at 1.2 of its 2.5 the radius is 0.12 + 0.73
    /// * 0.48 = 0.47, and the ring there has 0.46.
    /// </summary>
    internal static readonly Prop Sign = new(shape => shape
        .Paint(Violet).Cylinder(default, 0.6f, 0.5f, 0.1f)
        .Paint(Waffle).Cone(default, 0.12f, 0.85f, 2.5f).Paint(Waffle.Shade(0.86f)).Ring(new(0, 1.2f, 0), 0.46f, 0.04f).Ring(new(0, 1.8f, 0), 0.64f, 0.04f)
        .Paint(Palette.Mint).Ball(new(0, 2.8f, 0), 0.9f).Around(9, frill => frill.Ball(new(0, 2.5f, 0.78f), 0.26f))
        .Paint(Floss).Ball(new(0, 3.7f, 0), 0.74f).Around(8, frill => frill.Ball(new(0, 3.42f, 0.62f), 0.22f))
        .Sprinkles(new(0, 4.33f, 0), 0.36f, 0.42f, 9).Cherry(new(0, 4.35f, 0), 0.22f));

    /// <summary>
    /// Builds a new array at each read; the theme reads it once and keeps the result.
    /// </summary>
    internal static MenuItem[] Dishes =>
    [
        new(FlossInCup, Cookers.Of(FlossSpinner)),
        new(Shake, Cookers.Of(ShakeMixer)),
        new(AppleInPaper, Cookers.Of(ToffeeKettle, "Steam")),
    ];

    internal static void Emblem(Pen pen) => pen
        .Path("M36 54L48 94 60 54Z").Solid(Palette.Teal)
        .Path("M26 62C2 60 4 32 20 30 20 6 46 0 54 12 72 4 86 20 78 32 94 38 90 62 70 62 60 70 36 70 26 62Z").Solid(Floss)
        .Path("M26 44Q48 54 70 42M36 27Q48 33 62 26").Stroke(Color.White.WithAlpha(0.7f), 4);

    /// <summary>
    /// The puffs reach 0.13 below the cloud's middle at 0.27, so down to 0.14, just inside the
    /// cup's rim at 0.16.
    /// </summary>
    static void FlossInCup(Shape shape) => shape
        .Paint(Palette.Teal).Cone(default, 0.09f, 0.13f, 0.16f, 0.01f).Paint(Palette.White).Ring(new(0, 0.07f, 0), 0.105f, 0.016f)
        .At(new(0, 0.27f, 0), cloud => Cloud(cloud, Pink, Floss));

    /// <summary>Spun sugar around its middle, 0.5 wide.</summary>
    internal static void Cloud(Shape shape, Color below, Color above) => shape
        .Paint(Color.Mix(below, above, 0.55f)).Around(5, puff => puff.Ball(new(0, 0, 0.12f), 0.13f)).Paint(above).Ball(new(0, 0.08f, 0), 0.145f);

    /// <summary>
    /// The profile is given as pairs of radius and height: foot, waist, rim, and back to the middle
    /// at 0.29, which closes the top.
    /// </summary>
    static void Shake(Shape shape) => shape
        .Paint(Violet, Palette.Sky, 0.04f, 0.28f).Lathe(default, 0.015f, (0, 0), (0.13f, 0), (0.1f, 0.05f), (0.17f, 0.29f), (0, 0.29f))
        .Paint(Palette.White).Ring(new(0, 0.3f, 0), 0.125f, 0.055f).Cherry(new(0, 0.32f, 0), 0.055f)
        .Paint(Palette.Yellow).Capsule(new(0.08f, 0.3f, 0), new(0.16f, 0.48f, 0), 0.02f);

    static void AppleInPaper(Shape shape) => shape
        .Paint(Palette.White).Prism(default, 0.06f, 0.015f, Outline.Star(10, 0.27f, 0.22f)).At(new(0, 0.04f, 0), Apple);

    /// <summary>
    /// The bottom is at about 0 and the stick ends at 0.28 + 0.19 = 0.47. In ToffeeKettle the apple
    /// hangs 0.34 up, so the stick meets the arm's end at 0.78 and the apple just clears the toffee
    /// at 0.31.
    /// </summary>
    static void Apple(Shape shape) => shape
        .Paint(Toffee).Ball(new(0, 0.15f, 0), new Vector3(0.37f, 0.31f, 0.37f))
        .Paint(Palette.Yellow).Around(7, sugar => sugar.Bead(new(0, 0.25f, 0.135f), new(0.04f)))
        .Paint(Palette.LightWood).Cylinder(new(0, 0.28f, 0), 0.022f, 0.19f, 0).Paint(Palette.Leaf).Ball(new(0.08f, 0.33f, 0), new Vector3(0.15f, 0.04f, 0.09f));

    /// <summary>A cloud grows on its stick as it goes round the drum.</summary>
    static void FlossSpinner(Shape shape, Color metal) => shape
        .Paint(metal).Lathe(default, 0.03f, (0.36f, 0), (0.56f, 0.14f), (0.58f, 0.38f), (0.52f, 0.38f), (0.5f, 0.2f), (0, 0.2f))
        .Paint(Palette.Teal).Ring(new(0, 0.24f, 0), 0.56f, 0.035f).Paint(Floss).Ring(new(0, 0.28f, 0), 0.4f, 0.11f)
        .Bone(Cookers.Spinner).Paint(Palette.White).Capsule(new(0, 0.2f, 0), new(0.12f, 0.7f, 0), 0.04f)
        .At(new(0.12f, 0.78f, 0), top => top.Scale(new(1.6f, 1.9f, 1.6f), cloud => Cloud(cloud, Pink, Floss))).Bone(0);

    /// <summary>Two beakers are shaken in turns under a swirl of cream.</summary>
    static void ShakeMixer(Shape shape, Color metal)
    {
        shape.Paint(metal).Box(default, new(1.1f, 0.1f, 0.9f), 0.04f)
            .Paint(Palette.Mint).Box(new(0, 0, -0.26f), new(0.9f, 0.9f, 0.34f), 0.12f).Box(new(0, 0.78f, -0.12f), new(1, 0.22f, 0.62f), 0.1f)
            .Paint(Palette.White).Ring(new(0, 1.04f, -0.12f), 0.17f, 0.1f).Cherry(new(0, 1.1f, -0.12f), 0.09f);
        // Each beaker gets a bone of its own, so that the two can move separately.
        foreach ((int bone, float x) in new[] { (Cookers.FirstHopper, -0.26f), (Cookers.SecondHopper, 0.26f) })
            shape.Bone(bone).At(new(x, 0.1f, 0.24f), beaker => beaker.Scale(new(1.15f), Shake)).Bone(0);
    }

    /// <summary>The apples ride round over the toffee like a swing ride.</summary>
    static void ToffeeKettle(Shape shape, Color metal) => shape
        .Paint(metal).Cone(default, 0.42f, 0.56f, 0.3f).Cylinder(default, 0.04f, 0.95f, 0).Paint("#B8232F").Cylinder(new(0, 0.29f, 0), 0.49f, 0.02f, 0)
        .Bone(Cookers.Spinner).Around(4, arm => arm
            .Paint(metal).Capsule(new(0, 0.85f, 0), new(0, 0.78f, 0.34f), 0.02f).At(new(0, 0.34f, 0.34f), Apple))
        .Striped(new(0, 0.88f, 0), 0.3f, 0.22f, Violet).Bone(0);
}
