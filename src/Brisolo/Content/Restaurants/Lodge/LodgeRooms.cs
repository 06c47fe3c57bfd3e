/*
 * Draws the lodge's wall pieces and indoor props as chains of calls on a Shape. The props hand
 * their drawing to Prop as a lambda, while Logs and SnowedLogs are given to the Theme as they are
 * and fit themselves to the length they receive. Row spreads its copies evenly to both sides of
 * the middle, which the positions here rely on. Boxes and cylinders grow upwards from the height
 * given.
 */
using static Brisolo.Content.SnowThings;

namespace Brisolo.Content;

/// <summary>The lodge's walls of logs, and what makes it warm between them.</summary>
static class LodgeRooms
{
    static readonly Vector3 Hook = new(0, 1.7f, 0.03f);
    static readonly Color Log = "#A86A3C";

    /// <summary>
    /// Two columns of two panes, 0.42 apart and 0.35 wide, leave bars of 0.07 between them. The
    /// panes are 0.1 deep against 0.08 for the frame, so they stand out of it. The shutters begin
    /// at x = 0.48, just past the frame's edge at 0.475.
    /// </summary>
    internal static readonly Prop FrostedWindow = new(shape => shape
        .Paint(Palette.Cream).Box(Hook with { Y = 1.2f }, new(0.95f, 0.95f, 0.08f), 0.02f)
        .Paint(Snow, "#8FC1EA", 1.25f, 1.8f).Row(2, new(0.42f, 0, 0), column => column
            .Row(2, new(0, 0.42f, 0), pane => pane.Box(Hook with { Y = 1.5f }, new(0.35f, 0.35f, 0.1f), 0)))
        .Mirrored(side => side.Paint(Lodge.Berry).Box(new(0.68f, 1.2f, 0.04f), new(0.4f, 0.95f, 0.07f), 0.02f)
            .Paint(Palette.Cream).Upright(new(0.68f, 1.7f, 0.07f), heart => heart.Prism(default, 0.02f, 0, Outline.Heart(0.22f)))));

    /// <summary>
    /// The second ski is lifted by 0.04, the thickness of the first, so that the two cross without
    /// running through each other.
    /// </summary>
    internal static readonly Prop CrossedSkis = new(shape => shape.Upright(Hook, wall => wall
        .At(default, 50, ski => Ski(ski, Lodge.Berry)).At(new(0, 0.04f, 0), -50, ski => Ski(ski, Palette.Cream))));

    internal static readonly Prop Wreath = new(shape => shape.Upright(Hook, wreath => wreath
        .Paint(Lodge.Spruce).Ring(new(0, 0.05f, 0), 0.32f, 0.12f).Paint(Palette.Red).Around(7, berry => berry.Ball(new(0, 0.16f, 0.32f), 0.05f))));

    internal static readonly Prop CheeseRack = new(shape => shape
        .Planks(default, new(1.2f, 0.6f, 0.8f), boards: 3)
        .Paint(WinterFare.Cheese).Row(2, new(0.56f, 0.09f, 0), stack => stack
            .Row(3, new(0.02f, 0.18f, 0), wheel => wheel.Cylinder(new(0, 0.74f, 0), 0.27f, 0.17f, 0.05f))));

    internal static readonly Prop Firewood = new(shape =>
    {
        // Layers hold 4, 3 and 2 billets, and centring puts the upper ones over the gaps below.
        // Billets of radius 0.145 that touch this way rise by 0.29 x sin 60, or about 0.25, per
        // layer.
        for (int layer = 0; layer < 3; layer++)
        {
            // The light core is 0.01 longer than the bark but thinner, so it shows as a cut face
            // at one end only.
            shape.Row(4 - layer, new(0.29f, 0, 0), billet => billet.Upright(new(0, 0.145f + (0.25f * layer), -0.35f), log => log
                .Paint(Log).Cylinder(default, 0.145f, 0.7f, 0).Paint(Palette.LightWood).Cylinder(default, 0.11f, 0.71f, 0)));
        }
    }, detail: 0.6f);

