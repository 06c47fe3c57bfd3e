namespace Brisolo.Content;

/// <summary>The office where the cook buys his own upgrades.</summary>
sealed class PlayerOfficeBuilder : StationBuilder
{
    public override StationPlaces PlacesOf(StationPlan plan) => new(3.2f, 3.2f);

    public override void Build(Site site) =>
        site.Stage.playerUpgradeAreaOpenAreas = [.. site.Stage.playerUpgradeAreaOpenAreas, site.AddPad<PlayerUpgradeAreaOpenArea>(pad =>
        {
            SceneObject office = RoomBuilder.Build(
                pad.Object, site.Name, ("Desk", 0.2f, 0.3f, 0), ("OfficeChair", 0.1f, -0.55f, 0), ("Safe", -1.1f, -1.1f, 0), ("Shelf", 0.6f, -1.35f, 0));
            pad.playerUpgradeArea = office.Add<PlayerUpgradeArea>();
            return office;
        })];
}
