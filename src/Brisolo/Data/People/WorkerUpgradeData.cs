/*
 * Reads what worker speed, capacity and hiring cost in one restaurant, each from its own design
 * row, when Init is called.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>What better workers, and more of them, cost in a restaurant.</summary>
public sealed class WorkerUpgradeData(int stageId) : IStageObject
{
    /// <summary>
    /// Empty until Init has run, so a reader must not index it before that.
    /// </summary>
    public CostData[] WorkerSpeedCostDatas { get; private set; } = [];

    public CostData[] WorkerCapacityCostDatas { get; private set; } = [];

    public CostData[] WorkerEmployCostDatas { get; private set; } = [];

    /// <summary>
    /// Finds the speed row anew at each access.
    /// </summary>
    public StageObjectData StageObjectData => StageObjectData.Find(SpeedKey);

    string SpeedKey => StageObjectKeys.Of(stageId, "WorkerMoveSpeed");

    public void Init()
    {
        WorkerSpeedCostDatas = SkillLevels.ReadCosts(SpeedKey);
        WorkerCapacityCostDatas = SkillLevels.ReadCosts(StageObjectKeys.Of(stageId, "WorkerCapacity"));
        WorkerEmployCostDatas = SkillLevels.ReadCosts(StageObjectKeys.Of(stageId, "WorkerEmployment"));
    }
}
