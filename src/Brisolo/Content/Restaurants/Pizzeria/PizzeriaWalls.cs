/*
 * Draws the pizzeria's two kinds of wall and the props that hang on them or stand before them.
 * Plaster and Vines draw straight into the Shape they are given and fit their repeated pieces to
 * its length, while each Prop holds a drawing of fixed size. The plaster's face lies at z = 0, so
 * whatever hangs there has a small positive z.
 */
namespace Brisolo.Content;

/// <summary>The pizzeria's walls, and what hangs on them or stands against them.</summary>
static class PizzeriaWalls
{
    static readonly Vector3 Hook = new(0, 1.25f, 0.02f);
    static readonly Color Grape = "#8A55B8";

    /// <summary>
    /// Boxes grow up from their base and rows are centred on their point. The board thus spans 1.25
    /// to 2.25, and five slats of 0.18, 0.2 apart about 1.66, fill 1.26 to 2.24 beside it.
    /// </summary>
    internal static readonly Prop Shutters = new(shape => shape
        .Paint(Palette.White).Box(Hook, new(0.8f, 1, 0.08f), 0.02f)
        .Paint("#8CC6E6").Row(2, new(0.35f, 0, 0), pane => pane.Box(Hook with { Y = 1.33f }, new(0.3f, 0.84f, 0.1f), 0))
        .Paint(Pizzeria.Basil).Mirrored(side => side.Row(5, new(0, 0.2f, 0), slat => slat.Box(new(0.6f, 1.66f, 0.04f), new(0.38f, 0.18f, 0.07f), 0.015f))));

    /// <summary>
    /// The top garlic hangs at 1.85 + 1.5 * 0.19 = 2.135 and its radius of 0.11 brings it up to the
    /// bar at 2.25.
    /// </summary>
    internal static readonly Prop Garlands = new(shape => shape
        .Paint(Palette.DarkWood).Capsule(new(-0.65f, 2.25f, 0.08f), new(0.65f, 2.25f, 0.08f), 0.035f)
        .Paint(Palette.White).Row(4, new(0, 0.19f, 0), garlic => garlic.Ball(new(0, 1.85f, 0.1f), 0.11f))
        .Paint(Pizzeria.Tomato).Mirrored(side => side.Row(4, new(0, 0.2f, 0), peppers => peppers
            .Mirrored(pod => pod.Capsule(new(0.42f, 1.9f, 0.08f), new(0.52f, 1.72f, 0.12f), 0.06f, 0.015f)))), detail: 0.6f);

    /// <summary>
    /// Upright turns the flat peel to the wall, so its local height becomes distance from the wall.
    /// The mirrored copy leans the other way, and the two cross.
    /// </summary>
    internal static readonly Prop Peels = new(shape => shape.Mirrored(side => side.Upright(Hook with { Y = 1.7f }, flat => flat.At(default, 40, peel => peel
        .Paint(Palette.DarkWood).Capsule(new(0, 0.04f, -0.65f), new(0, 0.04f, 0.3f), 0.035f)
        .Paint(Palette.Wood).Prism(new(0, 0.02f, 0.48f), 0.04f, 0.01f, Outline.Rounded(0.44f, 0.5f, 0.16f))))));

    internal static readonly Prop Tomatoes = new(shape => shape
        .Planks(default, new(1.2f, 0.7f, 0.85f), boards: 3)
        .Row(4, new(0.27f, 0, 0), row => row.Row(3, new(0, 0, 0.25f), fruit => fruit
            .Paint(Pizzeria.Tomato).Ball(new(0, 0.76f, 0), 0.13f).Paint(Palette.DarkLeaf).Bead(new(0, 0.89f, 0), new(0.1f, 0.04f, 0.1f)))), detail: 0.7f);

    /// <summary>
    /// The cheeses lie 0.17 apart about 0.94, so the lower starts at 0.855, just on top of the 0.85
    /// high barrel.
    /// </summary>
    internal static readonly Prop Casks = new(shape => shape
        .Barrel(new(0.22f, 0, 0), 0.38f, 0.85f, Palette.Iron)
        .Paint("#F6C945").Row(2, new(0.06f, 0.17f, 0), cheese => cheese.Cylinder(new(0.22f, 0.94f, 0), 0.27f, 0.16f, 0.05f))
        .Paint(Palette.Cream).Lathe(new(-0.42f, 0, 0.1f), 0.05f, (0.22f, 0), (0.28f, 0.25f), (0.2f, 0.55f), (0.08f, 0.62f), (0.14f, 0.72f), (0, 0.72f)));

    /// <summary>Bricks up to the hip, plaster above, and round tiles on top.</summary>
    internal static void Plaster(Shape shape, Theme theme, float length)
    {
        // Rounding down makes the tiles a little wider than 0.3 and leaves no gap: a length of 5
        // gives 16 tiles of 0.3125. The length must be at least 0.3 for there to be one tile to
        // divide by.
        int tiles = (int)(length / 0.3f);
        shape.Paint(theme.Wall.Shade(0.92f), theme.Wall, 0, Walls.Height).Box(new(0, 0, -Walls.Thickness / 2), new(length, Walls.Height, Walls.Thickness), 0)
            .Bricks(default, new(length, 0.9f, 0.08f))
            .Paint(theme.Main).Box(new(0, 0.9f, 0), new(length, 0.1f, 0.12f), 0.02f)
            .Paint("#CF6A42").Row(tiles, new(length / tiles, 0, 0), tile => tile
                .Capsule(new(0, Walls.Height, -0.05f), new(0, Walls.Height + 0.2f, -0.55f), 0.15f, 0.13f));
    }

    /// <summary>Rough stones, over which a vine has grown.</summary>
    internal static void Vines(Shape shape, Theme theme, float length)
    {
        // At least one stone is kept, since the count is a divisor below.
        int stones = Math.Max(1, (int)(length / 0.7f));
        for (int i = 0; i < stones; i++)
        {
            // The middle of stone i, measured from the middle of the wall. With length 5 there are
            // 7 stones, the first at -2.14 and the fourth at 0.
            float x = (((i + 0.5f) / stones) - 0.5f) * length;
            shape.Paint(Color.Mix("#F1E4C8", "#D3BF9C", i % 3 / 2f)).Box(new(x, 0, 0), new(length / stones, 0.44f, 0.38f), 0.05f)
                .Paint(theme.Main).Bead(new(x - 0.12f, 0.5f, 0.05f), new(0.5f, 0.26f, 0.4f))
                .Paint(Palette.Leaf).Bead(new(x + 0.16f, 0.5f, -0.05f), new(0.42f, 0.3f, 0.38f));
            // Every second stone bears grapes, one bunch at z = -0.18 and one at 0.18, so they
            // show from both sides.
            if (i % 2 == 0)
                shape.Paint(Grape).Row(2, new(0, 0, 0.36f), bunch => bunch.Bead(new(x, 0.4f, 0), new(0.2f, 0.3f, 0.14f)));
        }
    }
}
