/*
 * Files the rewards by id and by stage as their rows are parsed. A lookup by stage gives null when
 * there are no rewards.
 */
using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>A reward for having unlocked <see cref="need_count"/> staff of a restaurant. Stages count from 1 here.</summary>
public sealed class StaffRoomRewardData : Data
{
    public int need_count;
    public int order;
    public int reward_type;
    public int reward_value;
    public int stage;

    static StaffRoomRewardData() => DataBase.Cleared += static () =>
    {
        Data.Clear();
        StageData.Clear();
    };

    public static Dictionary<int, StaffRoomRewardData> Data { get; } = [];

    public static Dictionary<int, List<StaffRoomRewardData>> StageData { get; } = [];

    public static List<StaffRoomRewardData>? GetStaffRewards(int stage) => StageData.GetValueOrDefault(stage);

    /// <summary>
    /// The stage counts from 1 but the index from 0: (1, 0) is the first reward of the first
    /// restaurant. An index outside the list gives null.
    /// </summary>
    public static StaffRoomRewardData? GetStaffReward(int stage, int index) => GetStaffRewards(stage)?.ElementAtOrDefault(index);

    public override void ParseJson()
    {
        Data.Add(id, this);
        // Appended in the order of the rows; the order column plays no part in it.
        StageData.GetOrNew(stage).Add(this);
    }
}
