/*
 * Registers the bin, the goods table, the themed show case, the sell board and one toy bear per
 * goods type. Toy sets no paint for the bear's body, so its callers paint first, and it leaves the
 * paint on iron for the eyes. GoodsTable reuses it for the bears on display, so these look like
 * the ones sold.
 */
namespace Brisolo.Content;

/// <summary>Where customers help themselves, and where things are thrown away.</summary>
static class Stations
{
    /// <summary>
    /// The top of the white shelf plate: it starts 0.04 lower and is 0.04 thick. The rest of
    /// ShowCase is measured from here, so changing it moves posts and panes along.
    /// </summary>
    internal const float ShowCaseShelf = 0.7f;      // metres

    /// <summary>
    /// Indexed by the number of a GoodsType, so it needs a colour for each value below Total, in
    /// the same order. GoodsTable also shows one bear per colour and uses the first three for
    /// balloons.
    /// </summary>
    static readonly Color[] ToyColors = [Palette.Coral, Palette.Yellow, Palette.Teal, Palette.Pink, Palette.Purple, Palette.Leaf];

    internal static void Define()
    {
        Models.Add("TrashBox", TrashBox);
        Models.Add("GoodsTable", GoodsTable);
        ThemedModels.Add("ShowCase", ShowCase);
        for (GoodsType kind = 0; kind < GoodsType.Total; kind++)
            AddToy(kind);
        Models.Add("SellBoard", shape => shape
            .Paint(Palette.Mint).Prism(default, 0.03f, 0.01f, Outline.Rounded(0.9f, 0.9f, 0.2f, 3))
            .Paint(Palette.White).Prism(new(0, 0.025f, 0), 0.012f, 0.004f, Outline.Star(5, 0.26f, 0.13f)));
    }

    /// <summary>
    /// The arrows start at z 0.35, the front of a box 0.7 deep. The turn by 90 degrees makes the
    /// flat outlines face forward, and Around spreads them into a ring.
    /// </summary>
    static void TrashBox(Shape shape) => shape
        .Paint("#3E8E6A", "#55B487", 0, 0.8f).Box(default, new(0.8f, 0.86f, 0.7f), 0.07f)
        .Paint(Palette.White).Box(new(0, 0.84f, 0), new(0.86f, 0.1f, 0.76f), 0.04f)
        .Paint(Palette.Iron).Box(new(0, 0.9f, 0.02f), new(0.5f, 0.05f, 0.4f), 0.02f)
        .Paint(Palette.White).At(new(0, 0.42f, 0.35f), front => front.Turn(new(90, 0, 0), face => face.Around(3, arrow => arrow
            .At(new(0, 0, 0.13f), 80, turned => turned.Prism(default, 0.015f, 0.004f, Outline.Arrow(0.16f, 0.2f, 0.07f))))));

    /// <summary>
    /// The parameter gives each drawing its own kind; a lambda in the loop of Define would capture
    /// the shared counter and see its last value.
    /// </summary>
    static void AddToy(GoodsType kind) => Models.Add(kind.ToString(), shape => Toy(shape.Paint(ToyColors[(int)kind])));

    /// <summary>Its panes are low, and open at the top: nothing may hide the food.</summary>
    static void ShowCase(Shape shape, Theme theme) => shape
        .Paint(theme.Main).Box(default, new(1.46f, ShowCaseShelf - 0.06f, 0.84f), 0.05f)
        .Paint(theme.Trim).Row(3, new(0.44f, 0, 0), panel => panel.Box(new(0, 0.14f, 0), new(0.34f, 0.36f, 0.88f), 0.02f))
        .Paint(Palette.Gold).Box(new(0, ShowCaseShelf - 0.09f, 0), new(1.54f, 0.07f, 0.92f), 0.025f)
        .Row(2, new(0, 0, 0.82f), end => end
            .Mirrored(post => post.Cylinder(new(0.72f, ShowCaseShelf - 0.04f, 0), 0.03f, 0.34f, 0).Ball(new(0.72f, ShowCaseShelf + 0.33f, 0), 0.055f)))
        .Paint(Palette.White).Box(new(0, ShowCaseShelf - 0.04f, 0), new(1.42f, 0.04f, 0.8f), 0.01f)
        .Paint(Palette.Glass).Box(new(0, ShowCaseShelf - 0.02f, 0.41f), new(1.42f, 0.22f, 0.025f), 0)
        .Mirrored(side => side.Box(new(0.72f, ShowCaseShelf - 0.02f, 0), new(0.025f, 0.22f, 0.8f), 0));

    /// <summary>Customers stand at its front, but the camera sees its back: that is where the bears look.</summary>
    static void GoodsTable(Shape shape)
    {
        // The stripes are 0.94 deep in a body of 0.9, so one box shows on both front and back.
        shape.Paint(Palette.Purple).Box(default, new(2.3f, 0.66f, 0.9f), 0.05f)
            .Paint(Palette.White).Box(new(0, 0.64f, 0), new(2.4f, 0.08f, 1), 0.03f)
            .Row(6, new(0.38f, 0, 0), stripe => stripe.Box(new(0, 0.1f, 0), new(0.18f, 0.5f, 0.94f), 0.02f))
            .Paint(Palette.Pink).Box(new(-0.35f, 0.7f, 0.24f), new(1.5f, 0.22f, 0.4f), 0.03f);
        // The first three stand on the table at 0.72, the rest on the pink step at 0.7 + 0.22 =
        // 0.92. Bear 4, for example, is at x -0.35, y 0.92, z 0.24. The higher row is further from
        // the camera, so the lower one doesn't hide it.
        for (int i = 0; i < ToyColors.Length; i++)
            shape.Paint(ToyColors[i]).At(new(-0.85f + (0.5f * (i % 3)), i < 3 ? 0.72f : 0.92f, i < 3 ? -0.24f : 0.24f), 200, Toy);
        // The bow is placed outside the Scale, so its numbers are real metres, not multiplied by
        // 2.2. It needs a new paint after Toy.
        shape.Paint(Palette.Wood).At(new(0.8f, 0.72f, 0), 215, giant => giant.Scale(new Vector3(2.2f), Toy)
            .Paint(Palette.Red).Mirrored(side => side.Bead(new(0.09f, 0.53f, 0.23f), new(0.2f, 0.16f, 0.1f))));
        for (int i = 0; i < 3; i++)
        {
            // The middle balloon hangs 0.26 higher than its neighbours, and the three strings
            // start from one point at the table's edge.
            var balloon = new Vector3(-1.35f + (0.24f * i), 1.8f + (0.26f * (i % 2)), 0.4f);
            shape.Paint(Palette.White).Capsule(new(-1.12f, 0.7f, 0.42f), balloon, 0.008f).Paint(ToyColors[i]).Ball(balloon, new Vector3(0.36f, 0.42f, 0.36f));
        }
    }

    /// <summary>A little bear, as customers take home.</summary>
    static void Toy(Shape shape) => shape
        .Ball(new(0, 0.14f, 0), new Vector3(0.28f, 0.28f, 0.24f))
        .Ball(new(0, 0.36f, 0), new Vector3(0.26f, 0.24f, 0.24f))
        .Mirrored(side => side.Bead(new(0.1f, 0.47f, 0), new(0.11f, 0.11f, 0.08f)).Bead(new(0.14f, 0.16f, 0.06f), new(0.1f, 0.16f, 0.12f)))
        .Paint(Palette.Iron).Mirrored(side => side.Bead(new(0.05f, 0.38f, 0.11f), new(0.035f, 0.045f, 0.03f)));
}
