using static Brisolo.Content.Tables;

namespace Brisolo.Content;

/// <summary>The chair that goes with each look of a table. Whoever sits on it looks forward.</summary>
static class Chairs
{
    internal static LookBook Looks { get; } = new(
        "Chair",
        [(shape, _) => Plain(shape, Palette.Teal)],
        [(shape, theme) => Cushioned(shape, Palette.LightWood, theme.Main)],
        [(shape, _) => Armchair(shape)]);

    static void Plain(Shape shape, Color color) => shape
        .Paint(color.Shade(0.85f)).Row(2, new(0.34f, 0, 0), side => side.Row(2, new(0, 0, 0.34f), leg => leg.Box(default, new(0.06f, SeatHeight, 0.06f), 0.015f)))
        .Paint(color).Box(new(0, SeatHeight - 0.06f, 0), new(0.48f, 0.08f, 0.46f), 0.035f)
        .Box(new(0, SeatHeight, -0.2f), new(0.46f, 0.46f, 0.07f), 0.035f);

    static void Cushioned(Shape shape, Color wood, Color cushion)
    {
        shape.Paint(wood.Shade(0.85f))
            .Row(2, new(0.36f, 0, 0), side => side.Row(2, new(0, 0, 0.34f), leg => leg.Box(default, new(0.06f, SeatHeight, 0.06f), 0.015f)));
        shape.Paint(wood).Box(new(0, SeatHeight - 0.1f, 0), new(0.5f, 0.06f, 0.48f), 0.02f)
            .Mirrored(side => side.Box(new(0.21f, SeatHeight - 0.08f, -0.21f), new(0.06f, 0.6f, 0.06f), 0.02f))
            .Box(new(0, SeatHeight + 0.36f, -0.21f), new(0.5f, 0.16f, 0.07f), 0.03f)
            .Box(new(0, SeatHeight + 0.14f, -0.21f), new(0.42f, 0.08f, 0.05f), 0.02f)
            .Paint(cushion).Box(new(0, SeatHeight - 0.05f, 0.01f), new(0.46f, 0.1f, 0.42f), 0.045f);
    }

    static void Armchair(Shape shape)
    {
        shape.Paint(Palette.Gold).Row(2, new(0.42f, 0, 0), side => side.Row(2, new(0, 0, 0.38f), leg => leg.Cone(default, 0.03f, 0.045f, 0.16f, 0)));
        shape.Paint("#8B62D6", "#A583EA", 0.1f, 0.8f).Box(new(0, 0.14f, 0), new(0.56f, 0.2f, 0.52f), 0.05f)
            .Box(new(0, 0.2f, -0.22f), new(0.56f, 0.74f, 0.14f), 0.07f)
            .Mirrored(side => side.Box(new(0.27f, 0.2f, -0.02f), new(0.1f, 0.42f, 0.46f), 0.045f))
            .Paint("#C7AFF7").Box(new(0, 0.32f, 0.03f), new(0.44f, 0.13f, 0.42f), 0.055f);
    }
}
