/*
 * Draws the flat ground outside the restaurant: garden path, pavement, road and lawn, with a row
 * of trees. Height decides what shows where they overlap: slabs top out at 0, asphalt lies at
 * -0.02 and the lawn at -0.04.
 */
namespace Brisolo.Content;

/// <summary>The garden before the door, the street, and the town around.</summary>
public static partial class FirstRestaurant
{
    static void BuildGarden(Scenery put)
    {
        put.Draw("Path", shape => shape.Slabs("#F3E6D0", 1.4f, GardenEdge, 1.1f, 0, 4.1f), isFlat: true);
    }

    static void BuildStreet(Scenery put)
    {
        put.Draw("Pavement", shape => shape.Slabs("#EDE6DA", 1.6f, Kerb, -2.6f, GardenEdge, 44), isFlat: true);
        // Three rectangles that meet edge to edge: the street, the lane beside the house, and its
        // way out, whose middle, x = 23, is the line that DriveOut follows.
        put.Draw("Road", shape => shape.Paint(Palette.Asphalt)
            .Area(FarKerb, -44, Kerb, 80, -0.02f)
            .Area(Kerb, DriveLane - 1.6f, 24.6f, DriveLane + 1.6f, -0.02f)
            .Area(21.4f, -44, 24.6f, DriveLane - 1.6f, -0.02f), isFlat: true);
    }

    static void BuildSurroundings(Scenery put)
    {
        put.Draw("Lawn", shape => shape.Lawn(put.Theme.Lawn, -60, -60, 80, 80), isFlat: true);
        put.Row("Tree1", (-19.5f, -20), (-19.5f, 50), 10);
    }
}
