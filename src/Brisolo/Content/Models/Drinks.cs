namespace Brisolo.Content;

/// <summary>Cups and what is in them.</summary>
static class Drinks
{
    const float Fine = 1.2f;
    const int Restaurants = 8;         // the last two pour nothing cold

    internal static void Define()
    {
        for (int i = 0; i < Restaurants; i++)
        {
            Color color = Palette.Restaurants[i];
            Models.Add($"Coke{i + 1}", shape => PaperCup(shape, color), Fine);
        }

        Models.Add("PineappleJuice", shape => Straw(Glass(shape, Palette.Yellow), Palette.Leaf), Fine);
        Models.Add("Shake", shape => Straw(Glass(shape, Palette.Pink).Paint(Palette.White).Dome(new(0, 0.36f, 0), 0.13f, 0.1f), Palette.Red), Fine);
        Models.Add("Coffee1", shape => Mug(shape, Palette.White, "#7A4A2C"), Fine);
        Models.Add("Coffee2", shape => Mug(shape, Palette.Teal, "#B98050"), Fine);
        Models.Add("Coffee3", shape => Mug(shape, Palette.Coral, "#5A3420"), Fine);
        Models.Add("Coffee4", shape => Mug(shape, Palette.Purple, "#E8CFA8"), Fine);
        Models.Add("EmptyCup", EmptyCup, Fine, tipsOver: true);
    }

    static void PaperCup(Shape shape, Color color)
    {
        shape.Paint(Palette.White).Lathe(default, 0.01f, (0, 0), (0.125f, 0), (0.165f, 0.36f))
            .Paint(color).Lathe(default, 0, (0.136f, 0.06f), (0.162f, 0.28f))
            .Paint(Palette.White).Lathe(default, 0.015f, (0.17f, 0.35f), (0.18f, 0.35f), (0.18f, 0.385f), (0.14f, 0.41f), (0, 0.41f));
        Straw(shape, color);
    }

    static Shape Glass(Shape shape, Color drink) => shape
        .Paint(drink.Shade(0.9f), drink, 0, 0.3f).Lathe(default, 0.02f, (0, 0), (0.12f, 0), (0.155f, 0.34f), (0.13f, 0.36f), (0, 0.35f))
        .Paint(Palette.White).Lathe(default, 0.01f, (0.155f, 0.33f), (0.165f, 0.33f), (0.165f, 0.37f), (0.14f, 0.37f), (0.14f, 0.35f));

    static Shape Straw(Shape shape, Color color) =>
        shape.Paint(color).Tube(0.018f, 0.05f, new(0.04f, 0.36f, 0), new(0.06f, 0.54f, 0), new(0.15f, 0.58f, 0));

    static void Mug(Shape shape, Color mug, Color drink) => shape
        .Paint(mug).Lathe(default, 0.02f, (0, 0), (0.13f, 0), (0.16f, 0.05f), (0.165f, 0.27f), (0.14f, 0.27f), (0.135f, 0.22f))
        .Paint(drink).Lathe(new(0, 0.235f, 0), 0, (0.145f, 0), (0, 0.001f))
        .Paint(mug).Tube(0.025f, 0.08f, new(0.15f, 0.22f, 0), new(0.27f, 0.22f, 0), new(0.27f, 0.08f, 0), new(0.15f, 0.08f, 0));

    /// <summary>What guests leave behind: a crushed cup without its lid.</summary>
    static void EmptyCup(Shape shape) => shape
        .Paint(Palette.White)
        .Lathe(default, 0.01f, (0, 0), (0.12f, 0), (0.165f, 0.3f), (0.18f, 0.31f), (0.17f, 0.33f), (0.15f, 0.31f), (0.11f, 0.03f), (0, 0.03f))
        .Paint(Palette.Coral).Lathe(default, 0, (0.132f, 0.07f), (0.16f, 0.24f));
}
