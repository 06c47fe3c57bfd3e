/*
 * Draws the noodle bar and the night market round it. Lanterns runs twice: for Market with the
 * plain lanterns, and for the Lights delegate with the shining ones, which are a separate model.
 * Both passes hang them from Poles, so a moved pole takes its lanterns along in both.
 */
namespace Brisolo.Content;

/// <summary>The noodle bar with a steaming bowl on top, among the stalls and lanterns of a night market.</summary>
static class NoodleBar
{
    const float PoleHeight = 2.7f;

    static readonly Color Lacquer = "#D63C3C";
    /// <summary>
    /// Listed in order round the toy, as a string hangs between each pole and the one before it.
    /// Last and first are not joined, which leaves the front open for the queue.
    /// </summary>
    static readonly Vector3[] Poles =
    [
        new(2, 0, 5), new(6, 0, 2.6f), new(5.2f, 0, -2.8f), new(0, 0, -5.6f), new(-5.2f, 0, -2.8f), new(-6, 0, 2.6f), new(-2.4f, 0, 5),
    ];

    /// <summary>
    /// Radius 0.27 against the market's 0.22: the shining lanterns enclose the plain ones instead
    /// of sharing their surface.
    /// </summary>
    internal static Miniature Toy { get; } = new("#4A4478", "#8B7BB0", Store, Market)
    {
        Lights = static shape => Lanterns(shape, 0.27f).Paint("#FF6B4A").Mirrored(side => side.Ball(new(2.3f, 1.5f, 1.4f), new Vector3(0.55f, 0.7f, 0.55f))),
    };

    static void Store(Shape shape) => shape
        .Walls(Lacquer, Palette.Navy, new(4.6f, 2, 3.4f), panes: ToyParts.Lamplight)
        .Paint("#2E8C83").Pagoda(new(0, 2, -0.7f), new(5.8f, 0.9f, 4.4f))
        .At(new(0, 2.85f, -0.7f), bowl => bowl
            .Paint(Palette.White).Lathe(default, 0.04f, (0.6f, 0), (0.65f, 0.2f), (1.25f, 0.65f), (1.45f, 1.25f), (0, 1.2f))
            .Paint(Lacquer).Ring(new(0, 1.25f, 0), 1.42f, 0.09f)
            .Paint("#E8A94E").Cylinder(new(0, 1.2f, 0), 1.35f, 0.06f, 0)
            .Paint("#FFE9A3").Ring(new(0.2f, 1.3f, 0), 0.75f, 0.1f).Ring(new(0.2f, 1.36f, 0), 0.5f, 0.1f).Ring(new(0.2f, 1.42f, 0), 0.25f, 0.1f)
            .Paint(Palette.White).Ball(new(-0.75f, 1.3f, 0.5f), new Vector3(0.7f, 0.25f, 0.55f))
            .Paint(Palette.Orange).Ball(new(-0.75f, 1.4f, 0.5f), new Vector3(0.34f, 0.14f, 0.3f))
            .Paint(Palette.DarkWood).Row(2, new(0, 0.05f, 0.3f), stick => stick.Capsule(new(0.2f, 1.4f, -0.3f), new(-1.7f, 2.3f, -0.5f), 0.05f, 0.08f)));

    static void Market(Shape shape)
    {
        // The last Paint is for the poles in the loop below, since a colour holds until the next
        // one.
        shape.At(new(4.2f, 0, 0), stall => Stall(stall, Palette.Yellow)).At(new(-4.2f, 0, 0), stall => Stall(stall, Palette.Pink))
            .At(new(3.2f, 0, 3), -25, stall => Stall(stall, Palette.Teal)).At(new(-3.6f, 0, 3), 20, stall => Stall(stall, Palette.Orange))
            .At(new(3, 0, -3.8f), stall => Stall(stall, Palette.Purple)).At(new(-3, 0, -3.8f), stall => Stall(stall, Palette.Blue))
            .Paint(Lacquer);
        foreach (Vector3 pole in Poles)
            shape.Cylinder(pole, 0.08f, PoleHeight + 0.2f);
        Lanterns(shape, 0.22f);
    }

    static void Stall(Shape shape, Color color) => shape
        .Paint(Palette.Wood).Box(new(0, 0, 0.2f), new(1.7f, 0.7f, 1.1f)).Mirrored(side => side.Cylinder(new(0.78f, 0, -0.3f), 0.05f, 1.7f, 0))
        .Paint(color).Row(3, new(0.5f, 0, 0), dish => dish.Ball(new(0, 0.75f, 0.55f), 0.17f))
        .Awning(new(0, 1.75f, -0.55f), 1.9f, 1.05f, color);

    /// <summary>
    /// Seven poles give six strings. The shape is returned so that the lights can chain their own
    /// paint and balls to it.
    /// </summary>
    static Shape Lanterns(Shape shape, float radius)
    {
        var up = new Vector3(0, PoleHeight, 0);
        for (int i = 1; i < Poles.Length; i++)
            shape.Garland(Poles[i - 1] + up, Poles[i] + up, 5, (lantern, index) => lantern.Paint(index % 2 == 0 ? "#FF6B4A" : "#FFC94D").Ball(default, radius));
        return shape;
    }
}
