/*
 * Draws the four dishes and the machine for each, and pairs them in Dishes. Small models are
 * shared, so that a machine shows the food it makes: OnePrawn is in the basket and on the grill,
 * Crab on the plate and in the kettle, and Lying in the tray and the fryer. Fish is the base of
 * Lying and also serves the sign and a wall board elsewhere. In the machines, what is drawn after
 * Bone(n) moves with that bone, and Bone(0) goes back to the part that stands still; leave it out
 * and later shapes would move as well.
 */
namespace Brisolo.Content;

/// <summary>What the fish shack sells, and the machines that make it.</summary>
static class Seafood
{
    /// <summary>
    /// Used for the served fish and for those in the fryer, so that both look alike.
    /// </summary>
    static readonly Color Batter = "#F0A93C";
    static readonly Color Lemon = "#FFE45C";
    static readonly Color Prawn = "#FF8C6B";
    /// <summary>
    /// Colours the lemonade, the tank of the press and the water in the crab's kettle.
    /// </summary>
    static readonly Color Lagoon = "#5FD3E0";

    /// <summary>
    /// Makes a new array and new items at each read. The restaurant's Theme reads it once and keeps
    /// the result.
    /// </summary>
    internal static MenuItem[] Dishes =>
    [
        new(FriedFish, Cookers.Of(Fryer, "Steam")),
        new(Lemonade, Cookers.Of(LemonPress)),
        new(PrawnBasket, Cookers.Of(PrawnGrill, "Steam")),
        new(CrabPlate, Cookers.Of(CrabKettle, "Steam")),
    ];

    /// <summary>
    /// Later shapes cover earlier ones, so the tail and fin come first and the body hides their
    /// roots. The fish looks left: its nose is at x 4, and the pupil sits 1 to the left of the
    /// eye's middle.
    /// </summary>
    internal static void Emblem(Pen pen) => pen
        .Path("M64 48L90 26Q84 48 90 70Z").Solid(Palette.Orange)
        .Path("M30 28Q44 8 58 32Z").Solid(Palette.Orange)
        .Path("M4 48C18 18 56 18 72 48 56 78 18 78 4 48Z").Solid(Harbour.Blue)
        .Path("M36 34Q44 48 36 62M49 38Q55 48 49 58").Stroke(Color.White.WithAlpha(0.6f), 4)
        .Circle(22, 44, 6).Fill(Color.White).Circle(21, 44, 3).Fill(Inks.Ink);

    /// <summary>It swims along x, and is 0.6 long.</summary>
    internal static void Fish(Shape shape, Color body, Color eye, Color fins) => shape
        .Paint(body).Ball(new(0.05f, 0, 0), new Vector3(0.46f, 0.27f, 0.14f))
        .Paint(fins).Upright(new(0, 0, -0.02f), flat => flat.Scale(new(-1, 1, 1), fin => fin
            .Prism(default, 0.04f, 0.012f, (0.13f, 0), (0.32f, -0.13f), (0.28f, 0), (0.32f, 0.13f))
            .Prism(default, 0.04f, 0.012f, (-0.12f, 0.1f), (0.07f, 0.08f), (0.04f, 0.19f))))
        .Row(2, new(0, 0, 0.1f), side => side.Paint(eye).Ball(new(0.18f, 0.03f, 0), new Vector3(0.075f, 0.075f, 0.035f))
            .Paint(Palette.Iron).Bead(new(0.185f, 0.03f, 0), new(0.045f, 0.045f, 0.05f)));

    /// <summary>
    /// Tips the fish onto its side, so its thickness of 0.14 becomes its height. The origin stays
    /// in the middle of the body, and callers must raise it by about 0.07 to lay it on a surface.
    /// The fins are a darker shade of the body.
    /// </summary>
    internal static void Lying(Shape shape, Color body, Color eye) => shape.Turn(new(-90, 0, 0), flat => Fish(flat, body, eye, body.Shade(0.85f)));