    internal static readonly Prop Hearth = new(shape => shape
        .Paint("#8F94A3", "#BDC0C9", 0, 2).Box(default, new(1.9f, 1.3f, 0.9f), 0.06f).Box(new(0, 1.3f, -0.08f), new(1.1f, 2.1f, 0.7f), 0.06f)
        .Paint("#7C8191").Row(4, new(0.13f, 0.45f, 0), stone => stone.Box(new(0, 2.3f, 0.26f), new(0.4f, 0.2f, 0.06f), 0.02f))
        .Paint(Palette.DarkWood).Box(new(0, 1.25f, 0.03f), new(2.1f, 0.13f, 1), 0.03f).Paint(Snow).Box(new(0, 3.38f, -0.08f), new(1.22f, 0.18f, 0.82f), 0.08f)
        .Paint("#B5451F", "#3A2A2A", 0, 0.8f).Upright(new(0, 0.05f, 0.44f), mouth => mouth.Prism(default, 0.03f, 0, Trimmings.Arch(1.2f, 1)))
        .Glow(Trimmings.Flame, "#FF7A2E", 0.1f, 0.6f).Row(3, new(0.27f, 0, 0), flame => flame
            .Capsule(new(0, 0.22f, 0.46f), new(0.03f, 0.68f, 0.48f), 0.15f, 0.02f))
        .Paint(Palette.Patty).Capsule(new(-0.42f, 0.1f, 0.56f), new(0.42f, 0.1f, 0.56f), 0.08f));

    /// <summary>Woven, with a border of diamonds.</summary>
    internal static Shape Rug(this Shape shape, Vector3 middle, float width, float depth) => shape.At(middle, rug => rug
        .Paint(Lodge.Berry.Shade(0.85f)).Sheet(new(0, 0.003f, 0), width, depth).Paint("#E8D5B5").Sheet(new(0, 0.005f, 0), width - 0.8f, depth - 0.8f)
        .Around(2, half => Diamonds(half, width, depth).At(default, 90, turned => Diamonds(turned, depth, width))));

    internal static void Logs(Shape shape, Theme theme, float length)
    {
        const int Count = 7;
        const float Thick = Walls.Height / Count;
        for (int i = 0; i < Count; i++)
            shape.Paint(Log.Shade(i % 2 == 0 ? 1 : 1.12f)).Box(new(0, i * Thick, -Walls.Thickness / 2), new(length, Thick, Walls.Thickness + 0.04f), 0.12f);
        // Dividing the length by the whole number of bulbs keeps the gap even and at least 0.6: a
        // wall of 2 gets 3 bulbs 0.67 apart, with half a gap at both ends.
        int bulbs = (int)(length / 0.6f);
        shape.Paint(theme.Main).Box(new(0, Walls.Height - 0.04f, -0.2f), new(length, 0.12f, 0.56f), 0.02f)
            .Paint(Snow).Box(new(0, Walls.Height + 0.06f, -0.25f), new(length + 0.1f, 0.3f, 0.68f), 0.14f)
            .Glow(Trimmings.Flame).Row(bulbs, new(length / bulbs, 0, 0), bulb => bulb.Bead(new(0, Walls.Height - 0.12f, 0.04f), new(0.12f, 0.16f, 0.12f)));
    }

    internal static void SnowedLogs(Shape shape, Theme theme, float length)
    {
        // At least one span, because the next line divides by it: a length of 0.5 rounds to 0 and
        // is raised to 1.
        int spans = Math.Max(1, (int)MathF.Round(length / 2.2f));
        // A post is 0.3 wide, so taking that off first makes the outer posts end flush with the
        // wall. A length of 5 gives 2 spans of 2.35 and posts at -2.35, 0 and 2.35, the last one
        // reaching 2.5.
        float span = (length - 0.3f) / spans;
        shape.Paint(Log).Box(default, new(length, 0.24f, 0.3f), 0.1f).Paint(Log.Shade(1.12f)).Box(new(0, 0.22f, 0), new(length, 0.24f, 0.3f), 0.1f)
            .Paint(Snow).Box(new(0, 0.42f, 0), new(length, 0.14f, 0.26f), 0.065f)
            .Row(spans + 1, new(span, 0, 0), post => post
                .Paint(theme.Main).Box(default, new(0.3f, 0.66f, 0.36f), 0.04f).Paint(Snow).Box(new(0, 0.62f, 0), new(0.32f, 0.16f, 0.38f), 0.075f));
    }

    /// <summary>
    /// Draws one border; Rug repeats it for the opposite side, then turned by 90 degrees with the
    /// sizes swapped. A side of 3.2 gets 7 - 1 = 6 diamonds, a side of 7 gets 14. They reach from
    /// 0.08 to 0.32 inside the edge and so stay on the border of 0.4, clear of the inner sheet at
    /// the same height.
    /// </summary>
    static Shape Diamonds(Shape shape, float along, float across) => shape
        .Row((int)(along / 0.45f) - 1, new(0.45f, 0, 0), place => place
            .At(new(0, 0.005f, (across / 2) - 0.2f), 45, diamond => diamond.Sheet(default, 0.17f, 0.17f)));
}
