using static Brisolo.Content.Cabinets;

namespace Brisolo.Content;

/// <summary>The machines that pour cold drinks, one for each grade. They are as large as the grills.</summary>
static class Fountains
{
    const float TankRadius = 0.22f;

    internal static LookBook Looks { get; } = new(
        "Fountain",
        [(shape, _) => Build(shape, Palette.White, Palette.Teal, Palette.Wood, lid: Palette.White)],
        [(shape, theme) => Build(shape, "#CDEBF7", Palette.Blue, Palette.Steel, lid: theme.Main)],
        [(shape, _) => Build(shape, Palette.Royal, Palette.Gold, Palette.Gold, lid: Palette.Gold)]);

    static void Build(Shape shape, Color body, Color trim, Color board, Color lid)
    {
        shape.Cabinet(body, trim, board, width: 2.1f)
            .Paint(trim).Box(new(-0.4f, 0.2f, 0.585f), new(1.1f, 0.5f, 0.05f), 0.03f).Paint(Palette.White);
        foreach ((float x, float y, float size) in new[] { (-0.72f, 0.38f, 0.18f), (-0.5f, 0.52f, 0.11f), (-0.3f, 0.34f, 0.14f), (-0.08f, 0.5f, 0.16f) })
            shape.Bead(new(x, y, 0.61f), new(size, size, 0.05f));

        shape.Paint(Palette.Iron).Box(new(-0.4f, Top - 0.02f, 0.12f), new(1.1f, 0.045f, 0.5f), 0.02f)
            .Paint(trim).Box(new(-0.4f, Top, -0.36f), new(1.2f, 0.42f, 0.44f), 0.05f);
        Tap(shape, 0, Palette.Red, lid);
        Tap(shape, 1, Palette.Orange, lid);
        Cup(shape);
    }

    /// <summary>A glass tank, the tap below it, and the handle that opens the tap.</summary>
    static void Tap(Shape shape, int number, Color drink, Color lid)
    {
        Vector3 handle = FountainLook.HandleAt(number);
        shape.At(new(handle.X, Top + 0.42f, -0.36f), tank => tank
                .Paint(drink.Shade(0.85f), drink, 1.3f, 1.7f).Cylinder(default, TankRadius, 0.4f, 0.03f)
                .Paint(Palette.Glass).Cylinder(new(0, 0.38f, 0), TankRadius, 0.1f, 0.02f)
                .Paint(lid).Dome(new(0, 0.47f, 0), TankRadius + 0.02f, 0.1f))
            .Paint(Palette.Steel).Box(handle + new Vector3(0, -0.22f, 0.02f), new(0.1f, 0.12f, 0.24f), 0.03f)
            .Bone(FountainLook.FirstHandle + number).Paint(Palette.Iron).Capsule(handle, handle + new Vector3(0, 0.02f, 0.2f), 0.035f)
            .Bone(0);
    }

    static void Cup(Shape shape) => shape.Bone(FountainLook.Cup)
        .Paint(Palette.White).Cone(FountainLook.Middle, 0.1f, 0.135f, 0.28f, 0.01f)
        .Paint(Palette.Red).Cone(FountainLook.Middle + new Vector3(0, 0.06f, 0), 0.11f, 0.13f, 0.15f, 0)
        .Bone(0);
}
