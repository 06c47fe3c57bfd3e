namespace Brisolo.Content;

/// <summary>The pile of start money, which pays for the opening.</summary>
sealed class StartMoneyBuilder : StationBuilder
{
    public override StationPlaces PlacesOf(StationPlan plan) => new(1.2f, 1.2f);

    public override void Build(Site site) =>
        site.InZone.moneyAreas.Add(PileBuilder.Build(site.Stage.Object.Find("Stations")!, site.Name, site.Plan.Floor.Position));
}
