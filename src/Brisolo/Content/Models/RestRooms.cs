/*
 * Draws a row of three stalls with their toilets, and as separate models the doors, the lock sign
 * and the mess. Room lays floor and side walls, then adds Stall and Toilet for each place. Stall
 * measures from the middle of the place, while Toilet, the bin and the mess measure from the seat,
 * which SeatOf puts 0.4 further back. Doors and lock share an origin at the hinge. The sizes in
 * the constants tie these pieces together.
 */
namespace Brisolo.Content;

/// <summary>The rest room: stalls as gay as beach huts, low at the front so that one sees who is in. Their doors are things of their own.</summary>
static class RestRooms
{
    /// <summary>
    /// SeatOf, the floor's edges at 2.4 and the themes' lists of stall colours are all matched to
    /// three, so this can't be raised alone.
    /// </summary>
    internal const int Stalls = 3;
    internal const float Front = 1;             // metres from the middle
    internal const float DoorWidth = 1;

    const float StallWidth = 1.6f;
    const float Low = 0.9f;
    const float High = 1.75f;

    static readonly Vector3 Bin = new(0.5f, 0, 0.15f);      // from the seat

    internal static void Define()
    {
        ThemedModels.Add("RestRoom", Room);
        Models.Add("ToiletMess", Mess);
        // It has the same origin as a door, so put at the same place it covers the heart: both are
        // half a door from the hinge and 0.55 high.
        Models.Add("StallLock", shape => shape.Paint(Palette.Red)
            .Upright(new(-DoorWidth / 2, 0.55f, 0.05f), face => face.Cylinder(default, 0.2f, 0.03f, 0.01f)
                .Paint(Palette.White).Box(new(0, 0.02f, 0), new(0.26f, 0.02f, 0.08f), 0.005f)));
        for (int stall = 0; stall < Stalls; stall++)
            AddDoor(stall);
    }

    internal static string DoorOf(int stall) => $"StallDoor{stall + 1}";

    /// <summary>The floor below whoever sits there.</summary>
    internal static Vector3 SeatOf(int stall) => new(StallWidth * (stall - 1), 0, -0.4f);

    /// <summary>It hangs on its right edge.</summary>
    static void AddDoor(int stall) => ThemedModels.Add(DoorOf(stall), (shape, theme) => shape.At(new(-DoorWidth / 2, 0.14f, 0), leaf => leaf
        .Paint(theme.Stalls[stall]).Row(4, new(0.245f, 0, 0), plank => plank.Box(default, new(0.235f, 0.78f, 0.06f), 0.025f))
        .Paint(Palette.White).Upright(new(0, 0.41f, 0.03f), face => face.Prism(default, 0.015f, 0.005f, Outline.Heart(0.28f)))
        .Paint(Palette.Gold).Ball(new(-0.38f, 0.42f, 0.06f), 0.045f)));

    static void Room(Shape shape, Theme theme)
    {
        // Four walls 1.6 apart stand at x = -2.4, -0.8, 0.8 and 2.4, so neighbouring stalls share
        // one.
        shape.At(new(0, 0.015f, 0), floor => floor.Tiles(("#A5DDE8", "#7CC8DA"), -2.4f, -Front, 2.4f, Front))
            .Paint(Palette.White).Row(Stalls + 1, new(StallWidth, 0, 0), wall => wall.Box(default, new(0.1f, Low, 2 * Front), 0.03f));
        for (int stall = 0; stall < Stalls; stall++)
        {
            Color paint = theme.Stalls[stall];
            // Setting Z to 0 brings the stall back to the middle of its place, since its walls are
            // placed by Front. Toilet returns the shape, so the bin is still placed from the seat.
            shape.At(SeatOf(stall) with { Z = 0 }, place => Stall(place, paint))
                .At(SeatOf(stall), seat => Toilet(seat).Paint(Palette.DarkSteel).Cone(Bin, 0.13f, 0.17f, 0.34f));
        }
    }

    /// <summary>A back wall with a gable and a porthole, and the jambs of the door.</summary>
    static void Stall(Shape shape, Color paint) => shape
        .Paint(paint).Row(3, new(StallWidth * 0.4f, 0, 0), plank => plank.Box(new(0, 0, -Front), new(StallWidth / 5, High, 0.12f), 0.02f))
        .Paint(Palette.White).Row(2, new(StallWidth * 0.4f, 0, 0), plank => plank.Box(new(0, 0, -Front), new(StallWidth / 5, High, 0.12f), 0.02f))
        .Paint(paint).Upright(new(0, High, -Front - 0.06f), gable => gable.Prism(default, 0.12f, 0.01f, (-0.8f, 0), (0.8f, 0), (0, 0.55f)))
        .Paint(Palette.White).Upright(new(0, High + 0.2f, 0.06f - Front), hole => hole
            .Ring(default, 0.13f, 0.03f).Paint(Palette.DarkGlass).Cylinder(default, 0.12f, 0.01f, 0))
        .Paint(Palette.White).Mirrored(side => side
            .Capsule(new(0.8f, High, -Front), new(0, High + 0.57f, -Front), 0.09f)
            .Box(new(0.66f, 0, Front), new(0.3f, Low + 0.08f, 0.12f), 0.04f))
        .Capsule(new(0.68f, 0.62f, -0.42f), new(0.68f, 0.62f, -0.54f), 0.08f);

    /// <summary>
    /// The bowl is one profile of radius and height, turned round the axis: up the outside, over
    /// the rim at 0.46 and down the inside to 0.28. The water is a nearly flat disc of radius 0.15,
    /// where the bowl is about 0.135 wide inside, so its edge hides in the china.
    /// </summary>
    static Shape Toilet(Shape shape) => shape
        .Paint(Palette.White).Lathe(default, 0.03f, (0, 0), (0.16f, 0), (0.14f, 0.2f), (0.27f, 0.4f), (0.27f, 0.46f), (0.18f, 0.46f), (0.12f, 0.3f), (0, 0.28f))
        .Box(new(0, 0.3f, -0.38f), new(0.52f, 0.5f, 0.24f), 0.05f)
        .Paint("#8AD7E8").Lathe(new(0, 0.34f, 0), 0, (0.15f, 0), (0, 0.001f))
        .Paint(Palette.Steel).Box(new(0.1f, 0.8f, -0.38f), new(0.12f, 0.03f, 0.08f), 0);

    /// <summary>
    /// Everything here is measured from the seat, so it has to be put at SeatOf. The paper trail
    /// starts at x = 0.66, y = 0.56 and z = -0.05, right under the roll in Stall, whose z of -0.42
    /// to -0.54 is -0.02 to -0.14 from the seat.
    /// </summary>
    static void Mess(Shape shape) => shape
        .Paint("#A9B45A").Prism(new(0.15f, 0.02f, 0.5f), 0.015f, 0.005f, Outline.Soft(0.12f, Outline.Star(5, 0.55f, 0.34f)))
        .Cylinder(new(0, 0.42f, 0), 0.19f, 0.02f, 0)
        .Paint(Palette.White).Tube(0.035f, 0.1f, new(0.66f, 0.56f, -0.05f), new(0.62f, 0.06f, 0.5f), new(0.2f, 0.06f, 0.62f), new(0.35f, 0.06f, 0.95f))
        .Paint(Palette.Cream).At(Bin, bin => bin.Ball(new(0, 0.38f, 0), 0.13f).Ball(new(0.05f, 0.52f, 0.03f), 0.09f))
        .Ball(new(-0.1f, 0.08f, 0.7f), 0.08f);
}
