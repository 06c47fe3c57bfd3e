namespace Brisolo.Content;

/// <summary>
/// The three plots with what is built on them. Each is 6.6 deep and has its origin in the middle of its front, before which
/// its pad needs 2.4 of floor: the pavement, or a garden.
/// </summary>
public static class PlotModules
{
    const float Depth = 6.6f;               // metres
    const float Width = 6.2f;
    const float CarParkWidth = 10;

    /// <summary>6.2 wide.</summary>
    public static void DrinkTerrace(this Lot lot)
    {
        Plot(lot, "Plot1", Width, put => Pave(put, put.Theme.SecondHallFloor));
        lot.Decorate("Plot1Open", HangFlags);
        lot.Decorate("Plot1Open", SetTables);
        lot.At(0, -5.5f).Put("DrinkBar");
    }

    /// <summary>6.2 wide.</summary>
    public static void RestRoomYard(this Lot lot)
    {
        Plot(lot, "Plot2", Width, put => Pave(put, put.Theme.Path));
        lot.At(0, -5.4f).Put("RestRoom");
    }

    /// <summary>
    /// 10 wide. Its front must lie on the edge of the pavement. Guests don't take it as a short cut: cars drive there.
    /// </summary>
    public static void CarPark(this Lot lot)
    {
        Plot(lot, "Plot3", CarParkWidth, put => put.Draw("Asphalt", shape => DrawCarPark(shape, put.Theme), isFlat: true));
        lot.Plan.ForCook.Add(lot.OnStage(new WalkArea(-CarParkWidth / 2, -Depth, CarParkWidth / 2, 0)));
        lot.Decorate("Plot3Open", static put => put.Light(new(-CarParkWidth / 2, 0, CarParkWidth / 2, -Street.Kerb), share: 0.7f));
        Street street = lot.Plan.Street;
        lot.Plan.Add(lot.At(0, -Depth / 2).Station("CarPark") with { Approach = [street.ParkersCome], Departure = [street.ParkersLeave] }, lot.Zone);
    }

    static void Plot(Lot lot, string name, float width, Action<Scenery> buildOpen)
    {
        var land = new WalkArea(-width / 2, -Depth, width / 2, 0);
        lot.Plan.Add(lot.At(0, -Depth / 2).Station(name) with { Builder = new PlotBuilder(isPaidInFront: true), Size = (width, Depth) }, lot.Zone);
        lot.Walk(land.FromX, land.FromZ, land.ToX, land.ToZ);
        lot.Decorate(name + "Closed", put => BuildClosed(put, land));
        lot.Decorate(name + "Open", buildOpen);
        lot.Decorate(name + "Open", put => put.Light(land.Grown(-1), share: 0.7f));
    }

    static void BuildClosed(Scenery put, WalkArea land)
    {
        put.Close(land.FromX, land.FromZ, land.ToX, land.ToZ);
        put.Floor(put.Theme.Yard, land);
        (float X, float Z)[] posts = land.Grown(-0.15f).Corners;
        foreach (((float X, float Z) from, (float X, float Z) to) in posts.Append(posts[0]).Pairs())
            put.Fence(from, to);
        put.Model("ForSale", 0, -0.7f);
        put.Strew(put.Theme.Wilderness, land.Grown(-1.4f), count: (int)(land.ToX - land.FromX) - 1);
    }

    static void Pave(Scenery put, FloorStyle floor)
    {
        put.Floor(floor, new(-Width / 2, -Depth, Width / 2, 0));
        put.Row(put.Theme.Pot, (0.45f - (Width / 2), -0.5f), ((Width / 2) - 0.45f, -0.5f), 2, blocks: 0.5f);
    }

    /// <summary>On both sides of the guests' line.</summary>
    static void SetTables(Scenery put)
    {
        put.Model("RoundRug", 0, -1.6f);
        put.Model("StandingTable", 1.9f, -2.5f, blocks: 0.5f);
        put.Model("StandingTable", -2.05f, -1.5f, 140, blocks: 0.5f);
    }

    /// <summary>Behind the bar, where they hide nobody.</summary>
    static void HangFlags(Scenery put)
    {
        var top = new Vector3((Width / 2) - 0.2f, 2.8f, 0.15f - Depth);
        put.Draw("Flags", shape => shape
            .Mirrored(side => side.Paint(put.Theme.Trim).Cylinder(top with { Y = 0 }, 0.06f, top.Y, 0).Glow(NightThings.Candle).Ball(top, 0.15f))
            .Bunting(top with { X = -top.X }, top, [put.Theme.Main, Palette.White, put.Theme.Accent, Palette.Yellow], sags: 2));
    }

    /// <summary>With a drive over the pavement at either end.</summary>
    static void DrawCarPark(Shape shape, Theme theme) => shape
        .Paint(theme.Road.Shade(1.15f)).Area(-CarParkWidth / 2, -Depth, CarParkWidth / 2, 0, -0.005f)
        .At(new(CarParks.Entry, 0, 0), Drive).At(new(CarParks.Exit, 0, 0), Drive);

    static void Drive(Shape shape) => shape.Area(-CarParks.DriveWidth / 2, 0, CarParks.DriveWidth / 2, -Street.Kerb + 0.12f, 0.006f);
}
