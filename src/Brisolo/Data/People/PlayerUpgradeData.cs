/*
 * Reads three price lists for one restaurant, each from its own design row, once Init is called;
 * until then all three are empty.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>What the player's next levels cost in a restaurant.</summary>
public sealed class PlayerUpgradeData(int stageId) : IStageObject
{
    public CostData[] PlayerSpeedCostDatas { get; private set; } = [];

    public CostData[] PlayerCapacityCostDatas { get; private set; } = [];

    public CostData[] PlayerPriceCostDatas { get; private set; } = [];

    /// <summary>
    /// Only the speed row stands for this object, although capacity and price have rows of their
    /// own.
    /// </summary>
    public StageObjectData StageObjectData => StageObjectData.Find(SpeedKey);

    string SpeedKey => StageObjectKeys.Of(stageId, "PlayerMoveSpeed");

    public void Init()
    {
        PlayerSpeedCostDatas = SkillLevels.ReadCosts(SpeedKey);
        PlayerCapacityCostDatas = SkillLevels.ReadCosts(StageObjectKeys.Of(stageId, "PlayerCapacity"));
        PlayerPriceCostDatas = SkillLevels.ReadCosts(StageObjectKeys.Of(stageId, "PriceUp"));
    }
}
