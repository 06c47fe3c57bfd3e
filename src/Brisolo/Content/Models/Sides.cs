/*
 * Registers a bag of fries for each restaurant, Potato1 to Potato8, and one tray of loaded fries.
 * The bags share the drawing in Fries and differ in colour, while LoadedFries builds its heap by
 * arithmetic on a counter.
 */
namespace Brisolo.Content;

/// <summary>Fries in their paper bags.</summary>
static class Sides
{
    const float Fine = 1.2f;
    const int Restaurants = 8;         // the last two fry nothing

    internal static void Define()
    {
        for (int i = 0; i < Restaurants; i++)
        {
            // Declared inside the loop so that each drawing keeps its own colour; capturing i
            // instead would share one counter. Palette.Restaurants needs at least eight entries.
            Color bag = Palette.Restaurants[i];
            Models.Add($"Potato{i + 1}", shape => Fries(shape, bag, mark: Palette.Cream), Fine);
        }

        Models.Add("AnimalFry", LoadedFries, Fine);
    }

    static void Fries(Shape shape, Color bag, Color mark)
    {
        shape.Paint("#F3B436", "#FFDA6B", 0.2f, 0.45f);
        foreach ((float x, float z, float height, float tilt) in new[]
        {
            (-0.13f, -0.04f, 0.4f, 10f), (-0.08f, 0.04f, 0.45f, 5f), (-0.03f, -0.04f, 0.43f, 2f), (0.02f, 0.05f, 0.47f, -2f),
            (0.07f, -0.05f, 0.41f, -5f), (0.11f, 0.03f, 0.44f, -8f), (0.145f, -0.02f, 0.38f, -12f), (0, 0, 0.4f, 0f),
        })
        {
            // Starting at 0.04 and shortened by as much, an upright fry ends at its listed height.
            // Fries left of the middle tilt left and the others right, so they fan out.
            shape.At(new(x, 0.04f, z), fry => fry.Turn(new(0, 0, tilt), tilted => tilted.Box(default, new(0.055f, height - 0.04f, 0.055f), 0.012f)));
        }

        shape.Paint(bag.Shade(0.9f), bag, 0, 0.2f).Scale(new(1, 1, 0.62f), round => round
            .Lathe(default, 0.01f, (0, 0), (0.15f, 0), (0.21f, 0.26f), (0.18f, 0.26f)));
        shape.Paint(mark).Around(2, side => side
            .At(new(0, 0.13f, 0.116f), front => front.Turn(new(80, 0, 0), badge => badge.Cylinder(new(0, -0.005f, 0), 0.055f, 0.02f, 0.005f))));
    }

    static void LoadedFries(Shape shape)
    {
        shape.Paint(Palette.White).Box(default, new(0.5f, 0.12f, 0.36f), 0.04f);
        shape.Paint("#FFD35C");
        // Integer division and remainder give three layers of three, and the z offset only looks
        // random: fry 4 lies at x 0, y 0.13, z -0.02, turned 188 degrees.
        for (int i = 0; i < 9; i++)
            shape.At(new(((i % 3) - 1) * 0.13f, 0.1f + (0.03f * (i / 3)), ((i * 0.37f) % 0.2f) - 0.1f), i * 47, fry => fry
                .Box(default, new(0.3f, 0.05f, 0.05f), 0.012f));
        shape.Paint(Palette.Orange).Ball(new(0, 0.22f, 0), new Vector3(0.3f, 0.1f, 0.2f))
            .Paint("#8C4A2A").Bead(new(0.05f, 0.28f, 0), new(0.08f, 0.06f, 0.08f)).Bead(new(-0.07f, 0.27f, 0.04f), new(0.08f, 0.06f, 0.08f));
    }
}
