/*
 * Links a packing table to its place by handing it this node, from whose grade, look and data it
 * works out packing time and box capacity.
 */
namespace Brisolo;

/// <summary>The place of a packing table.</summary>
public sealed class PackageTableNode : StaffedNode
{
    public PackageTable packageTable = null!;
    public PackageTableData packageTableData = null!;

    public override ENodeType NodeType => ENodeType.PackageTable;

    protected override StaffedStationData StaffedData => packageTableData;

    protected override StaffedStation Station => packageTable;

    protected override void OnWake() => packageTable.node = this;
}
