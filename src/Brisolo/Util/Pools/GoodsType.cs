namespace Brisolo;

/// <summary>What the goods table sells.</summary>
public enum GoodsType
{
    Goods02,
    Goods03,
    Goods04,
    Goods05,
    Goods06,
    Goods07,
    Total,
}
