/*
 * Tests how upgrade steps are offered, paid for and recorded, and how the panels that sell them
 * open and close. A test opens a restaurant, sets money, jewels or the price tables, opens a panel
 * through the UI manager and presses buttons by name. Press and Asks look only among the controls
 * on show, so a hidden button is ignored by the one and null for the other. The results are read
 * from the game manager, which holds both the currencies and the levels bought.
 */
using Brisolo.Scripting;
using Brisolo.Tests.Play;
using Brisolo.Tests.Save;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Ui;

public sealed class UpgradePanelTests
{
    static GameManager Game => Singletons.gameManager;

    static UIManager Hud => Singletons.uiManager;

    /// <summary>
    /// Looked up anew at each use, so it follows the stage that is open. Tests overwrite entry 0,
    /// the price of the first step, before they open the panel.
    /// </summary>
    static CostData[] CapacityPrices => Game.CurStage.PlayerUpgradeData!.PlayerCapacityCostDatas;

    [Fact]
    public void A_step_takes_exactly_its_price_once_and_is_in_the_record()
    {
        Open();
        CapacityPrices[0] = new CostData([new CostItem(ItemType.Money, 30)]);
        var reports = new List<(string, long)>();
        AnalyticsHelper.Spent += (name, notes) => reports.Add((name, notes));
        Hud.PlayerUpgradeUIOpen();

        // An entry of 30 costs 300 in money, so 299 buys nothing and 300 leaves 0. The report
        // carries the 30 of the table and not the 300 that was taken.
        Game.Money = 299;
        Press("UpgradeCapacityButton");
        Assert.Equal((299, 0), (Game.Money, Game.PlayerMaxCountLevel));

        Game.Money = 300;
        Press("UpgradeCapacityButton");
        GameLoop.RunFrame();
        Assert.Equal((0, 1, 1, 5), (Game.Money, Game.PlayerMaxCountLevel, Game.CurInstanceData!.playerMaxCountLevel, Cook.MaxCount));
        Assert.Equal([("Upgrade_Player_Capacity_Stage_0", 30L)], reports);
    }

    [Fact]
    public void A_step_priced_in_jewels_takes_jewels_and_no_money()
    {
        Open();
        CapacityPrices[0] = new CostData([new CostItem(ItemType.Jewel, 7)]);
        (Game.Money, Game.Jewel) = (1000, 10);
        Hud.PlayerUpgradeUIOpen();
        Assert.Equal(ECurrencyType.AD, Asks("UpgradeCapacityADButton"));

        Press("UpgradeCapacityButton");

        // Jewels are taken as the table states them, 10 - 7 = 3, without the factor that applies
        // to money.
        Assert.Equal((1000, 3, 1), (Game.Money, Game.Jewel, Game.PlayerMaxCountLevel));
    }

