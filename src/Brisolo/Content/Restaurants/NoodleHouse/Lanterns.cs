/*
 * Models the glowing props of the market: lanterns that hang, stand or float, and the head and
 * rings of a dragon. A lamp pairs a drawing function with a list of bulbs, whose places are
 * written out separately and so must move along with the drawn parts. Hung and Lotus make variants
 * that differ only in colour, and Paper draws the round lantern that the stalls and the gateway
 * use too. Static fields are set from top to bottom, so the colours have to stay above the props
 * that pass them on.
 */
namespace Brisolo.Content;

/// <summary>All that shines at the night market.</summary>
static class Lanterns
{
    internal static readonly Color Lacquer = "#DC3F36";
    internal static readonly Color Jade = "#2FAE94";
    internal static readonly Color Timber = "#6B3B2C";
    internal static readonly Color RedPaper = "#FF5238";
    internal static readonly Color GoldPaper = "#FFB23E";

    static readonly Color RedLight = new(0.5f, 0.14f, 0.04f);

    /// <summary>They hang below their origin.</summary>
    internal static readonly Prop[] Hanging = [Hung(RedPaper, RedLight), Hung(RedPaper, RedLight), Hung(GoldPaper, Bulb.Warm.Shade(0.6f))];

    /// <summary>
    /// The pole is 3 high, and HangLanterns ties its garlands to it at 2.9. NightMarket scales it
    /// by 1.4 and ties them at 4.2, so a new height here must be followed in both places.
    /// </summary>
    internal static readonly Prop Mast = new(shape => shape
        .Paint(Lacquer).Cylinder(default, 0.07f, 3, 0).Paint(Palette.Gold).Ball(new(0, 3.05f, 0), 0.11f), detail: 0.6f);

    /// <summary>
    /// The caps of the two lanterns end at 2.38 + 1.03 * 0.27 = 2.66, just under the crossbar at
    /// 2.7.
    /// </summary>
    internal static readonly Prop OnPost = new(shape => shape
        .Paint(Timber).Cylinder(default, 0.15f, 0.3f).Cylinder(default, 0.06f, 2.9f, 0).Box(new(0, 2.7f, 0), new(1.2f, 0.08f, 0.08f), 0)
        .Mirrored(side => Paper(side, new(0.48f, 2.38f, 0), 0.27f, RedPaper)), detail: 0.7f)
    {
        // The middle bulb has the reach for both lanterns. The outer two have reach 0 and a halo,
        // at the very points where Paper is drawn.
        Bulbs =
        [
            new(new(0, 2.4f, 0), Bulb.Warm, Reach: 4.6f), new(new(-0.48f, 2.38f, 0), RedLight, 0, Halo: 0.9f),
            new(new(0.48f, 2.38f, 0), RedLight, 0, Halo: 0.9f),
        ],
    };

    /// <summary>
    /// Stacked by height: the base ends at 0.55, the lit box adds 0.42, and the roof starts at
    /// 0.97.
    /// </summary>
    internal static readonly Prop OnFloor = new(shape => shape
        .Paint(Timber).Box(default, new(0.36f, 0.55f, 0.36f)).Around(4, corner => corner.Box(new(0.17f, 0.55f, 0.17f), new(0.05f, 0.42f, 0.05f), 0))
        .Glow(NightThings.Candle).Box(new(0, 0.55f, 0), new(0.34f, 0.42f, 0.34f), 0)
        .Paint(Lacquer).At(new(0, 0.97f, 0), top => MarketHouses.Roof(top, 0.46f, 0.46f, 0.16f)))
    {
        Bulbs = [new(new(0, 0.76f, 0), Bulb.Warm, Reach: 2.4f, Halo: 0.9f)],
    };

    internal static readonly Prop PinkLotus = Lotus("#FF7FAE");

    internal static readonly Prop GoldLotus = Lotus(GoldPaper);

