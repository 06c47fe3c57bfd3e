namespace Brisolo.Content;

/// <summary>The car park. Its asphalt and lines are scenery of the plot on which it stands.</summary>
sealed class CarParkBuilder : StationBuilder
{
    public override StationPlaces PlacesOf(StationPlan plan) => new(10, 6.8f)
    {
        Pile = new(0.2f, 4.3f),
        QueueFront = new(-2.9f, 0, -2.2f),
        WayOutStart = new(3.7f, 0, -2.2f),
        IsLand = true,
    };

    public override void Build(Site site) => site.Stage.parkingArea = site.AddPad<ParkingArea>(pad =>
    {
        var park = new SceneObject(site.Name, pad.Object, active: false);
        pad.parking = park.Add<Parking>(cars => cars.moneyArea = site.AddPile(park));
        pad.parking.Line.Path = site.Plan.Queue;
        return park;
    });
}
