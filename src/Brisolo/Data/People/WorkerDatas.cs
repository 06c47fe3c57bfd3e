namespace Brisolo;

/// <summary>The numbers of one zone's workers.</summary>
public sealed record WorkerDatas(WorkerUpgradeData? WorkerUpgradeData, WorkerData? WorkerData);
