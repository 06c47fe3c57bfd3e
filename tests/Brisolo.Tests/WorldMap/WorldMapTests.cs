/*
 * Plays through the world map as a player would: restaurants are earned, chosen, opened by video
 * and entered, and their stored income is collected. A test starts the game with Open, Begin or
 * EnterStage, sets the save data it needs, brings up the map with OpenMap and taps controls by
 * name with Press. It then reads the purses, the windows or the rectangles on the screen. Stage
 * ids count from 0 but the names of controls from 1, so Stage2Pin belongs to stage 1.
 */
using Brisolo.Content;
using Brisolo.Scripting;
using Brisolo.Tests.Scripting;
using Brisolo.Tests.Ui;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.WorldMap;

public sealed class WorldMapTests
{
    /// <summary>
    /// Looked up at each use, so that a test which quits and begins again gets the manager that
    /// Singletons holds by then.
    /// </summary>
    static GameManager Game => Singletons.gameManager;

    static WindowStack Windows => Singletons.uiManager.Windows;

    static bool HasMapButton => ByName.Pressable.Contains("WorldMapButton");

    [Fact]
    public void An_earned_restaurant_is_reached_by_a_journey_that_nothing_interrupts_and_then_entered()
    {
        Open();
        Assert.False(HasMapButton);
        Assert.Empty(Scenes.FindAll<WorldMapStage>());
        // Marks the current restaurant as having earned the next one; the check after it acts on
        // the mark.
        Game.CurInstanceData!.isRewardNewStage = true;
        Game.StageProgressCheck();

        WorldMapView map = OpenMap();
        // Closing and choosing are both tried during the journey, and both must have no effect:
        // two seconds later the map is still on top and the pin still closed.
        WorldMapManager.WorldMapClose();
        map.SelectWorldMapStage(0);
        GameLoop.RunSeconds(2);
        Assert.Equal((map, false), (Windows.Top, map.worldMapStages[1].IsShownOpen));
        RunUntil(() => !map.IsStageOpening);
        Assert.True(map.worldMapStages[1].IsShownOpen);

        Press("Stage2Pin");
        Press("EnterButton");
        RunUntil(() => !Game.isLoading);
        Assert.Equal((1, 1, false), (Game.StageId, Game.MaxMoneyIndex, WorldMapManager.IsOpen));
        // The customers that walked on the map have to go back to the pool when it closes.
        Assert.Equal(0, Singletons.objectPoolManager.UsedCount(WorldMapCustomerType.Customer));
    }

    [Fact]
    public void After_a_restart_elsewhere_the_map_still_has_an_earned_restaurant_to_show()
    {
        // Both runs of the game use this folder, so the second can know of the earned restaurant
        // only through what the first has saved.
        using var folder = new Save.SaveFolder();
        Begin(folder.Path);
        Game.StageOpenings.StageOpen(1);
        StageSwitch.Swap(1);
        Game.CurInstanceData!.isRewardNewStage = true;
        Game.StageOpenings.MarkIfEarned(2);
        // Leaves the restaurant in which the next one was earned, so that the restart happens
        // elsewhere.
        StageSwitch.Swap(0);
        Assert.Equal([2], Game.StageOpenings.worldMapNewStage);
        GameLoop.Quit();

        Begin(folder.Path);
        Assert.Equal([2], Game.StageOpenings.worldMapNewStage);
    }

    [Fact]
    public void A_badge_on_the_map_leads_from_a_finished_restaurant_to_the_next_until_that_has_sold_something()
    {
        Open();
        Game.CurInstanceData!.isRewardNewStage = true;
        Game.StageOpenings.StageOpen(1);
        StageSwitch.Swap(0);
        RunUntil(() => HasMapButton);
        SceneObject badge = ByName.Find("WorldMapButton")!.Object.FindDeep("RedDot")!;
        Assert.False(badge.Active);

        Game.StageProgress = 100;
        GameLoop.RunSeconds(1);
        Assert.True(badge.Active);

        // One sale in the next restaurant is enough to put the badge out, though the first one is
        // still finished.
        Game.InstanceData[1].sellPackageCount = 1;
        GameLoop.RunSeconds(1);
        Assert.False(badge.Active);
    }

