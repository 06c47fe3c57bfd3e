using Vantrel.Statics;

namespace Brisolo;

/// <summary>Fills every <see cref="IStageObject"/> of a stage from the tables: its people, stations, pads and its own row.</summary>
public sealed class StaticDataManager(Stage stage, StageData stageData)
{
    public void Init()
    {
        foreach (IStageObject holder in Holders().ToArray())
            holder.Init();
    }

    // Event stages have no rows for the player: there he uses his total levels.
    IEnumerable<IStageObject> Holders() =>
        (stageData.event_stage ? [] : new IStageObject?[] { stage.PlayerUpgradeData, stage.PlayerData })
        .Concat(stage.WorkerDatas.SelectMany(zone => new IStageObject?[] { zone.WorkerUpgradeData, zone.WorkerData }))
        .OfType<IStageObject>()
        .Concat(stage.Object.GetAllInChildren<IStageObject>(includeHidden: true))
        .Concat(stage.StageObjects.SelectMany(zone => zone.nodes).Select(slot => slot.GetUpgradableObject()))
        .Append(stageData);
}
