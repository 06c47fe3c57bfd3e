/*
 * Defines the beach bar as a restaurant: its theme, the holiday clothes of its guests and its
 * floor plan. Theme gathers colours, props and drawing routines from the classes beside it, and
 * LayOut places street, hall, rooms and tables before it hands Island the job of decorating the
 * surroundings. Plan and Island share one set of coordinates, so a wall or street that moves here
 * needs its scenery moved there.
 */
using static Brisolo.Content.Looking;

namespace Brisolo.Content;

/// <summary>The restaurant of the event: a bar of bamboo and thatch on an island, with tables that spill out onto the sand.</summary>
sealed class BeachBar : IRestaurant
{
    static readonly Color[] Shirts = [Island.Hibiscus, Palette.Teal, Palette.Yellow, Palette.Orange, Palette.White, Palette.Sky, Palette.Mint];

    public int CameraAngle => 135;

    /// <summary>
    /// Built on the first read and then kept in the backing field, so later reads return the same
    /// object.
    /// </summary>
    public Theme Theme => field ??= new()
    {
        Main = Island.Hibiscus,
        Wall = "#FFE9B8",
        Trim = "#FFF6E0",
        KitchenTiles = FloorStyles.Planks("#8FDDD0"),
        HallFloor = Bamboo.Mats,
        Yard = FloorStyles.Plain(Island.Sand),
        Path = FloorStyles.Planks("#C98F58"),
        Pavement = FloorStyles.Planks("#DDAF76"),
        Light = Daylight.Noon with { Sky = new(0.66f, 0.80f, 0.98f), Backdrop = Island.Ocean },
        Roadway = FloorStyles.Cobbles("#E3B5A2", 1.3f, 0.8f),
        Cars = [CarType.EventCar01, CarType.EventCar02, CarType.EventCar03],
        Kerbside = [Jungle.Blossoms, BeachThings.Coconuts, Jungle.Blossoms, BeachThings.Pineapples],
        Style = new BeachStyle(),
        HighWall = Bamboo.Wall,
        LowWall = Bamboo.Rail,
        WallThings = [Bamboo.Mask, Bamboo.Ukulele, Bamboo.Garland, Bamboo.Board],
        Larder = (BeachThings.Pineapples, BeachThings.Coconuts),
        Weeds = [BeachThings.Conch, BeachThings.SeaStar, Jungle.Sprout],
        Lamp = BeachThings.Torch,
        Sign = BeachThings.PineappleSign,
        Emblem = Refreshments.Emblem,
        Dishes = Refreshments.Dishes,
        DressWorker = static worker => worker with { Body = "TeeShorts", Hat = "Straw", Trim = Island.Hibiscus },
    };

    /// <summary>
    /// OnHoliday must run first in each entry, because it clears the hat that some of them then
    /// set. The swim ring's colour is picked separately from the shirt's, so the two may differ or
    /// match.
    /// </summary>
    public Func<PersonLook, PersonLook>[] Fashions { get; } =
    [
        static guest => OnHoliday(guest) with { Costume = "Garland", Hair = "Bob", Hat = "Blossom", HatColor = Island.Hibiscus },
        static guest => OnHoliday(guest) with { Hair = "Bob", Hat = "Straw", Face = "Sunglasses" },
        static guest => OnHoliday(guest) with { Back = "SwimRing", HatColor = Dice.Pick(Shirts) },
        static guest => OnHoliday(guest) with { Face = "Sunglasses" },
    ];

    // Counter and package table grow towards +x and +z: the floor there stays free.
    public void LayOut(Lot first, Lot second)
    {
        // Island draws its bridge for a street at z = -7; change its constant along with this.
        first.At(0, -7).Street(from: 0, to: 24, guestsCome: 22, isNarrow: true);
        // A rectangle of 20.6 by 17 without the corner beyond x = 16.4 and before z = 4.4. Island
        // plants a palm at (18.6, 3) in that corner, which would stand indoors if the corner were
        // filled.
        first.Hall([(0, 0), (16.4f, 0), (16.4f, 4.4f), (20.6f, 4.4f), (20.6f, 17), (0, 17)]);
        first.At(7, 0, DownRight).Entrance();
        first.At(7.2f, 17, DownRight).Kitchen();
        first.At(6.45f, 11.9f, DownRight).Counter();
        first.At(10.8f, 6.2f).Tables(deep: 2, seating: Seating.OnStools);
        first.At(14.2f, 5).Tables(deep: 2);
        first.At(14.8f, 10.4f).Tables(seating: Seating.OnStools);
        first.At(18.2f, 7.4f).Tables(seating: Seating.OnCushions);
        first.At(23.6f, 9).Tables(deep: 2, seating: Seating.OnCushions);
        first.At(17.4f, 17, DownRight).Offices();
        first.At(2.6f, 0, UpLeft).CleaningCorner();
        // The way out ends on land: (-2.2, 40) is about 3 from the centre of Island's circle at
        // (-2, 37), whose radius is 10.
        first.At(0, 4.8f, DownLeft).DriveThrough(leaveBy: [(-2.2f, 40)]);
        first.At(18.2f, 11).Gift();
        first.At(5.2f, 4.4f).Gift();
        first.At(5.2f, 7.2f).BoostGift();
        first.At(10.9f, 10.9f).BoostGift();

        first.Garden(0, -7, 11.5f, -0.3f);
        first.Garden(20.6f, 4.4f, 26, 13);
        // Opens the wall at x = 20.6 towards the garden laid out just above, where the cushioned
        // tables at (23.6, 9) stand.
        first.At(20.6f, 9.6f, UpRight).Opening(5);
        first.At(1, -6, DownRight).Sign();
        first.Decorate("Island", Island.Build);
    }

    /// <summary>
    /// Keeps the kind of garment: a body whose name ends in "Skirt", in exactly that case, becomes
    /// "TeeSkirt", anything else "ShirtShorts". Body must not be null.
    /// </summary>
    static PersonLook OnHoliday(PersonLook guest) => guest with
    {
        Body = guest.Body.EndsWith("Skirt", StringComparison.Ordinal) ? "TeeSkirt" : "ShirtShorts",
        Top = Dice.Pick(Shirts),
        Hat = null,
    };
}
