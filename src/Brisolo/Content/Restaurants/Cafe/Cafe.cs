/*
 * Describes the café as a restaurant: its look, the clothes of some guests, and where everything
 * stands. Theme gathers colours, floors, props, dishes and music from the classes that make them.
 * LayOut then fills two lots, the first with street, garden and main hall, the second with the
 * salon. Places are plain numbers in one common system for both lots, so walls, doors and
 * furniture that belong together have to be moved together.
 */
using static Brisolo.Content.Looking;

namespace Brisolo.Content;

/// <summary>The third restaurant: a café between a boulevard and a lane of town houses, in autumn. Its salon looks out on a square.</summary>
sealed class Cafe : IRestaurant
{
    internal static readonly Color Wine = "#A83A58";
    internal static readonly Color BottleGreen = "#2F7F6E";

    /// <summary>
    /// Made at the first read and then kept, so later reads return the same theme and a change made
    /// to it would last.
    /// </summary>
    public Theme Theme => field ??= new()
    {
        Main = Wine,
        Accent = BottleGreen,
        Wall = "#FBE6CF",
        Trim = Palette.Cream,
        Stalls = [Wine, "#E9B7A5", BottleGreen],
        Light = Daylight.Noon with { Sun = new(1, 0.89f, 0.73f), Strength = 1.02f, Backdrop = Boulevard.Paving },
        KitchenFloor = ("#F1E8DC", "#C99AA2"),
        HallFloor = CafeRooms.Marble,
        SecondHallFloor = CafeRooms.Parquet,
        Yard = FloorStyles.Slabs("#CDB3A2", 0.6f),
        Path = FloorStyles.Patterned("#F1E4CF", 1, Outline.Circle(0.3f, 4), "#C9848E", "#7FB0A2"),
        Pavement = FloorStyles.Slabs("#D8CBBD", 1.6f),
        Road = "#8C8496",
        Roadway = FloorStyles.Cobbles("#8C8496"),
        Kerbside = ["FlowerBed", "Bench", BoulevardThings.Topiary, "FlowerBed"],
        Style = new CafeStyle(),
        HighWall = CafeRooms.Panelling,
        LowWall = CafeRooms.Geraniums,
        WallThings = [CafeRooms.ArchedWindow, CafeRooms.Painting, CafeRooms.ArchedWindow, CafeRooms.CupShelf],
        Larder = (CafeRooms.BreadRack, CafeRooms.CoffeeSacks),
        Weeds = [BoulevardThings.FallenLeaves],
        Wilderness = [BoulevardThings.Topiary, BoulevardThings.FallenLeaves, "FlowerBed", BoulevardThings.LeafPile],
        Pot = BoulevardThings.Topiary,
        Fence = BoulevardThings.Railing,
        Lamp = BoulevardThings.Candelabra,
        Traffic = [BoulevardThings.Tram, "Taxi", "Car5", BoulevardThings.Tram, "Car6", "Van"],
        Sign = Pastries.CupSign,
        Emblem = Pastries.Emblem,
        Dishes = Pastries.Dishes,
        Music = CafeSwing.Score,
        SecondMusic = CafeSwing.InTheSalon,
        DressWorker = static worker => worker with { Body = "ShirtTrousers", Hat = "Beret", Apron = "Long" },
    };

    /// <summary>
    /// Each function returns a changed copy and leaves the look it was given as it was. The dice
    /// are thrown at each call, not when the list is made, so guests differ: about half of the
    /// berets are red and the others navy.
    /// </summary>
    public Func<PersonLook, PersonLook>[] Fashions { get; } =
    [
        static guest => guest with { Hair = Dice.Pick(Hairs.UnderHats), Hat = "Beret", HatColor = Dice.Value < 0.5f ? Palette.Red : Palette.Navy },
        static guest => guest with { Body = "SuitTrousers", Top = "#C99A62", Hair = "Parted", Hat = "Fedora", HatColor = "#6B4A3A" },
    ];

