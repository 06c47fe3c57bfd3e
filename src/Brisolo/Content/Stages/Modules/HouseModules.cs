namespace Brisolo.Content;

/// <summary>Floors, walls, and the ways through them. Doors and gates stand on the outline of a hall, and look out of it.</summary>
public static class HouseModules
{
    const float DoorPosts = 0.32f;          // metres
    const float StartMoney = 4.4f;          // before the door
    const float GateWidth = 3.6f;

    /// <summary>A room of the zone, with floor and walls. Its outline runs along x and z. In the open air all walls are low.</summary>
    public static void Hall(this Lot lot, (float X, float Z)[] outline, bool isOpenAir = false)
    {
        var hall = new Hall(lot.Plan, lot.Zone, [.. outline.Select(corner => lot.OnStage(corner.X, corner.Z))], isOpenAir);
        lot.Plan.Halls.Add(hall);
        lot.Plan.Walkable.AddRange(hall.Floors);
        lot.Plan.Decorate(lot.Zone == Zone.Zone_1 ? "House" : "Zone2Open", hall.Build);
        lot.Plan.Decorate(lot.Zone == Zone.Zone_1 ? "House" : "Zone2Open", hall.Light);
        lot.Plan.Decorate(lot.Zone == Zone.Zone_1 ? "DoorClosed" : "Zone2Closed", hall.BuildClosed);
        if (lot.Zone == Zone.Zone_2)
            lot.Plan.Decorate("Zone2Closed", hall.BuildPromise);
        else
            lot.Decorate("Decoration", put => Array.ForEach(outline, corner => put.Model("Balloons", corner.X, corner.Z, size: 1.2f)));
    }

    /// <summary>A gap in the wall here, such as between two halls of one zone.</summary>
    public static void Opening(this Lot lot, float width) => lot.Plan.Openings.Add(lot.OnStage(new WalkArea(-width / 2, -0.2f, width / 2, 0.2f)));

    /// <summary>The door, and before it a path of 3 × 7 with the start money and the cook. Guests come to it straight from the street.</summary>
    /// <param name="via">If the house is in their way: the corners by which they walk round it, in the restaurant's coordinates.</param>
    /// <param name="isFilmedHeadOn">For a door that looks up and right: the opening is filmed from the usual side.</param>
    /// <param name="guestOfHonour">How far beside the door he will stand, inside.</param>
    public static void Entrance(this Lot lot, (float X, float Z)[]? via = null, bool isFilmedHeadOn = false, float guestOfHonour = 2.1f)
    {
        lot.Plan.Doorway = new Doorway(lot, DirectionOf(lot.Facing, isFilmedHeadOn), lot.Plan.OnStage(via ?? []));
        lot.At(0, StartMoney).Put("MoneyPile");
        lot.Put("Door");
        lot.At(guestOfHonour, -0.8f).Put("GuestOfHonour");
        lot.Opening(Doors.Width + (2 * DoorPosts));
        lot.Path(-Doorway.PathWidth / 2, 0, Doorway.PathWidth / 2, Doorway.PathLength);
        Gateway(lot);
        lot.Decorate(put =>
        {
            put.Close(Doors.Width / 2, -0.1f, (Doors.Width / 2) + DoorPosts, 0.3f);
            put.Close((-Doors.Width / 2) - DoorPosts, -0.1f, -Doors.Width / 2, 0.3f);
        });
        lot.Decorate("DoorClosed", put => put.Model("Boards", 0, 0.1f));
    }

    /// <summary>
    /// The way into the second zone, bought on a pad before it once the restaurant has the stars. It looks at the first
    /// zone: all that lies behind the line on which it stands belongs to the second.
    /// </summary>
    public static void GateForSale(this Lot lot) => Gate(lot, new PlotBuilder(isPaidInFront: true, isSpecial: true));

    /// <summary>The same with a padlock, which a goal opens for nothing.</summary>
    public static void LockedGate(this Lot lot) => Gate(lot, new FloorLockBuilder());

    /// <summary>Where the door looks away, the gateway would hide its pad and the cheering cook: low posts stand in until the opening is over.</summary>
    static void Gateway(Lot lot)
    {
        if (lot.Facing is Looking.DownLeft or Looking.DownRight)
        {
            lot.Decorate(DrawGateway);
            return;
        }

        lot.Decorate(DoorBuilder.LowPosts, static put => DrawFrame(put, style: null));
        lot.Decorate(DoorBuilder.LateGateway, DrawGateway);

        static void DrawGateway(Scenery put) => DrawFrame(put, put.Theme.Style);
    }

    static void DrawFrame(Scenery put, HouseStyle? style) =>
        put.At(new Place(0, 0.1f)).Draw("DoorFrame", style != null ? style.Gateway : shape => Doors.Frame(shape, put.Theme.Main));

    static void Gate(Lot lot, StationBuilder builder)
    {
        lot.Plan.Gate = lot;
        lot.Plan.Add(lot.At(0, 0.4f).Station("Zone2") with { Builder = builder, Size = (GateWidth, 0.4f) }, Zone.Zone_1);
        lot.Opening(GateWidth);
        lot.Decorate("Zone2Closed", put => put.Row("Barrier", (-GateWidth / 4, -0.2f), (GateWidth / 4, -0.2f), 2));
    }

    static DoorDirection DirectionOf(float facing, bool isFilmedHeadOn) => facing switch
    {
        Looking.UpLeft => DoorDirection.UpperLeft,
        Looking.UpRight => isFilmedHeadOn ? DoorDirection.UpperRightForward : DoorDirection.UpperRight,
        Looking.DownRight => DoorDirection.LowerRight,
        Looking.DownLeft => DoorDirection.LowerLeft,
        _ => throw new ArgumentException("A door looks along x or z."),
    };
}
