/*
 * Registers things that hang on a wall. The wall is at z 0 and the room at positive z. Heights
 * above the floor are part of the drawings, so a caller places a model at the foot of the wall.
 * What lies in front must reach a little further forward than what it covers, or it disappears in
 * it. The signs are drawn around their own middle, so that Poster and MenuBoard can both place
 * them.
 */
namespace Brisolo.Content;

/// <summary>What hangs on walls: each has its back here and its front looks forward into the room.</summary>
static class WallThings
{
    internal static void Define()
    {
        Models.Add("Window", shape => Window(shape, width: 1.7f));
        Models.Add("WideWindow", shape => Window(shape, width: 2.8f));
        Models.Add("Poster1", shape => Poster(shape, Palette.Yellow, BurgerSign));
        Models.Add("Poster2", shape => Poster(shape, Palette.Teal, CupSign));
        Models.Add("Poster3", shape => Poster(shape, Palette.Pink, HeartSign));
        Models.Add("MenuBoard", MenuBoard);
        Models.Add("Clock", Clock);
        Models.Add("WallShelf", WallShelf);
        Models.Add("Pans", Pans);
    }

    static void Window(Shape shape, float width)
    {
        const float Sill = 1.15f;
        const float High = 1.05f;
        // From back to front: the frame ends at z 0.07, the glass at 0.085, the bars at 0.1. Above
        // a width of 2 there are two bars, a third of the width apart, which makes three equal
        // panes; otherwise one in the middle.
        shape.Paint(Palette.White).Box(new(0, Sill, 0.02f), new(width, High, 0.1f), 0.03f)
            .Paint("#8CCBEE", "#D3F0FC", Sill, Sill + High).Box(new(0, Sill + 0.09f, 0.035f), new(width - 0.18f, High - 0.18f, 0.1f), 0)
            .Paint(Palette.White).Row(width > 2 ? 2 : 1, new(width / 3, 0, 0), bar => bar.Box(new(0, Sill, 0.05f), new(0.07f, High, 0.1f), 0.01f))
            .Box(new(0, Sill - 0.06f, 0.09f), new(width + 0.14f, 0.08f, 0.26f), 0.025f);
        // Streaks of light across the panes say that this is glass.
        shape.Paint("#F4FCFF").At(new((-width / 4) + 0.05f, Sill + (High / 2), 0.09f), pane => pane.Turn(new(0, 0, -28), light => light
            .Box(new(0, -0.28f, 0), new(0.08f, 0.56f, 0.005f), 0)
            .Box(new(0.13f, -0.28f, 0), new(0.035f, 0.56f, 0.005f), 0)));
    }

    /// <summary>
    /// The sign hangs at z 0.06, just before the paper, which ends at 0.055, and close to the
    /// paper's middle at a height of 1.71.
    /// </summary>
    static void Poster(Shape shape, Color paper, Action<Shape> sign) => shape
        .Paint(Palette.White).Box(new(0, 1.22f, 0.02f), new(0.86f, 0.98f, 0.05f), 0.02f)
        .Paint(paper).Box(new(0, 1.28f, 0.03f), new(0.74f, 0.86f, 0.05f), 0.01f)
        .At(new(0, 1.7f, 0.06f), sign);

    /// <summary>
    /// The filling overlaps the buns and is wider: 0.46 for bread, 0.5 for the brown layer, 0.54
    /// for the leaf.
    /// </summary>
    static void BurgerSign(Shape shape) => shape
        .Paint("#F2A64B").Cut(new(0, -0.16f, 0), Outline.Rounded(0.46f, 0.12f, 0.05f, 2)).Cut(new(0, 0.12f, 0), Outline.Rounded(0.46f, 0.2f, 0.09f, 3))
        .Paint("#6B3A1E").Cut(new(0, -0.05f, 0), Outline.Rounded(0.5f, 0.08f, 0.03f, 1))
        .Paint(Palette.Leaf).Cut(new(0, 0.01f, 0), Outline.Rounded(0.54f, 0.05f, 0.02f, 1));

    /// <summary>
    /// The red band is 6 mm further forward than the cup and follows its slope, a trace wider so
    /// that no white shows at its edges.
    /// </summary>
    static void CupSign(Shape shape) => shape
        .Paint(Palette.White).Cut(default, [(-0.15f, -0.24f), (0.15f, -0.24f), (0.19f, 0.14f), (-0.19f, 0.14f)])
        .Paint(Palette.Red).Cut(new(0, -0.05f, 0.006f), [(-0.165f, -0.09f), (0.165f, -0.09f), (0.18f, 0.09f), (-0.18f, 0.09f)])
        .Cut(new(0, 0.17f, 0), Outline.Rounded(0.44f, 0.07f, 0.03f, 1))
        .Cut(new(0.06f, 0.28f, 0), Outline.Rounded(0.05f, 0.18f, 0.02f, 1));

    static void HeartSign(Shape shape) => shape.Paint(Palette.Red).Cut(default, Outline.Heart(0.44f));

