using Game.Staff;
using Game.StaffRoom;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>What the people in this restaurant can do, and what it costs to make them better.</summary>
public sealed partial class Stage
{
    /// <summary>None on events.</summary>
    public PlayerData? PlayerData { get; set; }

    public PlayerUpgradeData? PlayerUpgradeData { get; set; }

    /// <summary>By zone.</summary>
    public List<WorkerDatas> WorkerDatas { get; } = [];

    /// <summary>Those who can be hired, by zone, and those who come with something that was bought.</summary>
    public List<StageWorker> ZoneWorkers { get; } = new(2);

    public List<Worker> DecorationWorkers { get; } = [];

    public List<Worker> SkinWorkers { get; } = [];

    public List<Worker> ProductWorkers { get; } = [];

    /// <summary>The named staff, by their index in the staff room.</summary>
    public List<Staff> Staffs { get; } = [];

    /// <summary>All workers and staff who are here now. They enter themselves.</summary>
    public List<Worker> WorkersAtWork { get; } = [];

    public List<Cleaner> Cleaner { get; } = new(2);

    IEnumerable<Worker> Workers => ZoneWorkers.SelectMany(zone => zone.workers).Concat(DecorationWorkers).Concat(SkinWorkers).Concat(ProductWorkers);

    /// <summary>How many items a worker carries.</summary>
    public int WorkerMaxCount(Zone zone)
    {
        int[] levels = WorkerDatas[(int)zone].WorkerData!.MaxCount;
        return BoostedCapacity(levels[LevelIn(levels, gameManager.ZoneWorkerMaxCountLevel, zone)]);
    }

    /// <summary>Metres a second.</summary>
    public float WorkerMoveSpeed(Zone zone)
    {
        float[] levels = WorkerDatas[(int)zone].WorkerData!.MoveSpeed;
        return BoostedSpeed(levels[LevelIn(levels, gameManager.ZoneWorkerMoveSpeedLevel, zone)]);
    }

    public int StaffMaxCount(StaffInst? staff) => staff == null ? 2 : BoostedCapacity(staff.Capacity);

    /// <summary>Of what all owned outfits add together, whoever was drawn gains only whole metres a second.</summary>
    public float StaffMoveSpeed(StaffInst? staff) => staff == null ? 1
        : BoostedSpeed(staff.Speed) - (skinManager.UnlockAbility(ESkinAbilityType.StaffSpeedUp) % 1);

    public int StageStaffMaxCount(StaffRoomInst? staff) => staff == null ? 2 : BoostedCapacity(StaffRoomUpgradeData.GetLevelCapacityData(staff));

    public float StageStaffMoveSpeed(StaffRoomInst? staff) => staff == null ? 1 : BoostedSpeed(StaffRoomUpgradeData.GetLevelSpeedData(staff));

    /// <summary>The worker at work who is nearest to the player, for something that all of them get.</summary>
    public Worker? SelectWorker() => WorkersAtWork
        .Where(static worker => worker.Skin != null)
        .MinBy(worker => Vector3.DistanceSquared(worker.Object.Position, Player.Object.Position));

    void InitPeople(int stageId)
    {
        PlayerData = new PlayerData(stageId);
        PlayerUpgradeData = new PlayerUpgradeData(stageId);
        WorkerDatas.Clear();
        for (int zone = 0; zone < (int)Zone.Total; zone++)
            WorkerDatas.Add(new WorkerDatas(new WorkerUpgradeData(stageId), new WorkerData(stageId)));
    }

    // Where staff is drawn instead of hired, nobody trains the workers of a zone.
    static int LevelIn<T>(T[] values, int[] levels, Zone zone) => !gameManager.IsStaffHired ? 0 : Math.Min(levels[(int)zone], values.Length - 1);

    static int BoostedCapacity(int own) => (int)MathF.Ceiling(own * gameManager.CurWorkerCapacityBoost) + (int)SkinBonus(ESkinAbilityType.StaffCapUp);

    static float BoostedSpeed(float own) => (own * gameManager.CurWorkerMoveSpeedBoost) + SkinBonus(ESkinAbilityType.StaffSpeedUp);

    static float SkinBonus(ESkinAbilityType ability) => skinManager.OrNull()?.BonusOf(ability) ?? 0;
}
