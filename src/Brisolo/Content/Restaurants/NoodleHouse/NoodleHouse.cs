/*
 * Describes the restaurant to the game through IRestaurant: its theme, its guests' clothes and its
 * floor plan. Theme gathers the colours, floors, props and music from the other classes of the
 * noodle house. LayOut places the first lot, a closed hall, and the second, an open court that
 * shares the wall at x -3, then adds the market and the lanterns as decorations. Positions are
 * absolute pairs of x and z, so moving a wall means moving what stands along it here, in
 * HangLanterns and in NightMarket.
 */
using static Brisolo.Content.Looking;

namespace Brisolo.Content;

/// <summary>The sixth restaurant: a noodle bar between the night market's street and its canal, with a temple court next door.</summary>
sealed class NoodleHouse : IRestaurant
{
    /// <summary>
    /// Built on the first read and kept, so later reads return the same object. The music is given
    /// as methods, which make a score only when called, and the worker's look is a changed copy
    /// that keeps all the features not named.
    /// </summary>
    public Theme Theme => field ??= new()
    {
        Main = Lanterns.Lacquer,
        Accent = Lanterns.Jade,
        Wall = "#F6E3BE",
        Trim = "#FFE9B8",
        Light = Daylight.Night,
        KitchenTiles = FloorStyles.Cobbles("#A5D6C2", 1, 0.5f),
        HallFloor = FloorStyles.Inlaid(FloorStyles.Tiles("#D8D2C4", "#CCC4B4"), Outline.Circle(0.2f, 4), apart: 2, "#C8503F"),
        SecondHallFloor = FloorStyles.Patterned("#9A8CB4", 1.6f, Outline.Circle(0.62f, 8), "#A99BC2"),
        Yard = FloorStyles.Cobbles("#A89A9C"),
        Path = FloorStyles.Patterned("#3F958E", 1, Outline.Circle(0.24f, 4), "#F0CB78"),
        Pavement = FloorStyles.Slabs("#9B98A6", 1.6f),
        Road = "#575B70",
        Roadway = FloorStyles.Cobbles("#6C6F86"),
        Kerbside = [MarketThings.Jars, MarketThings.Crates, MarketThings.Steamers],
        Style = new NoodleStyle(),
        HighWall = NoodleWalls.Lattice,
        LowWall = NoodleWalls.Railing,
        WallThings = [NoodleWalls.WallLantern, NoodleWalls.MenuTags, NoodleWalls.WallLantern, NoodleWalls.MoonWindow],
        Larder = (MarketThings.Steamers, MarketThings.Jars),
        Weeds = [],
        Wilderness = [MarketThings.Jars, MarketThings.Crates, "Bush1", MarketThings.Steamers],
        Fence = NoodleWalls.Fence,
        Pot = Lanterns.OnFloor,
        Lamp = Lanterns.OnPost,
        Traffic = NightThings.Traffic,
        Sign = MarketThings.BowlSign,
        Emblem = Noodles.Emblem,
        Dishes = Noodles.Dishes,
        Music = MarketTune.Score,
        SecondMusic = MarketTune.AtTheTemple,
        DressWorker = static worker => worker with { Hair = "Short", Hat = "Band", HatColor = Lanterns.Lacquer },
    };

    /// <summary>
    /// Each function returns a copy with only the named features replaced. Those left out stay the
    /// guest's own, as the trousers do in the second, while a hat has to be set to null to be taken
    /// off.
    /// </summary>
    public Func<PersonLook, PersonLook>[] Fashions { get; } =
    [
        static guest => guest with { Body = "ShirtSkirt", Top = Palette.Red, Bottom = Palette.Red, Trim = Palette.Gold, Hair = "TwinBuns", Hat = null },
        static guest => guest with { Body = "TeeShorts", Top = Palette.White, Hair = "Short", Hat = "Cap", HatColor = Lanterns.Jade },
        static guest => guest with { Body = "HoodieShorts", Top = Palette.Yellow, Hair = "Bowl", Hat = "Headphones", HatColor = Palette.Pink },
    ];

