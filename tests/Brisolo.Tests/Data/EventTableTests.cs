/*
 * Parses small tables written in the tests and checks how their records are filed in static
 * lookups. Each test parses its own rows and then asks the record types for them. Each table
 * starts with a row of id 0, which none of the expected results contains. The tests also settle
 * what a missing column, kind or group gives.
 */
using Vantrel.Statics;

namespace Brisolo.Tests.Data;

public sealed class EventTableTests
{
    [Fact]
    public void The_last_challenge_counts_and_only_prizes_with_a_kind_and_a_value_are_filed()
    {
        DataBase.Parse<ChallengeData>("""
            [ { "id": 0 }, { "id": 1, "duration": 5 }, { "id": 2, "duration": 60, "ghost2_sale_interval": 1.5, "ghost4_sale_max_value": 9 } ]
            """);
        DataBase.Parse<ChallengeRewardData>("""
            [
              { "id": 0 },
              { "id": 2001, "reward_type": 2, "reward_value": 7 },
              { "id": 2002, "reward_type": 1, "reward_value": 0 },
              { "id": 3001, "reward_type": 0, "reward_value": 4 }
            ]
            """);

        // The row with id 2 comes last and wins over the duration of 5. Columns for ghosts 1 to 4
        // go to indexes 0 to 3, so ghost2 fills index 1 and ghost4 index 3; those left out are 0.
        Assert.True(ChallengeData.Data is { Duration: 60, GhostInterval: [0, 1.5f, 0, 0], GhostMaxValue: [0, 0, 0, 9] });
        // The prize with id 2001 is filed under 2. 2002 has no value and 3001 no kind, so both are
        // dropped and 3 does not even become a key.
        Assert.Equal([2], ChallengeRewardData.reward.Keys);
        Assert.Equal(KeyValuePair.Create(EChallengeRewardType.Gem, 7), Assert.Single(ChallengeRewardData.reward[2]));
    }

    [Fact]
    public void Quests_come_in_their_order_and_one_of_an_unknown_kind_does_not_add_up()
    {
        DataBase.Parse<RealEventQuest>("""
            [
              { "id": 0 },
              { "id": 1, "type": 4, "order": 3, "condition": 999 },
              { "id": 2, "type": 4, "order": 1, "condition": 1000 },
              { "id": 3, "type": 4, "order": 2 }
            ]
            """);

        // Sorted by order and not by id: orders 1, 2 and 3 belong to quests 2, 3 and 1. Only
        // condition 1000 adds up; 999 and a missing condition do not.
        Assert.Equal([(2, true), (3, false), (1, false)], RealEventQuest.GetQuest(4)!.Select(static quest => (quest.id, quest.IsStackableCondition)));
        DataBase.Parse<RealEventQuestCondition>("""[ { "id": 0 }, { "id": 999 }, { "id": 1000, "name_key": "SELL" } ]""");
        // The conditions are parsed after the quests and still count, so a name is looked up when
        // it is asked for. A condition without a name and a quest without a condition both give
        // Unknown.
        Assert.Equal(["SELL", "Unknown", "Unknown"], RealEventQuest.GetQuest(4)!.Select(static quest => quest.QuestNameKey));
        // A type without quests gives null, not an empty list.
        Assert.Null(RealEventQuest.GetQuest(5));
    }

    [Fact]
    public void A_wheel_has_its_slots_in_order_and_the_first_with_a_negative_one_stands_in()
    {
        // Makes ids 1 to 5 from the positions, with the orders deliberately mixed.
        IEnumerable<string> rows = new[] { 5, -1, 0, 2, -3 }
            .Select(static (order, row) => $$"""{ "id": {{row + 1}}, "group_id": 9, "order": {{order}}, "reward_type": 1 }""");
        DataBase.Parse<RouletteRewardData>($$"""[ { "id": 0 }, {{string.Join(",", rows)}} ]""");

        Assert.Equal([0, 2, 5], RouletteRewardData.GetDatas(9)!.Select(static slot => slot.order));
        // Both -1 and -3 are kept off the wheel; -1 stands in because its row comes first.
        Assert.Equal(-1, RouletteRewardData.GetReplaceDatas(9)!.order);
    }

    [Fact]
    public void Rewards_for_unlocked_staff_are_filed_by_their_restaurant()
    {
        DataBase.Parse<StaffRoomRewardData>("""
            [ { "id": 0 }, { "id": 1, "stage": 1, "need_count": 2 }, { "id": 2, "stage": 2 }, { "id": 3, "stage": 1, "need_count": 5 } ]
            """);

        // The index counts within one restaurant. Restaurant 1 has two rows, so index 2 is past
        // the end and gives null instead of throwing.
        Assert.Equal([2, 5, null], Enumerable.Range(0, 3).Select(static index => StaffRoomRewardData.GetStaffReward(1, index)?.need_count));
        Assert.Null(StaffRoomRewardData.GetStaffRewards(3));
    }
}
