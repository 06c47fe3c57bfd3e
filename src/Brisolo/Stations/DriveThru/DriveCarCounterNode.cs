/*
 * Joins a drive-through window to its data and passes both to the shared staffed code.
 */
namespace Brisolo;

/// <summary>The place of a drive-through window.</summary>
public sealed class DriveCarCounterNode : StaffedNode
{
    public DriveCarCounter driveCarCounter = null!;
    public DriveCarCounterData driveCarCounterData = null!;

    public override ENodeType NodeType => ENodeType.DriveCarCounter;

    protected override StaffedStationData StaffedData => driveCarCounterData;

    protected override StaffedStation Station => driveCarCounter;

    /// <summary>
    /// The window reads its grade, look and price bonus through this reference.
    /// </summary>
    protected override void OnWake() => driveCarCounter.node = this;
}
