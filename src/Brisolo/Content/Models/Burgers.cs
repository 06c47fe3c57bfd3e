/*
 * Registers a burger and a hot dog as models and draws each from simple solids. Define hands the
 * drawing methods to Models.Add; Classic stacks its layers from y = 0 upwards through the helpers
 * below it, while Hotdog is one chain of its own. Each Paint colours the solids that follow it, so
 * the order of calls matters as much as the positions.
 */
namespace Brisolo.Content;

/// <summary>What the grills make. All are about 0.55 wide and 0.4 high, so that they stack well.</summary>
static class Burgers
{
    const float Fine = 1.35f;

    static readonly Color Crust = "#D98636";
    static readonly Color Crumb = "#F6C275";
    static readonly Color Cheese = "#FFC22E";
    static readonly Color Lettuce = "#79C94A";
    static readonly Color Tomato = "#EE5340";

    internal static void Define()
    {
        Models.Add("Burger1", Classic, Fine);
        Models.Add("Hotdog", Hotdog, Fine);
    }

    /// <summary>
    /// Each layer starts slightly below the top of the one before, so that no gap shows: the lower
    /// bun ends at 0.09 and the leaf starts at 0.085.
    /// </summary>
    internal static void Classic(Shape shape)
    {
        LowerBun(shape);
        Leaf(shape, 0.085f);
        shape.Paint(Palette.Patty).Lathe(new(0, 0.1f, 0), 0, (0.255f, 0), (0.275f, 0.037f), (0.255f, 0.075f));
        // Turned by 45 degrees, the square's corners reach 0.297 from the middle, past the patty's
        // 0.275, so they stick out.
        shape.Paint(Cheese).At(new(0, 0.172f, 0), 45, square => square.Box(default, new(0.42f, 0.022f, 0.42f), 0.01f));
        shape.Paint(Tomato).Lathe(new(0, 0.18f, 0), 0, (0.255f, 0), (0.255f, 0.045f));
        UpperBun(shape, 0.215f, Crumb, Crust);
        Seeds(shape, 0.215f);
    }

    internal static void Hotdog(Shape shape) => shape
        .Paint(Crumb, Crust, 0.02f, 0.2f)
        .Mirrored(half => half.Scale(new(1, 0.9f, 1), bun => bun.Capsule(new(0.085f, 0.12f, -0.18f), new(0.085f, 0.12f, 0.18f), 0.11f)))
        .Paint("#D9512F").Capsule(new(0, 0.2f, -0.24f), new(0, 0.2f, 0.24f), 0.07f)
        .Paint(Cheese).At(new(0, 0.27f, 0), sauce => sauce.Tube(
            0.016f, 0.05f, new(-0.03f, 0, -0.2f), new(0.03f, 0, -0.12f), new(-0.03f, 0, -0.04f),
            new(0.03f, 0, 0.04f), new(-0.03f, 0, 0.12f), new(0.03f, 0, 0.2f)));

    static void LowerBun(Shape shape) => shape.Paint(Crust, Crumb, 0, 0.06f)
        .Lathe(default, 0, (0.24f, 0), (0.27f, 0.04f), (0.265f, 0.09f));

    static void UpperBun(Shape shape, float from, Color below, Color above) => shape.Paint(below, above, from, from + 0.12f)
        .Lathe(new(0, from, 0), 0.01f, (0.262f, 0), (0.28f, 0.05f), (0.255f, 0.105f), (0.195f, 0.15f), (0.1f, 0.18f), (0, 0.187f));

    static void Leaf(Shape shape, float from) => shape.Paint(Lettuce)
        .Prism(new(0, from, 0), 0.03f, 0.01f, Outline.Star(8, 0.315f, 0.27f));

    static void Seeds(Shape shape, float from)
    {
        shape.Paint("#FFF3D6");
        for (int i = 0; i < 9; i++)
        {
            // Radius and rise follow the profile in UpperBun, about 0.18 high at radius 0.1 and
            // 0.15 at 0.195. Change them together, or the seeds sink in or float.
            bool isUpper = i % 2 == 0;
            (float radius, float rise, float slope) = isUpper ? (0.1f, 0.181f, 14) : (0.19f, 0.154f, 34);
            shape.Turn(new(0, i * 137.5f, 0), turned => turned.At(new(0, from + rise, radius), seed => seed
                .Turn(new(slope, 0, 0), tilted => tilted.Bead(default, new(0.04f, 0.02f, 0.065f)))));
        }
    }
}
