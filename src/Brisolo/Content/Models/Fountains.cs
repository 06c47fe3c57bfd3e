/*
 * Builds the seven drink machines offered through Looks, each as one chain of calls that adds
 * solids to a shape. A look draws its stand and decoration and calls Taps for the taps, cup and
 * optional tanks; Plain and Diner get there through Dispenser. Colour and bone are running state:
 * a Paint or Bone call holds for the solids after it, so the order within a chain matters. Taps
 * ends on bone 0, so decoration added after it is not tied to a handle or the cup.
 */
using static Brisolo.Content.Cabinets;
using static Brisolo.Content.Trimmings;

namespace Brisolo.Content;

/// <summary>The machines that pour cold drinks. They are as large as the grills; cup and handles hang on the bones of <see cref="FountainLook"/>.</summary>
static class Fountains
{
    /// <summary>
    /// Dispenser, Garden and Brewery draw the rear block 0.42 high from Top, and the gold slab in
    /// Royal ends here too (Shelf - 0.06 plus 0.06). Change those heights together with this one,
    /// or the tanks float or sink.
    /// </summary>
    const float Shelf = Top + 0.42f;        // on which the tanks stand

    /// <summary>
    /// Foot of the rear block. The looks that need another depth or height use a with expression,
    /// which makes a changed copy and leaves this shared value alone.
    /// </summary>
    static readonly Vector3 Back = new(-0.4f, Top, -0.36f);
    /// <summary>
    /// One colour for each tap. The index also picks the handle's place and its bone in Taps, so a
    /// third colour would need a third handle and bone in FountainLook.
    /// </summary>
    static readonly Color[] Flavours = [Palette.Red, Palette.Orange];

    internal static LookBook Looks { get; } = new("Fountain", [Plain], [Diner, Garden, GiantCup], [Modern, Brewery, Royal]);

    static void Plain(Shape shape, Theme theme) => Dispenser(shape, Palette.White, Palette.Teal, Palette.Wood, lid: Palette.White);

    /// <summary>
    /// The white star is 0.1 thick and the coloured cap behind it 0.08, both from the same plane,
    /// so the star stands out by 0.02.
    /// </summary>
    static void Diner(Shape shape, Theme theme) => Dispenser(shape, theme.Wall, theme.Main, Palette.Steel, lid: Palette.Steel)
        .Paint(Palette.Steel).Cylinder(new(0.62f, Top, -0.55f), 0.035f, 0.8f, 0)
        .Upright(new(0.62f, 1.95f, -0.58f), cap => cap
            .Paint(theme.Main).Prism(default, 0.08f, 0.02f, Outline.Star(16, 0.4f, 0.35f))
            .Paint(Palette.White).Prism(default, 0.1f, 0.01f, Outline.Star(5, 0.25f, 0.12f)));

    static void Garden(Shape shape, Theme theme) => shape
        .Cart(theme).Planks(Back, new(1.2f, 0.42f, 0.44f), boards: 3)
        .Taps(Palette.DarkWood, (tank, drink) => tank.Barrel(default, 0.26f, 0.5f, drink))
        .Paint(Palette.Yellow).Row(3, new(0.2f, 0, 0), lemon => lemon.Ball(new(0.62f, Top + 0.08f, -0.52f), new Vector3(0.19f, 0.16f, 0.16f)));

    /// <summary>A milkshake as tall as the cook, on a tub of ice.</summary>
    static void GiantCup(Shape shape, Theme theme) => shape
        .Paint(Palette.Sky, Palette.Glass, 0, Top).Prism(default, Top - 0.1f, 0.12f, Outline.Rounded(2.2f, 1.24f, 0.45f, 6))
        .Paint(Palette.White).Prism(new(0, Top - 0.14f, 0), 0.14f, 0.06f, Outline.Rounded(2.3f, 1.34f, 0.48f, 6))
        .Row(6, new(0.27f, 0, 0), foam => foam.Ball(new(0, Top - 0.16f, 0.62f), new Vector3(0.3f, 0.3f, 0.14f)))
        .Paint(Icing).Cylinder(new(0.62f, Top, 0.05f), 0.44f, 0.04f, 0.015f)
        .Bubbles(0.3f)
        .At(Back with { Z = -0.42f }, cup => cup.Scale(new(1, 1, 0.62f), flat => flat
            .Paint(theme.Main).Cone(default, 0.46f, 0.62f, 1.05f)
            .Paint(Palette.White).Cone(new(0, 0.34f, 0), 0.525f, 0.58f, 0.36f, 0).Ring(new(0, 1.05f, 0), 0.6f, 0.07f)
            .Paint(Icing).Ring(new(0, 1.17f, 0), 0.4f, 0.15f).Ring(new(0, 1.34f, 0), 0.2f, 0.15f).Sprinkles(new(0, 1.32f, 0), 0.38f, 0.44f, 12)))
        .Cherry(new(-0.4f, 2.34f, -0.42f), 0.11f)
        .Paint(Palette.Teal).Tube(0.05f, 0.1f, new(-0.1f, 2, -0.42f), new(0.05f, 2.6f, -0.42f), new(0.42f, 2.68f, -0.42f))
        .Taps(Palette.Gold);

