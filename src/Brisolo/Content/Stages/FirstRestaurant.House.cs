/*
 * Draws the floors and walls of the first zone, and the second zone in its two states. Closed, a
 * high wall stands at ZoneEnd and the land behind is shut off; open, the floor and far wall run on
 * and the side wall stands at HouseEnd.
 */
namespace Brisolo.Content;

/// <summary>Floors, walls, and what hangs on them.</summary>
public static partial class FirstRestaurant
{
    static void BuildHouse(Scenery put)
    {
        Theme theme = put.Theme;
        // Two rectangles leave out the kitchen's corner, X 0 to 14 from Z 10.5 on, which the
        // kitchen floor fills. The borders of both floors must change together.
        put.Draw("DiningFloor", shape => shape
            .Tiles(theme.DiningFloor, 0, 0, ZoneEnd, 10.5f)
            .Tiles(theme.DiningFloor, 14, 10.5f, ZoneEnd, Depth), isFlat: true);
        put.Draw("KitchenFloor", shape => shape
            .Tiles(theme.KitchenFloor, 0, 10.5f, 14, Depth)
            .Tiles(theme.KitchenFloor, 9.4f, -2.6f, 16.6f, 0), isFlat: true);
        put.Draw("FarWall", shape => shape.At(new(ZoneEnd / 2, 0, Depth), 180, wall => Walls.High(wall, theme, ZoneEnd)));
        // Each wall is centred on its point, so the gaps follow from the numbers. Along Z, 0.5
        // with length 1.2 ends at 1.1 and 9.6 with length 10.8 starts at 4.2, which leaves the
        // doorway. Along X the gap is 9.3 to 16.7, around the kitchen floor that juts out.
        put.Draw("NearWalls", shape => shape
            .At(new(-0.1f, 0, 0.5f), 270, wall => Walls.Low(wall, theme, 1.2f))
            .At(new(-0.1f, 0, 9.6f), 270, wall => Walls.Low(wall, theme, 10.8f))
            .At(new(4.6f, 0, -0.1f), 180, wall => Walls.Low(wall, theme, 9.4f))
            .At(new(17.4f, 0, -0.1f), 180, wall => Walls.Low(wall, theme, 1.4f)));
    }

    static void BuildClosedZone(Scenery put)
    {
        // Starts 0.1 before ZoneEnd, so the closed area takes in the line of the side wall.
        put.Close(ZoneEnd - 0.1f, 0, HouseEnd, Depth);
        put.Draw("SideWall", shape => shape.At(new(ZoneEnd, 0, Depth / 2), 270, wall => Walls.High(wall, put.Theme, Depth)));
    }

    static void BuildOpenZone(Scenery put)
    {
        Theme theme = put.Theme;
        put.Draw("DiningFloor", shape => shape.Tiles(theme.DiningFloor, ZoneEnd, 0, HouseEnd, Depth), isFlat: true);
        put.Draw("FarWall", shape => shape.At(new((ZoneEnd + HouseEnd) / 2, 0, Depth), 180, wall => Walls.High(wall, theme, HouseEnd - ZoneEnd)));
        put.Draw("SideWall", shape => shape.At(new(HouseEnd, 0, Depth / 2), 270, wall => Walls.High(wall, theme, Depth)));
    }
}
