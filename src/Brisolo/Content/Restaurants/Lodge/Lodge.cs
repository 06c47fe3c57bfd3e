/*
 * Describes the lodge in two steps: Theme gathers walls, dishes, clothes and music from the other
 * lodge classes, and LayOut places rooms, tables, gardens and scenery on two lots. Both lots share
 * one set of coordinates, and the open-air second hall begins at z = 23, where the neck of the
 * first one ends. Many numbers therefore depend on one another across calls, and on what Furnish
 * and Mountains put around the same walls. WrapUp supplies winter clothes to Fashions and to the
 * staff.
 */
using static Brisolo.Content.Looking;

namespace Brisolo.Content;

/// <summary>The fifth restaurant: a log lodge on the square of a mountain village, with a sun deck at the foot of the slopes.</summary>
sealed class Lodge : IRestaurant
{
    internal static readonly Color Berry = "#C8413F";
    internal static readonly Color Spruce = "#2F7A6B";

    /// <summary>
    /// Built on the first read and kept, so later reads give the same Theme. DressWorker sets Top
    /// after WrapUp has rolled its dice, so staff wear cream whatever came up.
    /// </summary>
    public Theme Theme => field ??= new()
    {
        Main = Berry,
        Accent = Spruce,
        Wall = "#F3DDBA",
        Trim = Palette.Cream,
        Stalls = [Berry, Palette.Wood, Spruce],
        Light = Daylight.Winter,
        KitchenTiles = FloorStyles.Cobbles("#CFC9C6", 1.2f, 0.8f),
        HallFloor = FloorStyles.Planks("#C98F5A"),
        SecondHallFloor = FloorStyles.Planks("#D9B98F"),
        Yard = FloorStyles.Plain(SnowThings.Snow.Shade(0.97f)),
        Path = FloorStyles.Cobbles("#C2A79C"),
        Pavement = FloorStyles.Slabs("#C3CCDD", 1.1f),
        Road = "#8592AD",
        Kerbside = [SnowThings.YoungFir, SnowThings.Drift, "Bench", SnowThings.Drift],
        Style = new LodgeStyle(),
        HighWall = LodgeRooms.Logs,
        LowWall = LodgeRooms.SnowedLogs,
        WallThings = [LodgeRooms.FrostedWindow, LodgeRooms.CrossedSkis, LodgeRooms.FrostedWindow, LodgeRooms.Wreath],
        Larder = (LodgeRooms.CheeseRack, LodgeRooms.Firewood),
        Weeds = [SnowThings.Tracks, SnowThings.Drift],
        Wilderness = [SnowThings.YoungFir, SnowThings.Drift, SnowThings.YoungFir, SnowThings.Snowman],
        Pot = SnowThings.YoungFir,
        Fence = SnowThings.RailFence,
        Lamp = SnowThings.LanternPost,
        Traffic = [Chalets.Plough, "Car1", "Pickup", "Car4"],
        Sign = WinterFare.MugSign,
        Emblem = WinterFare.Emblem,
        Treat = WinterFare.Pot,
        Dishes = WinterFare.Dishes,
        Music = SleighPolka.Score,
        SecondMusic = SleighPolka.MusicBox,
        DressWorker = static worker => WrapUp(worker) with { Top = Palette.Cream },
    };

    public Func<PersonLook, PersonLook>[] Fashions { get; } = [WrapUp];

