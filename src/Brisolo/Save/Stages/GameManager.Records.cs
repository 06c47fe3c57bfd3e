namespace Brisolo;

/// <summary>What each restaurant remembers, whether the player is there or not.</summary>
public sealed partial class GameManager
{
    /// <summary>Of the main restaurants, by index.</summary>
    public List<InstanceSaveData> InstanceData { get; } = [];

    public List<InstanceSaveData> EventInstanceData { get; } = [];

    public InstanceSaveData? CurInstanceData => GetInstanceData(StageId);

    public InstanceSaveData? GetInstanceData(int stageId) =>
        (IsEventStage(stageId) ? EventInstanceData : InstanceData).ElementAtOrDefault(GetStageIndex(stageId));

    void LoadInstanceData()
    {
        // Without its table the first restaurant still opens, but not as it was: that must not be saved.
        hasLoadFailed |= StageCount < _stageManager.Stages.Count;
        Fill(InstanceData, Math.Max(StageCount, 1), isEventStage: false);
        Fill(EventInstanceData, EventStageCount, isEventStage: true);
    }

    void Fill(List<InstanceSaveData> records, int count, bool isEventStage)
    {
        records.Clear();
        for (int index = 0; index < count; index++)
        {
            var record = new InstanceSaveData { stageId = GetStageId(index, isEventStage) };
            record.Load();
            records.Add(record);
        }
    }
}
