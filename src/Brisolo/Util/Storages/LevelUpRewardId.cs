namespace Brisolo;

/// <summary>What a new star level opens, as pictures. Texts are found by these numbers.</summary>
public enum LevelUpRewardId
{
    None,
    ZoneUnLock,
    RegionUnLock,
    WorkerSpeedUp,
    WorkerCapacityUp,
    FastEat,
    WorkerChangeInAppearance,
    NewStage,
    NewStructure,
    StageBuffInWorldMap,
    NewVehicle,
    Map,
    CleanBot,
    DistarbingCustumer,
    EventStage,
    SpecialOrder,
    RealEvent,
    RollingQuest,
    StaffDraw,
    Total,
}