    /// <summary>
    /// The drink's spot is placed from the tank position: Back.Z + 0.27 gives z -0.09, which is the
    /// front face of the navy screen (-0.11 plus half of 0.04). Move the screen and the spots must
    /// follow.
    /// </summary>
    static void Modern(Shape shape, Theme theme) => shape
        .Console(theme)
        .Paint(Palette.White).Box(Back, new(1.3f, 1.4f, 0.5f), 0.16f)
        .Paint(theme.Main).Box(Back + new Vector3(0, 0.1f, -0.03f), new(1.38f, 1.1f, 0.3f), 0.08f)
        .Paint(Palette.Navy).Box(new(-0.4f, 1.72f, -0.11f), new(1.02f, 0.42f, 0.04f), 0.02f)
        .Paint(Palette.Steel).Box(new(-0.4f, Top + 0.03f, -0.11f), new(1.02f, 0.42f, 0.03f), 0.01f)
        .Taps(theme.Main, static (screen, drink) => screen.Paint(drink).Upright(new(0, 0.61f, 0.27f), spot => spot.Cylinder(default, 0.15f, 0.02f, 0)))
        .Paint(Palette.Glass).Row(2, new(0.26f, 0, 0), cups => cups.Cone(new(0.6f, Top, -0.52f), 0.11f, 0.09f, 0.6f, 0.02f));

    /// <summary>
    /// The copper pipes start at x -0.68 and -0.12, 0.28 to either side of Back. These are fixed
    /// numbers, not read from HandleAt, so they stay behind if the taps are moved.
    /// </summary>
    static void Brewery(Shape shape, Theme theme) => shape
        .Masonry().Bricks(Back, new(1.3f, 0.42f, 0.46f))
        .Taps(theme.Main, static (kettle, drink) => kettle
            .Paint(Copper).Lathe(default, 0.04f, (0.22f, 0), (0.27f, 0.15f), (0.27f, 0.42f), (0.08f, 0.62f), (0.06f, 0.85f))
            .Paint(drink).Ring(new(0, 0.36f, 0), 0.27f, 0.03f))
        .Paint(Copper).Tube(0.06f, 0.14f, new(-0.68f, 2.1f, -0.36f), new(-0.68f, 2.28f, -0.36f), new(0.62f, 2.28f, -0.5f), new(0.62f, Top, -0.54f))
        .Capsule(new(-0.12f, 2.1f, -0.36f), new(-0.12f, 2.28f, -0.42f), 0.06f)
        .Upright(new(0.62f, 1.8f, -0.5f), gauge => gauge
            .Paint(theme.Main).Cylinder(default, 0.19f, 0.07f, 0.02f).Paint(Palette.White).Cylinder(default, 0.14f, 0.08f, 0)
            .Paint(Palette.Iron).Capsule(new(0, 0.08f, 0), new(0.07f, 0.08f, 0.08f), 0.015f))
        .Lantern(new(0.98f, Top, -0.52f));

