namespace Brisolo;

/// <summary>What a goods table sells, and for how much.</summary>
public readonly record struct StageGoods(GoodsType goodsType, int minPrice, int maxPrice);
