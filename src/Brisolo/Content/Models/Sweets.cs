/*
 * Registers doughnuts, ices, a sundae and a cake under their model names, with Fine passed along
 * for each. The drawings stack simple solids from the ground up and let each sink a little into
 * the one below, so that no gaps show. Donut and Cone take colours and serve several names; the
 * others serve one each.
 */
namespace Brisolo.Content;

/// <summary>Doughnuts, ice cream and cake.</summary>
static class Sweets
{
    const float Fine = 1.2f;

    static readonly Color Dough = "#E9AE66";

    internal static void Define()
    {
        // The names Burger6 to Burger10 stand for doughnuts here, which differ in their icing
        // alone.
        Models.Add("Burger6", shape => Donut(shape, Palette.Pink), Fine);
        Models.Add("Burger7", shape => Donut(shape, Palette.Purple), Fine);
        Models.Add("Burger8", shape => Donut(shape, "#7A4630"), Fine);
        Models.Add("Burger9", shape => Donut(shape, Palette.Yellow), Fine);
        Models.Add("Burger10", shape => Donut(shape, Palette.Mint), Fine);
        Models.Add("Icecream", shape => Cone(shape, Palette.Pink, Palette.White), Fine);
        Models.Add("Icecream2", shape => Cone(shape, "#8A5638", Palette.Mint), Fine);
        Models.Add("Frosty", Sundae, Fine);
        Models.Add("CarrotCake", Cake, Fine);
    }

    static void Donut(Shape shape, Color icing)
    {
        // Scale flattens the rings and lowers their middles as well: the icing's top comes to 0.8
        // * (0.19 + 0.108) = 0.238, and the sprinkles at 0.236 lie in it. Change one and the other
        // has to follow.
        shape.Paint(Dough).Scale(new(1, 0.9f, 1), ring => ring.Ring(new(0, 0.13f, 0), 0.165f, 0.115f))
            .Paint(icing).Scale(new(1, 0.8f, 1), ring => ring.Ring(new(0, 0.19f, 0), 0.165f, 0.108f));
        Color[] sprinkles = [Palette.White, Palette.Yellow, Palette.Sky, Palette.Coral];
        for (int i = 0; i < 12; i++)
        {
            // Steps of 137.5 degrees scatter the sprinkles without lining them up. Number 5 is
            // yellow, turned by 687.5 degrees (327.5 after a full turn) and 0.155 from the middle.
            // Colour and distance both repeat after four, so each colour keeps its own distance.
            shape.Paint(sprinkles[i % sprinkles.Length]).Turn(new(0, i * 137.5f, 0), turned => turned
                .At(new(0, 0.236f, 0.13f + (0.025f * (i % 4))), i * 61, grain => grain.Bead(default, new(0.022f, 0.025f, 0.06f))));
        }
    }

    static void Cone(Shape shape, Color upper, Color lower) => shape
        .Paint("#D99648", "#F2BE74", 0, 0.2f).Lathe(default, 0.01f, (0, 0), (0.07f, 0), (0.115f, 0.2f), (0.135f, 0.2f), (0.135f, 0.25f), (0.1f, 0.25f))
        .Paint(lower).Ball(new(0, 0.3f, 0), new Vector3(0.3f, 0.24f, 0.3f))
        .Paint(upper).Ball(new(0, 0.43f, 0), new Vector3(0.24f, 0.22f, 0.24f))
        .Paint(Palette.Red).Ball(new(0.02f, 0.56f, 0), 0.04f);

    /// <summary>
    /// The glass turns inward at its rim to a radius of 0.17, just where the scoop, 0.34 wide,
    /// fills it.
    /// </summary>
    static void Sundae(Shape shape) => shape
        .Paint(Palette.Glass).Lathe(default, 0.01f, (0, 0), (0.12f, 0), (0.12f, 0.03f), (0.05f, 0.06f), (0.2f, 0.24f), (0.17f, 0.24f))
        .Paint(Palette.Cream).Ball(new(0, 0.27f, 0), new Vector3(0.34f, 0.2f, 0.34f))
        .Paint("#7A4630").Dome(new(0, 0.33f, 0), 0.12f, 0.08f)
        .Paint(Palette.Cream).Ball(new(0, 0.41f, 0), new Vector3(0.15f, 0.1f, 0.15f))
        .Paint(Palette.Red).Ball(new(0, 0.48f, 0), 0.04f);

    static void Cake(Shape shape)
    {
        (float, float)[] slice = [(0, 0.26f), (0.19f, -0.16f), (0, -0.2f), (-0.19f, -0.16f)];
        // The layers share one outline with its tip forward. Cream starts 1 cm inside the sponge
        // below it: the lower sponge ends at 0.11, its cream begins at 0.1.
        shape.Paint("#C98444").Prism(default, 0.11f, 0.01f, slice)
            .Paint(Palette.Cream).Prism(new(0, 0.1f, 0), 0.04f, 0.01f, slice)
            .Paint("#C98444").Prism(new(0, 0.14f, 0), 0.11f, 0.01f, slice)
            .Paint(Palette.Cream).Prism(new(0, 0.24f, 0), 0.05f, 0.015f, slice)
            .Paint(Palette.Orange).Cone(new(0, 0.28f, -0.08f), 0.05f, 0.03f, 0.06f, 0.01f)
            .Paint(Palette.Leaf).Bead(new(0, 0.36f, -0.08f), new(0.05f, 0.07f, 0.05f));
    }
}
