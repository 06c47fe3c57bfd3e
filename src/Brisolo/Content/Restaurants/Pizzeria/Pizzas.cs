/*
 * Draws the pizzeria's dishes, its emblem, its roadside sign and the cookers. Dishes joins a
 * drawing to the machine that makes it, and one Pizza drawing serves the sign, the served dish and
 * the oven at different scales. In the cookers, pieces drawn after Bone with a bone from Cookers
 * move with it, until Bone(0) returns to the still body. Keep that closing call, or pieces added
 * later will move as well.
 */
namespace Brisolo.Content;

/// <summary>What the pizzeria sells, and the machines that make it.</summary>
static class Pizzas
{
    static readonly Color Dough = "#E3A558";
    static readonly Color Cheese = "#FFD964";
    static readonly Color Pasta = "#F8DB86";

    /// <summary>
    /// The pizza is enlarged 3.6 times across but just 1.8 times in thickness, so it stays flat,
    /// and is then tilted by 58 degrees to show its face.
    /// </summary>
    internal static readonly Prop PizzaSign = new(shape => shape
        .Paint(Palette.White).Cylinder(default, 0.09f, 2.4f).Paint(Pizzeria.Basil).Cone(default, 0.3f, 0.14f, 0.5f)
        .At(new(0, 2.75f, 0.1f), top => top.Turn(new(58, 0, 0), tilted => tilted.Scale(new(3.6f, 1.8f, 3.6f), Pizza))), detail: 1.8f);

    /// <summary>
    /// Makes fresh items at each read; the theme reads it once and keeps what it got.
    /// </summary>
    internal static MenuItem[] Dishes =>
    [
        new(BoardedPizza, Cookers.Of(StoneOven, "Steam")),
        new(Orangeade, Cookers.Of(OrangeMill)),
        new(Spaghetti, Cookers.Of(PastaPot, "Steam")),
    ];

    /// <summary>
    /// The crust is stroked after the cheese so that it covers the slice's upper edge, and the
    /// toppings come last to lie on top.
    /// </summary>
    internal static void Emblem(Pen pen) => pen
        .Path("M14 26Q48 6 82 26L48 92Z").Solid(Cheese)
        .Path("M14 24Q48 4 82 24").Stroke("#D18A38", 13)
        .Circle(38, 38, 8).Fill(Pizzeria.Tomato).Circle(59, 40, 7).Fill(Pizzeria.Tomato).Circle(48, 64, 7).Fill(Pizzeria.Tomato)
        .Oval(46, 50, 6, 3).Fill(Pizzeria.Basil).Oval(52, 28, 5, 3).Fill(Pizzeria.Basil);

    /// <summary>
    /// Built around the origin with its base at 0, so that callers can scale and place it freely.
    /// The cheese starts at 0 too, but shows just from 0.05, where the dough ends, up to 0.07,
    /// where the tomato slices begin.
    /// </summary>
    static void Pizza(Shape shape) => shape
        .Paint(Dough).Cylinder(default, 0.24f, 0.05f, 0.01f).Ring(new(0, 0.05f, 0), 0.23f, 0.045f)
        .Paint(Cheese).Cylinder(default, 0.21f, 0.07f, 0)
        .Paint(Pizzeria.Tomato).Around(5, slice => slice.Cylinder(new(0, 0.07f, 0.125f), 0.046f, 0.014f, 0))
        .Paint(Pizzeria.Basil).Around(3, leaf => leaf.Bead(new(0, 0.08f, 0.035f), new(0.045f, 0.02f, 0.07f)));

    /// <summary>
    /// The foot ends at 0.08, the plate at 0.11, and the pizza stands on that. Stretching it by 1.4
    /// in height alone makes it thicker without overhanging more.
    /// </summary>
    static void BoardedPizza(Shape shape) => shape
        .Paint(Pizzeria.Basil).Cone(default, 0.16f, 0.22f, 0.08f, 0.01f).Paint(Palette.White).Cylinder(new(0, 0.08f, 0), 0.285f, 0.03f, 0.01f)
        .At(new(0, 0.11f, 0), plate => plate.Scale(new(1, 1.4f, 1), Pizza));

    static void Orangeade(Shape shape) => shape
        .Paint("#F0642F", Palette.Orange, 0.05f, 0.3f).Lathe(default, 0.02f, (0, 0), (0.12f, 0), (0.19f, 0.12f), (0.15f, 0.33f), (0, 0.33f))
        .Paint(Palette.White).Ring(new(0, 0.33f, 0), 0.15f, 0.02f)
        .Paint(Pizzeria.Basil).Capsule(new(0.03f, 0.3f, 0), new(0.1f, 0.46f, 0), 0.018f).Bead(new(-0.06f, 0.36f, 0.02f), new(0.14f, 0.05f, 0.09f));

