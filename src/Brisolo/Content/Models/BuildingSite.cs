/*
 * Registers the props of a building site with Models, each under a name and with a drawing that
 * uses nothing from the others. Most are short enough to stand inside Define; only the digger has
 * a method of its own. Most stand on y = 0 round their own origin, so that they can be set
 * straight on the floor. Where one surface lies on another, small offsets keep the upper one
 * visible.
 */
namespace Brisolo.Content;

/// <summary>What lies about where something new will stand.</summary>
static class BuildingSite
{
    internal static void Define()
    {
        Models.Add("Bricks", shape =>
        {
            shape.Paint(Palette.Wood).Box(default, new(1.2f, 0.12f, 0.9f), 0.02f);
            // Layers start at 0.12, the top of the pallet, and rise by 0.2 with bricks 0.19 high,
            // which leaves a thin joint. The last layer has two bricks in a row instead of three,
            // so the stack looks begun.
            for (int layer = 0; layer < 3; layer++)
            {
                float height = 0.12f + (0.2f * layer);
                shape.Paint(Palette.Brick.Shade(0.94f + (0.06f * layer)))
                    .Row(layer == 2 ? 2 : 3, new(0.37f, 0, 0), row => row
                        .Row(2, new(0, 0, 0.42f), brick => brick.Box(new(0, height, 0), new(0.35f, 0.19f, 0.4f), 0.02f)));
            }
        });
        // The blade starts at 0.5, below the tip of the heap at 0.64, so the spade looks stuck in
        // the sand.
        Models.Add("Sand", shape => shape
            .Paint("#DDB877", "#F3D79E", 0, 0.6f).Lathe(default, 0, (1, 0), (0.62f, 0.3f), (0.25f, 0.58f), (0, 0.64f))
            .Paint(Palette.DarkWood).Capsule(new(0.06f, 0.8f, -0.12f), new(0.25f, 1.5f, -0.35f), 0.035f)
            .Capsule(new(0.14f, 1.52f, -0.39f), new(0.36f, 1.52f, -0.31f), 0.035f)
            .Paint(Palette.Steel).Box(new(0.04f, 0.5f, -0.1f), new(0.3f, 0.36f, 0.06f), 0.02f));
        // The drum's outline climbs the outside to 0.72, crosses the rim and goes back down to 0.5
        // inside, which gives it an open mouth. It is drawn 0.35 lower so that it tilts about its
        // belly, not its foot.
        Models.Add("Mixer", shape => shape
            .Paint(Palette.Iron)
            .Mirrored(side => side.Capsule(new(0.35f, 0, -0.3f), new(0.25f, 0.6f, 0), 0.04f).Capsule(new(0.35f, 0, 0.3f), new(0.25f, 0.6f, 0), 0.04f))
            .Paint(Palette.Orange).At(new(0, 0.75f, 0), drum => drum.Turn(new(35, 0, 0), tilted => tilted
                .Lathe(new(0, -0.35f, 0), 0.03f, (0, 0), (0.25f, 0), (0.42f, 0.3f), (0.26f, 0.72f), (0.2f, 0.72f), (0.2f, 0.5f)))));
        // Row centres the layers, so their lifts are -0.09, 0 and 0.09; the plank's own 0.09
        // brings the lowest to the floor. A fourth layer would sink the stack by 0.045 unless that
        // number grows too.
        Models.Add("Planks", shape => shape.Paint(Palette.LightWood)
            .Row(3, new(0.03f, 0.09f, 0.02f), layer => layer.Row(3, new(0, 0, 0.26f), plank => plank.Box(new(0, 0.09f, 0), new(2.4f, 0.08f, 0.24f), 0.015f))));
        // The stripes are 0.02 higher and deeper than the board, so the red shows on all its
        // faces.
        Models.Add("Barrier", shape => shape
            .Paint(Palette.White)
            .Mirrored(side => side.Box(new(0.7f, 0, 0), new(0.08f, 0.75f, 0.08f), 0.02f).Box(new(0.7f, 0, 0), new(0.1f, 0.05f, 0.5f), 0.02f))
            .Box(new(0, 0.46f, 0), new(1.7f, 0.26f, 0.08f), 0.02f)
            .Paint(Palette.Red).Row(4, new(0.42f, 0, 0), stripe => stripe.Box(new(0, 0.45f, 0), new(0.2f, 0.28f, 0.1f), 0.01f)));
        // Lowered by half its height, so the origin is the middle of the cube and not its foot.
        Models.Add("WallBlock", shape => shape.Paint(Color.White).Box(new(0, -0.5f, 0), Vector3.One, 0.08f), tipsOver: true);
        Models.Add("Digger", Digger);
        // The tape is slightly taller and deeper than the box, or it would vanish in the
        // cardboard. The heart sits on the front face, at half the depth.
        Models.Add("MovingBox", shape => shape
            .Paint("#C99A62", "#E0B47C", 0, 0.7f).Box(default, new(0.8f, 0.7f, 0.7f), 0.02f)
            .Paint("#F1DDB8").Box(new(0, 0.005f, 0), new(0.16f, 0.705f, 0.71f), 0.01f)
            .Paint(Palette.Coral).Upright(new(0.22f, 0.3f, 0.35f), mark => mark.Prism(default, 0.012f, 0.004f, Outline.Heart(0.2f))));
        // The treads follow the lean of the front legs: at height y the legs are at z = 0.42 * (1
        // - y / 1.9), so 0.86 gives 0.23. Their widths shrink likewise, and a new tread needs both
        // worked out.
        Models.Add("Ladder", shape => shape
            .Paint(Palette.Yellow)
            .Mirrored(side => side.Capsule(new(0.34f, 0, 0.42f), new(0.2f, 1.9f, 0), 0.04f).Capsule(new(0.34f, 0, -0.42f), new(0.2f, 1.9f, 0), 0.035f))
            .Paint(Palette.Steel).Box(new(0, 0.42f, 0.33f), new(0.6f, 0.05f, 0.12f), 0.01f).Box(new(0, 0.86f, 0.23f), new(0.54f, 0.05f, 0.12f), 0.01f)
            .Box(new(0, 1.3f, 0.13f), new(0.48f, 0.05f, 0.12f), 0.01f)
            .Paint(Palette.Orange).Box(new(0, 1.86f, 0), new(0.5f, 0.08f, 0.26f), 0.03f));
        // The paint is a nearly flat disc 0.002 above the pot, with a radius of 0.15 against 0.17,
        // so a steel rim stays in view.
        Models.Add("PaintPots", shape => shape
            .Paint(Palette.White).Sheet(new(0, 0.004f, 0), 1.2f, 0.8f)
            .Paint(Palette.Steel).Cylinder(new(-0.25f, 0, 0.08f), 0.17f, 0.3f, 0.01f).Cylinder(new(0.2f, 0, -0.1f), 0.17f, 0.3f, 0.01f)
            .Paint(Palette.Coral).Lathe(new(-0.25f, 0.302f, 0.08f), 0, (0.15f, 0), (0, 0.001f))
            .Paint(Palette.Cream).Lathe(new(0.2f, 0.302f, -0.1f), 0, (0.15f, 0), (0, 0.001f))
            .Paint(Palette.Wood).Capsule(new(0.1f, 0.05f, 0.25f), new(0.45f, 0.05f, 0.3f), 0.03f)
            .Paint(Palette.Coral).Box(new(0.05f, 0.01f, 0.24f), new(0.16f, 0.06f, 0.12f), 0.02f));
    }