    public void LayOut(Lot first, Lot second)
    {
        first.At(0, -7).Street(from: 15.4f, to: 41, guestsCome: 33);

        // Corners in the middle of a straight wall let it be high on one side of them.
        first.Hall([(0, 0), (20, 0), (20, 9), (20, 20), (8.5f, 20), (8.5f, 23), (4.5f, 23), (4.5f, 20), (2.7f, 20), (-2.6f, 20), (-2.6f, 14), (0, 14)]);
        // Stands on the wall x = 20 below the corner at z = 9; the kitchen is on the same wall
        // above it. The via point (26.4, 4) lies on the garden path, which spans x 25 to 28 and
        // ends at z 4.1, so move them together.
        first.At(20, 5.6f, UpRight).Entrance(via: [(26.4f, 4)], isFilmedHeadOn: true, guestOfHonour: 2.8f);
        first.At(20, 14.9f, DownLeft).Kitchen();
        first.At(14.9f, 13.9f, DownLeft).Counter((7.7f, 8));
        first.At(10.7f, 10.4f).Tables(deep: 2);
        first.At(14.3f, 8.6f).Tables();
        first.At(10.7f, 17.7f).Tables(isUpgradedAside: true);
        first.At(13, 2.6f).Tables(across: 2, seating: Seating.OnSofas);
        first.At(3.8f, 11.8f).Tables(deep: 2, seating: Seating.OnSofas);
        first.At(0.6f, 20, DownRight).Offices();
        first.At(0, 5.8f, UpRight).CleaningCorner();
        // One way ends and the other begins on z = -2.2, so cars pass the window at x = 6.6 going
        // from x 13.7 to -2.4.
        first.At(6.6f, 0, DownRight).DriveThrough(comeBy: [(67, -13), (13.7f, -13), (13.7f, -2.2f)], leaveBy: [(-2.4f, -2.2f), (-2.4f, -13), (-40, -13)]);
        first.At(19.1f, 9.4f).Gift();
        first.At(5.4f, 16.4f).Gift();
        first.At(3.8f, 6).BoostGift();
        first.At(16.8f, 7).BoostGift();

        first.Garden(15.4f, -7, 20.3f, -0.3f);
        first.Garden(20.3f, -7, 29.6f, 8.6f);
        // Starts at x = 22 and so leaves a strip two metres wide beside the kitchen wall, where
        // Furnish stacks firewood at x = 21.
        first.Garden(22, 8.6f, 29.6f, 15.6f);
        first.Path(25, -7, 28, 4.1f);
        first.At(21.1f, -1.6f, DownRight).Kiosk();
        first.At(17.4f, -1.7f, DownRight).TakeOutTable();
        first.At(29, 1.6f, 225).Sign();
        first.At(29.6f, 6.3f, DownLeft).DrinkTerrace();
        first.At(29.6f, 12.5f, DownLeft).RestRoomYard();
        first.At(35, -7, DownRight).CarPark();

        // The middle of the neck, (4.5 + 8.5) / 2, on the line z = 23 that both halls touch.
        first.At(6.5f, 23, DownRight).LockedGate();
        second.Hall([(2, 23), (22, 23), (22, 37.4f), (6, 37.4f), (6, 33), (2, 33)], isOpenAir: true);
        second.At(22, 28.4f, DownLeft).Kitchen();
        second.At(16.9f, 28.4f, DownLeft).Counter((6.4f, 10));
        second.At(10.6f, 25.6f).Tables();
        second.At(10.6f, 35.2f).Tables(across: 2, isUpgradedAside: true);
        second.At(8.6f, 31).Tables(isUpgradedAside: true);
        second.At(12.4f, 31.5f).Tables(isUpgradedAside: true);
        second.At(16.6f, 34, DownLeft).Put("GoodsTable");
        second.At(22, 35.4f, DownLeft).DressingRoom();
        second.At(2, 30, UpRight).CleaningCorner();
        second.At(14.9f, 31.2f).Gift();
        second.At(4, 26).BoostGift();

        first.Decorate("Mountains", Mountains.Build);
        first.Decorate(Furnish);
    }

    /// <summary>
    /// The copy made by "with" leaves the person passed in unchanged. Both outcomes put on a hat,
    /// which is why hair comes only from Hairs.UnderHats. A roll of 0.59 gives a Beanie, 0.6 gives
    /// Earflaps.
    /// </summary>
    static PersonLook WrapUp(PersonLook person) => person with
    {
        Body = Dice.Value < 0.5f ? "SweaterTrousers" : "HoodieTrousers",
        Hair = Dice.Pick(Hairs.UnderHats),
        Hat = Dice.Value < 0.6f ? "Beanie" : "Earflaps",
    };

    static void Furnish(Scenery put)
    {
        put.Model(LodgeRooms.Hearth, 13.9f, 19.45f, DownRight, blocks: 1.4f);
        // Shares x = 13.9 with the hearth and starts at height 3.5, inside the snow cap of its
        // chimney (3.38 to 3.56). Move both together.
        put.Emit(Airs.ChimneySmoke, new(13.9f, 3.5f, 19.6f));
        // The rugs lie under three table groups of LayOut, with their long side of 7 along the
        // direction in which the tables are doubled.
        put.Draw("Rugs", shape => shape.Rug(new(10.7f, 0, 10.4f), 3.2f, 7).Rug(new(13, 0, 2.6f), 7, 3.2f).Rug(new(3.8f, 0, 11.4f), 3.2f, 7), isFlat: true);
        put.Model("Cat", 13.4f, 18.2f, 200);
        put.Model(SnowThings.Snowman, 23, 1.6f, 235, blocks: 0.8f);
        put.Model(SnowThings.SkiRack, 22.4f, 8.2f, DownRight, blocks: 0.9f);
        put.Model(SnowThings.Sledge, 28.8f, -4.6f, 60, blocks: 0.8f);
        put.Model(SnowThings.DressedFir, 24.4f, 13.4f, blocks: 2);
        put.Row(LodgeRooms.Firewood, (21, 11), (21, 18), 4, UpRight);
    }
}
