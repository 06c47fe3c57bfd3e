namespace Vantrel.Statics;

/// <summary>What brings star experience when it is built or improved.</summary>
public enum EStarLevelFacilityType
{
    None,
    Counter,
    DriveThru,
    PackageTable,
    Machine,
    Table,
    Door,
    Other,
    PlayerUpgrade,
    WorkerUpgrade,
    Total,
}
