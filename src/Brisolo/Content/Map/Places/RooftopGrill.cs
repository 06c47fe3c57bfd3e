/*
 * Draws the grill on its tower and the city round it. City draws the walls and, through Windows,
 * dull panes; Lights runs Windows again in the lamp's colour, as a separate model that can be
 * switched. Both read Towers, so walls, panes and lights stay in step when a tower changes.
 */
namespace Brisolo.Content;

/// <summary>The grill on the roof of its tower, over the lit windows of a city at night.</summary>
static class RooftopGrill
{
    /// <summary>
    /// The height of the walls; the terrace, the grill and the string of bulbs are measured from
    /// it.
    /// </summary>
    const float Roof = 4.2f;

    /// <summary>
    /// The star in Lights stands over the third entry, so another order would move it to another
    /// tower.
    /// </summary>
    static readonly (Vector3 Place, int Floors, Color Wall)[] Towers =
    [
        (new(4.1f, 0, -2), 6, "#4C5F9E"), (new(-4, 0, -1.8f), 7, "#6A58A6"), (new(1.5f, 0, -4.6f), 8, "#3E4F86"),
        (new(-1.4f, 0, -4.8f), 6, "#54709F"), (new(5.3f, 0, 1.2f), 3, "#6A58A6"), (new(-5.2f, 0, 1.5f), 4, "#4C5F9E"),
    ];

    internal static Miniature Toy { get; } = new("#39406B", "#C9475F", Store, City) { Lights = Lights };

    static void Store(Shape shape) => shape
        .Walls("#7C8AC9", Palette.Gold, new(4.4f, Roof, 3.6f), panes: ToyParts.Lamplight)
        .Paint(ToyParts.Lamplight).Panes(new(0, 2, 1), 6, 3).At(new(2.2f, 2, -0.8f), 90, side => side.Panes(default, 5, 3))
        .Paint(Palette.Gold).Box(new(0, Roof, -0.8f), new(5, 0.3f, 4.2f), 0.1f)
        .Paint(Palette.Wood).Box(new(0, Roof + 0.1f, -0.8f), new(4.6f, 0.23f, 3.8f))
        .Terrace(new(-1.25f, Roof + 0.3f, -1.4f), Palette.Red)
        .At(new(0.95f, Roof + 0.3f, -0.4f), grill => grill
            .Paint(Palette.Iron).Around(3, leg => leg.Capsule(new(0, 0, 0.7f), new(0, 0.6f, 0.4f), 0.07f))
            .Paint(Palette.Red).Lathe(new(0, 0.4f, 0), 0.03f, (0.3f, 0), (0.85f, 0.25f), (1.1f, 0.75f), (0, 0.75f))
            .Paint(Palette.Orange).Cylinder(new(0, 1.12f, 0), 0.98f, 0.05f, 0)
            .Paint(Palette.Patty).Row(3, new(0.52f, 0, 0), sausage => sausage.Capsule(new(0, 1.28f, -0.45f), new(0, 1.28f, 0.45f), 0.17f)));

    static void City(Shape shape)
    {
        foreach ((Vector3 place, int floors, Color wall) in Towers)
        {
            // Three floors give 2.75 metres and eight give 6.5. The 0.5 is also where Windows
            // begins its panes.
            float height = 0.5f + (0.75f * floors);
            shape.Paint(wall).Box(place, new(2.3f, height, 2.2f), 0.1f).Paint(wall.Shade(0.8f)).Box(place with { Y = height }, new(1.4f, 0.3f, 1.3f), 0.08f);
        }

        Windows(shape.Paint("#B7B08F"), 0)
            .Prop("Taxi", new(2.9f, 0, 3.8f), 0.7f, 60).Prop("CarVip", new(-3.1f, 0, 4.2f), 0.65f, 110).Props("Lamp", 0.7f, (1.4f, 2.4f), (-2, 2.4f));
    }

    /// <summary>
    /// The lit panes stand 0.03 before the dull ones, so that they cover them without flicker.
    /// </summary>
    static void Lights(Shape shape) => Windows(shape.Paint(ToyParts.Lamplight), 0.03f)
        .Garland(new(2.4f, Roof + 0.6f, 1.35f), new(-2.4f, Roof + 0.6f, 1.35f), 9, static (bulb, _) => bulb.Ball(default, 0.13f))
        .Paint("#FF6FA8").Upright(Towers[2].Place + new Vector3(0, 7.4f, 0), sign => sign.Prism(default, 0.15f, 0.03f, Outline.Star(5, 0.75f, 0.38f)));

    /// <summary>
    /// 1.1 and 1.15 are half a tower's depth and width, so before is the distance from the wall.
    /// The darkEvery values are the same in both passes, which keeps lit and dull panes in one
    /// pattern.
    /// </summary>
    static Shape Windows(Shape shape, float before)
    {
        foreach ((Vector3 place, int floors, _) in Towers)
        {
            shape.At(place, tower => tower.Panes(new(0, 0.5f, 1.1f + before), 3, floors, darkEvery: 4)
                .Turn(new(0, 90, 0), side => side.Panes(new(0, 0.5f, 1.15f + before), 3, floors, darkEvery: 5)));
        }

        return shape;
    }
}
