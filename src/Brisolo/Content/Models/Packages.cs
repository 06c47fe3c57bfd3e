/*
 * Draws the food box in four states and the paper bag. Define goes through the stages and gives
 * each a box colour, and Add registers the closed, straw, open and moving box under one name with
 * different endings. All four are put together from the same Walls, and those with a lid from the
 * same Lid, so a change of size there reaches each of them. The endings are part of the names that
 * models are fetched by.
 */
namespace Brisolo.Content;

/// <summary>Boxes and bags for food that travels: closed as "Package1", with a straw as "Package1Menu", open as "Package1Open".</summary>
static class Packages
{
    internal static void Define()
    {
        Add("Package1", static () => Palette.Red);
        // Stage ids count from 0 and box names from 1, so stage 1 gets "Package2"; stage 0 is the
        // red one above. The theme is looked up inside the lambda, when a box is drawn and not
        // while models are being registered.
        foreach (int stageId in Enumerable.Range(1, Menu.MainCount - 1).Append(StageManager.EVENT_STAGE_START_ID))
            Add($"Package{stageId + 1}", () => StageLayouts.ThemeOf(stageId).Main);
        Add("ExpandStagePackage1", static () => Palette.Mint);
        Models.Add("TakeOutPackage", Bag);
    }

    static void Add(string name, Func<Color> color)
    {
        Models.Add(name, shape => Closed(shape, color()));
        Models.Add(name + "Menu", shape => WithStraw(shape, color()));
        Models.Add(name + "Open", shape => Open(shape, color()));
        // This one may tip over, so it is built with an underside, which the other three go
        // without.
        Models.Add(name + "Moving", shape => Moving(shape, color()), tipsOver: true);
    }

    static void Closed(Shape shape, Color color)
    {
        Walls(shape, color);
        Lid(shape, color);
    }

    static void WithStraw(Shape shape, Color color)
    {
        Closed(shape, color);
        shape.Paint(Palette.Yellow).Tube(0.02f, 0.03f, new(-0.2f, 0.34f, -0.15f), new(-0.2f, 0.44f, -0.15f), new(-0.27f, 0.455f, -0.21f));
    }

    static void Moving(Shape shape, Color color)
    {
        Walls(shape, color);
        // The order matters: Bone comes after walls and bottom and before the lid, so that the lid
        // alone belongs to the bone and can move by itself.
        shape.Paint(color.Shade(0.55f)).Sheet(new(0, 0.07f, 0), 0.5f, 0.38f).Bone(PackageLook.Lid);
        Lid(shape, color);
    }

    /// <summary>
    /// The lid starts at 0.3, just below the top of the walls at 0.31, and juts out 0.015 at the
    /// sides. Star and handle begin inside it, so neither seems to float.
    /// </summary>
    static void Lid(Shape shape, Color color) => shape
        .Paint(color).Box(new(0, 0.3f, 0), new(0.58f, 0.06f, 0.46f), 0.02f)
        .Paint(Palette.White).Prism(new(0, 0.355f, 0), 0.012f, 0.004f, Outline.Star(5, 0.12f, 0.055f))
        .Paint(color.Shade(0.75f)).Tube(0.018f, 0.08f, new(-0.12f, 0.35f, 0), new(-0.12f, 0.46f, 0), new(0.12f, 0.46f, 0), new(0.12f, 0.35f, 0));

    static void Open(Shape shape, Color color)
    {
        Walls(shape, color);
        // The flap is shifted by half its width, 0.11, so that its inner edge lies on the pivot at
        // the top of the wall. The turn then swings it about that edge and not about its middle.
        shape.Paint(color.Shade(0.55f)).Sheet(new(0, 0.07f, 0), 0.5f, 0.38f)
            .Paint(color)
            .Mirrored(side => side.At(new(0.27f, 0.31f, 0), flap => flap.Turn(new(0, 0, -35), lid => lid.Box(new(0.11f, 0, 0), new(0.22f, 0.015f, 0.42f), 0))));
    }

    static void Walls(Shape shape, Color color) => shape
        .Paint(Palette.White).Mirrored(side => side.Box(new(0.26f, 0, 0), new(0.03f, 0.31f, 0.44f), 0.01f))
        .Box(new(0, 0, 0.205f), new(0.54f, 0.31f, 0.03f), 0.01f)
        .Box(new(0, 0, -0.205f), new(0.54f, 0.31f, 0.03f), 0.01f)
        .Paint(color).Box(new(0, 0.1f, 0), new(0.565f, 0.07f, 0.455f), 0.01f);

    /// <summary>
    /// The badge is on both broad sides. The turns of 90 and -90 degrees make each disc rise
    /// outwards from its own side.
    /// </summary>
    static void Bag(Shape shape) => shape
        .Paint("#D9A873", Palette.LightWood, 0, 0.5f).Box(default, new(0.4f, 0.46f, 0.26f), 0.02f)
        .Paint("#C28F58").Box(new(0, 0.4f, 0), new(0.41f, 0.1f, 0.2f), 0.02f)
        .Paint(Palette.Coral).At(new(0, 0.22f, 0.13f), front => front.Turn(new(90, 0, 0), flat => flat.Cylinder(default, 0.09f, 0.012f, 0.004f)))
        .At(new(0, 0.22f, -0.13f), back => back.Turn(new(-90, 0, 0), flat => flat.Cylinder(default, 0.09f, 0.012f, 0.004f)));
}
