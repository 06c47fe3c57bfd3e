/*
 * Draws the hats that the crews' uniforms name, and registers them through AddTilted. Dye takes
 * the wearer's hat colour, which for staff is that of the house, while Paint is the same on
 * everybody; either holds until the next one, so the order within a chain decides what is coloured
 * how. Peak, Brimmed, Band and Knot draw the pieces that several hats share and set no colour, so
 * they take the one in force when they are called.
 */
namespace Brisolo.Content;

/// <summary>The hats that were made for the crews. Some have become a fashion among guests.</summary>
public static partial class Hats
{
    static void DefineForStaff()
    {
        // Squeezing a round cone to 0.8 of its width makes the long paper boat. The ridge starts
        // at 0.26, just under the boat's top at 0.06 + 0.21 = 0.27, so that no gap shows.
        AddTilted("Paper", hat => hat
            .Paint(Palette.White).Scale(new(0.8f, 1, 1), boat => boat.Cone(new(0, 0.06f, 0), 0.33f, 0.29f, 0.21f, 0.03f))
            .Dye(PersonDye.Hat).Scale(new(0.9f, 1, 1), band => band.Cone(new(0, 0.03f, 0), 0.345f, 0.335f, 0.09f, 0.015f))
            .Box(new(0, 0.26f, 0), new(0.06f, 0.03f, 0.52f), 0.012f));
        AddTilted("Visor", hat => Peak(hat.Dye(PersonDye.Hat).Cone(default, 0.33f, 0.3f, 0.1f, 0.015f))
            .Paint(Palette.White).Ball(new(0, 0.06f, 0.31f), new Vector3(0.12f, 0.07f, 0.04f)));
        AddTilted("Sailor", hat => hat
            .Dye(PersonDye.Hat).Cylinder(default, HeadWidth, 0.09f, 0.015f).Ball(new(0, 0.27f, 0), 0.055f)
            .Paint(Palette.White).Lathe(default, 0.03f, (0, 0.08f), (0.31f, 0.08f), (0.38f, 0.19f), (0, 0.24f)));
        // The peak is drawn inside the call, before the white, and so stays navy. The white top
        // begins at 0.1, a little below the upper edge of the navy ring at 0.11, which closes the
        // seam.
        AddTilted("Captain", hat => Peak(hat.Paint(Palette.Navy).Cylinder(default, HeadWidth, 0.11f, 0.015f))
            .Paint(Palette.White).Lathe(default, 0.03f, (0, 0.1f), (0.31f, 0.1f), (0.4f, 0.24f), (0, 0.28f))
            .Paint(Palette.Gold).Ball(new(0, 0.13f, 0.335f), new Vector3(0.15f, 0.13f, 0.05f)));
        AddTilted("Rain", hat => hat.Paint(Palette.Yellow).Dome(default, HeadWidth, 0.27f).Cone(new(0, -0.02f, -0.03f), 0.44f, 0.32f, 0.08f, 0.015f)
            .Dye(PersonDye.Hat).Ring(new(0, 0.07f, 0), 0.315f, 0.022f));
        AddTilted("Boater", hat => Brimmed(hat.Paint(Palette.Cream), brim: 0.43f, height: 0.23f, top: 0.31f).Dye(PersonDye.Hat).Band());
        AddTilted("Fedora", hat => Brimmed(hat.Paint("#3B3F55"), brim: 0.44f, height: 0.29f, top: 0.24f).Dye(PersonDye.Hat).Band());
        AddTilted("Ranch", hat => Brimmed(hat.Paint(Palette.DarkWood), brim: 0.46f, height: 0.31f, top: 0.22f)
            .Mirrored(side => side.Capsule(new(0.44f, 0.05f, -0.17f), new(0.44f, 0.05f, 0.17f), 0.05f)).Dye(PersonDye.Hat).Band());
        // Here the dye goes to the rim of the brim, and the band is red in every house.
        AddTilted("Sombrero", hat => Brimmed(hat.Paint("#F6CF6E"), brim: 0.54f, height: 0.42f, top: 0.14f)
            .Dye(PersonDye.Hat).Ring(new(0, 0.04f, 0), 0.53f, 0.04f).Paint(Palette.Red).Band());
        // The ball sits right on the tip, at 0.05 + 0.3 = 0.35; whoever changes the height of the
        // cone has to move it too.
        AddTilted("Rice", hat => hat.Paint("#EBC97F").Cone(new(0, 0.05f, 0), 0.54f, 0.03f, 0.3f, 0.015f).Dye(PersonDye.Hat).Ball(new(0, 0.35f, 0), 0.05f));
        AddTilted("Scarf", hat => Knot(hat.Dye(PersonDye.Hat).Dome(default, HeadWidth, 0.24f), new(0, 0.02f, -0.34f))
            .Paint(Palette.White).Around(8, dot => dot.Bead(new(0, 0.11f, 0.28f), new(0.06f, 0.06f, 0.035f))));
        // The knot is tied before the dye and so stays white like the ring; only the dots take the
        // hat colour. This hat has nothing to do with the method Band, which draws a ribbon round
        // a crown.
        AddTilted("Band", hat => Knot(hat.Paint(Palette.White).Ring(new(0, 0.05f, 0), 0.3f, 0.05f), new(0.2f, 0.14f, 0.22f))
            .Dye(PersonDye.Hat).Around(9, dot => dot.Bead(new(0, 0.06f, 0.335f), new(0.06f, 0.06f, 0.04f))));
        AddTilted("Blossom", hat => hat.Dye(PersonDye.Hat).Ring(new(0, 0.05f, 0), 0.3f, 0.035f).Mirrored(side => side
            .Along(new(0.23f, 0.12f, 0.2f), new(0.5f, 0.45f, 0.7f), flower => flower
                .Paint("#FF9CBB").Around(5, petal => petal.Bead(new(0, 0, 0.07f), new(0.1f, 0.05f, 0.11f)))
                .Paint(Palette.Yellow).Bead(new(0, 0.02f, 0), new(0.06f)))));
        AddTilted("Earflaps", hat => hat.Dye(PersonDye.Hat).Dome(default, HeadWidth, 0.28f)
            .Paint(Palette.Cream).Ring(new(0, 0.03f, 0), 0.31f, 0.06f).Mirrored(side => side.Ball(new(0.32f, -0.13f, 0.02f), new Vector3(0.13f, 0.3f, 0.22f))));
        // The cone ends at 0.12 + 0.42 = 0.54, and the ball at 0.55 covers its tip.
        AddTilted("Party", hat => hat.Dye(PersonDye.Hat).Cone(new(0, 0.12f, 0), 0.22f, 0.02f, 0.42f, 0.01f)
            .Paint(Palette.Yellow).Ball(new(0, 0.55f, 0), 0.06f)
            .Paint(Palette.White).Ring(new(0, 0.15f, 0), 0.21f, 0.04f).Ring(new(0, 0.33f, 0), 0.115f, 0.02f));
    }

