namespace Brisolo.Content;

/// <summary>The dressing room.</summary>
sealed class SkinRoomBuilder : StationBuilder
{
    public override StationPlaces PlacesOf(StationPlan plan) => new(3.2f, 3.2f);

    public override void Build(Site site) => site.Stage.skinRoomArea = site.AddPad<SkinRoomArea>(pad =>
    {
        SceneObject room = RoomBuilder.Build(pad.Object, site.Name, ("Wardrobe", -0.6f, -1.1f, 0), ("Mirror", 1, -0.9f, -20));
        pad.skinRoom = room.Add<SkinRoom>();
        return room;
    });
}
