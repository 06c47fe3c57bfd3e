using Vantrel.Util;

namespace Brisolo.Tests;

/// <summary>The real game, started and played without a window. Switches are written "AB_DRAW=1".</summary>
static class Restaurant
{
    public static readonly DateTime FirstDay = new(2026, 1, 31);

    public static Player Cook => Singletons.gameManager.CurStage.Player;

    /// <summary>Only starts the game: no frame has run.</summary>
    public static void Launch(DateTime date, string folder = "", params string[] switches) =>
        Launcher.Start(
            switches.Aggregate(new GameOptions { Seed = 1, Date = date, DataFolder = folder }, static (options, setting) => options.WithSwitch(setting)));

    /// <summary>Starts the game as players do, from a folder of saves or anew, and lets time pass until the player may walk.</summary>
    public static void Begin(string folder = "", params string[] switches)
    {
        Enter(folder, switches);
        RunUntil(() => !Singletons.gameManager.isLoading, seconds: 10);
    }

    /// <summary>The moment in which the restaurant has just been put up, as it was left.</summary>
    public static void Enter(string folder = "", params string[] switches)
    {
        Launch(FirstDay, folder, switches);
        RunUntil(() => Singletons.gameManager.Exists(), seconds: 10);
    }

    /// <summary>Starts a new game in the restaurant with that id.</summary>
    public static void EnterStage(int stageId)
    {
        Launch(FirstDay);
        Preferences.SetInt("StageIndex", stageId);
        RunUntil(() => Singletons.gameManager.Exists() && !Singletons.gameManager.isLoading, seconds: 20);

        // No game starts in an event's restaurant.
        if (stageId >= StageManager.EVENT_STAGE_START_ID && Singletons.gameManager.StageChange(stageId))
            RunUntil(() => !Singletons.gameManager.isLoading, seconds: 20);
        Assert.Equal(stageId, Singletons.gameManager.StageId);
    }

    /// <summary>Starts a game in which the opening is over, and lets time pass until the player may walk.</summary>
    public static void Open(params string[] switches)
    {
        Begin(switches: switches);
        Furnish();
        GameLoop.RunSeconds(0.25f);
    }

    /// <summary>A grill, a counter and two tables stand, the player knows what to do, and there is nothing to look at.</summary>
    public static void Furnish()
    {
        GameManager game = Singletons.gameManager;
        InstanceSaveData record = game.CurInstanceData!;
        Dictionary<ItemType, int> paid = new() { [ItemType.Money] = 0 };
        record.guideProgressIndex = (int)GuideIndex.Open_DistrictArea;
        record.stageFlowIndex.Refill([game.CurStage.StageFlows[0].Progresses.Length]);
        record.zoneDoorAreaCostCount[0].Refill([paid]);
        record.zoneTableAreaCostCount[0].Refill([paid, paid]);
        record.zoneNodeGrade[0].Refill([0, 0]);
        SellOne();
        game.SkipTutorialsCheat();
        game.LevelObjectSetting();
        game.DistrictArea.ForEach(static plot => plot.Object.Active = false);
    }

    /// <summary>The first sale: from then on a restaurant earns while the player is away, and has quests and gifts.</summary>
    public static void SellOne() => AnalyticsForStageData.AddSellFoodCount(ItemType.Burger1, 1);

    /// <summary>Opens all land and puts up all that can be built, at once and without goals or stars.</summary>
    public static void BuildEverything()
    {
        GameManager game = Singletons.gameManager;
        foreach (SceneObject thing in game.CurStage.Object.Find("Stations")!.Children)
            thing.Active = true;
        foreach (Node slot in game.ZoneNodes.SelectMany(zone => zone))
            slot.Build();
        foreach (BuildPad pad in game.CurStage.Object.GetAllInChildren<BuildPad>())
            pad.SetPrice(new Dictionary<ItemType, int> { [ItemType.Money] = 0 });
        foreach (SceneObject section in game.CurStage.Object.Find("Scenery")!.Children)
            section.Active = !section.Name.EndsWith("Closed", StringComparison.Ordinal);
        GameLoop.RunSeconds(1);
    }

    /// <summary>Buys that many things for nothing, the cheapest first, and closes the windows that this brings.</summary>
    public static void BuildFirst(int count)
    {
        Routine building = Singletons.gameManager.BuildAllCheat(count);
        RunUntil(
            () =>
            {
                Singletons.uiManager.Windows.PressClose();
                return building.IsDone;
            },
            seconds: 10 * count);
    }

    /// <summary>Reaches the goal that shows a pad, without building what comes before it.</summary>
    public static void Offer(PaidArea pad, Brisolo.Content.GoalRow row)
    {
        GameManager game = Singletons.gameManager;
        Progress[] goals = game.CurStage.StageFlows[(int)row].Progresses;
        game.StageFlowIndex[(int)row] = 1 + Array.FindIndex(goals, goal => goal.createObjects.Contains(pad.Object));
        pad.Object.Active = true;
        RunFrames(2);
    }

    /// <summary>Hires that many workers for nothing. Open the restaurant with "AB_DRAW=0" first.</summary>
    public static Worker[] Hire(int count) => [.. Enumerable.Range(0, count).Select(static _ => Crew.Hire(Zone.Zone_1)!)];

    /// <summary>Builds the staff office, and has that many of the staff at work for nothing.</summary>
    public static void Unlock(int count)
    {
        GameManager game = Singletons.gameManager;
        game.CurInstanceData!.stageFlowIndex.Refill([game.CurStage.StageFlows[0].Progresses.Length, 1]);
        game.CurInstanceData.zoneHRUpgradeOpenAreaCostCount[0].Refill([new() { [ItemType.Money] = 0 }]);
        game.LevelObjectSetting();
        game.StaffCheat(count);
    }

    /// <summary>Gives the cook something to carry.</summary>
    public static void Carry(ItemType item, int count)
    {
        for (int i = 0; i < count; i++)
            Cook.CreateItem(item);
    }

    /// <summary>Puts the cook on the floor where he works at a station, as if he had walked there.</summary>
    public static void StandAt(Component station)
    {
        BoxVolume area = station.Object.Get<BoxVolume>()!;
        Cook.ThisAgent.Warp(area.Object.ToWorld(area.Center) with { Y = 0 });
        Cook.HasWalkedHere = true;
    }

    public static void RunFrames(int count)
    {
        for (int i = 0; i < count; i++)
            GameLoop.RunFrame();
    }

    /// <summary>Lets time pass until something has happened; fails when it does not.</summary>
    public static void RunUntil(Func<bool> holds, float seconds = 5)
    {
        for (int frame = 0; frame < seconds * Clock.FramesPerSecond && !holds(); frame++)
            GameLoop.RunFrame();
        Assert.True(holds());
    }

    /// <summary>Takes one step after the other as long as something holds; fails when that does not end.</summary>
    public static void RepeatWhile(Func<bool> holds, Action step, int most = 200)
    {
        for (; holds(); most--)
        {
            Assert.True(most > 0, "It never ends.");
            step();
        }
    }

    public static void PushStick(float x, float y, float seconds)
    {
        Singletons.Joystick.Hold(new Vector2(x, y));
        GameLoop.RunSeconds(seconds);
        Singletons.Joystick.Hold(null);
    }
}
