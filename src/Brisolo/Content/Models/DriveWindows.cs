/*
 * Draws the looks of a drive window and collects them in a LookBook, which Define registers. Each
 * look is a chain: a bench from Bench comes first, then Frame, then extras such as bulbs or an
 * awning, and Sign at the end. The helpers return the shape so that the chain can go on. Frame,
 * awnings and sign are all placed from Lintel and Front, so these move them together.
 */
using static Brisolo.Content.Trimmings;

namespace Brisolo.Content;

/// <summary>Windows where cars get their boxes: a bench under a frame. The frame stands at the front, clear of boxes and seller.</summary>
static class DriveWindows
{
    const float Width = 2.4f;
    const float Front = 0.32f;
    const float Lintel = 2;

    static readonly Benches Bench = new(Width, 0.8f);
    /// <summary>
    /// The foot of the right post, on top of the bench; Mirrored makes the left one.
    /// </summary>
    static readonly Vector3 Foot = new(1.1f, Benches.Height, Front);
    /// <summary>
    /// Must stay below Foot: static fields are set in the order of the text, and Head would
    /// otherwise be made from a zero vector.
    /// </summary>
    static readonly Vector3 Head = Foot with { Y = Lintel };

    internal static LookBook Looks { get; } = new("DriveWindow", [Plain], [Diner, Cart, Cake], [Modern, Brick, Royal]);

    internal static void Define() => Looks.Define();

    static void Plain(Shape shape, Theme theme) => Bench.Plain(shape, theme).Frame(theme.Trim, theme.Trim).Bulbs().Sign(theme.Main);

    /// <summary>
    /// OwnOr gives back a drawing method, which is called at once; the frame is then added to
    /// whatever bench it drew.
    /// </summary>
    static void Diner(Shape shape, Theme theme) =>
        Bench.OwnOr(Bench.Diner, isFine: false)(shape, theme).Frame(Palette.Steel, theme.Main).Bulbs().Sign(Palette.Teal)
            .Paint(Palette.Yellow)
            .Mirrored(side => side.Upright(new(0.72f, Lintel + 0.36f, Front), star => star.Prism(default, 0.05f, 0.01f, Outline.Star(5, 0.2f, 0.09f))));

    static void Cart(Shape shape, Theme theme) => Bench.Cart(shape, theme).Frame(Palette.DarkWood, Palette.DarkWood)
        .Awning(new(0, Lintel + 0.14f, Front), Width, theme.Main).Sign(Palette.Leaf);

    /// <summary>
    /// The rings, of radius 0.055 on a post of 0.05, are spread around the post's middle. The
    /// cherries stand on the beam, 0.16 above Head, and the awning is 0.4 shorter than the beam to
    /// leave them room.
    /// </summary>
    static void Cake(Shape shape, Theme theme) => Bench.Cake(shape, theme).Frame(Palette.White, Icing)
        .Mirrored(side => side
            .Paint(theme.Main).Row(5, new(0, 0.2f, 0), stripe => stripe.Ring((Foot + Head) / 2, 0.055f, 0.025f)).Cherry(Head + new Vector3(0, 0.16f, 0), 0.12f))
        .Awning(new(0, Lintel + 0.14f, Front), Width - 0.4f, Icing).Sign(Palette.Purple);

    /// <summary>
    /// The glass roof starts at Front and is 0.44 deep, hence its centre at Front + 0.22. The
    /// coloured bar closes its outer edge.
    /// </summary>
    static void Modern(Shape shape, Theme theme) => Bench.OwnOr(Bench.Modern, isFine: true)(shape, theme).Frame(Palette.Navy, Palette.White)
        .Paint(Palette.Glass).Box(new(0, Lintel + 0.05f, Front + 0.22f), new(Width - 0.1f, 0.04f, 0.44f), 0.01f)
        .Paint(theme.Main).Box(new(0, Lintel + 0.03f, Front + 0.44f), new(Width, 0.08f, 0.06f), 0.02f).Sign(Palette.Navy);

    static void Brick(Shape shape, Theme theme) => Bench.Brick(shape, theme).Frame(Palette.Iron, Palette.DarkWood)
        .Paint(Copper).Tube(0.035f, 0.3f, new(-1.1f, 1.5f, Front), new(-0.8f, Lintel - 0.02f, Front), new(0.8f, Lintel - 0.02f, Front), new(1.1f, 1.5f, Front))
        .Mirrored(side => side.Lantern(Head + new Vector3(0, 0.16f, 0))).Sign(theme.Main.Shade(0.8f));

    static void Royal(Shape shape, Theme theme) => Bench.Royal(shape, theme).Frame(Palette.White, Palette.Gold)
        .Mirrored(side => side.Column(Foot, 0.08f, Lintel - Foot.Y).Crown(Head + new Vector3(0, 0.16f, 0), 0.4f))
        .Awning(new(0, Lintel + 0.14f, Front), Width - 0.4f, Velvet).Sign(Velvet);

    /// <summary>
    /// Posts run from the bench to the underside of the beam. The beam is 0.16 high, the offset
    /// that the looks add to Head for whatever stands on it.
    /// </summary>
    static Shape Frame(this Shape shape, Color posts, Color lintel) => shape
        .Paint(posts).Mirrored(side => side.Cylinder(Foot, 0.05f, Lintel - Foot.Y, 0))
        .Paint(lintel).Box(new(0, Lintel, Front), new(Width, 0.16f, 0.12f), 0.04f);

    /// <summary>
    /// Six bulbs from x = -1 to 1, set just before the beam's face at Front + 0.06.
    /// </summary>
    static Shape Bulbs(this Shape shape) =>
        shape.Paint(Palette.Yellow).Row(6, new(0.4f, 0, 0), bulb => bulb.Bead(new(0, Lintel + 0.08f, Front + 0.07f), new(0.11f, 0.11f, 0.06f)));

    /// <summary>A car on a round board tells what the window is for.</summary>
    static Shape Sign(this Shape shape, Color color) => shape.Upright(new(0, Lintel + 0.5f, Front - 0.03f), board => board
        .Paint(Palette.White).Cylinder(default, 0.38f, 0.06f, 0.02f)
        .Paint(color).Cylinder(default, 0.32f, 0.07f, 0.01f)
        .Paint(Palette.White).Prism(default, 0.085f, 0, Outline.Soft(0.04f, (-0.24f, -0.08f), (0.24f, -0.08f),
            (0.24f, 0.04f), (0.13f, 0.05f), (0.08f, 0.16f), (-0.12f, 0.16f), (-0.18f, 0.05f), (-0.24f, 0.04f)))
        .Paint(Palette.Iron).Mirrored(side => side.Cylinder(new(0.13f, 0, -0.09f), 0.06f, 0.095f, 0)));
}
