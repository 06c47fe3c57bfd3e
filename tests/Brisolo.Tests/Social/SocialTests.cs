/*
 * Checks the settings screen, the follow and invite popups and the notification texts in a game
 * that runs on a save folder of its own. The constructor begins the game and turns opened web
 * pages into entries of a list, so tests can count them without a browser; Dispose takes that hook
 * out again. A second Begin on the same folder acts as a restart and shows what had been saved by
 * then.
 */
using Brisolo.Game.Util;
using Brisolo.InviteFriend;
using Brisolo.SNSFollow;
using Brisolo.SNSFollow.UI;
using Brisolo.Tests.Save;
using Vantrel.Statics;
using static Brisolo.SNSFollow.ESNSType;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Social;

/// <summary>The settings, and what leads out of the game: following, inviting, notifications.</summary>
public sealed class SocialTests : IDisposable
{
    readonly SaveFolder folder = new();
    readonly List<Uri> pages = [];

    public SocialTests()
    {
        Begin(folder.Path);
        WebAddress.Browser = pages.Add;
    }

    static GameManager Game => Singletons.gameManager;

    static WindowStack Windows => Singletons.uiManager.Windows;

    public void Dispose()
    {
        WebAddress.Browser = null;
        folder.Dispose();
    }

    [Fact]
    public void On_a_desktop_the_settings_offer_only_the_sound_and_remember_it()
    {
        Press("SettingButton", "SoundButton");
        Assert.Equal(["CloseButton", "SoundButton"], ByName.Pressable.Order());

        // The option is checked after a new start on the same folder, so it must have outlived the
        // session.
        GameLoop.Quit();
        Begin(folder.Path);
        Assert.False(UserOptions.EnableSound);
    }

