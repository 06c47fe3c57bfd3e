namespace Brisolo.Content;

/// <summary>What the offices and the dressing room share: a floor of their own, a desk, and before it the mat on which the cook is served.</summary>
abstract class OfficeBuilder(float width, string floor, string mat, string desk = "Desk") : StationBuilder
{
    protected const float DeskZ = -0.2f;
    protected const float ChairZ = -0.92f;
    protected const float WallZ = -1.5f;
    protected const float BesideMatZ = 0.92f;

    const float Depth = 3.2f;               // metres
    const float PadZ = 0.6f;                // whoever pays there stands before the desk afterwards
    const float MatZ = 0.98f;
    const float UpOnScreen = 45;            // degrees

    static readonly Vector3 Reach = new(1.8f, 1, 1.1f);

    protected static Vector3 MatPlace => new(0, 0, MatZ);

    public sealed override StationPlaces PlacesOf(StationPlan plan) => new(width, Depth) { Pad = new(0, PadZ, 0, 2, 2) };

    /// <summary>The hidden room, as a child of its pad.</summary>
    protected SceneObject Furnish(SceneObject pad, Site site, params (string Model, float X, float Z, float Facing)[] furniture)
    {
        SceneObject office = RoomBuilder.Build(pad, site.Name, [(desk, 0, DeskZ, 0), .. furniture]);
        office.LocalPosition = new Vector3(0, 0, -PadZ);
        office.Add<BoxVolume>(spot => (spot.Center, spot.Size) = (MatPlace with { Y = Reach.Y / 2 }, Reach));
        Put(office, floor, default);
        Put(office, mat, MatPlace).Rotation = Turns.FromAngles(0, UpOnScreen + site.Layout.Turn, 0);
        return office;
    }

    /// <summary>A model that stands in nobody's way.</summary>
    protected static SceneObject Put(SceneObject office, string model, Vector3 place)
    {
        SceneObject thing = Models.AddTo(AppearLook.Of(office)!.Object, model);
        thing.LocalPosition = place;
        return thing;
    }
}
