/*
 * Describes the rooftop grill to the game through IRestaurant: its Theme gathers looks, props,
 * dishes and music from the neighbouring classes, Fashions dresses its guests, and LayOut places
 * the rooms. LayOut fills two lots, the main hall with its yards and the open lounge across the
 * bridge, and last hangs on the decorations, among them the towers from Roofs. Both lots use one
 * set of coordinates, which Roofs repeats for what lies beneath.
 */
using static Brisolo.Content.Looking;

namespace Brisolo.Content;

/// <summary>The last restaurant: a grill on the roof of a tower, beside a road on stilts. A bridge leads to the lounge on the next roof.</summary>
sealed class SkyGrill : IRestaurant
{
    /// <summary>
    /// Built when first read and then kept, so later reads get the same object. Dishes is made once
    /// here, while the music, walls and emblem are handed over as methods to be called later.
    /// </summary>
    public Theme Theme => field ??= new()
    {
        Main = RoofThings.Violet,
        Accent = Palette.Gold,
        Wall = "#E9DFF5",
        Light = Daylight.Night with { Sky = new(0.22f, 0.2f, 0.48f), Rooms = new(0.46f, 0.33f, 0.2f), Backdrop = Skyline.Haze },
        KitchenFloor = ("#DDD9E6", "#77738F"),
        HallFloor = FloorStyles.Planks("#BC9274"),
        SecondHallFloor = FloorStyles.Inlaid(FloorStyles.Tiles("#8C93CB", "#7F87BF"), Outline.Star(4, 0.3f, 0.09f), apart: 3, "#FFE6A8", "#BFF3F8"),
        Yard = FloorStyles.Mown("#5FA070"),
        Path = FloorStyles.Slabs("#A9A4BE", 1),
        Pavement = FloorStyles.Slabs("#9496AE", 1.6f),
        Road = "#565A78",
        Kerbside = [RoofThings.LitTree, RoofThings.Globe],
        Style = new LoungeStyle(),
        HighWall = RoofWalls.Bricks,
        LowWall = RoofWalls.Glass,
        WallThings = [RoofWalls.NeonStar, RoofWalls.Firewood, RoofWalls.NeonFlame, RoofWalls.NeonMoon],
        Larder = (RoofThings.Smoker, RoofThings.IceBucket),
        Weeds = ["Tuft", "FlowerPatch"],
        Wilderness = [RoofThings.Cooler, RoofThings.LitTree, "Bush1", RoofThings.Cooler],
        Fence = RoofWalls.VelvetRope,
        Pot = RoofThings.Globe,
        Lamp = RoofThings.ArcLamp,
        Sign = RoofThings.FlameSign,
        Emblem = Barbecue.Emblem,
        Treat = Barbecue.OnStick,
        Dishes = Barbecue.Dishes,
        Music = RoofTune.Score,
        SecondMusic = RoofTune.AfterMidnight,
        DressWorker = static worker => worker with { Hat = "Boater", HatColor = RoofThings.Violet, Trim = Palette.Gold },
    };

    /// <summary>
    /// Each function returns a changed copy and leaves the given guest as it was. What it doesn't
    /// name stays the guest's own, such as Trim in the last one.
    /// </summary>
    public Func<PersonLook, PersonLook>[] Fashions { get; } =
    [
        static guest => guest with { Body = "SuitTrousers", Top = Palette.White, Bottom = Palette.Iron, Trim = Palette.Red, Hair = "Quiff", Hat = null },
        static guest => guest with { Body = "TeeSkirt", Top = Palette.Red, Bottom = Palette.Red, Trim = Palette.Gold, Hair = "Long", Hat = null },
        static guest => guest with
        {
            Body = "SuitTrousers", Top = Palette.Teal, Bottom = Palette.Teal, Hair = "Short", Hat = "Fedora", HatColor = Palette.Gold,
        },
    ];

