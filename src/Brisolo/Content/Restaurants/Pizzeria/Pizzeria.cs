/*
 * Brings the pizzeria together: its look, its guests' clothes and the plan of its two halls. Theme
 * gathers the colours, floors, walls, dishes and music from the other pizzeria classes, and LayOut
 * places the rooms on two lots that share one set of coordinates. At the end LayOut adds
 * Park.Build and Furnish as decorations, which use those same coordinates. Moving a hall or the
 * street therefore also means checking the park and the furniture.
 */
using static Brisolo.Content.Looking;

namespace Brisolo.Content;

/// <summary>The fourth restaurant: a pizzeria in a park, with a footbridge over a brook to its terrace under vines.</summary>
sealed class Pizzeria : IRestaurant
{
    internal static readonly Color Basil = "#3E9E55";
    internal static readonly Color Tomato = "#E5493A";

    /// <summary>
    /// Made at the first read and then kept, so later reads get the same object and the dishes and
    /// floors in it are not built again.
    /// </summary>
    public Theme Theme => field ??= new()
    {
        Main = Basil,
        Accent = Tomato,
        Wall = "#FFD98F",
        Stalls = [Basil, Palette.Yellow, Tomato],
        Lawn = Park.Lawn,
        Light = Daylight.Noon with { Backdrop = Park.Lawn },
        KitchenTiles = FloorStyles.Patterned("#F3EEDF", 0.95f, Outline.Star(4, 0.42f, 0.17f), "#9CCB9B", "#EFB0A0"),
        HallFloor = FloorStyles.Tiles("#E2A077", "#D8916A"),
        SecondHallFloor = FloorStyles.Inlaid(FloorStyles.Cobbles("#DCBE92", 1.4f, 1), Outline.Star(4, 0.3f, 0.12f), apart: 3, "#C9805E"),
        Path = FloorStyles.Slabs("#E8D6AE", 0.75f),
        Pavement = FloorStyles.Plain(Park.Gravel),
        Road = "#A8957F",
        Roadway = FloorStyles.Cobbles("#B5A08A"),
        Kerbside = ["FlowerBed", "LemonTree", "Bench", "FlowerBed"],
        Style = new PizzeriaStyle(),
        HighWall = PizzeriaWalls.Plaster,
        LowWall = PizzeriaWalls.Vines,
        WallThings = [PizzeriaWalls.Shutters, PizzeriaWalls.Garlands, PizzeriaWalls.Shutters, PizzeriaWalls.Peels],
        Larder = (PizzeriaWalls.Tomatoes, PizzeriaWalls.Casks),
        Wilderness = [ParkThings.Cypress, "Bush2", "FlowerPatch", "Bush1"],
        Pot = "LemonTree",
        Fence = ParkThings.BoxHedge,
        Lamp = BoulevardThings.Candelabra,
        Traffic = [ParkThings.RoadTrain, "Car3", ParkThings.RoadTrain, "Car5", ParkThings.RoadTrain, "Pickup"],
        Sign = Pizzas.PizzaSign,
        Emblem = Pizzas.Emblem,
        Dishes = Pizzas.Dishes,
        Music = Tarantella.Score,
        SecondMusic = Tarantella.Serenade,
        DressWorker = static worker => worker with { Body = "ChefTrousers", Hat = "Scarf", HatColor = Tomato },
    };

    /// <summary>
    /// The array is made once for each restaurant, but its functions run for each look they are
    /// given. The dice are thus rolled anew each time, and the first fashion gives either body at
    /// even odds.
    /// </summary>
    public Func<PersonLook, PersonLook>[] Fashions { get; } =
    [
        static guest => guest with { Body = Dice.Value < 0.5f ? "ShirtShorts" : "TeeSkirt", Hair = Dice.Pick(Hairs.UnderHats), Hat = "Straw" },
        static guest => guest with { Body = "TeeShorts", Hair = "Short", Hat = "Visor", Face = "Sunglasses" },
    ];

