/*
 * Checks how an InstanceSaveData record is written, read back, repaired, taken over from old
 * preference keys, deleted and cleared. Several tests fill a record or the stored text and then
 * call Reload, which loads a fresh record, so that what is compared comes from storage and not
 * from memory. Older values stand in Preferences under names that begin with "Stage_" and the
 * stage number, with or without a zone.
 */
using Brisolo.Game.Util;

namespace Brisolo.Tests.Save;

/// <summary>None of these records is that of stage 0: the game that runs there writes its own with every save.</summary>
public sealed class InstanceSaveDataTests : IDisposable
{
    readonly SaveFolder folder = new();

    public InstanceSaveDataTests() => Restaurant.Enter(folder.Path);

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_stage_returns_as_it_was_left()
    {
        var left = new InstanceSaveData { stageId = 1, stageProgress = 37, playerLastZone = "Zone_2", playerLastPosition = "(1.50, 0.00, -3.25)" };
        left.stageFlowIndex.AddRange([3, 1, 0]);
        left.zoneMoneyAreaMoneyCount[0].AddRange([30, 0, 7]);
        left.zoneCounterFoodCount2[1].Add(12);
        left.zoneTableGrade[0].AddRange([0, 0, 0]);
        left.zoneTableType[0].AddRange([[1, 2], [], [3]]);
        left.zoneMachineGrade[0][4] = 1;
        left.zoneMachineType[0][4] = [0, 2];
        left.zoneTableGarbage[0].AddRange([GarbageType.Garbage02, GarbageType.Total]);
        left.zoneCreateAreaCostCount[0].AddRange([new() { [ItemType.Money] = 150, [ItemType.Jewel] = 2 }, []]);
        left.stageZone[Zone.Zone_2] = true;
        left.playerItems.AddRange([ItemType.Burger1, ItemType.EmptyCup]);
        left.zoneWorkerCount[1] = 2;
        left.Save();

        InstanceSaveData found = Reload(1);
        Assert.Equal(37, found.stageProgress);
        Assert.Equal("Zone_2", found.playerLastZone);
        Assert.Equal("(1.50, 0.00, -3.25)", found.playerLastPosition);
        Assert.Equal([3, 1, 0], found.stageFlowIndex);
        Assert.Equal([30, 0, 7], found.zoneMoneyAreaMoneyCount[0]);
        Assert.Equal([12], found.zoneCounterFoodCount2[1]);
        // The second table, of grade 0, was left with an empty list of types and comes back with
        // the one type 0.
        Assert.Equal([[1, 2], [0], [3]], found.zoneTableType[0]);
        Assert.Equal([0, 2], found.zoneMachineType[0][4]);
        Assert.Equal([GarbageType.Garbage02, GarbageType.Total], found.zoneTableGarbage[0]);
        Assert.Equal([new() { [ItemType.Money] = 150, [ItemType.Jewel] = 2 }, []], found.zoneCreateAreaCostCount[0]);
        Assert.True(found.stageZone[Zone.Zone_2]);
        Assert.Equal([ItemType.Burger1, ItemType.EmptyCup], found.playerItems);
        Assert.Equal([0, 2], found.zoneWorkerCount);
        Assert.Equal(Calendar.UtcNow, found.lastConnectTime, TimeSpan.FromSeconds(2));
    }

    [Fact]
    public void Stages_share_a_file_and_leave_each_other_alone()
    {
        var first = new InstanceSaveData { stageId = 2, stageStarLevel = 4 };
        first.Save();
        var second = new InstanceSaveData { stageId = 1000 };
        second.Save();
        // The running game's own stage 0 comes first in the file, and its numbers are stored as
        // texts.
        Assert.StartsWith("{\"0\":{\"stageId\":\"0\", \"playTime\":\"1\", \"stageProgress\":\"0\", ",
            FileIOUtil.Load("InstanceSaveData"), StringComparison.Ordinal);

        second.Delete();
        Assert.Equal(4, Reload(2).stageStarLevel);
        Assert.Equal(["0", "2"], Singletons.gameManager.StageData.Select(stage => stage.Key));
    }

