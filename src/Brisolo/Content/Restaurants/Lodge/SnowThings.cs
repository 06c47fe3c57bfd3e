/*
 * Holds the snowy outdoor props and the helpers they share: SnowedFir draws all the firs at
 * different sizes, Sporting the body of skiers and skaters, and Ski the skis on feet, rack and
 * lodge wall. Most props pass a lambda to Prop, while Skiers and Skaters are arrays with one prop
 * per anorak colour. The helpers that return the Shape let a caller go on drawing on it.
 */
namespace Brisolo.Content;

/// <summary>What stands in the snow.</summary>
static class SnowThings
{
    internal static readonly Color Snow = "#F1F6FF";

    /// <summary>
    /// Must stay above Skiers and Skaters. Static fields are set in the order they are written, and
    /// those two read this array at once, so below them it would still be null.
    /// </summary>
    static readonly Color[] Anoraks = [Palette.Red, Palette.Yellow, Palette.Blue, Palette.Pink];

    internal static readonly Prop Fir = new(shape => SnowedFir(shape, 1), detail: 0.6f);

    internal static readonly Prop TallFir = new(shape => SnowedFir(shape, 1.45f), detail: 0.6f);

    internal static readonly Prop YoungFir = new(shape => SnowedFir(shape, 0.45f), detail: 0.7f);

    /// <summary>
    /// The star's height of 4.6 is in unscaled metres, as SnowedFir scales only what it draws
    /// itself; at 1.5 the tip of the tree is at about 4.49.
    /// </summary>
    internal static readonly Prop DressedFir = new(shape =>
    {
        SnowedFir(shape, 1.5f).Paint(Palette.Gold).Upright(new(0, 4.6f, -0.05f), star => star.Prism(default, 0.12f, 0.04f, Outline.Star(5, 0.4f, 0.18f)));
        // Three rings of 8 balls, 45 degrees apart, with each ring turned 20 further. Height and
        // distance change by 1.05 and 0.33, which are SnowedFir's steps of 0.7 and 0.22 times 1.5,
        // so the balls follow the rims of the cones. Ball 9 is in the second ring at 425 degrees,
        // or 65.
        for (int i = 0; i < 24; i++)
            shape.Paint(Anoraks[i % Anoraks.Length])
                .At(default, (45 * i) + (20 * (i / 8)), side => side.Ball(new(0, 0.72f + (1.05f * (i / 8)), 1.42f - (0.33f * (i / 8))), 0.13f));
    });

    internal static readonly Prop Drift = new(shape => shape
        .Paint("#D5E2F6", Snow, -0.05f, 0.15f).Dome(new(0, -0.05f, 0), 0.6f, 0.25f).Dome(new(0.55f, -0.05f, 0.2f), 0.36f, 0.17f), detail: 0.6f);

    /// <summary>
    /// The second print is 0.3 ahead, half of the 0.6 between steps, so left and right alternate
    /// evenly.
    /// </summary>
    internal static readonly Prop Tracks = new(shape => shape.Paint("#C2D1EA")
        .Row(3, new(0, 0, 0.6f), step => step.Bead(new(0.12f, 0, 0), new(0.14f, 0.01f, 0.26f)).Bead(new(-0.12f, 0, 0.3f), new(0.14f, 0.01f, 0.26f))));

    /// <summary>
    /// The lower ball sinks 0.1 into the ground, and the scarf at 0.75 covers the seam where the
    /// two balls meet, near 0.74.
    /// </summary>
    internal static readonly Prop Snowman = new(shape => shape
        .Paint("#D5E2F6", Snow, 0, 0.5f).Ball(new(0, 0.34f, 0), 0.44f).Ball(new(0, 0.98f, 0), 0.31f)
        .Paint(Lodge.Berry).Ring(new(0, 0.75f, 0), 0.25f, 0.075f).Capsule(new(0.15f, 0.72f, 0.28f), new(0.2f, 0.45f, 0.4f), 0.06f)
        .Paint(Palette.Orange).Capsule(new(0, 0.99f, 0.28f), new(0, 0.97f, 0.56f), 0.055f, 0.015f)
        .Paint(Palette.Navy).Cylinder(new(0, 1.22f, -0.04f), 0.27f, 0.04f, 0).Cylinder(new(0, 1.24f, -0.04f), 0.18f, 0.26f)
        .Mirrored(eye => eye.Ball(new(0.11f, 1.09f, 0.265f), 0.04f))
        .Paint(Palette.Patty).Mirrored(arm => arm.Capsule(new(0.35f, 0.55f, 0), new(0.72f, 0.85f, 0), 0.025f)));

    /// <summary>
    /// Posts stand at -0.5 and 0.5 under rails 2 long, so pieces joined end to end keep their posts
    /// 1 m apart. The upper rail ends at 0.49, where its snow begins.
    /// </summary>
    internal static readonly Prop RailFence = new(shape => shape
        .Paint(Palette.DarkWood).Row(2, new(1, 0, 0), post => post.Box(default, new(0.12f, 0.6f, 0.12f), 0.02f))
        .Row(2, new(0, 0.24f, 0), rail => rail.Box(new(0, 0.28f, 0), new(2, 0.09f, 0.07f), 0))
        .Paint(Snow).Box(new(0, 0.49f, 0), new(2, 0.07f, 0.1f), 0.03f));