    [Fact]
    public void A_network_pays_once_even_across_a_kill_and_after_that_only_opens_its_page()
    {
        SNSFollowManager.Links[Tiktok] = "https://example.org/brisolo";
        // The expectation is fixed before anything is followed: the present money plus one reward,
        // although the network is tried again later.
        long expected = Game.Money + SNSFollowManager.GetFollowCoinReward();

        SNSFollowManager.ShowSNSPopup(onHideCallback: null);
        Press("FollowTiktokButton", "FollowingTiktokButton");
        // No Quit comes before this start, so the mark and the payment must have been saved by
        // then. TryFollow answers false for a network already followed.
        Begin(folder.Path);
        SNSFollowManager.TryFollow(Tiktok, Assert.False);

        // The list of pages belongs to the test and not to the game, so it counts across both
        // sessions.
        Assert.Equal((expected, 2), (Game.Money, pages.Count));
        Assert.Equal("""[{"st":"0","ifw":"0"},{"st":"1","ifw":"1"},{"st":"2","ifw":"0"},{"st":"-1","ifw":"0"}]""", FileIOUtil.Load("kx_sf_sfm"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("file:///etc/passwd")]
    [InlineData("calc.exe & echo")]
    public void A_network_without_a_web_page_is_not_marked_and_can_still_pay_later(string link)
    {
        SNSFollowManager.Links[Youtube] = link;
        SNSFollowManager.TryFollow(Youtube, Assert.False);
        // An empty link must log one error and the other two none; no page opens for any of the
        // three.
        Assert.Equal((link == "" ? 1 : 0, 0), (ErrorLog.Take().Count, pages.Count));

        SNSFollowManager.Links[Youtube] = "https://example.org";
        // Had the refusal above marked the network, this call would answer false, as it does for
        // one that is followed.
        SNSFollowManager.TryFollow(Youtube, Assert.True);
    }

    /// <summary>
    /// Offers go round the networks that are not followed yet. In the second row the entry with st
    /// 7 and the null change nothing, while the numbers 0 and 1 count like quoted ones and take
    /// Youtube out, which leaves Tiktok, Instagram, Tiktok. In the third row all three are
    /// followed, and Unknown also stands for no popup at all.
    /// </summary>
    [Theory]
    [InlineData("", new[] { Youtube, Tiktok, Instagram, Youtube })]
    [InlineData("""[{"st":"7","ifw":"1"},{"st":0,"ifw":1},null]""", new[] { Tiktok, Instagram, Tiktok })]
    [InlineData("""[{"st":"0","ifw":"1"},{"st":"1","ifw":"1"},{"st":"2","ifw":"1"}]""", new[] { Unknown, Unknown })]
    public void The_single_popup_offers_in_turn_what_is_not_followed_and_always_calls_back(string stored, ESNSType[] offers)
    {
        if (stored != "")
            FileIOUtil.Save("kx_sf_sfm", stored);
        GameLoop.Quit();
        Begin(folder.Path);

        Assert.All(offers, static offer =>
        {
            // The count starts at zero for each offer, so one call is required each time, even
            // when nothing was left to offer.
            int calls = 0;
            SNSFollowManager.ShowSNSSinglePopup(() => calls++);
            Assert.Equal(offer, (Windows.Top as SNSFollowSinglePopupView)?.LastVisibleSNSType ?? Unknown);
            SNSFollowManager.HideSNSSinglePopup();
            Assert.Equal(1, calls);
        });
    }

    [Fact]
    public void A_network_that_pays_nothing_is_offered_as_if_it_were_followed()
    {
        // Emptying the table is what makes the networks pay nothing. The single popup then shows
        // the button of a followed network, while the popup with all networks still shows the
        // button to follow.
        TimeRewardAmountByStage.StagebyRewardAmount.Clear();
        SNSFollowManager.ShowSNSSinglePopup(onHideCallback: null);
        Assert.Contains("FollowingYoutubeButton", ByName.Pressable);
        SNSFollowManager.HideSNSSinglePopup();

        SNSFollowManager.ShowSNSPopup(onHideCallback: null);
        Assert.Contains("FollowYoutubeButton", ByName.Pressable);
    }

    [Fact]
    public void Only_the_first_completed_share_pays()
    {
        Action<bool>? answer = null;
        (int closed, long jewels) = (0, Game.Jewel);
        // The sheet only keeps the callback, which leaves the share pending until the test answers
        // it.
        InviteFriendsHelper.ShareSheet = (_, told) => answer += told;

        foreach (bool isShared in new[] { false, true })
        {
            InviteFriendsHelper.ShowPopup(() => closed++);
            Press("ShareButton", "ShareButton");
            // Closing must not take the popup away while the share is unanswered, hence the check
            // of the top window.
            Windows.PressClose();
            Assert.NotNull(Windows.Top);
            // The variable is emptied before the callback runs, so the second round does not
            // answer the first share again.
            Interlocked.Exchange(ref answer, null)!(isShared);
        }

        // After a completed share the popup stays away but still calls back: three calls give
        // three closings, and the jewels have grown by 3 once.
        InviteFriendsHelper.ShowPopup(() => closed++);
        Assert.Equal((jewels + 3, 3, null), (Game.Jewel, closed, Windows.Top));
    }

    [Fact]
    public void Each_language_has_its_own_twelve_notifications_and_all_others_get_the_english_ones()
    {
        string[] cultures = ["en-US", "ko-KR", "ja", "zh-TW", "fr-CA", "de-DE", "pt-BR"];

        // Seven cultures with twelve texts make 84. A text that two of them shared, or that one
        // repeated, would lower the count.
        Assert.Equal(7 * 12, cultures.SelectMany(LocalPushMsg.In).Distinct().Count());
        Assert.Equal(LocalPushMsg.In("en"), LocalPushMsg.In("zh-Hans-CN"));
    }

    static void Press(params string[] names)
    {
        foreach (string name in names)
        {
            // Time passes before each press, so that what the previous one opened can become
            // pressable; after the last press a single frame is enough.
            GameLoop.RunSeconds(0.4f);
            ByName.Press(name);
        }

        GameLoop.RunFrame();
    }
}
