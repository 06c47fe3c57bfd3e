namespace Brisolo.Content;

/// <summary>What stands in a hall. All but counters and tables have their back to a wall, and their origin on it.</summary>
public static class RoomModules
{
    /// <summary>From the wall behind a kitchen to the middle of a counter before it.</summary>
    public const float KitchenDepth = 5.1f;

    const float MachineRoom = 3.4f;         // metres along the wall
    const float LarderRoom = 1.6f;
    const float LarderFromEnd = 0.7f;       // to its middle
    const float PadAhead = 0.9f;            // from the middle of a machine

    // Nearer to the wall, so that the cook at the counter doesn't hide the price.
    const float PadAtEnd = 0.55f;
    const float PadBetween = 0.3f;          // of two machines

    const float TableRoom = 3.6f;
    const float LineLength = 6.6f;
    const int SecondZoneMachines = 2;

    // The machines of a kitchen along its wall, each with its upgrade pad, seen from the end at which the counter has its
    // register. Whoever fetches food from one machine stands on no pad, and no order hides a price.
    static readonly (float Machine, float Pad, float Ahead)[] TwoInRow = [(1.7f, 3.7f, PadAhead), (-1.7f, -4.4f, PadAtEnd)];
    static readonly (float Machine, float Pad, float Ahead)[] ThreeInRow =
        [(4.05f, 6.05f, PadAhead), (0.85f, -1.5f, PadBetween), (-3.75f, -6.1f, PadAhead)];

    /// <summary>A machine for each dish of the zone, on tiles. It is 10 wide with two machines, 13.4 with three; the second zone has two.</summary>
    public static void Kitchen(this Lot lot)
    {
        int machines = lot.Zone == Zone.Zone_1 ? lot.Plan.Menu.First.Length : SecondZoneMachines;
        float half = (machines * MachineRoom / 2) + LarderRoom;
        int side = IsMirrored(lot) ? -1 : 1;
        foreach ((float machine, float pad, float ahead) in (machines == 2 ? TwoInRow : ThreeInRow).OrderByDescending(place => side * place.Machine))
            lot.At(side * machine, 0).Machine(new(side * (pad - machine), ahead));

        lot.Tiles(-half, 0, half, KitchenDepth);
        lot.Decorate(put =>
        {
            put.Model(put.Theme.Larder.Left, half - LarderFromEnd, 0.6f, blocks: 1);
            put.Model(put.Theme.Larder.Right, LarderFromEnd - half, 0.6f, blocks: 1);
        });
    }

    /// <summary>The zone's next machine alone, for a kitchen that is not one row. It takes 3.4 × 3.4, and its upgrade pad 1.7 beside that.</summary>
    /// <param name="upgradePad">In the machine's own coordinates, if it does not lie at its left end.</param>
    public static void Machine(this Lot lot, Place? upgradePad = null)
    {
        MenuItem[] dishes = lot.Theme.Dishes;
        MenuItem dish = lot.Zone == Zone.Zone_1 ? dishes[lot.Plan.StationsIn(lot.Zone).Count(station => station.Kind == "Machine")] : dishes[^1];
        lot.Plan.Add(lot.At(0, 1.1f).Station(lot.Plan.NextName("Machine", lot.Zone)) with { Looks = dish.Machine, UpgradePad = upgradePad }, lot.Zone);
    }

    /// <summary>A rectangle of the kitchen's tiles, on top of the hall's floor.</summary>
    public static void Tiles(this Lot lot, float fromX, float fromZ, float toX, float toZ) =>
        lot.Decorate(put => put.Floor(put.Theme.KitchenTiles, new(fromX, fromZ, toX, toZ), layer: 1));

