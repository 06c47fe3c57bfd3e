/*
 * Draws the three dishes, the machine that cooks each, and the restaurant's sign and emblem.
 * Dishes pairs them up for the theme. Taco and Cob are shared pieces: the sign and the plate both
 * use Taco, the tray and the roaster both use Cob. Machine parts that move are drawn after a call
 * to Bone, which holds for what follows, so the machines that use it end by going back to bone 0.
 */
namespace Brisolo.Content;

/// <summary>What the taco stop sells, and the machines that make it.</summary>
static class Tacos
{
    static readonly Color Maize = "#FFC94D";
    static readonly Color Lime = "#9ACD4B";
    static readonly Color[] Filling = [Palette.Leaf, Palette.Red, Palette.Patty];

    /// <summary>
    /// The taco is enlarged to 0.55 * 3.8, about 2.1 long, and stands at 2.3, sunk 0.04 into the
    /// board.
    /// </summary>
    internal static readonly Prop Sign = new(shape => shape
        .Paint(Adobe.Plaster).Box(default, new(0.7f, 0.5f, 0.7f), 0.08f)
        .Paint(Adobe.Turquoise).Cylinder(default, 0.1f, 2.3f, 0).Paint(Adobe.Rose).Box(new(0, 2.2f, 0), new(1.7f, 0.14f, 0.6f), 0.05f)
        .At(new(0, 2.3f, 0), top => top.Scale(new(3.8f), Taco)), detail: 1.3f);

    /// <summary>
    /// A new array is made at each reading; the theme reads it once and keeps the result.
    /// </summary>
    internal static MenuItem[] Dishes =>
    [
        new(TacoOnPlate, Cookers.Of(Griddle, "Steam")),
        new(CactusCooler, Cookers.Of(CactusPress)),
        new(CornOnTray, Cookers.Of(CornRoaster, "Steam")),
    ];

    /// <summary>
    /// Later shapes cover earlier ones, so the filling comes first, then the shell over its lower
    /// part, then the spots.
    /// </summary>
    internal static void Emblem(Pen pen) => pen
        .Circle(18, 48, 12).Solid(Palette.Leaf).Circle(78, 48, 12).Solid(Palette.Leaf)
        .Circle(30, 32, 11).Solid(Palette.Red).Circle(66, 32, 11).Solid(Palette.Red).Circle(48, 27, 13).Solid(Palette.Leaf)
        .Path("M6 76C6 20 90 20 90 76Z").Solid(Maize)
        .Circle(34, 60, 3).Fill(Palette.Clay).Circle(50, 50, 3).Fill(Palette.Clay).Circle(64, 63, 3).Fill(Palette.Clay);

    /// <summary>It stands on its fold, 0.55 long.</summary>
    static void Taco(Shape shape)
    {
        const int Bits = 9;
        // One half is drawn 0.05 off the middle and repeated at 180 degrees, which leaves a gap
        // for the filling.
        shape.Around(2, side => side.Upright(new(0, 0, 0.05f), half => half
            .Paint(Maize).Prism(default, 0.035f, 0.012f, Trimmings.Arch(0.5f, 0.27f))
            .Paint(Palette.Clay).Row(3, new(0.11f, 0, 0.03f), spot => spot.Bead(new(0, 0.035f, 0.11f), new(0.03f, 0.01f, 0.03f)))));
        // The balls follow a half ellipse, and the half step keeps them off its ends. Ball 0 is at
        // 10 degrees, x = 0.22 and y = 0.07; ball 4 is at 90 degrees, x = 0 and y = 0.26, and
        // shows above the shell.
        for (int i = 0; i < Bits; i++)
        {
            (float up, float along) = MathF.SinCos(MathF.PI * (i + 0.5f) / Bits);
            shape.Paint(Filling[i % Filling.Length]).Ball(new(0.225f * along, 0.025f + (0.235f * up), 0), 0.062f);
        }
    }

    static void TacoOnPlate(Shape shape) => shape
        .Paint(Adobe.Turquoise).Prism(default, 0.05f, 0.02f, Outline.Rounded(0.58f, 0.4f, 0.16f))
        .At(new(0, 0.05f, 0), Taco).Paint(Lime).Dome(new(0.12f, 0.05f, 0.14f), 0.055f, 0.06f);

    /// <summary>
    /// The outline starts and ends at radius 0, which closes the glass at the bottom and gives the
    /// drink a flat top.
    /// </summary>
    static void CactusCooler(Shape shape) => shape
        .Paint(Palette.Orange, Adobe.Rose, 0.03f, 0.25f).Lathe(default, 0.02f, (0, 0), (0.12f, 0), (0.17f, 0.12f), (0.15f, 0.34f), (0, 0.34f))
        .Paint(Palette.White).Ring(new(0, 0.34f, 0), 0.15f, 0.02f)
        .Paint(Palette.Leaf).Capsule(new(0, 0.32f, 0), new(0, 0.45f, 0), 0.035f).Mirrored(arm => arm.Capsule(new(0, 0.38f, 0), new(0.07f, 0.42f, 0), 0.022f));

