/*
 * Checks the HUD of an opened restaurant: the purses, the buttons at the edges, the gifts, the
 * boosts and the price texts. A test changes the game through Game, runs the loop so that flights
 * and fades can play, and reads the result from the scene by object name. Money has two sides
 * throughout, the purse in Game.Money and the count in the box, which lags while notes fly. Game
 * and Hud lead to global state, so the constructor opens the restaurant before either is used.
 */
using Brisolo.Tests.Save;
using Brisolo.Tests.Shop;
using Vantrel.Statics;

namespace Brisolo.Tests.Ui;

public class HudTests
{
    /// <summary>
    /// xUnit builds the class anew for each test, so each one gets its own freshly opened
    /// restaurant.
    /// </summary>
    public HudTests() => Restaurant.Open();

    [Fact]
    public void A_newcomer_sees_his_money_and_nothing_that_he_has_no_use_for()
    {
        Assert.True(IsShown("Money"));
        Assert.False(IsShown("Jewel") || IsShown("Token") || IsShown("EventMoney") || IsShown("StarBar") || IsShown("GuideText"));

        // A first jewel and first stars are enough to bring up their boxes, which were hidden a
        // moment ago.
        Game.Jewel++;
        Hud.ProgressUI.Set(isLevelUp: false, level: 0, exp: 3, needExp: 18, default, isAnimationDelayTime: true);
        GameLoop.RunSeconds(3);

        Assert.True(IsShown("Jewel") && IsShown("StarBar"));
        Assert.Equal("3/18", TextOf("StarBar", "Stars"));
    }

    [Fact]
    public void An_order_behind_a_purse_fades_until_it_can_be_seen_again()
    {
        const float Head = 2.2f;        // metres up to the balloon
        OrderBalloon order = Singletons.orderBalloonManager.TakeOutOrder;
        Camera camera = Camera.Main!;
        Vector3 cook = Restaurant.Cook.Object.Position;
        // The way on the screen from the cook to the money box, turned from pixels into units of
        // the world.
        Vector2 way = (Hud.BoxOf(ECurrencyType.Money).Object.Get<UiRect>()!.ScreenRect.Center - camera.WorldToScreen(cook)) * camera.UnitsPerPixel;
        // Screen y runs down, so it is taken off along the camera's up; the head height is taken
        // off too, as the balloon hangs that much above the place it is given.
        Vector3 behindPurse = cook + (way.X * camera.Object.Right) - (way.Y * camera.Object.Up) - (Head * Vector3.UnitY);

        // The third look, at the cook again, shows that the balloon comes back after fading.
        Assert.Equal([1, 0, 1], new[] { cook, behindPurse, cook }.Select(AlphaAt));

        float AlphaAt(Vector3 place)
        {
            order.ShowOver(place, new() { [ItemType.Burger1] = 1 });
            GameLoop.RunSeconds(0.5f);
            return Singletons.orderBalloonManager.Object.Find("TakeOutBalloon")!.Get<CanvasGroup>()!.Alpha;
        }
    }

    [Fact]
    public void While_the_camera_is_away_only_the_settings_can_be_opened_and_the_other_buttons_fade()
    {
        string[] others = ["WorldMapButton", "CleanerButton", "PlayerTotalUpgradeButton", "SegwayBoostADButton"];
        Game.CrowdedHudCheat();
        GameLoop.RunSeconds(1);
        // Closing the windows can let others follow, so it is repeated until the screen is really
        // free; an open window would also shut the buttons.
        Restaurant.RepeatWhile(static () => !WindowStack.IsScreenFree, static () =>
        {
            Hud.Windows.CloseAll();
            GameLoop.RunSeconds(0.5f);
        });
        GameFeatures.Get<HudOffers>().OfferAnotherRide();
        GameLoop.RunSeconds(1);
        Assert.All(others, static button => Assert.Equal((1, true), LookOf(button)));

        // The focus must outlast the offer of a ride, so that its button is tested through the
        // whole absence.
        const float LongerThanAnOffer = 16;
        Singletons.followCamera.Focus(new FocusInfo(new SceneObject("News")) with { FocusTime = LongerThanAnOffer });
        GameLoop.RunSeconds(1);
        // Faded buttons must also refuse a press; the settings button keeps both its look and its
        // use.
        Assert.All(others, static button => Assert.Equal((0.45f, false), LookOf(button)));
        Assert.Equal((1, true), LookOf("SettingButton"));

        GameLoop.RunSeconds(LongerThanAnOffer + 2);
        Assert.All(others, static button => Assert.Equal((1, true), LookOf(button)));

        // A button without a CanvasGroup cannot have been faded by one and counts as fully
        // visible.
        static (float Alpha, bool CanBePressed) LookOf(string button) =>
            (Hud.Places.Edges.FindDeep(button)!.Get<CanvasGroup>()?.Alpha ?? 1, ByName.Pressable.Contains(button));
    }

