/*
 * Draws the packing table and the drive-in window in three grades, and the mats on the floor.
 * Define walks through Grades and registers a table and a window for each, numbered from 1. A
 * Dress carries the three colours, so Table and Window hold the shape alone and one entry in
 * Grades changes both. Only the tables differ in more than colour: from the second grade on they
 * carry a roller.
 */
namespace Brisolo.Content;

/// <summary>The table where food is packed and the window where cars get it, each in the colours of its grade.</summary>
static class Packing
{
    /// <summary>
    /// The order is the grade: index 0 becomes "PackageTable1" and "DriveWindow1".
    /// </summary>
    static readonly Dress[] Grades =
    [
        new(Body: Palette.Coral, Trim: Palette.White, Top: Palette.White),
        new(Body: Palette.Red, Trim: "#FFD9C7", Top: Palette.Steel),
        new(Body: Palette.Royal, Trim: Palette.Gold, Top: "#F7F5FB"),
    ];

    internal static void Define()
    {
        Models.Add("PackingMats", Mats);
        for (int i = 0; i < Grades.Length; i++)
        {
            // Dress and roller are copied out of the loop because the lambdas are kept and drawn
            // later. They would share a captured i, which stands at 3 after the loop, outside
            // Grades.
            Dress dress = Grades[i];
            bool hasRoller = i > 0;
            Models.Add($"PackageTable{i + 1}", shape => Table(shape, dress, hasRoller));
            Models.Add($"DriveWindow{i + 1}", shape => Window(shape, dress));
        }
    }

    static void Table(Shape shape, Dress dress, bool hasRoller)
    {
        // Row inside Mirrored gives four legs, at x = 1.2 and -1.2 and z = 0.4 and -0.4. The flat
        // sheets at the end are spread around y = 0.96, so they lie at 0.9075, 0.9425, 0.9775 and
        // 1.0125: the lowest touches the table top at 0.91, and thin gaps keep the others apart.
        shape.Paint(Palette.DarkSteel).Mirrored(side => side.Row(2, new(0, 0, 0.8f), leg => leg.Box(new(1.2f, 0, 0), new(0.1f, 0.84f, 0.1f), 0.02f)))
            .Paint(Palette.Steel).Box(new(0, 0.22f, 0), new(2.4f, 0.05f, 0.84f), 0.02f)
            .Paint(dress.Top).Box(new(0, 0.82f, 0), new(2.6f, 0.09f, 1), 0.035f)
            .Paint(dress.Body).Box(new(0, 0.68f, 0.44f), new(2.5f, 0.16f, 0.06f), 0.02f)
            .Paint(dress.Trim).Row(6, new(0.4f, 0, 0), dot => dot.Bead(new(0, 0.76f, 0.47f), new(0.12f, 0.08f, 0.04f)))
            .Paint(Palette.Clay).Row(3, new(0.7f, 0, 0), pile => pile.Box(new(0, 0.27f, 0), new(0.56f, 0.26f, 0.6f), 0.02f))
            .Paint("#E9C79B").Row(4, new(0, 0.035f, 0), sheet => sheet.Box(new(-1, 0.96f, -0.2f), new(0.46f, 0.028f, 0.4f), 0));
        if (hasRoller)
        {
            // The holders stand at x = 0.54 and 1.16, 0.31 to each side of 0.85, and the round
            // ends of the roll sink into them.
            shape.Paint(dress.Body).Row(2, new(0.62f, 0, 0), side => side.Box(new(0.85f, 0.9f, -0.34f), new(0.06f, 0.3f, 0.16f), 0.02f))
                .Paint(Palette.Cream).Capsule(new(0.62f, 1.1f, -0.34f), new(1.08f, 1.1f, -0.34f), 0.1f);
        }
    }

    /// <summary>Arrows on the floor: towards the table where food goes in, away from it where boxes come out.</summary>
    static void Mats(Shape shape)
    {
        // An arrow points along +z, away from the table, unless turned. The mat on the left-hand
        // entry, x = -1.15, is turned by 180 degrees and so points at the table.
        foreach ((float x, float yaw, Color color) in new[] { (-1.15f, 180f, Palette.Orange), (1.3f, 0, Palette.Teal) })
        {
            shape.At(new(x, 0, 1.1f), yaw, mat => mat
                .Paint(color).Prism(default, 0.02f, 0, Outline.Rounded(0.8f, 0.8f, 0.16f))
                .Paint(Palette.White).Prism(default, 0.03f, 0, Outline.Arrow(0.46f, 0.54f, 0.18f)));
        }
    }

    /// <summary>The seller stands behind it, cars stop in front.</summary>
    static void Window(Shape shape, Dress dress) => shape
        .Paint(dress.Body.Shade(0.9f), dress.Body, 0, 0.9f).Box(default, new(2.4f, 0.86f, 0.6f), 0.05f)
        .Paint(dress.Trim).Row(3, new(0.72f, 0, 0), panel => panel.Box(new(0, 0.18f, 0.28f), new(0.5f, 0.46f, 0.05f), 0.03f))
        .Paint(dress.Top).Box(new(0, 0.84f, 0.04f), new(2.5f, 0.09f, 0.8f), 0.035f)
        .Paint(dress.Trim).Mirrored(side => side.Box(new(1.14f, 0.9f, 0.3f), new(0.08f, 0.8f, 0.08f), 0.02f))
        .Box(new(0, 1.66f, 0.3f), new(2.4f, 0.16f, 0.1f), 0.04f)
        .Paint(Palette.Yellow).Row(5, new(0.44f, 0, 0), bulb => bulb.Bead(new(0, 1.74f, 0.37f), new(0.11f, 0.11f, 0.06f)));

    /// <summary>
    /// Body is the main colour, Trim is for dots, panels and posts, and Top for the surface that
    /// things are put on.
    /// </summary>
    sealed record Dress(Color Body, Color Trim, Color Top);
}
