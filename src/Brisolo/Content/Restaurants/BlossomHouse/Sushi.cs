/*
 * Draws the dishes of the sushi house, the machines that make them and the house's emblem. Dishes
 * ties each dish's drawing to that of its machine, both handed over as methods to be called with a
 * Shape. OnRice and OneRoll are the common pieces: what lies on a plate or board is also what
 * rides or is cut on a machine, so a change to one shows in both. In the machines, Bone decides
 * which part moves: shapes drawn after it belong to that bone until Bone(0) goes back to the fixed
 * part.
 */
namespace Brisolo.Content;

/// <summary>What the sushi house sells, and the machines that make it.</summary>
static class Sushi
{
    static readonly Color Salmon = "#FF8657";
    static readonly Color Seaweed = "#2C473B";
    static readonly Color Tea = "#8CC449";

    /// <summary>
    /// Builds a new array with new items at each read, so a caller that needs the same items again
    /// has to keep them.
    /// </summary>
    internal static MenuItem[] Dishes =>
    [
        new(SalmonBoard, Cookers.Of(Carousel)),
        new(GreenTea, Cookers.Of(Teapot, "Steam")),
        new(Rolls, Cookers.Of(RollCutter)),
    ];

    /// <summary>
    /// Later shapes cover earlier ones: rice, fish, stripes, and the band of seaweed last. Rice and
    /// band are both centred on x 48.
    /// </summary>
    internal static void Emblem(Pen pen) => pen
        .Rect(14, 42, 68, 36, 16).Solid(Palette.White)
        .Path("M4 52C8 16 88 16 92 52 92 60 70 52 48 52S4 60 4 52Z").Solid(Salmon)
        .Path("M20 48L29 33M66 48L74 34").Stroke(Inks.Cream, 4)
        .Rect(39, 23, 18, 56, 4).Solid(Seaweed);

    /// <summary>It lies along x, and is 0.4 long.</summary>
    internal static void OnRice(Shape shape, Color fish) => shape
        .Paint(Palette.White).Box(default, new(0.32f, 0.13f, 0.16f), 0.06f)
        .Paint(fish).Box(new(0, 0.1f, 0), new(0.4f, 0.08f, 0.18f), 0.035f)
        .Paint(Color.Mix(fish, Palette.White, 0.6f)).Row(2, new(0.21f, 0, 0), stripe => stripe
            .At(new(0, 0.182f, 0), 25, slant => slant.Sheet(default, 0.02f, 0.13f)))
        .Paint(Seaweed).Box(default, new(0.07f, 0.187f, 0.19f), 0.03f);

    /// <summary>
    /// The board's top is at 0.05 + 0.06 = 0.11, where the pieces lie. They are 0.22 apart and 0.19
    /// wide at the seaweed, so they don't touch.
    /// </summary>
    static void SalmonBoard(Shape shape) => shape
        .Paint(Palette.DarkWood).Mirrored(foot => foot.Box(new(0.17f, 0, 0), new(0.06f, 0.06f, 0.44f), 0))
        .Paint(Palette.LightWood).Box(new(0, 0.05f, 0), new(0.54f, 0.06f, 0.48f), 0.015f)
        .At(new(0, 0.11f, -0.11f), piece => OnRice(piece, Salmon)).At(new(0, 0.11f, 0.11f), piece => OnRice(piece, Palette.Red));

    /// <summary>
    /// The tea ends at 0.3, just under the rim at 0.31, and its radius of 0.16 reaches into the
    /// wall of the cup, so no gap shows around it.
    /// </summary>
    static void GreenTea(Shape shape) => shape
        .Paint(BlossomThings.Indigo, Palette.White, 0.08f, 0.24f).Lathe(default, 0.02f, (0, 0), (0.11f, 0), (0.17f, 0.09f), (0.18f, 0.31f), (0.15f, 0.31f))
        .Paint(Tea).Cylinder(new(0, 0.27f, 0), 0.16f, 0.03f, 0).Paint(Palette.Pink).Bead(new(0.04f, 0.31f, 0), new(0.1f, 0.03f, 0.07f));

    /// <summary>
    /// Three rolls at 0.135 from the middle are about 0.234 apart, a little more than their width
    /// of 0.224. Larger rolls need a larger distance.
    /// </summary>
    static void Rolls(Shape shape) => shape
        .Paint(BlossomThings.Vermilion).Cone(default, 0.22f, 0.29f, 0.07f, 0.02f).Around(3, roll => roll.At(new(0, 0.07f, 0.135f), OneRoll));

