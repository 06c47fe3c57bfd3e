/*
 * Gives callers one place to ask about stages, saves, goals and gates, while the state stays with
 * the features that own it. The properties at the top fetch those features from GameFeatures on
 * first use, and most names below pass straight through them. A few call a static method of a type
 * instead, or go to uiManager, worldMapManager or guideManager. StageId ties the group together:
 * CurInstanceData, the index without an argument and the total-upgrade check all start from it.
 */
using System.Text.Json.Nodes;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Forwards: the stages, their records, goals and stars.</summary>
public sealed partial class GameManager
{
    /// <summary>
    /// The field keyword caches the feature on first read. Before the set is built, Get throws and
    /// nothing is cached, so a later read tries again. Once cached, the reference stays even when
    /// GameFeatures.Live is replaced, so a manager must not be carried over into another game.
    /// </summary>
    public StageManager StageManager => field ??= GameFeatures.Get<StageManager>();
    public CurrentStage Current => field ??= GameFeatures.Get<CurrentStage>();
    public StageSwitch StageSwitch => field ??= GameFeatures.Get<StageSwitch>();
    public GameStart GameStart => field ??= GameFeatures.Get<GameStart>();
    public StageRecords Records => field ??= GameFeatures.Get<StageRecords>();
    public SaveGate SaveGate => field ??= GameFeatures.Get<SaveGate>();
    public GoalFlow Goals => field ??= GameFeatures.Get<GoalFlow>();
    public GoalProgress GoalProgress => field ??= GameFeatures.Get<GoalProgress>();
    public GoalTour GoalTour => field ??= GameFeatures.Get<GoalTour>();
    public GoalGates Gates => field ??= GameFeatures.Get<GoalGates>();
    public EventDoor EventDoor => field ??= GameFeatures.Get<EventDoor>();
    public StageOpenings StageOpenings => field ??= GameFeatures.Get<StageOpenings>();
    public StageEvents StageEvents => field ??= GameFeatures.Get<StageEvents>();

    /// <summary>
    /// CurInstanceData and GetStageIndex() read this afresh on each call, so after an assignment
    /// they answer for the new stage at once.
    /// </summary>
    public int StageId { get => StageManager.StageId; set => StageManager.StageId = value; }
    public int PrevMainStageId { get => StageManager.PrevMainStageId; set => StageManager.PrevMainStageId = value; }
    public int CurrentEventStageId => StageManager.CurrentEventStageId;
    public StageData? CurStageData => StageManager.CurStageData;
    public int StageCount => StageManager.stageData.Count;
    public int EventStageCount => StageManager.eventStageData.Count;
    public int OpendedLastStage => StageManager.OpendedLastStage;
    public int GetMaxStageLevel => StageManager.GetMaxStageLevel;
    public StageData? GetStageData(int stageId) => StageManager.GetStageData(stageId);
    public int GetStageIndex(int stageId) => StageManager.GetStageIndex(stageId);
    /// <summary>
    /// Main and event stages are counted apart, so an index alone does not name a stage; the flag
    /// tells which kind is meant.
    /// </summary>
    public int GetStageId(int stageIndex, bool isEventStage) => StageManager.GetStageId(stageIndex, isEventStage);
    public bool IsEventStage() => StageManager.IsEventStage();
    public bool IsEventStage(int stageId) => StageManager.IsEventStage(stageId);
    public int GetStageIndex() => GetStageIndex(StageId);
    public int GetPrevMainStageIndex() => GetStageIndex(PrevMainStageId);

    public Stage CurStage => Current.Stage;
    public Vector3 StartOfStage => Current.Start;
    public void LoadStageObject(int stageId) => Current.LoadStageObject(stageId);
    public void PlayerEscape() => Current.PlayerEscape();
    public void TrySendStartLevelFirst(int stageId) => CurrentStage.TrySendStartLevelFirst(stageId);
    public void LevelObjectSetting() => StageRestorer.LevelObjectSetting();

    /// <summary>
    /// WarnWhenNothingIsSaved waits for this to turn false before it warns of a failed load, so
    /// whoever sets it must also clear it.
    /// </summary>
    public bool isLoading { get => GameStart.IsLoading; set => GameStart.IsLoading = value; }
    /// <summary>
    /// While this is true, an unforced SaveInstanceData(bool) skips StageMemory.Keep and writes the
    /// record as it stands. With forcedSave the living stage is copied into the record first, and
    /// the record is written only if that copy succeeds.
    /// </summary>
    public bool StageChangeWait => StageSwitch.StageChangeWait;
    public bool StageChange(int stageId, Action? arrived = null) => StageSwitch.StageChange(stageId, arrived);
    public bool IsEndRestore => GameStart.IsEndRestore;

