/*
 * Draws the street before the house and the drive-through lane, and sets cars going on the far
 * side. The surfaces are stacked in thin steps: asphalt at −0.02, marks at −0.008, the islands'
 * lawn at 0.025. Each lies above the one before and so stays visible. BuildStreet calls
 * PlantIsland for either side of the crossing and hands DrawRoadMarks over as a drawing, while
 * Layout lists BuildTraffic as scenery of its own.
 */
namespace Brisolo.Content;

/// <summary>Pavement, road, and the drive-through lane that leaves it beside the garden.</summary>
public static partial class FirstRestaurant
{
    const float RoadFrom = -62;
    const float RoadTo = 72;
    /// <summary>
    /// The middle of the exit, which spans 1.7 to either side: x from 21.3 to 24.7. DriveWindow's
    /// departure turns at this x too.
    /// </summary>
    const float LaneExit = 23;         // here the drive-through lane turns away from the house

    static void BuildStreet(Scenery put)
    {
        put.Draw("Pavements", shape => shape
            .Slabs("#DDD5C7", 1.6f, Kerb, -2.6f, GardenEdge, RoadTo)
            .Slabs("#DDD5C7", 1.6f, FarKerb - 2.4f, RoadFrom, FarKerb, RoadTo), isFlat: true);
        // The third and fourth lines leave x from 9 to 17 open, where the bay of the house stands,
        // 0.4 wider than the bay at both ends.
        put.Draw("Kerbs", shape => shape.Paint("#EFEAE0")
            .Kerb((Kerb, -2.6f), (Kerb, RoadTo))
            .Kerb((FarKerb, RoadFrom), (FarKerb, RoadTo))
            .Kerb((Kerb, -2.7f), (BayStart - 0.4f, -2.7f))
            .Kerb((BayEnd + 0.4f, -2.7f), (LaneExit + 1.7f, -2.7f))
            .Kerb((Kerb, DriveLane - 1.7f), (LaneExit - 1.7f, DriveLane - 1.7f))
            .Kerb((Kerb, RoadFrom), (Kerb, DriveLane - 1.7f))
            .Kerb((LaneExit - 1.7f, RoadFrom), (LaneExit - 1.7f, DriveLane - 1.7f))
            .Kerb((LaneExit + 1.7f, RoadFrom), (LaneExit + 1.7f, -2.7f)));
        // Three rectangles that meet at their edges: road, lane, exit. They share one height, so
        // an overlap would put two faces in the same plane.
        put.Draw("Road", shape => shape.Paint(Palette.Asphalt)
            .Area(FarKerb, RoadFrom, Kerb, RoadTo, -0.02f)
            .Area(Kerb, DriveLane - 1.7f, LaneExit + 1.7f, -2.7f, -0.02f)
            .Area(LaneExit - 1.7f, RoadFrom, LaneExit + 1.7f, DriveLane - 1.7f, -0.02f), isFlat: true);
        put.Draw("RoadMarks", DrawRoadMarks, isFlat: true);
        // The two islands leave z from −2 to 7 open, which holds the crossing at z from 1.2 to 4.
        PlantIsland(put, RoadFrom, -2);
        PlantIsland(put, 7, RoadTo);

        put.Row("Lamp", (Kerb + 0.45f, 6.4f), (Kerb + 0.45f, 26.2f), 4, facing: ToStreet, blocks: 0.3f);
        put.Row("Lamp", (FarKerb - 0.45f, -57), (FarKerb - 0.45f, 69), 15, facing: 90);
        put.Model("Bicycle", Kerb + 0.6f, 7.7f, 6, blocks: 0.8f);
        put.Model("Hydrant", Kerb + 0.5f, 0.1f, blocks: 0.3f);
        put.Model("Bin", GardenEdge - 0.4f, 9.5f, ToStreet, blocks: 0.4f);
        put.Model("Mailbox", GardenEdge - 0.4f, 12.3f, ToStreet, blocks: 0.4f);
        put.Model("Pigeon", -9.8f, 4.9f, 120);
        put.Model("Pigeon", -9.5f, 5.5f, 200);
        put.Model("FlowerBed", Kerb + 0.85f, -2.2f, size: 0.78f);
        // Beyond z = 33 the player cannot walk, so barriers and cones block nothing; guests pass
        // them at PavementX, 1.1 away.
        put.Row("Barrier", (Kerb + 0.5f, 34.5f), (Kerb + 0.5f, 36), 2, ToStreet);
        put.Row("Cone", (Kerb + 0.5f, 33.4f), (Kerb + 0.5f, 37.1f), 2);

        put.Model("DriveMenu", 6.4f, -1.9f, ToLane);
        put.Model("RoadSign", -8.9f, -6.7f, ToStreet);
    }

