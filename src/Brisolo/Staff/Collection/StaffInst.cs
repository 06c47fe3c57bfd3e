using Vantrel.Statics;

namespace Game.Staff;

/// <summary>Somebody who can be drawn, and how far he has come. Levels are looked up when asked for, so the tables may load in any order.</summary>
public sealed class StaffInst(StaffData row)
{
    public const int Nowhere = -1;

    static readonly List<StaffUpgradeInfo> NoLevels = [];

    public int ID => row.id;

    public string Name => row.name;

    public EStaffGradeType Grade => (EStaffGradeType)row.grade_type;

    /// <summary>Speed, capacity and income include what his levels add.</summary>
    public float Speed => row.speed + Gained(static level => level.IncreaseSpeedAmount);

    public int Capacity => row.capacity + (int)Gained(static level => level.IncreaseCapacityAmount);

    public int Income => row.income + (int)Gained(static level => level.IncreaseIncomeAmount);

    public int OpenStageId => row.open_stage_id;

    /// <summary>Only those of the restaurants that the player has opened can be drawn.</summary>
    public bool CanBeDrawn => OpenStageId < gameManager.OpendedLastStage;

    public bool IsUnlock { get; set; }

    /// <summary>From 0; players see one more.</summary>
    public int Level { get; set; }

    /// <summary>One point for each time he was drawn. A new level uses none of them up.</summary>
    public int Exp { get; set; }

    public int EquipStageId { get; set; } = Nowhere;

    public int EquipSlotIndex { get; set; } = Nowhere;

    public bool IsEquipped => EquipStageId != Nowhere;

    public int MaxLevel => Levels.Count;

    /// <summary>None at the highest level.</summary>
    public StaffUpgradeInfo? NextUpgrade => Levels.ElementAtOrDefault(Level);

    /// <summary>The experience that completes his level; -1 at the highest.</summary>
    public int NeedExp => NextUpgrade?.NeedExp ?? -1;

    public int PrevNeedExp => Levels.ElementAtOrDefault(Level - 1)?.NeedExp ?? 0;

    public bool IsUpgradable => IsUnlock && NextUpgrade != null && Exp >= NeedExp;

    public string LevelText => Level < MaxLevel ? $"Lv. {Level + 1}" : "Max";

    List<StaffUpgradeInfo> Levels => StaffUpgradeData.staffUpgradeData.GetValueOrDefault(Grade) ?? NoLevels;

    /// <summary>To be called before he changes: what his restaurant has earned so far, it earned with him as he was.</summary>
    internal void CountIncome()
    {
        if (IsEquipped)
            gameManager.Offline.StageOfflineRewardRefresh(EquipStageId);
    }

    // A plain loop: walking staff asks in every frame.
    float Gained(Func<StaffUpgradeInfo, float> gain)
    {
        float sum = 0;
        List<StaffUpgradeInfo> levels = Levels;
        for (int level = 0; level < Level && level < levels.Count; level++)
            sum += gain(levels[level]);
        return sum;
    }
}
