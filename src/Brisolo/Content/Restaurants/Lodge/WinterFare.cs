/*
 * Draws the food of the lodge, the machines that cook it, and the sign and emblem that advertise
 * it. Dishes pairs a food drawing with a machine through Cookers.Of, and Lodge.Theme reads the
 * finished list. In the machines, what is drawn after a call to Bone belongs to that moving part,
 * until Bone(0) goes back to the fixed body. The metal colour is passed in, while the other
 * colours are set here.
 */
namespace Brisolo.Content;

/// <summary>What the lodge sells, and the machines that make it.</summary>
static class WinterFare
{
    /// <summary>
    /// Also paints the wheels on LodgeRooms.CheeseRack, so a change here shows there too.
    /// </summary>
    internal static readonly Color Cheese = "#FFD04F";

    static readonly Color Chocolate = "#6E3F28";
    static readonly Color Baked = "#E8A548";

    /// <summary>
    /// The same Cocoa as on the menu, three times as large: 0.28 becomes a mug 0.84 high. It stands
    /// at 2.1, a little inside the snow that ends at 2.12.
    /// </summary>
    internal static readonly Prop MugSign = new(shape => shape
        .Paint(Palette.DarkWood).Cylinder(default, 0.16f, 2).Cylinder(new(0, 1.9f, 0), 0.72f, 0.14f)
        .Paint(SnowThings.Snow).Dome(default, 0.5f, 0.25f).Cylinder(new(0, 2.02f, 0), 0.74f, 0.1f, 0.05f)
        .At(new(0, 2.1f, 0), top => top.Scale(new(3), Cocoa)), detail: 1.6f);

    /// <summary>
    /// Makes a new array at every read. The Theme reads it once and keeps the result.
    /// </summary>
    internal static MenuItem[] Dishes =>
    [
        new(Fondue, Cookers.Of(Cauldron, "Steam")),
        new(Cocoa, Cookers.Of(ChocolateFountain, "Steam")),
        new(WafflePlate, Cookers.Of(WaffleIron, "Steam")),
    ];

    /// <summary>
    /// Later shapes cover earlier ones, so the order is the depth: far peak, near peak, their snow
    /// caps, then the hut with its roof and lit window.
    /// </summary>
    internal static void Emblem(Pen pen) => pen
        .Path("M44 82L68 30L94 82Z").Solid("#8FA6D1")
        .Path("M2 82L38 12L76 82Z").Solid("#5F7DB8")
        .Path("M38 12L54 42L45 38L38 48L31 38L23 42Z").Fill(Color.White).Path("M68 30L77 48L68 45L60 48Z").Fill(Color.White)
        .Rect(34, 68, 30, 20, 2).Solid(Palette.Wood).Path("M26 71L49 50L72 71Z").Solid(Lodge.Berry).Rect(44, 74, 10, 10, 2).Fill(Trimmings.Flame);

    /// <summary>Melted cheese, with a piece of bread on a fork.</summary>
    internal static void Pot(Pen pen) => pen
        .Path("M58 40L86 8").Stroke(Palette.DarkWood, 6)
        .Path("M8 40H88C88 68 74 86 48 86S8 68 8 40Z").Solid(Lodge.Berry)
        .Oval(48, 40, 40, 13).Solid(Cheese)
        .Rect(44, 22, 22, 20, 5).Solid(Baked);

    /// <summary>
    /// The cheese is slightly narrower than the pot (0.22 against 0.24) and rises to 0.26, so the
    /// bread at 0.25 looks dipped. The fork starts at (0, 0.3, 0.1), inside one of the three
    /// pieces.
    /// </summary>
    static void Fondue(Shape shape) => shape
        .Paint(Lodge.Berry).Lathe(default, 0.03f, (0.16f, 0), (0.25f, 0.1f), (0.24f, 0.23f), (0, 0.23f)).Mirrored(ear => ear.Ball(new(0.25f, 0.17f, 0), 0.045f))
        .Paint(Palette.White).Around(8, dot => dot.Bead(new(0, 0.12f, 0.245f), new(0.06f, 0.06f, 0.03f)))
        .Paint(Cheese).Cylinder(new(0, 0.21f, 0), 0.22f, 0.05f, 0.02f)
        .Paint(Baked).Around(3, bread => bread.Box(new(0, 0.25f, 0.1f), new(0.085f), 0.02f))
        .Paint(Palette.DarkWood).Capsule(new(0, 0.3f, 0.1f), new(0.14f, 0.42f, 0.16f), 0.014f);

    /// <summary>
    /// The white band has a radius of 0.174 on a mug of 0.17, just enough to lie on it without
    /// flicker. The chocolate ends 0.005 above the rim for the same reason.
    /// </summary>
    static void Cocoa(Shape shape) => shape
        .Paint(Lodge.Spruce).Cylinder(default, 0.17f, 0.28f, 0.04f).Upright(new(0.19f, 0.15f, 0), handle => handle.Ring(default, 0.075f, 0.028f))
        .Paint(Palette.White).Cylinder(new(0, 0.11f, 0), 0.174f, 0.06f, 0)
        .Paint(Chocolate).Cylinder(new(0, 0.27f, 0), 0.15f, 0.015f, 0)
        .Paint(Palette.White).Ring(new(0, 0.3f, 0), 0.07f, 0.045f).Cone(new(0, 0.31f, 0), 0.08f, 0.01f, 0.12f, 0.01f)
        .Paint(Palette.Red).Capsule(new(-0.1f, 0.28f, 0), new(-0.15f, 0.42f, 0), 0.018f);

