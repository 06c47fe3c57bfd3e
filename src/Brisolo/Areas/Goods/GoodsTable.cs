namespace Brisolo;

/// <summary>Sells one kind of souvenir to guests on their way out.</summary>
public sealed class GoodsTable : Component
{
    public StageGoods goods;
    public MoneyArea moneyArea = null!;

    /// <summary>Where a guest stands to buy.</summary>
    public SceneObject CustomerTargtet = null!;

    public SceneObject ItemParent = null!;
}