    /// <summary>
    /// The fish is made 1.35 times as thick, about 0.19, and its middle is at 0.19. Its underside
    /// at about 0.095 therefore sinks slightly into the paper, whose top is at 0.125.
    /// </summary>
    static void FriedFish(Shape shape) => shape
        .Paint(Harbour.Blue).Prism(default, 0.11f, 0.03f, Outline.Rounded(0.58f, 0.42f, 0.14f))
        .Paint(Palette.White).Prism(new(0, 0.1f, 0), 0.025f, 0.01f, Outline.Rounded(0.6f, 0.44f, 0.14f))
        .At(new(0, 0.19f, 0), fish => fish.Scale(new(1, 1.35f, 1.1f), plump => Lying(plump, Batter, Palette.White)))
        .Paint(Lemon).Dome(new(-0.14f, 0.12f, 0.14f), 0.07f, 0.07f).Paint(Palette.Leaf).Bead(new(-0.14f, 0.15f, -0.14f), new(0.12f, 0.06f, 0.1f));

    /// <summary>
    /// The colour runs from Lagoon at 0.05 to Lemon at 0.32, just under the rim. The straw starts
    /// at 0.33, below the surface, so that it seems to stand in the drink.
    /// </summary>
    static void Lemonade(Shape shape) => shape
        .Paint(Lagoon, Lemon, 0.05f, 0.32f).Lathe(default, 0.02f, (0, 0), (0.13f, 0), (0.165f, 0.35f), (0, 0.35f))
        .Paint(Palette.White).Ring(new(0, 0.35f, 0), 0.16f, 0.02f)
        .Paint(Palette.Red).Capsule(new(-0.04f, 0.33f, 0), new(-0.1f, 0.47f, 0), 0.018f)
        .Upright(new(0.14f, 0.37f, -0.015f), slice => slice.Paint(Lemon).Cylinder(default, 0.09f, 0.03f, 0.01f));

    /// <summary>
    /// The profile stops at radius 0.21 and does not return to the axis, which leaves the basket
    /// open. The leaf at 0.15 closes it: its points reach 0.27, past the rim at 0.25, and the
    /// prawns lie on top.
    /// </summary>
    static void PrawnBasket(Shape shape) => shape
        .Paint(Palette.Wood).Lathe(default, 0.02f, (0, 0), (0.17f, 0), (0.25f, 0.18f), (0.21f, 0.18f))
        .Paint(Palette.Leaf).Prism(new(0, 0.15f, 0), 0.04f, 0.01f, Outline.Star(8, 0.27f, 0.21f))
        .Around(3, side => side.At(new(0, 0.21f, 0.1f), OnePrawn));

    /// <summary>
    /// One bent tube through four points, with a red bead at its lower end. The basket and the
    /// grill both draw it at this size, so a change shows in both.
    /// </summary>
    static void OnePrawn(Shape shape) => shape
        .Paint(Prawn).Tube(0.052f, 0.08f, new(0.09f, 0, 0), new(0.07f, 0.11f, 0), new(-0.08f, 0.11f, 0), new(-0.1f, 0.03f, 0))
        .Paint(Palette.Red).Bead(new(-0.1f, 0.02f, 0.03f), new(0.1f, 0.07f, 0.16f));

    static void CrabPlate(Shape shape) => shape
        .Paint(Palette.White).Cone(default, 0.2f, 0.29f, 0.08f, 0.02f).Paint(Harbour.Blue).Ring(new(0, 0.08f, 0), 0.275f, 0.015f)
        .At(new(0, 0.08f, 0), Crab);

    /// <summary>
    /// Drawn for one side and mirrored: claw, three legs and eye have a positive x. The feet come
    /// down to about y = 0, so callers place it directly on a surface.
    /// </summary>
    static void Crab(Shape shape) => shape
        .Paint(Palette.Red).Ball(new(0, 0.08f, -0.02f), new Vector3(0.32f, 0.18f, 0.25f))
        .Mirrored(side => side
            .Paint(Palette.Red).Ball(new(0.17f, 0.13f, 0.15f), new Vector3(0.12f, 0.14f, 0.15f))
            .Row(3, new(0, 0, 0.07f), leg => leg.Capsule(new(0.12f, 0.08f, -0.05f), new(0.25f, 0.02f, -0.07f), 0.022f))
            .Paint(Palette.White).Ball(new(0.055f, 0.18f, 0.06f), 0.036f).Paint(Palette.Iron).Bead(new(0.055f, 0.2f, 0.085f), new(0.035f)));

