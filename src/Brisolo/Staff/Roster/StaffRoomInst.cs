using Vantrel.Statics;

namespace Game.StaffRoom;

/// <summary>One member of a staff room. Cards, models and the character in the restaurant all show this one record.</summary>
public sealed class StaffRoomInst(StaffRoomData row)
{
    public int ID => row.id;

    public string Name => row.name;

    /// <summary>The stage id.</summary>
    public int Stage => row.stage - 1;

    /// <summary>His place in the stage's staff, from 0.</summary>
    public int Index => row.index - 1;

    public int FirstLevel => row.first_level;

    public int MaxLevel { get; private set; } = row.max_level;

    /// <summary>From 0; players see one more.</summary>
    public int Level { get; private set; } = row.first_level;

    public EStaffGradeType Grade => (EStaffGradeType)row.grade_type;

    /// <summary>Speed, capacity and income are those of level 0; <see cref="StaffRoomUpgradeData"/> adds his levels.</summary>
    public float Speed => row.speed;

    public int Capacity => row.capacity;

    public int Income => row.income;

    public bool IsUnlock { get; private set; }

    public ECurrencyType UnlockCostType => (ECurrencyType)row.unlock_cost_type;

    public int UnlockCostValue => row.unlock_cost_value;

    public bool IsManager => StaffRoomData.GetLastStageStaff(Stage) == this;

    /// <summary>Everybody is unlocked after the one before him.</summary>
    public bool IsInOrder => StaffRoomData.GetStageStaff(Stage, Index - 1)?.IsUnlock ?? true;

    /// <summary>What his next level improves.</summary>
    public StaffAbility NextAbility => (StaffAbility)(Level % (int)StaffAbility.Total);

    public void SetLevel(int level)
    {
        if (level >= 0)
            Level = Math.Min(Math.Max(level, FirstLevel), MaxLevel);
    }

    public void SetMaxLevel(int maxLevel)
    {
        if (maxLevel >= 0)
            MaxLevel = Math.Max(maxLevel, Level);
    }

    public void LevelUp(int levels)
    {
        if (levels >= 0 && levels <= MaxLevel - Level)
            Level += levels;
    }

    public void SetUnlock(int flag) => SetUnlock(flag == 1);

    public void SetUnlock(bool isUnlock) => IsUnlock = isUnlock;
}
