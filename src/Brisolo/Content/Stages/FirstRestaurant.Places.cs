/*
 * Holds the floor plan as two tables, places by name and walking or driving lines by name. A place
 * is x, z, a turn in degrees, then width and depth before that turn. The names tie the plan to
 * Furnish, since Furnisher derives further ones from them, such as "DoorPad" from "Door" or
 * "Counter1Queue" from "Counter1". Renaming an entry therefore means renaming it there and in the
 * goals too.
 */
namespace Brisolo.Content;

/// <summary>Where things will be built, and where guests and cars come along.</summary>
public static partial class FirstRestaurant
{
    const float ToStreet = 270;        // the front looks at the street, along −x
    const float ToLane = 180;          // the front looks at the drive-through lane, along −z
    /// <summary>
    /// Shared by the counter's place and the last stretch of its queue, so that both move together.
    /// </summary>
    const float Counter1X = 5.6f;
    const float Counter2X = 23.6f;
    /// <summary>
    /// The counters stand at z = 10.3 and are 0.9 deep, so their front edge is at 9.85 and the
    /// first guest waits 0.75 before it.
    /// </summary>
    const float QueueFront = 9.1f;
    const float PavementX = -8.8f;
    const float GuestsCome = 13;       // out of sight for whoever stands at the door

    /// <summary>
    /// Each read builds a new dictionary. What is turned to the street has its width along z:
    /// Plot1, 6.2 wide at z = 11.9, covers z 8.8 to 15, Plot2 goes on to 21 and Plot3 to 31.
    /// Plot2Pad, z 12.9 to 14.9, thus lies within Plot1, and Plot3Pad within Plot2, which works
    /// because the goals open the plots in that order.
    /// </summary>
    static Dictionary<string, Place> Places => new()
    {
        ["Door"] = new(0, 2.6f, ToStreet, 2.8f, 0.4f),
        ["DoorPad"] = new(-1.8f, 2.6f, ToStreet, 2, 2),
        ["MoneyPile"] = new(-4.5f, 2.6f, 0, 1.2f, 1.2f),
        ["TrashBox1"] = new(11.6f, 14.2f, ToLane, 1, 1),
        ["TrashBox2"] = new(19, 14.2f, ToLane, 1, 1),

        ["Machine1"] = new(8.2f, 13.9f, ToLane, 2.4f, 1.6f),
        ["Machine2"] = new(4.8f, 13.9f, ToLane, 2.4f, 1.6f),
        ["Machine3"] = new(26.2f, 13.9f, ToLane, 2.4f, 1.6f),
        ["Machine4"] = new(22.8f, 13.9f, ToLane, 2.4f, 1.6f),
        ["Counter1"] = new(Counter1X, 10.3f, ToLane, 3.2f, 0.9f),
        ["Counter2"] = new(Counter2X, 10.3f, ToLane, 3.2f, 0.9f),
        ["Counter1Money"] = new(8.7f, 9.7f, 0, 1.2f, 1.2f),
        ["Counter2Money"] = new(26.7f, 9.7f, 0, 1.2f, 1.2f),

        ["Table1"] = Table(2.3f, 7.2f),
        ["Table2"] = Table(9.2f, 5.4f),
        ["Table3"] = Table(12.8f, 5.4f),
        ["Table4"] = Table(16.2f, 5.4f),
        ["Table5"] = Table(12.8f, 9.1f),
        ["Table6"] = Table(16.2f, 9.1f),
        ["Table7"] = Table(20.3f, 6.6f),
        ["Table8"] = Table(27.2f, 5.4f),
        ["Table9"] = Table(30.8f, 5.4f),
        ["Table10"] = Table(34.2f, 5.4f),
        ["Table11"] = Table(30.8f, 9.1f),
        ["Table12"] = Table(34.2f, 9.1f),

        ["PlayerOffice"] = new(16.2f, 13.2f, ToLane, 3.2f, 3.2f),
        ["StaffOffice"] = new(1.6f, 13.2f, ToLane, 2.6f, 3.2f),
        ["SkinRoom"] = new(34.2f, 13.2f, ToLane, 3.2f, 3.2f),
        ["GoodsTable"] = new(29.5f, 0.9f, 0, 2.4f, 1),
        ["GoodsTableMoney"] = new(31.5f, 1.3f),

        ["PackageTable"] = new(11.2f, -1.6f, 0, 2.6f, 1),
        ["DriveWindow"] = new(14.6f, -2.2f, ToLane, 2.4f, 0.8f),
        ["DriveWindowMoney"] = new(15.9f, -0.6f, 0, 0.7f, 1.2f),

        ["Kiosk"] = new(-1.6f, 7.4f, ToStreet, 2.4f, 1.4f),
        ["KioskMoney"] = new(-3.3f, 6.3f),
        ["TakeOutTable"] = new(-1.7f, -0.6f, ToStreet, 2.2f, 1.2f),
        ["TakeOutTableMoney"] = new(-4.5f, -1.3f),

        ["Plot1"] = new(-3.7f, 11.9f, ToStreet, 6.2f, 6.8f),
        ["Plot2"] = new(-3.7f, 18, ToStreet, 6, 6.8f),
        ["Plot3"] = new(-3.7f, 26, ToStreet, 10, 6.8f),
        ["DrinkBar"] = new(-1.9f, 11.9f, ToStreet, 3.6f, 1.2f),
        ["RestRoom"] = new(-2.2f, 18, ToStreet, 4.4f, 2.6f),
        ["CarPark"] = new(-3.7f, 26, ToStreet, 10, 6.8f),
        ["DrinkBarMoney"] = new(-3.6f, 9.6f),
        ["RestRoomMoney"] = new(-4.8f, 16.2f),
        ["CarParkMoney"] = new(-8, 26.2f),

        // Before the fence of each plot, on land that is open by then.
        ["Plot1Pad"] = new(-3.7f, 7.5f, 0, 2, 2),
        ["Plot2Pad"] = new(-4, 13.9f, 0, 2, 2),
        ["Plot3Pad"] = new(-5.4f, 19.9f, 0, 2, 2),
        ["Zone2Pad"] = new(16.8f, 2.9f, 0, 2, 2),
        ["Gift1"] = new(12.9f, 11.8f),
        ["Gift2"] = new(10.2f, 7.7f),
        ["Gift3"] = new(28.3f, 8),
    };

