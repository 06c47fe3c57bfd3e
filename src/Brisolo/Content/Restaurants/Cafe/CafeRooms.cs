/*
 * Draws the inside of the café from simple solids. The fixed pieces are static Props, each built
 * from a lambda that draws into a Shape, while the floors, the panelled wall and the flower box
 * are methods that draw into the caller's Shape and fit their pattern to an area or a length.
 * Paint sets the colour for what follows it in a chain, so the order of the calls matters.
 */
namespace Brisolo.Content;

/// <summary>The café from inside: floors, walls and furniture.</summary>
static class CafeRooms
{
    /// <summary>
    /// The window and the painting both hang from this point, a little in front of z = 0. It stands
    /// above them because static fields are set in the order of the text.
    /// </summary>
    static readonly Vector3 Hook = new(0, 1.2f, 0.02f);

    internal static readonly Prop ArchedWindow = new(shape => shape
        .Upright(Hook, window => window
            .Paint(Palette.White).Prism(default, 0.05f, 0.015f, Trimmings.Arch(1.1f, 1.15f))
            .Paint("#A9D4EA").Prism(new(0, 0, 0.07f), 0.06f, 0, Trimmings.Arch(0.94f, 1)))
        .Paint(Palette.White).Box(Hook, new(0.05f, 1.1f, 0.15f), 0).Box(Hook with { Y = 1.8f }, new(1, 0.05f, 0.15f), 0)
        .Paint(Cafe.Wine)
        .Mirrored(side => side.Capsule(new(0.58f, 2.22f, 0.05f), new(0.66f, 1.5f, 0.05f), 0.15f, 0.06f).Cone(new(0.66f, 1.12f, 0.05f), 0.12f, 0.06f, 0.4f))
        .Paint(Palette.Gold).Capsule(new(-0.8f, 2.36f, 0.08f), new(0.8f, 2.36f, 0.08f), 0.03f));

    /// <summary>
    /// Inside Upright, y is the depth out of the wall, so the layers climb in y to keep from
    /// sharing a plane: frame 0.06, sky 0.065, meadow 0.07. The sky spans z from -0.35 to 0.35 and
    /// the meadow from -0.35 to -0.05, so their lower edges meet.
    /// </summary>
    internal static readonly Prop Painting = new(shape => shape.Upright(Hook with { Y = 1.8f }, frame => frame
        .Paint(Palette.Gold).Box(default, new(1.2f, 0.06f, 0.9f), 0.025f).Paint("#8FC3DE").Sheet(new(0, 0.065f, 0), 1, 0.7f)
        .Paint("#7DAE68").Sheet(new(0, 0.07f, -0.2f), 1, 0.3f).Paint(Palette.Yellow).Cylinder(new(0.25f, 0.06f, 0.16f), 0.11f, 0.02f, 0)
        .Paint(Palette.Red).Row(5, new(0.18f, 0, 0.03f), poppy => poppy.Bead(new(0, 0.08f, -0.2f), new(0.1f, 0.03f, 0.1f)))));

    /// <summary>
    /// Row spreads its copies evenly about the given place, so the two boards lie at 1.4 and 1.9. A
    /// board's top is at 1.65 + 0.05 = 1.7, which is where the cups stand.
    /// </summary>
    internal static readonly Prop CupShelf = new(shape => shape.Row(2, new(0, 0.5f, 0), shelf => shelf
        .Paint(Palette.DarkWood).Box(new(0, 1.65f, 0.14f), new(1.4f, 0.05f, 0.3f), 0.015f)
        .Row(3, new(0.42f, 0, 0), place => place.At(new(0, 1.7f, 0.15f), cup => cup.Scale(new(0.6f), Pastries.Coffee)))), detail: 0.6f);

    internal static readonly Prop BreadRack = new(shape => shape
        .Planks(default, new(1.2f, 0.6f, 0.8f), boards: 3)
        .Paint("#D9933F", "#F0BC6B", 0.6f, 1.5f).Row(5, new(0.22f, 0, 0), loaf => loaf.Capsule(new(0, 0.5f, -0.1f), new(0.08f, 1.45f, -0.3f), 0.085f))
        .Row(3, new(0.36f, 0, 0), bun => bun.Dome(new(0, 0.6f, 0.2f), 0.17f, 0.17f)));

    internal static readonly Prop CoffeeSacks = new(shape => shape.Row(2, new(0.62f, 0, 0.12f), sack => sack
        .Paint("#CDAE7E").Lathe(default, 0.06f, (0.24f, 0), (0.33f, 0.2f), (0.28f, 0.62f), (0, 0.62f)).Ring(new(0, 0.62f, 0), 0.27f, 0.055f)
        .Paint(Pastries.Roast).Dome(new(0, 0.62f, 0), 0.25f, 0.13f).Paint(Cafe.Wine).Ring(new(0, 0.3f, 0), 0.305f, 0.025f)));