    [Fact]
    public void A_star_level_without_its_reward_opens_the_next_restaurant_at_once()
    {
        Open();
        // Sets the star level without the mark isRewardNewStage, so the map has to find out from
        // the level that the next restaurant is due.
        Game.CurInstanceData!.stageStarLevel = StarLevelHelper.GetNewStageLevel(0);

        WorldMapView map = OpenMap();

        // Opened at once means without the journey, and one restaurant further, not two.
        Assert.Equal((false, true, false), (map.IsStageOpening, StageOpenings.IsOpen(1), StageOpenings.IsOpen(2)));
    }

    [Fact]
    public void Who_starts_in_a_later_restaurant_has_the_map_and_that_restaurants_money()
    {
        EnterStage(1);
        RunUntil(() => HasMapButton);

        // A note fresh from the pool must already have the look of purse 1, as must the icon
        // beside the counter.
        SceneObject note = Singletons.objectPoolManager.PopFromPool(ItemType.Money);
        Assert.Same(Models.Get("Money_1"), note.Get<ModelView>()!.Mesh);
        Assert.Same(Pictures.Get("IconMoney_1"), Singletons.uiManager.BoxOf(ECurrencyType.Money).Icon.Picture);
    }

    [Fact]
    public void A_balloon_pays_its_own_purse_and_the_counter_returns_to_this_one_with_the_restaurant()
    {
        Open();
        StageSwitch.Swap(1);
        (Game.Money, Game.Wallet.Purses[0]) = (7, 0);
        // Ten minutes away bring 60 in the first restaurant, which the balloon pays below.
        Calendar.Skip(TimeSpan.FromMinutes(10));
        // Brings the first restaurant into view, so that its balloon can be pressed.
        OpenMap().Control.LookAt(MapPlan.PlaceOf(0));
        Label counter = Singletons.uiManager.BoxOf(ECurrencyType.Money).Object.Find("Count")!.Get<Label>()!;

        Press("Stage1RewardButton");
        GameLoop.RunSeconds(3);
        // While the map is open the counter shows the purse that was just paid, and the purse of
        // the current restaurant keeps its 7.
        Assert.Equal((60, 7, "60"), (Game.GetMoney(0), Game.Money, counter.Text));

        Press("CloseButton");
        RunUntil(() => !WorldMapManager.IsOpen);
        Assert.Equal("7", counter.Text);
    }

    [Fact]
    public void What_waits_in_another_restaurant_is_doubled_by_a_video_once()
    {
        Open();
        StageSwitch.Swap(1);
        Game.Wallet.Purses[0] = 0;
        Calendar.Skip(TimeSpan.FromMinutes(10));
        OpenMap().SelectWorldMapStage(0);

        Videos.Play(() => Press("StageRewardADButton"));
        // The 60 of ten minutes, doubled, and nothing left in store, so the offer must be gone as
        // well.
        Assert.Equal((120, 0), (Game.GetMoney(0), Game.Offline.StoredIn(0)));
        Assert.DoesNotContain(Controls.Shown(), control => control.Name == "StageRewardADButton");
    }

    [Fact]
    public void A_video_opens_even_the_last_restaurant_and_none_on_the_way()
    {
        Open();
        OpenMap().SelectWorldMapStage(9);

        Videos.Play(() => Press("EnterADButton"));
        RunUntil(() => Game.StageId == 9 && !Game.isLoading);
        // The list has the first and the last restaurant alone: the video opens none of those
        // between them.
        Assert.Equal([0, 9], Enumerable.Range(0, Game.StageCount).Where(StageOpenings.IsOpen));
    }

    [Theory]
    [InlineData(20)]
    [InlineData(144)]
    public void A_dragged_map_stays_under_the_finger_at_any_frame_rate_and_selects_nothing(int framesPerSecond)
    {
        Open();
        WorldMapView map = OpenMap();
        // The place on the map is fixed in world terms before the drag, so that its screen
        // position can be compared afterwards.
        Vector3 grabbed = map.Control.Camera.Object.Parent!.ToWorld(MapPlan.PlaceOf(0));
        Vector2 from = map.Control.Camera.WorldToScreen(grabbed), way = new(-200, 150);

        // The drag takes about a second at either rate, in steps of 10 pixels across at 20 frames
        // and under 2 at 144. Frame 0 is the press itself, and the last one reaches the full way.
        for (int frame = 0; frame <= framesPerSecond; frame++)
        {
            Input.FeedPointer(from + (way * frame / framesPerSecond), isDown: true);
            GameLoop.RunFrame(1f / framesPerSecond);
        }

        Assert.Equal(0, Vector2.Distance(from + way, map.Control.Camera.WorldToScreen(grabbed)), 0.5f);
        Input.FeedPointer(from + way, isDown: false);
        GameLoop.RunSeconds(0.5f);
        // The finger is let go after a long way, so this must not count as a tap on the map.
        Assert.False(map.IsPopupOpen);
    }

