using static Brisolo.Content.Cabinets;

namespace Brisolo.Content;

/// <summary>
/// The machines that make burgers, one for each grade. Their moving parts hang on the bones of <see cref="GrillLook"/>.
/// </summary>
static class Grills
{
    static readonly Color Hot = "#3A3F4C";

    internal static LookBook Looks { get; } = new("Grill", [(shape, _) => Plain(shape)], [(shape, _) => Busy(shape)], [(shape, _) => Royal(shape)]);

    static void Plain(Shape shape)
    {
        shape.Cabinet(Palette.White, trim: Palette.Coral, board: Palette.Wood, width: 2.1f);
        Oven(shape, Palette.Coral);
        Sauces(shape);
        Turner(shape, Palette.DarkWood);
    }

    static void Busy(Shape shape)
    {
        shape.Cabinet("#FFD9C7", trim: Palette.Red, board: Palette.Steel, width: 2.2f);
        Oven(shape, Palette.Red);
        Turner(shape, Palette.Red);
        Hood(shape, Palette.Steel, Palette.Coral);
        Fan(shape, Palette.DarkSteel);
    }

    static void Royal(Shape shape)
    {
        shape.Cabinet(Palette.Royal, trim: Palette.Gold, board: Palette.Gold, width: 2.3f);
        Oven(shape, Palette.Gold);
        Turner(shape, Palette.Gold);
        Hood(shape, Palette.White, Palette.Gold);
        Fan(shape, Palette.Gold);
        shape.Paint(Palette.Gold).At(new(-0.4f, 2.2f, -0.42f), crown => crown.Around(5, point => point.Cone(new(0, 0, 0.16f), 0.06f, 0.01f, 0.2f, 0)))
            .Cylinder(new(-0.4f, 2.13f, -0.42f), 0.2f, 0.1f, 0.02f);
    }

    static void Oven(Shape shape, Color knobs)
    {
        shape.Paint(knobs).Row(3, new(0.24f, 0, 0), knob => knob.At(new(-0.35f, 0.68f, 0.6f), Knob))
            .Paint(Hot).Box(new(-0.35f, 0.2f, 0.585f), new(0.8f, 0.36f, 0.05f), 0.03f)
            .Paint(Palette.Orange).Box(new(-0.35f, 0.27f, 0.59f), new(0.6f, 0.2f, 0.05f), 0.03f)
            .Paint(Palette.Steel).Box(new(-0.35f, 0.56f, 0.62f), new(0.7f, 0.045f, 0.07f), 0.02f)
            .Paint(Hot).Box(new(-0.4f, Top - 0.02f, 0), new(1.1f, 0.05f, 1), 0.02f)
            .Paint(Palette.Steel).Box(new(-0.4f, Top - 0.02f, -0.56f), new(1.1f, 0.2f, 0.06f), 0.02f);
        Patties(shape);
    }

    static void Knob(Shape shape) => shape.Turn(new(90, 0, 0), front => front.Cylinder(new(0, 0, 0), 0.055f, 0.07f, 0.015f));

    // Two rows that hop in turns.
    static void Patties(Shape shape)
    {
        shape.Paint(Palette.Patty);
        for (int row = 0; row < 2; row++)
        {
            float x = -0.65f + (0.5f * row);
            shape.Bone(GrillLook.FirstRow + row).At(new(x, Top + 0.03f, -0.02f), line => line
                .Row(3, new(0, 0, 0.31f), patty => patty.Cylinder(default, 0.135f, 0.055f, 0.015f)));
        }

        shape.Bone(0);
    }

    static void Turner(Shape shape, Color handle) => shape.Bone(GrillLook.Turner)
        .Paint(Palette.Steel).Box(new(-0.4f, Top + 0.1f, 0.28f), new(0.2f, 0.02f, 0.22f), 0)
        .Capsule(new(-0.4f, Top + 0.12f, 0.36f), new(-0.4f, Top + 0.25f, 0.6f), 0.018f)
        .Paint(handle).Capsule(new(-0.4f, Top + 0.25f, 0.6f), new(-0.4f, Top + 0.34f, 0.78f), 0.035f)
        .Bone(0);

    static void Sauces(Shape shape)
    {
        const float X = -0.97f;
        foreach ((float z, Color color) in new[] { (-0.45f, Palette.Red), (-0.28f, Palette.Yellow) })
        {
            shape.Paint(color).Cylinder(new(X, Top, z), 0.06f, 0.2f, 0.02f)
                .Paint(Palette.White).Cone(new(X, Top + 0.2f, z), 0.035f, 0.01f, 0.09f, 0);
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
