namespace Vantrel.Statics;

/// <summary>
/// Something in a restaurant that costs money and gets better: a station, a table, a plot, a skill. Its row only
/// names groups of prices and abilities, in two balances. Its key follows <see cref="StageObjectKeys"/>.
/// </summary>
public sealed class StageObjectData : Data
{
    const int SecondBalance = 2;

    public int cost_group_id;
    public int cost_group_2_id;
    public int ability_group_level0_id;
    public int ability_group_level1_id;
    public int ability_group_level2_id;
    public int ability_group_2_level0_id;
    public int ability_group_2_level1_id;
    public int ability_group_2_level2_id;

    /// <summary>The price of each level, the first being the price to build it.</summary>
    public IReadOnlyList<StageObjectCostData> CostDataList => field ??= ReadCosts();

    /// <summary>For each of the grades 0, 1 and 2 its abilities, one row for each look.</summary>
    public IReadOnlyList<IReadOnlyList<StageObjectAbilityData>> AbilityDataList => field ??= ReadAbilities();

    /// <summary>The row with this key. For a missing one it logs an error and returns an empty row, so that callers need not check.</summary>
    public static StageObjectData Find(string key, string asker = "Node.UpgradableObjectData.Get")
    {
        StageObjectData? row = DataBase.Get<StageObjectData>(key);
        if (row == null && key.Length > 0)
            Log.Error($"[{asker}] 해당 정보를 찾을 수 없습니다. key: {key}");
        return row ?? new StageObjectData();
    }

    IReadOnlyList<StageObjectCostData> ReadCosts()
    {
        bool isSecond = ABTestKeyHelper.StageObject.Style == SecondBalance;
        int group = isSecond ? cost_group_2_id : cost_group_id;
        StageObjectCostData[] rows = isSecond ? RowGroups.Of<StageObjectCostData2>(group) : RowGroups.Of<StageObjectCostData>(group);
        if (rows.Length == 0 && key.Length > 0)
            Log.Error($"[stageObjectData.CostDataList.Get] 비용 정보가 없습니다. key: {key},  groupIds: {group}");
        return rows;
    }

    IReadOnlyList<IReadOnlyList<StageObjectAbilityData>> ReadAbilities() =>
        ABTestKeyHelper.StageObject.AbilityStyle == SecondBalance
            ?
            [
                RowGroups.Of<StageObjectAbilityData2>(ability_group_2_level0_id),
                RowGroups.Of<StageObjectAbilityData2>(ability_group_2_level1_id),
                RowGroups.Of<StageObjectAbilityData2>(ability_group_2_level2_id),
            ]
            :
            [
                RowGroups.Of<StageObjectAbilityData>(ability_group_level0_id),
                RowGroups.Of<StageObjectAbilityData>(ability_group_level1_id),
                RowGroups.Of<StageObjectAbilityData>(ability_group_level2_id),
            ];
}
