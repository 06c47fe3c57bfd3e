/*
 * Plays through the panel in which a station or table gets its look, mostly in a running
 * restaurant. A finished upgrade pad asks its question through View; the tests press the panel's
 * cards and buttons by name, then read grade, look, stars and jewels from the game. WaitForPanel
 * and Settle step the game between presses, as a press that comes too early would find no panel.
 * Both wait through PassLevelsUntil, which keeps level-up windows out of the way.
 */
using Brisolo.Tests.Play;
using Brisolo.Tests.Save;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Ui;

/// <summary>Choosing the look of a new grade, and changing it later.</summary>
public sealed class LookTests
{
    /// <summary>
    /// Looks count from 0 and cards from 1, so Look3Card stands for look 2.
    /// </summary>
    const int Premium = 2;

    static GameManager Game => Singletons.gameManager;

    static UpgradeObjectView View => Singletons.uiManager.UpgradeObjectView;

    /// <summary>
    /// Looked up on each use, so after a restart it gives the station of the new game.
    /// </summary>
    static CoffeeMachineNode Grill => Game.ZoneNodes[0].OfType<CoffeeMachineNode>().First();

    static CounterNode Counter => Game.ZoneNodes[0].OfType<CounterNode>().First();

    static Table Table => Game.ZoneTables[0][0];

    static int Stars => Game.CurInstanceData!.stageStarExp;

    [Fact]
    public void Two_stations_that_finish_together_are_asked_in_turn_and_both_pads_can_be_paid_again()
    {
        Open();
        Grill.upgradeCount = Counter.upgradeCount = 2;
        Grill.upgradeArea!.CreateForCheat();
        GameLoop.RunSeconds(0.5f);
        Counter.upgradeArea!.CreateForCheat();

        WaitForPanel();
        Press("Look2Card", "FreeLookButton");
        WaitForPanel();
        // Closing the panel after trying a look leaves the station at look 0, and the question
        // counts as answered.
        Press("Look3Card", "CloseButton");
        Assert.Equal((1, 0), (Grill.Look, Counter.Look));

        Game.Money = 1_000_000;
        foreach (Node slot in new Node[] { Grill, Counter })
        {
            Settle();
            StandAt(slot.upgradeArea!);
            WaitForPanel();
            Press("FreeLookButton");
            Assert.Equal(2, slot.grade);
        }
    }

    [Fact]
    public void Questions_that_come_while_one_waits_are_queued_and_the_cheat_builds_nothing_meanwhile()
    {
        Open();
        Grill.upgradeArea!.CreateForCheat();
        Counter.upgradeArea!.CreateForCheat();
        // Both pads have asked already, so these repeats must not bring a third or fourth panel:
        // after two answers the view has to be closed.
        View.Open(Grill.upgradeArea);
        View.Open(Counter.upgradeArea);
        // Counts one for each pad plus its payments, so a new pad and a further payment would both
        // change the sum.
        int offered = PaidArea.OnOffer().Sum(static pad => 1 + pad.TimesPaid);
        Game.CreateFlowObjectForCheat();
        Assert.Equal(offered, PaidArea.OnOffer().Sum(static pad => 1 + pad.TimesPaid));

        WaitForPanel();
        Press("Look2Card", "FreeLookButton");
        WaitForPanel();
        Press("Look2Card", "FreeLookButton");
        Settle();
        Assert.Equal((1, 1, false), (Grill.Look, Counter.Look, View.IsOpen));
    }

    [Fact]
    public void The_station_that_tries_looks_on_stays_beside_the_panel_when_the_window_changes_its_shape()
    {
        const float Clearance = 180;
        Open();
        UpgradeObjectView.Focus(Grill.upgradeArea!, View.OpenChangeType);
        WaitForPanel();
        var panel = (LookPanel)Singletons.uiManager.Windows.Top!;
        // One wide window and one tall one: in both, the station's point on screen has to lie
        // outside the panel's rectangle grown by the clearance.
        foreach ((int width, int height) in new[] { (1366, 768), (720, 1280) })
        {
            Screen.Resize(width, height);
            GameLoop.RunSeconds(0.1f);
            Assert.False(panel.Object.FindDeep("Panel")!.Get<UiRect>()!.ScreenRect.Grow(Clearance).Contains(panel.StationOnScreen!.Value));
        }
    }

    [Fact]
    public void A_premium_look_costs_its_jewels_once_brings_its_bonus_and_survives_a_restart()
    {
        using var folder = new SaveFolder();
        Begin(folder.Path);
        Furnish();
        Grill.upgradeArea!.CreateForCheat();
        WaitForPanel();
        Mesh? basic = Shown(Grill);
        int stars = Stars;

        // One jewel short: the press leaves the panel open and the look at 0, while the model
        // being tried stays on show.
        Game.Jewel = GameManager.AD_JEWEL_USE_VALUE - 1;
        Press("Look3Card", "JewelLookButton");
        Mesh? tried = Shown(Grill);
        Assert.Equal((true, 0), (View.IsOpen, Grill.Look));
        Assert.NotSame(basic, tried);

        (Game.Jewel, Game.UnusableJewel) = (GameManager.AD_JEWEL_USE_VALUE, 0);
        Press("JewelLookButton");
        // The stars were first counted with the panel already open, so these 4 come with the
        // purchase of the look.
        Assert.Equal((0, 4), (Game.Jewel - Game.UnusableJewel, Stars - stars));
        Assert.True(Grill.coffeeMachine.GetDelayLevel() < Grill.coffeeMachine.GetDelayLevel(1, 0));

        Settle();
        Table.tablearea.tableUpgradeArea.CreateForCheat();
        WaitForPanel();
        Press("Look2Card", "FreeLookButton");
        GameLoop.Quit();
        // Begins again in the same folder, so the grades and looks below have to come from what
        // the first run saved.
        Begin(folder.Path);
        Assert.Equal((1, Premium, 1, 1), (Grill.grade, Grill.Look, Table.grade, Table.Look));
        Assert.Same(tried, Shown(Grill));
    }

