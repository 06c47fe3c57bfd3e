using Game.Staff;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Enough people work here, however they came: hired, drawn as staff, or with an outfit, a decoration or an offer.</summary>
public sealed class WorkerExpandCondition(EExpandConditionType conditionType, int conditionMeetCount, string localeKey) : IExpandableCondition
{
    public bool CheckCondition(int stageId) => GetAchievementConditionCount(stageId) >= conditionMeetCount;

    public EExpandConditionType GetConditionType() => conditionType;

    /// <summary>Of a restaurant that is not open now, only hired workers and named staff are known.</summary>
    public int GetAchievementConditionCount(int stageId) =>
        stageId == gameManager.StageId ? gameManager.CurStage.WorkersAtWork.Count
        : StaffManager.IsOn ? StaffManager.Formation.StaffOf(stageId).Count()
        : Math.Max(gameManager.GetInstanceData(stageId)?.zoneWorkerCount[0] ?? 0, StaffRoomData.StaffOf(stageId).Count(static staff => staff.IsUnlock));

    public int GetConditionCount() => conditionMeetCount;

    public string GetConditionText(int stageId) => $"{GetAchievementConditionCount(stageId)} / {conditionMeetCount}";

    /// <summary>Drawn staff works only in a slot: whoever has people enough lacks those.</summary>
    public string GetLocaleKey() =>
        !StaffManager.IsOn || !StaffManager.Inventory.IsAnybodyWaiting ? localeKey
        : StaffManager.IsSlotWanted ? LocaleKey.EXPAND_CONDITION_VACANCY
        : LocaleKey.EXPAND_CONDITION_POST;
}
