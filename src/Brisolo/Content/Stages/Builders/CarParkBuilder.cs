using static Brisolo.Content.CarParks;

namespace Brisolo.Content;

/// <summary>
/// The car park; its asphalt is scenery of the plot on which it stands. Cars come in at one end of an aisle, back out of
/// their spaces, and leave at the other end. The cook stands at the corner of a space, clear of all their ways.
/// </summary>
sealed class CarParkBuilder : StationBuilder
{
    const float Gate = 4.9f;                // metres before the park's middle

    /// <summary>Over a car's bonnet, signs are clear of the cook who stands behind the car beside it.</summary>
    static readonly Vector3 Bonnet = new(0, 0, -1);

    static readonly Vector3 Body = new(1.4f, 1, 2.6f);
    static readonly Vector3 Stand = new(-SpaceWidth / 2, 0, 1.7f);      // from the middle of a space

    public override StationPlaces PlacesOf(StationPlan plan) => new(10, 6.8f)
    {
        Pile = new(0.6f, 4.2f),
        QueueFront = new(Entry, 0, Gate),
        WayOutStart = new(Exit, 0, Aisle),
        IsLand = true,
    };

    public override void Build(Site site) => site.Stage.parkingArea = site.AddPad<ParkingArea>(pad =>
    {
        var thing = new SceneObject(site.Name, pad.Object, active: false);
        SceneObject look = AppearLook.AddTo(thing);
        Models.AddTo(look, "ParkingArrows");
        Parking park = pad.parking = thing.Add<Parking>(cars => cars.moneyArea = site.AddPile(thing));

        // The first car of the line waits on the road: on the pavement it would stand in the way of the guests.
        park.Line.Path = site.Plan.Queue[..^1];
        for (int space = 0; space < Spaces; space++)
        {
            var place = new Vector3(Entry + (space * SpaceWidth), 0, -Aisle);
            AddSpace(park, look, place);
            park.parkingPath = [.. park.parkingPath, [park.Line.Path[^1], .. Way(site.Plan, new(Entry, Aisle), new(place.X, Aisle), new(place.X, place.Z))]];
            park.driveOutPath = [.. park.driveOutPath, [.. Way(site.Plan, new(place.X, place.Z), new(place.X, Aisle)), .. site.Plan.WayOut]];
        }

        return thing;
    });

    static Vector3[] Way(StationPlan plan, params Place[] corners) => [.. corners.Distinct().Select(corner => plan.OnStage(corner).Position)];

    static void AddSpace(Parking park, SceneObject look, Vector3 place)
    {
        SceneObject marks = Models.AddTo(look, "ParkingSpace");
        marks.LocalPosition = place;
        park.AddPoint<ParkingEnforcement>("Space", place + Stand, place + Bonnet + Vector3.UnitY, "IconParkingTicket", space =>
        {
            space.fixture = new SceneObject("Bay", park.Object) { LocalPosition = place + Bonnet, LocalRotation = Turns.FromAngles(0, 180, 0) };
            space.block = space.fixture.Add<NavObstacle>(car => (car.Center, car.Size, car.Enabled) = (Bonnet with { Y = Body.Y / 2 }, Body, false));
            space.overdueLamp = Models.AddTo(marks, "OverdueLamp", isShown: false);
        });
    }
}
