using Brisolo.Content;

namespace Brisolo;

/// <summary>
/// Which main stages the player may enter. A stage is closed, then earned by the star level of the one before it, and
/// opened when the map has shown the way there. A stage without a layout stays closed whatever is earned.
/// </summary>
public sealed class StageOpenings : IFeature
{
    /// <summary>Earned stages that the map is to reveal when it next opens.</summary>
    public HashSet<int> worldMapNewStage { get; } = [];

    public int OpenCount
    {
        get
        {
            int count = 0;
            for (int stageId = 0; stageId < gameManager.StageCount; stageId++)
                count += IsOpen(stageId) ? 1 : 0;
            return count;
        }
    }

    public static bool IsOpen(int stageId) =>
        stageId == 0 || stageId == gameManager.StageId || (StageManager.IsOpened(stageId) && StageLayouts.Has(stageId));

    public static bool IsEarned(int stageId) =>
        StageLayouts.Has(stageId) && stageId < gameManager.StageCount
        && gameManager.InstanceData.ElementAtOrDefault(stageId - 1) is { isRewardNewStage: true };

    public void StageOpen(int stageId)
    {
        worldMapNewStage.Remove(stageId);
        StageManager.MarkOpened(stageId);
        gameManager.Offline.StartEarning(stageId);
        gameManager.Wallet.ForgetNewestStage();
        gameManager.UnlockSkinsOf(stageId);
    }

    /// <summary>Has the map reveal a stage, if it is earned and still closed.</summary>
    public void MarkIfEarned(int stageId)
    {
        if (IsEarned(stageId) && !IsOpen(stageId))
            worldMapNewStage.Add(stageId);
    }

    /// <summary>A stage that has the star level for the next one but never got that reward opens it at once.</summary>
    public void WorldMapOpenCheck(int _index)
    {
        int next = _index + 1;
        if (next >= gameManager.StageCount || IsOpen(next) || !StageLayouts.Has(next))
            return;
        InstanceSaveData record = gameManager.InstanceData[_index];
        if (record.stageStarLevel < StarLevelHelper.GetNewStageLevel(_index))
            return;
        if (record.isRewardNewStage)
        {
            worldMapNewStage.Add(next);
            return;
        }

        record.isRewardNewStage = true;
        record.Save();
        StageOpen(next);
    }

    /// <summary>The player may have earned a stage, and left the game in another restaurant before he looked at the map.</summary>
    void IFeature.Load()
    {
        StageManager.MarkOpened(0);
        for (int stageId = 1; stageId < gameManager.StageCount; stageId++)
            MarkIfEarned(stageId);
    }
}
