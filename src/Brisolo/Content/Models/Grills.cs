namespace Brisolo.Content;

/// <summary>
/// The machines that make burgers, one for each grade. Their moving parts hang on the bones of <see cref="GrillLook"/>;
/// finished burgers pile up on the board at the right.
/// </summary>
static class Grills
{
    const float Top = 0.9f;

    static readonly Color Patty = "#7A4424";
    static readonly Color Hot = "#3A3F4C";

    internal static void Define()
    {
        Models.Add("Grill1", Plain);
        Models.Add("Grill2", Busy);
        Models.Add("Grill3", Royal);
    }

    static void Plain(Shape shape)
    {
        Cabinet(shape, body: Palette.White, trim: Palette.Coral, width: 2.1f);
        Plate(shape, width: 1.1f);
        Board(shape, Palette.Wood);
        Sauces(shape, -0.85f);
        Patties(shape, count: 3);
        Turner(shape, Palette.DarkWood);
    }

    static void Busy(Shape shape)
    {
        Cabinet(shape, body: "#FFD9C7", trim: Palette.Red, width: 2.2f);
        Plate(shape, width: 1.1f);
        Board(shape, Palette.Steel);
        Patties(shape, count: 3);
        Turner(shape, Palette.Red);
        Hood(shape, Palette.Steel, Palette.Coral);
        Fan(shape, Palette.DarkSteel);
    }

    static void Royal(Shape shape)
    {
        Cabinet(shape, body: "#4B5A86", trim: Palette.Gold, width: 2.3f);
        Plate(shape, width: 1.1f);
        Board(shape, Palette.Gold);
        Patties(shape, count: 3);
        Turner(shape, Palette.Gold);
        Hood(shape, Palette.White, Palette.Gold);
        Fan(shape, Palette.Gold);
        shape.Paint(Palette.Gold).At(new(-0.4f, 2.2f, -0.42f), crown => crown.Around(5, point => point.Cone(new(0, 0, 0.16f), 0.06f, 0.01f, 0.2f, 0)))
            .Cylinder(new(-0.4f, 2.13f, -0.42f), 0.2f, 0.1f, 0.02f);
    }

    static void Cabinet(Shape shape, Color body, Color trim, float width)
    {
        shape.Paint(Palette.Iron).Box(default, new(width - 0.1f, 0.12f, 1.1f), 0.02f)
            .Paint(body.Shade(0.93f), body, 0.1f, 0.8f).Box(new(0, 0.08f, 0), new(width, Top - 0.14f, 1.2f), 0.06f)
            .Paint(Palette.Steel).Box(new(0, Top - 0.08f, 0), new(width + 0.06f, 0.08f, 1.28f), 0.03f)
            .Paint(trim).Row(3, new(0.24f, 0, 0), knob => knob.At(new(-0.35f, 0.68f, 0.6f), Knob))
            .Paint(Hot).Box(new(-0.35f, 0.2f, 0.585f), new(0.8f, 0.36f, 0.05f), 0.03f)
            .Paint(Palette.Orange).Box(new(-0.35f, 0.27f, 0.59f), new(0.6f, 0.2f, 0.05f), 0.03f)
            .Paint(Palette.Steel).Box(new(-0.35f, 0.56f, 0.62f), new(0.7f, 0.045f, 0.07f), 0.02f)
            .Paint(trim).Box(new(0.62f, 0.2f, 0.585f), new(0.62f, 0.5f, 0.05f), 0.03f)
            .Paint(Palette.White).Box(new(0.62f, 0.6f, 0.615f), new(0.3f, 0.04f, 0.05f), 0.015f);
    }

    static void Knob(Shape shape) => shape.Turn(new(90, 0, 0), front => front.Cylinder(new(0, 0, 0), 0.055f, 0.07f, 0.015f));

    static void Plate(Shape shape, float width) => shape
        .Paint(Hot).Box(new(-0.4f, Top - 0.02f, 0), new(width, 0.05f, 1), 0.02f)
        .Paint(Palette.Steel).Box(new(-0.4f, Top - 0.02f, -0.56f), new(width, 0.2f, 0.06f), 0.02f);

    static void Board(Shape shape, Color color) => shape
        .Paint(color).Box(new(0.62f, Top - 0.02f, 0.05f), new(0.74f, 0.06f, 0.96f), 0.025f);

    // Two rows that hop in turns.
    static void Patties(Shape shape, int count)
    {
        shape.Paint(Patty);
        for (int row = 0; row < 2; row++)
        {
            float x = -0.65f + (0.5f * row);
            shape.Bone(GrillLook.FirstRow + row).At(new(x, Top + 0.03f, -0.02f), line => line
                .Row(count, new(0, 0, 0.31f), patty => patty.Cylinder(default, 0.135f, 0.055f, 0.015f)));
        }

        shape.Bone(0);
    }

    static void Turner(Shape shape, Color handle) => shape.Bone(GrillLook.Turner)
        .Paint(Palette.Steel).Box(new(-0.4f, Top + 0.1f, 0.28f), new(0.2f, 0.02f, 0.22f), 0)
        .Capsule(new(-0.4f, Top + 0.12f, 0.36f), new(-0.4f, Top + 0.25f, 0.6f), 0.018f)
        .Paint(handle).Capsule(new(-0.4f, Top + 0.25f, 0.6f), new(-0.4f, Top + 0.34f, 0.78f), 0.035f)
        .Bone(0);

    static void Sauces(Shape shape, float x)
    {
        foreach ((float z, Color color) in new[] { (-0.45f, Palette.Red), (-0.28f, Palette.Yellow) })
        {
            shape.Paint(color).Cylinder(new(x - 0.12f, Top, z), 0.06f, 0.2f, 0.02f)
                .Paint(Palette.White).Cone(new(x - 0.12f, Top + 0.2f, z), 0.035f, 0.01f, 0.09f, 0);
        }
    }

    static void Hood(Shape shape, Color color, Color band) => shape
        .Paint(color).Box(new(-0.4f, Top, -0.58f), new(0.5f, 0.95f, 0.08f), 0.02f)
        .Paint(color.Shade(0.9f), color, 1.7f, 2.1f).Lathe(new(-0.4f, 1.75f, -0.42f), 0.02f, (0.5f, 0), (0.5f, 0.08f), (0.2f, 0.26f), (0.17f, 0.4f), (0, 0.4f))
        .Paint(band).Lathe(new(-0.4f, 1.75f, -0.42f), 0, (0.515f, 0.015f), (0.515f, 0.065f));

    static void Fan(Shape shape, Color color) => shape.Bone(GrillLook.Fan)
        .Paint(color).At(GrillLook.Hub, hub => hub.Around(4, blade => blade.Box(new(0.12f, 0, 0), new(0.2f, 0.02f, 0.09f), 0)))
        .Bone(0).Paint(Palette.Steel).Cylinder(GrillLook.Hub with { Y = Top }, 0.04f, 0.17f, 0);
}
