namespace Brisolo.Content;

/// <summary>The pad that opens the second zone: it swaps the scenery "Zone2Closed" for "Zone2Open".</summary>
sealed class ExpansionBuilder : StationBuilder
{
    public override StationPlaces PlacesOf(StationPlan plan) => new(2, 2);

    public override void Build(Site site) => site.InZone.expandStageAreas.Add(site.AddRoot(site.Name + "Pad").Add<ExpandStageArea>(pad =>
    {
        PadBuilder.Dress(pad);
        pad._upgradableObjectDataKey = site.Key;
        pad.createObject = site.Section(site.Name + "Open");
        pad.disableObject = site.Section(site.Name + "Closed");
    }));
}
