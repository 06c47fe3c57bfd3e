namespace Brisolo.Content;

/// <summary>The street, and what lies between it and the house.</summary>
public static class StreetModules
{
    const float HalfLane = 1.7f;            // metres
    const float WindowWidth = 2.6f;
    const float PackingAside = 3.7f;
    const float FloorForWeed = 2.5f;        // square metres

    /// <summary>
    /// Pavement and road along x, 13 deep behind this point, with lamps and traffic; it looks at the house. The pavement can
    /// be walked between two x. Guests appear and leave at a third, about 16 from the door, or as far beyond it as they must to
    /// do so out of sight.
    /// </summary>
    /// <param name="isNarrow">It has only the guests' lane and is 7.8 deep, so that what lies beyond it is seen from the door.</param>
    /// <param name="isWindowFirst">Cars pass the lane of the drive-through before they come to the car park.</param>
    public static void Street(this Lot lot, float from, float to, float guestsCome, bool isNarrow = false, bool isWindowFirst = false)
    {
        lot.Plan.Street = new Street(lot, guestsCome, isNarrow, isWindowFirst) { Walkable = (from, to) };
        lot.Walk(from, Content.Street.Kerb + 0.1f, to, 0);
        lot.Decorate("Street", lot.Plan.Street.Build);
    }

    /// <summary>A rectangle of the theme's yard that can be walked on, with weeds where nothing else will be.</summary>
    public static void Garden(this Lot lot, float fromX, float fromZ, float toX, float toZ)
    {
        lot.Walk(fromX, fromZ, toX, toZ);
        lot.Decorate(put =>
        {
            put.Floor(put.Theme.Yard, new(fromX, fromZ, toX, toZ));
            int count = (int)((toX - fromX) * (toZ - fromZ) / FloorForWeed);
            put.Strew(put.Theme.Weeds, new WalkArea(fromX, fromZ, toX, toZ).Grown(-0.8f), count, (x, z) => lot.IsFree(x, z, radius: 1.4f));
        });
    }

    /// <summary>A paved rectangle that can be walked on. It may lie on a garden.</summary>
    public static void Path(this Lot lot, float fromX, float fromZ, float toX, float toZ)
    {
        lot.Walk(fromX, fromZ, toX, toZ);
        lot.Decorate(put => put.Floor(put.Theme.Path, new(fromX, fromZ, toX, toZ), layer: 1));
    }

    /// <summary>It is tall: put it where it hides nothing, that is with no floor up the screen from it.</summary>
    public static void Sign(this Lot lot) => lot.Decorate(put => put.Model(put.Theme.Sign, 0, 0, blocks: 0.6f));

    /// <summary>It stands in the garden and looks at the street, about 5.5 from the pavement.</summary>
    public static void Kiosk(this Lot lot) => Stall(lot, "Kiosk");

    /// <summary>It stands like the kiosk.</summary>
    public static void TakeOutTable(this Lot lot) => Stall(lot, "TakeOutTable");

    /// <summary>
    /// The window in a low wall, looking out, and the packing table beside it: inside they take x from −1.8 to 5.4, and 4.4
    /// of depth. The lane passes 2.2 before it. All corners are in the restaurant's coordinates.
    /// </summary>
    /// <param name="leaveBy">The corners by which cars drive out of sight; the first lies on the lane.</param>
    /// <param name="comeBy">Those by which they come, the last on the lane. Without them the lane turns off the street.</param>
    public static void DriveThrough(this Lot lot, (float X, float Z)[] leaveBy, (float X, float Z)[]? comeBy = null)
    {
        Street street = lot.Plan.Street;
        StationPlan window = lot.Station("DriveWindow");
        Vector3 stop = window.Places.QueueFront!.Value;
        window = window with
        {
            Approach = comeBy == null ? [street.CarsCome, street.LaneBefore(lot.OnStage(stop.X, stop.Z))] : lot.Plan.OnStage(comeBy),
            Departure = lot.Plan.OnStage(leaveBy),
        };
        lot.At(PackingAside, -0.8f, facing: 180).Put("PackageTable");
        lot.Plan.Add(window, lot.Zone);
        lot.Opening(WindowWidth);
        lot.Tiles(-1.8f, -2.6f, PackingAside + 1.7f, 0);
        lot.Plan.Decorate("Street", put => Pave(put, [.. window.Queue[(comeBy == null ? 1 : 0)..], .. window.WayOut]));
        lot.Decorate(put => put.Draw("StopLines", shape => shape.Paint(Palette.Yellow).Mirrored(side => side.Area(1.2f, 1, 1.3f, 3.4f, 0.012f)), isFlat: true));
    }

    static void Stall(Lot lot, string name) => lot.Plan.Add(lot.Station(name) with { Approach = lot.Plan.Street.GuestsCome }, lot.Zone);

    static void Pave(Scenery put, Vector3[] way)
    {
        foreach (WalkArea leg in WalkArea.Along(way))
            put.Floor(put.Theme.Roadway ?? FloorStyles.Plain(put.Theme.Road), leg.Grown(HalfLane), layer: 1);
    }
}
