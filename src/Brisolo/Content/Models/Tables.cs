namespace Brisolo.Content;

/// <summary>Tables and their chairs, one pair for each grade. Whoever sits on a chair looks forward.</summary>
static class Tables
{
    internal const float Height = 0.75f;
    internal const float SeatHeight = 0.45f;
    internal const int Seats = 4;
    internal const float SeatDistance = 0.95f;      // from the middle of the table to the middle of a seat

    internal static LookBook Looks { get; } = new(
        "Table",
        [(shape, _) => Round(shape, top: Palette.White, rim: Palette.Wood, foot: Palette.DarkSteel)],
        [(shape, _) => Cloth(shape)],
        [(shape, _) => Marble(shape)]);

    internal static LookBook WithChairs { get; } = Looks.Alike("TableSet", static (shape, theme, grade, look) =>
    {
        Looks.Draw(shape, theme, grade, look);
        shape.Around(Seats, side => side.At(new(0, 0, -SeatDistance), seat => Chairs.Looks.Draw(seat, theme, grade, look)));
    });

    internal static void Define()
    {
        Looks.Define();
        WithChairs.Define();
        Models.Add("BarTable", shape => shape
            .Paint(Palette.Iron).Cylinder(default, 0.26f, 0.05f).Cylinder(default, 0.05f, 1, 0)
            .Paint(Palette.Wood).Cylinder(new(0, 1, 0), 0.4f, 0.07f));
        Models.Add("BarStool", shape => shape
            .Paint(Palette.Iron).Cylinder(default, 0.18f, 0.04f, 0.01f).Cylinder(default, 0.035f, 0.66f, 0).Ring(new(0, 0.26f, 0), 0.13f, 0.018f)
            .Paint(Palette.Coral).Cylinder(new(0, 0.64f, 0), 0.2f, 0.1f, 0.04f));
        Models.Add("Napkins", shape => shape.Paint(Palette.Iron).Box(default, new(0.16f, 0.1f, 0.12f), 0.02f)
            .Paint(Palette.White).Box(new(0, 0.06f, 0), new(0.12f, 0.09f, 0.06f), 0.01f));
    }

    static void Round(Shape shape, Color top, Color rim, Color foot) => shape
        .Paint(foot).Cone(default, 0.32f, 0.3f, 0.05f).Cone(new(0, 0.05f, 0), 0.07f, 0.055f, Height - 0.1f, 0)
        .Paint(rim).Cylinder(new(0, Height - 0.07f, 0), 0.65f, 0.055f)
        .Paint(top).Cylinder(new(0, Height - 0.03f, 0), 0.62f, 0.03f, 0.015f);

    static void Cloth(Shape shape) => shape
        .Paint(Palette.DarkWood).Cone(default, 0.34f, 0.28f, 0.06f).Cylinder(new(0, 0.05f, 0), 0.09f, 0.6f, 0)
        .Paint(Palette.Coral.Shade(0.88f), Palette.Coral, 0.42f, 0.7f)
        .Lathe(default, 0.02f, (0.7f, 0.44f), (0.66f, Height - 0.05f), (0.62f, Height - 0.005f), (0, Height - 0.005f))
        .Paint(Palette.White).At(new(0, Height - 0.012f, 0), 45, cloth => cloth.Box(default, new(0.84f, 0.012f, 0.84f), 0.005f));

    static void Marble(Shape shape) => shape
        .Paint(Palette.Gold).Lathe(default, 0.02f, (0.36f, 0), (0.34f, 0.06f), (0.1f, 0.14f), (0.08f, 0.4f), (0.26f, Height - 0.08f))
        .Cylinder(new(0, Height - 0.09f, 0), 0.68f, 0.06f, 0.02f)
        .Paint("#F7F5FB").Cylinder(new(0, Height - 0.045f, 0), 0.65f, 0.045f, 0.02f)
        .Paint("#DAD5E6").Around(3, vein => vein.At(new(0.2f, Height + 0.001f, 0.16f), 28, line => line.Sheet(default, 0.42f, 0.018f)));
}
