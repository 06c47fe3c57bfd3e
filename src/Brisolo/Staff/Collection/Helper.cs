using Vantrel.Statics;

namespace Game.Staff;

/// <summary>Small questions about drawn staff and the price of a draw.</summary>
public static class Helper
{
    const int JewelsForOne = 3;         // both only without a row in the table
    const int JewelsForSeveral = 15;

    public static EStaffGradeType GetGrade(int id) => StaffData.Insts.GetValueOrDefault(id)?.Grade ?? EStaffGradeType.None;

    /// <summary>Those for whom the carpet is rolled out.</summary>
    public static bool IsHigh(this EStaffGradeType grade) => grade is EStaffGradeType.Epic or EStaffGradeType.Legend;

    public static int CountDuplicatesForId(IEnumerable<int> ids, int id) => Math.Max(0, ids.Count(other => other == id) - 1);

    public static int GetDrawCost(EDrawType type) => StaffDrawData.Data.GetValueOrDefault(type)?.cost_value ?? type switch
    {
        EDrawType.One => JewelsForOne,
        EDrawType.Multi => JewelsForSeveral,
        _ => 0,
    };

    public static bool IsEnableDraw(EDrawType type) => gameManager.Jewel >= Math.Max(1, GetDrawCost(type));
}
