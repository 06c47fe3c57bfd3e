namespace Brisolo.Content;

/// <summary>What effects are made of. Particles tumble, so they have all their sides, but as few triangles as can be.</summary>
static class Particles
{
    internal static void Define()
    {
        Add("Confetti", shape => shape.Sheet(default, 1, 0.6f).Turn(new(180, 0, 0), back => back.Sheet(default, 1, 0.6f)));
        Add("Spark", shape => shape.Bead(default, new(0.25f, 1, 0.25f)).Bead(default, new(1, 0.25f, 0.25f)));
        Add("Puff", shape => shape.Ball(default, 0.5f));
        Add("Crumb", shape => shape.Bead(default, Vector3.One));
        Add("HeartBit", shape => Flat(shape, Outline.Heart(1)));
        Add("StarBit", shape => Flat(shape, Outline.Star(5, 0.5f, 0.24f)));
    }

    static void Add(string name, Action<Shape> draw) => Models.Add(name, draw, detail: 0.4f, tipsOver: true);

    static void Flat(Shape shape, (float, float)[] outline) => shape
        .Prism(default, 0.12f, 0.05f, outline).Scale(new(1, -1, 1), back => back.Prism(default, 0.12f, 0.05f, outline));
}
