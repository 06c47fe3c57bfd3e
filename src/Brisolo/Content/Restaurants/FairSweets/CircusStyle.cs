/*
 * Gives the sweet shop's furniture its look by overriding HouseStyle: tables, chairs, panels, the
 * gateway and the colours of cloth, worktop and rug. Each method draws into the shape it is given,
 * and isFine picks the richer version. Tabletops and seats are measured down from Height and
 * SeatHeight, so they follow if those change.
 */
using static Brisolo.Content.Tables;

namespace Brisolo.Content;

/// <summary>Peppermints for tables, little cakes for stools, and counters like the drums of a circus.</summary>
sealed class CircusStyle : HouseStyle
{
    public override (Color Frame, Color Cloth) Upholstery => (Candies.Violet, Trimmings.Icing);

    protected override Color Worktop => Palette.White;

    protected override (Color Ground, Color Pattern) Rug => ("#7FD6BC", Palette.White);

    /// <summary>
    /// The disc ends at Height - 0.01 and the stripes lie 0.004 above that, so they show on top
    /// without passing Height.
    /// </summary>
    public override void Table(Shape shape, bool isFine) => shape
        .Paint(Palette.White).Cone(default, 0.34f, 0.1f, 0.12f).Cylinder(default, 0.1f, Height - 0.1f, 0)
        .Paint(Palette.Red).Row(3, new(0, 0.15f, 0), stripe => stripe.Cylinder(new(0, 0.3f, 0), 0.105f, 0.07f, 0))
        .Paint(isFine ? Palette.Gold : Candies.Violet).Cylinder(new(0, Height - 0.15f, 0), 0.68f, 0.14f, 0.06f)
        .Striped(new(0, Height - 0.006f, 0), 0.6f, 0, isFine ? Palette.Red : Candies.Pink, wedges: 16);

    public override void Chair(Shape shape, bool isFine)
    {
        shape.Paint(isFine ? Candies.Violet : Palette.Teal).Prism(default, SeatHeight - 0.12f, 0, Outline.Star(12, 0.24f, 0.2f))
            .Paint(isFine ? Trimmings.Icing : Palette.Mint).Cylinder(new(0, SeatHeight - 0.15f, 0), 0.28f, 0.17f, 0.08f);
        if (isFine)
        {
            shape.Paint(Palette.White).Cylinder(new(0, SeatHeight - 0.1f, -0.26f), 0.025f, 0.3f, 0).Upright(new(0, SeatHeight + 0.33f, -0.3f), lolly => lolly
                .Paint(Palette.Yellow).Cylinder(default, 0.22f, 0.08f).Paint(Candies.Pink).Prism(new(0, -0.01f, 0), 0.1f, 0, Outline.Star(5, 0.16f, 0.07f)));
        }
    }

    /// <summary>
    /// Divide calls back for each part with its number and its own width. The pennant is a triangle
    /// as wide as the part, so neighbours meet at their corners.
    /// </summary>
    protected override void Panel(Shape shape, float width, float height) => Divide(
        shape.Paint(Palette.White).Box(default, new(width, height, 0.06f), 0),
        width,
        0.45f,
        (part, i, own) => Badge(part, i % 2 == 0 ? Candies.Pink : Candies.Violet, 0, 0.045f, [(-own / 2, 0), (own / 2, 0), (0, height - 0.1f)])
            .Paint(Palette.Yellow).Bead(new(0, height - 0.16f, 0.05f), new(0.13f)));

    /// <summary>Balloons from one stick of rock to the other.</summary>
    public override void Gateway(Shape shape)
    {
        shape.Mirrored(side => side
            .Paint(Palette.White).Cylinder(new(Post, 0, 0), 0.15f, 2.1f)
            .Paint(Palette.Red).Row(5, new(0, 0.4f, 0), stripe => stripe.Cylinder(new(Post, 0.9f, 0), 0.16f, 0.2f, 0)));
        // The 2.1 is also the height of the posts, so the two have to change together.
        foreach ((int i, Vector3 place) in Bow(2.1f, 1.25f, 12).Index())
            shape.Paint(Candies.Colors[i % Candies.Colors.Length]).Ball(place, 0.25f);
    }
}
