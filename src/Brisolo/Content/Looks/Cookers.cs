using static Brisolo.Content.Cabinets;
using static Brisolo.Content.Trimmings;

namespace Brisolo.Content;

/// <summary>
/// Makes a machine with all its looks from one drawing: the works that stand on its left half, around their own origin,
/// about 1.1 wide and deep. The cabinet below them and what is behind them come in the styles that all stations share.
/// </summary>
static class Cookers
{
    /// <summary>Bones for the works. While the machine is on, these two rise in turns.</summary>
    internal const int FirstHopper = 1;
    internal const int SecondHopper = 2;

    /// <summary>This one turns around the upright axis through the middle.</summary>
    internal const int Spinner = 3;

    const float Round = 1.8f;               // seconds
    const float Hop = 0.22f;                // metres
    const float Back = -0.58f;

    static readonly Vector3 Body = new(2.2f, Top, 1.2f);
    static readonly Vector3 Middle = new(-0.4f, Top, 0);
    static readonly Rig Rig = new(new Bone("Body", null, default), new Bone("FirstHopper", "Body", Middle),
        new Bone("SecondHopper", "Body", Middle), new Bone("Spinner", "Body", Middle));
    static readonly AnimationGraph Graph = MachineLook.WorkWhileOn(Round, Work);

    /// <param name="works">Draws with its origin on the top of the cabinet, and is told the metal of the look.</param>
    /// <param name="effect">What rises from it while it works, such as "Steam".</param>
    internal static MachineLook Of(Action<Shape, Color> works, string? effect = null)
    {
        var looks = new LookBook(
            works.Method.Name,
            [On(Plain, Palette.Steel)],
            [On(Diner, Palette.Steel), On(Garden, Copper), On(Sweet, Icing)],
            [On(OwnOrModern, Palette.White), On(Brick, Copper), On(Royal, Palette.Gold)]);
        return new(looks, Rig, Graph) { Effect = effect };

        Action<Shape, Theme> On(Func<Shape, Theme, Shape> stand, Color metal) => (shape, theme) => stand(shape, theme).At(Middle, top => works(top, metal));
    }

    static Shape Plain(Shape shape, Theme theme) => shape.Cabinet(Palette.White, theme.Main, Palette.Wood, width: 2.1f);

    static Shape Diner(Shape shape, Theme theme) =>
        (theme.Style?.Cabinet(shape, Body, isFine: false) ?? shape.Cabinet(theme.Main, Palette.White, Palette.Steel, Body.X))
            .Paint(theme.Wall).Box(new(0, Top, Back), new(2.2f, 0.9f, 0.08f), 0.03f)
            .Paint(theme.Main).Box(new(0, Top + 0.86f, Back), new(2.3f, 0.2f, 0.2f), 0.06f)
            .Paint(Flame).Row(6, new(0.36f, 0, 0), bulb => bulb.Ball(new(0, Top + 0.96f, Back + 0.1f), 0.06f));

    static Shape Garden(Shape shape, Theme theme) => shape.Cart(theme);

    static Shape Sweet(Shape shape, Theme theme) => shape
        .Paint(Sponge).Prism(default, Top - 0.1f, 0.08f, Outline.Rounded(2.2f, 1.24f, 0.4f, 6))
        .Paint(Icing).Prism(new(0, 0.3f, 0), 0.12f, 0.05f, Outline.Rounded(2.26f, 1.3f, 0.42f, 6))
        .Paint(Palette.White).Prism(new(0, Top - 0.14f, 0), 0.14f, 0.06f, Outline.Rounded(2.3f, 1.34f, 0.44f, 6))
        .Row(6, new(0.27f, 0, 0), drop => drop.Ball(new(0, Top - 0.16f, 0.62f), new Vector3(0.28f, 0.3f, 0.14f)))
        .Cylinder(new(0.62f, Top, Back), 0.035f, 0.9f, 0)
        .Upright(new(0.62f, Top + 1.15f, Back), lolly => lolly
            .Paint(theme.Main).Cylinder(default, 0.38f, 0.1f).Paint(Palette.White).Ring(new(0, 0.09f, 0), 0.26f, 0.04f).Ring(new(0, 0.09f, 0), 0.1f, 0.04f))
        .Cherry(new(1, Top, 0.45f), 0.07f);

    static Shape OwnOrModern(Shape shape, Theme theme) => theme.Style is not { } style ? Modern(shape, theme) : style
        .Cabinet(shape, Body, isFine: true)
        .Paint(theme.Main.Shade(0.5f), theme.Main.Shade(0.7f), Top, Top + 0.85f).Box(new(0, Top, Back), new(Body.X - 0.1f, 0.85f, 0.08f), 0)
        .Paint(Palette.Gold).Box(new(0, Top + 0.85f, Back), new(Body.X, 0.08f, 0.2f))
        .Mirrored(side => side.Paint(Palette.Gold).Box(new(1.07f, Top, Back), new(0.1f, 0.95f, 0.18f)).Glow(Flame).Ball(new(1.07f, Top + 1.05f, Back), 0.11f));

    static Shape Modern(Shape shape, Theme theme) => shape
        .Console(theme)
        .Paint(Palette.White).Box(new(0, Top, Back), new(2, 1.1f, 0.12f), 0.05f)
        .Paint(Palette.Navy).Box(new(0, Top + 0.55f, Back + 0.04f), new(1.8f, 0.45f, 0.08f), 0.02f)
        .Paint(Palette.Mint).Row(5, new(0.3f, 0.03f, 0), bar => bar.Box(new(0, Top + 0.7f, Back + 0.08f), new(0.2f, 0.14f, 0.02f), 0));

    static Shape Brick(Shape shape, Theme theme) => shape
        .Masonry().Bricks(new(0, Top, Back), new(2.2f, 0.85f, 0.14f))
        .Paint(Palette.DarkWood).Box(new(0, Top + 0.85f, Back), new(2.3f, 0.08f, 0.26f), 0.02f)
        .Mirrored(side => side.Lantern(new(0.9f, Top + 0.93f, Back)));

    static Shape Royal(Shape shape, Theme theme) => shape
        .Pedestal(theme)
        .Mirrored(side => side.Column(new(1, Top, Back), 0.07f, 1.1f))
        .Paint(Velvet).Box(new(0, Top, Back), new(1.9f, 1.1f, 0.05f), 0)
        .Paint(Palette.Gold).Box(new(0, Top + 1.08f, Back), new(2.3f, 0.12f, 0.24f), 0.04f)
        .Crown(new(0, Top + 1.2f, Back), 0.5f);

    static void Work(float seconds, Pose pose)
    {
        float swing = MathF.Sin(seconds / Round * MathF.Tau);
        pose.Move(FirstHopper, 0, Hop * Math.Max(swing, 0), 0);
        pose.Move(SecondHopper, 0, Hop * Math.Max(-swing, 0), 0);
        pose.Turn(Spinner, 0, 360 * seconds / Round, 0);
    }
}
