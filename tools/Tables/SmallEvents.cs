/*
 * Builds the tables behind the wheel, the courier's rounds and the rolling quests. Make runs the
 * builders; apart from the two wheels, which are written out by hand, they walk a constant list
 * and turn positions in it into ids. No changing state is shared, but numbers tie the tables
 * together: a wheel's reward_group_id must equal a group_id among the slots, and Chain must name
 * ids that RollingQuests hands out.
 */
using Brisolo.Roulette;
using Vantrel.Statics;
using static Vantrel.Statics.ERewardType;
using static Vantrel.Statics.ERollingQuestType;

namespace Brisolo.Tables;

/// <summary>The prizes of the wheel, the courier and the rolling quests. Money counts in what a star level pays: half a minute of income.</summary>
public static class SmallEvents
{
    internal const ERewardType Cash = ERewardType.Money;
    internal const string TypeMeaning = "1 money, 2 jewels, 101 to 106 boosts";
    internal const string ValueMeaning = "times the money of a star level; jewels; minutes";

    /// <summary>Clockwise, with chances in percent. Even doubled, a spin brings fewer jewels than it costs.</summary>
    static readonly (ERewardType Type, int Value, int Weight)[] Slots =
    [
        (Jewel, 10, 2), (Cash, 1, 24), (PlayerSpeedBuff, 3, 13), (Jewel, 2, 16),
        (Cash, 4, 6), (FastEatBuff, 3, 12), (Cash, 2, 15), (PlayerCapacityBuff, 3, 12),
    ];

    /// <summary>
    /// The place of a round in this list, plus one, becomes its group, and the place of a prize
    /// within it, plus one, its stop. A round added at the end gets the next group by itself.
    /// </summary>
    static readonly (ERewardType Type, int Value)[][] Rounds =
    [
        [(Cash, 3), (PlayerSpeedBuff, 10), (Jewel, 5), (FastEatBuff, 10), (Cash, 6), (Jewel, 20)],
        [(Jewel, 4), (Cash, 4), (PlayerCapacityBuff, 10), (Cash, 6), (WorkerSpeedBuff, 15), (Jewel, 20)],
    ];

    /// <summary>Troubles and phone orders come every ten to fifteen minutes, so one of each is enough.</summary>
    static readonly (ERollingQuestType Kind, int Tier, int Target, int Minutes, ERewardType Type, int Value)[] Quests =
    [
        (VIP, 1, 2, 10, Cash, 1), (VIP, 2, 4, 15, Cash, 2), (VIP, 3, 6, 20, Jewel, 3),
        (DELIVERY, 1, 1, 20, Jewel, 2), (STREAMER, 1, 1, 20, Jewel, 2), (TROUBLE_CALL, 1, 1, 25, Cash, 2), (TROUBLE_SLEEP, 1, 1, 30, Cash, 3),
    ];

    /// <summary>The ids of the quests above, from 1.</summary>
    static readonly int[] Chain = [1, 4, 2, 6, 1, 5, 3, 7];

    public static IEnumerable<Table> Make() => [Wheels(), WheelSlots(), Deliveries(), RollingQuests(), QuestChain()];

    /// <summary>
    /// The last cell of each row picks the slots by group: the usual wheel uses group 1, the
    /// special one group 2, which WheelSlots fills with doubled values.
    /// </summary>
    static Table Wheels()
    {
        var table = new Table(
            nameof(RouletteData),
            ("id", ""), ("group", "chosen by AB_RL_G_ID"), ("roulette_type", "0 usual, 1 special"),
            ("cost_type", "0 free, 1 a video"), ("cost_value", ""), ("reward_group_id", "its slots"));
        table.Add(1, 1, (int)ERouletteType.Normal, (int)ERouletteCostType.Free, 0, 1);
        table.Add(2, 1, (int)ERouletteType.Special, (int)ERouletteCostType.Rv, 1, 2);
        return table;
    }

    static Table WheelSlots()
    {
        var table = new Table(
            nameof(RouletteRewardData),
            ("id", ""), ("group_id", "the second pays double"), ("order", "clockwise"),
            ("reward_type", TypeMeaning), ("reward_value", ValueMeaning), ("weight", "its chance"));
        // Both groups get the same slots and weights; only the value is multiplied, the minutes of
        // boosts included. The first slot gives row 100 with 10 jewels and row 200 with 20. The
        // ids leave room for a hundred slots in a group.
        for (int times = 1; times <= 2; times++)
        {
            foreach ((int order, (ERewardType type, int value, int weight)) in Slots.Index())
                table.Add((100 * times) + order, times, order, (int)type, value * times, weight);
        }

        return table;
    }

    static Table Deliveries()
    {
        var table = new Table(
            nameof(DeliveryRewardData), ("id", ""), ("group", "one for each period, in turn"),
            ("order", "six stops, from 1"), ("reward_type", TypeMeaning), ("reward_value", ValueMeaning));
        for (int group = 1; group <= Rounds.Length; group++)
        {
            // Index counts from 0, but stops count from 1: the third prize of the second round
            // becomes id 203 at stop 3.
            foreach ((int stop, (ERewardType type, int value)) in Rounds[group - 1].Index())
                table.Add((100 * group) + stop + 1, group, stop + 1, (int)type, value);
        }

        return table;
    }

    static Table RollingQuests()
    {
        var table = new Table(
            nameof(RollingQuestData),
            ("id", ""), ("quest_type", "1 rider, 2 streamer, 3 caller, 4 sleeper, 5 VIP"),
            ("tier", "from 1"), ("target_value", "how many"), ("time_value", "seconds of play"),
            ("reward_type", TypeMeaning), ("reward_value", ValueMeaning), ("locale_key", "its title"));
        // The list has minutes and the table seconds, so 10 becomes 600. The title key is made
        // from the kind alone, so the three VIP tiers share one title.
        foreach ((int index, var quest) in Quests.Index())
            table.Add(index + 1, (int)quest.Kind, quest.Tier, quest.Target, quest.Minutes * 60,
                (int)quest.Type, quest.Value, $"ROLLING_QUEST_TITLE_{(int)quest.Kind}");
        return table;
    }

    static Table QuestChain()
    {
        var table = new Table(nameof(RollingQuestList), ("id", "its place, from 0"), ("quest_type", "the id of a quest"));
        // The place is the key here, which lets quest 1 stand at both 0 and 4. Reordering Quests
        // shifts its ids, and the numbers in Chain must then follow.
        foreach ((int place, int quest) in Chain.Index())
            table.Add(place, quest);
        return table;
    }
}