    [Fact]
    public void Earned_money_flies_to_its_box_before_it_is_counted_and_spent_money_is_gone_at_once()
    {
        Game.Money = 500;
        GameLoop.RunSeconds(0.3f);
        Assert.True(Hud.MoneyEffector.IsFlying);
        // The notes are still on their way, so the box shows the old count although the purse
        // already holds 500.
        Assert.Equal("0", TextOf("Money", "Count"));

        GameLoop.RunSeconds(3);
        Assert.False(Hud.MoneyEffector.IsFlying);
        Assert.Equal("500", TextOf("Money", "Count"));

        Assert.True(Game.UseMoney(0, 120));
        // One frame is enough for a spend: 500 - 120 = 380, with no flight to wait for.
        GameLoop.RunFrame();
        Assert.Equal("380", TextOf("Money", "Count"));
    }

    [Fact]
    public void Whatever_comes_and_goes_in_between_the_box_ends_up_with_what_is_in_the_purse()
    {
        for (int i = 0; i < 40; i++)
        {
            Game.Money += 30;
            Game.Money += 7;
            if (i % 3 == 0)
                Game.UseMoney(0, 50);
            GameLoop.RunFrame();
        }

        GameLoop.RunSeconds(3);
        Assert.Equal(Common.Helper.GetCountText(Game.Money), TextOf("Money", "Count"));
    }

    [Fact]
    public void A_window_that_was_torn_down_does_not_hold_the_cook()
    {
        // The window is destroyed below without being closed, so the stack has to notice by itself
        // that it is gone and let cook and camera go.
        SceneObject window = Hud.Windows.OpenSample(WindowTable.Kinds[0])!.Object;
        Vector3 before = Restaurant.Cook.Object.Position;
        Restaurant.PushStick(0, 1, 0.5f);
        Assert.Equal(before, Restaurant.Cook.Object.Position);
        Assert.False(Singletons.followCamera.IsEnableFocus);

        window.Destroy();
        Restaurant.PushStick(0, 1, 0.5f);
        Assert.NotEqual(before, Restaurant.Cook.Object.Position);
        Assert.True(Singletons.followCamera.IsEnableFocus);
    }

    [Fact]
    public void Who_keeps_playing_gets_a_gift_that_holds_nothing_up()
    {
        Preferences.SetInt("Create_Table1", 1);
        GameLoop.RunSeconds(Rv.GameCtrl.inst.zdcp_Time + 2);
        Assert.True(IsShown("OnlineReward"));
        Assert.True(Singletons.followCamera.IsEnableFocus);

        // There are no jewels to pay with, so this press gives nothing and must leave the offer
        // open for the free button.
        Scenes.FindObject("OnlineRewardJewelButton")!.Get<Button>()!.Click();
        Assert.Equal(0, Game.Money);
        Scenes.FindObject("OnlineRewardGetButton")!.Get<Button>()!.Click();
        Assert.Equal(5, Game.Money);

        // Once taken, the gift may not return before its full time has passed again.
        GameLoop.RunSeconds(Rv.GameCtrl.inst.zdcp_Time / 2);
        Assert.False(IsShown("OnlineReward"));
    }

    [Fact]
    public void A_gift_that_is_left_waiting_grows_with_the_purse_and_is_had_for_a_video_or_jewels()
    {
        Preferences.SetInt("Create_Table1", 1);
        Hud.OnlineRewardUIOpen();
        // The money comes after the offer was opened, yet the gift is 100 and not the 5 of an
        // empty purse, so its worth follows the purse.
        Game.Money = 3000;
        GameLoop.RunSeconds(Rv.GameCtrl.inst.zdcp_Time + 0.5f);

        Assert.All(["OnlineRewardADButton", "OnlineRewardJewelButton", "OnlineRewardGetButton"], static name => Assert.True(IsShown(name), name));
        ByName.Find("OnlineRewardGetButton")!.Click();
        Assert.Equal(3100, Game.Money);
    }

