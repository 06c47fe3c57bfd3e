using Vantrel.Statics;

namespace Brisolo;

/// <summary>Hands a restaurant its design numbers: to the people in it, to every station and pad, and to its own row.</summary>
public sealed class StaticDataManager(Stage stage, StageData stageData)
{
    public void Init()
    {
        foreach (IStageObject holder in Holders().ToArray())
            holder.Init();
    }

    // On events the player counts with levels that no restaurant's row tells.
    IEnumerable<IStageObject> Holders() =>
        (stageData.event_stage ? [] : new IStageObject?[] { stage.PlayerUpgradeData, stage.PlayerData })
        .Concat(stage.WorkerDatas.SelectMany(zone => new IStageObject?[] { zone.WorkerUpgradeData, zone.WorkerData }))
        .OfType<IStageObject>()
        .Concat(stage.Object.GetAllInChildren<IStageObject>(includeHidden: true))
        .Concat(stage.StageObjects.SelectMany(zone => zone.nodes).Select(slot => slot.GetUpgradableObject()))
        .Append(stageData);
}