    [Fact]
    public void Beside_an_upgraded_station_its_look_can_be_changed_until_it_is_premium()
    {
        Open();
        ChangeType floor = Scenes.FindAll<ChangeType>().Single(static change => change.Zone.Station == Grill);
        StandAt(floor);
        GameLoop.RunSeconds(1);
        // At grade 0 the station offers no change of look, even to a player who stands beside it.
        Assert.DoesNotContain("ChangeLookButton", ByName.Pressable);

        Grill.SetGrade(1);
        Mesh? own = Shown(Grill);
        Change("Look3Card", "CloseButton");
        Assert.Same(own, Shown(Grill));

        int stars = Stars;
        Change("Look2Card", "FreeLookButton");
        Assert.Equal((1, stars), (Grill.Look, Stars));
        // A free look joins the purchased ones without bringing stars; the premium one below adds
        // 4 and leaves the grade at 1.
        Assert.Equal([0, 1], Grill.purchasedType);

        Game.Jewel = 10;
        Change("Look3Card", "JewelLookButton");
        Assert.Equal((1, Premium, stars + 4), (Grill.grade, Grill.Look, Stars));
        // With the premium look the offer ends, though the player hasn't left the spot.
        Assert.DoesNotContain("ChangeLookButton", ByName.Pressable);

        // Settles before the first press, so the button can be back after an earlier panel, and
        // after the last, so the caller reads a finished state.
        static void Change(params string[] presses)
        {
            Settle();
            Press("ChangeLookButton");
            WaitForPanel();
            Press(presses);
            Settle();
        }
    }

    [Fact]
    public void The_plain_player_takes_a_free_look()
    {
        Open();
        Game.Jewel = 10;
        Counter.upgradeArea!.CreateForCheat();
        Players.TirelessCook().PlayUntil(static () => !Counter.upgradeArea.IsUpgrade, seconds: 10);
        // Look 0 and no fewer than 10 jewels mean that nothing was paid for; the active worker
        // shows that the new grade did arrive.
        Assert.Equal((0, true, true), (Counter.Look, Counter.counter.workerObject.Active, Game.Jewel >= 10));
    }

    /// <summary>
    /// The percentages match (1 - ratio) × 100 rounded up. As floats, 1 - 0.7 lies just above 0.3
    /// and gives 31, while 1 - 0.8 lies just below 0.2 and gives 20.
    /// </summary>
    [Theory]
    [InlineData(0.7f, 31)]
    [InlineData(0.75f, 25)]
    [InlineData(0.8f, 20)]
    [InlineData(0.9f, 11)]
    [InlineData(1, 0)]
    public void Speed_is_rounded_up_in_single_precision(float ratio, int percent) =>
        Assert.Equal(percent, AbilityLine.FasterBy((grade, _) => grade == 0 ? 1 : ratio).Gain(1, 0));

    [Fact]
    public void Only_the_new_grade_that_hires_the_cashier_says_so()
    {
        Open();
        Counter.SetGrade(1);
        string speed = $"{LocaleKey.UPGRADE_ABILITY_SPEED.Locale()} <color=#059800>+31%</color>";
        LookChoice upgrade = new(Counter.upgradeArea!, isNewGrade: true), change = new(Counter.upgradeArea!, isNewGrade: false);
        Assert.Equal($"{LocaleKey.UPGRADE_HIRE_EXPERT.Locale()}\n{speed}", upgrade.AbilityText(0));
        Assert.Equal(speed, change.AbilityText(0));
        // The grill changes neither grade nor look here, so there is no gain to name and a dash
        // stands in its place.
        Assert.Equal(" - ", new LookChoice(Grill.upgradeArea!, isNewGrade: false).AbilityText(0));
        // A premium look is worth 4 stars by itself and 8 together with a new grade.
        Assert.Equal(("<color=#059800>+8</color>", "<color=#059800>+4</color>"), (upgrade.StarText(Premium), change.StarText(Premium)));
    }

    /// <summary>
    /// Single throws unless exactly one model is active, so each call also checks that no two looks
    /// are shown at once.
    /// </summary>
    static Mesh? Shown(CoffeeMachineNode slot) => slot.coffeeMachine.gradeObjects.Single(static model => model.Active).Get<PersonView>()!.Body;

    static void Press(params string[] names)
    {
        foreach (string name in names)
            ByName.Press(name);
    }

    /// <summary>
    /// Steps 0.4 seconds more once the panel is active, so that presses don't fall on its first
    /// frame.
    /// </summary>
    static void WaitForPanel()
    {
        PassLevelsUntil(View.IsActiveAnyone);
        GameLoop.RunSeconds(0.4f);
    }

    /// <summary>
    /// The free screen, the resting camera and the empty queue of level views have to hold at the
    /// same check; one alone could be true between two windows.
    /// </summary>
    static void Settle()
    {
        PassLevelsUntil(static () => WindowStack.IsScreenFree && !Singletons.followCamera.IsFocusing && StarLevelManager.GetReservedViewCount == 0);
        RunFrames(2);
    }

    /// <summary>
    /// StarLevelUpView is closed at each check before the condition is read, so a level gained on
    /// the way can't block the wait.
    /// </summary>
    static void PassLevelsUntil(Func<bool> holds) => RunUntil(
        () =>
        {
            Singletons.uiManager.Windows.Close<StarLevelUpView>();
            return holds();
        },
        seconds: 30);
}
