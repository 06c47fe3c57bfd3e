using Brisolo.Save;
using Vantrel.BuildTools;
using Vantrel.Util;

namespace Brisolo;

/// <summary>Coming to a restaurant: it is put up, everybody learns what stands in it, and it remembers how it was left.</summary>
public sealed partial class GameManager
{
    void SetStageObjects()
    {
        LoadStageObject(StageId);
        CurStage.CameraAngleSet();
        IReadOnlyList<StageObjects> zones = CurStage.StageObjects;
        BindRooms();
        for (int zone = 0; zone < zones.Count; zone++)
            BindZone(zone, zones[zone]);
        CountTables();
        IsSingleFoodCarry = ZoneCoffeeMachines.SelectMany(machines => machines).DistinctBy(machine => machine.IngredientType).Count() <= 1;
    }

    /// <summary>Puts up the restaurant. Its numbers come first: a pad that wakes asks for its price.</summary>
    void LoadStageObject(int stageId)
    {
        Singletons.objectPoolManager?.StageItemInit(stageId);
        CurStage = stageId == 0 ? stage1 : LoadStored(stageId) ?? ReturnToFirst(stageId);
        CurStage.Object.Active = true;
    }

    Stage? LoadStored(int stageId)
    {
        string path = IsEventStage(stageId) ? $"Stage/StageEvent{GetStageIndex(stageId) + 1:00}" : $"Stage/Stage{stageId + 1:00}";
        Stage? stage = ObjectUtil.LoadAndInstantiate<Stage>(path);
        if (stage != null && GetStageData(stageId) is { } numbers)
            stage.Init(numbers);
        return stage;
    }

    Stage ReturnToFirst(int missingId)
    {
        Log.Error($"Restaurant {missingId} is not there: the player comes to the first one.");
        StageId = 0;
        return stage1;
    }

    /// <summary>Makes the restaurant and everybody in it as the record says. Runs once each time a restaurant is put up.</summary>
    public void LevelObjectSetting()
    {
        StartAtDoorInNewVersion(CurInstanceData!);
        StageMemory.Restore(this, CurInstanceData!);
    }

    /// <summary>In a new version walls may stand where the player stood.</summary>
    void StartAtDoorInNewVersion(InstanceSaveData record)
    {
        string mark = $"Player_Init_{StageId}_{BuildSetting.VERSION}";
        if (Preferences.GetBool(mark))
            return;
        Preferences.SetBool(mark, true);
        record.playerLastPosition = record.playerLastAngle = "";
        record.playerLastZone = nameof(Zone.Zone_1);
    }
}