    /// <summary>The zone's counter: 7 wide with its pad and its money, and a line of at least 7.2 straight before it. Riders wait beside that line.</summary>
    /// <param name="via">The corners between the door and the turn into that line, in the restaurant's coordinates.</param>
    public static void Counter(this Lot lot, params (float X, float Z)[] via)
    {
        Doorway door = lot.Plan.Doorway;
        via = lot.Plan.OnStage(via);
        List<(float X, float Z)> way = [.. door.WayIn(lot)];
        if (via is [var first, ..])
            way.Add(door.Lot.OnStage(door.Lot.Own(way[^1]).X, door.Lot.Own(first).Z));
        StationPlan counter = lot.Station($"Counter{(int)lot.Zone + 1}") with
        {
            Approach = [.. way, .. via],

            // The first guest's order hangs over the end that is higher on the screen. Register and upgrade pad are at the other.
            IsMirrored = IsMirrored(lot),
        };
        lot.Plan.Add(counter, lot.Zone);
        float line = counter.Places.QueueFront!.Value.X;
        lot.Decorate(put => put.Draw(
            "Carpet", shape => shape.Carpet(put.Theme.Main, (line - 0.65f, 0.65f, line + 0.65f, 0.65f + LineLength)), isFlat: true));
    }

    static bool IsMirrored(Lot lot) => lot.FacingOnScreen == Looking.DownLeft;

    /// <summary>Call it on the lot of the first counter: it lengthens that counter by 1.6, once its upgrade pad is gone for good.</summary>
    public static void ShowCase(this Lot lot) => lot.At(2.4f, 0).Put("ShowCase");

    /// <summary>
    /// Tables around this point, 3.6 apart, which are bought in the order in which they are put. The first zone has 6 to 8,
    /// the second 4 to 6.
    /// </summary>
    /// <param name="isUpgradedAside">For a table behind the gateway or a line of guests: the upgrade lies on the left, where one sees it.</param>
    public static void Tables(this Lot lot, int across = 1, int deep = 1, Seating? seating = null, bool isUpgradedAside = false)
    {
        for (int i = 0; i < across * deep; i++)
        {
            Lot table = lot.At(((i % across) - ((across - 1) / 2f)) * TableRoom, (((deep - 1) / 2f) - (i / across)) * TableRoom);

            // Never turned: its upgrade pad and its money must not lie behind it.
            lot.Plan.Add(
                table.Station(lot.Plan.NextName("Table", lot.Zone)) with
                {
                    Facing = lot.Plan.Origin.Facing,
                    Seating = seating ?? Seating.OnChairs,
                    UpgradePad = isUpgradedAside ? TableBuilder.Aside : null,
                },
                lot.Zone);
        }
    }

    /// <summary>Both offices side by side: 6 × 3.4, and a step before them where new workers appear.</summary>
    public static void Offices(this Lot lot)
    {
        lot.At(1.7f, 1.8f).Put("StaffOffice");
        lot.At(-1.4f, 1.8f).Put("PlayerOffice");
    }

    /// <summary>The zone's bin and its robot: 2.8 × 1.8. Keep it off the cook's ways: a bin takes whatever he carries.</summary>
    public static void CleaningCorner(this Lot lot)
    {
        int number = (int)lot.Zone + 1;
        lot.Plan.Add(lot.At(0.95f, 0.7f).Station($"TrashBox{number}") with { StandsFromStart = true }, lot.Zone);
        lot.At(-0.7f, 1.1f).Put($"Robot{number}");
    }

    /// <summary>3.2 × 3.4.</summary>
    public static void DressingRoom(this Lot lot) => lot.At(0, 1.8f).Put("SkinRoom");

    /// <summary>A place where a gift may lie: two in the first zone, one or two in the second. Saves allow none to be added later.</summary>
    public static void Gift(this Lot lot) => lot.Put(lot.Plan.NextName("Gift", lot.Zone));

    /// <summary>One for gifts other than money, which may be added at any time: one or two in each zone.</summary>
    public static void BoostGift(this Lot lot) => lot.Put(lot.Plan.NextName("BoostGift", lot.Zone));
}
