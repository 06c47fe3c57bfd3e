/*
 * Describes one restaurant: its theme, how its guests dress, and where things stand in its two
 * halls. The theme gathers what the neighbouring classes make, from walls and booths to music and
 * dishes. LayOut places things through At, which sets the spot and direction for the call after
 * it, and then hands the scenery methods to Decorate. Both lots share one set of coordinates, so a
 * hall that moves has to be checked against the other one and against the cleared areas in
 * Fairground.
 */
using static Brisolo.Content.Looking;

namespace Brisolo.Content;

/// <summary>The ninth restaurant: a shop like an iced cake under the big wheel, with a circus ring for its second hall.</summary>
sealed class FairSweets : IRestaurant
{
    /// <summary>
    /// Built at the first read and then kept, so the dishes and floors in it are made once.
    /// </summary>
    public Theme Theme => field ??= new()
    {
        Main = Candies.Pink,
        Wall = "#FFE3EC",
        Accent = Candies.Violet,
        Stalls = [Candies.Pink, Palette.Mint, Candies.Violet],
        Light = Daylight.Noon with { Sun = new(1, 0.94f, 0.86f), Strength = 1, Ground = new(0.74f, 0.58f, 0.62f), Backdrop = Fairground.Lawn },
        KitchenTiles = FloorStyles.Patterned("#A5E3CB", 0.95f, Outline.Heart(0.5f), "#FFF6F0", "#FFD3E0"),
        HallFloor = FloorStyles.Inlaid(FloorStyles.Slabs("#EFD5B2", 2), Outline.Circle(0.17f, 12), apart: 2, Candies.Colors),
        SecondHallFloor = FloorStyles.Inlaid(FloorStyles.Slabs("#B7A3E6", 2), Outline.Star(5, 0.26f, 0.12f), apart: 2, Palette.Cream),
        Lawn = "#9BDDB0",
        Path = FloorStyles.Tiles("#FFF0DA", "#FFB9D0"),
        Pavement = FloorStyles.Slabs("#F3DDC6", 1.6f),
        Road = "#A79CC8",
        Roadway = FloorStyles.Cobbles("#A79CC8", 1.3f, 0.8f),
        Kerbside = [SugarThings.Cupcake, SugarThings.Gumdrops, "Bench", SugarThings.Gumdrops],
        Style = new CircusStyle(),
        HighWall = CakeWalls.High,
        LowWall = CakeWalls.Low,
        WallThings = [CakeWalls.Doughnut, CakeWalls.SweetJars, CakeWalls.Heart, CakeWalls.SweetJars],
        Larder = (SugarThings.GumballMachine, SugarThings.Cake),
        Weeds = [SugarThings.Confetti, SugarThings.Gumdrops],
        Wilderness = [SugarThings.PinkFloss, SugarThings.Gumdrops, SugarThings.Lollipop, SugarThings.BlueFloss],
        Pot = SugarThings.Cupcake,
        Lamp = SugarThings.CaneLamp,
        Traffic = [Booths.RoadTrain, "Car5", "Van"],
        Sign = Candies.Sign,
        Emblem = Candies.Emblem,
        Dishes = Candies.Dishes,
        Music = BarrelOrgan.Score,
        SecondMusic = BarrelOrgan.MusicBox,
        DressWorker = static worker => worker with { Hat = "Boater" },
    };

    /// <summary>
    /// The hat's colour is picked inside the lambda, so each call rolls anew instead of one colour
    /// being fixed for the whole array.
    /// </summary>
    public Func<PersonLook, PersonLook>[] Fashions { get; } =
    [
        static guest => guest with { Hair = "Short", Hat = "Party", HatColor = Dice.Pick(Candies.Colors) },
        static guest => guest with { Hair = "Plaits", Hat = "Bow", Face = null, HatColor = Dice.Pick(Candies.Colors) },
    ];