    [Fact]
    public void A_screen_that_shows_another_purse_keeps_it_and_its_notes_while_the_restaurant_earns()
    {
        const int Other = 1;
        // Kept to show that the other purse brings its own picture along with its own count.
        Picture? ownNote = Hud.BoxOf(ECurrencyType.Money).Icon.Picture;
        Hud.SetMoneyCount(Other);
        Game.Money += 77;
        GameLoop.RunSeconds(3);
        Assert.Equal("0", TextOf("Money", "Count"));
        Assert.NotSame(ownNote, Hud.BoxOf(ECurrencyType.Money).Icon.Picture);

        Hud.SetMainMoneyCount();
        // Read without running a frame: switching back shows the 77 at once, with no flight.
        Assert.Equal("77", TextOf("Money", "Count"));
    }

    [Theory]
    [InlineData(ERewardType.PlayerSpeedBuff)]
    [InlineData(ERewardType.FastEatBuff)]
    [InlineData(ERewardType.NoAds)]
    public void A_boost_that_was_won_flies_to_its_gauge(ERewardType boost)
    {
        BoostFlights flights = GameFeatures.Get<BoostFlights>();
        // The boost has to be running before the flight, which needs its gauge to fly to.
        Brisolo.Game.Helper.RewardHelper.RewardReceived(boost, 1);
        GameLoop.RunSeconds(0.5f);

        flights.Play(boost, Hud.PlaceOfPlayer);
        Assert.True(flights.EffectorOf(boost)!.IsFlying);
    }

    [Fact]
    public void A_skin_that_was_won_flies_to_the_wardrobe_once_that_has_a_button()
    {
        BoostFlights flights = GameFeatures.Get<BoostFlights>();
        flights.Play(ERewardType.Skin15, Hud.PlaceOfPlayer);
        // Without a wardrobe button there is no target, so no effector is made at all.
        Assert.Null(flights.EffectorOf(ERewardType.Skin15));

        Hud.OpenSkinButtonUI(isAnimation: false);
        flights.Play(ERewardType.Skin15, Hud.PlaceOfPlayer);
        CustomeCurrencyEffector flight = flights.EffectorOf(ERewardType.Skin15)!;
        Assert.Equal((true, SkinDoor.ButtonName), (flight.IsFlying, flight.AbsorbCenterPoint!.Object.Name));
        Assert.NotNull(flight.Icon);
        Restaurant.RunUntil(() => !flight.IsFlying);
    }

