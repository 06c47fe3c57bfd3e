/*
 * Draws the café with its cup, and the street around it. Toy hands Store and Boulevard to
 * Miniatures as delegates, which registers them as models. AutumnTree and TownHouse draw about
 * their own origin, and Boulevard moves them to their places with At and Each.
 */
namespace Brisolo.Content;

/// <summary>The café with a cup on its mansard roof, among town houses and street trees.</summary>
static class BoulevardCafe
{
    internal static Miniature Toy { get; } = new("#DDD3C8", "#C9705A", Store, Boulevard);

    /// <summary>
    /// Each part rests on the one below: the roof box ends at 2.9 + 0.6 = 3.5, where the cup
    /// stands, and the foam heart lies at 1.37, on the coffee's top at 1.3 + 0.07.
    /// </summary>
    static void Store(Shape shape) => shape
        .Walls("#FFE9CF", Cafe.Wine, new(4.6f, 3, 3.4f))
        .Awning(new(0, 2, 1), 4.5f, 0.75f, Cafe.Wine)
        .Paint(Palette.DarkGlass).Panes(new(0, 2.25f, 1), 6, 1)
        .Paint(Palette.Royal).Box(new(0, 2.9f, -0.7f), new(4.9f, 0.6f, 3.7f), 0.28f)
        .At(new(0, 3.5f, -0.7f), cup => cup
            .Paint(Palette.White).Cone(default, 0.9f, 1.45f, 0.18f).Lathe(new(0, 0.15f, 0), 0.04f, (0.55f, 0), (0.95f, 0.4f), (1.05f, 1.2f), (0, 1.2f))
            .Upright(new(1.1f, 0.85f, 0), handle => handle.Ring(default, 0.36f, 0.11f))
            .Paint("#8A5638").Cylinder(new(0, 1.3f, 0), 0.9f, 0.07f, 0)
            .Paint(Palette.Cream).At(new(0, 1.37f, 0), 180, foam => foam.Prism(default, 0.02f, 0, Outline.Heart(0.9f))));

    static void Boulevard(Shape shape) => shape
        .At(new(4, 0, -2), house => TownHouse(house, "#F7C6CF", 4))
        .At(new(-3.9f, 0, -1.8f), house => TownHouse(house, "#C7DDF2", 3))
        .At(new(1.3f, 0, -4.6f), house => TownHouse(house, "#FBE3A2", 5))
        .At(new(-1.5f, 0, -4.6f), house => TownHouse(house, "#D9CBEE", 4))
        .Paint(Palette.Grass).Mirrored(side => side.Patch(new(5.6f, 0, 2.4f), 1.7f, 4, 0.8f))
        .Each(tree => AutumnTree(tree, 0), (5.7f, 1.3f), (-5.5f, 3.5f)).Each(tree => AutumnTree(tree, 1), (-5.7f, 1.3f), (5.5f, 3.5f))
        .Terrace(new(2.8f, 0, 2.6f), Cafe.BottleGreen).Terrace(new(-3, 0, 2.8f), Palette.Red)
        .Props("Lamp", 0.7f, (1.8f, 5), (-2.2f, 5.2f)).Prop("Bicycle", new(3.4f, 0, 5), 0.9f, 60);

    static void AutumnTree(Shape shape, int kind) => shape.Scale(new(0.7f), tree => BoulevardThings.PlaneTree(tree, BoulevardThings.Autumn[kind]));

    /// <summary>
    /// A floor takes 0.75 metres above a base of 0.4, so four floors give walls of 3.4, where the
    /// roof begins. The panes sit at half the depth, 1.2, and after the quarter turn at half the
    /// width, 1.3. The other two sides stay blank.
    /// </summary>
    static void TownHouse(Shape shape, Color wall, int floors) => shape
        .Paint(wall).Box(default, new(2.6f, 0.4f + (0.75f * floors), 2.4f), 0.08f)
        .Paint(Palette.DarkGlass).Panes(new(0, 0.5f, 1.2f), 3, floors).Turn(new(0, 90, 0), side => side.Panes(new(0, 0.5f, 1.3f), 3, floors))
        .Paint(Palette.DarkSteel).Pagoda(new(0, 0.4f + (0.75f * floors), 0), new(2.9f, 0.8f, 2.7f));
}
