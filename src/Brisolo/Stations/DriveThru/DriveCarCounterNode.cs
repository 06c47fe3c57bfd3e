namespace Brisolo;

/// <summary>The place of a drive-through window.</summary>
public sealed class DriveCarCounterNode : Node
{
    public DriveCarCounter driveCarCounter = null!;
    public DriveCarCounterData driveCarCounterData = null!;

    public override ENodeType NodeType => ENodeType.DriveCarCounter;

    public override IStageObject GetUpgradableObject() => driveCarCounterData;
}
