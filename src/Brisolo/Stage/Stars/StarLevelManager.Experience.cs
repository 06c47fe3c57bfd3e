using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// Counting stars. A pad gives its stars with the last coin, without raising the level; only when the thing stands there
/// the level rises, and the stars fly to the bar.
/// </summary>
public static partial class StarLevelManager
{
    public static void AcquireExp(EStarLevelFacilityType type, Vector3 position, bool isBasic) =>
        AddExp(gameManager.StageId, StarLevelHelper.GetExp(type, isBasic), levelUp: true, isRefreshUI: true, position);

    public static void AcquireExp(int addExp, Vector3 position) => AddExp(gameManager.StageId, addExp, levelUp: true, isRefreshUI: true, position);

    /// <summary>Gives the stars of a facility that was paid with a video.</summary>
    public static void AddExp(EStarLevelFacilityType type) => AddExp(type, isBasic: true, levelup: true);

    public static void AddExp(EStarLevelFacilityType type, bool isBasic, bool levelup) =>
        AddExp(gameManager.StageId, StarLevelHelper.GetExp(type, isBasic), levelup, isRefreshUI: false, default);

    /// <summary>
    /// Gives stars to a restaurant. Without <paramref name="levelUp"/> they may exceed what its level asks for: the next
    /// call that may raise the level catches up.
    /// </summary>
    public static void AddExp(int stageId, int addExp, bool levelUp, bool isRefreshUI, Vector3 position)
    {
        if (gameManager.GetInstanceData(stageId) is not { } record)
            return;
        record.stageStarExp += addExp;
        if (levelUp)
            RaiseLevel(record);
        if (isRefreshUI && stageId == gameManager.StageId)
            Show(record, position);
    }

    /// <summary>Sees that a restaurant has at least <paramref name="exp"/> stars, and the level that goes with them.</summary>
    public static void RaiseExpTo(InstanceSaveData record, int exp) =>
        AddExp(record.stageId, Math.Max(exp - record.stageStarExp, 0), levelUp: true, isRefreshUI: false, default);

    static void RaiseLevel(InstanceSaveData record)
    {
        int need;
        while (record.stageStarExp >= (need = StarLevelHelper.GetNeedExp(record.stageId, record.stageStarLevel)))
        {
            int next = StarLevelHelper.GetNeedExp(record.stageId, record.stageStarLevel + 1);
            if (next < need)
            {
                // The last level: it is full, and stays so.
                record.stageStarExp = need;
                return;
            }

            if (next == 0)
                return;
            record.stageStarLevel++;
            StarLevelUpManager.Reward(record);
            if (record.stageId == gameManager.CurrentEventStageId)
                EventStageQuestEventTrigger.EventOccurred(EQuestConditionType.QCN_E_PROGRESS, 1);
        }
    }

    static void Show(InstanceSaveData record, Vector3 position)
    {
        bool isLevelUp = StarLevelUpManager.Open(record.stageId);
        int need = StarLevelHelper.GetNeedExp(record.stageId, record.stageStarLevel);
        uiManager.ProgressUI.Set(isLevelUp, record.stageStarLevel, record.stageStarExp, need, position, isAnimationDelayTime: true);
    }
}