    /// <summary>
    /// The rice is narrower than the seaweed but 0.01 taller, so it shows on top inside a dark rim.
    /// Both fillings are half sunk into it.
    /// </summary>
    static void OneRoll(Shape shape) => shape
        .Paint(Seaweed).Cylinder(default, 0.112f, 0.17f, 0.015f).Paint(Palette.White).Cylinder(default, 0.092f, 0.18f, 0.01f)
        .Paint(Salmon).Bead(new(0.02f, 0.18f, 0), new(0.08f, 0.04f, 0.08f)).Paint(Tea).Bead(new(-0.035f, 0.18f, 0.01f), new(0.06f, 0.04f, 0.06f));

    /// <summary>Plates ride round a tub of rice.</summary>
    static void Carousel(Shape shape, Color metal)
    {
        // Base and tub are drawn before the bone is set and stand still. What follows turns with
        // the spinner.
        shape.Paint(metal).Cylinder(default, 0.58f, 0.12f).Paint(Palette.Navy).Cylinder(new(0, 0.11f, 0), 0.54f, 0.03f, 0)
            .Paint(Palette.Wood).Cylinder(new(0, 0.12f, 0), 0.2f, 0.36f).Paint(Palette.White).Dome(new(0, 0.47f, 0), 0.18f, 0.16f).Bone(Cookers.Spinner);
        // The step of 72 degrees is 360 / 5 and has to change with the number of fish.
        foreach ((int i, Color fish) in new[] { Salmon, Palette.Red, Palette.Yellow, Salmon, Palette.Pink }.Index())
            shape.Turn(new(0, 72 * i, 0), plate => plate.At(new(0, 0.14f, 0.39f), piece => OnRice(piece, fish)));
        shape.Bone(0);
    }

    /// <summary>Its lid dances.</summary>
    static void Teapot(Shape shape, Color metal) => shape
        .Paint(metal).Cylinder(default, 0.42f, 0.12f)
        .Paint("#6FAE6A").Ball(new(0, 0.42f, 0), new Vector3(0.92f, 0.66f, 0.92f)).Capsule(new(0.25f, 0.36f, 0.25f), new(0.48f, 0.66f, 0.46f), 0.11f, 0.055f)
        .Paint(Palette.Pink).Around(8, flower => flower.Bead(new(0, 0.5f, 0.44f), new(0.14f, 0.14f, 0.05f)))
        .Paint(Palette.Wood).Tube(0.035f, 0.3f, new(-0.32f, 0.6f, 0), new(-0.32f, 1.2f, 0), new(0.32f, 1.2f, 0), new(0.32f, 0.6f, 0))
        .Bone(Cookers.FirstHopper).Paint(Palette.White).Dome(new(0, 0.7f, 0), 0.24f, 0.1f).Paint(Palette.Pink).Ball(new(0, 0.83f, 0), 0.055f).Bone(0);

    /// <summary>Two knives take turns on a long roll.</summary>
    static void RollCutter(Shape shape, Color metal)
    {
        // Along lays the upright roll down along z. Stretched 4.6 times, its 0.18 becomes about
        // 0.83, from -0.42 to 0.41. Its radius grows to about 0.25, so at height 0.3 it rests on
        // the slats.
        shape.Paint(Palette.LightWood).Row(9, new(0, 0, 0.11f), slat => slat.Box(default, new(1.15f, 0.06f, 0.1f), 0.02f))
            .Along(new(0, 0.3f, -0.42f), new(0, 0.3f, 1), roll => roll.Scale(new(2.2f, 4.6f, 2.2f), OneRoll));
        // Each knife gets a bone of its own, so the two can move apart from each other. Bone(0)
        // ends each turn, or later shapes would move with the knife.
        foreach ((int bone, float z) in new[] { (Cookers.FirstHopper, 0.16f), (Cookers.SecondHopper, -0.16f) })
            shape.Bone(bone).Paint(metal).Box(new(-0.05f, 0.42f, z), new(0.7f, 0.28f, 0.03f), 0.01f)
                .Paint(Palette.DarkWood).Capsule(new(0.3f, 0.64f, z), new(0.6f, 0.64f, z), 0.045f).Bone(0);
    }
}
