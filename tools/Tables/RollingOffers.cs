using Vantrel.Statics;
using static Vantrel.Statics.ERewardType;

namespace Brisolo.Tables;

/// <summary>
/// The boxes of the rolling offer. They hold the same in every restaurant, so each has something that keeps its worth. A free
/// box follows every video, and the best comes last. Tokens are had nowhere else: one whole chain pays for the outfit that costs them.
/// </summary>
public static class RollingOffers
{
    static readonly Box[][] Groups =
    [
        [
            Free(Income(1), (Jewel, 1)),
            Free((PlayerSpeedBuff, 3)),
            Video((Jewel, 3), Income(2)),
            Free((WorkerSpeedBuff, 5)),
            Video((Jewel, 4), (PlayerCapacityBuff, 5)),
            Free((Jewel, 2), Income(2)),
        ],
        [
            Free((FastEatBuff, 5)),
            Video((Jewel, 5), (WorkerCapacityBuff, 10)),
            Free((Token, 10), Income(4)),
            Video((Jewel, 5), (CleanBotTimePlus, 10)),
            Free((PlayerSpeedBuff, 5)),
            Free((Jewel, 3), Income(4)),
        ],
        [
            Video((Jewel, 6), (WorkerSpeedBuff, 10)),
            Free((Token, 10), (PlayerCapacityBuff, 10)),
            Video((Jewel, 8), Income(8)),
            Free((Token, 10), (FastEatBuff, 10)),
            Video((Jewel, 8), (PlayerSpeedBuff, 10)),
            Free((Jewel, 15), Income(15), (CleanBotTimePlus, 15)),
        ],
    ];

    public static Table Rows()
    {
        var table = new Table(
            nameof(RollingOfferData),
            ("id", ""),
            ("group", "from 1; the window shows one at a time"),
            ("order", "its place in the group, from 1"),
            ("offer_type", "1 free, 2 a video"),
            ("reward_type_01", "1 money, 2 jewels, 4 tokens, 101 to 106 boosts"),
            ("reward_value_01", "how much; minutes of a boost"),
            ("reward_type_02", ""),
            ("reward_value_02", ""),
            ("reward_type_03", ""),
            ("reward_value_03", ""));

        int id = 0;
        foreach ((int group, Box[] boxes) in Groups.Index())
        {
            foreach ((int order, Box box) in boxes.Index())
                table.Add([++id, group + 1, order + 1, (int)box.Cost,
                    .. box.Rewards.SelectMany(reward => new object[] { (int)reward.Type, reward.Value })]);
        }

        return table;
    }

    static Box Free(params (ERewardType, int)[] rewards) => new(ECostType.Free, rewards);

    static Box Video(params (ERewardType, int)[] rewards) => new(ECostType.AD, rewards);

    /// <summary>What a young first restaurant earns in <paramref name="minutes"/>.</summary>
    static (ERewardType, int) Income(double minutes) => (ERewardType.Money, Curve.Income(0, minutes) * Curve.MoneyUnit(0));

    sealed record Box(ECostType Cost, (ERewardType Type, int Value)[] Rewards);
}
