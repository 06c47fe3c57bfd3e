/*
 * Builds the street's houses and clock tower as Props. House wraps Draw with two colours and a
 * number of storeys, and Draw stacks walls, ledges, roof and chimney upwards from the height of
 * the eaves. ShopFront, Window and Mansard each draw one piece for the side that faces +z, and
 * Around turns copies of it to the other sides. This works because the plan is a square centred on
 * the origin.
 */
namespace Brisolo.Content;

/// <summary>Houses with a shop below and a slate roof above, which stand wall to wall, and the tower among them.</summary>
static class TownHouses
{
    /// <summary>
    /// Walls, windows and roof are all measured from this width; the fixed sizes, such as the
    /// window spacing of 1.75, are not and must still fit if it changes.
    /// </summary>
    internal const float Width = 5.8f;      // metres; they are as deep

    const float Shop = 2.3f;
    const float Storey = 1.6f;
    const float Half = Width / 2;
    const float Coarse = 0.6f;

    static readonly Color Slate = "#66739A";
    static readonly Color Pane = "#7FA9C9";

    internal static readonly Prop[] All =
    [
        House("#F7C6CF", Cafe.BottleGreen, 2), House("#FBE9C8", Palette.Navy, 1),
        House("#BFD9EE", Palette.Red, 2), House("#FBDD96", Palette.Blue, 1), House("#D9CBEE", Palette.Orange, 2),
    ];

    /// <summary>
    /// The ledges lie at 4.65 ± 1.25, so 3.4 and 5.9, and the dial with its ring spans 3.71 to 5.79
    /// between them. The dome starts at 6.1, the top of the upper ledge. Inside Upright, Around
    /// turns about the dial's own axis, which puts the twelve marks in a circle on its face.
    /// </summary>
    internal static readonly Prop ClockTower = new(shape => shape
        .Paint("#E3CDAA", "#F6E7CB", 0, 6).Box(default, new(3, 6, 3), 0.05f)
        .Paint(Palette.White).Row(2, new(0, 2.5f, 0), ledge => ledge.Box(new(0, 4.65f, 0), new(3.35f, 0.2f, 3.35f), 0.04f))
        .Around(4, side => side
            .Upright(new(0, 4.75f, 1.5f), dial => dial
                .Paint(Palette.Gold).Ring(default, 0.95f, 0.09f).Paint(Palette.White).Cylinder(default, 0.93f, 0.04f, 0)
                .Paint(Palette.Navy).Around(12, hour => hour.Sheet(new(0, 0.05f, 0.75f), 0.07f, 0.16f))
                .Capsule(new(0, 0.07f, 0), new(0, 0.07f, 0.62f), 0.04f).Capsule(new(0, 0.07f, 0), new(-0.36f, 0.07f, -0.2f), 0.05f))
            .Paint(Palette.DarkGlass).Upright(new(0, 1.5f, 1.5f), window => window.Prism(default, 0.03f, 0, Trimmings.Arch(0.8f, 1.5f))))
        .Paint("#4FA391", "#86CDB9", 6, 8).Dome(new(0, 6.1f, 0), 1.5f, 1.5f).Cylinder(new(0, 7.5f, 0), 0.3f, 0.5f)
        .Paint(Palette.Gold).Cone(new(0, 8, 0), 0.38f, 0.02f, 0.9f));

    static Prop House(Color wall, Color awning, int storeys) => new(shape => Draw(shape, wall, awning, storeys), Coarse, "TownHouse");

    static void Draw(Shape shape, Color wall, Color awning, int storeys)
    {
        // One storey puts the eaves at 3.9, two at 5.5. The window rows are centred between shop
        // and eaves: with two storeys the middle is 3.9 - 0.6 = 3.3, so the windows start at 2.5
        // and 4.1, and the upper ones, 1.2 tall, end at 5.3, below the eaves.
        float eaves = Shop + (storeys * Storey);
        shape.Paint(wall.Shade(0.92f), wall, 0, eaves).Box(default, new(Width, eaves, Width), 0.03f)
            .Paint(Palette.White).Box(new(0, Shop - 0.1f, 0), new(Width + 0.1f, 0.12f, Width + 0.1f), 0)
            .Box(new(0, eaves, 0), new(Width + 0.2f, 0.15f, Width + 0.2f), 0)
            .Around(2, front => ShopFront(front, awning))
            .Around(4, side => side
                .Row(3, new(1.75f, 0, 0), column => column.Row(storeys, new(0, Storey, 0), row => row.At(new(0, ((Shop + eaves) / 2) - 0.6f, Half), Window)))
                .At(new(0, eaves + 0.15f, 0), Mansard))
            .Paint(Slate.Shade(1.2f)).Box(new(0, eaves + 1.4f, 0), new(Width - 1.2f, 0.12f, Width - 1.2f), 0.04f)
            .Paint(Palette.Cream).Box(new(1.7f, eaves + 1.5f, 0), new(0.5f, 0.6f, 1.5f), 0)
            .Paint(Palette.Clay).Row(3, new(0, 0, 0.45f), pot => pot.Cylinder(new(1.7f, eaves + 2.1f, 0), 0.13f, 0.35f, 0));
    }

    /// <summary>
    /// Panes and door are 0.14 deep against the 0.1 of the painted front, so they stand 0.02 out of
    /// it.
    /// </summary>
    static void ShopFront(Shape shape, Color color) => shape
        .Paint(color.Shade(0.85f)).Box(new(0, 0, Half), new(Width - 0.7f, 2, 0.1f), 0)
        .Paint("#FFE3A8").Row(2, new(3.1f, 0, 0), window => window.Box(new(0, 0.45f, Half), new(1.6f, 1.3f, 0.14f), 0))
        .Paint(Palette.DarkGlass).Box(new(0, 0.1f, Half), new(0.9f, 1.65f, 0.14f), 0)
        .Awning(new(0, 2.15f, Half), Width - 0.6f, 0.6f, color);

    static void Window(Shape shape) => shape
        .Paint(Palette.White).Box(default, new(0.86f, 1.2f, 0.08f), 0)
        .Paint(Pane).Row(2, new(0.37f, 0, 0), pane => pane.Box(new(0, 0.08f, 0.01f), new(0.31f, 1.04f, 0.08f), 0))
        .Paint(Palette.Navy).Box(new(0, 0, 0.12f), new(1, 0.22f, 0.22f), 0)
        .Paint(Palette.Red).Row(3, new(0.3f, 0, 0), flower => flower.Bead(new(0, 0.28f, 0.14f), new(0.28f, 0.2f, 0.2f)));

    /// <summary>One steep side of the roof, with two dormers.</summary>
    static void Mansard(Shape shape) => shape
        .Paint(Slate).Face(new(Half, 0, Half), new(Half - 0.6f, 1.3f, Half - 0.6f), new(0.6f - Half, 1.3f, Half - 0.6f), new(-Half, 0, Half))
        .Row(2, new(2.2f, 0, 0), dormer => dormer.Upright(new(0, 0.15f, Half - 0.6f), window => window
            .Paint(Palette.White).Prism(default, 0.55f, 0, Trimmings.Arch(0.75f, 0.9f))
            .Paint(Pane).Prism(new(0, 0, 0.1f), 0.57f, 0, Trimmings.Arch(0.52f, 0.68f))));
}