    static void CornOnTray(Shape shape) => shape
        .Paint(Adobe.Rose).Prism(default, 0.09f, 0.03f, Outline.Rounded(0.56f, 0.44f, 0.1f))
        .Row(2, new(0, 0, 0.2f), cob => cob.At(new(0, 0.17f, 0), Cob));

    /// <summary>
    /// Lies along x with the husk at the negative end, and its axis runs through the origin, so
    /// callers can place and stretch it about its middle.
    /// </summary>
    static void Cob(Shape shape) => shape
        .Paint(Maize).Capsule(new(-0.11f, 0, 0), new(0.17f, 0, 0), 0.095f, 0.075f)
        .Paint(Palette.Cream).Row(3, new(0.09f, 0, 0), stripe => stripe.Bead(new(0.03f, 0.07f, 0), new(0.045f, 0.06f, 0.16f)))
        .Paint(Lime).Row(2, new(0, 0, 0.1f), husk => husk.Capsule(new(-0.15f, 0, 0), new(-0.28f, 0.08f, 0), 0.055f, 0.015f));

    /// <summary>Flatbreads hop on a hot plate, before a spit that turns.</summary>
    static void Griddle(Shape shape, Color metal)
    {
        // The plate and the thin rod belong to the still part. What is chained after the Spinner
        // bone, the meat with its topping, turns round the rod.
        shape.Paint(metal).Cylinder(default, 0.56f, 0.14f).Paint(Palette.Iron).Cylinder(new(0, 0.13f, 0), 0.5f, 0.03f, 0).Cylinder(default, 0.025f, 1.1f, 0)
            .Bone(Cookers.Spinner).Paint("#A9482B", "#DB7A3C", 1.2f, 1.7f).Cone(new(0, 0.34f, 0), 0.11f, 0.25f, 0.5f, 0.05f)
            .Paint(Maize).Cylinder(new(0, 0.84f, 0), 0.13f, 0.14f)
            .Paint(Palette.Leaf).Around(4, leaf => leaf.Capsule(new(0, 0.96f, 0), new(0, 1.14f, 0.12f), 0.05f, 0.01f));
        // The flatbreads are on separate bones, so they can hop independently, and their red
        // topping goes with them.
        foreach ((int bone, float x) in new[] { (Cookers.FirstHopper, -0.26f), (Cookers.SecondHopper, 0.26f) })
            shape.Bone(bone).Paint(Maize).Cylinder(new(x, 0.16f, 0.22f), 0.18f, 0.04f, 0.015f)
                .Paint(Palette.Red).Bead(new(x, 0.21f, 0.22f), new(0.14f, 0.06f, 0.14f));
        // Without this, whatever the caller drew next would hop with the second flatbread.
        shape.Bone(0);
    }

    /// <summary>A cactus turns on a bellied jar of its own juice.</summary>
    static void CactusPress(Shape shape, Color metal) => shape
        .Paint(metal).Cylinder(default, 0.38f, 0.1f).Cylinder(new(0, 0.58f, 0), 0.32f, 0.08f).Capsule(new(0, 0.26f, 0.36f), new(0, 0.22f, 0.56f), 0.045f)
        .Paint(Palette.Orange, Adobe.Rose, 1, 1.35f).Row(4, new(0, 0.12f, 0), rib => rib.Cylinder(new(0, 0.28f, 0), 0.42f, 0.15f, 0.07f))
        .Bone(Cookers.Spinner).At(new(0, 0.3f, 0), top => top.Scale(new(0.9f), Cacti.InPot)).Bone(0);

    static void CornRoaster(Shape shape, Color metal)
    {
        shape.Paint(metal).Box(default, new(1.15f, 0.24f, 0.95f), 0.06f).Paint("#F0683C").Box(new(0, 0.2f, 0), new(1, 0.05f, 0.8f), 0.01f)
            .Paint(Palette.Iron).Row(7, new(0.15f, 0, 0), bar => bar.Box(new(0, 0.25f, 0), new(0.04f, 0.03f, 0.86f), 0));
        // The outer cobs share the first hopper and the middle one has the second, so neighbours
        // can move differently. They lie at z = -0.29, 0 and 0.29.
        for (int i = 0; i < 3; i++)
            shape.Bone(i % 2 == 0 ? Cookers.FirstHopper : Cookers.SecondHopper)
                .At(new(0.04f, 0.4f, 0.29f * (i - 1)), cob => cob.Scale(new(1.7f, 1.3f, 1.3f), Cob));
        shape.Bone(0);
    }
}