    public List<InstanceSaveData> InstanceData => Records.InstanceData;
    public List<InstanceSaveData> EventInstanceData => Records.EventInstanceData;
    public InstanceSaveData? GetInstanceData(int stageId) => Records.GetInstanceData(stageId);
    /// <summary>
    /// In an expression inside this class the bare name StageData means this JSON object; where a
    /// type is expected, as in CurStageData, it means the class.
    /// </summary>
    public JsonObject StageData => Records.StageData;
    public void StageDataLoad() => Records.StageDataLoad();
    public bool StageDataSave() => Records.StageDataSave();
    /// <summary>
    /// Looked up anew on each read, and null when the stage has no record. Take it into a local, as
    /// SaveInstanceData(bool) does, when several steps must work on the same record.
    /// </summary>
    public InstanceSaveData? CurInstanceData => GetInstanceData(StageId);
    /// <summary>
    /// A call without arguments binds here and not to the overload with the optional flag, since C#
    /// prefers the one that needs no default filled in. OnFocus and OnQuit therefore end up at the
    /// gate.
    /// </summary>
    public void SaveInstanceData() => SaveGate.Ask();

    public int[] StageFlowIndex { get => Goals.Reached; set => Goals.Reached = value; }
    public float StageProgress { get => GoalProgress.Percent; set => GoalProgress.Percent = value; }
    public void StageProgressCheck() => GoalProgress.Count();
    public List<SceneObject> GetFocusGoal() => GoalTour.GetFocusGoal();
    public void FocusGoal(float waitTime) => GoalTour.FocusGoal(waitTime);
    public void FocusGoalButton() => GoalTour.FocusGoalButton();
    public void ActiveFocusGoalButton() => GoalTour.ActiveFocusGoalButton();
    public void ActiveButtons() => GatedButtons.ActiveButtons();
    public void ActiveHrRoomButton(bool isLoadReward) => GatedButtons.ActiveHrRoomButton(isLoadReward);
    public void ActiveShareButton() => uiManager.FeatureButtons.ShowShare();
    public bool CheckHrRoomButtonTime => Gates.CheckHrRoomButtonTime;
    public bool CheckSkinButtonTime => Gates.CheckSkinButtonTime;
    public bool CheckPriceDoubleCheckTime => Gates.CheckSkinButtonTime;
    public bool CheckRollingOfferButtonTime => Gates.CheckRollingOfferButtonTime;
    public bool CheckInviteButtonTime => Gates.CheckInviteButtonTime;
    public bool CheckPlayerTotalUpgradeButtonTime() => Gates.CheckPlayerTotalUpgradeButtonTime(StageId);
    public int ElapsedDay => PlayTimeGates.ElapsedDay;
    public void StartJewelGuide() => JewelGuide.Start();
    public bool CheckVIPCustomerTime => Gates.CheckVIPCustomerTime;
    public bool CheckInterstitialTime() => Gates.CheckInterstitialTime();

    public void ActiveWorldmapButton() => worldMapManager.ActiveWorldmapButton();
    public void WorldMapOpenCheck(int _index) => StageOpenings.WorldMapOpenCheck(_index);
    public void OpenWorldMapButton(bool isLoadReward) => worldMapManager.OpenWorldMapButton(isLoadReward);
    public void ActiveEventStageButton(bool isLoadReward) => EventDoor.ActiveEventStageButton(isLoadReward);
    public TimeSpan GetRemainOpendEventStageTime(int stageId) => EventCalendar.GetRemainOpendEventStageTime(stageId);

    /// <summary>
    /// These are plain delegates, not events: += reads the old value, combines it and writes it
    /// back, while a bare = drops whoever listened before. With no listener the value is null, so
    /// invoke it with a null check.
    /// </summary>
    public Action<bool>? GuideActiveEvent { get => StageEvents.GuideActiveEvent; set => StageEvents.GuideActiveEvent = value; }
    public Action? GuideInActiveEvent { get => StageEvents.GuideInActiveEvent; set => StageEvents.GuideInActiveEvent = value; }
    public Action? GuideNextEvent { get => StageEvents.GuideNextEvent; set => StageEvents.GuideNextEvent = value; }
    public Action? ChangeStageEvent { get => StageEvents.ChangeStageEvent; set => StageEvents.ChangeStageEvent = value; }
    public Action? MoneyObjectChange { get => StageEvents.MoneyObjectChange; set => StageEvents.MoneyObjectChange = value; }
    public void StageGuideActive() => guideManager?.Resume();
}
