using Brisolo.Save;
using Vantrel.Util;

namespace Brisolo;

/// <summary>
/// Coming to a restaurant: what its record says of the people in it, what stands there, and where the player was. Its
/// stations get their own state back in GameManager.Restoring.cs.
/// </summary>
public sealed partial class GameManager
{
    static readonly Vector3 FacingCamera = new(0, 180, 0);

    public float StageProgress { get; set; }

    /// <summary>For each of the restaurant's rows of goals, how many are reached.</summary>
    public int[] StageFlowIndex { get; set; } = [];

    public int[] ZoneProgressIndex { get; } = new int[2];

    /// <summary>The machines here make one kind of food, so that everything is carried in one pile.</summary>
    public bool IsSingleFoodCarry { get; private set; } = true;

    void SetStageObjects()
    {
        LoadStageObject(StageId);
        CopyPeople(CurInstanceData!);
        IReadOnlyList<StageObjects> zones = CurStage.StageObjects;
        BindRooms();
        for (int zone = 0; zone < zones.Count; zone++)
            BindZone(zone, zones[zone]);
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

    void CopyPeople(InstanceSaveData record)
    {
        StageProgress = record.stageProgress;
        record.zoneProgressIndex.CopyTo(ZoneProgressIndex, 0);
        record.zoneWorkerCount.CopyTo(ZoneWorkerCount, 0);
        record.zoneWorkerMaxCountLevel.CopyTo(ZoneWorkerMaxCountLevel, 0);
        record.zoneWorkerMoveSpeedLevel.CopyTo(ZoneWorkerMoveSpeedLevel, 0);
        PlayerMaxCountLevel = record.playerMaxCountLevel;
        PlayerMoveSpeedLevel = record.playerMoveSpeedLevel;
        PlayerPriceUpLevel = record.playerPriceUpLevel;
    }

    /// <summary>Whoever has achieved something here begins where he was, everybody else at the start.</summary>
    void PlayerSetting()
    {
        InstanceSaveData record = CurInstanceData!;
        Player player = CurStage.Player;
        player.ThisAgent.Enabled = false;
        player.Object.LocalPosition = CurStage.firstPosition;
        player.Object.LocalRotation = Turns.FromAngles(FacingCamera);
        if (record.stageProgress > 0 && PlaceForm.TryRead(record.playerLastPosition, out Vector3 position))
            player.Object.Position = position;
        if (record.stageProgress > 0 && PlaceForm.TryRead(record.playerLastAngle, out Vector3 angles))
            player.Object.Angles = angles;
        player.Zone = record.playerLastZone == nameof(Zone.Zone_2) ? Zone.Zone_2 : Zone.Zone_1;
        player.ThisAgent.Enabled = true;
        Singletons.followCamera?.MoveCamera();
    }
}
