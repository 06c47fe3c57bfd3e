/*
 * Describes one restaurant as data: its look, the clothes of its guests and the place of its
 * parts. Theme gathers models, walls, dishes and music from the static classes beside it, while
 * LayOut receives two lots, the first for the shack and the second for the pier. Both lots use one
 * coordinate grid, so the pier's hall can begin at the z where the shack's ends. The floor plan
 * here and the quays and decks in Harbour are separate numbers that must agree: a hall moved here
 * has to be moved there too.
 */
using static Brisolo.Content.Looking;

namespace Brisolo.Content;

/// <summary>The second restaurant: a shack of blue boards on the quay, with a jetty that leads out to a pier over the water.</summary>
sealed class FishShack : IRestaurant
{
    /// <summary>
    /// Built on the first read and then kept, so later reads return the same Theme. That also keeps
    /// one set of Dishes and one pair of scores, which their own members would build anew at each
    /// call.
    /// </summary>
    public Theme Theme => field ??= new()
    {
        Main = Harbour.Blue,
        Wall = "#DDEFF5",
        KitchenTiles = FloorStyles.Patterned("#EEF4F5", 0.8f, Outline.Circle(0.26f, 4), "#A9D3E4", "#7DBBDD"),
        HallFloor = FloorStyles.Planks("#E3C398"),
        SecondHallFloor = FloorStyles.Planks("#C2A482"),
        Yard = FloorStyles.Plain("#EAD7A6"),
        Path = FloorStyles.Planks("#CBA273"),
        Pavement = FloorStyles.Slabs("#DAD3C4", 1.1f),
        Roadway = FloorStyles.Cobbles("#93A0AE"),
        Kerbside = [QuayThings.CrabPots, "Bench", QuayThings.Barrels, QuayThings.FishOnIce],
        Style = new ShackStyle(),
        HighWall = ShackWalls.Boards,
        LowWall = ShackWalls.Rope,
        WallThings = [ShackWalls.Porthole, ShackWalls.Lifebuoy, ShackWalls.Catch, ShackWalls.Porthole, ShackWalls.Helm],
        Larder = (QuayThings.FishOnIce, QuayThings.Barrels),
        Weeds = [QuayThings.DuneGrass, QuayThings.Starfish, QuayThings.DuneGrass, QuayThings.Shell],
        Wilderness = [QuayThings.CrabPots, QuayThings.DuneGrass, QuayThings.Barrels, "Rock"],
        Pot = QuayThings.Bollard,
        Sign = QuayThings.FishSign,
        Emblem = Seafood.Emblem,
        Dishes = Seafood.Dishes,
        Music = Shanty.Score,
        SecondMusic = Shanty.Slowly,
        DressWorker = static worker => worker with { Hat = "Beret", HatColor = Palette.White, Trim = Palette.Red },
    };

    /// <summary>
    /// Each function returns a changed copy and leaves what it doesn't name as it was: the first
    /// keeps the guest's own Trim, the second sets it.
    /// </summary>
    public Func<PersonLook, PersonLook>[] Fashions { get; } =
    [
        static guest => guest with { Body = "HoodieTrousers", Top = Palette.Yellow, Hair = "Short", Hat = "Beanie", HatColor = Palette.Red },
        static guest => guest with { Body = "SweaterTrousers", Top = Palette.Navy, Trim = Palette.White, Hair = "Short", Hat = "Cap", HatColor = Palette.Navy },
    ];

    public void LayOut(Lot first, Lot second)
    {
        first.At(0, -7).Street(from: 0, to: 41, guestsCome: 25, isNarrow: true);
        // The corners run round the outline in order. The strip from x 7 to 11 reaches z 21, where
        // the pier's hall begins; it is the jetty, and the gate for sale stands in its middle at x
        // 9.
        first.Hall([(0, 0), (22, 0), (22, 18), (11, 18), (11, 21), (7, 21), (7, 14), (0, 14)]);
        first.At(9, 0, DownRight).Entrance(guestOfHonour: -8.4f);
        first.At(22, 6.8f, DownLeft).Kitchen();
        // The counter stands 5.1 in front of the kitchen's wall (22 - 16.9). The pier keeps the
        // same distance along z (35 - 29.9), so move the two together.
        first.At(16.9f, 7.2f, DownLeft).Counter();
        first.At(14, 3.8f).Tables(deep: 2);
        first.At(12.6f, 11.6f).Tables(isUpgradedAside: true);
        first.At(6, 4.2f).Tables(deep: 2);
        first.At(5.4f, 12).Tables();
        first.At(18.7f, 18, DownRight).Offices();
        first.At(2, 14, DownRight).CleaningCorner();
        // The cars leave westwards along z 11, which lies on the quay that Harbour lays from z 8.6
        // to 14.4 for this lane.
        first.At(0, 4.4f, DownLeft).DriveThrough(leaveBy: [(-2.2f, 11), (-40, 11)]);
        first.At(16.4f, 13.1f).Gift();
        first.At(6.6f, 8.8f).Gift();
        first.At(12.8f, 15).BoostGift();
        first.At(17, 3).BoostGift();

        first.Garden(0, -7, 17.6f, -0.3f);
        first.At(14.8f, -1.6f, DownRight).Kiosk();
        first.At(3.6f, -1.7f, DownRight).TakeOutTable();
        first.At(0.9f, -6.2f, 225).Sign();
        first.At(20.7f, -7, DownRight).DrinkTerrace();
        first.At(26.9f, -7, DownRight).RestRoomYard();
        first.At(35, -7, DownRight).CarPark();

        first.At(9, 21, DownRight).GateForSale();
        // The same rectangle is the last of Harbour.Decks, which puts the planks' underside and
        // the stilts beneath this floor.
        second.Hall([(-2, 21), (18, 21), (18, 35), (-2, 35)], isOpenAir: true);
        second.At(8.45f, 35, DownRight).Kitchen();
        second.At(8.45f, 29.9f, DownRight).Counter();
        second.At(2.4f, 25.6f).Tables(across: 2, deep: 2);
        second.At(14, 23.8f).Tables(across: 2);
        second.At(16, 28, DownRight).Put("GoodsTable");
        second.At(0.2f, 35, DownRight).DressingRoom();
        second.At(16.2f, 35, DownRight).CleaningCorner();
        second.At(2, 30).Gift();
        second.At(14, 31.4f).BoostGift();

        // The harbour hangs on the first lot, including the stilts under the pier; only the pier's
        // loose furniture belongs to the second.
        first.Decorate("Harbour", Harbour.Build);
        first.Decorate(FurnishShack);
        second.Decorate(FurnishPier);
    }

    static void FurnishShack(Scenery put)
    {
        put.Row(QuayThings.FishOnIce, (12.8f, 17.4f), (14.3f, 17.4f), 2, blocks: 1);
        put.Model(QuayThings.Barrels, 0.9f, 0.7f, blocks: 1);
    }

    static void FurnishPier(Scenery put)
    {
        put.Model(QuayThings.Anchor, -1, 30, 225, blocks: 0.7f);
        put.Model(QuayThings.CrabPots, 17.3f, 31.4f, 90, blocks: 1);
        put.Model("Parasol", 17.4f, 26.3f, size: 0.9f, blocks: 0.4f);
    }
}