    /// <summary>Two baskets that are lifted out of the oil in turns.</summary>
    static void Fryer(Shape shape, Color metal)
    {
        // The oil's surface, at 0.21, lies 0.01 above the metal and is smaller than the tank, so a
        // metal border stays visible round it.
        shape.Paint(metal).Box(default, new(1.15f, 0.2f, 0.95f), 0.04f).Paint("#C97F1E").Box(new(0, 0.16f, 0), new(1.02f, 0.05f, 0.82f), 0.01f);
        // One bone for each basket, which lets them rise separately.
        foreach ((int bone, float x) in new[] { (Cookers.FirstHopper, -0.26f), (Cookers.SecondHopper, 0.26f) })
        {
            // Basket, handle and fish share the bone and so move as one. The fish is turned 90
            // degrees to lie along the basket, which is 0.7 deep and only 0.42 wide.
            shape.Bone(bone).Paint(Palette.DarkSteel).Box(new(x, 0.14f, 0), new(0.42f, 0.12f, 0.7f), 0.02f)
                .Paint(Palette.Red).Capsule(new(x, 0.26f, 0.35f), new(x, 0.38f, 0.68f), 0.035f)
                .At(new(x, 0.29f, 0), 90, fish => Lying(fish, Batter, Palette.White)).Bone(0);
        }
    }

    /// <summary>A lemon as large as a barrel turns on a tank of lemonade.</summary>
    static void LemonPress(Shape shape, Color metal) => shape
        .Paint(metal).Cylinder(default, 0.45f, 0.12f).Cone(new(0, 0.6f, 0), 0.44f, 0.3f, 0.12f).Capsule(new(0, 0.3f, 0.36f), new(0, 0.26f, 0.56f), 0.045f)
        .Paint(Lagoon, Lemon, 1.05f, 1.5f).Cylinder(new(0, 0.1f, 0), 0.4f, 0.52f)
        .Bone(Cookers.Spinner).Paint(Lemon).Ball(new(0, 0.92f, 0), new Vector3(0.68f, 0.48f, 0.48f)).Mirrored(tip => tip.Ball(new(0.33f, 0.92f, 0), 0.07f))
        .Paint(Palette.Leaf).Ball(new(0.14f, 1.16f, 0.05f), new Vector3(0.3f, 0.06f, 0.16f)).Bone(0);

    /// <summary>
    /// The bowl and its orange embers are drawn before the bone is set and stand still; the two
    /// rings and the six spits, 60 degrees apart, turn together. The prawns sit 0.04 above their
    /// spits and 0.32 from the middle, between the rings at 0.2 and 0.46.
    /// </summary>
    static void PrawnGrill(Shape shape, Color metal) => shape
        .Paint(metal).Cone(default, 0.38f, 0.54f, 0.24f).Paint(Palette.Orange).Cylinder(new(0, 0.22f, 0), 0.47f, 0.03f, 0)
        .Bone(Cookers.Spinner).Paint(Palette.Iron).Ring(new(0, 0.28f, 0), 0.46f, 0.025f).Ring(new(0, 0.28f, 0), 0.2f, 0.025f)
        .Around(6, spit => spit.Paint(Palette.Iron).Capsule(new(0, 0.28f, 0), new(0, 0.28f, 0.46f), 0.02f).At(new(0, 0.32f, 0.32f), OnePrawn)).Bone(0);

    /// <summary>The crab keeps lifting the lid.</summary>
    static void CrabKettle(Shape shape, Color metal) => shape
        .Paint(Palette.Iron).Cylinder(default, 0.42f, 0.08f)
        .Paint(metal).Cylinder(new(0, 0.08f, 0), 0.47f, 0.5f, 0.06f).Mirrored(handle => handle.Ring(new(0.5f, 0.45f, 0), 0.08f, 0.025f))
        .Paint(Lagoon).Cylinder(new(0, 0.57f, 0), 0.41f, 0.02f, 0)
        .Bone(Cookers.FirstHopper).At(new(0, 0.52f, 0.1f), crab => crab.Scale(new(1.6f), Crab))
        .Paint(Harbour.Blue).Dome(new(0, 0.8f, -0.1f), 0.33f, 0.14f).Paint(Palette.Iron).Ball(new(0, 0.97f, -0.1f), 0.055f).Bone(0);
}
