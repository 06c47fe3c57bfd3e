/*
 * Reads figures out of the save records and the game's managers without changing them. The public
 * getters by stage mostly come in pairs, one for restaurants and one for events: Main or Event
 * finds the record, or null, and a shared helper turns it into a tuple. Null is carried through to
 * the helpers, so callers need not check first whether a stage exists.
 */
using Game.StaffRoom;
using Grades = (int[]? counterLevel, int[]? machineLevel, int[]? packageLevel, int[]? driveCounterLevel);
using PlayerLevels = (int speedLevel, int capacityLevel, int priceLevel);
using WorkerLevels = (int speedLevel, int capacityLevel, int countLevel);

namespace Brisolo;

/// <summary>A stage in figures, of its first zone where there are two. A stage that does not exist reads as zeros and nulls.</summary>
public static partial class AnalyticsForStageData
{
    const int StaffPlaces = 8;

    public static (long money, long eventMoney, long jewel, long token) CurrencyCount() =>
        (gameManager.MainMoney, gameManager.EventMoney, gameManager.Jewel, gameManager.Token);

    /// <summary>Of the first restaurant and the first event, in whole percent.</summary>
    public static (int mainProgress, int eventProgress) GetProgress() => (ProgressOf(Main(0)), ProgressOf(Event(FirstEventStage)));

    /// <summary>"1" for each outfit that is owned and "0" for each that is not.</summary>
    public static string GetSkinList() => skinManager.GetHasSkinList();

    public static PlayerLevels GetPlayerUpgrade(int stageId) => PlayerOf(Main(stageId));

    public static PlayerLevels GetEventPlayerUpgrade(int stageId) => PlayerOf(Event(stageId));

    public static WorkerLevels GetWorkerUpgrade(int stageId) => WorkersOf(Main(stageId));

    public static WorkerLevels GetEventWorkerUpgrade(int stageId) => WorkersOf(Event(stageId));

    /// <summary>
    /// The two lookups are independent: without an entry the count is 0 and the levels are eight
    /// zeros, so the array is never null.
    /// </summary>
    public static (int staffCount, int[] staffLevel) GetStaffUpgrade(int stageId) => (
        StaffRoomManager.StaffUnlock.GetValueOrDefault(stageId)?.Count(static unlocked => unlocked == 1) ?? 0,
        StaffRoomManager.StaffLevel.GetValueOrDefault(stageId)?.ToArray() ?? new int[StaffPlaces]);

    public static Grades GetUpgrade(int stageId) => GradesOf(Main(stageId));

    public static Grades GetEventStageUpgrade(int stageId) => GradesOf(Event(stageId));

    public static int GetActiveTable(int stageId) => Main(stageId)?.zoneActiveTableCount[0] ?? 0;

    public static int GetEventActiveTable(int stageId) => Event(stageId)?.zoneActiveTableCount[0] ?? 0;

    /// <summary>
    /// Goes by position in the list, not by the record's stageId; a negative or too high index
    /// gives null.
    /// </summary>
    static InstanceSaveData? Main(int index) => gameManager.InstanceData.ElementAtOrDefault(index);

    /// <summary>
    /// Only the first event's id finds a record; any other id gives null.
    /// </summary>
    static InstanceSaveData? Event(int stageId) => stageId == FirstEventStage ? gameManager.EventInstanceData.FirstOrDefault() : null;

    /// <summary>
    /// Rounds up, so progress of 0.2 already reads as 1.
    /// </summary>
    static int ProgressOf(InstanceSaveData? record) => (int)MathF.Ceiling(record?.stageProgress ?? 0);

    static PlayerLevels PlayerOf(InstanceSaveData? record) =>
        record == null ? default : (record.playerMoveSpeedLevel, record.playerMaxCountLevel, record.playerPriceUpLevel);

    /// <summary>
    /// A record that exists must have a first zone in these lists, or the index throws.
    /// </summary>
    static WorkerLevels WorkersOf(InstanceSaveData? record) =>
        record == null ? default : (record.zoneWorkerMoveSpeedLevel[0], record.zoneWorkerMaxCountLevel[0], record.zoneWorkerCount[0]);

    static Grades GradesOf(InstanceSaveData? record)
    {
        if (record == null)
            return default;
        Dictionary<int, int> machines = record.zoneMachineGrade[0];
        // Machines are kept by number, so they are laid out in an array: three entries mean that
        // numbers 0, 1 and 2 are looked up, and one not found reads -1.
        return (
            CopyOf(record.zoneCounterGrade[0]),
            CopyOf([.. Enumerable.Range(0, machines.Count).Select(number => machines.GetValueOrDefault(number, -1))]),
            CopyOf(record.zonePackageTableGrade[0]),
            CopyOf(record.zoneDriveCounterGrade[0]));
    }

    /// <summary>
    /// Null stands for an empty list. Otherwise the caller gets an array of its own and cannot
    /// alter the save through it.
    /// </summary>
    static int[]? CopyOf(List<int> grades) => grades.Count > 0 ? [.. grades] : null;
}
