namespace Brisolo;

/// <summary>Sells one kind of souvenir to customers on their way out.</summary>
public sealed class GoodsTable : Component
{
    const int PriceForVips = 2;             // times the usual one

    public StageGoods goods;
    public MoneyArea moneyArea = null!;

    /// <summary>Where a customer stands to buy.</summary>
    public SceneObject CustomerTargtet = null!;

    public SceneObject ItemParent = null!;

    Action<Item>? charge;

    static Stage Stage => gameManager.CurStage;

    /// <summary>The customer takes a souvenir, and pays when it lands in his hands.</summary>
    public void PickupGoods(Customer guest)
    {
        Goods souvenir = objectPoolManager.PopFromPool(goods.goodsType).Get<Goods>()!;
        souvenir.LetGo();
        souvenir.Object.Position = ItemParent.Position;
        souvenir.Price = Price() * (guest.IsVip ? PriceForVips : 1);
        guest.Hands.Catch(souvenir, landed: charge ??= Charge);
    }

    void Charge(Item souvenir) => moneyArea.AddMoneyCount(int.CreateSaturating(((Goods)souvenir).Price));

    /// <summary>Rises with the number of dining tables built.</summary>
    long Price()
    {
        long price = Dice.Range(goods.minPrice, goods.maxPrice) * (1L + Stage.MoreForTables(gameManager.TotalActiveTableCount));
        return Prices.Boosted(Stage.Player.PriceUp + price, gameManager.CurPlayerPriceUpBoost);
    }
}
