using Vantrel.Statics;

namespace Brisolo;

/// <summary>Which restaurants there are and where the player is. The stage manager knows; everybody asks here.</summary>
public sealed partial class GameManager
{
    StageManager _stageManager = null!;

    /// <summary>The restaurant that the player is in.</summary>
    public Stage CurStage { get; set; } = null!;

    /// <summary>The first restaurant: it stands in the scene from the start.</summary>
    public Stage stage1 => _stageManager.Stages[0];

    /// <summary>The current restaurant, counted from 0; events from 1000.</summary>
    public int StageId
    {
        get => _stageManager.StageId;
        set => _stageManager.StageId = value;
    }

    public int PrevMainStageId
    {
        get => _stageManager.PrevMainStageId;
        set => _stageManager.PrevMainStageId = value;
    }

    public int CurrentEventStageId => _stageManager.CurrentEventStageId;

    public StageData? CurStageData => _stageManager.CurStageData;

    public int StageCount => _stageManager.stageData.Count;

    public int EventStageCount => _stageManager.eventStageData.Count;

    public int OpendedLastStage => _stageManager.OpendedLastStage;

    public int GetMaxStageLevel => _stageManager.GetMaxStageLevel;

    public StageData? GetStageData(int stageId) => _stageManager.GetStageData(stageId);

    public int GetStageIndex() => GetStageIndex(StageId);

    public int GetStageIndex(int stageId) => _stageManager.GetStageIndex(stageId);

    public int GetPrevMainStageIndex() => GetStageIndex(PrevMainStageId);

    public int GetStageId(int stageIndex, bool isEventStage) => _stageManager.GetStageId(stageIndex, isEventStage);

    public bool IsEventStage() => _stageManager.IsEventStage();

    public bool IsEventStage(int stageId) => _stageManager.IsEventStage(stageId);
}
