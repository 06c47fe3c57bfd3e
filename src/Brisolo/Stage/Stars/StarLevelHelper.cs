using Vantrel.Statics;

namespace Brisolo;

/// <summary>What the star levels of a restaurant ask for and bring; and the way to give stars that fly to the star bar.</summary>
public static class StarLevelHelper
{
    static Action<EStarLevelFacilityType, Vector3, bool>? _listener;
    static Action<int, Vector3>? _listenerValue;

    public static int GetStarLevelId(int stageId, int starLevel) => StarLevelData.IdOf(stageId, starLevel);

    /// <summary>All stars together that end a level; 0 when there is no such level.</summary>
    public static int GetNeedExp(int stageId, int level) => RowOf(stageId, level)?.Exp ?? 0;

    /// <summary>The currencies that a level brings; nothing when there is no such level.</summary>
    public static void GetCurrencyReward(
        int stageId, int level, out ECurrencyType type1, out int type1value, out ECurrencyType type2, out int type2value) =>
        (type1, type1value, type2, type2value) = RowOf(stageId, level) is { } row
            ? (row.CurrencyRewardType1, row.CurrencyRewardValue1, row.CurrencyRewardType2, row.CurrencyRewardValue2)
            : default;

    /// <summary>How many levels a restaurant has, those beyond its last one included.</summary>
    public static int GetMaxStarLevel(int stageId) => RowsOf(stageId).Count();

    /// <summary>How many levels can be reached: the stars that they ask for rise up to there.</summary>
    public static int GetMaxStarLevelInGroup(int stageId)
    {
        int need = 0;
        return RowsOf(stageId).TakeWhile(row => row.Exp > need && (need = row.Exp) > 0).Count();
    }

    /// <summary>The stars of all its levels added up: more than enough for the last one.</summary>
    public static int GetMaxExp(int stageId) => RowsOf(stageId).Sum(static row => row.Exp);

    /// <summary>The level at which the next restaurant opens.</summary>
    public static int GetNewStageLevel(int stageId) =>
        StarLevelData.NewStageRewardLevel.TryGetValue(stageId, out int level) ? level : GetMaxStarLevelInGroup(stageId);

    /// <summary>The stars for building something, more of them in a look that was won by a video.</summary>
    public static int GetExp(EStarLevelFacilityType type, bool isBasic) =>
        StarExpData.Data.GetValueOrDefault(type) is { } stars ? (isBasic ? stars.Exp : stars.ExpRv) : 0;

    /// <summary>One of the plots of land.</summary>
    public static bool IsLockArea(EStarLevelRewardType reward) => reward is >= EStarLevelRewardType.Region0UnLock and <= EStarLevelRewardType.Region8UnLock;

    /// <summary>One of the new rooms.</summary>
    public static bool IsLockSpecialArea(EStarLevelRewardType reward) => reward is EStarLevelRewardType.Zone1Unlock or EStarLevelRewardType.Zone2Unlock;

    public static void Register(Action<EStarLevelFacilityType, Vector3, bool> listener) => _listener += listener;

    public static void UnRegister(Action<EStarLevelFacilityType, Vector3, bool> listener) => _listener -= listener;

    public static void RegisterValue(Action<int, Vector3> listener) => _listenerValue += listener;

    public static void UnRegisterValue(Action<int, Vector3> listener) => _listenerValue -= listener;

    /// <summary>Gives the stars of a facility. They fly from that place in the world.</summary>
    public static void AcquireExp(EStarLevelFacilityType type, Vector3 position, bool isBasic) => _listener?.Invoke(type, position, isBasic);

    /// <summary>Gives <paramref name="value"/> stars. With 0, those that were paid for before are counted now, and fly from that place.</summary>
    public static void AcquireExp(int value, Vector3 position) => _listenerValue?.Invoke(value, position);

    internal static StarLevelInfo? RowOf(int stageId, int level) => StarLevelData.Data.GetValueOrDefault(StarLevelData.IdOf(stageId, level));

    static IEnumerable<StarLevelInfo> RowsOf(int stageId)
    {
        for (int level = 0; RowOf(stageId, level) is { } row; level++)
            yield return row;
    }
}
