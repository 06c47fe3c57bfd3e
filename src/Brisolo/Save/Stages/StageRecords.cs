using System.Text.Json.Nodes;
using Brisolo.Game.Util;
using Brisolo.Save;

namespace Brisolo;

/// <summary>
/// The record of each stage, whether the player is there or not, and the file in which all of them lie. While the game
/// runs the live stage is the truth; a save copies it into its record and writes that.
/// </summary>
public sealed class StageRecords : IFeature
{
    /// <summary>Of the main stages, by index.</summary>
    public List<InstanceSaveData> InstanceData { get; } = [];

    public List<InstanceSaveData> EventInstanceData { get; } = [];

    /// <summary>The file as it lies on the disk: each stage's record under its id.</summary>
    public JsonObject StageData { get; private set; } = [];

    bool IFeature.IsVital => true;

    public InstanceSaveData? GetInstanceData(int stageId) =>
        (gameManager.IsEventStage(stageId) ? EventInstanceData : InstanceData).ElementAtOrDefault(gameManager.GetStageIndex(stageId));

    public void StageDataLoad() => StageData = StageFile.Load() ?? StageData;

    /// <summary>Saves the records, with the rest of the game, at the end of this frame. False when nothing can be written, or must be.</summary>
    public bool StageDataSave()
    {
        Storage.Save();
        return gameManager.SaveGate.IsOpen && Storage.CanSave;
    }

    internal void Write() => FileIOUtil.Save(StageFile.Name, JsonText.Of(StageData));

    /// <summary>A record that could only be half filled is not written.</summary>
    internal void SaveCurrent()
    {
        if (gameManager.CurInstanceData is { } record && Guard.Try(() => StageMemory.Keep(gameManager, record), nameof(gameManager.SaveInstanceData)))
            record.Save();
    }

    /// <summary>Even with a file that can't be read, and without the table of stages, the first stage gets a record to play with.</summary>
    void IFeature.Load()
    {
        Fill(InstanceData, Math.Max(gameManager.StageCount, 1), isEventStage: false);
        Fill(EventInstanceData, gameManager.EventStageCount, isEventStage: true);
        StageDataLoad();
        foreach (InstanceSaveData record in InstanceData.Concat(EventInstanceData))
        {
            record.Load();
            if (StarLevelHelper.GetMaxStarLevel(record.stageId) is > 0 and var levels)
                record.stageStarLevel = Repairs.Clamp(record.stageStarLevel, 0, levels - 1, nameof(record.stageStarLevel));
        }
    }

    static void Fill(List<InstanceSaveData> records, int count, bool isEventStage) =>
        records.AddRange(Enumerable.Range(0, count).Select(index => new InstanceSaveData { stageId = gameManager.GetStageId(index, isEventStage) }));
}
