namespace Brisolo;

/// <summary>The place of a packing table.</summary>
public sealed class PackageTableNode : Node
{
    public PackageTable packageTable = null!;
    public PackageTableData packageTableData = null!;

    public override ENodeType NodeType => ENodeType.PackageTable;

    public override IStageObject GetUpgradableObject() => packageTableData;
}
