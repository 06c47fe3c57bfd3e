namespace Brisolo;

/// <summary>Builds the goods table.</summary>
public sealed class GoodsTableCreateArea : BuildPad
{
    public GoodsTable createGoodsTable = null!;

    protected override SceneObject Built => createGoodsTable.Object;
}
