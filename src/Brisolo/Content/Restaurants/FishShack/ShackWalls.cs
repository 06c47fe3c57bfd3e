/*
 * Draws the two kinds of wall and the things that hang on the high one. Boards and Rope have the
 * same parameters, so the theme can hold them as its HighWall and LowWall; they take their colours
 * from the theme and fit themselves to any length they are given. The wall's front face is at z =
 * 0, and the hanging props count their distance from there.
 */
namespace Brisolo.Content;

/// <summary>The fish shack's walls, and what hangs on them.</summary>
static class ShackWalls
{
    /// <summary>
    /// Shared by the props below, so one change moves them together. It must stay above them, since
    /// static fields are filled in order.
    /// </summary>
    static readonly Vector3 Hook = new(0, 1.75f, 0.04f);

    internal static readonly Prop Porthole = new(shape => shape.Upright(Hook, window => window
        .Paint(Palette.Gold).Ring(default, 0.42f, 0.075f).Paint("#7FD0EE").Cylinder(default, 0.4f, 0.02f, 0)
        .Paint(Palette.White).At(new(0.1f, 0.025f, 0.1f), 45, shine => shine.Sheet(default, 0.3f, 0.06f))));

    /// <summary>
    /// The hook's 0.04 and the ring's 0.08 put its middle 0.12 from the wall. That is just the
    /// tube's own radius, so it touches the wall without sinking in.
    /// </summary>
    internal static readonly Prop Lifebuoy = new(shape => shape.Upright(Hook, buoy => buoy
        .Paint(Palette.Red).Ring(new(0, 0.08f, 0), 0.34f, 0.12f)
        .Paint(Palette.White).Around(4, band => band.Box(new(0, -0.04f, 0.34f), new(0.17f, 0.26f, 0.27f), 0.08f))));

    /// <summary>
    /// The spokes reach 0.54, well past the rim at 0.36, and their ends form the grips.
    /// </summary>
    internal static readonly Prop Helm = new(shape => shape.Upright(Hook, wheel => wheel
        .Paint(Palette.DarkWood).Ring(new(0, 0.04f, 0), 0.36f, 0.055f).Around(8, spoke => spoke.Capsule(new(0, 0.04f, 0), new(0, 0.04f, 0.54f), 0.025f, 0.045f))
        .Paint(Palette.Gold).Dome(new(0, 0.04f, 0), 0.11f, 0.07f)));

    /// <summary>
    /// The fish is doubled in length and height but not in thickness, which keeps it flat: 1.2 long
    /// on a board of 1.5. At z 0.12 its back sinks a little into the board, whose front is at 0.08.
    /// </summary>
    internal static readonly Prop Catch = new(shape => shape
        .Upright(Hook, board => board.Paint(Palette.Wood).Prism(default, 0.04f, 0.015f, Outline.Rounded(1.5f, 0.8f, 0.3f)))
        .At(Hook with { Z = 0.12f }, hung => hung.Scale(new(2, 2, 1), fish => Seafood.Fish(fish, Palette.Teal, Palette.White, Palette.Yellow))));

    /// <summary>Boards that overlap, blue up to the hip.</summary>
    internal static void Boards(Shape shape, Theme theme, float length)
    {
        const int Count = 8;
        const float Board = Walls.Height / Count;
        for (int i = 0; i < Count; i++)
        {
            // The lowest three of the eight boards take the main colour. Every second one is
            // slightly darker, so that the boards can be told apart.
            shape.Paint((i < 3 ? theme.Main : theme.Wall).Shade(i % 2 == 0 ? 1 : 0.94f))
                .Box(new(0, i * Board, -Walls.Thickness / 2), new(length, Board, Walls.Thickness), 0.025f);
        }

        shape.Paint(Palette.DarkWood).Box(new(0, Walls.Height, -Walls.Thickness / 2), new(length + 0.1f, 0.12f, Walls.Thickness + 0.16f), 0.03f);
    }

    /// <summary>Posts on a blue beam, with a rope that sags between them.</summary>
    internal static void Rope(Shape shape, Theme theme, float length)
    {
        const float PostRadius = 0.11f;
        const float Knot = 0.58f;
        // Aims at a post about every 1.5 and keeps at least one span for a short wall. A length of
        // 4 gives 2.67, rounded to 3 spans.
        int spans = Math.Max(1, (int)MathF.Round(length / 1.5f));
        // Taking off a radius at each end keeps the outer posts flush with the beam. For a length
        // of 4 and 3 spans this is 1.26.
        float span = (length - (2 * PostRadius)) / spans;
        // A row is centred on its origin. One post more than there are ropes therefore puts each
        // rope's middle between two posts and its ends at their axes.
        shape.Paint(theme.Main).Box(default, new(length, 0.2f, 0.3f), 0.03f)
            .Row(spans + 1, new(span, 0, 0), post => post
                .Paint(theme.Trim).Cylinder(default, PostRadius, 0.7f).Paint(theme.Main).Cylinder(new(0, 0.68f, 0), PostRadius, 0.07f, 0.02f))
            .Paint(QuayThings.Hemp).Row(spans, new(span, 0, 0), rope => rope
                .Tube(0.04f, 0.5f, new(-span / 2, Knot, 0), new(0, Knot - 0.22f, 0), new(span / 2, Knot, 0)));
    }
}
