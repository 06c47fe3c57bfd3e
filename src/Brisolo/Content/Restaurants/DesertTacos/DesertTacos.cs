/*
 * Describes one restaurant to the game: its look, the dress of its guests, and the plan of its two
 * lots. Theme gathers colours, floors, props, dishes and music from the neighbouring classes.
 * LayOut draws the walls first and places the stations against them, then registers the decorating
 * methods, Desert.Build among them. Plan and furnishing share one set of coordinates, so moving a
 * wall or table in LayOut also means moving the rugs, flags and cleared ground that go with it.
 */
using static Brisolo.Content.Looking;

namespace Brisolo.Content;

/// <summary>The seventh restaurant: a clay house on the desert highway, with a walled courtyard behind it.</summary>
sealed class DesertTacos : IRestaurant
{
    /// <summary>
    /// Built on first reading and kept in the backing field, so later readers get the same theme.
    /// Music entries are methods of Fiesta, and Weeds comes back into use when Desert.Build strews
    /// it.
    /// </summary>
    public Theme Theme => field ??= new()
    {
        Main = Adobe.Turquoise,
        Wall = Adobe.Plaster,
        Accent = Adobe.Rose,
        Stalls = [Adobe.Turquoise, Palette.Yellow, Adobe.Rose],
        Light = Daylight.Noon with { Sun = new(1, 0.89f, 0.72f), Sky = new(0.72f, 0.70f, 0.93f), Backdrop = Desert.Sand },
        KitchenTiles = FloorStyles.Patterned("#F5F0E2", 0.95f, Outline.Star(8, 0.38f, 0.24f), "#93D6CC", "#F5D58A"),
        HallFloor = FloorStyles.Inlaid(FloorStyles.Slabs("#F1D9B8", 1), Outline.Circle(0.15f, 4), apart: 2, Adobe.Turquoise, Palette.Clay),
        SecondHallFloor = FloorStyles.Inlaid(FloorStyles.Slabs("#DDA08A", 1), Outline.Star(8, 0.26f, 0.15f), apart: 2, Palette.Cream),
        Yard = FloorStyles.Plain("#EDC487"),
        Path = FloorStyles.Slabs("#D58E6A", 1),
        Pavement = FloorStyles.Planks("#C79F74"),
        Road = "#7D7479",
        Kerbside = [Cacti.Potted, RanchThings.Jars, Cacti.Potted, RanchThings.ChilliCrate],
        Style = new AdobeStyle(),
        HighWall = Adobe.High,
        LowWall = Adobe.Low,
        WallThings = [Adobe.Window, Adobe.Chillies, Adobe.Sun, Adobe.Window, Adobe.Blanket],
        Larder = (RanchThings.ChilliCrate, RanchThings.Jars),
        Weeds = [Cacti.DryGrass, Cacti.Pebbles, Cacti.DryGrass, Cacti.Marigolds],
        Wilderness = [Cacti.PricklyPear, Cacti.Boulder, Cacti.Agave, Cacti.Giant, Cacti.Barrels],
        Pot = Cacti.Potted,
        Fence = RanchThings.Rails,
        Lamp = RanchThings.LanternPost,
        Traffic = ["Pickup", RanchThings.Camper, "Car4", "Van"],
        Sign = Tacos.Sign,
        Emblem = Tacos.Emblem,
        Dishes = Tacos.Dishes,
        Music = Fiesta.Score,
        SecondMusic = Fiesta.Siesta,
        DressWorker = static worker => worker with { Hat = "Sombrero" },
    };

    /// <summary>
    /// Each function returns a changed copy of the look it is given. What it does not name stays as
    /// it was, so the first leaves the guest's body alone.
    /// </summary>
    public Func<PersonLook, PersonLook>[] Fashions { get; } =
    [
        static guest => guest with { Hair = "Short", Hat = "Sombrero" },
        static guest => guest with { Body = "ShirtTrousers", Hair = "Short", Hat = "Ranch", HatColor = Palette.DarkWood },
    ];

