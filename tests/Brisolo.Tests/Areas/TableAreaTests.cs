/*
 * Checks how a table is bought and upgraded through its pads, and that a paid upgrade is neither
 * lost nor charged for twice. The constructor opens the restaurant, switches on one table pad and
 * fills the purse. Tests either let the cook pay or set a price of nothing owed to skip that step.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Areas;

public class TableAreaTests
{
    const int MuchMoney = 1_000_000;

    /// <summary>
    /// Shared by the tests, which hand over copies so that a pad cannot change this one.
    /// </summary>
    static readonly Dictionary<ItemType, int> NothingOwed = new() { [ItemType.Money] = 0 };

    readonly TableArea pad;

    public TableAreaTests()
    {
        Open();
        pad = Game.ZoneTableAreas[0][3];
        pad.Object.Active = true;
        Game.Money = MuchMoney;
    }

    static GameManager Game => Singletons.gameManager;

    [Fact]
    public void Whoever_pays_for_a_table_gets_it_and_more_guests_can_sit_down()
    {
        int before = Game.TotalActiveTableCount;
        Assert.False(pad.table.Object.Active);

        Pay(pad);
        RunUntil(() => pad.table.Object.Active);

        Assert.Equal(0, pad.table.grade);
        Assert.Equal(before + 1, Game.TotalActiveTableCount);
        Assert.Equal(MuchMoney - (pad.levelCost[0].cost[0].itemCount * Game.CurStageData!.money_unit), Game.Money);
    }

    [Fact]
    public void Between_the_last_note_and_the_choice_of_a_look_the_pad_takes_nothing_for_the_grade_after()
    {
        pad.SetPrice(new(NothingOwed));
        pad.upgradeCount = 1;
        RunFrames(2);
        TableUpgradeArea upgrade = pad.tableUpgradeArea;
        Pay(upgrade);
        RunUntil(() => upgrade.IsUpgrade);
        // Taken once the upgrade is paid but before a look is chosen. The cook then leaves and
        // comes back, and this new arrival must cost him nothing.
        long left = Game.Money;

        Cook.PutAt(Game.StartOfStage);
        RunFrames(1);
        StandAt(upgrade);
        GameLoop.RunSeconds(1);

        Assert.Equal(left, Game.Money);
    }

    [Fact]
    public void A_granted_upgrade_is_offered_beside_the_table_until_it_is_bought()
    {
        pad.SetPrice(new(NothingOwed));
        RunFrames(2);
        Assert.False(pad.tableUpgradeArea.Object.Active);

        pad.upgradeCount = 1;
        RunFrames(2);
        Assert.True(pad.tableUpgradeArea.Object.Active);

        Pay(pad.tableUpgradeArea);
        RunUntil(() => pad.table.grade == 1);
        RunUntil(() => !pad.tableUpgradeArea.Object.Active);
        Assert.True(pad.table.gradeObjects[1].tableObjects.Active);
        Assert.Equal(3, pad.table.GetFoodEatTimerLevel());
    }

    [Fact]
    public void An_upgrade_that_was_paid_as_the_game_ended_is_there_after_the_restart()
    {
        pad.SetPrice(new(NothingOwed));
        pad.upgradeCount = 1;
        pad.tableUpgradeArea.Object.Active = true;

        // No frame runs before the asserts, so SetPrice itself has to finish the upgrade, use up
        // the grant and hide the pad.
        pad.tableUpgradeArea.SetPrice(new(NothingOwed));

        Assert.Equal(1, pad.table.grade);
        Assert.Equal(0, pad.upgradeCount);
        Assert.False(pad.tableUpgradeArea.Object.Active);
    }

    /// <summary>
    /// Only puts the cook in place for two frames; the money comes from the constructor, and
    /// callers wait for the result themselves.
    /// </summary>
    static void Pay(PaidArea place)
    {
        Cook.ThisAgent.Warp(place.Object.Position);
        RunFrames(2);
    }
}