    internal static readonly Prop LanternPost = new(shape => shape
        .Paint(Palette.DarkWood).Box(default, new(0.15f, 2, 0.15f), 0.02f).Glow(Trimmings.Flame).Box(new(0, 2, 0), new(0.3f, 0.36f, 0.3f), 0.04f)
        .Paint(Lodge.Berry).Cone(new(0, 2.34f, 0), 0.32f, 0.1f, 0.16f).Paint(Snow).Dome(new(0, 2.42f, 0), 0.24f, 0.16f));

    internal static readonly Prop SkiRack = new(shape =>
    {
        shape.Paint(Palette.DarkWood).Box(new(0, 0.85f, -0.2f), new(1.7f, 0.08f, 0.08f), 0)
            .Mirrored(post => post.Box(new(0.8f, 0, -0.2f), new(0.1f, 1, 0.1f), 0.02f));
        // Six skis from x = -0.6 to 0.6. The whole division i / 2 gives neighbours one colour,
        // which makes three pairs. A turn of 90 degrees stands a ski up, and the other 14 lean it.
        for (int i = 0; i < 6; i++)
            shape.At(new((0.24f * i) - 0.6f, 0.72f, -0.06f), slot => slot.Turn(new(-104, 0, 0), ski => Ski(ski, Anoraks[i / 2])));
    });

    internal static readonly Prop Sledge = new(shape => shape
        .Paint(Lodge.Berry)
        .Mirrored(side => side.Tube(0.035f, 0.2f, new(0.25f, 0.04f, -0.55f), new(0.25f, 0.04f, 0.6f), new(0.25f, 0.4f, 0.6f), new(0.25f, 0.34f, 0.35f))
            .Row(2, new(0, 0, 0.6f), leg => leg.Cylinder(new(0.25f, 0.04f, -0.1f), 0.03f, 0.24f, 0)))
        .Paint(Palette.Wood).Row(4, new(0.15f, 0, 0), slat => slat.Box(new(0, 0.27f, -0.1f), new(0.12f, 0.04f, 0.95f), 0.01f)));

    /// <summary>
    /// Skis go at x = 0.13, where Sporting puts the feet. Mountains draws its tracks to the same
    /// width.
    /// </summary>
    internal static readonly Prop[] Skiers = [.. Anoraks.Select(color =>
        new Prop(shape => Sporting(shape, color).Mirrored(foot => foot.At(new(0.13f, 0, 0.1f), ski => Ski(ski, color))), 0.7f, "Skier"))];

    internal static readonly Prop[] Skaters = [.. Anoraks.Select(color => new Prop(shape => Sporting(shape, color), 0.7f, "Skater"))];

    /// <summary>It lies along z.</summary>
    internal static void Ski(Shape shape, Color color) => shape
        .Paint(color).Prism(default, 0.04f, 0.01f, Outline.Rounded(0.15f, 1.5f, 0.07f)).Paint(Palette.Iron).Box(default, new(0.11f, 0.08f, 0.24f), 0);

    /// <summary>
    /// Body and head lie further forward (z up to 0.2) than the knees, for a crouch. The feet stay
    /// at x = 0.13, which Skiers relies on.
    /// </summary>
    static Shape Sporting(Shape shape, Color anorak) => shape
        .Paint(Palette.Navy).Mirrored(leg => leg.Capsule(new(0.13f, 0.1f, 0), new(0.1f, 0.45f, -0.04f), 0.1f))
        .Paint(anorak).Capsule(new(0, 0.55f, -0.02f), new(0, 0.72f, 0.1f), 0.23f)
        .Mirrored(arm => arm.Capsule(new(0.2f, 0.78f, 0.1f), new(0.48f, 0.62f, 0), 0.08f))
        .Dome(new(0, 1.2f, 0.18f), 0.29f, 0.26f).Paint(Palette.White).Ring(new(0, 1.21f, 0.18f), 0.27f, 0.045f).Ball(new(0, 1.5f, 0.18f), 0.08f)
        .Paint("#FFD0A8").Ball(new(0, 1.1f, 0.2f), 0.27f).Paint(Palette.Iron).Mirrored(eye => eye.Bead(new(0.1f, 1.1f, 0.45f), new(0.05f, 0.07f, 0.03f)));

    static Shape SnowedFir(Shape shape, float size) => shape.Scale(new(size), tree =>
    {
        tree.Paint(Palette.Patty).Cylinder(new(0, -0.1f, 0), 0.14f, 0.7f, 0);
        // Tiers start at 0.45, 1.15 and 1.85 with radii 0.95, 0.73 and 0.51. The snow of a tier
        // ends 1.14 above its foot, and the next tier starts after 0.7, so they interlock and no
        // trunk shows between them. The tip is at 2.99 before scaling.
        for (int layer = 0; layer < 3; layer++)
        {
            (float foot, float radius) = (0.45f + (0.7f * layer), 0.95f - (0.22f * layer));
            tree.Paint(Lodge.Spruce).Cone(new(0, foot, 0), radius, 0.5f * radius, 0.5f, 0.03f)
                .Paint(Snow).Cone(new(0, foot + 0.36f, 0), 0.76f * radius, 0.06f, 0.78f, 0.03f);
        }
    });
}