    public void LayOut(Lot first, Lot second)
    {
        first.At(-7, 0, UpRight).Street(from: -41, to: 2, guestsCome: -21);
        // Corners in order around the room, each wall along x or z. The steps at 13 and 14 leave
        // out the corner from (14, 13) to (20, 18).
        first.Hall([(0, -2), (20, -2), (20, 13), (14, 13), (14, 18), (0, 18)]);
        first.At(0, 5, DownLeft).Entrance(guestOfHonour: -2.25f);
        first.At(7, 18, DownRight).Kitchen();
        first.At(6, 12.9f, DownRight).Counter();
        first.At(3.6f, 9.2f).Tables(isUpgradedAside: true);
        first.At(10.6f, 8.2f).Tables();
        first.At(10.2f, 4.6f).Tables();
        first.At(13.8f, 2.8f).Tables(deep: 2);
        first.At(8.4f, 1).Tables(across: 2);
        first.At(16.7f, 12.7f, DownRight).Offices();
        first.At(17.2f, -2, UpLeft).CleaningCorner();
        // The lane at x 22.2 runs outside the wall at 20, where the window is.
        first.At(20, 6.4f, UpRight).DriveThrough(comeBy: [(22.2f, -50)], leaveBy: [(22.2f, 60)]);
        first.At(1.6f, 12.8f).Gift();
        first.At(13.4f, 7.8f).Gift();
        first.At(1.4f, 1.6f).BoostGift();
        first.At(12.4f, 10.8f).BoostGift();
        first.At(6, 12.9f, DownRight).ShowCase();

        // Fills the strip between the street at -7 and the hall's wall at 0. The kiosk, the
        // take-out table and the sign stand in it.
        first.Garden(-7, -2, -0.3f, 18.2f);
        first.At(-1.6f, 12.6f, DownLeft).Kiosk();
        first.At(-1.7f, 0.2f, DownLeft).TakeOutTable();
        first.At(-6.2f, 8, 225).Sign();
        first.At(-7, 21.3f, DownLeft).DrinkTerrace();
        first.At(-7, 27.5f, DownLeft).RestRoomYard();
        first.At(-7, 35.6f, DownLeft).CarPark();

        // The gate is in the wall at z -2 that both halls share. If that wall moves, both outlines
        // and the gate have to follow.
        first.At(3, -2, UpLeft).LockedGate();
        // Lies on the other side of z -2, with the corner from (0, -17) to (3, -13) left out.
        second.Hall([(0, -2), (20, -2), (20, -17), (3, -17), (3, -13), (0, -13)]);
        second.At(20, -7.6f, DownLeft).Kitchen();
        second.At(14.9f, -7.6f, DownLeft).Counter((3, -1));
        second.At(6.7f, -5.2f).Tables(seating: Seating.OnSofas, isUpgradedAside: true);
        second.At(10.6f, -4.6f).Tables(seating: Seating.OnSofas, isUpgradedAside: true);
        second.At(8, -12.6f).Tables(across: 2, deep: 2, seating: Seating.OnSofas);
        second.At(14, -14.4f, DownLeft).Put("GoodsTable");
        second.At(20, -14.8f, DownLeft).DressingRoom();
        second.At(0, -10.6f, UpRight).CleaningCorner();
        second.At(12.6f, -12).Gift();
        second.At(13.4f, -3.4f).BoostGift();

        // Decorate is handed the methods themselves and not their results, and they draw into the
        // Scenery they are called with.
        first.Decorate("Boulevard", Boulevard.Build);
        first.Decorate(Furnish);
        second.Decorate(put => put.Model(CafeRooms.Gramophone, 0.7f, -6, 135, blocks: 0.7f));
    }

    static void Furnish(Scenery put)
    {
        // The pairs at z 3 and 7 flank the entrance at z 5 and leave the way to it open. They have
        // to move with it.
        put.Row(BoulevardThings.Topiary, (-2.5f, 3), (-2.5f, 7), 2, blocks: 0.5f);
        // The one thing here that stands inside the hall, as x is above 0. The rest is in the
        // garden.
        put.Model(CafeRooms.Gramophone, 0.8f, 8.4f, 135, blocks: 0.7f);
        put.Model("MenuStand", -6.2f, 2.6f, 250, blocks: 0.6f);
        put.Model(BoulevardThings.FlowerCart, -1.4f, 16.6f, DownLeft, blocks: 1.4f);
        put.Model("Bicycle", -0.8f, 9.2f, blocks: 0.5f);
        put.Row("FlowerBed", (-4.2f, 3), (-4.2f, 7), 2, size: 0.9f);
        put.Model("Cat", -2.2f, 8.2f, 240);
    }
}
