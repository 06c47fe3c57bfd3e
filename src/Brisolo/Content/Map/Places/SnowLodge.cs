/*
 * Draws a snowed-in lodge as a Miniature, with Store for the building and Mountains for its
 * surroundings. Mountains hands Peak and Fir to Each, which turns and shrinks the copies by their
 * index, and sets Snowman down once with At. Snow stands before Toy because static initialisers
 * run in textual order.
 */
namespace Brisolo.Content;

/// <summary>The log lodge under its load of snow, below the peaks.</summary>
static class SnowLodge
{
    static readonly Color Snow = "#F4F8FF";

    internal static Miniature Toy { get; } = new("#E6EFFB", "#B9CBE3", Store, Mountains);

    /// <summary>
    /// Walls puts the front at z = 1, so a house 3.6 deep has its middle at -0.8, where the red
    /// gable is centred too. The snow gable is narrower and its front lies 0.25 further back, which
    /// leaves a red edge in view.
    /// </summary>
    static void Store(Shape shape) => shape
        .Walls(Palette.DarkWood, Palette.Red, new(4.8f, 1.8f, 3.6f), panes: ToyParts.Lamplight)
        .Paint(Palette.Wood).Mirrored(side => side.Row(5, new(0, 0.34f, 0), log => log.Capsule(new(2.4f, 0.95f, 0.8f), new(2.4f, 0.95f, 1.2f), 0.17f)))
        .Gable(new(0, 1.75f, -0.8f), new(5, 2.3f, 3.6f), Palette.Red, Palette.Wood)
        .Gable(new(0, 2.12f, -0.95f), new(4.5f, 2.1f, 3.4f), Snow, Palette.Wood)
        .Paint(ToyParts.Lamplight).Upright(new(0, 2.7f, 1), window => window.Cylinder(default, 0.45f, 0.06f))
        .Paint(Palette.DarkWood).Box(new(0, 1.7f, 1.2f), new(3, 0.35f, 0.5f))
        .Paint(Palette.DarkSteel).Box(new(1.4f, 2.6f, -1.2f), new(0.7f, 1.8f, 0.7f), 0.08f)
        .Paint(Snow).Ball(new(1.4f, 4.75f, -1.2f), 0.3f).Ball(new(1.65f, 5.25f, -1.3f), 0.4f);

    static void Mountains(Shape shape) => shape
        .Each(Peak, (2.6f, -4.2f), (-1.2f, -4.8f), (-4.2f, -3))
        .Each(Fir, (5.4f, -1), (-5.8f, 0.2f), (4, 0.8f), (-4, 1), (6.2f, 1.8f), (-5.4f, 3))
        .Pond(new(3.6f, 0, 3.8f), 3.6f, 2.4f, Snow, "#A5DDF7")
        .At(new(-2.8f, 0, 3.6f), Snowman);

    /// <summary>
    /// The snow cone starts at 3.1, inside rock that ends at 3.2, and is wider there, 1.22 against
    /// 1.1, so it hides the joint.
    /// </summary>
    static void Peak(Shape shape) => shape
        .Paint("#8496BC", "#A9B9D9", 0, 3).Cone(default, 2.6f, 1.1f, 3.2f, 0.1f)
        .Paint(Snow).Cone(new(0, 3.1f, 0), 1.22f, 0.15f, 2.1f, 0.12f).Around(6, drift => drift.Ball(new(0, 3.05f, 0.95f), new Vector3(0.95f, 1.1f, 0.6f)));

    static void Fir(Shape shape)
    {
        // The snow caps rise by 0.7 and lose 0.14 in radius: 0.68 at 0.85, 0.54 at 1.55 and 0.4 at
        // 2.25.
        shape.Prop("Tree2", default).Paint(Snow);
        for (int layer = 0; layer < 3; layer++)
            shape.Cone(new(0, 0.85f + (0.7f * layer), 0), 0.68f - (0.14f * layer), 0.08f, 0.78f, 0);
    }

    static void Snowman(Shape shape) => shape
        .Paint(Snow).Ball(new(0, 0.45f, 0), 0.6f).Ball(new(0, 1.25f, 0), 0.42f)
        .Paint(Palette.Red).Ring(new(0, 0.95f, 0), 0.34f, 0.1f).Cone(new(0, 1.55f, 0), 0.32f, 0.2f, 0.4f)
        .Paint(Palette.Orange).Capsule(new(0, 1.25f, 0.35f), new(0, 1.22f, 0.75f), 0.08f, 0.03f)
        .Paint(Palette.Navy).Mirrored(eye => eye.Ball(new(0.15f, 1.4f, 0.35f), 0.06f));
}
