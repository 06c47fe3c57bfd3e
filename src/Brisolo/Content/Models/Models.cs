namespace Brisolo.Content;

/// <summary>
/// Everything solid one sees, by name. A model stands on the floor with its middle above its place, and its front
/// looks forward, along z. Colours and sizes are made for the view from above: what nobody sees is left out.
/// </summary>
public static class Models
{
    internal const string Folder = "Model/";

    public static void Define()
    {
        Burgers.Define();
        Drinks.Define();
        Packages.Define();
        Valuables.Define();
        BoostProps.Define();
        GiftThings.Define();

        Grills.Looks.Define();
        Fountains.Looks.Define();
        Rollers.Looks.Define();
        Counters.Define();
        Tables.Looks.Define();
        Chairs.Looks.Define();
        Stools.Define();
        Seating.Define();
        KitchenThings.Define();
        PackingTables.Define();
        DriveWindows.Define();
        Stations.Define();
        SelfService.Define();
        DrinkBars.Define();
        RestRooms.Define();
        CarParks.Define();
        Offices.Define();
        OfficeRooms.Define();
        DressingRooms.Define();
        WallThings.Define();
        FloorThings.Define();
        Robots.Define();

        Doors.Define();
        Cars.Define();
        Houses.Define();
        SmallStories.Define();
        SignBoards.Define();
        BuildingSite.Define();
        WrappedThings.Define();
        Trees.Define();
        Flowers.Define();
        GardenThings.Define();
        StreetThings.Define();
        SeasonThings.Define();
    }

    public static Mesh? Get(string name) => Assets.Get<Mesh>($"{Folder}{name}");

    /// <summary>Stands a model below something, as an object of its own.</summary>
    public static SceneObject AddTo(SceneObject parent, string name, bool isShown = true, Theme? theme = null)
    {
        var thing = new SceneObject(name, parent, isShown);
        thing.Add<ModelView>(view => view.Mesh = ThemedModels.Get(name, theme));
        return thing;
    }

    /// <summary>
    /// Makes a model known. Food and what is shown large as an icon wants more detail, what stands far away less.
    /// Only what may tip over needs an underside.
    /// </summary>
    internal static void Add(string name, Action<Shape> draw, float detail = 1, bool tipsOver = false) =>
        Assets.Define(Folder + name, () => Draw(draw, detail, tipsOver));

    internal static Mesh Draw(Action<Shape> draw, float detail = 1, bool tipsOver = false) => new(() =>
    {
        var shape = new Shape { Detail = detail, IsSeenFromAbove = !tipsOver };
        draw(shape);
        return shape.Build();
    });
}
