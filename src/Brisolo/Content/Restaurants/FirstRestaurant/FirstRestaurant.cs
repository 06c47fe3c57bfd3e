namespace Brisolo.Content;

/// <summary>
/// The first restaurant: a burger kitchen between a garden and a drive-through lane. Screen up is (+x, +z): the door is
/// low, the kitchen high, and so the first burger's route fits a portrait window. High walls stand only at the far sides.
/// </summary>
public static partial class FirstRestaurant
{
    // The house, from its near corner: the first zone, then what the expansion adds behind it.
    const float Depth = 15;
    const float ZoneEnd = 18;
    const float HouseEnd = 36;

    // The street, from the garden outwards.
    const float GardenEdge = -7.2f;
    const float Kerb = -10.4f;
    const float FarKerb = -17.8f;
    const float RoadMiddle = (Kerb + FarKerb) / 2;
    const float NearLane = -12.3f;     // cars drive towards +z
    const float FarLane = -15.9f;      // and back

    const float DriveLane = -4.4f;     // the drive-through lane runs along x
    const float BayStart = 9.4f;       // beside it, a bay of the house for packing and selling
    const float BayEnd = 16.6f;

    static readonly Theme Coral = new() { Main = Palette.Coral, Wall = "#FFE3CC", Accent = Palette.Teal, Stalls = [Palette.Pink, Palette.Yellow, Palette.Sky] };

    public static readonly StageLayout Layout = new()
    {
        Theme = Coral,
        FirstPosition = new(-3.6f, 4.9f, Facing: 195),
        GuestExit = new(WayHomeX, GuestsLeave),
        StreetEnd = new(WayHomeX, StreetEnd),
        DoorDirection = DoorDirection.LowerLeft,
        Stations = StationPlans,
        Wishes = Wishes,
        Guide = LeadThrough,
        Walkable =
        [
            new(0.2f, 0.2f, ZoneEnd - 0.1f, Depth - 0.1f),
            new(ZoneEnd - 0.1f, 0.2f, HouseEnd - 0.1f, Depth - 0.1f),
            new(BayStart + 0.2f, -2.2f, BayEnd - 0.2f, 0.2f),
            new(-0.4f, 1.2f, 0.2f, 4),
            new(GardenEdge, -1.8f, -0.4f, 31),
            new(Kerb + 0.1f, -1.8f, GardenEdge, 33),
        ],
        ForGuests = [new(Kerb + 0.1f, 33, GardenEdge, StreetEnd)],
        Visited = [(NearLane, CarsCome)],
        ForCook = [new(GardenEdge, 4.1f, -0.4f, 6), new(GardenEdge, 21, -0.4f, 31)],
        Zones =
        [
            new(Kerb, DriveLane, ZoneEnd, 33),
            new(ZoneEnd, DriveLane, HouseEnd, 33),
        ],
        Scenery =
        [
            new("House", BuildHouse),
            new("DoorClosed", BuildClosedDoor, IsShown: false),
            new("Zone2Closed", BuildClosedZone),
            new("Zone2Open", BuildOpenZone, IsShown: false),
            new("Decoration", BuildDecoration, IsShown: false),
            new("Garden", BuildGarden),
            new("Structures", BuildStructures),
            new("Plot1Closed", BuildClosedPlot1),
            new("Plot2Closed", BuildClosedPlot2),
            new("Plot3Closed", BuildClosedPlot3),
            new("Plot1Open", BuildOpenPlot1, IsShown: false),
            new("Plot2Open", BuildOpenPlot2, IsShown: false),
            new("Plot3Open", BuildOpenPlot3, IsShown: false),
            new("Street", BuildStreet),
            new("Traffic", BuildTraffic),
            new("Town", BuildTown),
        ],
    };
}
