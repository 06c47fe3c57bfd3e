/*
 * Builds the scenery far below the rooftop grill as a fixed grid of blocks, so the same city
 * appears on each run. Build lays the streets, calls BuildBlock once per block number, then adds
 * the mast, the cars and the airship. BuildBlock turns a number into position, size and height, or
 * leaves the block empty, and hands DrawTower a callback that draws the roof before the two walls.
 * There is no random source: number drives size, colour, lit windows and roof furniture, so
 * changing the grid reshuffles the look of the towers.
 */
namespace Brisolo.Content;

/// <summary>The city below the rooftop grill: towers that sink into the haze, lit streets between them, a mast and an airship.</summary>
static class Skyline
{
    internal const float Ground = -20;      // metres below the roof

    internal static readonly Color Haze = "#3A2A62";

    const float Block = 12;
    const float Storey = 1.5f;
    const int Blocks = 14;                  // along x and along z
    /// <summary>
    /// Tower centres run from -60 to 96 in steps of 12. The streets and cars derive their positions
    /// from the same three constants, so they move along when one of them changes.
    /// </summary>
    const float First = -60;

    static readonly Color[] Facades = ["#272C58", "#33295A", "#22365C", "#3A2C50"];
    /// <summary>
    /// The first colour is listed twice so that it comes up for two of five indices.
    /// </summary>
    static readonly Color[] Windows = ["#F5C873", "#F5C873", "#E89F55", "#8FD0EC", "#FFE2A6"];
    static readonly (float X, float Z) Mast = (24, 28);

    static readonly Prop FarCar = new(shape => shape
        .Glow("#FFF0C0").Box(default, new(0.5f, 0.2f, 0.5f), 0).Glow(Palette.Red).Box(new(0, 0, -0.6f), new(0.5f, 0.2f, 0.4f), 0));

    internal static void Build(Scenery put)
    {
        put.Draw("Streets", DrawStreets, isFlat: true);
        for (int i = 0; i < Blocks * Blocks; i++)
            BuildBlock(put, i);
        put.At(new Place(Mast.X, Mast.Z)).Draw("Mast", DrawMast, isFlat: true);
        for (int i = 0; i < 3 * Blocks; i++)
        {
            // The half block puts cars at -54, -42 and so on, midway between tower centres. With
            // 42 cars on 14 lanes, cars i, i + 14 and i + 28 share a lane, and the start formula
            // spreads them: lane 0 gets 0, 38 and 76.
            float z = First + (Block * ((i % Blocks) + 0.5f));
            put.Wander(FarCar, [new(First, Ground, z), new(First + (Blocks * Block), Ground, z)], speed: 3, start: 37 * i % 160);
        }

        // The first point is repeated at the end to close the rectangle.
        put.Wander(RoofThings.Airship, [new(-9, -2, 5), new(-9, -2, 12), new(-26, -2, 12), new(-26, -2, 5), new(-9, -2, 5)],
            speed: 0.7f, start: 14, size: 0.8f);
    }

    /// <summary>Only the two sides that the camera sees. The number decides colours and lit windows.</summary>
    internal static void DrawTower(Shape shape, WalkArea plan, float top, int number)
    {
        (Vector3 middle, Vector3 size) = plan.BoxTo(0);
        // The remainder picks the colour, so number must not be negative.
        Color facade = Facades[number % Facades.Length];
        // The roof fades by depth: a top at -14 is 0.7 haze, and one above our roof would give a
        // negative share, which the clamp turns into 0.
        shape.Glow(Color.Mix(Color.Mix(facade, "#6A72B0", 0.3f), Haze, Math.Clamp(top / Ground, 0, 1))).Area(plan.FromX, plan.FromZ, plan.ToX, plan.ToZ, top)
            .At(middle with { Z = plan.FromZ }, 180, front => DrawFront(front, size.X, top, facade, number))
            .At(middle with { X = plan.FromX }, 270, front => DrawFront(front, size.Z, top, facade.Shade(0.72f), number + 3));
    }

    /// <summary>Towers near the restaurant stay well below it; only those far behind it may rise higher.</summary>
    static void BuildBlock(Scenery put, int number)
    {
        (float x, float z) = (First + (Block * (number % Blocks)), First + (Block * (number / Blocks)));
        // The fraction scatters heights without a random source: number 2 gives 2.472, so luck is
        // 0.472 and the top lies near -10.
        float luck = number * number * 0.618f % 1;
        (float width, float depth) = (3.2f + (0.45f * (number % 3)), 3.2f + (0.3f * (number % 4)));
        // Width and depth are half sizes of at most 4.1, so a tower fills up to 8.2 of its 12
        // metres and leaves room for the street.
        var plan = new WalkArea(x - width, z - depth, x + width, z + depth);
        // Leaves the block empty where it would touch one of Roofs.Towers or crowd the mast. Block
        // 105, centred on (24, 24), drops out because its grown plan reaches z = 29.5, past the
        // mast at 28.
        if (Array.Exists(Roofs.Towers, plan.Grown(0.6f).Overlaps) || plan.Grown(2).Contains(Mast.X, Mast.Z))
            return;
        // On this grid the second case matches just the three blocks at z = 0 with x = 72, 84 and
        // 96.
        bool isBehind = z > 30 || (x > 62 && z is > -2 and < 12);
        float top = isBehind ? float.Lerp(-9, 4, luck) : float.Lerp(-14, -5.5f, luck);
        // The callbacks capture this call's own variables, so each tower keeps its number whenever
        // they run.
        put.Draw("Tower", shape => DrawTower(shape.At(new(x, top, z), roof => DrawRoof(roof, width, depth, number)), plan, top, number), isFlat: true);
    }

