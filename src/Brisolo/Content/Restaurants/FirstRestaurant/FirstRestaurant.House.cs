/*
 * Puts up the house in world coordinates: x runs along the far wall, z from the near walls at 0 to
 * the far wall at Depth. BuildHouse makes the first zone, and BuildClosedDoor boards it up. The
 * second zone, from ZoneEnd to HouseEnd, has two alternative states: BuildClosedZone shows a
 * building site behind a wall, BuildOpenZone a finished room. BuildSideWall and OnFarWall serve
 * both zones.
 */
namespace Brisolo.Content;

/// <summary>The house: floors, walls, what hangs on them, and the plants in the corners.</summary>
public static partial class FirstRestaurant
{
    /// <summary>
    /// This one is a z, the two below are x: the first kitchen covers x 0 to 14 from z 10.5 back to
    /// Depth.
    /// </summary>
    const float KitchenLine = 10.5f;   // tiles change here
    const float KitchenEnd = 14;
    const float SecondKitchenEnd = 29;

    static void BuildHouse(Scenery put)
    {
        Theme theme = put.Theme;
        // An L around the kitchen: one rectangle in front of it, one of full depth beside it. The
        // kitchen tiles fill the corner left free, so both floors must use the same constants.
        put.Draw("DiningFloor", shape => shape
            .Tiles(theme.DiningFloor, 0, 0, KitchenEnd, KitchenLine)
            .Tiles(theme.DiningFloor, KitchenEnd, 0, ZoneEnd, Depth), isFlat: true);
        put.Draw("KitchenFloor", shape => shape
            .Tiles(theme.KitchenFloor, 0, KitchenLine, KitchenEnd, Depth)
            .Tiles(theme.KitchenFloor, BayStart, -2.7f, BayEnd, 0), isFlat: true);
        put.Draw("FarWall", shape => shape.At(new(ZoneEnd / 2, 0, Depth), 180, wall => Walls.High(wall, theme, ZoneEnd)));
        // Walls are placed by their middle, so moving an end means changing both position and
        // length. The first two leave the doorway open: one ends at z 0.45 + 0.5 = 0.95, the next
        // starts at 9.7 - 5.3 = 4.4.
        put.Draw("NearWalls", shape => shape
            .At(new(-0.1f, 0, 0.45f), 270, wall => Walls.Low(wall, theme, 1))
            .At(new(-0.1f, 0, 9.7f), 270, wall => Walls.Low(wall, theme, 10.6f))
            .At(new(4.6f, 0, -0.1f), 180, wall => Walls.Low(wall, theme, 9.5f))
            .At(new(17.3f, 0, -0.1f), 180, wall => Walls.Low(wall, theme, 1.4f))
            .At(new(BayStart - 0.1f, 0, -1.4f), 270, wall => Walls.Low(wall, theme, 2.4f))
            .At(new(11.25f, 0, -2.45f), 180, wall => Walls.Low(wall, theme, 3.5f))
            .At(new(BayEnd + 0.1f, 0, -1.4f), 270, wall => Walls.Low(wall, theme, 2.4f)));

        // Nothing hangs where the offices' furniture will stand.
        OnFarWall(put, "WallShelf", 10.4f);
        OnFarWall(put, "MenuBoard", 7.6f);
        OnFarWall(put, "Pans", 3.6f);
        OnFarWall(put, "Window", 12.1f);
        OnFarWall(put, "Clock", 13.7f);

        // The carpet follows the last place in the counter's queue, so the layout must give at
        // least one place. Only x follows: for 10 the second strip runs from 9.35 to 10.65, while
        // the z values are fixed.
        float queueX = Layout.Station("Counter1").Queue[^1].X;
        put.Draw("QueueCarpet", shape => shape.Carpet(
            theme.Main,
            (1.7f, 2.05f, queueX + 0.65f, 3.35f),
            (queueX - 0.65f, 2.05f, queueX + 0.65f, 9.25f)), isFlat: true);
        put.Model("Fridge", 11.45f, 14.5f, ToLane, blocks: 0.9f);
        put.Model("Mat", 0.85f, 2.6f, ToStreet);
        put.Model("Pot2", 17.4f, 0.5f, blocks: 0.5f);
        put.Model("Pot2", 8.5f, 0.75f, blocks: 0.5f);
    }

    /// <summary>Until the door is bought: boards across it, and moving boxes inside.</summary>
    static void BuildClosedDoor(Scenery put)
    {
        // Starts outside the boards at -0.1, so that the doorway itself is closed too.
        put.Close(-0.4f, 0, ZoneEnd, Depth);
        put.Model("Boards", -0.1f, 2.6f, ToStreet);
        put.Model("MovingBox", 3.2f, 4.2f, 12);
        put.Model("MovingBox", 4.1f, 4.4f, 40, 0.8f);
        put.Model("MovingBox", 2.8f, 6.6f, 70, 1.1f);
        put.Model("MovingBox", 6.6f, 3.4f, 25, 0.9f);
        put.Model("MovingBox", 8.2f, 6, 55);
        put.Model("MovingBox", 5.4f, 7.2f, 5, 1.2f);
        // Stands on the box before it. If that one's size of 1.2 changes, this rise must change
        // with it.
        put.Model("MovingBox", 5.3f, 7.2f, 30, 0.8f, rise: 0.84f);
        put.Model("Ladder", 7, 12.6f, ToLane);
        put.Model("PaintPots", 8.4f, 12.4f, 30);
    }

