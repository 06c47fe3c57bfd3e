/*
 * Holds the small props of the quay, each one a drawing function wrapped in a Prop, to be placed
 * by the theme, by FishShack and by Harbour. They stand on y = 0 around their own origin, so a
 * caller gives only a place and a facing. The heights of Bollard and Barrels are repeated in
 * Harbour, where gulls sit on them.
 */
namespace Brisolo.Content;

/// <summary>What fishermen leave on a quay, and what the tide leaves in the sand.</summary>
static class QuayThings
{
    /// <summary>
    /// Static fields are filled from top to bottom, so above the props it has its value whenever
    /// their drawings run.
    /// </summary>
    internal static readonly Color Hemp = "#E6CF9C";

    /// <summary>
    /// The fish is 0.6 long, so at four times its size it measures 2.4. Its belly hangs to about
    /// 2.36, below the post's top at 2.5, which joins the two.
    /// </summary>
    internal static readonly Prop FishSign = new(shape => shape
        .Paint(Palette.DarkWood).Cylinder(default, 0.14f, 2.5f)
        .Paint(Hemp).Row(3, new(0, 0.1f, 0), turn => turn.Ring(new(0, 1, 0), 0.15f, 0.05f))
        .At(new(0, 2.9f, 0), top => top.Scale(new(4), fish => Seafood.Fish(fish, Harbour.Blue, Palette.White, Palette.Orange))), detail: 1.3f);

    /// <summary>
    /// The pairs are radius and height, turned round the axis. The last has radius 0 and so closes
    /// the top, at 0.56.
    /// </summary>
    internal static readonly Prop Bollard = new(shape => shape
        .Paint(Palette.Navy).Lathe(default, 0.03f, (0.22f, 0), (0.15f, 0.1f), (0.14f, 0.4f), (0.23f, 0.45f), (0.2f, 0.55f), (0, 0.56f))
        .Paint(Hemp).Ring(new(0, 0.22f, 0), 0.17f, 0.045f), detail: 0.7f);

    internal static readonly Prop Barrels = new(shape => shape
        .Barrel(new(-0.26f, 0, 0), 0.36f, 0.8f, Palette.Iron).Barrel(new(0.38f, 0, 0.12f), 0.27f, 0.55f, Harbour.Blue));

    /// <summary>
    /// The ice begins at 0.72, under the crate's rim at 0.75, so no slit shows. The fish are turned
    /// 80 degrees to lie across the crate, whose ice is 0.78 deep.
    /// </summary>
    internal static readonly Prop FishOnIce = new(shape => shape
        .Planks(default, new(1.3f, 0.75f, 0.9f), boards: 3)
        .Paint("#E4F6FC").Box(new(0, 0.72f, 0), new(1.18f, 0.1f, 0.78f), 0.04f)
        .Row(4, new(0.28f, 0, 0), row => row.At(new(0, 0.86f, 0), 80, fish => Seafood.Lying(fish, "#6FA5C9", Palette.White))));

    /// <summary>
    /// The third pot rests at 0.45, about the height of the ribs of the two below. Change CrabPot's
    /// height and this must follow.
    /// </summary>
    internal static readonly Prop CrabPots = new(shape => shape
        .Row(2, new(0.75f, 0, 0), CrabPot).At(new(0, 0.45f, 0), 12, CrabPot)
        .Paint(Palette.Orange).Ball(new(0.5f, 0.62f, 0.1f), 0.15f));

    internal static readonly Prop Anchor = new(shape => shape
        .Paint(Palette.Stone).Cylinder(default, 0.5f, 0.14f)
        .Paint(Palette.Navy).Cylinder(new(0, 0.2f, 0), 0.06f, 1.1f, 0).Capsule(new(-0.26f, 1.08f, 0), new(0.26f, 1.08f, 0), 0.05f)
        .Tube(0.065f, 0.3f, new(-0.48f, 0.62f, 0), new(-0.36f, 0.2f, 0), new(0.36f, 0.2f, 0), new(0.48f, 0.62f, 0))
        .Mirrored(fluke => fluke.Cone(new(0.48f, 0.55f, 0), 0.13f, 0.01f, 0.24f, 0))
        .Upright(new(0, 1.4f, 0), eye => eye.Ring(default, 0.11f, 0.04f)));

    /// <summary>
    /// Each blade leans outwards and thins from 0.03 to 0.008; Around repeats it six times in a
    /// circle.
    /// </summary>
    internal static readonly Prop DuneGrass = new(shape => shape.Paint("#8DB35A", "#C9D67F", 0, 0.3f)
        .Around(6, blade => blade.Capsule(new(0, 0, 0.04f), new(0, 0.26f, 0.17f), 0.03f, 0.008f)), detail: 0.5f);

    internal static readonly Prop Starfish = new(shape => shape.Paint(Palette.Coral).Prism(default, 0.06f, 0.025f, Outline.Star(5, 0.24f, 0.09f)));

    internal static readonly Prop Shell = new(shape => shape
        .Paint("#FFE6E0").Dome(default, 0.13f, 0.08f).Paint(Palette.Pink).Dome(new(0.3f, 0, 0.15f), 0.08f, 0.06f), detail: 0.6f);

    static void CrabPot(Shape shape) => shape
        .Paint("#3E8C86").Box(new(0, 0.02f, 0), new(0.62f, 0.4f, 0.56f), 0.12f)
        .Paint(Palette.Wood).Box(default, new(0.7f, 0.06f, 0.64f), 0.01f)
        .Row(3, new(0.26f, 0, 0), rib => rib.Tube(0.025f, 0.14f, new(0, 0, -0.3f), new(0, 0.43f, -0.3f), new(0, 0.43f, 0.3f), new(0, 0, 0.3f)));
}
