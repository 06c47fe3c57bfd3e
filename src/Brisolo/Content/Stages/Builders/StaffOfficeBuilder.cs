namespace Brisolo.Content;

/// <summary>The office where workers are hired and trained.</summary>
sealed class StaffOfficeBuilder : StationBuilder
{
    public override StationPlaces PlacesOf(StationPlan plan) => new(2.6f, 3.2f);

    public override void Build(Site site) => site.InZone.hrUpgradeAreaOpenAreas.Add(site.AddPad<HRUpgradeAreaOpenArea>(pad =>
    {
        SceneObject office = RoomBuilder.Build(pad.Object, site.Name, ("Desk", 0, 0.3f, 0), ("OfficeChair", -0.1f, -0.55f, 0), ("Whiteboard", 0, -1.3f, 0));
        pad.hrUpgradeArea = office.Add<HRUpgradeArea>();
        return office;
    }));
}
