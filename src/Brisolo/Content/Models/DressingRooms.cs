/*
 * Registers three models by name: a curtained booth, a bench with hats, and a stage to stand on.
 * Define hands the drawing methods to Models, and the names given there are what other code must
 * ask for. The stage draws the bench again, smaller, as part of its own scenery, so a change to
 * the bench or its hats shows in both.
 */
using static Brisolo.Content.Palette;

namespace Brisolo.Content;

/// <summary>The furniture of the dressing room, and the stage on which the cook tries things on.</summary>
static class DressingRooms
{
    static readonly Color Velvet = "#E8577E";

    internal static void Define()
    {
        Models.Add("FittingBooth", Booth);
        Models.Add("HatBench", HatBench);
        Models.Add("Catwalk", Catwalk, detail: 2, tipsOver: true);
    }

    /// <summary>
    /// Each of the eight steps draws two folds. The pink one, at (0.16, 0.39), is as far from the
    /// middle as the velvet one (0.42) and about 22 degrees further, half a step of 45, so sixteen
    /// folds alternate evenly. They end at 1.8, where the ring and roof begin.
    /// </summary>
    static void Booth(Shape shape)
    {
        shape.Paint(White).Cylinder(default, 0.56f, 0.08f).Paint(Gold).Ring(new(0, 1.8f, 0), 0.54f, 0.05f).Ball(new(0, 2.28f, 0), 0.08f)
            .Paint(White).Cone(new(0, 1.8f, 0), 0.56f, 0.04f, 0.44f);
        shape.Around(8, folds => folds
            .Paint(Velvet).Cylinder(new(0, 0.08f, 0.42f), 0.11f, 1.72f).Paint(Pink).Cylinder(new(0.16f, 0.08f, 0.39f), 0.11f, 1.72f));
    }

    static void HatBench(Shape shape) => shape
        .Paint(Gold).Mirrored(side => side.Box(new(0.5f, 0, 0), new(0.08f, 0.3f, 0.36f), 0.02f))
        .Paint(Velvet).Box(new(0, 0.26f, 0), new(1.3f, 0.16f, 0.46f), 0.07f)
        .At(new(0, 0.42f, 0), Hats);

    /// <summary>A top hat, a cook's hat and a crown in a row.</summary>
    static void Hats(Shape shape) => shape
        .Paint(Navy).Cylinder(new(-0.42f, 0, 0), 0.19f, 0.025f, 0.01f).Cylinder(new(-0.42f, 0, 0), 0.125f, 0.25f, 0.02f)
        .Paint(Yellow).Cylinder(new(-0.42f, 0.025f, 0), 0.13f, 0.05f, 0.005f)
        .Paint(White).Cylinder(default, 0.13f, 0.16f, 0.02f).Around(6, fold => fold.Ball(new(0, 0.2f, 0.08f), 0.09f))
        .Paint(Gold).At(new(0.42f, 0, 0), crown => crown
            .Cylinder(default, 0.14f, 0.09f, 0.01f).Around(6, point => point.Cone(new(0, 0.07f, 0.11f), 0.045f, 0.01f, 0.13f, 0.005f)));

    /// <summary>The cook stands on the origin, on a podium before a lit arch between curtains.</summary>
    static void Catwalk(Shape shape)
    {
        // Floor lies below zero to leave room for the podium: its velvet step ends at -0.08 and
        // the cream top at exactly 0, where the cook stands.
        const float Floor = -0.2f, Back = -1.1f;
        shape.Paint(DarkWood).Prism(new(0, Floor - 0.2f, -0.1f), 0.16f, 0.04f, Outline.Rounded(4.1f, 2.7f, 0.6f, 8))
            .Paint(LightWood).Prism(new(0, Floor - 0.05f, -0.1f), 0.05f, 0.02f, Outline.Rounded(4, 2.6f, 0.56f, 8))
            .Paint(Velvet).Cylinder(new(0, Floor, 0), 0.92f, 0.12f).Paint(Cream).Cylinder(new(0, -0.09f, 0), 0.78f, 0.09f)
            .Paint(Yellow).Around(18, lamp => lamp.Ball(new(0, Floor + 0.06f, 0.92f), 0.035f))
            .Glow("#3FA3AE", "#8ED5D0", Floor, 2).Box(new(0, Floor, Back - 0.1f), new(3.5f, 2.4f, 0.1f))
            .Paint(Gold).Box(new(0, 2.1f, Back + 0.08f), new(3.8f, 0.16f, 0.46f), 0.04f)
            .Paint(Velvet).Row(9, new(0.41f, 0, 0), swag => swag.Ball(new(0, 2.05f, Back + 0.18f), new Vector3(0.46f, 0.36f, 0.14f)))
            .Glow(Gold).Upright(new(0, 0.9f, Back), arch => arch
                .Ring(default, 0.95f, 0.035f).Glow(White).Around(16, lamp => lamp.Ball(new(0, 0.04f, 0.95f), 0.055f)));
        // The folds reach from -0.2 to 2.13, so their ends are hidden in the gold beam that starts
        // at 2.1.
        shape.Mirrored(side => side
            .Paint(Velvet.Shade(0.8f), Velvet, Floor, 1.6f)
            .Row(4, new(0.17f, 0, 0.02f), fold => fold.Cone(new(1.5f, Floor, Back + 0.1f), 0.09f, 0.12f, 2.33f)));
        shape.At(new(1.4f, Floor, 0.1f), -25, bench => bench.Scale(new(0.72f), HatBench));
        Color[] boxes = [Teal, Yellow, Purple];
        foreach ((int level, Color color) in boxes.Index())
        {
            // Each hat box is 0.06 narrower than the one below: 0.32, 0.26, 0.2. The step of 0.27
            // is the height of a box with its lid, which ends at 0.2 + 0.07, so the boxes rest on
            // each other.
            float radius = 0.32f - (0.06f * level);
            shape.At(new(-1.45f, Floor + (0.27f * level), 0.1f), box => box
                .Paint(color).Cylinder(default, radius, 0.25f).Paint(White).Cylinder(new(0, 0.2f, 0), radius + 0.015f, 0.07f, 0.02f));
        }
    }
}
