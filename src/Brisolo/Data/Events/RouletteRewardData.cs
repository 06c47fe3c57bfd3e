/*
 * Sorts wheel slots by group into two stores: ordinary ones by their order, and one replacement
 * for a negative order. GetDatas and GetReplaceDatas read them through Find, which logs the
 * asker's name and returns null for an unknown group.
 */
using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>A slot of a wheel. One with a negative order stands in for the time without adverts, for players who have none anyway.</summary>
public sealed class RouletteRewardData : Data
{
    static readonly Dictionary<int, SortedList<int, RouletteRewardData>> _datasByGroupId = [];
    static readonly Dictionary<int, RouletteRewardData> _noAdsReplaceDataByGroupId = [];

    public int group_id;
    public int order;
    public int reward_type;
    public int reward_value;
    public int weight;

    public ERewardType RewardType { get; set; }

    static RouletteRewardData() => DataBase.Cleared += static () =>
    {
        _datasByGroupId.Clear();
        _noAdsReplaceDataByGroupId.Clear();
    };

    /// <summary>In their order, as a new list.</summary>
    public static List<RouletteRewardData>? GetDatas(int groupId) => Find(_datasByGroupId, groupId, nameof(GetDatas))?.Values.ToList();

    public static RouletteRewardData? GetReplaceDatas(int groupId) => Find(_noAdsReplaceDataByGroupId, groupId, nameof(GetReplaceDatas));

    public override void ParseJson()
    {
        // Runs for a replacement row too, so a group with nothing else gives an empty list from
        // GetDatas, not null.
        SortedList<int, RouletteRewardData> slots = _datasByGroupId.GetOrNew(group_id);
        // Orders 2, 0 and -1 give the slots 0 and 2 and one replacement. A repeated order
        // overwrites the earlier slot, but a group's first replacement is kept.
        if (order >= 0)
            slots[order] = this;
        else
            _noAdsReplaceDataByGroupId.TryAdd(group_id, this);

        RewardType = (ERewardType)reward_type;
        if (!Enum.IsDefined(RewardType))
            Log.Error($"[RouletteRewardData - ParseJson] ID({id}) | reward_type({reward_type})값이 유효하지 않습니다.");
    }

    static T? Find<T>(Dictionary<int, T> groups, int groupId, string asker)
        where T : class
    {
        if (!groups.TryGetValue(groupId, out T? found))
            Log.Error($"[RouletteRewardData - {asker}] {groupId}에 해당하는 RouletteRewardData가 없습니다. 시트를 확인해주세요.");
        return found;
    }
}
