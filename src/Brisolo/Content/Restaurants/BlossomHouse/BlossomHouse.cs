/*
 * Describes one restaurant to the game: its look in Theme, the dress of its guests in Fashions and
 * its floor plan in LayOut. The plan uses two lots, the house on the first and the deck in the
 * pond on the second, joined by a bridge that belongs to the first hall. A call to At gives a
 * place, often with a direction, and the call chained to it says what goes there. The scenery
 * comes last, through Decorate, with BlossomGarden drawing most of it.
 */
using static Brisolo.Content.Looking;

namespace Brisolo.Content;

/// <summary>The eighth restaurant: a sushi house of paper and straw mats, with a red bridge to a deck in the carp pond.</summary>
sealed class BlossomHouse : IRestaurant
{
    /// <summary>
    /// Made at the first read and then kept, so later reads get the same Theme with the same
    /// BlossomStyle.
    /// </summary>
    public Theme Theme => field ??= new()
    {
        Main = BlossomThings.Indigo,
        Accent = "#F07FA6",
        Wall = "#FBF3E2",
        Light = Daylight.Noon with { Sun = new(1, 0.92f, 0.86f), Sky = new(0.76f, 0.74f, 0.95f), Backdrop = BlossomGarden.Moss },
        KitchenTiles = FloorStyles.Patterned("#B4BCDC", 0.95f, Outline.Circle(0.4f, 16), "#D5DAEE"),
        HallFloor = PaperHouse.StrawMats,
        SecondHallFloor = FloorStyles.Planks("#C48E6C"),
        Yard = PaperHouse.RakedGravel,
        Path = FloorStyles.Slabs("#9A9FB0", 1),
        Pavement = FloorStyles.Slabs("#CDB9A2", 1.1f),
        Road = "#8F8B92",
        Roadway = FloorStyles.Cobbles("#9C98A4", 1.3f, 0.8f),
        Kerbside = [BlossomThings.Azalea, BlossomThings.Bonsai],
        Style = new BlossomStyle(),
        HighWall = PaperHouse.Screens,
        LowWall = PaperHouse.BambooFence,
        WallThings = [PaperHouse.Fan, PaperHouse.Scroll, PaperHouse.Curtain],
        Larder = (BlossomThings.RiceTubs, BlossomThings.Bonsai),
        Weeds = [BlossomThings.MossStone, BlossomThings.Petals, BlossomThings.Petals],
        Wilderness = [BlossomThings.Bamboo, BlossomThings.Azalea, BlossomThings.MossStone, "Tree3"],
        Pot = BlossomThings.StoneLantern,
        Lamp = BlossomThings.PaperLamp,
        Sign = BlossomThings.SushiSign,
        Emblem = Sushi.Emblem,
        Dishes = Sushi.Dishes,
        Music = BlossomTune.Score,
        SecondMusic = BlossomTune.OnThePond,
        DressWorker = static worker => worker with { Hat = "Paper", HatColor = BlossomThings.Indigo },
    };

    /// <summary>
    /// Each function returns a changed copy and leaves the guest it was given alone. What it does
    /// not name stays as it was: the third sets no Bottom or Trim, so those remain the guest's own.
    /// </summary>
    public Func<PersonLook, PersonLook>[] Fashions { get; } =
    [
        static guest => guest with
        {
            Body = "SweaterSkirt", Top = Palette.Pink, Bottom = Palette.Pink, Trim = Palette.Red,
            Hair = "Bun", Hat = "Blossom", HatColor = Palette.Red,
        },
        static guest => guest with
        {
            Body = "SweaterSkirt", Top = Palette.Purple, Bottom = Palette.Purple, Trim = Palette.Yellow,
            Hair = "Bob", Hat = "Bow", HatColor = Palette.Pink,
        },
        static guest => guest with { Body = "ShirtTrousers", Top = Palette.Teal, Hair = "Short", Hat = "Rice", HatColor = Palette.Red },
    ];

