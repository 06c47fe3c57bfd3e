namespace Brisolo.Content;

/// <summary>The table where guests pick up food to take away.</summary>
sealed class TakeOutTableBuilder : StationBuilder
{
    public override StationPlaces PlacesOf(StationPlan plan) => new(2.2f, 1.2f) { Pile = new(-0.7f, 2.8f), QueueFront = new(0, 0, 1.5f) };

    public override void Build(Site site) => site.Stage.takeOutTableArea = site.AddPad<TakeOutTableArea>(pad =>
    {
        SceneObject thing = RoomBuilder.Single(pad.Object, site.Plan);
        pad.takeOutTable = thing.Add<TakeOutTable>(table => table.moneyArea = site.AddPile(thing));
        return thing;
    });
}
