/*
 * Draws the plants of the island and its volcano. Frond and Blossom are the two building blocks:
 * palms, ferns, sprouts, the totem's hair and the volcano's foot are made of fronds, while bushes,
 * rails, panels and the gateway's neighbours in BeachStyle carry blossoms. Both draw around their
 * own origin, a frond along z and a blossom facing up, so the caller turns them into place.
 */
namespace Brisolo.Content;

/// <summary>What grows on the island, and its volcano.</summary>
static class Jungle
{
    static readonly Color Rock = "#8A7470";
    static readonly Color Lava = "#FF7A2E";

    /// <summary>It leans forward.</summary>
    internal static readonly Prop Palm = new(
        shape =>
        {
            const int Rings = 8;
            // Each ring widens upwards and ends wider than the next begins, 0.24 against 0.181 for
            // the first two, which gives the trunk its steps.
            for (int i = 0; i < Rings; i++)
                shape.Paint(i % 2 == 0 ? "#B98450" : "#C99862").Along(Trunk(i), Trunk(i + 1), ring => ring
                    .Cone(default, 0.19f - (0.009f * i), 0.24f - (0.01f * i), 0.48f, 0));
            shape.At(Trunk(Rings), crown => crown
                .Paint(Palette.Patty).Around(3, nut => nut.Ball(new(0, -0.15f, 0.24f), 0.17f))
                .Around(7, frond => Frond(frond, Palette.DarkLeaf, rise: 12, size: 1))
                .At(new(0, 0.1f, 0), 25, young => young.Around(5, frond => Frond(frond, "#6CC654", rise: 42, size: 0.8f))));

            // The bend grows with the square of the ring, so the trunk leaves the ground upright:
            // ring 4 is 0.256 forward, and ring 8, where the crown sits, 1.024 forward and 3.52
            // up.
            static Vector3 Trunk(int ring) => new(0, 0.44f * ring, 0.016f * ring * ring);
        },
        detail: 0.7f);

    internal static readonly Prop Fern = new(shape => shape
        .Around(6, frond => Frond(frond, Palette.Leaf, rise: 50, size: 0.6f))
        .At(default, 30, inner => inner.Around(4, frond => Frond(frond, "#8AD65E", rise: 72, size: 0.5f))));

    internal static readonly Prop Sprout = new(shape => shape.Around(5, frond => Frond(frond, "#8AD65E", rise: 50, size: 0.17f)));

    /// <summary>
    /// Along points each side flower from the bush outwards and up, so that a blossom drawn facing
    /// up looks away from the leaves.
    /// </summary>
    internal static readonly Prop Blossoms = new(
        shape => shape
            .Paint(Palette.DarkLeaf, Palette.Leaf, 0, 0.8f).Dome(default, 0.55f, 0.85f).Around(3, lobe => lobe.Dome(new(0, 0, 0.35f), 0.38f, 0.55f))
            .At(new(0, 0.86f, 0), top => Blossom(top, Palette.Yellow, 0.2f))
            .Around(5, side => side.Along(new(0, 0.58f, 0.46f), new(0, 1.3f, 1.1f), flower => Blossom(flower, Island.Hibiscus, 0.21f))),
        detail: 0.7f);

    internal static readonly Prop Boulder = new(
        shape => shape.Paint(Rock, Rock.Shade(1.25f), 0, 0.7f).Dome(default, 0.6f, 0.7f).Dome(new(0.55f, 0, -0.25f), 0.35f, 0.38f),
        detail: 0.5f);

    internal static readonly Prop Volcano = new(shape =>
    {
        // The pairs are radius and height: up the slope to the rim at 3, across it, then down to
        // the crater floor at 2.8.
        shape.Paint("#6DBE58", Rock, 0.3f, 1.3f)
            .Lathe(default, 0.1f, (0, 0), (2.7f, 0), (2.1f, 0.5f), (1.55f, 1.3f), (1.15f, 2.2f), (0.95f, 3), (0.7f, 3), (0.6f, 2.8f), (0, 2.8f))
            .Paint(Lava).Ring(new(0, 2.98f, 0), 0.84f, 0.16f).Paint(Palette.Yellow).Dome(new(0, 2.85f, 0), 0.72f, 0.22f);
        // Each stream has an angle and the depth it runs down. Its end follows the slope: 1.7 down
        // gives height 1.3 and a distance of 0.88 + 0.34 + 0.289, about 1.51, where the cone's
        // radius is 1.55. A new cone profile needs a new formula, or the lava sinks in or floats.
        foreach ((float angle, float down) in new[] { (0f, 1.7f), (42, 0.7f), (-38, 1), (95, 1.3f), (-100, 0.8f), (170, 1.2f) })
        {
            shape.At(default, angle, side => side.Paint(Palette.Red, Lava, 1.2f, 3)
                .Capsule(new(0, 2.92f, 0.88f), new(0, 3 - down, 0.88f + (0.2f * down) + (0.1f * down * down)), 0.17f, 0.13f));
        }

        shape.At(default, 20, foot => foot
            .Around(6, side => side.At(new(0, 0.1f, 2.5f), plant => plant.Around(6, frond => Frond(frond, Palette.DarkLeaf, rise: 55, size: 0.4f)))));
    });

    internal static readonly Prop Smoke = new(shape => shape
        .Paint("#E8E2E4", Palette.White, 0, 1).Ball(default, 0.3f).Ball(new(0.2f, 0.55f, 0), 0.42f)
        .Ball(new(0.6f, 1.15f, 0), 0.55f).Ball(new(1.15f, 1.25f, 0), 0.4f).Ball(new(0.15f, 1.25f, 0), 0.33f));

    /// <summary>It looks up.</summary>
    internal static void Blossom(Shape shape, Color color, float radius) => shape
        .Paint(color).Around(5, petal => petal.Prism(new(0, 0, 0.55f * radius), 0.03f, 0, Outline.Circle(0.46f * radius, steps: 8)))
        .Paint(Palette.Cream).Bead(new(0, 0.04f, 0), new(0.6f * radius));

    /// <summary>A leaf along z, 2 long, that sets out upwards by <paramref name="rise"/> degrees and droops piece by piece.</summary>
    internal static void Frond(Shape shape, Color color, float rise, float size) => shape.Scale(new(size), leaf =>
    {
        // Four pieces of 0.5 make the length of 2, before scaling. Each bends 24 degrees further
        // down than the last: with a rise of 50 they tilt by -50, -26, -2 and 22, and negative
        // means upwards.
        const float Piece = 0.5f, Droop = 24;
        // Widths at the five joints. A piece starts at three quarters of its joint's width,
        // narrower than the last one ended, which notches the edge of the leaf.
        float[] widths = [0.06f, 0.27f, 0.34f, 0.26f, 0.02f];
        Vector3 joint = default;
        for (int i = 0; i < widths.Length - 1; i++)
        {
            var angles = new Vector3((i * Droop) - rise, 0, 0);
            (float near, float far) = (0.75f * widths[i], widths[i + 1]);
            // Pieces are drawn 0.04 longer than Piece, so they overlap where the leaf bends.
            leaf.Paint(color.Shade(1 + (0.05f * i)))
                .At(joint, at => at.Turn(angles, piece => piece.Prism(default, 0.04f, 0, (-near, 0), (near, 0), (far, Piece + 0.04f), (-far, Piece + 0.04f))));
            // Moves on by Piece without the overlap and with the same angles as the drawing above;
            // if the two differ, the leaf comes apart at its joints.
            joint += Vector3.Transform(Piece * Vector3.UnitZ, Turns.FromAngles(angles));
        }
    });
}
