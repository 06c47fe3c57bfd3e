namespace Brisolo;

/// <summary>A souvenir. Nobody cooks it, and it never stands on a counter.</summary>
public sealed class Goods : Item
{
    public GoodsType goodsType;

    public override void PutAway() => Singletons.objectPoolManager.OrNull()?.PushToPool(goodsType, Object);
}