    public void LayOut(Lot first, Lot second)
    {
        first.At(0, 23, DownRight).Street(from: -45, to: 3, guestsCome: -22);
        // The corners follow the outline in order. The bay between x 14 and 21 that reaches back
        // to z 19 makes room for the offices at 17.6, 18.9.
        first.Hall([(-3, 0), (21, 0), (21, 19), (14, 19), (14, 16), (-3, 16)]);
        first.At(7, 16, UpLeft).Entrance(guestOfHonour: 3.1f);
        first.At(21, 9.5f, DownLeft).Kitchen();
        first.At(15.9f, 8.5f, DownLeft).Counter();
        first.At(11.2f, 12.8f).Tables(seating: Seating.OnStools, isUpgradedAside: true);
        first.At(10.4f, 6.6f).Tables(seating: Seating.OnStools);
        first.At(2.1f, 9, DownLeft).Tables(across: 2, deep: 2, seating: Seating.OnStools);
        first.At(17.6f, 18.9f, DownRight).Offices();
        first.At(2.4f, 16, DownRight).CleaningCorner();
        // The cars pass at z -2.2, in the strip between the hall's edge at 0 and the pavement,
        // which NightMarket ends at -3.9.
        first.At(15.5f, 0, DownRight).DriveThrough(comeBy: [(62, -2.2f)], leaveBy: [(-50, -2.2f)]);
        first.At(5.4f, 1.2f).Gift();
        first.At(1.2f, 1.2f).Gift();
        first.At(8.8f, 2.8f).BoostGift();
        first.At(19.4f, 2.4f).BoostGift();

        // The garden begins just behind the wall at z 16 and stops at x 13.7, short of the bay. A
        // yard in NightMarket starts at the same 13.7.
        first.Garden(-3, 16.3f, 13.7f, 23);
        first.At(11.4f, 17.6f, UpLeft).Kiosk();
        first.At(1.4f, 17.7f, UpLeft).TakeOutTable();
        first.At(15.6f, 21.6f, 225).Sign();
        first.Path(23, 10.3f, 26.4f, 23);
        first.At(26.4f, 19.8f, DownLeft).DrinkTerrace();
        first.At(26.4f, 13.5f, DownLeft).RestRoomYard();
        first.At(39, 23, UpLeft).CarPark();

        // The gate stands in the wall that both halls share. The court's counter is reached via
        // (-5, 3.2), which is 2 inside this gate at the same z, so move the two together.
        first.At(-3, 3.2f, UpRight).GateForSale();
        // This outline meets the first hall along x -3 from z 0 to 16.
        second.Hall([(-22, 0), (-3, 0), (-3, 16), (-22, 16)], isOpenAir: true);
        second.At(-12.6f, 16, DownRight).Kitchen();
        second.At(-12.6f, 10.9f, DownRight).Counter(via: (-5, 3.2f));
        second.At(-17.6f, 5.4f).Tables(across: 2, deep: 2, seating: Seating.OnCushions);
        second.At(-6.6f, 6.8f).Tables(seating: Seating.OnCushions);
        second.At(-5.4f, 11.6f, DownRight).Put("GoodsTable");
        second.At(-19.9f, 16, DownRight).DressingRoom();
        second.At(-5.2f, 16, DownRight).CleaningCorner();
        second.At(-19.6f, 10.4f).Gift();
        second.At(-9, 1.4f).BoostGift();

        // NightMarket places its things in absolute coordinates, so it is attached to the lot
        // itself and not to a spot chosen with At.
        first.Decorate("Market", NightMarket.Build);
        first.Decorate(HangLanterns);
        // Medallion draws around its own origin, and At decides where that is. The same drawing
        // therefore serves both halls.
        first.At(3.2f, 3.6f).Decorate(put => put.Draw("Medallion", MarketThings.Medallion, isFlat: true));
        second.At(-8, 3.2f).Decorate(put => put.Draw("Medallion", MarketThings.Medallion, isFlat: true));
        // This pool of light lies wholly inside the outline of the second hall.
        first.Decorate("Zone2Closed", put => put.Light(new(-20, 2, -5, 14), share: 0.45f));
    }

    /// <summary>Only along the far walls: there they hide nobody.</summary>
    static void HangLanterns(Scenery put)
    {
        // Just below the top of a mast, which is 3 high.
        const float Top = 2.9f;
        // Four points make three pairs, each a mast and the garland to the next point. They stand
        // at z 16.2, right behind the wall at 16, and stop at x 4.6, before the entrance at 7.
        foreach (((float X, float Z) from, (float X, float Z) to) in new[] { (-22f, 16.2f), (-12.6f, 16.2f), (-3.1f, 16.2f), (4.6f, 16.2f) }.Pairs())
        {
            put.Model(Lanterns.Mast, from.X, from.Z);
            put.Garland(new(from.X, Top, from.Z), new(to.X, Top, to.Z), Lanterns.Hanging, apart: 1.3f);
        }

        // The loop sets a mast only at the start of each span, so the end of the last one needs
        // its own.
        put.Model(Lanterns.Mast, 4.6f, 16.2f);
        put.Row(NoodleWalls.WallLantern, (14.4f, 19), (20.6f, 19), 2, DownRight);
        // These two rows stand 1.9 to either side of the entrance's middle at x 7. Unlike the rows
        // along the walls they are given a blocked radius, being out in the open where people
        // walk.
        put.Row(Lanterns.OnFloor, (5.1f, 20.6f), (5.1f, 22.5f), 2, blocks: 0.4f);
        put.Row(Lanterns.OnFloor, (8.9f, 20.6f), (8.9f, 22.5f), 2, blocks: 0.4f);
        put.Row(Lanterns.OnFloor, (-22, 0), (-3, 0), 4);
        put.Row(Lanterns.OnFloor, (3, 0), (9, 0), 2);
        put.Row(Lanterns.OnFloor, (-22, 5.3f), (-22, 10.6f), 2);
        put.Model(MarketThings.LuckyCat, 20.2f, 0.9f, 240, blocks: 0.8f);
        put.Light(new(-2, 18, 13, 25), share: 0.9f);
        put.Light(new(-8, 28, 20, 34), share: 0.5f);
        put.Light(new(24, 11, 25.5f, 23), share: 0.5f);
    }
}