    /// <summary>
    /// A whole disc, pushed forward by 0.16. Stretched to 0.25 * 1.15, it reaches to about 0.45 in
    /// front, while its back edge, near -0.13, stays hidden in the hat.
    /// </summary>
    static Shape Peak(Shape hat) => hat.Along(new(0, 0.02f, 0.16f), new(0, 1, -0.04f), peak => peak
        .Scale(new(1, 1, 1.15f), round => round.Cylinder(default, 0.25f, 0.028f, 0.013f)));

    static Shape Brimmed(Shape hat, float brim, float height, float top) =>
        hat.Cylinder(default, brim, 0.028f, 0.014f).Cone(default, HeadWidth, top, height, 0.05f);

    /// <summary>
    /// Starts at 0.025, just below the top of the brim at 0.028, and is 0.008 wider at its foot
    /// than the crown, or it would vanish inside it.
    /// </summary>
    static Shape Band(this Shape hat) => hat.Cone(new(0, 0.025f, 0), HeadWidth + 0.008f, 0.318f, 0.075f, 0.01f);

    /// <summary>
    /// Draws one end of the knot and mirrors it about the given place, not about the middle of the
    /// head, so it can sit off to one side.
    /// </summary>
    static Shape Knot(Shape hat, Vector3 place) => hat.At(place, knot => knot.Mirrored(side => side.Capsule(default, new(0.08f, 0.07f, 0), 0.028f, 0.04f)));
}
