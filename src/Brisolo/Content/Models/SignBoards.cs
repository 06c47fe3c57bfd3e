/*
 * Registers the street signs and menu boards. Short ones are drawn inside Define, while
 * BurgerOnPole and MenuStand have methods of their own. Flat pictures are built from thin layers,
 * each reaching a little further forward than the one behind it, so depth offsets matter as much
 * as positions.
 */
namespace Brisolo.Content;

/// <summary>Signs that tell without words what there is to have.</summary>
static class SignBoards
{
    internal static void Define()
    {
        Models.Add("BurgerSign", BurgerOnPole, 1.2f);
        Models.Add("MenuStand", MenuStand);
        // The coral field ends at z 0.1, just before the white board at 0.09, and the house starts
        // there. Upright stands the flat outline up, so its second coordinate becomes height.
        Models.Add("ForSale", shape => shape
            .Paint(Palette.DarkWood).Box(default, new(0.1f, 1.3f, 0.1f), 0.02f)
            .Paint(Palette.White).Box(new(0, 0.7f, 0.06f), new(1.1f, 0.7f, 0.06f), 0.03f)
            .Paint(Palette.Coral).Box(new(0, 0.76f, 0.07f), new(0.98f, 0.58f, 0.06f), 0.02f)
            .Paint(Palette.White)
            .Upright(new(0, 1.03f, 0.1f), house => house
                .Prism(default, 0.03f, 0.01f, (-0.24f, -0.2f), (0.24f, -0.2f), (0.24f, 0.04f), (0, 0.24f), (-0.24f, 0.04f))));
        // Panels, food and prices share the step 0.43, which puts one food and one price on each
        // panel. Change the three steps together.
        Models.Add("DriveMenu", shape => shape
            .Paint(Palette.Iron).Mirrored(side => side.Box(new(0.55f, 0, 0), new(0.1f, 0.6f, 0.1f), 0.02f))
            .Paint(Palette.Coral).Box(new(0, 0.5f, 0), new(1.5f, 1.05f, 0.16f), 0.06f)
            .Paint(Palette.Cream).Row(3, new(0.43f, 0, 0), panel => panel.Box(new(0, 0.62f, 0.05f), new(0.37f, 0.72f, 0.08f), 0.02f))
            .Paint("#C97B3C").Row(3, new(0.43f, 0, 0), food => food.Bead(new(0, 1.1f, 0.1f), new(0.24f, 0.18f, 0.06f)))
            .Paint(Palette.Red).Row(3, new(0.43f, 0, 0), price => price.Box(new(0, 0.72f, 0.08f), new(0.22f, 0.08f, 0.05f), 0)));
        // Inside Upright, y points out of the sign. Blue runs from 0.022 to 0.037 and the arrow
        // from 0.032 to 0.042, so each layer starts within the one below and shows above it.
        Models.Add("RoadSign", shape => shape
            .Paint(Palette.DarkSteel).Cylinder(default, 0.035f, 1.7f, 0)
            .Upright(new(0, 1.65f, 0.03f), disc => disc.Paint(Palette.White).Prism(default, 0.03f, 0.01f, Outline.Rounded(0.56f, 0.56f, 0.1f, 2))
                .Paint(Palette.Blue).Prism(new(0, 0.022f, 0), 0.015f, 0.004f, Outline.Rounded(0.48f, 0.48f, 0.07f, 2))
                .Paint(Palette.White).Prism(new(0, 0.032f, 0), 0.01f, 0.003f, Outline.Arrow(0.26f, 0.34f, 0.1f))));
    }

    /// <summary>
    /// The pole ends at 2.3, a little inside the burger that starts at 2.25. Bands are 0.01 wider
    /// than the pole, or they would be hidden in it.
    /// </summary>
    static void BurgerOnPole(Shape shape) => shape
        .Paint(Palette.White).Cylinder(default, 0.3f, 0.16f).Cylinder(default, 0.08f, 2.3f, 0)
        .Paint(Palette.Coral).Row(3, new(0, 0.6f, 0), band => band.Cylinder(new(0, 1.1f, 0), 0.09f, 0.28f, 0))
        .At(new(0, 2.25f, 0), top => top.Scale(new Vector3(2.5f), Burgers.Classic));

    /// <summary>A board on the pavement that leans against its own back.</summary>
    static void MenuStand(Shape shape)
    {
        // The lean is nested inside the half turn, so the second board tilts about its own foot
        // before it is swung round. Both tops then lean towards the middle and meet.
        shape.Turn(new(-14, 0, 0), Board).Turn(new(0, 180, 0), back => back.Turn(new(-14, 0, 0), Board));

        static void Board(Shape board) => board
            .Paint(Palette.Wood).Box(new(0, 0, 0.2f), new(0.72f, 1, 0.06f), 0.02f)
            .Paint("#2F4650").Box(new(0, 0.14f, 0.215f), new(0.6f, 0.78f, 0.05f), 0.01f)
            .Paint("#F2A64B").Box(new(0, 0.68f, 0.235f), new(0.34f, 0.1f, 0.03f), 0.01f).Box(new(0, 0.54f, 0.235f), new(0.34f, 0.05f, 0.03f), 0.01f)
            .Paint(Palette.Leaf).Box(new(0, 0.61f, 0.235f), new(0.38f, 0.035f, 0.03f), 0)
            .Paint("#F4EBDD").Row(2, new(0, 0.1f, 0), line => line.Box(new(0, 0.34f, 0.235f), new(0.4f, 0.035f, 0.03f), 0));
    }
}