    /// <summary>
    /// The face looks along +z and the horns lean back towards -z. The middle of the head is the
    /// origin, as for the rings, so that all of them can follow one path.
    /// </summary>
    internal static readonly Prop DragonHead = new(shape => shape
        .Glow(RedPaper, GoldPaper, -0.3f, 0.9f).Ball(default, new Vector3(1.1f, 0.95f, 1.2f)).Box(new(0, -0.1f, 0.7f), new(0.72f, 0.36f, 0.8f), 0.15f)
        .Glow(Palette.White).Box(new(0, -0.24f, 0.66f), new(0.6f, 0.14f, 0.72f), 0.03f)
        .Mirrored(side => side
            .Glow(Palette.White).Ball(new(0.3f, 0.38f, 0.32f), 0.19f).Paint(Palette.Iron).Ball(new(0.34f, 0.45f, 0.42f), 0.1f)
            .Glow(NightThings.Candle).Capsule(new(0.22f, 0.35f, -0.15f), new(0.45f, 1, -0.65f), 0.09f, 0.04f)
            .Tube(0.035f, 0.3f, new(0.3f, 0.1f, 1), new(0.8f, 0.2f, 1), new(1, 0.1f, 0.3f))
            .Glow(Jade).Capsule(new(0.45f, 0, -0.2f), new(0.85f, 0.15f, -0.6f), 0.2f, 0.04f)))
    {
        Bulbs = [new(default, Bulb.Warm, Reach: 0, Halo: 1.8f)],
    };

    internal static readonly Prop DragonRing = new(shape => shape
        .Glow("#E8342C", GoldPaper, -0.3f, 0.7f).Ball(default, new Vector3(0.8f, 0.8f, 1.05f))
        .Glow(Jade).Cone(new(0, 0.33f, 0), 0.16f, 0.01f, 0.34f, 0), detail: 0.7f)
    {
        Bulbs = [new(default, RedLight, Reach: 0, Halo: 1.1f)],
    };

    /// <summary>A round lantern around that point, brightest at the top, where the camera sees it.</summary>
    internal static Shape Paper(Shape shape, Vector3 middle, float radius, Color color) => shape
        .Glow(color.Shade(0.85f), Color.Mix(color, NightThings.Candle, 0.45f), middle.Y - (radius / 2), middle.Y + radius)
        .Ball(middle, new Vector3(2, 1.75f, 2) * radius)
        .Paint(Timber).Cylinder(middle + new Vector3(0, 0.78f * radius, 0), 0.4f * radius, 0.25f * radius, 0)
        .Glow(Palette.Gold).Cone(middle - new Vector3(0, 1.7f * radius, 0), 0.16f * radius, 0.06f * radius, 0.9f * radius, 0);

    /// <summary>
    /// With a radius of 0.25 the cap ends at -0.27 + 1.03 * 0.25 = -0.01, so the lantern hangs
    /// right below the string. Gold light is shaded by 0.6 in Hanging and again here.
    /// </summary>
    static Prop Hung(Color paper, Color light) => new(shape => Paper(shape, new(0, -0.27f, 0), 0.25f, paper), detail: 0.55f)
    {
        Bulbs = [new(new(0, -0.27f, 0), light.Shade(0.55f), Reach: 2.8f, Halo: 0.8f)],
    };

    /// <summary>
    /// The origin is the underside of the leaf, so a lotus placed at water level floats on it.
    /// </summary>
    static Prop Lotus(Color petals) => new(shape => shape
        .Paint(Palette.Leaf).Cylinder(default, 0.42f, 0.03f, 0)
        .Glow(petals, Palette.Cream, 0, 0.5f).Around(7, petal => petal.Capsule(new(0, 0.08f, 0.12f), new(0, 0.24f, 0.3f), 0.1f, 0.04f))
        .Glow("#FFF3C4").Ball(new(0, 0.2f, 0), 0.12f), detail: 0.5f)
    {
        Bulbs = [new(new(0, 0.4f, 0), petals, Reach: 0, Halo: 0.95f)],
    };
}
