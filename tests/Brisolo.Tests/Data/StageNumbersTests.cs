/*
 * Checks how table rows, given as JSON text or built by hand, become the delays, capacities,
 * prices and rewards that stations, workers and the player use. A test parses its tables into the
 * static DataBase first and only then builds or asks what reads them. The JSON tables here open
 * with an empty or zero row, because the first row does not show up in the results. Where a row or
 * a whole table is missing, the expected numbers are those built into the code.
 */
using Vantrel.Statics;
using Dish = Vantrel.Statics.EFoodType;

namespace Brisolo.Tests.Data;

/// <summary>How rows become the numbers that stations and people work with.</summary>
public class StageNumbersTests
{
    /// <summary>
    /// xUnit makes a new instance for each test, so this runs before each one. That matters because
    /// the tables are reached through static calls.
    /// </summary>
    public StageNumbersTests()
    {
        GameLoop.Reset();
        Helper.Init(new Parser());
    }

    [Fact]
    public void A_value_of_0_takes_the_built_in_one_and_a_missing_one_that_of_the_look_before()
    {
        // Here type_1 picks the ability, 10 for the delay and 30 for the maximum, and type is the
        // index in value. The rows stand out of order on purpose: the 9 of type 2 still lands at
        // index 2.
        DataBase.Parse<StageObjectAbilityData>("""
            [
              {},
              { "group_id": 2, "type": 2, "type_1": 30, "value_1": 9 },
              { "group_id": 2, "type": 0, "type_1": 10, "value_1": 0 },
              { "group_id": 2, "type": 1, "type_1": 10, "value_1": 1.2 }
            ]
            """);
        DataBase.Parse<StageObjectCostData>("""
            [ {}, { "group_id": 1, "level": 1, "type_1": 1, "value_1": 50 }, { "group_id": 1, "level": 0, "type_1": 1, "value_1": 20 } ]
            """);
        DataBase.Parse<StageObjectData>("""[ { "key": "" }, { "key": "Grill", "cost_group_id": 1, "ability_group_level1_id": 2 } ]""");

        var grill = new CoffeeMachineData("Grill");
        grill.Init();

        // Index 0 has a row that says 0 and gets the built-in 1.7, index 1 has its own 1.2, and
        // index 2 has no row and repeats index 1.
        Assert.Equal([1.7f, 1.2f, 1.2f], grill.DelayLevel.Grades[1].value);
        Assert.Equal([14, 14, 9], grill.MaxValueLevel.Grades[1].value);
        Assert.Equal(2, grill.DelayLevel.At(0, 5));
        // Costs come out by level, not by place in the table: level 0 is the last row but gives
        // the first price.
        Assert.Equal([20, 50], grill.levelCost.Select(level => level.cost[0].itemCount));
    }

