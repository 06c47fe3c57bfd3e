/*
 * Turns the list of toy restaurants into named models and pictures, and sets their surroundings
 * into the scene. Define registers up to five models for each stage, then those that the whole map
 * shares. Names carry the stage id plus one, and StoreOf and AddSurroundings form the same names
 * to fetch the models, so both sides must change together.
 */
namespace Brisolo.Content;

/// <summary>The ten restaurants of the map, by stage id, and the models and pictures made of them.</summary>
static class Miniatures
{
    const float Coarse = 0.7f;
    const float Paleness = 0.62f;
    const int PictureSize = 192;
    const float PictureYaw = 200;

    static readonly Color Plaster = "#DCD8EA";

    /// <summary>
    /// The index is the stage id, so the order must match that of the places in MapPlan.
    /// </summary>
    internal static Miniature[] All { get; } =
    [
        GardenDiner.Toy, HarbourShack.Toy, BoulevardCafe.Toy, ParkPizzeria.Toy, SnowLodge.Toy,
        NoodleBar.Toy, TacoStop.Toy, SushiHouse.Toy, SweetShop.Toy, RooftopGrill.Toy,
    ];

    internal static void Define()
    {
        for (int stageId = 0; stageId < All.Length; stageId++)
            Define(stageId, All[stageId]);
        MapSea.Define();
        MapVehicles.Define();
        WorldMapCustomer.Define();
        // The door reaches from x 0 to 0.9: its edge lies on the origin, so turning the model
        // swings it there.
        Models.Add("MapDoor", static shape => shape.Paint(Palette.White).Box(new(0.45f, 0, 0), new(0.9f, 1.4f, 0.07f))
            .Paint(Palette.Glass).Box(new(0.45f, 0.55f, 0), new(0.6f, 0.7f, 0.1f)));
    }

    internal static Mesh? StoreOf(int stageId, bool isOpen) => Models.Get(PictureOf(stageId, isOpen));

    /// <summary>The name of a store's picture, and of its model.</summary>
    internal static string PictureOf(int stageId, bool isOpen = true) => $"MapStore{stageId + 1}{(isOpen ? "" : "Closed")}";

    /// <summary>Gives the lights, for the store to switch.</summary>
    internal static SceneObject AddSurroundings(SceneObject place, int stageId)
    {
        Models.AddTo(place, $"MapPlace{stageId + 1}");
        // The pattern fails on null too, so a restaurant without a turning part skips this.
        if (All[stageId].Turning is var (middle, degrees, _))
        {
            SceneObject turning = Models.AddTo(place, $"MapTurning{stageId + 1}");
            turning.LocalPosition = middle;
            turning.Add<Spinner>().DegreesPerSecond = degrees;
        }

        // Made even where there are no lights, so that the caller gets an object to switch in
        // either case.
        var lights = new SceneObject("Lights", place);
        if (All[stageId].Lights != null)
            lights.Add<ModelView>(view => (view.Mesh, view.Glow, view.CastsShadow) = (Models.Get($"MapLights{stageId + 1}"), 1, false));
        return lights;
    }

    static void Define(int stageId, Miniature toy)
    {
        Models.Add(PictureOf(stageId), toy.Store, Coarse);
        // Reuses the open store's mesh with its colours mixed towards Plaster, so the form stays
        // the same when a store opens.
        Models.Add(PictureOf(stageId, isOpen: false), shape => shape.Add(StoreOf(stageId, isOpen: true)!, static color => Color.Mix(color, Plaster, Paleness)));
        Models.Add($"MapPlace{stageId + 1}", shape => toy.Surroundings(shape.Paint(toy.Path).Patch(new(-0.3f, 0.02f, 3.2f), 2, 4.8f, 0.4f)), Coarse);
        if (toy.Lights != null)
            Models.Add($"MapLights{stageId + 1}", toy.Lights, Coarse);
        if (toy.Turning is var (_, _, draw))
            Models.Add($"MapTurning{stageId + 1}", draw, Coarse, tipsOver: true);
        foreach (string name in (string[])[PictureOf(stageId), PictureOf(stageId, isOpen: false)])
            Pictures.Add(name, () => Picture.OfModel(Models.Folder + name, PictureSize, PictureYaw).Cropped());
    }
}