    [Fact]
    public void Every_skill_can_be_bought_to_its_top_and_then_takes_nothing()
    {
        Open("AB_DRAW=0");
        Assert.Equal([60, 60, 300], SkillTable.Total.Select(static skill => skill.Ladder(Zone.Zone_1).CostAt(0).itemCount));
        (Game.Money, Game.Jewel) = (100_000_000, 9);
        BuyAll(Hud.PlayerUpgradeUIOpen, SkillTable.Player);
        BuyAll(Hud.PlayerTotalUpgradeUIOpen, SkillTable.Total);
        // Taken in reverse because hiring has to come before the workers' capacity: without a
        // worker that button takes nothing, and the level would fall short of its steps.
        BuyAll(() => Hud.HRUpgradeUIOpen(Zone.Zone_1), SkillTable.Workers.Reverse());
        Assert.Equal(Crew.MostWorkers(Zone.Zone_1), Game.CurStage.WorkersAtWork.Count);

        // Presses each skill's button exactly as often as its ladder has steps. At the top Asks
        // must give null for both buttons, which means that neither is on show and nothing more
        // can be spent.
        static void BuyAll(Action open, IEnumerable<Skill> skills)
        {
            open();
            GameLoop.RunSeconds(0.3f);
            foreach (Skill skill in skills)
            {
                int steps = skill.Ladder(Zone.Zone_1).Steps;
                for (int i = 0; i < steps; i++)
                    Press($"Upgrade{skill.Name}Button");
                Assert.Equal(steps, skill.Level(Zone.Zone_1));
                Assert.Equal((null, null), (Asks($"Upgrade{skill.Name}Button"), Asks($"Upgrade{skill.Name}ADButton")));
            }
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_paid_for_a_step_that_fails_comes_back(bool isForJewels)
    {
        Open();
        (Game.Money, Game.Jewel) = (500, 5);
        // The copy made by the with expression gets the failing Raise, so the shared skill table
        // stays intact for other tests.
        Skill broken = SkillTable.Player[1] with { Raise = static _ => throw new InvalidOperationException("No tray.") };
        Price price = isForJewels ? new(ECurrencyType.Jewel, 3) : new(ECurrencyType.Money, 300);
        // The price is paid before Purchase, which is handed it only to give it back on failure.
        // Jewels go 5, 2, 5 again. Both currencies are compared, so a refund in the wrong one
        // would show.
        price.Pay();

        Assert.False(new SkillStep(broken, Zone.Zone_1, SlotLayout.Usual).Purchase(price));

        ErrorLog.Expect("Capacity failed");
        Assert.Equal((500, 5), (Game.Money, Game.Jewel));
    }

    /// <summary>
    /// The step costs 3 jewels. From 6 with 2 set aside 3 remain: its own slot counts 3 - 2 = 1,
    /// too few, and asks for an ad, while the other slot counts all 3 and asks for jewels. From 3
    /// none remain and both ask for ads; from 6 with none set aside both can ask for jewels.
    /// </summary>
    [Theory]
    [InlineData(6, 2, ECurrencyType.AD, ECurrencyType.Jewel)]
    [InlineData(3, 0, ECurrencyType.AD, ECurrencyType.AD)]
    [InlineData(6, 0, ECurrencyType.Jewel, ECurrencyType.Jewel)]
    public void After_a_step_for_jewels_its_own_slot_counts_the_usable_ones_and_the_others_all(
        int jewels, int setAside, ECurrencyType own, ECurrencyType other)
    {
        Open();
        (Game.Jewel, Game.UnusableJewel) = (jewels, setAside);
        Hud.PlayerUpgradeUIOpen();

        Press("UpgradeCapacityADButton");

        Assert.Equal((jewels - 3, 1), (Game.Jewel, Game.PlayerMaxCountLevel));
        Assert.Equal((own, other), (Asks("UpgradeCapacityADButton"), Asks("UpgradeSpeedADButton")));
    }

    [Fact]
    public void In_the_second_layout_the_third_and_the_fifth_step_are_not_for_money()
    {
        Open("AB_UPGRADE=1", "AB_SPEEDUP=1");
        (Game.Money, Game.Jewel) = (1_000_000, 6);
        Hud.PlayerUpgradeUIOpen();
        Assert.Null(Asks("UpgradeSpeedButton"));

        // For each step exactly one of the two buttons is on show. The two steps that are not for
        // money use up the 6 jewels between them, which leaves the 0 checked at the end.
        foreach (bool isForMoney in new[] { true, true, false, true, false })
        {
            Assert.Equal((isForMoney, !isForMoney), (Asks("UpgradeCapacityButton") != null, Asks("UpgradeCapacityADButton") != null));
            Press(isForMoney ? "UpgradeCapacityButton" : "UpgradeCapacityADButton");
            GameLoop.RunSeconds(0.6f);
        }

        Assert.Equal((5, 0), (Game.PlayerMaxCountLevel, Game.Jewel));
    }

    [Fact]
    public void Nobody_is_trained_before_the_first_worker_and_a_restart_keeps_him_and_his_level()
    {
        using var folder = new SaveFolder();
        Begin(folder.Path, "AB_DRAW=0");
        Furnish();
        (Game.Money, Game.Jewel) = (100_000, 3);
        Hud.HRUpgradeUIOpen(Zone.Zone_1);
        // Both presses come before anybody is hired, so neither may take money or jewels.
        Press("UpgradeWorkerCapacityButton");
        Press("UpgradeWorkerCapacityADButton");
        Assert.Equal((100_000, 3), (Game.Money, Game.Jewel));

        Press("UpgradeWorkerEmployButton");
        Press("UpgradeWorkerCapacityButton");
        RunFrames(1);
        // The save has to be written before the second Begin reads the same folder, which plays
        // the part of a restart.
        Storage.Flush();
        Begin(folder.Path, "AB_DRAW=0");

        Assert.Equal(2, Assert.Single(Game.CurStage.WorkersAtWork).MaxCount);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void On_the_event_the_dot_tells_of_the_cook_s_skills_and_not_of_the_workers(bool isForCook)
    {
        EnterStage(StageManager.EVENT_STAGE_START_ID);
        Game.StageFlowIndex.AsSpan().Fill(99);
        Crew.Hire(Zone.Zone_1);
        Game.CurStage.WorkerDatas[0].WorkerUpgradeData!.WorkerSpeedCostDatas[0] = new CostData([new CostItem(ItemType.Money, 1)]);
        // The worker's first speed step costs 1 unit. With 2 units it is within reach and the dot
        // must still stay dark; with 1000 the cook's own skills are within reach and light it.
        Game.Money = (isForCook ? 1000 : 2) * Game.MoneyUnit;
        Hud.Upgrades.ShowButtons();

        Assert.Equal(isForCook, Hud.Object.FindDeep("PlayerTotalUpgradeButton")!.Find("RedDot")!.Active);
    }

    [Theory]
    [InlineData("StaffOffice", nameof(WorkerUpgradeUI), "WorkerUpgradeButton")]
    [InlineData("PlayerOffice", nameof(PlayerUpgradeUI), "PlayerUpgradeButton")]
    public void An_office_opens_its_panel_when_it_is_built_and_whenever_the_cook_steps_in(string office, string panel, string button)
    {
        Open("AB_DRAW=0");
        // The pad is the building site and carries the office's name with Pad behind it. The
        // office itself is looked up by the plain name once it has been built.
        OfficePad pad = Places.Named(office + "Pad")!.Get<OfficePad>()!;
        Vector3 outside = Cook.Object.Position;
        (pad.Object.Active, Game.Money) = (true, 100_000);
        Assert.DoesNotContain(Controls.Shown(), control => control.Name == button);

        StandAt(pad);
        RunUntil(IsShownAfterOthers, seconds: 20);
        Assert.False(Singletons.followCamera.IsFocusing);

        Cook.ThisAgent.Warp(outside);
        RunUntil(() => !IsShown());
        StandAt(Places.Named(office)!.Get<Office>()!);
        RunUntil(IsShownAfterOthers, seconds: 20);

        // The cook is still inside the office here. The panel must stay shut for the whole second,
        // since stepping in opens it and standing there does not; after that the button brings it
        // back.
        Hud.Windows.PressClose();
        GameLoop.RunSeconds(1);
        Assert.False(IsShown());
        Press(button);
        Assert.True(IsShown());

        bool IsShown() => Hud.Windows.Top?.Object.Name == panel;

        // A new star level may come first.
        bool IsShownAfterOthers()
        {
            // This condition acts as well as looks: each poll closes whatever window is on top,
            // then looks again, so the panel is found even if it lay beneath.
            if (!IsShown())
                Hud.Windows.PressClose();
            return IsShown();
        }
    }

    [Fact]
    public void A_panel_that_was_left_open_gives_way_to_the_camera()
    {
        Open();
        OfficePad pad = Game.PlayerUpgradeAreaOpenArea[0];
        pad.Object.Active = true;
        // The panel is open before the pad is built, so it has to close by itself when the
        // building calls for the camera; nothing here presses its close button.
        Hud.PlayerUpgradeUIOpen();

        pad.CreateForCheat();

        RunUntil(() => !Hud.Windows.IsOpen<PlayerUpgradeUI>());
    }

    [Fact]
    public void The_guide_leads_a_plain_player_through_both_offices_to_a_worker_and_a_larger_tray_within_six_minutes()
    {
        Begin(switches: "AB_DRAW=0");

        // The simulated player stops as soon as zone 0 has a worker and the tray has grown by a
        // level, with 360 seconds as the limit. The guide is checked as well, because it must have
        // moved past the upgrade office by then.
        new PlainPlayer(Habits.Plain).PlayUntil(() => Game.ZoneWorkerCount[0] > 0 && Game.PlayerMaxCountLevel > 0, seconds: 360);

        Assert.True(GuideManager.Instance!.GuideIndex > GuideIndex.Open_UpgradeOffice);
    }

    static Button? Find(string name) => Controls.Shown().Find(control => control.Name == name)?.Get<Button>();

    /// <summary>
    /// A hidden or missing button is passed over without failing, so a caller has to check the
    /// result of the press and not the press itself.
    /// </summary>
    static void Press(string name) => Find(name)?.Click();

    /// <summary>Null while the button is hidden.</summary>
    static ECurrencyType? Asks(string name) => Find(name)?.Object.Get<CurrencyButtonView>()!.CurrencyType;
}
