/*
 * Holds the staff of all restaurants and answers who works in which one. ParseJson wraps each row
 * in a StaffRoomInst and files it by id and by stage, with a further entry for somebody unlocked
 * by an in-app purchase. The lookups by stage all go through StaffOf or that extra table, and give
 * null or an empty list for a stage without staff.
 */
using Game.StaffRoom;
using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>Somebody in a restaurant's staff room. The columns count stages and places from 1, everything else from 0.</summary>
public sealed class StaffRoomData : Data
{
    public int capacity;
    public int first_level;
    public int grade_type;
    public int income;
    public int index;
    public int max_level;
    public string name = "";
    public float speed;
    public int stage;
    public int unlock_cost_type;
    public int unlock_cost_value;

    static StaffRoomData() => DataBase.Cleared += static () =>
    {
        Data.Clear();
        Insts.Clear();
        StageInsts.Clear();
        StageInAppStaffInsts.Clear();
    };

    public static Dictionary<int, StaffRoomData> Data { get; } = [];

    public static Dictionary<int, StaffRoomInst> Insts { get; } = [];

    /// <summary>
    /// Keyed by the Stage of the StaffRoomInst, not by the stage column.
    /// </summary>
    public static Dictionary<int, List<StaffRoomInst>> StageInsts { get; } = [];

    public static Dictionary<int, StaffRoomInst> StageInAppStaffInsts { get; } = [];

    /// <summary>In the order in which they are unlocked; the last is the manager.</summary>
    public static IReadOnlyList<StaffRoomInst> StaffOf(int stageId) =>
        StageInsts.TryGetValue(stageId, out List<StaffRoomInst>? staff) ? staff : Array.Empty<StaffRoomInst>();

    public static StaffRoomInst? GetStageStaff(int stageId, int index) => StaffOf(stageId).ElementAtOrDefault(index);

    public static StaffRoomInst? GetStageInAppStaff(int stageId) => StageInAppStaffInsts.GetValueOrDefault(stageId);

    /// <summary>
    /// For a stage without staff the place becomes -1, for which ElementAtOrDefault gives null.
    /// </summary>
    public static StaffRoomInst? GetLastStageStaff(int stageId) => GetStageStaff(stageId, GetStageStaffCount(stageId) - 1);

    public static int GetStageStaffCount() => GetStageStaffCount(gameManager.StageId);

    public static int GetStageStaffCount(int stageId) => StaffOf(stageId).Count;

    public override void ParseJson()
    {
        var staff = new StaffRoomInst(this);
        Data.Add(id, this);
        Insts.Add(id, staff);
        // Staff are appended as their rows are parsed and not sorted by the index column, so the
        // order of the rows decides who is at which place and who is last.
        StageInsts.GetOrNew(staff.Stage).Add(staff);
        if (staff.UnlockCostType == ECurrencyType.InApp)
            StageInAppStaffInsts[staff.Stage] = staff;
    }
}
