/*
 * Looks up a restaurant's condition by its id and zone, and passes each question on to the
 * condition found. The condition counts anew at each call, so answers can change from one call to
 * the next. The overloads without a restaurant id ask about the one that is open now.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>What each restaurant needs before it may grow beyond a zone. Without a row here it never does.</summary>
public static class ExpandConditionManager
{
    const int STAGE0_Zone1_CONDISITON_COUNT = 3;

    /// <summary>
    /// Only zone 1 of restaurant 0 has a row. With 2 people there the text is "2 / 3" and the
    /// condition fails; with 3 it is met.
    /// </summary>
    static readonly Dictionary<(int StageId, Zone Zone), IExpandableCondition> _conditionList = new()
    {
        [(0, Zone.Zone_1)] = new WorkerExpandCondition(EExpandConditionType.Worker, STAGE0_Zone1_CONDISITON_COUNT, LocaleKey.EXPAND_CONDITION_WORKER),
    };

    static int StageId => gameManager.StageId;

    public static bool IsMeetCondition(Zone zone) => IsMeetCondition(StageId, zone);

    public static bool IsMeetCondition(int stageId, Zone zone) => Find(stageId, zone)?.CheckCondition(stageId) ?? false;

    public static EExpandConditionType GetConditionType(int stageId, Zone zone) => Find(stageId, zone)?.GetConditionType() ?? EExpandConditionType.None;

    public static SpriteId GetTypeSpriteId(int stageId, Zone zone) =>
        GetConditionType(stageId, zone) == EExpandConditionType.Worker ? SpriteId.Staff : SpriteId.Total;

    public static SpriteId GetTypeSpriteIdInGame(Zone zone) =>
        GetConditionType(StageId, zone) == EExpandConditionType.Worker ? SpriteId.StaffInGame : SpriteId.Total;

    public static string GetConditionLocaleKey(int stageId, Zone zone) => Find(stageId, zone)?.GetLocaleKey() ?? "";

    /// <summary>
    /// Fixed to zone 1 of the open restaurant; in restaurant 1, which has no row, this logs an
    /// error and gives 0.
    /// </summary>
    public static int GetConditionCount() => GetConditionCount(StageId, Zone.Zone_1);

    public static int GetConditionCount(int stageId, Zone zone) => Find(stageId, zone)?.GetConditionCount() ?? 0;

    public static string GetConditionText() => GetConditionText(StageId, Zone.Zone_1);

    public static string GetConditionText(int stageId, Zone zone) => Find(stageId, zone)?.GetConditionText(stageId) ?? "0 / 0";

    /// <summary>
    /// Null for a missing row, which callers turn into false, None, 0 or an empty text. The error
    /// is logged at each such lookup.
    /// </summary>
    static IExpandableCondition? Find(int stageId, Zone zone)
    {
        if (!_conditionList.TryGetValue((stageId, zone), out IExpandableCondition? condition))
            Log.Error("ExpandCondition isn't exist");
        return condition;
    }
}