    /// <summary>
    /// The two parts of the arm meet at (0.3, 2.1, 1.3), and the second ends in the bucket at z =
    /// 2.1. A change to one joint has to be made in both neighbours.
    /// </summary>
    static void Digger(Shape shape) => shape
        .Paint(Palette.Iron).Mirrored(side => side.Box(new(0.62f, 0, 0), new(0.4f, 0.5f, 2), 0.2f))
        .Paint(Palette.Yellow).Box(new(0, 0.45f, -0.15f), new(1.5f, 0.5f, 1.7f), 0.12f).Box(new(0.25f, 0.9f, -0.65f), new(0.95f, 0.4f, 0.65f), 0.1f)
        .Paint(Palette.DarkGlass, "#9AD0EF", 0.9f, 1.7f).Box(new(-0.35f, 0.9f, 0.1f), new(0.7f, 0.9f, 0.8f), 0.08f)
        .Paint(Palette.Yellow).Box(new(-0.35f, 1.76f, 0.1f), new(0.8f, 0.12f, 0.9f), 0.04f)
        .Capsule(new(0.3f, 0.9f, 0.5f), new(0.3f, 2.1f, 1.3f), 0.13f).Capsule(new(0.3f, 2.1f, 1.3f), new(0.3f, 1, 2.1f), 0.1f)
        .Paint(Palette.DarkSteel).Box(new(0.3f, 0.6f, 2.1f), new(0.6f, 0.42f, 0.46f), 0.1f);
}
