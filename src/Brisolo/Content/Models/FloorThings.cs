/*
 * Registers small models for the ground and for tables: parts of build pads, a mat, a podium, a
 * lock and three kinds of rubbish. Define first lets PadLooks register its own, then adds these by
 * name. The three kinds of rubbish come from one method and differ just in the colour of the
 * paper.
 */
namespace Brisolo.Content;

/// <summary>What lies or hovers where the player goes: build pads, arrows, mats, rubbish.</summary>
static class FloorThings
{
    const float Fine = 1.2f;
    static readonly Vector3 LaidDown = new(-90, 0, 0);

    internal static void Define()
    {
        PadLooks.Define();

        // These two stretch along their own x and y: they are drawn standing and laid down where they are used.
        Models.Add("PadGauge", shape => shape.Paint("#6FD48A").Turn(LaidDown, gauge => gauge.Sheet(new(0, 0, 0.5f), 1, 1)));
        // Unlike the gauge, this one is centred on its origin and grows to all sides. It measures
        // 1 by 1, so its scale is its size; the round corners stretch along with it.
        Models.Add("PadGlow", shape => shape
            .Paint("#8ED6F7").Turn(LaidDown, glow => glow.Face([.. Outline.Rounded(1, 1, 0.12f).Select(corner => new Vector3(corner.X, 0, corner.Z))])));
        Models.Add("Mat", Mat);
        // The top is at 0 and the rest lies below, so what stands on the podium can be placed at
        // its origin. The lamps sit halfway up the gold step, on its edge.
        Models.Add("Podium", shape => shape
            .Paint(Palette.Cream).Cylinder(new(0, -0.12f, 0), 0.72f, 0.12f)
            .Paint(Palette.Gold).Cylinder(new(0, -0.3f, 0), 0.9f, 0.18f)
            .Glow(Palette.White).Around(18, lamp => lamp.Ball(new(0, -0.21f, 0.9f), 0.035f)), detail: 2);
        Models.Add("Garbage1", shape => Garbage(shape, Palette.Coral), Fine);
        Models.Add("Garbage2", shape => Garbage(shape, Palette.Teal), Fine);
        Models.Add("Garbage3", shape => Garbage(shape, Palette.Yellow), Fine);
        // The ends of the shackle start at 0.45, inside the body of 0.5, so that no gap shows.
        Models.Add("LockSign", shape => shape
            .Paint(Palette.Gold).Box(default, new(0.6f, 0.5f, 0.26f), 0.09f)
            .Paint(Palette.Steel).Tube(0.055f, 0.18f, new(-0.18f, 0.45f, 0), new(-0.18f, 0.85f, 0), new(0.18f, 0.85f, 0), new(0.18f, 0.45f, 0))
            .Paint(Palette.Iron).Box(new(0, 0.16f, 0.11f), new(0.09f, 0.18f, 0.05f), 0.03f));
    }

    /// <summary>
    /// Each layer starts below the top of the one under it and ends above it: 0.025, 0.03, 0.034.
    /// </summary>
    static void Mat(Shape shape) => shape
        .Paint(Palette.DarkWood).Prism(default, 0.025f, 0.01f, Outline.Rounded(2.4f, 1.2f, 0.1f, 2))
        .Paint(Palette.Clay).Prism(new(0, 0.02f, 0), 0.01f, 0.004f, Outline.Rounded(2.1f, 0.9f, 0.06f, 2))
        .Paint(Palette.Cream).Prism(new(0, 0.026f, 0), 0.008f, 0.003f, Outline.Heart(0.5f));

    /// <summary>What is left in the middle of a table: greasy paper, a crust, a few fries in ketchup, a crumpled napkin.</summary>
    static void Garbage(Shape shape, Color paper)
    {
        // Both sheets are turned by the same 20 degrees, so the white one leaves an even coloured
        // border of 0.05.
        shape.Paint(paper).At(default, 20, sheet => sheet.Prism(default, 0.012f, 0.004f, Outline.Rounded(0.5f, 0.42f, 0.04f, 2)))
            .Paint(Palette.White).At(new(0, 0.004f, 0), 20, sheet => sheet.Prism(default, 0.012f, 0.004f, Outline.Rounded(0.4f, 0.32f, 0.03f, 2)));
        shape.Paint("#D6443A").Ball(new(0.09f, 0.016f, -0.06f), new Vector3(0.16f, 0.02f, 0.11f));
        // Sets the colours for all the fries of the loop below, dark at the bottom and lighter
        // above.
        shape.Paint("#F3B436", "#FFDA6B", 0, 0.06f);
        foreach ((float x, float z, float yaw) in new[] { (0.12f, -0.07f, 25f), (0.06f, -0.03f, 70f), (0.14f, 0.03f, -40f), (-0.02f, -0.13f, 100f) })
            shape.At(new(x, 0.02f, z), yaw, fry => fry.Box(default, new(0.15f, 0.035f, 0.035f), 0.01f));
        shape.Paint("#C98A4B", "#E9B872", 0.02f, 0.1f).Dome(new(-0.1f, 0.014f, 0.04f), 0.095f, 0.09f)
            .Paint("#8C4A2A").Cylinder(new(-0.06f, 0.014f, 0), 0.07f, 0.03f, 0.01f);
        shape.Paint("#F4F1FA").Bead(new(0.06f, 0.06f, 0.12f), new(0.13f, 0.1f, 0.12f)).Bead(new(0.1f, 0.05f, 0.15f), new(0.1f, 0.08f, 0.1f));
    }
}
