/*
 * Draws the grill's three dishes, the machine that makes each, and the flat pictures for its
 * emblem and treat. Dishes pairs each dish's drawing with its cooker's, and SkyGrill puts the
 * result in its Theme. Steak, Sundowner and Skewer are drawn once in code and used both on the
 * plate or board and, enlarged, on the machine, so a change to one shows in both places. Machine
 * parts that move are drawn between a call of Bone with their bone and a call of Bone(0).
 */
namespace Brisolo.Content;

/// <summary>What the rooftop grill sells, and the machines that make it.</summary>
static class Barbecue
{
    static readonly Color Seared = "#A8512C";
    static readonly Color Char = "#4A2418";
    static readonly Color Sunset = "#FFB03A";
    /// <summary>
    /// Shared by the flat picture and the solid skewer, whose spacing both leave room for just
    /// these four.
    /// </summary>
    static readonly Color[] Bites = [Seared, Palette.Yellow, Seared, Palette.Leaf];      // on a skewer

    internal static MenuItem[] Dishes =>
    [
        new(SteakPlate, Cookers.Of(CoalGrill, "Steam")),
        new(Sundowner, Cookers.Of(Shakers)),
        new(SkewerBoard, Cookers.Of(SkewerWheel, "Steam")),
    ];

    internal static void Emblem(Pen pen) => pen
        .Path("M50 4C56 26 80 34 80 60 80 80 66 92 48 92S16 80 16 60C16 48 22 38 30 30 32 38 35 42 39 43 37 28 41 14 50 4Z").Solid(RoofThings.Ember)
        .Star(48, 66, 5, 20, 10, 3).Fill(Palette.Yellow);

    /// <summary>Meat and vegetables on a skewer.</summary>
    internal static void OnStick(Pen pen)
    {
        pen.Path("M8 88L90 6").Stroke(Palette.Steel, 6);
        // The stick runs from (8, 88) to (90, 6), where x + y is 96. The first bite is at (27,
        // 69), and each next one goes as far right as up, so they stay on the stick.
        foreach ((int i, Color bite) in Bites.Index())
            pen.At(27 + (14.5f * i), 69 - (14.5f * i), 45, 1, piece => piece.Rect(-9, -15, 18, 30, 6).Solid(bite, 5));
    }

    static void SteakPlate(Shape shape) => shape
        .Paint(Palette.White).Cone(default, 0.2f, 0.29f, 0.08f, 0.02f).Paint(Palette.Gold).Ring(new(0, 0.08f, 0), 0.275f, 0.014f)
        .At(new(0, 0.08f, -0.03f), Steak)
        .Paint(Palette.Red).Ball(new(0.1f, 0.13f, 0.17f), 0.055f).Paint(Palette.Leaf).Bead(new(-0.06f, 0.12f, 0.18f), new(0.2f, 0.08f, 0.1f));

    /// <summary>
    /// The steak is 0.12 thick, and its char marks lie at 0.122 so that they don't flicker in the
    /// same plane as its top.
    /// </summary>
    static void Steak(Shape shape) => shape
        .Paint(Seared).Prism(default, 0.12f, 0.03f, Outline.Soft(0.12f, (-0.23f, -0.1f), (0.2f, -0.17f), (0.24f, 0.12f), (0, 0.11f), (-0.2f, 0.15f)))
        .Paint(Char).Row(3, new(0.11f, 0, 0), mark => mark.At(new(0, 0.122f, 0), 25, slant => slant.Sheet(default, 0.025f, 0.18f)))
        .Paint(Trimmings.Flame).Box(new(0.04f, 0.12f, 0), new(0.08f, 0.04f, 0.08f), 0.01f);

