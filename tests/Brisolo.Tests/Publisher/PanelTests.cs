/*
 * Checks components that act when their panel opens or closes: they pause the game, move adverts
 * aside, hold back buttons or stop the online time. A test adds the component to a scene object,
 * lets frames run if it works with a delay, and closes the panel by making the object inactive.
 * Much of the state is shared and static, such as Clock.Scale and the flags of AD, so a panel has
 * to put back what it found. Other tests cover the login, the testers' window, the music and the
 * statistics sent to the phone.
 */
using Brisolo.Tests.Shop;
using Rv;

namespace Brisolo.Tests.Publisher;

public sealed class PanelTests
{
    /// <summary>
    /// Two panels hold the pause together. Closing one, or losing and regaining the focus, must not
    /// start the clock while the other is open.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    public void The_game_runs_again_when_the_last_pausing_panel_has_closed_in_whatever_order(int first, int last)
    {
        Restaurant.Open();
        SceneObject[] panels = [new SceneObject("Outer").Add<SetMyScale>().Object, new SceneObject("Inner").Add<SetMyScale>().Object];

        panels[first].Active = false;
        GameLoop.SetFocus(false);
        GameLoop.SetFocus(true);
        Assert.Equal(0, Clock.Scale);

        panels[last].Active = false;
        Assert.Equal(1, Clock.Scale);
    }

    /// <summary>
    /// Null stands for no message shown before. The open panel shows the message low and hides the
    /// other advert; closing it brings back high, low or none.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    [InlineData(null)]
    public void A_panel_moves_the_adverts_out_of_its_way_and_puts_them_back_as_they_were(bool? wasHigh)
    {
        SceneObject screen = Kit.AddScreen("Screen");
        screen.Add<AdLoadMsgH>().Object.Add<AdLoadMsgL>().Object.Add<AdHutui>();
        AD.ShowHutui();
        if (wasHigh is { } isHigh)
            AD.ShowLoadMsg(isHigh);

        SceneObject panel = new SceneObject("Panel").Add<MyPanelSetAdsStatus>(ads => ads.showLoadMsg = ads.showLoadMsgLow = true).Object;
        Assert.Equal((true, false, false), (AD.isLoadMsgOpened, AD.isShowingH, AD.isHutuiOpened));

        panel.Active = false;
        Assert.Equal((wasHigh != null, wasHigh == true, true), (AD.isLoadMsgOpened, AD.isShowingH, AD.isHutuiOpened));
    }

    [Fact]
    public void Only_eight_quick_taps_open_the_hidden_dialog()
    {
        Phone phone = Phone.Connect();
        Button button = new SceneObject("Version").Add<MultiTap5Button>().Object.Get<Button>()!;
        // The pause of 1.1 s between the rows of taps has to reset the count, or the second row of
        // seven would already hold the eighth tap. The check at the start of each round shows that
        // nothing has opened yet.
        foreach (int taps in new[] { 7, 7, 8 })
        {
            Assert.Empty(phone.Calls);
            for (int tap = 0; tap < taps; tap++)
                button.Click();
            GameLoop.RunSeconds(1.1f);
        }

        Assert.Equal(["screenDebugDialog[]"], phone.Calls);
    }

    [Fact]
    public void Consent_is_stored_only_with_a_login_that_succeeds()
    {
        Launcher.Start(new GameOptions { Seed = 1 });
        Scenes.Load(GameScenes.Consent);
        Shopper.Press("LoginButton");
        MyLoginScene login = Scenes.Find<MyLoginScene>()!;
        // Without consent the press shows the tip and starts no login.
        Assert.True(login.tip.Active && !login.ckickLogin);

        Shopper.Press("ConsentButton");
        Shopper.Press("LoginButton");
        Assert.True(login.ckickLogin);
        login.LoginCallBack(success: false, "");
        Assert.False(Preferences.Has("duigou"));

        login.LoginCallBack(success: true, "");
        Assert.Equal(1, Preferences.GetInt("duigou"));
        Restaurant.RunUntil(static () => Singletons.gameManager.OrNull() is { isLoading: false }, seconds: 20);
    }

    [Fact]
    public void Testers_switch_adverts_off_by_closing_their_window()
    {
        Restaurant.Open();
        Singletons.uiManager.Windows.Open<ToolsPopUp>();
        Shopper.Press("ToolsAdvertsButton");
        // Pressing the button changes nothing yet. The choice counts once the window is closed,
        // and the jewel must then arrive within three frames.
        Assert.False(GameTest.isSkipVideoAd);

        Shopper.Press("CloseButton");
        AD.OpenVideo(AD.AdNames.gift_mfzs, static () => Singletons.gameManager.Jewel++);
        Restaurant.RunFrames(3);
        Assert.Equal(1, Singletons.gameManager.Jewel);
    }