    /// <summary>
    /// The coils shrink from 0.19 to 0.1 as they rise, and two are shifted by 0.01 so that the heap
    /// looks less regular.
    /// </summary>
    static void Spaghetti(Shape shape) => shape
        .Paint(Palette.White).Cone(default, 0.15f, 0.28f, 0.13f, 0.02f).Paint(Pizzeria.Basil).Ring(new(0, 0.13f, 0), 0.265f, 0.016f)
        .Paint(Pasta).Ring(new(0, 0.15f, 0), 0.19f, 0.035f).Ring(new(0.01f, 0.2f, 0), 0.15f, 0.035f).Ring(new(0, 0.24f, 0.01f), 0.1f, 0.035f)
        .Paint(Pizzeria.Tomato).Dome(new(0, 0.25f, 0), 0.1f, 0.07f).Paint(Palette.Leaf).Bead(new(0.02f, 0.33f, 0), new(0.1f, 0.03f, 0.06f))
        .Paint(Palette.Patty).Around(3, ball => ball.Ball(new(0, 0.24f, 0.16f), 0.05f));

    /// <summary>A dome with a fire in its mouth, before which a pizza is tossed.</summary>
    static void StoneOven(Shape shape, Color metal) => shape
        .Paint(Palette.Brick, Palette.Clay, 0.9f, 1.6f).Dome(new(0, 0, -0.1f), 0.55f, 0.8f)
        .Paint(metal).Cylinder(new(0, 0.7f, -0.15f), 0.11f, 0.4f).Cone(new(0, 1.1f, -0.15f), 0.18f, 0.03f, 0.12f)
        .Upright(new(0, 0, 0.2f), mouth => mouth.Paint(Palette.Cream).Prism(default, 0.26f, 0.02f, Trimmings.Arch(0.68f, 0.54f))
            .Glow(Trimmings.Flame, "#E0452B", 0.9f, 1.3f).Prism(default, 0.275f, 0, Trimmings.Arch(0.5f, 0.44f)))
        .Paint(Palette.LightWood).Cylinder(new(0, 0, 0.55f), 0.24f, 0.03f, 0.01f)
        .Bone(Cookers.FirstHopper).At(new(0, 0.03f, 0.55f), peel => peel.Scale(new(0.8f), Pizza)).Bone(0);

    /// <summary>Oranges ride round on a tank of their juice.</summary>
    static void OrangeMill(Shape shape, Color metal) => shape
        .Paint(metal).Box(default, new(0.95f, 0.12f, 0.85f), 0.04f)
        .Cone(new(0, 0.6f, 0), 0.2f, 0.48f, 0.16f).Capsule(new(0, 0.3f, 0.3f), new(0, 0.26f, 0.54f), 0.045f)
        .Paint("#F0642F", Palette.Yellow, 1, 1.7f).Ball(new(0, 0.38f, 0), new Vector3(0.78f, 0.62f, 0.72f))
        .Bone(Cookers.Spinner).Paint(Palette.Orange).Around(6, fruit => fruit.Ball(new(0, 0.86f, 0.3f), 0.14f)).Ball(new(0, 1.02f, 0), 0.17f)
        .Paint(Pizzeria.Basil).Bead(new(0.1f, 1.2f, 0), new(0.26f, 0.06f, 0.14f)).Bone(0);

    /// <summary>A fork twirls the noodles out of the pot.</summary>
    static void PastaPot(Shape shape, Color metal) => shape
        .Paint(Pizzeria.Tomato).Cylinder(default, 0.48f, 0.45f, 0.07f).Paint(metal).Ring(new(0, 0.45f, 0), 0.46f, 0.035f)
        .Mirrored(handle => handle.Ring(new(0.52f, 0.36f, 0), 0.08f, 0.025f))
        .Paint(Pasta).Cylinder(new(0, 0.44f, 0), 0.42f, 0.03f, 0)
        .Bone(Cookers.Spinner).Around(9, noodle => noodle.Tube(0.028f, 0.15f, new(0.15f, 0.46f, 0.32f), new(0, 0.55f, 0.14f), new(-0.1f, 0.82f, 0.05f)))
        .Paint(metal).Box(new(0, 0.78f, 0), new(0.3f, 0.16f, 0.05f), 0.02f).Capsule(new(0, 0.9f, 0), new(0, 1.25f, 0), 0.035f, 0.06f).Bone(0);
}
