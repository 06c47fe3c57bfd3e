/*
 * Places the stations on the floor, in metres of x and z, with the way they face and, where guests
 * or cars call, the corners of the way there and back. Layout takes the list from StationPlans
 * while the class is initialised. Corners run from far to near: guests start at StreetEnd, cars at
 * CarsCome. Layout builds the guests' way home and its visited point from the same constants, so
 * moving one of them moves both ends of a route.
 */
namespace Brisolo.Content;

/// <summary>Where each station stands. Saves go by this order within a zone: a new station comes after all others of its zone.</summary>
public static partial class FirstRestaurant
{
    const float ToStreet = 270;        // the front looks at the street, along −x
    const float ToLane = 180;          // the front looks at the drive-through lane, along −z
    /// <summary>
    /// Between GardenEdge (−7.2) and Kerb (−10.4), and 0.6 from WayHomeX, so that guests who come
    /// and guests who go walk on two lines.
    /// </summary>
    const float PavementX = -8.8f;
    const float WayHomeX = -8.2f;
    const float GuestsCome = 17;       // z; in most windows, both are out of sight from the door and from the counter
    const float GuestsLeave = 19;
    /// <summary>
    /// Reaches past the walkable ground, which ends at z = 33; Layout's ForGuests strip covers the
    /// rest.
    /// </summary>
    const float StreetEnd = 59;
    const float CarsCome = -34;
    /// <summary>
    /// Just short of RoadTo (72), so that a car from the car park still has road under it where its
    /// way ends.
    /// </summary>
    const float CarsLeave = 70;

    /// <summary>
    /// Built anew at each read. As a property it holds no state, so Layout's initialiser can use it
    /// in whatever order the parts of the class are initialised.
    /// </summary>
    static StationPlan[] StationPlans =>
    [
        new("MoneyPile", -4.5f, 2.6f),
        new("Door", 0, 2.6f, ToStreet),
        new("Machine1", 5.1f, 13.9f, ToLane),
        new("Counter1", 4.9f, 9.9f, ToLane) { Approach = [(PavementX, StreetEnd), (PavementX, GuestsCome), (PavementX, 2.7f)] },
        new("Machine2", 9.7f, 13.9f, ToLane) { Looks = FountainLook.Machine },
        new("PackageTable", 11.1f, -1.6f),
        new("DriveWindow", 14.6f, -2.2f, ToLane)
        {
            Approach = [(NearLane, CarsCome), (NearLane, DriveLane)],
            Departure = [(LaneExit, DriveLane), (LaneExit, CarsCome)],
        },
        new("Table1", 3.3f, 7.3f),
        new("Table2", 9.2f, 5.85f),
        new("Table3", 12.8f, 5.55f),
        new("Table4", 16.4f, 5.55f),
        new("Table5", 12.8f, 9.1f),
        new("Table6", 16.4f, 9.1f) { IsForVideo = true },
        new("TrashBox1", 0.6f, 10, ToLane) { StandsFromStart = true },
        new("Robot1", 13.7f, 13.9f, ToLane),
        new("StaffOffice", 1.6f, 13.2f, ToLane),
        new("PlayerOffice", 16.2f, 13.2f, ToLane),
        new("Zone2", 16.7f, 1.95f),
        new("Kiosk", -1.6f, 7.7f, ToStreet) { Approach = [(PavementX, StreetEnd), (PavementX, GuestsCome)] },
        new("TakeOutTable", -1.7f, -0.6f, ToStreet) { Approach = [(PavementX, StreetEnd), (PavementX, GuestsCome)] },
        new("Plot1", -3.7f, 11.9f, ToStreet) { Size = (6.2f, 6.8f) },
        new("Plot2", -3.7f, 18, ToStreet) { Size = (6, 6.8f) },
        new("Plot3", -3.7f, 26, ToStreet) { Size = (10, 6.8f), Builder = new PlotBuilder(padAhead: 1.5f, isSpecial: true) },
        new("DrinkBar", -1.6f, 12.7f, ToStreet),
        new("RestRoom", -1.6f, 18, ToStreet),
        new("CarPark", -3.7f, 26, ToStreet) { Approach = [(NearLane, CarsCome)], Departure = [(NearLane, CarsLeave)] },
        new("Gift1", 13.7f, 11.5f),
        new("Gift2", 13.2f, 2.4f),
        new("BoostGift1", 6.7f, 1.1f),
        new("BoostGift2", 3.5f, 4.5f),
        new("GuestOfHonour", 3.6f, 0.9f),

        new("Counter2", 23.6f, 9.9f, ToLane) { Approach = [(PavementX, StreetEnd), (PavementX, GuestsCome), (PavementX, 1.6f)] },
        new("Machine3", 26.4f, 13.9f, ToLane) { Looks = RollerLook.Machine },
        new("Machine4", 23, 13.9f, ToLane) { Looks = RollerLook.Machine, UpgradePad = new(2.1f, 0.9f) },
        new("Table7", 20.3f, 6.6f),
        new("Table8", 27, 3.9f),
        new("Table9", 30.4f, 5.4f),
        new("Table10", 34, 5.4f),
        new("Table11", 30.4f, 9.1f) { Seating = Seating.OnSofas },
        new("Table12", 34, 9.1f) { Seating = Seating.OnSofas, IsForVideo = true },
        new("TrashBox2", 30.8f, 14.4f, ToLane),
        new("Robot2", 19, 13.9f, ToLane),
        new("GoodsTable", 29.5f, 0.9f),
        new("SkinRoom", 34.2f, 13.2f, ToLane),
        new("Gift3", 22.7f, 5),
        new("BoostGift3", 33.2f, 1.8f),
    ];

    /// <summary>
    /// Lays corners on the ground, at height 0, in the order given. It does not close the path: a
    /// round has to repeat its first corner at the end.
    /// </summary>
    static Vector3[] Along(params (float X, float Z)[] corners) => [.. corners.Select(corner => new Vector3(corner.X, 0, corner.Z))];
}
