/*
 * Registers three pieces of kitchen furniture, the fridge, the sink and a stack of crates. Define
 * only hands the drawing methods to Models, and they share no state. Details such as doors, notes
 * and water stand out from the surface behind them by a few hundredths or less, so moving a
 * surface means moving what lies on it.
 */
namespace Brisolo.Content;

/// <summary>What makes a kitchen look busy before anybody cooks.</summary>
static class KitchenThings
{
    internal static void Define()
    {
        Models.Add("Fridge", Fridge);
        Models.Add("Sink", Sink);
        Models.Add("Crates", Crates);
    }

    /// <summary>
    /// The two doors leave a gap of 0.06, from 0.74 to 0.8. The paper notes end at z 0.40 and the
    /// doors at 0.39, so the notes just show.
    /// </summary>
    static void Fridge(Shape shape) => shape
        .Paint("#C5D3DC", "#E4EDF2", 0, 1.8f).Box(default, new(0.95f, 1.8f, 0.75f), 0.08f)
        .Paint(Palette.Coral).Box(new(0, 0.12f, 0.35f), new(0.83f, 0.62f, 0.08f), 0.03f).Box(new(0, 0.8f, 0.35f), new(0.83f, 0.9f, 0.08f), 0.03f)
        .Paint(Palette.White).Box(new(0.3f, 0.5f, 0.42f), new(0.06f, 0.2f, 0.06f), 0.02f).Box(new(0.3f, 0.9f, 0.42f), new(0.06f, 0.34f, 0.06f), 0.02f)
        .Paint(Palette.Yellow).Box(new(-0.15f, 1.38f, 0.37f), new(0.14f, 0.14f, 0.06f), 0)
        .Paint(Palette.Mint).Box(new(-0.02f, 1.2f, 0.37f), new(0.12f, 0.16f, 0.06f), 0)
        .Paint(Palette.Wood).Box(new(-0.1f, 1.8f, 0), new(0.5f, 0.24f, 0.4f), 0.03f)
        .Paint(Palette.Leaf).Row(3, new(0.14f, 0, 0), leaf => leaf.Bead(new(-0.1f, 2.06f, 0), new(0.22f, 0.2f, 0.3f)));

    /// <summary>
    /// The water ends at 0.907, a little over the worktop at 0.9, so no basin has to be cut out.
    /// The plates are turned inside the row, which keeps the row level while each plate leans at 82
    /// degrees.
    /// </summary>
    static void Sink(Shape shape) => shape
        .Paint(Palette.White).Box(default, new(1.4f, 0.84f, 0.75f), 0.05f)
        .Paint(Palette.Coral).Mirrored(side => side.Box(new(0.34f, 0.14f, 0.35f), new(0.6f, 0.58f, 0.06f), 0.03f))
        .Paint(Palette.Steel).Box(new(0, 0.82f, 0), new(1.46f, 0.08f, 0.82f), 0.03f)
        .Paint("#7CC3DE").Prism(new(-0.25f, 0.895f, 0.04f), 0.012f, 0.004f, Outline.Rounded(0.66f, 0.48f, 0.12f, 3))
        .Paint(Palette.DarkSteel)
        .Tube(0.03f, 0.12f, new(-0.25f, 0.88f, -0.3f), new(-0.25f, 1.22f, -0.3f), new(-0.25f, 1.22f, -0.02f), new(-0.25f, 1.14f, -0.02f))
        .Paint(Palette.White)
        .Row(4, new(0.08f, 0, 0), plate => plate
            .At(new(0.42f, 1, 0), tilted => tilted.Turn(new(0, 0, 82), round => round.Cylinder(default, 0.16f, 0.025f, 0.008f))));

    /// <summary>Crates of what the market had today.</summary>
    static void Crates(Shape shape)
    {
        // Two crates stand on the floor and the third rests across them, its bottom 0.06 above
        // their rims so that it sits on the fruit.
        foreach ((float x, float y, Color fruit) in new[] { (-0.35f, 0f, Palette.Red), (0.4f, 0f, Palette.Leaf), (0.02f, 0.36f, Palette.Yellow) })
        {
            // Twelve pieces in four columns of three. They are 0.18 wide but only 0.15 apart, so
            // they press together and hide the crate's closed top.
            shape.At(new(x, y, 0), crate => crate.Paint(Palette.LightWood).Box(default, new(0.68f, 0.3f, 0.5f), 0.025f)
                .Paint(Palette.Wood).Box(new(0, 0.12f, 0), new(0.7f, 0.05f, 0.52f), 0.01f)
                .Paint(fruit).Row(4, new(0.15f, 0, 0), column => column
                    .Row(3, new(0, 0, 0.15f), piece => piece.Bead(new(0, 0.31f, 0), new(0.18f, 0.17f, 0.18f)))));
        }
    }
}
