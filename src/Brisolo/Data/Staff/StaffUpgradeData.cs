using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>One level of drawn staff of one grade.</summary>
public sealed class StaffUpgradeData : Data
{
    public int cost_type;
    public int cost_value;
    public int grade_id;
    public int grade_type;
    public int increaseCapacityAmount;
    public int increaseIncomeAmount;
    public float increaseSpeedAmount;
    public int level;
    public int needExp;

    static StaffUpgradeData() => DataBase.Cleared += staffUpgradeData.Clear;

    /// <summary>The place in a grade's list is the level, and its length the highest level.</summary>
    public static Dictionary<EStaffGradeType, List<StaffUpgradeInfo>> staffUpgradeData { get; } = [];

    public override void ParseJson()
    {
        if ((EStaffGradeType)grade_type is > EStaffGradeType.None and < EStaffGradeType.Total and var grade)
            staffUpgradeData.GetOrNew(grade)
                .Add(new(level, needExp, (ECurrencyType)cost_type, cost_value, increaseSpeedAmount, increaseCapacityAmount, increaseIncomeAmount));
    }
}
