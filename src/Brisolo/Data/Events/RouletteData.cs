/*
 * Files wheels by their group column, so that GetDatas returns a whole group in the order its rows
 * were parsed. ParseJson also turns the two type columns into enums, and DataBase.Cleared empties
 * the groups.
 */
using Brisolo.Roulette;
using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>A wheel: what a spin takes, and which slots it has.</summary>
public sealed class RouletteData : Data
{
    static readonly Dictionary<int, List<RouletteData>> _datasByGroupId = [];

    public int group;
    public int roulette_type;
    public int cost_type;
    public int cost_value;
    public int reward_group_id;

    public ERouletteType RouletteType { get; set; }

    public ERouletteCostType CostType { get; set; }

    static RouletteData() => DataBase.Cleared += _datasByGroupId.Clear;

    /// <summary>
    /// Hands out the stored list itself, so changing it changes the group for every caller. An
    /// unknown group gives null.
    /// </summary>
    public static List<RouletteData>? GetDatas(int groupId)
    {
        if (!_datasByGroupId.TryGetValue(groupId, out List<RouletteData>? wheels))
            Log.Error($"[RouletteData - GetDatas] {groupId}에 해당하는 RouletteData가 없습니다. 시트를 확인해주세요.");
        return wheels;
    }

    public override void ParseJson()
    {
        _datasByGroupId.GetOrNew(group).Add(this);
        (RouletteType, CostType) = ((ERouletteType)roulette_type, (ERouletteCostType)cost_type);
        // An undefined number is only logged; the row is already filed and stays.
        if (!Enum.IsDefined(RouletteType))
            Log.Error($"[RouletteData - ParseJson] ID({id}) | roulette_type({roulette_type})값이 유효하지 않습니다.");
        if (!Enum.IsDefined(CostType))
            Log.Error($"[RouletteData - ParseJson] ID({id}) | cost_type({cost_type})값이 유효하지 않습니다.");
    }
}
