namespace Brisolo;

/// <summary>A souvenir. Nobody cooks it, and it never stands on a counter.</summary>
public sealed class Goods : Item
{
    public GoodsType goodsType;

    /// <summary>What its buyer pays, in notes.</summary>
    public long Price { get; set; }

    public override void PutAway() => objectPoolManager.OrNull()?.PushToPool(goodsType, Object);
}
