/*
 * Follows the cleaning robot from its dock to the tables and back, and checks its charge, its
 * window and its price. The constructor leaves the restaurant without customers, so the only
 * garbage is what a test puts on a table. A charge is the condition for all work: tests set the
 * garbage, add seconds of charge and run until the robot owns a table, has cleaned it or is parked
 * again.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Characters;

public sealed class CleanerTests
{
    readonly Cleaner robot;
    readonly List<Table> tables;

    /// <summary>
    /// The spawner has to stop before the pool is emptied, or new customers could bring things back
    /// and spoil the count of used cups.
    /// </summary>
    public CleanerTests()
    {
        Open();
        Singletons.customerSpawner.SpawnStop();
        Singletons.objectPoolManager.PushAll();
        Ui.OpenCleanerButton(showButton: true);
        (robot, tables) = (Game.CurStage.Cleaner[0], Game.ZoneTables[0]);
    }

    static GameManager Game => Singletons.gameManager;

    static UIManager Ui => Singletons.uiManager;

    bool IsParked => robot.thisStateMachine.GetCurrentState() == Cleaner_State.Wait.instance;

    /// <summary>
    /// Without a charge the robot stays parked for three seconds despite the garbage. Table 1 must
    /// be done while table 0 still waits, although it comes later in the list and holds more.
    /// </summary>
    [Fact]
    public void A_charged_robot_clears_the_nearest_table_first_and_drives_home()
    {
        tables[0].SetGarbageCount(3);
        tables[1].SetGarbageCount(10);
        GameLoop.RunSeconds(3);
        Assert.True(IsParked);

        Ui.CleanerChargeReward(100);
        RunUntil(() => !tables[1].NeedsCleaning, seconds: 30);
        Assert.True(tables[0].NeedsCleaning);
        RunUntil(() => IsParked, seconds: 60);

        Assert.False(tables[0].NeedsCleaning);
        Assert.Equal(0, Singletons.objectPoolManager.UsedCount(ItemType.EmptyCup));
        Assert.False(Game.CurStage.Cleaner[1].IsLive);
    }

    /// <summary>
    /// The table must be free again in both cases, or it would stay reserved for a robot that does
    /// not come. The three seconds of charge survive four seconds of being put away, so they run
    /// only while the robot is out.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_robot_that_runs_empty_or_is_put_away_lets_go_of_its_table(bool runsEmpty)
    {
        tables[0].SetGarbageCount(3);
        Ui.CleanerChargeReward(3);
        RunUntil(() => tables[0].Cleaning.Owner == robot);

        if (!runsEmpty)
            Ui.CloseCleanerButton();
        GameLoop.RunSeconds(4);

        Assert.Null(tables[0].Cleaning.Owner);
        Assert.Equal(!runsEmpty, Cleaner.HasCharge);
    }

    [Fact]
    public void Once_a_charge_is_used_up_neither_button_nor_window_shows_a_time()
    {
        StandAt(robot.cleanerArea!);
        Ui.CleanerChargeReward(3);
        RunUntil(Ui.Windows.IsOpen<CleanerView>);
        // Both labels show the same time just under three seconds: the button rounds down, the
        // window rounds up.
        Assert.Equal(("00m 02s", "3s"), Times());

        RunUntil(() => !Cleaner.HasCharge);
        GameLoop.RunFrame();
        Assert.Equal(("", "0s"), Times());

        static (string OnButton, string InWindow) Times() => (TextOf("Caption", CleanerButton.ButtonName), TextOf("Duration", nameof(CleanerView)));

        // Several labels may share a name, so the owner above them, at any depth, decides; none or
        // two matches throw.
        static string TextOf(string label, string owner) =>
            Scenes.FindAll<Label>().Single(text => text.Object.Name == label && HasParent(text.Object, owner)).Text;

        static bool HasParent(SceneObject thing, string name) => thing.Parent is { } parent && (parent.Name == name || HasParent(parent, name));
    }

    /// <summary>
    /// The second click comes while the window is closing and must not cost another three jewels,
    /// so 9 become 6 and not 3.
    /// </summary>
    [Fact]
    public void Whoever_stops_on_the_dock_can_charge_for_jewels_and_the_sixth_charge_lasts_longer()
    {
        Game.Jewel = 9;
        StandAt(robot.cleanerArea!);
        RunUntil(Ui.Windows.IsOpen<CleanerView>);
        Button buy = Scenes.FindAll<Button>().Single(static button => button.Object.Name == "CleanerJewelButton");

        buy.Click();
        GameLoop.RunSeconds(0.6f);
        buy.Click();
        Assert.Equal((6, 1.1f), (Game.Jewel, robot.ThisAgent.Speed));
        Assert.Equal(180, Game.CleanerChargeTimer.Current, 1f);
        RunUntil(() => !Ui.Windows.IsOpen<CleanerView>(), seconds: 1);

        for (int charge = 2; charge <= 6; charge++)
            Ui.CleanerChargeADReward();
        // Five charges of 180 and a sixth of 190 make 1090 seconds, and the speed is now 1.5
        // instead of 1.1.
        Assert.Equal(((5 * 180) + 190, 1.5f), (Game.CleanerBoostTimer.Current, robot.ThisAgent.Speed));
    }
}
