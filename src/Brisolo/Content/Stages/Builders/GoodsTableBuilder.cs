/*
 * Sets up a table that sells one kind of goods at 20 to 40, with a spot for the buyer, a place for
 * the goods and a money pile, all children of the room that the pad's callback returns.
 */
namespace Brisolo.Content;

/// <summary>The table where customers buy a souvenir.</summary>
sealed class GoodsTableBuilder : StationBuilder
{
    public override StationPlaces PlacesOf(StationPlan plan) => new(2.4f, 1) { Pile = new(2, 0.4f) };

    public override void Build(Site site) => site.InZone.goodsTableCreateAreas.Add(site.AddPad<GoodsTableCreateArea>(pad =>
    {
        SceneObject thing = RoomBuilder.Single(pad.Object, site);
        pad.createGoodsTable = thing.Add<GoodsTable>(goods =>
        {
            goods.goods = new StageGoods(GoodsType.Goods02, minPrice: 20, maxPrice: 40);
            // Stands 0.6 clear of the table's front edge, turned round to face it.
            goods.CustomerTargtet = new SceneObject("Buyer", thing) { LocalPosition = new Vector3(0, 0, 1.1f), LocalRotation = Turns.FromAngles(0, 180, 0) };
            goods.ItemParent = new SceneObject("Goods", thing) { LocalPosition = new Vector3(0, 0.75f, 0) };
            goods.moneyArea = site.AddPile(thing);
        });
        return thing;
    }));
}