    static void DrawFront(Shape shape, float width, float top, Color facade, int number)
    {
        // Windows stand 1.1 apart but are counted at 1.15, which keeps the row inside the wall:
        // 6.4 metres give 5 columns.
        int columns = (int)(width / 1.15f);
        shape.Glow(Haze, facade, Ground, -4).Pane(new(0, (top + Ground) / 2, 0), width, top - Ground);
        // A top at -14 leaves (6 - 1) / 1.5, cut to 3 storeys. With no columns the loop doesn't
        // run, so the division below never meets zero.
        for (int i = 0; i < columns * (int)((top - Ground - 1) / Storey); i++)
        {
            (int storey, int column) = Math.DivRem(i, columns);
            float luck = (((i * i * 7) + (i * 3) + (number * 11)) % 23) / 23f;
            // Two storeys in a row share a lit colour. For number 2 and i = 1, 32 % 23 gives 9,
            // luck is 0.39 and the window is lit; from 12 / 23 upwards it stays dark.
            Color pane = luck < 0.5f ? Windows[(number + (storey / 2)) % Windows.Length].Shade(1 - (0.5f * luck)) : facade.Shade(1.35f);
            shape.Glow(Haze, pane, Ground - 2, -3)
                .Pane(new((column + 0.5f - (columns / 2f)) * 1.1f, top - 1.2f - (storey * Storey), 0.03f), number % 2 == 0 ? 0.62f : 0.9f, 0.8f);
        }
    }

    static void DrawRoof(Shape shape, float width, float depth, int number)
    {
        // Neon rims go to every fourth number: 1, 9, 17 are magenta and 5, 13, 21 cyan.
        Color neon = number % 8 == 1 ? RoofThings.Magenta : RoofThings.Cyan;
        (number % 4 == 1 ? shape.Glow(neon.Shade(0.8f)) : shape.Paint("#9C9CC8"))
            .Row(2, new(0, 0, 2 * depth), rim => rim.Box(default, new(2 * width, 0.2f, 0.2f), 0))
            .Row(2, new(2 * width, 0, 0), rim => rim.Box(default, new(0.2f, 0.2f, 2 * depth), 0));
        // Multiples of five get a flat marked pad and return early, as the boxes and the tank
        // below would stand on it.
        if (number % 5 == 0)
        {
            shape.Glow("#C9B05A").Scale(new(1, 0.3f, 1), pad => pad.Ring(default, 2.2f, 0.1f))
                .Mirrored(side => side.Sheet(new(0.6f, 0.03f, 0), 0.28f, 2)).Sheet(new(0, 0.03f, 0), 1.2f, 0.28f);
            return;
        }

        // Quarter turns by number keep neighbouring roofs from looking alike.
        shape.At(default, 90 * number, roof => roof
            .Paint("#8F8FBC").Box(new(1, 0, 1), new(2.2f, 1.2f, 1.8f), 0).Row(2, new(0, 0, 1.1f), vent => vent.Box(new(-1.7f, 0, 0.8f), new(1, 0.5f, 0.8f), 0))
            .Cylinder(new(1.4f, 1.2f, 1.2f), 0.05f, 1.6f, 0).Glow(Palette.Red).Bead(new(1.4f, 2.85f, 1.2f), new(0.3f))
            .Paint("#B08A8A").Lathe(new(0.6f, 0, -1.7f), 0, (0.7f, 0), (0.7f, 1.2f), (0, 1.7f)));
    }

    static void DrawStreets(Shape shape)
    {
        const float Length = Blocks * Block;
        const float Middle = First + (Length / 2);
        // The ground lies 0.1 below the streets so that the surfaces don't share a plane, and
        // reaches 84 metres past the grid on each side.
        shape.Glow(Haze).Sheet(new(Middle, Ground - 0.1f, Middle), 2 * Length, 2 * Length)
            .Glow("#74486A").Row(Blocks, new(Block, 0, 0), street => street.Sheet(new(Middle, Ground, Middle), 1.6f, Length))
            .Row(Blocks, new(0, 0, Block), street => street.Sheet(new(Middle, Ground, Middle), Length, 1.6f));
    }

    /// <summary>The city's radio mast, with a ring of windows at about the height of our roof.</summary>
    static void DrawMast(Shape shape) => shape
        .Glow(Haze, "#B49CF0", Ground, 3).Cone(new(0, Ground, 0), 1.9f, 0.6f, 1 - Ground, 0)
        .Glow("#4A3F8C").Lathe(default, 0.05f, (0.6f, -0.6f), (2.5f, 0.6f), (2.5f, 1.7f), (1.2f, 2.5f), (0, 2.6f))
        .Glow(NightThings.Candle).Around(18, window => window.Pane(new(0, 1.15f, 2.53f), 0.6f, 0.65f))
        .Glow(RoofThings.Magenta).Ring(new(0, 1.75f, 0), 2.5f, 0.09f).Ring(new(0, 0.55f, 0), 2.5f, 0.09f)
        .Glow(RoofThings.Cyan, Palette.White, 2, 7).Cone(new(0, 2.5f, 0), 0.4f, 0.05f, 4.5f, 0).Glow(Palette.Red).Ball(new(0, 7.1f, 0), 0.22f);
}
