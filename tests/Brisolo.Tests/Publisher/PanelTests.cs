using Brisolo.Tests.Shop;
using Rv;

namespace Brisolo.Tests.Publisher;

public sealed class PanelTests
{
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
        Assert.False(GameTest.isSkipVideoAd);

        Shopper.Press("CloseButton");
        AD.OpenVideo(AD.AdNames.gift_mfzs, static () => Singletons.gameManager.Jewel++);
        Restaurant.RunFrames(3);
        Assert.Equal(1, Singletons.gameManager.Jewel);
    }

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
}