    /// <summary>
    /// Coordinates are x and z, and most calls place one piece with At and an optional turn. The
    /// two halls meet at x = -4: the first reaches out to it with a passage from z = 3.5 to 7.5,
    /// and the second begins there. Change one outline and the other, the gate and the planks in
    /// Furnish must follow.
    /// </summary>
    public void LayOut(Lot first, Lot second)
    {
        first.At(25, 0, DownLeft).Street(from: -15.5f, to: 31, guestsCome: 22, isWindowFirst: true);
        first.Hall([(0, 0), (18, 0), (18, 14), (16.5f, 14), (16.5f, 19), (0, 19), (0, 7.5f), (-4, 7.5f), (-4, 3.5f), (0, 3.5f)]);
        first.At(18, 6, UpRight).Entrance(guestOfHonour: 2.65f);
        first.At(11.4f, 19, DownRight).Kitchen();
        // Stands 5.1 before the kitchen at z = 19; the second hall keeps the same distance, from
        // 18 to 12.9.
        first.At(10.4f, 13.9f, DownRight).Counter();
        first.At(15.2f, 9.2f).Tables(isUpgradedAside: true);
        first.At(8.4f, 9).Tables();
        first.At(12.7f, 2.7f).Tables(across: 2);
        first.At(4.8f, 10.8f).Tables(deep: 2);
        first.At(3.2f, 19, DownRight).Offices();
        first.At(18, 1.55f, DownLeft).CleaningCorner();
        first.At(6.4f, 0, DownRight).DriveThrough(leaveBy: [(2.2f, -2.2f), (2.2f, -45)]);
        first.At(9, 11.4f).Gift();
        first.At(1.5f, 8.6f).Gift();
        first.At(16.8f, 12.4f).BoostGift();
        first.At(1.6f, 12).BoostGift();

        first.Garden(18.3f, -0.3f, 25, 17);
        first.At(19.6f, 11, UpRight).Kiosk();
        first.At(19.7f, 2, UpRight).TakeOutTable();
        first.At(24.2f, 8.4f, 225).Sign();
        first.At(21.9f, 17, DownRight).DrinkTerrace();
        first.Path(18.8f, 23.6f, 25, 26.7f);
        first.At(21.9f, 26.7f, DownRight).RestRoomYard();
        first.At(25, -9.6f, UpRight).CarPark();

        // Sits at the passage's mouth, halfway between 3.5 and 7.5. It belongs to the first lot,
        // though the second hall lies behind it.
        first.At(-4, 5.5f, UpRight).GateForSale();
        second.Hall([(-4, 0), (-4, 18), (-22, 18), (-22, 6), (-19, 6), (-19, 0)], isOpenAir: true);
        // This hall's kitchen is on its far wall at z = 18, one less than in the first hall, so
        // positions can't be copied across unchanged.
        second.At(-12.4f, 18, DownRight).Kitchen();
        second.At(-12.4f, 12.9f, DownRight).Counter();
        second.At(-8, 8.8f).Tables();
        second.At(-17.2f, 9.4f).Tables(across: 2);
        second.At(-12, 2.7f).Tables(across: 3);
        second.At(-5.7f, 14.4f, DownRight).Put("GoodsTable");
        second.At(-20, 18, DownRight).DressingRoom();
        second.At(-4, 1.7f, DownLeft).CleaningCorner();
        second.At(-18, 12.8f).Gift();
        second.At(-15.6f, 5.8f).BoostGift();

        first.Decorate("Park", Park.Build);
        first.Decorate(Furnish);
    }

    /// <summary>
    /// Adds what stands in and around the halls beyond the standard pieces.
    /// </summary>
    static void Furnish(Scenery put)
    {
        // Covers just the passage between the halls. Park's brook runs below it, from x = -3.9 to
        // -0.1, so the planks read as a footbridge.
        put.Floor(FloorStyles.Planks(Palette.Wood), new(-4, 3.5f, 0, 7.5f), layer: 1);
        put.Row("LemonTree", (20.5f, 4), (20.5f, 8), 2, blocks: 0.5f);
        // At size 0.6 a bed is 2.4 long instead of 4, to fit the garden.
        put.Model(ParkThings.Tulips[0], 22.3f, 4.1f, size: 0.6f);
        put.Model(ParkThings.Tulips[1], 22.3f, 7.9f, size: 0.6f);
        put.Bob(ParkThings.Balloons, new(24.3f, 0, 0.4f), swing: 0.08f);
        put.Model("MenuStand", 24.2f, 3.8f, 220, blocks: 0.6f);
        put.Model("Scooter", 19, 14.4f, 170, blocks: 0.6f);
        put.Model("LemonTree", 0.6f, 14.4f, blocks: 0.5f);
    }
}