    /// <summary>A planted strip between the lanes, so that the view from the door is not all asphalt.</summary>
    static void PlantIsland(Scenery put, float fromZ, float toZ)
    {
        const float HalfWidth = 0.5f;
        const float Rise = 0.05f;
        put.Draw("Island", shape => shape.Paint("#EFEAE0")
            .Kerb((RoadMiddle - HalfWidth, fromZ), (RoadMiddle - HalfWidth, toZ))
            .Kerb((RoadMiddle + HalfWidth, fromZ), (RoadMiddle + HalfWidth, toZ))
            .Kerb((RoadMiddle - HalfWidth, fromZ), (RoadMiddle + HalfWidth, fromZ))
            .Kerb((RoadMiddle - HalfWidth, toZ), (RoadMiddle + HalfWidth, toZ))
            .Paint(put.Theme.Lawn).Area(RoadMiddle - HalfWidth, fromZ, RoadMiddle + HalfWidth, toZ, Rise / 2), isFlat: true);
        // One bush for every full 4 metres: the island from −62 to −2 gets 15, the one from 7 to
        // 72 gets 16. A strip shorter than 4 would ask for −1 flower patches below.
        int bushes = (int)((toZ - fromZ) / 4);
        put.Row("Bush2", (RoadMiddle, fromZ + 1), (RoadMiddle, toZ - 1), bushes, size: 0.8f);
        put.Row("FlowerPatch", (RoadMiddle, fromZ + 3), (RoadMiddle, toZ - 3), bushes - 1, size: 0.6f);
    }

    /// <summary>Cars that only pass. They keep to the far lane: the near one belongs to the guests.</summary>
    static void BuildTraffic(Scenery put)
    {
        // The starts lie 17 apart (0, 17, 34 and so on), so that the cars do not drive inside one
        // another.
        foreach ((int i, Prop car) in put.Theme.Traffic.Index())
            put.Wander(car, Along((FarLane, RoadTo), (FarLane, RoadFrom)), speed: 5, start: 17 * i);
    }

    static void DrawRoadMarks(Shape shape)
    {
        const float Height = -0.008f;
        shape.Paint("#E9E6DF");
        // Seven stripes, from x = −17.4 to −11.4, each 0.55 wide with 0.45 between them. They span
        // the same z as the strip at the door in Layout.Walkable.
        for (float x = FarKerb + 0.4f; x < Kerb - 0.4f; x += 1)
            shape.Area(x, 1.2f, x + 0.55f, 4, Height);
        // Each arrow is sunk by its own thickness, 0.01, so that its top is level with the other
        // marks.
        foreach (float x in new[] { -6f, 3, 11 })
            shape.At(new(x, Height, DriveLane), 90, arrow => arrow.Prism(new(0, -0.01f, 0), 0.01f, 0, Outline.Arrow(0.9f, 1.7f, 0.3f)));
        // Two lines across the lane, to either side of DriveWindow at x = 14.6.
        shape.Paint(Palette.Yellow).Area(13.4f, DriveLane - 1.2f, 13.5f, DriveLane + 1.2f, Height).Area(15.9f, DriveLane - 1.2f, 16, DriveLane + 1.2f, Height);
    }
}
