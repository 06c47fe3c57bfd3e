namespace Brisolo.Content;

/// <summary>What lies or hovers where the player goes: build pads, arrows, mats, rubbish.</summary>
static class FloorThings
{
    internal static void Define()
    {
        Models.Add("Pad", shape => shape
            .Paint(Palette.White).Prism(default, 0.03f, 0.012f, Outline.Rounded(2.1f, 2.1f, 0.22f))
            .Paint("#A5DCF7").Prism(new(0, 0.024f, 0), 0.012f, 0.005f, Outline.Rounded(1.9f, 1.9f, 0.16f)));
        // Stands upright, so that its height tells how much is paid; the pad lays it down.
        Models.Add("PadGauge", shape => shape.Paint("#6FD48A").Turn(new(-90, 0, 0), upright => upright.Sheet(new(0, 0, 0.5f), 1, 1)));
        Models.Add("Arrow", Arrow, 1.2f);
        Models.Add("Mat", Mat);
        Models.Add("Garbage1", shape => Garbage(shape, Palette.Red, Palette.Yellow));
        Models.Add("Garbage2", shape => Garbage(shape, Palette.Teal, Palette.White));
        Models.Add("Garbage3", shape => Garbage(shape, Palette.Orange, Palette.Leaf));
        Models.Add("LockSign", shape => shape
            .Paint(Palette.Gold).Box(default, new(0.6f, 0.5f, 0.26f), 0.09f)
            .Paint(Palette.Steel).Tube(0.055f, 0.18f, new(-0.18f, 0.45f, 0), new(-0.18f, 0.85f, 0), new(0.18f, 0.85f, 0), new(0.18f, 0.45f, 0))
            .Paint(Palette.Iron).Box(new(0, 0.16f, 0.11f), new(0.09f, 0.18f, 0.05f), 0.03f));
    }

    /// <summary>Hangs point down over the next thing to do. It is white, to be dyed, and lighter at the top.</summary>
    static void Arrow(Shape shape) => shape.Paint("#E8E8E8", Palette.White, 0, 1.1f)
        .Lathe(default, 0.05f, (0, 0), (0.36f, 0.5f), (0.17f, 0.5f), (0.17f, 1.05f), (0, 1.05f));

    static void Mat(Shape shape) => shape
        .Paint(Palette.DarkWood).Prism(default, 0.025f, 0.01f, Outline.Rounded(2.4f, 1.2f, 0.1f, 2))
        .Paint(Palette.Clay).Prism(new(0, 0.02f, 0), 0.01f, 0.004f, Outline.Rounded(2.1f, 0.9f, 0.06f, 2))
        .Paint(Palette.Cream).Prism(new(0, 0.026f, 0), 0.008f, 0.003f, Outline.Heart(0.5f));

    static void Garbage(Shape shape, Color cup, Color paper) => shape
        .Paint(cup).At(new(0.05f, 0.09f, -0.12f), 35, fallen => fallen.Turn(new(90, 0, 0), lying => lying.Cone(new(0, -0.15f, 0), 0.08f, 0.11f, 0.28f, 0.01f)))
        .Paint(paper).Bead(new(-0.17f, 0.07f, 0.08f), new(0.24f, 0.17f, 0.22f))
        .Paint(Palette.White).At(new(0.14f, 0, 0.14f), 20, napkin => napkin.Box(default, new(0.26f, 0.02f, 0.2f), 0))
        .Paint("#C98A4B").Bead(new(0.12f, 0.04f, 0.15f), new(0.12f, 0.07f, 0.1f));
}
