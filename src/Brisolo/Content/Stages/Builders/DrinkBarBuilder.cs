namespace Brisolo.Content;

/// <summary>The bar where guests draw their own drinks.</summary>
sealed class DrinkBarBuilder : StationBuilder
{
    public override StationPlaces PlacesOf(StationPlan plan) => new(3.6f, 1.2f) { Pile = new(-2.3f, 1.7f) };

    public override void Build(Site site) => site.Stage.selfDrinkArea = [.. site.Stage.selfDrinkArea, site.AddPad<SelfDrinkArea>(pad =>
    {
        SceneObject bar = RoomBuilder.Single(pad.Object, site.Plan);
        pad.selfDrink = bar.Add<SelfDrink>(drinks => drinks.moneyArea = site.AddPile(bar));
        return bar;
    })];
}