    /// <summary>
    /// Ribs sit 0.055 and 0.165 from the middle. Repeated on four sides, they make four in both
    /// directions, 0.11 apart, and their crossing forms the grid. They rise 0.025 above the base.
    /// </summary>
    static void Waffle(Shape shape) => shape
        .Paint(Baked.Shade(0.78f)).Box(default, new(0.36f, 0.06f, 0.36f), 0.02f)
        .Paint(Baked).Around(4, side => side.Row(2, new(0, 0, 0.11f), rib => rib.Box(new(0, 0.01f, 0.11f), new(0.38f, 0.075f, 0.045f), 0.012f)));

    /// <summary>
    /// The upper waffle starts at 0.14 and the lower one ends at 0.145, so no gap shows. Its turn
    /// of 35 degrees keeps the two grids from lining up.
    /// </summary>
    static void WafflePlate(Shape shape) => shape
        .Paint(Lodge.Berry).Cone(default, 0.2f, 0.28f, 0.06f, 0.02f)
        .At(new(0, 0.06f, 0), Waffle).At(new(0, 0.14f, 0), 35, Waffle)
        .Paint(Palette.White).Dome(new(0, 0.22f, 0), 0.08f, 0.09f).Paint("#5B5FC0").Around(3, berry => berry.Ball(new(0, 0.25f, 0.11f), 0.036f));

    /// <summary>Cheese melts over a fire, and is stirred.</summary>
    static void Cauldron(Shape shape, Color metal) => shape
        .Paint(Palette.Iron).Cylinder(default, 0.46f, 0.06f)
        .Glow(Trimmings.Flame, "#FF7A2E", 0.95f, 1.15f).Around(8, flame => flame.Capsule(new(0, 0.1f, 0.36f), new(0, 0.28f, 0.44f), 0.07f, 0.01f))
        .Paint(Trimmings.Copper).Lathe(new(0, 0.12f, 0), 0.05f, (0.25f, 0), (0.5f, 0.25f), (0.47f, 0.52f), (0, 0.52f))
        .Paint(metal).Ring(new(0, 0.64f, 0), 0.47f, 0.04f)
        .Paint(Cheese).Cylinder(new(0, 0.63f, 0), 0.43f, 0.03f, 0)
        .Bone(Cookers.Spinner).Paint(Cheese.Shade(1.08f)).Around(3, bubble => bubble.Dome(new(0.15f, 0.65f, 0.2f), 0.08f, 0.07f))
        .Paint(Palette.DarkWood).Capsule(new(0, 0.62f, 0.2f), new(0, 1.2f, -0.05f), 0.06f, 0.03f).Bone(0);

    /// <summary>
    /// Only the cups turn, since they alone are drawn between Bone(Cookers.Spinner) and Bone(0).
    /// Three pairs, white in front and pink opposite, give six cups 60 degrees apart in alternating
    /// colours.
    /// </summary>
    static void ChocolateFountain(Shape shape, Color metal) => shape
        .Paint(metal).Cone(default, 0.35f, 0.52f, 0.22f).Paint(Chocolate).Cylinder(new(0, 0.21f, 0), 0.46f, 0.02f, 0)
        .Lathe(new(0, 0.22f, 0), 0.04f, (0.32f, 0), (0.31f, 0.24f), (0.22f, 0.3f), (0.21f, 0.5f), (0.13f, 0.56f), (0.12f, 0.72f), (0, 0.78f))
        .Paint(metal).Ring(new(0, 0.46f, 0), 0.3f, 0.025f).Ring(new(0, 0.72f, 0), 0.2f, 0.025f)
        .Bone(Cookers.Spinner).Around(3, pair => pair
            .Paint(Palette.White).Cylinder(new(0, 0.22f, 0.39f), 0.06f, 0.1f).Paint(Palette.Pink).Cylinder(new(0, 0.22f, -0.39f), 0.06f, 0.1f)).Bone(0);

    /// <summary>Two irons, whose waffles jump out in turns.</summary>
    static void WaffleIron(Shape shape, Color metal)
    {
        shape.Paint(metal).Box(default, new(1.15f, 0.16f, 0.85f), 0.04f);
        // Irons 0.5 wide at -0.28 and 0.28 leave a gap of 0.06 between them and fit on the base of
        // 1.15. Separate bones let the waffles move independently.
        foreach ((int bone, float x) in new[] { (Cookers.FirstHopper, -0.28f), (Cookers.SecondHopper, 0.28f) })
        {
            // Only the waffle is drawn on the hopper's bone; plate and lid stay put. Without the
            // closing Bone(0), the plate and lid of the second iron would move with the first
            // waffle.
            shape.Paint(Palette.Iron).Box(new(x, 0.16f, 0.08f), new(0.5f, 0.06f, 0.55f), 0.02f)
                .At(new(x, 0.2f, -0.24f), hinge => hinge.Turn(new(-15, 0, 0), lid => lid
                    .Paint(Lodge.Berry).Box(default, new(0.5f, 0.58f, 0.1f), 0.04f)
                    .Paint(Palette.Iron).Box(new(0, 0.07f, 0.04f), new(0.4f, 0.44f, 0.05f), 0.01f)
                    .Paint(Palette.DarkWood).Capsule(new(0, 0.58f, 0), new(0, 0.78f, 0), 0.035f)))
                .Bone(bone).At(new(x, 0.22f, 0.1f), Waffle).Bone(0);
        }
    }
}
