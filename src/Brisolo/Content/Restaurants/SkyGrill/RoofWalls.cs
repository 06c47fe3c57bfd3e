/*
 * Draws the grill's brick wall and glass rail to any given length, and holds the props that belong
 * by its walls. The three neon signs differ only in colour and outline and come from Neon, which
 * adds a matching light. SkyGrill names Bricks and Glass as its high and low wall, and Roofs uses
 * Glass again for the rails above the drop.
 */
namespace Brisolo.Content;

/// <summary>The walls of the rooftop grill, and the neon on them.</summary>
static class RoofWalls
{
    internal static readonly Prop NeonStar = Neon(RoofThings.Cyan, Outline.Star(5, 0.6f, 0.27f));

    internal static readonly Prop NeonFlame = Neon(RoofThings.Ember, RoofThings.Flame);

    internal static readonly Prop NeonMoon =
        Neon(RoofThings.Magenta, [(0.2f, 0.55f), (-0.35f, 0.4f), (-0.55f, 0), (-0.35f, -0.42f), (0.1f, -0.55f), (0.5f, -0.3f), (0, -0.18f), (-0.1f, 0.2f)]);

    /// <summary>
    /// Logs have a radius of 0.135, so the lower four, at 1.53, rest on the shelf's top at 1.4. The
    /// upper three are centred on the same middle and fall into the hollows between them.
    /// </summary>
    internal static readonly Prop Firewood = new(shape => shape
        .Paint(Palette.Iron).Box(new(0, 1.35f, 0.12f), new(1.3f, 0.05f, 0.26f), 0)
        .Row(4, new(0.28f, 0, 0), log => Log(log, 1.53f)).Row(3, new(0.28f, 0, 0), log => Log(log, 1.77f)), detail: 0.6f);

    internal static readonly Prop VelvetRope = new(shape => shape
        .Paint(Palette.Gold).Mirrored(side => side.Cylinder(new(0.95f, 0, 0), 0.04f, 0.65f, 0).Ball(new(0.95f, 0.68f, 0), 0.08f))
        .Paint(Palette.Red).Tube(0.04f, 0.7f, new(-0.95f, 0.6f, 0), new(0, 0.25f, 0), new(0.95f, 0.6f, 0)), detail: 0.6f);

    internal static void Bricks(Shape shape, Theme theme, float length)
    {
        const int Courses = 8;
        const float Course = Walls.Height / Courses;
        int bricks = (int)(length / 0.75f);
        // The extra half leaves room to shift every second course. A length of 10 gives 13 bricks
        // of about 0.74: even courses start at the left end and stop half a brick short, odd ones
        // do the reverse.
        float brick = length / (bricks + 0.5f);
        shape.Paint("#4A3A52").Box(new(0, 0, -Walls.Thickness / 2), new(length, Walls.Height, Walls.Thickness), 0);
        // One loop runs through all courses, and DivRem splits i into course and place. Under a
        // length of 0.75 there are no bricks, so the loop ends before it could divide by zero.
        for (int i = 0; i < Courses * bricks; i++)
        {
            (int course, int place) = Math.DivRem(i, bricks);
            // The shade follows i * i % 5, which runs 0, 1, 4, 4, 1, so neighbours differ without
            // a plain stripe. Each pane is 0.05 smaller than its place, and the dark wall behind
            // shows as mortar.
            shape.Paint(Color.Mix("#6C4A62", "#845664", i * i % 5 / 4f))
                .Pane(new(((place + 0.5f + (course % 2 / 2f)) * brick) - (length / 2), (course + 0.5f) * Course, 0.01f), brick - 0.05f, Course - 0.05f);
        }

        // The cap sticks out 0.08 on both sides of the wall, and the bulbs hang just under its
        // front edge, one for each brick's width.
        shape.Paint(Palette.Navy).Box(new(0, Walls.Height, -Walls.Thickness / 2), new(length + 0.1f, 0.14f, Walls.Thickness + 0.16f))
            .Glow(NightThings.Candle).Row(bricks, new(brick, 0, 0), bulb => bulb.Bead(new(0, Walls.Height - 0.06f, 0.14f), new(0.15f)));
    }

    /// <summary>Panes under a rail that shines.</summary>
    internal static void Glass(Shape shape, Theme theme, float length)
    {
        // At least one span is kept, as it divides the length. A rail of 23 gets 13 spans and 14
        // posts; taking off one post's width, 0.08, sets the outer posts flush with its ends.
        int spans = Math.Max(1, (int)MathF.Round(length / 1.8f));
        shape.Paint("#C9C6DC").Box(default, new(length, 0.14f, 0.34f))
            .Row(spans + 1, new((length - 0.08f) / spans, 0, 0), post => post.Box(default, new(0.08f, 0.7f, 0.08f), 0))
            .Glow("#8FD8FF30").Box(new(0, 0.14f, 0), new(length, 0.54f, 0.03f), 0)
            .Glow("#C9A4FF").Box(new(0, 0.68f, 0), new(length, 0.06f, 0.09f), 0);
    }

    /// <summary>
    /// Upright makes the log point out from the wall. The light core is 0.01 longer than the dark
    /// bark, so it shows as a ring on the end.
    /// </summary>
    static void Log(Shape shape, float height) => shape.Upright(new(0, height, 0), log => log
        .Paint(Palette.DarkWood).Cylinder(default, 0.135f, 0.24f, 0).Paint(Palette.LightWood).Cylinder(default, 0.1f, 0.25f, 0));

    /// <summary>
    /// The light hangs half a metre before the tube, in a darker shade of the same colour.
    /// </summary>
    static Prop Neon(Color color, (float X, float Z)[] outline) => new(shape => shape
        .At(new(0, 1.65f, 0.1f), sign => RoofThings.NeonLine(sign, color, outline)), detail: 0.6f)
    {
        Bulbs = [new(new(0, 1.65f, 0.6f), color.Shade(0.6f), Reach: 2, Halo: 1.1f)],
    };
}
