namespace Brisolo.Content;

/// <summary>The front door: a frame one looks over, two leaves that swing, and the ribbon of the opening day.</summary>
static class Doors
{
    internal const float Width = 2.8f;

    internal static void Define()
    {
        Models.Add("DoorFrame", shape => Frame(shape, Palette.Coral));
        ThemedModels.Add("Door", (shape, theme) => Leaves(shape, theme.Main));
        Models.Add("Ribbon", shape => shape
            .Paint(Palette.Red).Box(new(0, 0.6f, 0), new(Width, 0.16f, 0.03f), 0)
            .At(new(0, 0.68f, 0.03f), bow => bow.Ball(default, 0.1f).Mirrored(Loop)));
        Models.Add("Boards", shape => shape.Paint(Palette.Wood)
            .At(new(0, 0.35f, 0), plank => plank.Turn(new(0, 0, 6), tilted => tilted.Box(default, new(Width, 0.2f, 0.07f), 0.02f)))
            .At(new(0, 0.75f, 0), plank => plank.Turn(new(0, 0, -4), tilted => tilted.Box(default, new(Width, 0.2f, 0.07f), 0.02f))));
    }

    internal static void Frame(Shape shape, Color color) => shape.Mirrored(side => side
        .Paint(color).Box(new((Width / 2) + 0.16f, 0, 0), new(0.32f, 1.3f, 0.44f), 0.05f)
        .Paint(Palette.White).Box(new((Width / 2) + 0.16f, 1.28f, 0), new(0.42f, 0.1f, 0.54f), 0.03f)
        .Paint("#FFF2B8").Ball(new((Width / 2) + 0.16f, 1.54f, 0), 0.17f));

    static void Leaves(Shape shape, Color color) => shape
        .Bone(DoorLook.LeftLeaf).At(new(-Width / 2, 0, 0), left => Leaf(left, color))
        .Bone(DoorLook.RightLeaf).At(new(Width / 2, 0, 0), right => right.Scale(new(-1, 1, 1), mirrored => Leaf(mirrored, color)));

    /// <summary>Half of a bow, with the end that hangs from it.</summary>
    static void Loop(Shape shape) => shape
        .Ball(new(0.17f, 0.03f, 0), new Vector3(0.32f, 0.22f, 0.12f))
        .At(new(0.08f, -0.02f, 0), end => end.Turn(new(0, 0, 24), hanging => hanging.Box(new(0, -0.36f, 0), new(0.12f, 0.36f, 0.03f), 0)));

    /// <summary>Hangs at its left edge, which stands here, and closes half of the doorway along x.</summary>
    static void Leaf(Shape shape, Color color) => shape
        .Paint(Palette.White).Box(new(Width / 4, 0.12f, 0), new((Width / 2) - 0.04f, 0.92f, 0.08f), 0.03f)
        .Paint(color).Row(3, new(0.4f, 0, 0), slat => slat.Box(new(Width / 4, 0.24f, 0), new(0.28f, 0.68f, 0.1f), 0.03f))
        .Paint(Palette.Gold).Bead(new((Width / 2) - 0.14f, 0.95f, 0.08f), new(0.09f, 0.09f, 0.09f));
}
