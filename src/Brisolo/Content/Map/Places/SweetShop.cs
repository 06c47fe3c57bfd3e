/*
 * Draws a sweet shop as a Miniature, with Store for the building, Fair for the ground and Wheel as
 * a separate turning part. Fair draws only the stand of the wheel; both find the same spot through
 * Hub. Candy colours the cabins and the balloons, and its length also sets how many balloons there
 * are.
 */
namespace Brisolo.Content;

/// <summary>The sweet shop like an iced cake, on a fairground with a big wheel and a tent.</summary>
static class SweetShop
{
    /// <summary>
    /// With Hub at 3.1 and cabins of radius 0.44, the lowest cabin clears the ground by 0.36. A
    /// radius above 2.66 would push it into the floor.
    /// </summary>
    const float WheelRadius = 2.3f;

    /// <summary>
    /// Must stay above Toy, whose initialiser copies the value: static fields are set in textual
    /// order, and further down it would still be zero at that moment.
    /// </summary>
    static readonly Vector3 Hub = new(4.1f, 3.1f, -2.6f);
    static readonly Color[] Candy = [Palette.Red, Palette.Yellow, Palette.Teal, Palette.Purple];

    internal static Miniature Toy { get; } = new("#BDEBD3", "#FFD3E2", Store, Fair) { Turning = (Hub, new(0, 0, 14), Wheel) };

    /// <summary>
    /// The walls are 3.4 deep with their front at z = 1, hence the middle at -0.7 for icing,
    /// cherries and cake. The icing starts at 1.95 to lap over walls 2.1 high, and the cake sinks
    /// 0.05 into it.
    /// </summary>
    static void Store(Shape shape) => shape
        .Walls("#FFB3CB", Palette.Purple, new(4.6f, 2.1f, 3.4f))
        .Paint(Palette.White).Box(new(0, 1.95f, -0.7f), new(4.9f, 0.55f, 3.7f), 0.26f)
        .Row(7, new(0.68f, 0, 0), drip => drip.Ball(new(0, 2, 1.05f), new Vector3(0.6f, 0.7f, 0.35f)))
        .Paint(Palette.Red).Mirrored(side => side.Row(2, new(0, 0, 2.8f), cherry => cherry.Ball(new(1.95f, 2.7f, -0.7f), 0.27f)))
        .At(new(0, 2.45f, -0.7f), cake => cake
            .Paint(Palette.Teal).Cone(default, 0.85f, 1.15f, 0.9f)
            .Paint("#FF8FB0").Ring(new(0, 1.1f, 0), 0.9f, 0.38f).Ring(new(0, 1.55f, 0), 0.55f, 0.35f)
            .Ball(new(0, 1.9f, 0), 0.45f).Paint(Palette.Red).Ball(new(0, 2.5f, 0), 0.26f));

    /// <summary>
    /// The legs start at the hub, 0.3 behind the wheel, and drop by Hub.Y, so they reach the ground
    /// wherever Hub is moved.
    /// </summary>
    static void Fair(Shape shape) => shape
        .Paint(Palette.White).At(Hub - new Vector3(0, 0, 0.3f), stand => stand.Mirrored(leg => leg.Capsule(default, new(1.3f, -Hub.Y, 0), 0.12f)))
        .At(new(-4.2f, 0, -2), tent => tent
            .Paint(Palette.Cream).Cylinder(default, 1.7f, 1.4f).Striped(new(0, 1.4f, 0), 2, 1.7f, Palette.Red, 16)
            .Paint(Palette.Navy).Ball(new(0, 0.3f, 1.55f), new Vector3(1, 1.7f, 0.5f)).Paint(Palette.Yellow).Ball(new(0, 3.15f, 0), 0.2f))
        .At(new(3.9f, 0, 2.9f), ride => ride
            .Paint(Palette.Yellow).Cylinder(default, 1.35f, 0.2f).Cylinder(default, 0.25f, 1.5f)
            .Paint(Palette.White).Around(6, horse => horse
                .Cylinder(new(0, 0, 1.05f), 0.04f, 1.5f, 0).Ball(new(0, 0.6f, 1.05f), new Vector3(0.6f, 0.34f, 0.28f)))
            .Striped(new(0, 1.5f, 0), 1.5f, 0.8f, Palette.Purple))
        .At(new(-3, 0, 3.4f), Balloons)
        .Each(Lollipop, (-5.4f, 1.6f), (-4.6f, 3.6f), (-0.6f, -4.6f), (6.2f, 0.6f));

    /// <summary>
    /// Drawn flat round its own origin, then stood up by Upright, so the turn of 45 degrees per
    /// spoke runs about the wheel's axle.
    /// </summary>
    static void Wheel(Shape shape) => shape.Upright(default, wheel =>
    {
        wheel.Paint(Palette.White).Ring(default, WheelRadius, 0.08f).Ring(default, WheelRadius / 2, 0.05f).Paint(Palette.Yellow).Ball(default, 0.35f);
        for (int i = 0; i < 8; i++)
        {
            // Four colours go round twice, so cabins opposite each other, such as 1 and 5, match.
            Color color = Candy[i % Candy.Length];
            wheel.At(default, 45 * i, spoke => spoke
                .Paint(Palette.White).Capsule(default, new(0, 0, WheelRadius), 0.05f).Paint(color).Ball(new(0, 0, WheelRadius), 0.44f));
        }
    });

    static void Balloons(Shape shape)
    {
        shape.Paint(Palette.Sky).Box(default, new(0.9f, 0.6f, 0.6f), 0.1f);
        for (int i = 0; i < Candy.Length; i++)
        {
            // The 1.5 centres four balloons, at x = -0.57, -0.19, 0.19 and 0.57, and needs
            // changing with the length of Candy. Odd ones hang 0.4 higher, which keeps neighbours
            // apart.
            var top = new Vector3(0.38f * (i - 1.5f), 1.7f + (0.4f * (i % 2)), 0);
            shape.Paint(Palette.White).Capsule(new(0, 0.6f, 0), top, 0.02f).Paint(Candy[i]).Ball(top, new Vector3(0.55f, 0.66f, 0.55f));
        }
    }

    static void Lollipop(Shape shape) => shape
        .Paint(Palette.White).Cylinder(default, 0.08f, 1.6f).Ring(new(0, 1.9f, 0), 0.56f, 0.08f).Paint(Palette.Pink).Ball(new(0, 1.9f, 0), 0.58f);
}