    [Fact]
    public void A_number_that_grew_too_large_stops_at_the_end_of_its_range_and_the_save_is_sound()
    {
        var left = new InstanceSaveData { stageId = 2, offlineRewardPlusADCount = 1000 };
        left.zoneMoneyAreaMoneyCount[0].Add(int.MaxValue);
        left.Save();

        InstanceSaveData found = Reload(2);
        // The count stops at 999 and the pile at 1,000,000,000, although int.MaxValue would still
        // fit its type.
        Assert.Equal((999, 1_000_000_000), (found.offlineRewardPlusADCount, found.zoneMoneyAreaMoneyCount[0][0]));
    }

    [Fact]
    public void Whatever_stands_in_the_file_a_record_can_be_read()
    {
        folder.Restart();
        FileIOUtil.Save("InstanceSaveData", """
            {"2":{"stageProgress":"0.4", "takeOutTableItemCount":"7.9", "lastConnectTime":"?", "kioskItemCount":"1;x;",
            "zoneTableGrade":{"Zone_1":"2;0"}, "zoneTableType":{"Zone_1":"5;5"}, "zoneCounterType":"?",
            "zoneMachineGrade":{"Zone_1":"0_1;?;0_3"}, "zoneMachineType":{"Zone_1":"4_2;5_x;7"},
            "parkingAreaCostCount":"Money_50,Nothing_3,Jewel,Money_9", "playerItems":"Burger1;Nothing;99"}}
            """);

        InstanceSaveData found = Reload(2);
        // Progress stored as a fraction becomes a percentage: 0.4 gives 40.
        Assert.Equal(40, found.stageProgress);
        Assert.Equal(7, found.takeOutTableItemCount);
        Assert.Equal(Calendar.UtcNow, found.lastConnectTime, TimeSpan.FromSeconds(2));
        // The unreadable element and the empty one after the last separator count as 0, so that
        // positions do not shift.
        Assert.Equal([1, 0, 0], found.kioskItemCount);
        // Grade 2 needs types for grades 0 to 2, so the single 5 becomes the last of three, after
        // zeros; grade 0 needs only the 5 itself.
        Assert.Equal([[0, 0, 5], [5]], found.zoneTableType[0]);
        Assert.Equal([[0]], found.zoneCounterType[1]);
        Assert.Empty(found.zoneCounterPurchasedType[0]);
        // Of the two grades for machine 0 the first, 1, counts and the later 3 is ignored.
        Assert.Equal(new Dictionary<int, int> { [0] = 1, [1] = -1 }, found.zoneMachineGrade[0]);
        Assert.Equal([0, 2], found.zoneMachineType[0][4]);
        Assert.Equal([-1], found.zoneMachineType[0][1]);
        // Money_9 comes after Money_50 and is ignored; Nothing_3 and the Jewel without an amount
        // are left out.
        Assert.Equal(new Dictionary<ItemType, int> { [ItemType.Money] = 50 }, found.parkingAreaCostCount);
        Assert.Equal([ItemType.Burger1], found.playerItems);
        ErrorLog.Expect("The rest is used");
    }

    [Fact]
    public void A_restaurant_from_before_there_were_zones_is_taken_over_once()
    {
        Preferences.SetText("Stage_2_moneyAreaMoneyCount", "50;20");
        Preferences.SetText("Stage_2_counterItemCount2", "3");
        Preferences.SetInt("Stage_2_workerCount", 2);
        Preferences.Save();

        InstanceSaveData found = Reload(2);
        // Values stored without a zone go to the first zone, and the second starts without
        // workers.
        Assert.Equal([50, 20], found.zoneMoneyAreaMoneyCount[0]);
        Assert.Equal([3], found.zoneCounterFoodCount2[0]);
        Assert.Equal([2, 0], found.zoneWorkerCount);

        // Saving has to remove the old keys, or the next load could bring back the 50 in place of
        // this 10.
        found.zoneMoneyAreaMoneyCount[0][0] = 10;
        found.Save();
        Assert.False(Preferences.Has("Stage_2_moneyAreaMoneyCount"));
        Assert.Equal([10, 20], Reload(2).zoneMoneyAreaMoneyCount[0]);
    }