    public void LayOut(Lot first, Lot second)
    {
        first.At(26, 0, DownLeft).Street(from: -6.4f, to: 41, guestsCome: 20);
        // The four points from (2.5, −1.6) to (6.5, −1.6) push a tongue out to z = −7. That is the
        // bridge, 4 wide and 5.4 long, and it ends on the edge of the second hall.
        first.Hall([(0, -1.6f), (2.5f, -1.6f), (2.5f, -7), (6.5f, -7), (6.5f, -1.6f), (19, -1.6f), (19, 11), (22, 11), (22, 18), (0, 18)]);
        first.At(19, 4.2f, UpRight).Entrance(guestOfHonour: -5.8f);
        first.At(9.8f, 18, DownRight).Kitchen();
        first.At(8.8f, 12.9f, DownRight).Counter();
        first.At(14.8f, 7.6f).Tables(across: 2);
        first.At(6.8f, 8.2f).Tables(seating: Seating.OnCushions);
        first.At(13.2f, 1.1f).Tables(across: 3, seating: Seating.OnCushions);
        first.At(18.6f, 17.9f, DownRight).Offices();
        first.At(0, 1.4f, UpRight).CleaningCorner();
        // The lane runs along x = −2.2 and leaves along z = 4. BlossomGarden.Clearings keeps
        // strewn trees off both strips, so a lane that moves needs new clearings there.
        first.At(0, 10.5f, DownLeft).DriveThrough(comeBy: [(-2.2f, 62)], leaveBy: [(-2.2f, 4), (-50, 4)]);
        first.At(16.4f, 11.6f).Gift();
        first.At(2.4f, 6.2f).Gift();
        first.At(4.4f, 9.6f).BoostGift();
        first.At(6.6f, 1.4f).BoostGift();
        // Same place and direction as the Counter above; move them together.
        first.At(8.8f, 12.9f, DownRight).ShowCase();

        first.Garden(19.3f, -6.4f, 26, 10.7f);
        first.At(20.6f, 8.1f, UpRight).Kiosk();
        first.At(20.7f, -1.2f, UpRight).TakeOutTable();
        first.At(24.8f, 16.4f, 225).Sign();
        first.Path(13.6f, 20, 26, 23);
        first.At(22.9f, 23, DownRight).DrinkTerrace();
        first.At(16.7f, 23, DownRight).RestRoomYard();
        first.At(26, 35, UpRight).CarPark();

        // In the middle of the bridge's far end, (2.5 + 6.5) / 2 = 4.5, on the line where the
        // second hall begins.
        first.At(4.5f, -7, UpLeft).GateForSale();
        // BlossomGarden.DrawStilts builds the deck under this rectangle from its own numbers, and
        // the edge at z = −7 has to meet the bridge.
        second.Hall([(-2, -22), (18, -22), (18, -7), (-2, -7)], isOpenAir: true);
        second.At(18, -16.3f, DownLeft).Kitchen();
        // The point in between lies straight ahead of the gate, 2 beyond it.
        second.At(12.9f, -16.3f, DownLeft).Counter(via: (4.5f, -9));
        second.At(8.2f, -12.4f).Tables(seating: Seating.OnCushions, isUpgradedAside: true);
        second.At(6.6f, -19).Tables(seating: Seating.OnCushions);
        second.At(1.2f, -15.4f).Tables(deep: 3, seating: Seating.OnCushions);
        second.At(11.4f, -8.4f, DownRight).Put("GoodsTable");
        second.At(16.1f, -7.1f, DownRight).DressingRoom();
        second.At(0, -7, DownRight).CleaningCorner();
        second.At(10.4f, -20.6f).Gift();
        second.At(7.6f, -8.6f).BoostGift();

        first.Decorate("Garden", BlossomGarden.Build);
        first.Decorate(put => put.Model(BlossomThings.Bonsai, 1, 17.2f, 200, blocks: 0.9f));
        // Covers exactly the tongue of the first hall with the planks of the second, so that the
        // bridge looks like part of the deck and not like a room with straw mats.
        first.Decorate(put => put.Floor(put.Theme.SecondHallFloor, new(2.5f, -7, 6.5f, -1.6f), layer: 1));
        second.Decorate(put => put.Model(BlossomThings.Parasol, 17.3f, -21.4f, size: 0.9f, blocks: 0.4f));
    }
}
