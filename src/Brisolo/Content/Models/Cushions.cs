/*
 * Draws floor cushions and gathers them in Looks in the same three groups as the chairs, so that
 * place in the lists pairs a cushion with its table. The looks are put together from Square,
 * Tassels and Back, which return the shape for chaining, or drawn as round ones. Cushions lie on y
 * = 0 and face positive z, with backs behind them.
 */
using static Brisolo.Content.Trimmings;

namespace Brisolo.Content;

/// <summary>The floor cushion that goes with each look of a table.</summary>
static class Cushions
{
    internal const float Height = 0.1f;

    const float Width = 0.62f;

    internal static LookBook Looks { get; } = new("Cushion", [Plain], [Tasselled, LilyPad, Blossom], [Backed, Straw, Royal]);

    static void Plain(Shape shape, Theme theme) => shape.Square(theme.Accent);

    static void Tasselled(Shape shape, Theme theme) => shape.Square(theme.Main).Tassels(theme.Trim);

    static void LilyPad(Shape shape, Theme theme) => shape
        .Paint(Palette.Leaf).Cylinder(default, 0.38f, 0.04f, 0.015f).Paint(Palette.Cream).Cylinder(default, 0.28f, Height, 0.04f);

    static void Blossom(Shape shape, Theme theme) => shape
        .Paint(Icing).Around(5, petal => petal.Ball(new(0, Height / 2, 0.22f), new Vector3(0.32f, Height, 0.34f)))
        .Paint(Palette.Yellow).Cylinder(default, 0.15f, Height + 0.01f, 0.03f);

    static void Backed(Shape shape, Theme theme) => shape.Square(theme.Main).Back(Palette.White, theme.Main);

    /// <summary>
    /// The outer ring has half the height as its thickness and its level, so it fills the edge from
    /// the floor up to Height.
    /// </summary>
    static void Straw(Shape shape, Theme theme) => shape
        .Paint(Sponge).Cylinder(default, 0.3f, Height - 0.01f, 0.02f)
        .Paint(Sponge.Shade(0.85f)).Ring(new(0, Height / 2, 0), 0.3f, Height / 2).Ring(new(0, Height - 0.02f, 0), 0.16f, 0.025f);

    /// <summary>
    /// The crown's foot at 0.46 is just inside the arch of the back, which ends at 0.48.
    /// </summary>
    static void Royal(Shape shape, Theme theme) => shape.Square(Velvet).Tassels(Palette.Gold).Back(Palette.Gold, Velvet).Crown(new(0, 0.46f, -0.29f), 0.18f);

    static Shape Square(this Shape shape, Color color) => shape
        .Paint(color).Prism(default, Height, 0.04f, Outline.Rounded(Width, Width, 0.12f))
        .Paint(color.Shade(0.8f)).Bead(new(0, Height, 0), new(0.09f, 0.03f, 0.09f));

    /// <summary>
    /// One corner is enough: Around turns it by 90 degrees each time, which meets the others
    /// because the cushion is square.
    /// </summary>
    static Shape Tassels(this Shape shape, Color color) => shape
        .Paint(color).Around(4, corner => corner.Bead(new(Width / 2, Height / 2, Width / 2), new(0.13f, Height, 0.13f)));

    /// <summary>
    /// The cloth is thicker than the frame and starts 0.02 behind it, so it shows on both sides.
    /// </summary>
    static Shape Back(this Shape shape, Color frame, Color cloth) => shape.Upright(new(0, 0, -0.32f), back => back
        .Paint(frame).Prism(default, 0.05f, 0.02f, Arch(0.5f, 0.48f))
        .Paint(cloth).Prism(new(0, -0.02f, 0.1f), 0.09f, 0.02f, Arch(0.36f, 0.31f)));
}