    /// <summary>
    /// The horn's outline widens to 0.36, turns at the rim and runs back to the axis at 0.25, which
    /// leaves it hollow.
    /// </summary>
    internal static readonly Prop Gramophone = new(shape => shape
        .Paint(Palette.DarkWood).Box(default, new(0.62f, 0.75f, 0.62f), 0.04f).Paint(Palette.Iron).Cylinder(new(0, 0.75f, 0), 0.25f, 0.03f, 0)
        .Paint(Palette.Gold).Capsule(new(0, 0.75f, -0.24f), new(0, 1.05f, -0.24f), 0.04f)
        .Along(new(0, 1.02f, -0.26f), new(0, 1.4f, 0.2f), horn => horn
            .Lathe(default, 0, (0.04f, 0), (0.1f, 0.3f), (0.36f, 0.55f), (0.33f, 0.56f), (0, 0.25f))));

    /// <summary>Pale slabs, with a dark diamond wherever four meet.</summary>
    internal static void Marble(Shape shape, WalkArea area)
    {
        shape.Tiles(("#F0E3D0", "#E8D8C2"), area.FromX, area.FromZ, area.ToX, area.ToZ).Paint("#BC8088");
        // The strict bound keeps diamonds off the far edge: a width of 4 gives them at 1 and 3, a
        // width of 3 only at 1.
        for (float x = area.FromX + 1; x < area.ToX; x += 2)
        {
            for (float z = area.FromZ + 1; z < area.ToZ; z += 2)
                shape.At(new(x, 0.001f, z), 45, diamond => diamond.Sheet(default, 0.3f, 0.3f));
        }
    }

    /// <summary>Squares of three strips, which run along x and z in turn.</summary>
    internal static void Parquet(Shape shape, WalkArea area)
    {
        Color oak = "#CF9A66";
        // The darker ground lies 0.012 below the strips and shows between them as joints, since
        // strips of 0.31 stand 1/3 apart.
        shape.Paint(oak.Shade(0.75f)).Area(area.FromX, area.FromZ, area.ToX, area.ToZ, -0.012f);
        (int across, int along) = ((int)(area.ToX - area.FromX), (int)(area.ToZ - area.FromZ));
        // Squares are stretched to fill the area exactly: a width of 5.5 gives 5 columns of 1.1.
        // If either side is shorter than 1, its count is 0, the loop does not run and just the
        // ground is drawn.
        var step = new Vector3((area.ToX - area.FromX) / across, 1, (area.ToZ - area.FromZ) / along);
        for (int i = 0; i < across * along; i++)
        {
            (int column, int row) = (i % across, i / across);
            // Squares that share an edge differ by one in column + row, so 0 and 1 alternate; 1
            // means darker by 7% and turned by 90 degrees. The stretch is applied outside the
            // turn, so it follows the room's axes and a turned square still fills its cell.
            int turned = (column + row) % 2;
            shape.Paint(oak.Shade(1 - (0.07f * turned))).At(
                new(area.FromX + ((column + 0.5f) * step.X), 0, area.FromZ + ((row + 0.5f) * step.Z)),
                place => place.Scale(step, square => square
                    .At(default, 90 * turned, strips => strips.Row(3, new(1 / 3f, 0, 0), strip => strip.Sheet(default, 0.31f, 0.98f)))));
        }
    }

    internal static void Panelling(Shape shape, Theme theme, float length)
    {
        // A length of 4.5 gives 4 panels, 1.125 apart. The length must be at least 1, as the
        // spacing is divided by this count.
        int panels = (int)length;
        Walls.High(shape, theme, length);
        shape.Row(panels, new(length / panels, 0, 0), panel => panel
            .Paint(Palette.Gold).Box(new(0, 0.28f, 0.03f), new(0.74f, 0.6f, 0.04f), 0)
            .Paint(theme.Main.Shade(0.88f)).Box(new(0, 0.32f, 0.04f), new(0.66f, 0.52f, 0.04f), 0));
        shape.Awning(new(0, Walls.Height + 0.3f, -Walls.Thickness - 0.1f), length, 0.55f, theme.Main);
    }

    internal static void Geraniums(Shape shape, Theme theme, float length)
    {
        // One plant per half metre, and at least one on a short box. A length of 2 gives 4 plants
        // at x = -0.75, -0.25, 0.25 and 0.75.
        int plants = Math.Max(1, (int)(length / 0.5f));
        shape.Paint(theme.Main).Box(default, new(length, 0.42f, 0.36f), 0.03f).Paint(Palette.Gold).Box(new(0, 0.38f, 0), new(length, 0.05f, 0.4f), 0.015f)
            .Paint(Palette.DarkLeaf).Box(new(0, 0.4f, 0), new(length - 0.08f, 0.16f, 0.32f), 0.07f);
        for (int i = 0; i < plants; i++)
        {
            var place = new Vector3((((i + 0.5f) / plants) - 0.5f) * length, 0.58f, i % 2 == 0 ? 0.05f : -0.05f);
            shape.Paint(Palette.Leaf).Bead(place with { Y = 0.54f }, new(0.42f, 0.18f, 0.34f))
                .Paint(i % 3 == 0 ? Palette.White : Palette.Pink).Bead(place with { Y = 0.65f }, new(0.2f, 0.15f, 0.2f));
        }
    }
}