    public void LayOut(Lot first, Lot second)
    {
        // The street runs along z = -7, the edge of the front deck, and the yards at that z open
        // onto it.
        first.At(0, -7).Street(from: -26, to: 27, guestsCome: -4, isNarrow: true);
        // The outline includes the bridge: from x = 25 to 31 it is only as wide as z = 1 to 5. Its
        // far end must meet the second hall, which begins at x = 31.
        first.Hall([(0, 0), (25, 0), (25, 1), (31, 1), (31, 5), (25, 5), (25, 17), (17, 17), (17, 16), (0, 16)]);
        first.At(12, 0, DownRight).Entrance();
        first.At(11.6f, 16, DownRight).Kitchen();
        first.At(10.45f, 10.9f, DownRight).Counter();
        first.At(6.4f, 5.4f).Tables(across: 2, deep: 2);
        first.At(18.8f, 6.8f).Tables(across: 2, seating: Seating.OnStools);
        first.At(3.4f, 15.9f, DownRight).Offices();
        first.At(0, 9.8f, UpRight).CleaningCorner();
        // Cars come and leave along z = 19.2, near the middle of the back deck, and both ends lie
        // on that deck, which spans x = -57 to 72.
        first.At(19.2f, 17, UpLeft).DriveThrough(comeBy: [(70, 19.2f)], leaveBy: [(-55, 19.2f)]);
        first.At(23.2f, 9.6f).Gift();
        first.At(18.4f, 10.4f).Gift();
        first.At(13.5f, 5.8f).BoostGift();
        first.At(1.3f, 2.8f).BoostGift();

        // Fits the second tower, which spans x = 3.4 to 21.2 and leaves a narrow edge for the
        // rails.
        first.Garden(3.6f, -7, 21, -0.3f);
        first.At(17.6f, -1.6f, DownRight).Kiosk();
        first.At(6.4f, -1.7f, DownRight).TakeOutTable();
        first.At(20.2f, -6.1f, 225).Sign();
        first.At(-5.7f, -7, DownRight).DrinkTerrace();
        first.At(-11.9f, -7, DownRight).RestRoomYard();
        first.At(-20.1f, -7, DownRight).CarPark();

        // Stands at the far end of the bridge, halfway across it.
        first.At(31, 3, DownLeft).GateForSale();
        second.Hall([(31, -4), (48, -4), (48, 13), (31, 13)], isOpenAir: true);
        second.At(48, 3, DownLeft).Kitchen();
        // The via point lies just inside the gate at (31, 3).
        second.At(42.9f, 3, DownLeft).Counter(via: (31.6f, 3));
        second.At(35.8f, 7.2f).Tables(across: 2, seating: Seating.OnSofas);
        second.At(35.6f, -0.8f).Tables(across: 2, seating: Seating.OnSofas);
        second.At(37.6f, 10.6f).Tables(seating: Seating.OnSofas);
        second.At(41.8f, 11.4f, DownRight).Put("GoodsTable");
        second.At(46.1f, 12.9f, DownRight).DressingRoom();
        second.At(33, 13, DownRight).CleaningCorner();
        second.At(41.4f, -2.8f).Gift();
        second.At(42, 7.8f).BoostGift();

        first.Decorate("City", Skyline.Build);
        first.Decorate("Roofs", Roofs.Build);
        // Shares the kitchen's x and stands 0.05 in front of the hall's edge at z = 16, so the
        // bricks come before what is there.
        first.At(11.6f, 15.95f, DownRight).Decorate(BuildKitchenWall);
        // This light lies 2 inside the lounge's floor on each side.
        first.Decorate("Zone2Closed", put => put.Light(new(33, -2, 46, 11), share: 0.45f));
    }

    /// <summary>Bricks in place of glass: the neon needs something dark behind it.</summary>
    static void BuildKitchenWall(Scenery put)
    {
        // Ten long, so it reaches 5 either way from the middle, and the outer signs at 3.9 stay
        // well within it. The signs' own drawing holds the tubes another 0.1 before the bricks.
        put.Draw("Wall", shape => RoofWalls.Bricks(shape, put.Theme, length: 10));
        put.Model(RoofWalls.NeonMoon, -3.9f, 0.05f);
        put.Model(RoofWalls.NeonFlame, 0, 0.05f);
        put.Model(RoofWalls.NeonStar, 3.9f, 0.05f);
    }
}
