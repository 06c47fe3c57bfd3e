using System.Text.Json.Nodes;
using Brisolo.Scripting;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// Knows all restaurants and which one the player is in. Main restaurants are numbered from 0, those of events from
/// 1000; among their own kind both count from 0, as an index.
/// </summary>
public sealed class StageManager : Component, IFeature, ITellsState
{
    public const int EVENT_STAGE_START_ID = 1000;
    const int ERROR_STAGE_ID = 270;
    const string CurrentStageKey = "StageIndex";
    const string PrevMainStageKey = "PrevMainStageId";

    readonly Dictionary<int, StageData> _originDataSet = [];

    int _stageId;
    int _prevMainStageId;

    public List<StageData> stageData { get; } = [];

    public List<StageData> eventStageData { get; } = [];

    /// <summary>The restaurant of the present event.</summary>
    public int CurrentEventStageId => EVENT_STAGE_START_ID;

    public int GetEventStartID => EVENT_STAGE_START_ID;

    public int StageId
    {
        get => _stageId == ERROR_STAGE_ID ? _stageId = 0 : _stageId;
        set => Preferences.SetInt(CurrentStageKey, _stageId = value);
    }

    /// <summary>Where the player returns to from an event.</summary>
    public int PrevMainStageId
    {
        get => _prevMainStageId;
        set => Preferences.SetInt(PrevMainStageKey, _prevMainStageId = value);
    }

    public StageData? CurStageData => GetStageData(StageId);

    /// <summary>The number, from 1, of the last restaurant that the player has opened without leaving one out.</summary>
    public int OpendedLastStage
    {
        get
        {
            int number = 1;
            while (number < stageData.Count && IsOpened(number))
                number++;
            return number;
        }
    }

    /// <summary>For developers: the number, from 1, of the furthest restaurant that a cheat has opened.</summary>
    public int OpendedLastStageCheat { get; internal set; } = 1;

    public int GetMaxStageLevel => Math.Max(stageData.Count - 1, 0);

    /// <summary>What one note is worth in the current stage. Prices and earnings are counted in notes.</summary>
    public int MoneyUnit => MoneyUnitOf(StageId);

    bool IFeature.IsVital => true;

    /// <summary>The world map marks a stage when it opens.</summary>
    public static bool IsOpened(int stageId) => Preferences.GetBool($"Stage_{stageId}");

    public static void MarkOpened(int stageId) => Preferences.SetBool($"Stage_{stageId}", true);

    /// <summary>Sorts the rows of the table into main and event stages.</summary>
    public void Init()
    {
        UnInit();
        foreach (StageData row in DataBase.GetValuesToList<StageData>(DataBase.TYPE_BY.ID))
        {
            if (!_originDataSet.TryAdd(row.stage_id, row))
                Log.Error($"There are two rows for stage {row.stage_id}.");
            else
                (row.event_stage ? eventStageData : stageData).Add(row);
        }
    }

    public void UnInit()
    {
        _originDataSet.Clear();
        stageData.Clear();
        eventStageData.Clear();
    }

    /// <summary>Back to where the player was, as far as that still exists. A start never lands on an event.</summary>
    public void ReturnToLastStage()
    {
        PrevMainStageId = Math.Clamp(Preferences.GetInt(PrevMainStageKey), 0, GetMaxStageLevel);
        int last = Preferences.GetInt(CurrentStageKey);
        StageId = last >= EVENT_STAGE_START_ID ? PrevMainStageId : Math.Clamp(last, 0, GetMaxStageLevel);
    }

    /// <summary>Whether there is such a stage; the log tells when there is none.</summary>
    public bool IsExsitStageId(int stageId) => Find(stageId, "id") != null;

    public int GetStageIndex(int stageId) => IsExsitStageId(stageId) ? stageId % EVENT_STAGE_START_ID : 0;

    public int GetStageId(int stageIndex, bool isEventStage) => isEventStage ? stageIndex + EVENT_STAGE_START_ID : stageIndex;

    public bool IsEventStage() => IsEventStage(StageId);

    public bool IsEventStage(int id) => Find(id, "id") is { event_stage: true };

    /// <summary>See <see cref="EventCalendar.IsOpenEventStage"/>: asking may begin a run.</summary>
    public bool IsOpenEventStage() => EventCalendar.IsOpenEventStage(CurrentEventStageId);

    public StageData? GetStageData(int stageId) => Find(stageId, "stageId");

    public int MoneyUnitOf(int stageId) => Math.Max(GetStageData(stageId)?.money_unit ?? 1, 1);

    /// <summary>How many of this restaurant's notes an amount makes, a started one included.</summary>
    public int GetMoneyCount(long money) => (int)((money + MoneyUnit - 1) / MoneyUnit);

    void IFeature.Load()
    {
        Init();
        ReturnToLastStage();
    }

    StageData? Find(int stageId, string name)
    {
        if (_originDataSet.TryGetValue(stageId, out StageData? row))
            return row;
        Log.Warning($"{name} : {stageId} does not exist in originDataSet");
        return null;
    }

    void ITellsState.TellState(JsonObject state) =>
        state["stagesOpen"] = new JsonArray([.. Enumerable.Range(0, stageData.Count).Where(static id => id == 0 || Common.Helper.IsStageOpend(id))]);
}