    [Fact]
    public void Nobody_is_trained_to_carry_nothing_or_to_stand_still()
    {
        IEnumerable<string> levels = Enumerable.Range(0, 12)
            .Select(static level => $$"""{ "group_id": 1, "type": {{level}}, "value_1": {{(level == 1 ? 0.5 : 0)}} }""");
        DataBase.Parse<StageObjectAbilityData>($"[ {{}}, {string.Join(",", levels)} ]");
        DataBase.Parse<StageObjectData>("""
            [
              { "key": "" },
              { "key": "Stage_1_WorkerMoveSpeed", "ability_group_level0_id": 1 },
              { "key": "Stage_1_WorkerCapacity", "ability_group_level0_id": 1 }
            ]
            """);

        // The stage id counts from 0 and the row keys from 1, so stage 0 reads the Stage_1 rows.
        var workers = new WorkerData(stageId: 0);
        workers.Init();

        // The 0.5 of level 1 is no whole item, so that level keeps the built-in 2, just as the
        // zeros around it keep theirs. As a speed the same 0.5 is accepted.
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 11], workers.MaxCount);
        Assert.Equal((1, 0.5f, 3), (workers.MoveSpeed[0], workers.MoveSpeed[1], workers.MoveSpeed[11]));
    }

    [Fact]
    public void Abilities_can_be_read_by_column_and_by_dish_and_without_rows_the_built_in_ones_hold()
    {
        StageObjectAbilityData[] rows = [new() { value_2 = 1.5f, value_3 = 7, food_type = 3 }, new() { value_2 = 2 }];
        Array.ForEach(rows, static row => row.ParseJson());

        Assert.Equal([1.5f, 2], Common.Helper.InitData(rows, RawDataType.RawData_Type_2, [9], "Speed"));
        // Without a name the values come back as whole numbers, so 1.5 is cut to 1.
        Assert.Equal([1, 2], Common.Helper.InitData(rows, RawDataType.RawData_Type_2, [9]));
        // A 0 in a row stays 0 here. The fallback 9 is taken only when there are no rows, unlike
        // in the station data, where 0 gives way to the built-in value.
        Assert.Equal([7, 0], Common.Helper.InitData(rows, RawDataType.RawData_Type_3, [9], "Speed"));
        Assert.Equal([9], Common.Helper.InitData([], RawDataType.RawData_Type_3, [9], "Speed"));
        Assert.Equal([Dish.Potato, Dish.None], Common.Helper.InitDataForTryParseFoodType(rows, [Dish.Coke], "Menu"));
        Assert.Equal([Dish.Coke], Common.Helper.InitDataForTryParseFoodType([], [Dish.Coke], "Menu"));
    }

    [Fact]
    public void A_station_without_a_row_works_with_what_is_built_in()
    {
        var window = new DriveCarCounterData("Nowhere");
        window.Init();

        Assert.Empty(window.levelCost);
        Assert.Equal(0, window.SellPriceLevel.At(0, 0));
        Assert.Equal(20, window.SellPriceLevel.At(9, 9));
        ErrorLog.Expect("key: Nowhere");
    }

    [Fact]
    public void Restaurants_share_purses_unless_a_switch_says_otherwise()
    {
        const string Stage = """[ { "id": 0 }, { "id": 1, "money_index": 8 }, { "id": 2, "money_index": 4 }, { "id": 3, "money_index": 2 } ]""";
        DataBase.Parse<StageData>(Stage);
        // Without the switch 8 becomes 2 and 4 becomes 0, so the first and the third restaurant
        // pay from one purse.
        Assert.Equal([2, 0, 2], DataBase.GetValues<StageData>(DataBase.TYPE_BY.ID).Select(stage => stage.money_index));

        DataBase.Parse<RemoteConfig>("""[ { "key": "" }, { "key": "AB_MONEY", "value": "1" } ]""");
        // The stages are parsed again after the switch, so that this load finds it in place.
        DataBase.Parse<StageData>(Stage);
        Assert.Equal([8, 4, 2], DataBase.GetValues<StageData>(DataBase.TYPE_BY.ID).Select(stage => stage.money_index));
    }

    [Fact]
    public void Without_a_table_the_players_total_levels_follow_the_built_in_ladder()
    {
        Assert.Equal(20, PlayerTotalUpgradeData.GetMaxUpgradeCount());
        Assert.Equal((22, 6f, 20, 204000), (PlayerTotalUpgradeData.GetPlayerUpgradeCapacity(20), PlayerTotalUpgradeData.GetPlayerUpgradeSpeed(20),
            PlayerTotalUpgradeData.GetPlayerUpgradePrice(20), PlayerTotalUpgradeData.GetPlayerUpgradePriceCost(20)));
        Assert.Equal((17, 1400), (PlayerTotalEventUpgradeData.GetPlayerUpgradeCapacity(5), PlayerTotalEventUpgradeData.GetPlayerUpgradePriceCost(5)));

        DataBase.Parse<PlayerTotalUpgradeData>("""[ {}, { "capacity": 0, "price": 7 } ]""");
        // The one row left after the first is level 0. Its capacity of 0 yields the built-in 2,
        // its price of 7 is used, and with no second level there is nothing to upgrade to.
        Assert.Equal((2, 7), (PlayerTotalUpgradeData.GetPlayerUpgradeCapacity(0), PlayerTotalUpgradeData.GetPlayerUpgradePrice(0)));
        Assert.Equal(0, PlayerTotalUpgradeData.GetMaxUpgradeCount());
    }

    [Fact]
    public void Presents_beyond_the_table_are_worth_what_its_edge_is()
    {
        DataBase.Parse<TimeRewardAmountByStage>("""
            [ {}, { "order": 1, "rewardamount": 10 }, { "order": 1, "rewardamount": 20 }, { "order": 2, "rewardamount": 30 } ]
            """);

        // The first number is the order, the second the place within it, counted from 1. Order 0
        // falls to the lowest order, 1; place 99 to the last of order 1, worth 20; order 9 to the
        // highest order, 2.
        Assert.Equal(10, TimeRewardAmountByStage.GetRewardAmount(0, 1));
        Assert.Equal(20, TimeRewardAmountByStage.GetRewardAmount(1, 99));
        Assert.Equal(30, TimeRewardAmountByStage.GetRewardAmount(9, 1));
        ErrorLog.Expect("[TimeRewardAmountByStage]");
    }
}
