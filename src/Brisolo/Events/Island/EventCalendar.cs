using Brisolo.Save;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// When an event is open: for a week from the moment the player first hears of it, then closed for a week. Each run starts
/// from nothing.
/// </summary>
public static class EventCalendar
{
    const int EVENT_STAGE_MAX_OPENING_DAYS = 7;
    const int EVENT_STAGE_COOLTIME_DAY = 7;
    const int PrizeSkinId = (int)ERewardType.Skin16;

    static readonly TimeSpan OpenTime = TimeSpan.FromDays(EVENT_STAGE_MAX_OPENING_DAYS);
    static readonly TimeSpan Cycle = OpenTime + TimeSpan.FromDays(EVENT_STAGE_COOLTIME_DAY);

    /// <summary>A run that an older version began may lie in the future after a journey, but never so far.</summary>
    static readonly TimeSpan LongestJourneyBack = TimeSpan.FromDays(1.5);

    /// <summary>
    /// Asking begins the first run, and wipes an old one when the next is due. Never ask while the player is there: it would
    /// be wiped under him.
    /// </summary>
    public static bool IsOpenEventStage(int stageId)
    {
        if (StartOf(stageId) is { } start)
        {
            // Negative when the clock was set back.
            TimeSpan passed = Calendar.UtcNow - start;
            if (passed.Ticks % Cycle.Ticks >= OpenTime.Ticks)
                return false;
            if (passed > -LongestJourneyBack && passed < Cycle)
                return true;
            ResetData(stageId);
            if (passed >= Cycle && stageId == StageManager.EVENT_STAGE_START_ID && skinManager.HasSkin(PrizeSkinId))
                return false;
        }

        SetFirstDateOpenEventStage(stageId);
        return true;
    }

    /// <summary>Whether a run has ever begun.</summary>
    public static bool IsOpenedEventStage(int stageId) => Preferences.Has(KeyOf(stageId));

    public static DateTime GetFirstDateOpenEventStage(int stageId) => StartOf(stageId) ?? Calendar.UtcNow;

    public static void SetFirstDateOpenEventStage(int stageId) => StoredDate.Write(KeyOf(stageId), Calendar.UtcNow);

    public static DateTime GetExpiredDateEventStage(int stageId) => GetFirstDateOpenEventStage(stageId) + OpenTime;

    /// <summary>Negative once the run is over.</summary>
    public static TimeSpan GetRemainOpendEventStageTime(int stageId) => GetFirstDateOpenEventStage(stageId) - Calendar.UtcNow + OpenTime;

    /// <summary>Takes away all that was built, earned and counted there.</summary>
    public static void ResetData(int stageId)
    {
        InstanceSaveData? record = gameManager.GetInstanceData(stageId);
        record?.Clear();
        record?.Delete();
        gameManager.DeleteEventData(stageId);
        GameFeatures.Get<EventStageQuestManager>().EmptyData();
    }

    static string KeyOf(int stageId) => $"fd_STAGE_{stageId}";

    static DateTime? StartOf(int stageId) => StoredDate.Read(KeyOf(stageId));
}
