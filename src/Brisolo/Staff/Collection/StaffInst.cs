using Vantrel.Statics;

namespace Game.Staff;

/// <summary>Somebody who can be drawn, and how far he has come. Levels are looked up when asked for, so the tables may load in any order.</summary>
public sealed class StaffInst(StaffData row)
{
    public int ID => row.id;

    public string Name => row.name;

    public EStaffGradeType Grade => (EStaffGradeType)row.grade_type;

    public float Speed => row.speed;

    public int Capacity => row.capacity;

    public int Income => row.income;

    public int OpenStageId => row.open_stage_id;

    public bool IsUnlock { get; set; }

    public int Level { get; set; }

    /// <summary>One point for each time he was drawn again.</summary>
    public int Exp { get; set; }

    /// <summary>Where he works; -1 while he waits for a place.</summary>
    public int EquipStageId { get; set; } = -1;

    public int EquipSlotIndex { get; set; } = -1;

    public int MaxLevel => Levels.Count;

    /// <summary>None at the highest level.</summary>
    public StaffUpgradeInfo? NextUpgrade => Levels.ElementAtOrDefault(Level);

    public int NeedExp => NextUpgrade?.NeedExp ?? -1;

    List<StaffUpgradeInfo> Levels => StaffUpgradeData.staffUpgradeData.GetValueOrDefault(Grade) ?? [];
}
