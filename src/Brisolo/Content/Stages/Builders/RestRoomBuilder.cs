namespace Brisolo.Content;

/// <summary>The rest room, with two stalls.</summary>
sealed class RestRoomBuilder : StationBuilder
{
    public override StationPlaces PlacesOf(StationPlan plan) => new(4.4f, 2.6f) { Pile = new(-1.8f, 2.6f) };

    public override void Build(Site site) => site.Stage.restRoomArea = [.. site.Stage.restRoomArea, site.AddPad<RestRoomArea>(pad =>
    {
        SceneObject room = RoomBuilder.Single(pad.Object, site.Plan);
        pad.restroom = room.Add<RestRoom>(stalls => stalls.moneyArea = site.AddPile(room));
        return room;
    })];
}