    [Fact]
    public void Of_the_single_zone_and_the_first_zone_the_better_value_counts()
    {
        (string Name, string Text)[] keys =
        [
            ("stageProgress", "0.374"), ("stageStarLevel", "3"), ("stageFlowIndex", "1;2;"), ("kioskItemCount", ""),
            ("moneyAreaMoneyCount", "3;0;7"), ("Zone_1_moneyAreaMoneyCount", "1;4"), ("Zone_2_counterItemCount3", "9"),
            ("machineGrade", "1_3;2_1"), ("Zone_1_machineGrade", "0_1;1_2"), ("Zone_1_machineType", "4_2"),
            ("createAreaCostCount", "Money_50;Money_9"), ("Zone_1_createAreaCostCount", "Money_80"),
            ("Zone_2_tableGrade", "2;2;0"), ("Zone_2_tableType", "3;3,5;3"), ("progressIndex", "6"), ("Zone_1_progressIndex", "4"),
            ("stageExpandDic", "Zone_1,True"), ("stageZone", "Zone_1,False"),
        ];
        Array.ForEach(keys, key => Preferences.SetText($"Stage_5_{key.Name}", key.Text));

        var found = new InstanceSaveData { stageId = 5 };
        found.Load();
        // 0.374 is 37.4 percent and is rounded up to 38.
        Assert.Equal((38f, 3), (found.stageProgress, found.stageStarLevel));
        Assert.Equal([1, 2, 0], found.stageFlowIndex);
        // Position by position the larger amount wins: 3 over 1, 4 over 0, and 7 stands alone.
        Assert.Equal([[3, 4, 7], []], found.zoneMoneyAreaMoneyCount);
        Assert.Equal([[], [9]], found.zoneCounterFoodCount3);
        // Machines are matched by their number, not by their position: machine 1 has the grades 3
        // and 2, and 3 counts.
        Assert.Equal(new Dictionary<int, int> { [0] = 1, [1] = 3, [2] = 1 }, found.zoneMachineGrade[0]);
        Assert.Equal([0, 2], found.zoneMachineType[0][4]);
        // For costs the better value is the smaller one, as less is left to pay: 50 wins over 80,
        // and 9 has no counterpart.
        Assert.Equal([50, 9], found.zoneCreateAreaCostCount[0].Select(cost => cost[ItemType.Money]));
        // A single type is spread by the grade, so 3 at grade 2 gives [0, 0, 3] and at grade 0
        // gives [3]; the list 3,5 is kept as it is.
        Assert.Equal([[0, 0, 3], [3, 5], [3]], found.zoneTableType[1]);
        Assert.Equal([6, 0], found.zoneProgressIndex);
        // The two keys for the zone disagree, and True wins.
        Assert.True(found.stageZone[Zone.Zone_1]);
        Assert.Empty(found.kioskItemCount);
    }

    [Fact]
    public void A_deleted_stage_leaves_no_old_key_behind()
    {
        string[] names = ["stagePrestigeStarLevel", "districtAreaCostCount", "stageZone", "Zone_2_tableType", "counterItemCount3", "expandStageNodeGrade"];
        Array.ForEach(names, name => Preferences.SetText($"Stage_1000_{name}", "1"));
        Preferences.SetInt("Stage_1_nodeGrade", 1);

        new InstanceSaveData { stageId = 1000 }.Delete();
        Assert.Empty(Preferences.KeysStartingWith("Stage_1000_"));
        // The stage number must match as a whole: stage 1 keeps its key when stage 1000 goes.
        Assert.True(Preferences.Has("Stage_1_nodeGrade"));
    }

    [Fact]
    public void Clearing_empties_a_record_in_place()
    {
        var record = new InstanceSaveData { stageId = 3, playerLastZone = "Zone_2" };
        List<int> piles = record.zoneMoneyAreaMoneyCount[0];
        piles.Add(5);
        record.zoneWorkerCount[0] = 3;

        record.Clear();
        // The list stays the same object, so that whoever holds it sees it emptied instead of
        // keeping the old amounts.
        Assert.Same(piles, record.zoneMoneyAreaMoneyCount[0]);
        Assert.Empty(piles);
        Assert.Equal(0, record.zoneWorkerCount[0]);
        // The zone goes back to the first one, not to an empty text, while the stage number below
        // survives.
        Assert.Equal("Zone_1", record.playerLastZone);
        Assert.Equal(3, record.stageId);
        Assert.Equal(Calendar.UtcNow, record.lastConnectTime, TimeSpan.FromSeconds(2));
    }

    /// <summary>
    /// The stage number has to be set before Load, which finds the record by it. The restaurant is
    /// entered anew on the same folder first, so that nothing is left over from the record that was
    /// saved.
    /// </summary>
    InstanceSaveData Reload(int stageId)
    {
        folder.Restart();
        Restaurant.Enter(folder.Path);
        var record = new InstanceSaveData { stageId = stageId };
        record.Load();
        return record;
    }
}
