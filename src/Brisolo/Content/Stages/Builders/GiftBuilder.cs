namespace Brisolo.Content;

/// <summary>A place where a gift of money may lie.</summary>
sealed class GiftBuilder : StationBuilder
{
    public override StationPlaces PlacesOf(StationPlan plan) => new(1, 1);

    public override void Build(Site site)
    {
        SceneObject thing = site.AddRoot(site.Name);
        MoneyBoostArea place = thing.Add<MoneyBoostArea>(gift =>
        {
            gift.thisTransform = new SceneObject("Body", thing);
            gift.moneyArea = PileBuilder.Build(thing, site.Name + "Money", default, raw: 2, col: 3);
        });
        ref MoneyBoostAreas inZone = ref site.Stage.moneyADBoostAreas[(int)site.Zone];
        inZone = new([.. inZone.boostArea, place]);
    }
}
