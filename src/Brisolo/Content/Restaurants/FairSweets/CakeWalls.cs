/*
 * Draws the sweet shop's walls and three things to hang on them, all handed to the theme. High and
 * Low both fit a whole number of repeats into the given length and space them to fill it. In High
 * the wall's front face lies at z = 0, and what hangs there stands out towards positive z.
 */
namespace Brisolo.Content;

/// <summary>The sweet shop's walls of sponge and cream, and what hangs on them.</summary>
static class CakeWalls
{
    static readonly Vector3 Hook = new(0, 1.55f, 0.06f);

    internal static readonly Prop Doughnut = new(shape => shape.Upright(Hook, ring => ring
        .Paint("#E9AE66").Ring(default, 0.33f, 0.19f).Paint("#8A5638").Ring(new(0, 0.06f, 0), 0.33f, 0.16f)
        .Sprinkles(new(0, 0.215f, 0), 0.28f, 0.38f, 12)));

    /// <summary>
    /// Each heart is smaller but 0.02 thicker than the one under it, so all three colours show as
    /// steps.
    /// </summary>
    internal static readonly Prop Heart = new(shape => shape.Upright(Hook, biscuit => biscuit
        .Paint("#B9713F").Prism(default, 0.07f, 0.02f, Outline.Heart(1.1f))
        .Paint(Palette.White).Prism(default, 0.09f, 0.01f, Outline.Heart(0.9f)).Paint(Palette.Red).Prism(default, 0.11f, 0.01f, Outline.Heart(0.72f))));

    internal static readonly Prop SweetJars = new(shape =>
    {
        shape.Paint(Palette.White).Box(new(0, 1.15f, 0.15f), new(1.7f, 0.07f, 0.34f), 0.02f);
        // Skips Pink, which the lids have. The jars stand at -0.6, -0.2, 0.2 and 0.6, on the
        // shelf's top at 1.15 + 0.07 = 1.22.
        foreach ((int i, Color sweets) in Candies.Colors.Skip(1).Take(4).Index())
        {
            shape.At(new(0.4f * (i - 1.5f), 1.22f, 0.16f), jar => jar
                .Paint(sweets).Cylinder(default, 0.15f, 0.28f).Paint(Palette.Glass).Cone(new(0, 0.26f, 0), 0.15f, 0.11f, 0.14f)
                .Paint(Candies.Pink).Dome(new(0, 0.39f, 0), 0.13f, 0.08f));
        }
    }, detail: 0.6f);

    /// <summary>Striped paper, with cream running down from its top and cherries on that.</summary>
    internal static void High(Shape shape, Theme theme, float length)
    {
        const float Middle = -Walls.Thickness / 2;
        // Rounding down makes the step 0.8 or a little more: a length of 10 gives 12 stripes,
        // 0.833 apart. The drips share that step, and the cherries take twice the step at half the
        // count, here 6.
        int stripes = (int)(length / 0.8f);
        var step = new Vector3(length / stripes, 0, 0);
        shape.Paint(theme.Wall).Box(new(0, 0, Middle), new(length, Walls.Height, Walls.Thickness), 0)
            .Paint("#FFC2D8").Row(stripes, step, stripe => stripe.Box(default, new(step.X / 2, Walls.Height, 0.02f), 0))
            .Paint(theme.Main).Box(new(0, 0, 0.01f), new(length, 0.8f, 0.08f), 0.03f)
            .Paint(Palette.Mint).Box(new(0, 0.78f, 0.02f), new(length, 0.12f, 0.12f), 0.05f)
            .Paint(Palette.White).Box(new(0, Walls.Height - 0.15f, Middle), new(length + 0.2f, 0.35f, Walls.Thickness + 0.3f), 0.15f)
            .Row(stripes, step, drips => drips
                .Ball(new(-step.X / 4, Walls.Height - 0.1f, 0.03f), new Vector3(0.46f, 0.75f, 0.22f))
                .Ball(new(step.X / 4, Walls.Height - 0.1f, 0.03f), new Vector3(0.46f, 0.45f, 0.22f)))
            .Row(stripes / 2, 2 * step, top => top.Cherry(new(0, Walls.Height + 0.18f, Middle), 0.17f));
    }

    /// <summary>A slice of layer cake, with sugar beans on it.</summary>
    internal static void Low(Shape shape, Theme theme, float length)
    {
        // A length of 3 gives 4 beans, at -1.125, -0.375, 0.375 and 1.125. The Max keeps one bean
        // on pieces shorter than 0.7.
        int beans = Math.Max(1, (int)(length / 0.7f));
        shape.Paint(Trimmings.Sponge).Box(default, new(length, 0.4f, 0.34f), 0.03f)
            .Paint(theme.Main).Box(new(0, 0.13f, 0), new(length + 0.02f, 0.13f, 0.38f), 0.05f)
            .Paint(Palette.White).Box(new(0, 0.36f, 0), new(length + 0.04f, 0.15f, 0.4f), 0.07f);
        for (int i = 0; i < beans; i++)
            shape.Paint(Candies.Colors[i % Candies.Colors.Length]).Dome(new(length * (((i + 0.5f) / beans) - 0.5f), 0.5f, 0), 0.13f, 0.17f);
    }
}
