/*
 * Keeps the upgrade steps of each grade in a list and answers two questions from it: what the next
 * step costs, and what the steps taken so far add up to. GetUpgradeCost picks the single step at
 * the current level, while the other lookups sum the steps below that level through Gains. Both
 * rely on a step's place in its list being its level.
 */
using Game.StaffRoom;
using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>The step from one level of a grade in the staff room to the next: its two prices, and what it adds.</summary>
public sealed class StaffRoomUpgradeData : Data
{
    public int capacity;
    public int cost_type_1;
    public int cost_type_2;
    public int cost_value_1;
    public int cost_value_2;
    public int grade_type;
    public int income;
    public int level;
    public float speed;

    /// <summary>
    /// Static initialisers run before this body, so Data exists although it is declared below. The
    /// handler is bound to this very dictionary, which must therefore stay the same object.
    /// </summary>
    static StaffRoomUpgradeData() => DataBase.Cleared += Data.Clear;

    /// <summary>The place in a grade's list is the level that the step starts from.</summary>
    public static Dictionary<EStaffGradeType, List<StaffRoomUpgrade>> Data { get; } = [];

    public static bool GetUpgradeCost(StaffRoomInst staff, out ECurrencyType[] costTypes, out int[] costValues) =>
        GetUpgradeCost(staff.Grade, staff.Level, out costTypes, out costValues);

    /// <summary>False, and two empty prices, when there is no step from that level.</summary>
    public static bool GetUpgradeCost(EStaffGradeType grade, int level, out ECurrencyType[] costTypes, out int[] costValues)
    {
        // With three steps, levels 0 to 2 find one; level 3 is past the end and gives null, as
        // does a grade without rows. That is how the highest level shows.
        StaffRoomUpgrade? step = Data.GetValueOrDefault(grade)?.ElementAtOrDefault(level);
        (costTypes, costValues) = (step?.CostType ?? new ECurrencyType[2], step?.CostValue ?? new int[2]);
        // On success the caller holds the step's own arrays, not copies, so writing to them would
        // change the price for everyone.
        return step != null;
    }

    public static void GetLevelTotalData(StaffRoomInst staff, out float speed, out int capacity, out int income) =>
        GetLevelTotalData(staff.Grade, staff.Level, out speed, out capacity, out income);

    /// <summary>What all steps below a level add.</summary>
    public static void GetLevelTotalData(EStaffGradeType grade, int level, out float speed, out int capacity, out int income) =>
        (speed, capacity, income) = Gains(grade, level);

    public static float GetLevelSpeedData(StaffRoomInst staff) => GetLevelSpeedData(staff.Grade, staff.Level, staff.Speed);

    /// <summary>
    /// Starting at 2 with steps of 0.5 and 0.25, level 2 gives 2.75. GetLevelTotalData gives only
    /// the 0.75.
    /// </summary>
    public static float GetLevelSpeedData(EStaffGradeType grade, int level, float first) => first + Gains(grade, level).Speed;

    public static int GetLevelCapacityData(StaffRoomInst staff) => GetLevelCapacityData(staff.Grade, staff.Level, staff.Capacity);

    public static int GetLevelCapacityData(EStaffGradeType grade, int level, int first) => first + Gains(grade, level).Capacity;

    public static int GetLevelIncomeData(StaffRoomInst staff) => GetLevelIncomeData(staff.Grade, staff.Level, staff.Income);

    public static int GetLevelIncomeData(EStaffGradeType grade, int level, int first) => first + Gains(grade, level).Income;

    /// <summary>
    /// The level column is stored but doesn't decide the place, so a grade's rows have to come in
    /// rising order from level 0, without gaps.
    /// </summary>
    public override void ParseJson() => Data.GetOrNew((EStaffGradeType)grade_type).Add(
        new(id, level, (EStaffGradeType)grade_type, (ECurrencyType)cost_type_1,
            (ECurrencyType)cost_type_2, cost_value_1, cost_value_2, speed, capacity, income));

    // A plain loop: walking staff asks in every frame.
    static (float Speed, int Capacity, int Income) Gains(EStaffGradeType grade, int level)
    {
        (float Speed, int Capacity, int Income) sum = default;
        List<StaffRoomUpgrade>? steps = Data.GetValueOrDefault(grade);
        // For a grade without rows the comparison with a null count is false, so the loop doesn't
        // run and the sum stays zero. A level beyond the list adds just the steps there are.
        for (int i = 0; i < level && i < steps?.Count; i++)
            sum = (sum.Speed + steps[i].Speed, sum.Capacity + steps[i].Capacity, sum.Income + steps[i].Income);
        return sum;
    }

    public sealed record StaffRoomUpgrade(
        int Id, int Level, EStaffGradeType GradeType, ECurrencyType CostType1, ECurrencyType CostType2,
        int CostValue1, int CostValue2, float Speed, int Capacity, int Income)
    {
        /// <summary>
        /// Built once per step, so asking for a price makes no new array. Place 0 here belongs to
        /// place 0 of CostValue, and place 1 to place 1.
        /// </summary>
        public ECurrencyType[] CostType { get; } = [CostType1, CostType2];

        public int[] CostValue { get; } = [CostValue1, CostValue2];
    }
}