    public void LayOut(Lot first, Lot second)
    {
        first.At(33, 0, DownLeft).Street(from: -6.5f, to: 30, guestsCome: -5);
        // The corners follow the wall in order, and the last joins the first. The steps between x
        // = 17 and 20 leave two corners outside the hall; the sign at (18.6, 13.6) stands in one
        // of them.
        first.Hall([(-2, 3), (4, 3), (4, 0), (17, 0), (17, 3), (20, 3), (20, 12), (17, 12), (17, 20), (-2, 20)]);
        first.At(20, 7, UpRight).Entrance(guestOfHonour: 2.8f);
        first.At(11, 20, DownRight).Kitchen();
        first.At(10, 14.9f, DownRight).Counter();
        first.At(6.3f, 9.9f).Tables(across: 2);
        first.At(16.2f, 9.7f).Tables(across: 2);
        first.At(4.2f, 13.5f).Tables();
        first.At(0.6f, 10.6f).Tables();
        first.At(16, 4.8f).Tables();
        first.At(1.6f, 20, DownRight).Offices();
        first.At(15.2f, 0, UpLeft).CleaningCorner();
        // Cars come at x = 18 and leave at x = 2, the middles of the lanes that Fairground keeps
        // clear, 16.3 to 19.7 and 0.3 to 3.7.
        first.At(11.6f, 0, DownRight).DriveThrough(comeBy: [(18, -45), (18, -2.2f)], leaveBy: [(2, -2.2f), (2, -45)]);
        first.At(9, 12.4f).Gift();
        first.At(5.6f, 4.6f).Gift();
        first.At(15.8f, 12.9f).BoostGift();
        first.At(26.2f, 3.8f).BoostGift();
        first.At(10, 14.9f, DownRight).ShowCase();

        first.Garden(20.3f, -6.5f, 33, 12);
        first.Path(27, 5.5f, 33, 8.5f);
        first.At(23.4f, 2.6f, DownRight).Kiosk();
        first.At(29, 2.6f, DownRight).TakeOutTable();
        first.At(18.6f, 13.6f, 225).Sign();
        first.At(23.5f, 12, DownRight).DrinkTerrace();
        first.At(29.8f, 12, DownRight).RestRoomYard();
        first.At(33, 24.4f, UpRight).CarPark();

        first.At(-2, 6.45f, UpRight).LockedGate();
        // Shares the wall at x = -2 with the first hall, from z = 3 to 10. The locked gate at z =
        // 6.45 has to lie within that stretch.
        second.Hall([(-2, 3), (-2, 10), (-5, 10), (-5, 19), (-21, 19), (-21, 2), (-18, 2), (-18, -1), (-5, -1), (-5, 3)]);
        second.At(-11.6f, 19, DownRight).Kitchen();
        second.At(-11.6f, 13.9f, DownRight).Counter();
        second.At(-15.2f, 8.2f).Tables(deep: 2);
        second.At(-7.2f, 8.8f).Tables();
        second.At(-9.8f, 3).Tables(across: 2);
        second.At(-18, 13.2f, DownRight).Put("GoodsTable");
        second.At(-19.1f, 19, DownRight).DressingRoom();
        second.At(-21, 4.4f, UpRight).CleaningCorner();
        second.At(-15.2f, 2).Gift();
        second.At(-19, 9).BoostGift();

        first.Decorate("Fairground", Fairground.Build);
        first.Decorate(FurnishShop);
        first.Decorate(FurnishLawn);
        second.Decorate(FurnishRing);
    }

    static void FurnishShop(Scenery put)
    {
        put.Model(SugarThings.Cupcake, 4.7f, 0.7f, blocks: 0.6f);
        put.Model(SugarThings.GumballMachine, -1.2f, 14, 225, blocks: 0.8f);
    }

    static void FurnishLawn(Scenery put)
    {
        put.Model(Booths.BalloonCart, 26.6f, 11.2f, 200, blocks: 1);
        put.Model("MenuStand", 32.2f, 9.2f, 230, blocks: 0.6f);
        put.Model(Booths.HighStriker, 31.8f, 1, 235, blocks: 1);
        put.Model(Booths.Seal, 26.5f, -2.6f, 225, size: 1.2f, blocks: 1.1f);
        put.Model(Booths.BalloonCart, 31.4f, -2.4f, 240, blocks: 1);
        put.Row(SugarThings.Lollipop, (21, -3.4f), (21, 1.4f), 3, 225, size: 0.8f, blocks: 0.3f);
        // The two rows of gumdrops line the path, which runs from z = 5.5 to 8.5, at 0.4 and 0.5
        // from its edges.
        put.Row(SugarThings.Gumdrops, (23, 8.9f), (31, 8.9f), 7);
        put.Row(SugarThings.Gumdrops, (23, 5), (31, 5), 7, 90);
        // The centre is the seal's own place, so the two have to move together.
        put.Draw("Stage", shape => shape.Striped(new(26.5f, 0.002f, -2.6f), 1.6f, 0, Palette.Yellow, wedges: 16), isFlat: true);
    }

    static void FurnishRing(Scenery put)
    {
        // The ring reaches 6.3 from its middle, so from x = -17.9 to -5.3, and just fits between
        // the walls at -18 and -5. DrawRing stacks the stripes at 0.002, the sand up to 0.0028 and
        // the star up to 0.0036, so that each shows above the one below.
        put.Draw("Ring", shape => shape.At(new(-11.6f, 0, 5.8f), DrawRing), isFlat: true);
        put.Model(Booths.Seal, -5.9f, 12.2f, 225, blocks: 1.1f);
        put.Model(SugarThings.Cupcake, -17.3f, -0.3f, blocks: 0.6f);
        put.Model(SugarThings.Cupcake, -5.7f, -0.3f, blocks: 0.6f);
    }

    /// <summary>It stays below the carpet of the line.</summary>
    static void DrawRing(Shape shape) => shape
        .Striped(new(0, 0.002f, 0), 6.3f, 0, Palette.Red, wedges: 40)
        .Paint("#F8E3B4").Prism(new(0, 0.002f, 0), 0.0008f, 0, Outline.Circle(5.8f, 40))
        .Paint("#FFCB70").Prism(new(0, 0.003f, 0), 0.0006f, 0, Outline.Star(8, 5.2f, 2.4f));
}