    /// <summary>
    /// The second HomeShow, the empty video name and the event with a blank key send nothing. In
    /// self_Start a null value becomes an empty text, and "alone", a key without a value, is left
    /// out.
    /// </summary>
    [Fact]
    public void Statistics_arrive_once_and_bad_ones_not_at_all()
    {
        Phone phone = Phone.Connect();
        GameTest.skipBanner = true;

        MyGameTj.HomeShow();
        MyGameTj.HomeShow();
        MyGameTj.VideoShow("");
        MyGameTj.CustomEvent("bad", "key", "value", " ", "blank");
        MyGameTj.self_Start("3", "a", null, "alone");

        Assert.Equal(["""TJCustomEvent["app_home_show"]""", """TJCustomEvent["self_Start",{"level":"3","a":""}]"""], phone.Calls);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    [InlineData(null)]
    public void A_panel_that_hides_the_message_brings_it_back_only_if_it_was_there(bool? wasHigh)
    {
        Kit.AddScreen("Screen").Add<AdLoadMsgH>().Object.Add<AdLoadMsgL>();
        if (wasHigh is { } isHigh)
            AD.ShowLoadMsg(isHigh);

        SceneObject panel = new SceneObject("Panel").Add<CloseLoadMsgStatus>().Object;
        Assert.False(AD.isLoadMsgOpened);
        panel.Active = false;
        Assert.Equal((wasHigh != null, wasHigh == true), (AD.isLoadMsgOpened, AD.isShowingH));

        // This component closes the message as well, but must not bring it back.
        new SceneObject("Last").Add<CloseLoadMsg>().Object.Active = false;
        Assert.False(AD.isLoadMsgOpened);
    }

    [Fact]
    public void A_screen_between_rounds_advertises_other_games_and_its_time_earns_no_online_reward()
    {
        Restaurant.Open();
        GameTest.OpenHutui = true;
        // One object carries the three components, so a single change of Active drives them
        // together.
        SceneObject screen = Kit.AddScreen("Screen").Add<AdHutui>().Object.Add<SetMyHuTui>().Object.Add<MySetOnLineCdEnter>().Object;
        Assert.Equal((true, false), (AD.isHutuiOpened, GameCtrl.inst.CanOnLineTime_B));

        screen.Active = false;
        Assert.Equal((false, true), (AD.isHutuiOpened, GameCtrl.inst.CanOnLineTime_B));
    }

    /// <summary>
    /// The advert is due between 1.2 and 1.3 s after opening. SetMyScale pauses the game, so the
    /// delay must not depend on the scaled clock. The extra second after closing would reveal an
    /// advert that still came.
    /// </summary>
    [Theory]
    [InlineData(1.2f, 0)]
    [InlineData(1.3f, 1)]
    public void A_panel_s_late_interstitial_comes_also_in_a_pause_but_not_once_the_panel_has_closed(float secondsOpen, int adverts)
    {
        Phone phone = Phone.Connect();
        phone.Answers["isAdReady"] = true;
        SceneObject panel = new SceneObject("Panel").Add<SetMyScale>().Object
            .Add<MyPanelSetAdsStatus>(static ads => (ads.delayPlaque, ads.plaqueNameStr) = (true, "pause")).Object;

        GameLoop.RunSeconds(secondsOpen);
        panel.Active = false;
        GameLoop.RunSeconds(1);

        Assert.Equal(adverts, phone.Calls.Count(static call => call.StartsWith("openAd[", StringComparison.Ordinal)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Video_buttons_show_only_when_their_video_is_ready(bool isReady)
    {
        Phone.Connect().Answers["isAdReady"] = isReady;
        // The buttons start in the state opposite to the wanted one, so a component that does
        // nothing is noticed. The third belongs to a component without an advert name, which has
        // to leave it as it was.
        SceneObject[] buttons = [.. Enumerable.Range(0, 3).Select(_ => new SceneObject("Button", active: !isReady))];

        new SceneObject("Panel")
            .Add<MyVideoAdSwitch>(videos => (videos.videoAdName, videos.rvBtn) = ("gift", [buttons[0]])).Object
            .Add<SetRVbtnShow>(videos => (videos.adNames, videos.rvBtns) = ("gift", [buttons[1]])).Object
            .Add<SetRVbtnShow>(nameless => nameless.rvBtns = [buttons[2]]);

        Assert.Equal([isReady, isReady, !isReady], buttons.Select(static button => button.Active));
    }

    /// <summary>
    /// The delay is 1 s. The two openings together last 1.6 s, yet the button stays hidden, since
    /// the second opening counts from 0 again; it shows by 1.1 s after that.
    /// </summary>
    [Fact]
    public void A_close_button_is_held_back_anew_each_time_its_panel_opens()
    {
        var close = new SceneObject("CloseButton");
        SceneObject panel = new SceneObject("Panel").Add<SetCloseBtnDelayShow>(delay => (delay.delayTime, delay.showGo) = (1, [close])).Object;
        GameLoop.RunSeconds(0.8f);
        panel.Active = false;
        panel.Active = true;

        GameLoop.RunSeconds(0.8f);
        Assert.False(close.Active);
        GameLoop.RunSeconds(0.3f);
        Assert.True(close.Active);
    }

    /// <summary>
    /// Level_Fail and Level_Succ take no level. They report the one given to the last Level_Enter,
    /// whether a number or a text.
    /// </summary>
    [Fact]
    public void A_level_that_is_won_or_lost_is_the_one_that_was_entered_last()
    {
        Phone phone = Phone.Connect();

        GameTJ.Level_Enter(3);
        GameTJ.Level_Fail();
        GameTJ.Level_Enter("boss");
        GameTJ.Level_Succ();

        Assert.Equal(["""startLevel["3"]""", """failLevel["3",""]""", """startLevel["boss"]""", """finishLevel["boss",""]"""], phone.Calls);
    }

    [Fact]
    public void A_screen_s_tune_is_silent_until_it_is_switched_on()
    {
        MusicManager music = new SceneObject("Music").Add<MusicManager>(static player => player.sounds_Bgm = new("tune", new SoundClip(1, static () => [])));
        GameLoop.RunFrame();
        SoundSource source = music.Object.Get<SoundSource>()!;
        Assert.False(source.IsPlaying);

        // Switching on goes through Instance and switching off through the component itself, and
        // both must act on the same source.
        MusicManager.Instance!.MusicEnabled(true);
        GameLoop.RunSeconds(3);
        Assert.True(source.IsPlaying);

        music.MusicEnabled(false);
        Assert.False(source.IsPlaying);
    }
}