    [Fact]
    public void A_press_on_a_restaurant_stops_the_drifting_map_and_chooses_it()
    {
        Open();
        WorldMapView map = OpenMap();
        UiRect pin = map.worldMapStages[0].Object.Get<UiRect>()!;
        for (int frame = 0; frame < 5; frame++)
        {
            // Moves 20 pixels to the left per frame, which gives the map the speed to drift on
            // after the release.
            Input.FeedPointer(new Vector2(360 - (20 * frame), 300), isDown: true);
            GameLoop.RunFrame();
        }

        // Released where the pointer already is, so that letting go adds no movement.
        Input.FeedPointer(Input.Pointer.Position, isDown: false);
        GameLoop.RunFrame();
        Vector2 place = pin.ScreenRect.Center;
        GameLoop.RunFrame();
        // Proves that the map is really drifting; otherwise the standstill checked below would
        // mean nothing.
        Assert.NotEqual(place, pin.ScreenRect.Center);

        // Read again, since the pin has moved on by a frame.
        place = pin.ScreenRect.Center;
        Input.FeedPointer(place, isDown: true);
        GameLoop.RunSeconds(0.3f);
        Assert.Equal(place, pin.ScreenRect.Center);
        Input.FeedPointer(place, isDown: false);
        GameLoop.RunFrame();
        Assert.True(map.IsPopupOpen);
    }

