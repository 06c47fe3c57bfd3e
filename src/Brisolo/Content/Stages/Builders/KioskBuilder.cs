namespace Brisolo.Content;

/// <summary>The kiosk where guests order by themselves.</summary>
sealed class KioskBuilder : StationBuilder
{
    public override StationPlaces PlacesOf(StationPlan plan) => new(2.4f, 1.4f) { Pile = new(-1.1f, 1.7f), QueueFront = new(0, 0, 1.6f) };

    public override void Build(Site site) => site.Stage.kioskArea = site.AddPad<KioskArea>(pad =>
    {
        SceneObject thing = RoomBuilder.Single(pad.Object, site.Plan);
        pad.kiosk = thing.Add<Kiosk>(kiosk => kiosk.moneyArea = site.AddPile(thing));
        return thing;
    });
}