    /// <summary>
    /// The stem ends at 0.14, inside the bowl that begins at 0.11, so no gap shows. The last Lathe
    /// point has radius 0 and closes the drink with a flat top just under the rim.
    /// </summary>
    static void Sundowner(Shape shape) => shape
        .Paint(Palette.White).Cylinder(default, 0.12f, 0.025f, 0.01f).Cylinder(default, 0.025f, 0.14f, 0).Ring(new(0, 0.34f, 0), 0.19f, 0.015f)
        .Paint(RoofThings.Magenta, Sunset, 0.14f, 0.34f).Lathe(default, 0.01f, (0.02f, 0.11f), (0.14f, 0.19f), (0.19f, 0.335f), (0, 0.335f))
        .Paint(RoofThings.Cyan).Capsule(new(-0.04f, 0.32f, 0), new(-0.12f, 0.46f, 0), 0.016f).Cherry(new(0.08f, 0.33f, 0), 0.045f);

    /// <summary>
    /// Turning by -90 about z lays the upright skewer along x, from -0.3 to 0.3. Its height of 0.16
    /// is the board's 0.08 plus half the 0.15 wide bites, so they rest on the wood.
    /// </summary>
    static void SkewerBoard(Shape shape) => shape
        .Paint(Palette.LightWood).Box(default, new(0.54f, 0.08f, 0.44f), 0.03f)
        .Row(2, new(0, 0, 0.2f), row => row.At(new(-0.3f, 0.16f, 0), lying => lying.Turn(new(0, 0, -90), Skewer)));

    /// <summary>It stands on its end, and is 0.6 long.</summary>
    static void Skewer(Shape shape)
    {
        shape.Paint(Palette.Steel).Cylinder(default, 0.012f, 0.6f, 0);
        // Bites are 0.105 high and 0.115 apart, which leaves gaps of 0.01. The last one ends at
        // 0.53, with the stick's tip bare above it.
        foreach ((int i, Color bite) in Bites.Index())
            shape.Paint(bite).Box(new(0, 0.08f + (0.115f * i), 0), new(0.15f, 0.105f, 0.15f), 0.035f);
    }

    /// <summary>Two steaks are tossed over the embers in turns.</summary>
    static void CoalGrill(Shape shape, Color metal) => shape
        .Paint(metal).Box(default, new(1.15f, 0.26f, 0.95f), 0.05f).Glow(RoofThings.Ember).Sheet(new(0, 0.265f, 0), 1.02f, 0.82f)
        .Paint(Palette.Iron).Row(7, new(0.15f, 0, 0), bar => bar.Box(new(0, 0.27f, 0), new(0.04f, 0.03f, 0.86f), 0))
        .Bone(Cookers.FirstHopper).At(new(-0.26f, 0.3f, 0), 80, steak => steak.Scale(new(1.35f), Steak))
        .Bone(Cookers.SecondHopper).At(new(0.26f, 0.3f, 0), 260, steak => steak.Scale(new(1.35f), Steak)).Bone(0);

    static void Shakers(Shape shape, Color metal)
    {
        shape.Paint(Palette.Navy).Box(default, new(1.1f, 0.1f, 0.9f)).At(new(0, 0.1f, -0.12f), glass => glass.Scale(new(2.2f), Sundowner));
        // The glass stands still on the tray, while each shaker gets its own bone. Bone(0) ends
        // each round, so nothing drawn afterwards moves with a shaker.
        foreach ((int bone, float x) in new[] { (Cookers.FirstHopper, -0.38f), (Cookers.SecondHopper, 0.38f) })
            shape.Bone(bone)
                .Paint(metal).Lathe(new(x, 0.1f, 0.28f), 0.02f, (0, 0), (0.1f, 0), (0.14f, 0.32f), (0.06f, 0.42f), (0.06f, 0.5f), (0, 0.5f)).Bone(0);
    }

    /// <summary>Skewers ride round a column of embers.</summary>
    static void SkewerWheel(Shape shape, Color metal) => shape
        .Paint(metal).Cylinder(default, 0.54f, 0.14f).Cone(new(0, 0.95f, 0), 0.26f, 0.06f, 0.16f)
        .Glow(RoofThings.Ember, Palette.Yellow, 1, 2).Cylinder(new(0, 0.14f, 0), 0.18f, 0.82f, 0)
        .Bone(Cookers.Spinner).Around(6, spit => spit.At(new(0, 0.12f, 0.39f), stood => stood.Scale(new(1.25f), Skewer))).Bone(0);
}