    [Fact]
    public void The_wheel_zooms_within_its_limits_but_not_behind_a_popup()
    {
        Open();
        WorldMapView map = OpenMap();

        // A positive turn goes nearer, down to a rate of 0.5; a negative one goes away, to a limit
        // between 1.5 and 2.
        Assert.Equal(0.5f, Turn(30), 0.01f);
        Assert.InRange(Turn(-30), 1.5f, 2);
        map.SelectWorldMapStage(0);
        // The sheet of a restaurant brings a rate of its own, 0.75, and the same turn that led to
        // the far limit before leaves it there.
        Assert.Equal(0.75f, Turn(-30), 0.01f);

        float Turn(int notches)
        {
            Input.FeedWheel(notches);
            // Gives the zoom the time to settle before it is read.
            GameLoop.RunSeconds(1);
            return map.Control.SizeRate;
        }
    }

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1366, 768)]
    [InlineData(1920, 820)]
    public void From_afar_no_name_lies_under_the_bar_or_over_what_another_restaurant_has_earned(int width, int height)
    {
        Open();
        Screen.Resize(width, height);
        // With all restaurants open and at a star level the map is as full of signs as this test
        // can make it.
        for (int stageId = 1; stageId < Game.StageCount; stageId++)
        {
            Game.StageOpenings.StageOpen(stageId);
            Game.InstanceData[stageId].stageStarLevel = 1;
        }

        WorldMapView map = OpenMap();
        // Turns far past the limit, so that the map is seen from its greatest distance, where
        // names and signs crowd most.
        Input.FeedWheel(-30);
        GameLoop.RunSeconds(2);

        Rect[] names = [.. map.worldMapStages.Select(static pin => RectOf(pin.Object.Find("Title")!))];
        Rect[] signs =
        [
            RectOf(map.Object.Find("Route")!),
            .. map.worldMapStages.Skip(1).Select(static pin => RectOf(pin.Object.FindDeep($"Stage{pin.stageIndex + 1}RewardButton")!)),
        ];
        // Each name is held against all signs, its own restaurant's button among them.
        Assert.DoesNotContain(names, name => Array.Exists(signs, name.Overlaps));

        static Rect RectOf(SceneObject thing) => thing.Get<UiRect>()!.ScreenRect;
    }

    [Fact]
    public void The_bar_comes_back_as_soon_as_the_window_is_wide_enough_for_it_beside_a_restaurants_sheet()
    {
        Open();
        WorldMapView map = OpenMap();
        SceneObject bar = map.Object.Find("Route")!;
        map.SelectWorldMapStage(0);
        GameLoop.RunSeconds(1);
        // In the narrow window the sheet needs the room, and the bar gives way.
        Assert.False(bar.Active);

        Screen.Resize(1366, 768);
        // The sheet stays open throughout: the change of size alone has to bring the bar back.
        GameLoop.RunSeconds(1);
        Assert.True(bar.Active);
        // The chosen restaurant also has to be in the middle of the new width, give or take 30
        // pixels.
        Assert.Equal(Screen.Size.X / 2, map.worldMapStages[0].Object.Get<UiRect>()!.ScreenRect.Center.X, 30f);
    }

    [Fact]
    public void A_restaurants_sheet_leaves_the_bar_free_also_with_all_that_it_offers()
    {
        Open();
        Screen.Resize(1366, 768);
        Game.StageOpenings.StageOpen(1);
        InstanceSaveData record = Game.InstanceData[1];
        (record.sellPackageCount, record.lastConnectTime) = (1, Calendar.UtcNow.AddHours(-1));
        WorldMapView map = OpenMap();
        map.SelectWorldMapStage(1);
        GameLoop.RunSeconds(1);

        // Makes sure that the video offer is really there; without it the sheet would be checked
        // with less on it than it can hold.
        Assert.Contains("StageRewardADButton", ByName.Pressable);
        Rect sheet = Windows.Top!.Object.FindDeep("Panel")!.Get<UiRect>()!.ScreenRect;
        Assert.False(sheet.Overlaps(map.Object.Find("Route")!.Get<UiRect>()!.ScreenRect));
    }

    [Fact]
    public void The_map_promises_income_only_from_a_restaurant_that_has_sold_something()
    {
        Open();
        Game.StageOpenings.StageOpen(1);
        WorldMapView map = OpenMap();
        Assert.False(HasMoney(1));

        Game.InstanceData[1].sellPackageCount = 1;
        // The same restaurant is asked twice, and one sale makes the difference.
        Assert.True(HasMoney(1));

        bool HasMoney(int stageId)
        {
            map.SelectWorldMapStage(stageId);
            Assert.IsType<StagePopup>(Windows.Top);
            bool isPromised = Windows.Top.Object.FindDeep("Income")!.Active;
            // Closed again, so that the next call starts from the bare map.
            Windows.Top.Close();
            // The note at the restaurant's stop on the bar must say the same as the sheet.
            Assert.Equal(isPromised, map.Object.FindDeep($"Stage{stageId + 1}Stop")!.Find("Note")!.Active);
            return isPromised;
        }
    }

    [Fact]
    public void A_sheet_that_stays_open_over_night_offers_what_it_pays()
    {
        Open();
        StageSwitch.Swap(1);
        OpenMap().SelectWorldMapStage(0);
        Calendar.Skip(TimeSpan.FromMinutes(10));
        // The sheet is not opened again; two frames must be enough for it to show the new sum.
        RunFrames(2);
        double inTheEvening = Promise();
        Calendar.Skip(TimeSpan.FromHours(5));
        RunFrames(2);
        // Five hours more make 310 minutes against 10, so 31 times as much at an even rate; the
        // factor of 10 leaves ample room.
        Assert.True(Promise() > 10 * inTheEvening);

        (double promised, long before) = (Promise(), Game.GetMoney(0));
        Videos.Play(static () => Press("StageRewardADButton"));
        // A sum cut to three digits for display loses less than one per cent, hence the tolerance.
        Assert.Equal(promised, Game.GetMoney(0) - before, tolerance: 0.01 * promised);

        static double Promise() => ShownSum.OnButton(Scenes.FindObject("StageRewardADButton")!).Money;
    }

    [Fact]
    public void A_raise_of_income_is_paid_from_the_purse_of_the_restaurant_that_gets_it()
    {
        Open("AB_DRAW=0");
        StageSwitch.Swap(1);
        int rate = OfflineIncome.GetOfflineRewardPlus(0);
        (Game.Money, Game.Wallet.Purses[0]) = (7, OfflineIncome.PriceOfUpgrade(0));

        OpenMap().SelectWorldMapStage(0);
        Press("OfflinePlusBuyButton");

        // The first purse held exactly the price and ends at 0, while the 7 of the current
        // restaurant are not touched.
        Assert.Equal((0, 7), (Game.GetMoney(0), Game.Money));
        Assert.Equal(rate + Game.GetStageData(0)!.offline_reward_plus_step, OfflineIncome.GetOfflineRewardPlus(0));
    }

    [Fact]
    public void A_raise_of_income_pays_nothing_for_the_hours_in_which_the_restaurant_was_full()
    {
        Open("AB_DRAW=0");
        StageSwitch.Swap(1);
        Calendar.Skip(TimeSpan.FromHours(7));
        // Seven hours are taken to fill the store, so this is the most it holds before the raise.
        int full = Game.Offline.StageOfflineRewardRefresh(0);
        Calendar.Skip(TimeSpan.FromHours(7));
        Game.Offline.StageOfflineRewardInit();

        OfflineIncome.StageOfflinePlus(0);

        // Another seven hours and the raise change nothing in the sum: the higher rate must not be
        // applied to time already past.
        Assert.Equal(full, Game.Offline.StageOfflineRewardRefresh(0));
    }

    [Theory]
    [InlineData("AB_MONEY=0", 3)]
    [InlineData("AB_MONEY=1", 10)]
    public void Each_purse_has_notes_of_its_own(string setting, int purses)
    {
        Begin(switches: setting);

        // Counts the different meshes over all rows, so two purses that shared a note would lower
        // the number.
        Assert.Equal(purses, Game.StageManager.stageData.Select(static row => MeshStorage.GetMoney(row.money_index)).OfType<Mesh>().Distinct().Count());
    }

    [Fact]
    public void The_plain_player_moves_on_when_his_restaurant_is_complete()
    {
        // The script waits for loading to end before it cheats; then the automatic player has 45
        // to find the way to the next restaurant alone.
        Script.Run("until loading = false\ncheat BuildAllCheat\nautoplay 45");

        Assert.Equal(1, Game.StageId);
    }

    [Fact]
    public void A_restaurant_that_is_earned_while_the_map_shows_opens_for_nothing_and_has_a_purse_of_its_own()
    {
        Open();
        WorldMapView map = OpenMap();
        // Earned only after the map has opened, so choosing the restaurant has to notice it,
        // without a journey.
        Game.CurInstanceData!.isRewardNewStage = true;
        map.SelectWorldMapStage(1);
        Assert.IsType<StageOpenPopup>(Windows.Top);

        Press("EnterButton");
        RunUntil(() => Game.StageId == 1 && !Game.isLoading);
        (Game.Money, Game.Wallet.Purses[0]) = (50, 500);

        // The calls run from left to right: 51 is refused with 50 in the purse, although the other
        // one has 500, and then 20 is paid, which leaves 30.
        Assert.Equal((true, false, true), (StageOpenings.IsOpen(1), Game.UseMaxMoney(51), Game.UseMaxMoney(20)));
        Assert.Equal((30, 500), (Game.Money, Game.Wallet.Purses[0]));
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void Only_testers_travel_with_the_space_bar_and_it_opens_nothing(bool isTester, int shownStage)
    {
        Open();
        Rv.GameTest.isEnabled = isTester;
        WorldMapView map = OpenMap();

        Keys.Tap(Key.Space);
        GameLoop.RunSeconds(6);

        // The key moves the tester's focus one restaurant on, but in neither case does it open
        // that restaurant.
        Assert.Equal((shownStage, false, false), (map.FocusStageIndex, map.IsStageOpening, StageOpenings.IsOpen(1)));
    }

    internal static WorldMapView OpenMap()
    {
        // The saved state has to be restored before the map opens. The call is forced, so it also
        // works in tests where no map button is shown yet, and the wait for the transition lets
        // the caller press things at once.
        RunUntil(() => Game.IsEndRestore);
        WorldMapManager.WorldMapOpen(isForceOpen: true);
        RunUntil(() => WorldMapManager.IsOpen && !Singletons.transitionManager.isTransitioning);
        return Windows.Get<WorldMapView>()!;
    }

    static void Press(string name)
    {
        // Lets windows come to rest first, because the place to press is worked out once and not
        // followed.
        GameLoop.RunSeconds(0.7f);
        // Fails when no pressable control has the name, and also when several do.
        Vector2 place = Controls.MiddleOf(Assert.Single(Controls.Pressable(), control => control.Name == name));
        // Press and release each get a frame of their own, so that the game sees both.
        foreach (bool isDown in new[] { true, false })
        {
            Input.FeedPointer(place, isDown);
            GameLoop.RunFrame();
        }
    }
}