    /// <summary>Longer than the room is deep, so that it closes the corner with the far wall.</summary>
    static void BuildSideWall(Scenery put, float x)
    {
        // With its middle at Length / 2 the wall starts at z 0, and the whole surplus lies beyond
        // Depth. A middle at Depth / 2 would push half of it out at the near end.
        const float Length = Depth + Walls.Thickness;
        put.Draw("SideWall", shape => shape.At(new(x, 0, Length / 2), ToStreet, wall => Walls.High(wall, put.Theme, Length)));
    }

    /// <summary>
    /// The 0.05 keeps things just in front of the wall's plane.
    /// </summary>
    static void OnFarWall(Scenery put, string name, float x) => put.Model(name, x, Depth - 0.05f, ToLane);

    /// <summary>The wall at the end of the first zone, and the building site behind it.</summary>
    static void BuildClosedZone(Scenery put)
    {
        // Starts 0.2 before the zone's end, so that the wall standing there is closed off as well.
        put.Close(ZoneEnd - 0.2f, 0, HouseEnd, Depth);
        // Only the closed state has a wall here. BuildOpenZone puts its own at HouseEnd instead,
        // which joins the two zones into one room.
        BuildSideWall(put, ZoneEnd);
        put.Model("WideWindow", ZoneEnd - 0.05f, 3.2f, ToStreet);
        put.Model("Poster2", ZoneEnd - 0.05f, 5.5f, ToStreet);
        put.Model("WideWindow", ZoneEnd - 0.05f, 7.8f, ToStreet);
        put.Model("Poster3", ZoneEnd - 0.05f, 10.1f, ToStreet);
        put.Model("Window", ZoneEnd - 0.05f, 12.2f, ToStreet);

        // The earth starts 0.3 past the wall's line and lies a little below floor level.
        put.Draw("Ground", shape => shape
            .Paint("#D9B98C").Area(ZoneEnd + 0.3f, 0, HouseEnd, Depth, -0.02f)
            .Slabs(Palette.Stone, 2, 22, 2, 34, 13), isFlat: true);
        put.Model("Digger", 25, 7.6f, 215);
        put.Model("Sand", 28.6f, 4.6f);
        put.Model("Bricks", 23.2f, 11.4f, 10);
        put.Model("Bricks", 25, 11.8f, -6);
        put.Model("Mixer", 29.8f, 8.2f, 200);
        put.Model("Planks", 31.4f, 11.2f, 35);
        put.Model("Cone", 21.2f, 3.2f);
        put.Model("Cone", 21, 6.4f);
        put.Row("Barrier", (20, 0.5f), (35, 0.5f), 8);
        put.Row("Barrier", (HouseEnd, 2), (HouseEnd, 14), 6, facing: 90);
    }

    static void BuildOpenZone(Scenery put)
    {
        Theme theme = put.Theme;
        put.Draw("DiningFloor", shape => shape
            .Tiles(theme.DiningFloor, ZoneEnd, 0, SecondKitchenEnd, KitchenLine)
            .Tiles(theme.DiningFloor, SecondKitchenEnd, 0, HouseEnd, Depth), isFlat: true);
        put.Draw("KitchenFloor", shape => shape.Tiles(theme.KitchenFloor, ZoneEnd, KitchenLine, SecondKitchenEnd, Depth), isFlat: true);
        // The middle is the mean of the two ends and the length their difference, so this wall
        // carries on where the first zone's ends.
        put.Draw("FarWall", shape => shape.At(new((ZoneEnd + HouseEnd) / 2, 0, Depth), ToLane, wall => Walls.High(wall, theme, HouseEnd - ZoneEnd)));
        BuildSideWall(put, HouseEnd);
        put.Draw("NearWall", shape => shape.At(new((ZoneEnd + HouseEnd) / 2, 0, -0.1f), ToLane, wall => Walls.Low(wall, theme, HouseEnd - ZoneEnd)));
        OnFarWall(put, "Poster2", 18.9f);
        OnFarWall(put, "Pans", 21.9f);
        OnFarWall(put, "MenuBoard", 24.4f);
        OnFarWall(put, "WallShelf", 27.3f);
        OnFarWall(put, "WideWindow", 30.2f);
        put.Model("WideWindow", HouseEnd - 0.05f, 3.2f, ToStreet);
        put.Model("Poster1", HouseEnd - 0.05f, 5.5f, ToStreet);
        put.Model("WideWindow", HouseEnd - 0.05f, 7.8f, ToStreet);
        put.Model("Poster3", HouseEnd - 0.05f, 10.1f, ToStreet);
        put.Model("Pot2", 35.3f, 0.8f, blocks: 0.5f);
        put.Model("Fridge", 20.3f, 14.5f, ToLane, blocks: 0.9f);
        // One strip is enough here, as no street door leads into this zone.
        float queueX = Layout.Station("Counter2").Queue[^1].X;
        put.Draw("QueueCarpet", shape => shape.Carpet(theme.Main, (queueX - 0.65f, 0.95f, queueX + 0.65f, 9.25f)), isFlat: true);
    }
}
