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

    /// <summary>Gives everybody and everything here the numbers of this restaurant's row.</summary>
    public void Init(StageData data)
    {
        int stageId = data.stage_id;
        PlayerData = new PlayerData(stageId);
        PlayerUpgradeData = new PlayerUpgradeData(stageId);
        WorkerDatas.Clear();
        for (int zone = 0; zone < (int)Zone.Total; zone++)
            WorkerDatas.Add(new WorkerDatas(new WorkerUpgradeData(stageId), new WorkerData(stageId)));
        new StaticDataManager(this, data).Init();
    }
}
