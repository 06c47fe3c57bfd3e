/*
 * Draws the hot dog machines as the looks of one LookBook. A look draws a body first, such as a
 * Cabinet or a Cart, then Roller sets the machine on it at the height Top, and trimmings such as
 * Stripes or Bulbs may follow. The helpers return the Shape, so a look is one chain, and they set
 * their own paint because paint carries over from call to call. Looks that use fixed colours still
 * take a theme, since the LookBook holds them beside those that need it.
 */
using static Brisolo.Content.Cabinets;

namespace Brisolo.Content;

/// <summary>The machines that make hot dogs. Their moving parts hang on the bones of <see cref="RollerLook"/>.</summary>
static class Rollers
{
    static readonly Color Sausage = "#D9512F";

    internal static LookBook Looks { get; } = new("Roller", [Plain], [Diner, Garden, Seaside], [Modern, Brick, Royal]);

    static void Plain(Shape shape, Theme theme) => shape
        .Cabinet(Palette.White, Palette.Yellow, Palette.Wood, width: 2.1f).Roller(Palette.Yellow, signSize: 1.3f).Stripes(Palette.Yellow);

    static void Diner(Shape shape, Theme theme) => shape
        .Cabinet(theme.Wall, theme.Main, Palette.Steel, width: 2.2f).Roller(theme.Main, signSize: 1.7f).Stripes(theme.Main).Bulbs(Palette.White);

    static void Garden(Shape shape, Theme theme) => shape.Cart(theme).Roller(Palette.DarkWood, signSize: 1.3f);

    static void Seaside(Shape shape, Theme theme) => shape
        .Cabinet(Palette.White, Palette.Teal, Palette.Steel, width: 2.2f).Roller(Palette.Teal, signSize: 1.7f)
        .Stripes(Palette.Teal).Wheels(Palette.Teal).Parasol(Palette.Pink);

    static void Modern(Shape shape, Theme theme) => shape.Console(theme).Roller(theme.Main, signSize: 2.1f).Bulbs(Palette.Glass);

    static void Brick(Shape shape, Theme theme) => shape.Masonry().Roller(Palette.Iron, signSize: 2.1f).Lantern(new(0.98f, Top, -0.52f));

    static void Royal(Shape shape, Theme theme) => shape.Pedestal(theme).Roller(Palette.Gold, signSize: 2.1f).Bulbs(Palette.White).Parasol(Palette.Gold);

    static Shape Roller(this Shape shape, Color color, float signSize)
    {
        // Rolls number one more than the sausages, so that each sausage lies in a gap between two.
        // The sign's post gets 0.05 of extra height to end inside the sign.
        shape.Paint(color).Box(new(-0.4f, Top - 0.02f, 0.03f), new(1.14f, 0.1f, 1.08f), 0.03f)
            .Row(2, new(1.08f, 0, 0), cheek => cheek.Box(new(-0.4f, Top, 0.03f), new(0.08f, 0.22f, 1.08f), 0.03f))
            .Box(new(-0.4f, Top, -0.52f), new(1.16f, 0.5f, 0.12f), 0.04f)
            .Paint(Palette.Steel).Row(RollerLook.Sausages + 1, new(0, 0, 0.22f), roll => roll.Capsule(new(-0.86f, 1, 0.05f), new(0.06f, 1, 0.05f), 0.06f))
            .Cylinder(RollerLook.SignPlace with { Y = Top }, 0.04f, RollerLook.SignPlace.Y - Top + 0.05f, 0);
        for (int number = 0; number < RollerLook.Sausages; number++)
        {
            // A bone of its own lets a sausage move by itself. It is drawn along the x axis
            // through its origin, and its marks reach 0.055 + 0.025 = 0.08, just above the skin at
            // 0.075.
            shape.Bone(RollerLook.FirstSausage + number).At(RollerLook.SausageAt(number), sausage => sausage
                .Paint(Sausage).Capsule(new(-0.3f, 0, 0), new(0.3f, 0, 0), 0.075f)
                .Paint(Palette.Patty).Row(3, new(0.17f, 0, 0), mark => mark.Box(new(0, 0.055f, 0), new(0.035f, 0.025f, 0.08f), 0.01f)));
        }

        // Going back to bone 0 keeps the trimmings that follow from hanging on the sign.
        return shape.Bone(RollerLook.Sign).At(RollerLook.SignPlace, 90, sign => sign.Scale(new(signSize), Burgers.Hotdog)).Bone(0);
    }

    static Shape Stripes(this Shape shape, Color color) =>
        shape.Paint(color).Row(4, new(0.26f, 0, 0), stripe => stripe.Box(new(-0.4f, 0.2f, 0.585f), new(0.13f, 0.5f, 0.05f), 0.02f));

    /// <summary>
    /// The back panel ends at Top + 0.5, so bulbs centred at Top + 0.53 sit on its upper edge.
    /// </summary>
    static Shape Bulbs(this Shape shape, Color color) => shape
        .Paint(color).Row(6, new(0.19f, 0, 0), bulb => bulb.Ball(new(-0.4f, Top + 0.53f, -0.52f), 0.055f));

    /// <summary>
    /// The hub height equals the radius, 0.27, so the wheels touch the floor. Each smaller disc is
    /// thicker than the last, or it would vanish inside it.
    /// </summary>
    static Shape Wheels(this Shape shape, Color color) => shape.Row(2, new(1.7f, 0, 0), axle => axle.Upright(new(0, 0.27f, 0.62f), wheel => wheel
        .Paint(color).Cylinder(default, 0.27f, 0.07f, 0.02f)
        .Paint(Palette.White).Cylinder(default, 0.17f, 0.085f, 0.01f)
        .Paint(color).Cylinder(default, 0.06f, 0.11f, 0.01f)));

    // At the back and high, clear of the sign and of what piles up on the board.
    static Shape Parasol(this Shape shape, Color color) => shape.At(new(0.85f, Top, -0.52f), foot => foot
        .Paint(Palette.White).Cylinder(default, 0.03f, 1.4f, 0)
        .Cone(new(0, 1.35f, 0), 0.55f, 0.4f, 0.1f, 0.01f)
        .Paint(color).Cone(new(0, 1.45f, 0), 0.4f, 0.03f, 0.2f, 0.01f));
}