    /// <summary>
    /// The lots meet along x = 21, and the second fills the space east of the first.
    /// </summary>
    public void LayOut(Lot first, Lot second)
    {
        first.At(-3, 0, UpRight).Street(from: -41, to: 0, guestsCome: -36, isWindowFirst: true);
        // Corners follow one another round the wall and the last joins the first. Neighbours share
        // an x or a z, which keeps the walls square; a new corner has to keep to that.
        first.Hall([(0, 0), (8, 0), (8, -3), (17, -3), (17, 0), (21, 0), (21, 5), (19, 5), (19, 19), (11, 19), (11, 16), (0, 16)]);
        // The entrance lies on the wall z = 16, and guests come by way of z = 18, the middle of
        // the path laid between 17 and 19.
        first.At(6, 16, UpLeft).Entrance(via: [(-1, 18)], guestOfHonour: 3.1f);
        first.At(19, 10, DownLeft).Kitchen();
        // The counter stands 5.1 in front of the kitchen wall, 19 - 13.9, and the second lot keeps
        // the same distance with 36 - 30.9.
        first.At(13.9f, 9.3f, DownLeft).Counter();
        first.At(9.6f, 13.2f).Tables(isUpgradedAside: true);
        first.At(8.7f, 6.2f).Tables(deep: 2);
        first.At(12.3f, 4.6f).Tables();
        first.At(2.9f, 8).Tables(deep: 3, seating: Seating.OnStools);
        first.At(14.1f, 19, DownRight).Offices();
        first.At(2, 16, DownRight).CleaningCorner();
        // The way out follows x = 18.2, the middle of the strip from 16.4 to 20 that Desert keeps
        // clear of plants.
        first.At(14.4f, -3, DownRight).DriveThrough(leaveBy: [(18.2f, -5.2f), (18.2f, -45)]);
        first.At(11.4f, 7.8f).Gift();
        first.At(4.8f, 0.9f).Gift();
        first.At(16.4f, 3.6f).BoostGift();
        first.At(-1.6f, 24).BoostGift();

        // The two rectangles meet at z = 30.5 and form one L-shaped garden.
        first.Garden(-3, 16.3f, 10.7f, 30.5f);
        first.Garden(3.6f, 30.5f, 10.7f, 33.6f);
        first.Path(-3, 17, 4.5f, 19);
        first.At(2.4f, 27, DownLeft).Kiosk();
        first.At(2.4f, 21.6f, DownLeft).TakeOutTable();
        first.At(9.7f, 17.4f, 225).Sign();
        first.At(10.7f, 24.2f, DownLeft).DrinkTerrace();
        first.At(10.7f, 30.4f, DownLeft).RestRoomYard();
        first.At(-3, 35.5f, DownLeft).CarPark();

        // The gate is in the middle of the wall the halls share, which runs from z = 0 to 5. It is
        // placed by the first lot.
        first.At(21, 2.5f, DownLeft).LockedGate();
        second.Hall([(21, -8), (36, -8), (36, 8), (31, 8), (31, 11), (21, 11)]);
        second.At(36, 2.5f, DownLeft).Kitchen();
        second.At(30.9f, 2.5f, DownLeft).Counter();
        second.At(23.2f, 5.4f).Tables(isUpgradedAside: true);
        second.At(26.8f, 6).Tables(isUpgradedAside: true);
        second.At(27.2f, -2.4f).Tables();
        second.At(23.6f, -2.8f).Tables(deep: 2);
        second.At(30.2f, -6.2f, DownLeft).Put("GoodsTable");
        second.At(36, -5.4f, DownLeft).DressingRoom();
        second.At(23.4f, 11, DownRight).CleaningCorner();
        second.At(27, -6).Gift();
        second.At(26.4f, 9.8f).BoostGift();

        // The whole landscape belongs to the first lot, including the ground round the second. The
        // courtyard's things are registered with the second, so they go with it.
        first.Decorate("Desert", Desert.Build);
        first.Decorate(FurnishHouse);
        first.Decorate(FurnishYard);
        second.Decorate(FurnishCourtyard);
    }

    static void FurnishHouse(Scenery put)
    {
        put.Model(RanchThings.Jars, 0.9f, 0.8f, 45, blocks: 1);
        // These two plants stand outside, in the corner between the bay and the wall, and so give
        // no blocking size.
        put.Model(Cacti.Agave, 18.4f, -1.3f);
        put.Model(Cacti.Barrels, 19.8f, -1.9f, 60);
        put.Model(Cacti.Potted, 18.4f, 18.4f, blocks: 0.5f);
        // The inner call draws first and hands its shape to the outer one. The rugs are centred on
        // the tables at (2.9, 8) and (8.7, 6.2).
        put.Draw("Rugs", shape => Adobe.Rug(Adobe.Rug(shape, new(1.2f, 2.6f, 4.6f, 13.4f)), new(7, 2.9f, 10.4f, 9.5f)), isFlat: true);
        // The string hangs 0.2 inside the wall x = 19 and ends short of its corners at z = 5 and
        // 19.
        put.Draw("Flags", shape => shape.Bunting(new(18.8f, 2.5f, 5.2f), new(18.8f, 2.5f, 18.8f), Adobe.Festive, sags: 4));
    }

    static void FurnishYard(Scenery put)
    {
        // Raised by 0.006 so that it does not coincide with the garden floor.
        put.Draw("Mosaic", shape => shape.At(new(6, 0.006f, 23), Adobe.Mosaic), isFlat: true);
        // The tall cactus blocks the way for the whole clump; the two plants beside it are within
        // about a metre.
        put.Model(Cacti.Giant, 6.4f, 27.6f, 225, blocks: 0.8f);
        put.Model(Cacti.Barrels, 5.6f, 27.3f, 140);
        put.Model(Cacti.Agave, 7, 26.8f, size: 0.8f);
        put.Model(RanchThings.CoveredWagon, -1, 29.6f, UpRight, blocks: 1.2f);
        put.Model(RanchThings.Donkey, 5, 31.4f, 200, blocks: 1);
        put.Model(RanchThings.Jars, 9.6f, 20, 225, blocks: 0.9f);
        put.Model("MenuStand", -2.2f, 19.7f, 250, blocks: 0.6f);
        put.Strew([Cacti.Marigolds, Cacti.Pebbles, Cacti.DryGrass, Cacti.Marigolds], new(-2.5f, 25, 10, 30), count: 26);
        // The flowers edge the path, whose border is at z = 19.
        put.Row(Cacti.Marigolds, (-1.2f, 19.4f), (4, 19.4f), 7);
        put.Row(Cacti.Marigolds, (7.9f, 18), (7.9f, 21.2f), 5);
    }

    static void FurnishCourtyard(Scenery put)
    {
        put.Model(RanchThings.Fountain, 29.3f, 9.3f, blocks: 2.2f);
        put.Model(Cacti.Potted, 21.8f, -7.3f, blocks: 0.5f);
        // Both strings hang 0.2 inside the courtyard walls z = 11 and x = 36.
        put.Draw("Flags", shape => shape
            .Bunting(new(21.2f, 2.5f, 10.8f), new(30.8f, 2.5f, 10.8f), Adobe.Festive, sags: 3)
            .Bunting(new(35.8f, 2.5f, -7.8f), new(35.8f, 2.5f, 7.8f), Adobe.Festive, sags: 5));
    }
}
