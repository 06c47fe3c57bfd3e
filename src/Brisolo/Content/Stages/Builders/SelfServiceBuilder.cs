namespace Brisolo.Content;

/// <summary>What the kiosk and the take-out table share: a body, places for two foods, lines of customers and a money pile.</summary>
abstract class SelfServiceBuilder : StationBuilder
{
    /// <param name="layouts">Where one food stands, and where two do.</param>
    /// <param name="fill">Adds the floors from which it is stocked, and whatever else it has.</param>
    protected static TStation AddStation<TStation>(Site site, SceneObject parent, Vector3[][] layouts, Action<TStation> fill)
        where TStation : SelfServiceStation, new() => RoomBuilder.Single(parent, site).Add<TStation>(station =>
    {
        station.moneyArea = site.AddPile(station.Object);
        station.customerOutPoint = site.Layout.GuestExit.Position;
        station.foodParent = layouts;
        station.stockPlaces = [.. layouts[^1].Select((_, food) => AddStockPlace(station.Object, food))];
        Vector3[][] ways = Array.FindAll([site.Plan.Queue, site.Plan.SecondQueue], static way => way.Length > 0);
        station.Lines = [.. ways.Select((way, index) => new SelfServiceLine(station, index) { Guests = { Path = way } })];
        fill(station);
    });

    static StockPlace AddStockPlace(SceneObject station, int food)
    {
        var thing = new SceneObject($"Food{food + 1}", station, active: false);
        return thing.Add<StockPlace>(place =>
            (place.foodGuide, place.maxItemObject) = (StorageMarkerBuilder.AddTo(thing, StorageMarkerBuilder.Small), FullMarker.AddTo(thing, default)));
    }
}