    [Fact]
    public void A_pile_that_is_swept_up_tells_its_worth_over_the_cook()
    {
        Restaurant.Furnish();
        MoneyArea pile = Game.ZoneMoneyAreas[0][0];
        pile.SetMoneyCount(150);
        Restaurant.StandAt(pile);
        GameLoop.RunSeconds(1.3f);

        // The purse began empty, so what it holds now is just what the pile was worth, and the
        // text must name that sum.
        Assert.Equal($"+{Game.Money:N0}", PictureDigitTests.Read(Scenes.FindObject("GetMoney")!.Get<Vantrel.UI.PrintImageText>()!));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void A_total_level_that_is_had_for_a_video_lights_the_red_dot_without_any_money(int level, bool isLit)
    {
        // No money is given in either case, so the dot can only come from the level.
        Game.PlayerTotalMaxCountLevel = level;
        Hud.Upgrades.ShowRedDots();

        Assert.Equal(isLit, Hud.Object.FindDeep("PlayerTotalUpgradeButton")!.Find("RedDot")!.Active);
    }

    [Fact]
    public void A_price_has_a_line_for_each_thing_and_money_counts_in_notes()
    {
        int note = Game.CurStageData!.money_unit;

        // Money is multiplied by the stage's note, other things are plain counts, and empty cups
        // get no line although 9 are asked.
        Assert.Equal($"{30 * note}\n3", Hud.GetCreateCostText(new() { [ItemType.Money] = 30, [ItemType.EmptyCup] = 9, [ItemType.Burger1] = 3 }));
        // A price of nothing reads 0, while no price at all gives an empty text.
        Assert.Equal("0", Hud.GetUpgradeCostText(new() { [ItemType.Money] = 0 }));
        Assert.Equal("", Hud.GetCreateCostText(null));
    }

    [Theory]
    [InlineData(100, 3, 50)]
    [InlineData(3000, 7, 1000)]
    [InlineData(3000, 2, 0)]
    public void Without_a_video_three_jewels_buy_the_larger_gift_once(long money, long jewels, long gift)
    {
        Publisher.Phone.Connect();
        (Game.Money, Game.Jewel) = (money, jewels);
        Hud.OnlineRewardUIOpen();
        Button button = ByName.Find("OnlineRewardJewelButton")!;

        button.Click();
        // The second press must buy nothing: from 7 jewels 4 are left, not 1.
        button.Click();

        // With 2 jewels neither purse changes and the offer stays open; a purchase closes it.
        Assert.Equal((money + gift, gift > 0 ? jewels - 3 : jewels, gift == 0), (Game.Money, Game.Jewel, Hud.OnlineReward.IsOffered));
    }

    [Fact]
    public void A_video_button_asks_for_jewels_while_there_are_enough_unless_it_takes_none()
    {
        // Two buttons side by side, one that takes jewels and one that does not; the second must
        // read free at each step.
        Label[] texts = [.. new[] { true, false }.Select(static useJewel =>
            ADButtonView.Build(Hud.Places.Cards, "Offer", 200, 80, LocaleKey.Free, useJewel).Object.GetInChildren<Label>()!)];
        string free = LocaleKey.Free.Locale();

        // Going from 2 to 3 and down to 0 shows that the text follows the purse both ways, with 3
        // as the first amount that is enough.
        foreach ((int jewels, string asked) in new[] { (2, free), (3, "3"), (0, free) })
        {
            Game.Jewel = jewels;
            Assert.Equal([asked, free], texts.Select(static text => text.PlainText));
        }
    }

    [Fact]
    public void A_money_symbol_follows_the_player_to_the_event_and_back()
    {
        Image symbol = Hud.Places.Cards.AddPicture("Symbol", "IconStar");
        symbol.Object.Add<CurrenySpriteChagner>();

        // Goes to the event and then home, so the same symbol has to change twice.
        foreach ((int stageId, SpriteId money) in new[] { (StageManager.EVENT_STAGE_START_ID, SpriteId.EventMoneyInGame), (0, SpriteId.MoneyInGame) })
        {
            Assert.True(Game.StageChange(stageId));
            // The picture is read only after loading has ended, as the stage changes over many
            // frames.
            Restaurant.RunUntil(() => Game.StageId == stageId && !Game.isLoading, seconds: 20);
            Assert.Same(SpriteStorage.Get(money), symbol.Picture);
        }
    }

    [Fact]
    public void The_buttons_at_the_edge_keep_their_places_over_night()
    {
        const int SkinGoals = 5;
        using SaveFolder folder = new();
        // Replaces the restaurant of the constructor, because this test needs a path to save to
        // and come back from.
        Restaurant.Begin(folder.Path);
        Restaurant.Furnish();
        Restaurant.Unlock(1);
        GameLoop.RunSeconds(1);
        // Moves the goal on far enough for the wardrobe's button to be due; ActiveButtons then
        // brings it in below the staff room's.
        Game.StageFlowIndex[(int)Brisolo.Content.GoalRow.NicerTables] = SkinGoals;
        Game.ActiveButtons();
        string[] evening = Column();
        Assert.Equal(["StaffRoomButton", "SkinButton"], evening.TakeLast(2));

        Game.SaveInstanceData();
        Shopper.ComeBack(folder.Path, hours: 9);
        // Compares names in order, so a button that came back in another place would fail as well
        // as a missing one.
        Assert.Equal(evening, Column());

        static string[] Column() => [.. Hud.Places.Left.Children.Where(static button => button.Active).Select(static button => button.Name)];
    }

    /// <summary>
    /// A box inside a hidden parent counts as hidden; a name that is not in the HUD at all makes
    /// the test fail.
    /// </summary>
    static bool IsShown(string name) => Hud.Object.FindDeep(name)!.ActiveInHierarchy;

    static GameManager Game => Singletons.gameManager;

    static UIManager Hud => Singletons.uiManager;

    static string TextOf(string box, string label) => Hud.Object.FindDeep(box)!.FindDeep(label)!.Get<Label>()!.Text;
}
