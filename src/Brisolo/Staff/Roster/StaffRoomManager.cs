using System.Diagnostics.CodeAnalysis;
using Game.Staff;
using Vantrel.Statics;
using Vantrel.Util;

namespace Game.StaffRoom;

/// <summary>The staff of all staff rooms: who is unlocked, and at which level. Whoever calls it has taken the price, in the same frame.</summary>
public static class StaffRoomManager
{
    static RosterFile file = new();

    /// <summary>The staff of this restaurant comes from a staff room, and that is open.</summary>
    public static bool IsOpen => gameManager is { ABStaffRoom: Switches.StaffRoom, CheckHrRoomButtonTime: true };

    /// <summary>By stage id and staff index: 1 for unlocked.</summary>
    public static IReadOnlyDictionary<int, List<int>> StaffUnlock => file.Unlocks;

    public static IReadOnlyDictionary<int, List<int>> StaffLevel => file.Levels;

    public static List<int> CurStageStaffUnlock => file.Unlocks.GetOrNew(gameManager.StageId);

    public static List<int> CurStageStaffLevel => file.Levels.GetOrNew(gameManager.StageId);

    /// <summary>The indexes of those who have gained a level since the screen opened. They sparkle when it closes.</summary>
    public static HashSet<int> LevelUpStaffList { get; } = [];

    public static IReadOnlyList<StaffRoomInst> CurStageStaff => StaffRoomData.StaffOf(gameManager.StageId);

    static StaffDoor Door => GameFeatures.Get<StaffDoor>();

    /// <summary>False when there is no file, and everybody is locked.</summary>
    public static bool LoadData()
    {
        RosterFile? stored = RosterFile.Load();
        Log.Trace($"[StaffRoomManager - LoadData] {(stored == null ? "로드 실패 : loadedNode를 찾지 못했습니다." : "로드 성공")}");
        (file = stored ?? file).Restore();
        return stored != null;
    }

    /// <summary>The roster reaches the disk together with the purse that paid for it.</summary>
    public static void SaveData() => Storage.Save();

    public static bool IsStageExistStaff(int? stageId = null) => Unlocked(stageId).Any();

    public static int GetCurStageStaffUnlockCount() => Unlocked(gameManager.StageId).Count();

    /// <summary>What a stage's staff earns while the player is away; see <see cref="OfflineIncome.InMoney"/>.</summary>
    public static int GetTotalIncome(int? stageId = null) => Unlocked(stageId).Sum(StaffRoomUpgradeData.GetLevelIncomeData);

    public static bool GetManagerStaffInst(int stageId, [NotNullWhen(true)] out StaffRoomInst? manager) =>
        (manager = StaffRoomData.GetLastStageStaff(stageId)) != null;

    public static void StageStaffUnlock(int stageId, int index, bool enable, bool newStaff) =>
        StageStaffUnlock(StaffRoomData.GetStageStaff(stageId, index), enable, newStaff);

    /// <summary>With <paramref name="newStaff"/> the camera goes to see him arrive.</summary>
    public static void StageStaffUnlock(StaffRoomInst? staff, bool enable, bool newStaff)
    {
        if (staff == null)
            return;
        staff.SetUnlock(enable);
        Keep(staff);
        if (newStaff)
            StaffArrivals.LookAt(staff);
    }

    public static void StageInAppStaffUnlock(int stageId, bool enable) => StageInAppStaffUnlock(StaffRoomData.GetStageInAppStaff(stageId), enable);

    /// <summary>False for anybody who does not come with a product.</summary>
    public static bool StageInAppStaffUnlock(StaffRoomInst? staff, bool enable)
    {
        if (staff?.UnlockCostType != ECurrencyType.InApp)
            return false;
        StageStaffUnlock(staff, enable, newStaff: false);
        return true;
    }

    public static void StageStaffLevelUp(StaffRoomInst? staff)
    {
        if (staff == null)
            return;
        staff.LevelUp(1);
        Keep(staff);
    }

    /// <summary>Sends away this stage's staff, but for those who came with a product; all lose their levels.</summary>
    public static void ClearStaff()
    {
        foreach (StaffRoomInst staff in CurStageStaff)
        {
            staff.SetLevel(0);
            StageStaffUnlock(staff, staff is { IsUnlock: true, UnlockCostType: ECurrencyType.InApp }, newStaff: false);
        }

        StaffArrivals.SendHome();
        StaffUpdate(init: true);
    }

    public static void StaffUpdate(bool init) => StaffArrivals.Update(init);

    public static void RedDotCheck() => Door.RedDotCheck();

    public static void SetLevelText(Label? text, StaffRoomInst staff) => SetLevelText(text, staff.Level);

    public static void SetLevelText(Label? text, int level) => StaffLevelText.Write(text, level);

    public static void PurchaseManagerPack1() => ManagerPacks.Grant(uiManager.CloseStaffPackUs, 0, 1, 2);

    public static void PurchaseManagerPack2() => ManagerPacks.Grant(uiManager.CloseStaffPackFr, 3, 4, 5);

    public static void PurchaseManagerPack3() => ManagerPacks.Grant(uiManager.CloseStaffPackUk, 6, 7, 8, 9);

    internal static void Write() => file.Write();

    internal static void Reset()
    {
        file = new();
        LevelUpStaffList.Clear();
    }

    static IEnumerable<StaffRoomInst> Unlocked(int? stageId) => StaffRoomData.StaffOf(stageId ?? gameManager.StageId).Where(static staff => staff.IsUnlock);

    static void Keep(StaffRoomInst staff)
    {
        file.Keep(staff);
        SaveData();
    }
}