    /// <summary>
    /// Stands a flat outline up to face the room; its second number becomes the height, and the
    /// thickness of 0.02 points forward.
    /// </summary>
    static Shape Cut(this Shape shape, Vector3 place, (float, float)[] outline) =>
        shape.Upright(place, sign => sign.Prism(default, 0.02f, 0.006f, outline));

    static void MenuBoard(Shape shape)
    {
        shape.Paint(Palette.DarkWood).Box(new(0, 1.25f, 0.03f), new(3, 0.98f, 0.08f), 0.03f)
            .Paint("#2F4650").Box(new(0, 1.32f, 0.045f), new(2.84f, 0.84f, 0.08f), 0.01f);
        for (int i = 0; i < 3; i++)
        {
            // Three columns, at -0.92, 0 and 0.92. In each the sign goes left of the middle, the
            // lines right of it, and the yellow bar below.
            float x = -0.92f + (0.92f * i);
            // At 0.62 of its size the widest burger layer reaches 0.167 to each side and ends
            // before the lines, which start 0.07 right of the column's middle. The choice reads i
            // inside the lambda, so it has to run before the loop moves on.
            shape.At(new(x - 0.18f, 1.82f, 0.09f), picture => picture.Scale(new Vector3(0.62f), (i == 0) ? BurgerSign : i == 1 ? CupSign : HeartSign))
                .Paint("#F4EBDD").Row(3, new(0, 0.1f, 0), line => line.Box(new(x + 0.2f, 1.8f, 0.08f), new(0.26f, 0.03f, 0.02f), 0))
                .Paint(Palette.Yellow).Box(new(x, 1.44f, 0.08f), new(0.5f, 0.07f, 0.02f), 0);
        }
    }

    /// <summary>
    /// Drawn lying down and turned by 90 degrees, which makes y point into the room and negative z
    /// point up. The first hand thus points upward. Both start at 0.09, where the white face ends.
    /// </summary>
    static void Clock(Shape shape) => shape.At(new(0, 1.9f, 0), hung => hung.Turn(new(90, 0, 0), front => front
        .Paint(Palette.Coral).Cylinder(default, 0.3f, 0.08f, 0.03f)
        .Paint(Palette.White).Cylinder(new(0, 0.03f, 0), 0.24f, 0.06f, 0.01f)
        .Paint(Palette.Iron).Box(new(0, 0.09f, -0.07f), new(0.035f, 0.012f, 0.16f), 0)
        .At(new(0, 0.09f, 0), 110, hand => hand.Box(new(0, 0, 0.05f), new(0.035f, 0.012f, 0.12f), 0))));

    static void WallShelf(Shape shape)
    {
        shape.Paint(Palette.Wood).Box(new(0, 1.5f, 0.16f), new(1.7f, 0.06f, 0.32f), 0.02f)
            .Mirrored(side => side.Box(new(0.65f, 1.32f, 0.08f), new(0.06f, 0.18f, 0.14f), 0.02f));
        Color[] jars = [Palette.Red, Palette.Leaf, Palette.Yellow, Palette.Orange, Palette.Purple];
        for (int i = 0; i < jars.Length; i++)
        {
            // Jars stand 0.31 apart from -0.62 to 0.62, by turns 0.2 and 0.24 high. The lid
            // repeats the same sum, so it starts where its jar ends. A sixth jar would stand at
            // 0.93, beyond the end of the shelf at 0.85.
            shape.Paint(jars[i]).Cylinder(new(-0.62f + (0.31f * i), 1.56f, 0.16f), 0.1f, 0.2f + (0.04f * (i % 2)), 0.03f)
                .Paint(Palette.White).Cylinder(new(-0.62f + (0.31f * i), 1.76f + (0.04f * (i % 2)), 0.16f), 0.08f, 0.05f, 0.01f);
        }
    }

    static void Pans(Shape shape)
    {
        shape.Paint(Palette.DarkSteel).Capsule(new(-0.7f, 1.95f, 0.08f), new(0.7f, 1.95f, 0.08f), 0.025f);
        for (int i = 0; i < 3; i++)
        {
            // The pans shrink from left to right: 0.2, 0.17, 0.14.
            float radius = 0.2f - (0.03f * i);
            // The turn brings the handle, at negative z, to the top and opens the pan to the room.
            // The largest pan's handle ends at 1.5 + 0.2 + 0.25 = 1.95, the height of the rail.
            shape.Paint(i == 1 ? Palette.Coral : Palette.Iron).At(new(-0.45f + (0.45f * i), 1.5f, 0.06f), pan => pan.Turn(new(90, 0, 0), front => front
                .Lathe(default, 0.01f, (0, 0), (radius, 0), (radius + 0.03f, 0.07f), (radius, 0.07f), (radius - 0.02f, 0.03f), (0, 0.03f))
                .Box(new(0, 0.02f, -radius - 0.12f), new(0.05f, 0.03f, 0.26f), 0.01f)));
        }
    }
}
