/*
 * Drives a running restaurant to check when an interstitial may come, how long one can hold up its
 * caller, and what a purchase, a chance setting or time away changes. Each test opens the
 * restaurant and then moves the game on by frames, seconds or calls of its own. Callbacks that
 * count or set a flag show when an advert lets its caller go on.
 */
using static Brisolo.Tests.Restaurant;
using static Vantrel.Liftdeck.Ads.AdsHelper;

namespace Brisolo.Tests.Adverts;

public sealed class AdvertBreakTests
{
    static GameManager Game => Singletons.gameManager;

    [Fact]
    public void An_interstitial_must_wait_for_the_gate_and_for_a_player_who_is_in_the_middle_of_nothing()
    {
        Open();
        RunUntil(() => WindowStack.IsScreenFree, seconds: 20);
        Game.StageFlowIndex[1] = 1;
        Assert.False(Game.InterstitialReady());
        Game.StageFlowIndex[1] = 2;
        Assert.True(Game.InterstitialReady());

        Game.StageFlowIndex[1] = 0;
        Cook.isAreaEnter = true;
        // Asserted first, so that the refusal on the next line cannot be put down to the time
        // check.
        Assert.True(Game.CheckInterstitialTime());
        Assert.False(Game.InterstitialReady());

        Cook.isAreaEnter = false;
        Singletons.uiManager.Windows.Open<Rv.ExitDialog>();
        Assert.False(Game.InterstitialReady());
    }

    [Fact]
    public void An_interstitial_that_never_closes_ends_after_half_a_minute_and_is_counted()
    {
        Open();
        int calls = 0;

        Game.ShowInterstitialAds(static () => Assert.Fail("Without a network there is none."));
        RunFrames(2);
        Zt.WebRequest.Network = new Publisher.WebTests.Server(System.Net.HttpStatusCode.NotFound, "");
        Game.ShowInterstitialAds(() => calls++);
        // After 29 seconds the caller is still held and after 31 he is not, so the limit lies
        // between.
        GameLoop.RunSeconds(29);
        Assert.Equal(0, calls);
        GameLoop.RunSeconds(2);

        Assert.Equal((1, 1, true), (calls, AnalyticsForStageData.GetInterstitialCount(), Game.ShowFirstInterstitial));
        Assert.Equal(1, Game.Breaks.interstitialCount);
    }

    [Fact]
    public void An_interstitial_that_takes_the_place_of_another_has_its_whole_half_minute()
    {
        Open();
        int calls = 0;
        Interstitial.Show(Interstitial.EPlacement.morva_idle, null);
        // The second advert starts at 20 s. At 49 s it must still hold its caller, though a clock
        // left over from the first would have run out at 30 s.
        GameLoop.RunSeconds(20);

        Interstitial.Show(Interstitial.EPlacement.morva_idle, () => calls++);
        GameLoop.RunSeconds(29);
        Assert.Equal(0, calls);
        GameLoop.RunSeconds(2);
        Assert.Equal(1, calls);
    }

    [Fact]
    public void Who_buys_adverts_away_loses_the_banner_and_waits_for_no_interstitial()
    {
        Open();
        Game.StartRoutine(Game.WaitShowBanner());
        Assert.True(Banner.IsVisibled);
        bool isOver = false;

        Game.PurchaseNoAds(true);
        Interstitial.Show(Interstitial.EPlacement.morva_idle, () => isOver = true);

        // No frame runs after Show, so the callback must have come from within that call.
        Assert.True(isOver && !Banner.IsVisibled);
    }

    [Theory]
    [InlineData("CHANCE=100", false)]
    [InlineData("CHANCE=0", true)]
    public void An_interstitial_by_chance_holds_the_caller_only_when_it_is_shown(string setting, bool isOverAtOnce)
    {
        Open(setting);
        bool isOver = false;

        Interstitial.ShowWithProb(Interstitial.EPlacement.dynamic_interval, "CHANCE", () => isOver = true);

        Assert.Equal(isOverAtOnce, isOver);
    }

    [Theory]
    [InlineData("PD_ON=1", 5.1, false, true)]
    [InlineData("PD_ON=1", 4.9, false, false)]
    [InlineData("PD_ON=1", 60, true, false)]
    [InlineData("PD_ON=0", 60, false, false)]
    public void Coming_back_asks_for_an_advert_only_after_a_while_and_never_after_a_purchase(string setting, double secondsAway, bool isBuying, bool asks)
    {
        Open(setting);
        AdsHelper_Paused.SetLock(AdsHelper_Paused.ELockPlacement.InAppPurchase, isBuying);
        AdsHelper_Paused.SetLock(AdsHelper_Paused.ELockPlacement.AdsRewardedVideo, false);

        GameLoop.SetFocus(false);
        // The clock jumps while the game is out of focus, which sets the time away: 5.1 s asks and
        // 4.9 s does not. LastTimeShown equal to the moment of return is the sign that it asked.
        Calendar.StartAt(Calendar.UtcNow.AddSeconds(secondsAway));
        GameLoop.SetFocus(true);

        Assert.Equal(asks, AdsHelper_Paused.LastTimeShown == Calendar.UtcNow);
    }
}