    /// <summary>Crystal globes, and over them the bowls of a golden fountain.</summary>
    static void Royal(Shape shape, Theme theme) => shape
        .Pedestal(theme)
        .Paint(Velvet).Box(Back, new(1.24f, 0.38f, 0.46f), 0.06f).Paint(Palette.Gold).Box(Back with { Y = Shelf - 0.06f }, new(1.32f, 0.06f, 0.52f), 0.02f)
        .Taps(Palette.Gold, static (globe, drink) => globe.Paint(drink, Palette.Glass, Shelf + 0.2f, Shelf + 0.55f).Ball(new(0, 0.24f, 0), 0.25f))
        .At(Back with { Y = Shelf, Z = -0.44f }, bowls => bowls
            .Paint(Palette.Gold)
            .Lathe(default, 0.02f, (0.06f, 0), (0.06f, 0.58f), (0.44f, 0.68f), (0.48f, 0.76f), (0.05f, 0.76f), (0.05f, 0.98f), (0.27f, 1.08f), (0, 1.08f))
            .Paint(Palette.Sky).Cylinder(new(0, 0.75f, 0), 0.42f, 0.025f, 0)
            .Around(6, jet => jet.Capsule(new(0, 1.06f, 0.26f), new(0, 0.78f, 0.35f), 0.02f, 0.035f))
            .Crown(new(0, 1.08f, 0), 0.42f))
        .Column(new(0.98f, Top, -0.52f), 0.075f, 0.6f).Paint(Flame).Ball(new(0.98f, 1.62f, -0.52f), 0.14f);

    /// <summary>
    /// Shared body of Plain and Diner. The lid colour is captured by the tank callback, which Taps
    /// runs once for each flavour with the origin already on the shelf.
    /// </summary>
    static Shape Dispenser(Shape shape, Color body, Color trim, Color board, Color lid) => shape
        .Cabinet(body, trim, board, width: 2.1f)
        .Paint(trim).Box(new(-0.4f, 0.2f, 0.585f), new(1.1f, 0.5f, 0.05f), 0.03f).Box(Back, new(1.2f, 0.42f, 0.44f), 0.05f)
        .Bubbles(0)
        .Taps(Palette.Iron, (tank, drink) => tank
            .Paint(drink.Shade(0.85f), drink, 1.3f, 1.7f).Cylinder(default, 0.22f, 0.4f, 0.03f)
            .Paint(Palette.Glass).Cylinder(new(0, 0.38f, 0), 0.22f, 0.1f, 0.02f)
            .Paint(lid).Dome(new(0, 0.47f, 0), 0.24f, 0.1f));

    /// <summary>
    /// Flat beads at z 0.615, just ahead of the front panel in Dispenser, which ends at 0.61. The
    /// shift moves the whole group sideways: 0.3 brings its middle from x -0.4 to -0.1 for the tub
    /// of GiantCup.
    /// </summary>
    static Shape Bubbles(this Shape shape, float shift)
    {
        foreach ((float x, float y, float size) in new[] { (-0.72f, 0.38f, 0.18f), (-0.5f, 0.52f, 0.11f), (-0.3f, 0.34f, 0.14f), (-0.08f, 0.5f, 0.16f) })
            shape.Paint(Palette.White).Bead(new(x + shift, y, 0.615f), new(size, size, 0.05f));
        return shape;
    }

    /// <summary>The two taps with their handles, the tank behind each, and the cup that slides between them.</summary>
    static Shape Taps(this Shape shape, Color handles, Action<Shape, Color>? tank = null)
    {
        foreach ((int tap, Color drink) in Flavours.Index())
        {
            // The steel parts, the handle and the tank's x are all derived from this point, so a
            // tap moves as a whole when HandleAt changes.
            Vector3 handle = FountainLook.HandleAt(tap);
            // Without a callback no tank is drawn; GiantCup relies on this, as its big cup takes
            // the tanks' place.
            shape.At(new(handle.X, Shelf, Back.Z), place => tank?.Invoke(place, drink))
                .Paint(Palette.Steel).Box(handle + new Vector3(0, -0.22f, -0.04f), new(0.1f, 0.12f, 0.36f), 0.03f)
                .Cylinder(handle - new Vector3(0, 0.12f, 0), 0.025f, 0.12f, 0)
                .Bone(FountainLook.FirstHandle + tap).Paint(handles).Capsule(handle, handle + new Vector3(0, 0.02f, 0.2f), 0.035f)
                .Bone(0);
        }

        // The drip tray is drawn on bone 0 and stays put, while both cones of the cup hang on the
        // cup's bone. The red band is slightly wider than the cup: at its foot 0.11 against about
        // 0.1075, so it shows on the outside.
        return shape.Paint(Palette.Iron).Box(new(-0.4f, Top - 0.02f, 0.12f), new(1.1f, 0.045f, 0.5f), 0.02f)
            .Bone(FountainLook.Cup)
            .Paint(Palette.White).Cone(FountainLook.Middle, 0.1f, 0.135f, 0.28f, 0.01f)
            .Paint(Palette.Red).Cone(FountainLook.Middle + new Vector3(0, 0.06f, 0), 0.11f, 0.13f, 0.15f, 0)
            .Bone(0);
    }
}