    /// <summary>
    /// Corners in the order they are passed. The two counter queues enter at z = 3.1 and 1.9, side
    /// by side within the door, which spans 1.2 to 4. DriveOut begins at the corner where DriveIn
    /// ends, level with the window at x = 14.6, so a car passes from one to the other without a
    /// jump. ParkIn ends and ParkOut begins inside the car park, which spans z 21 to 31.
    /// </summary>
    static Dictionary<string, Vector3[]> Paths => new()
    {
        ["Counter1Queue"] = Along((PavementX, GuestsCome), (PavementX, 3.1f), (Counter1X, 3.1f), (Counter1X, QueueFront)),
        ["Counter2Queue"] = Along((PavementX, GuestsCome), (PavementX, 1.9f), (Counter2X, 1.9f), (Counter2X, QueueFront)),
        ["KioskQueue"] = Along((PavementX, GuestsCome), (PavementX, 7.4f), (-3.2f, 7.4f)),
        ["TakeOutQueue"] = Along((PavementX, GuestsCome), (PavementX, -0.6f), (-3.2f, -0.6f)),
        ["GuestExit"] = Along((-8.2f, GuestsCome)),
        ["DriveIn"] = Along((NearLane, -34), (NearLane, DriveLane), (14.6f, DriveLane)),
        ["DriveOut"] = Along((14.6f, DriveLane), (23, DriveLane), (23, -34)),
        ["ParkIn"] = Along((NearLane, -34), (NearLane, 23.1f), (-1.5f, 23.1f)),
        ["ParkOut"] = Along((-1.5f, 29.7f), (NearLane, 29.7f), (NearLane, 70)),
        ["StreetUp"] = Along((NearLane, -34), (NearLane, 70)),
        ["StreetDown"] = Along((FarLane, 70), (FarLane, -34)),
    };

    /// <summary>
    /// Tables share one square footprint, so only their middle is given.
    /// </summary>
    static Place Table(float x, float z) => new(x, z, 0, 2.9f, 2.9f);

    static Vector3[] Along(params (float X, float Z)[] corners) => [.. corners.Select(corner => new Vector3(corner.X, 0, corner.Z))];
}
