/*
 * Checks what a rewarded video tells its caller when it is watched, left early, refused or
 * unavailable. The constructor opens a restaurant for each test. Ask makes the usual request,
 * whose callbacks write into told; the tests then let game time pass and compare the words and
 * their order. What a video leaves behind, such as paused sound or a held cook, is checked as
 * well.
 */
using Rv;
using Vantrel.Liftdeck.Ads;
using Zt;

namespace Brisolo.Tests.Publisher;

public sealed class VideoTests
{
    readonly List<string> told = [];

    public VideoTests() => Restaurant.Open();

    static WindowStack Windows => Singletons.uiManager.Windows;

    [Fact]
    public void The_card_shows_for_three_seconds_even_while_the_game_stands_still_and_then_the_reward_comes()
    {
        new SceneObject("Panel").Add<SetMyScale>();
        Ask();
        Windows.PressClose();   // as the second half of a double click would
        // Just short of the three seconds: the early press on close must not have shut the card.
        GameLoop.RunSeconds(2.9f);
        Assert.True(Windows.IsOpen<VideoCard>() && SoundSource.AreAllPaused);
        Assert.Empty(told);

        // In one frame, and so in one save: a game that is killed right after has paid.
        Restaurant.RunUntil(static () => !Windows.IsOpen<VideoCard>());
        Assert.Equal(["watched", "ended"], told);
        GameLoop.RunSeconds(0.5f);
        Assert.False(Windows.HoldsCook || SoundSource.AreAllPaused || AD.isVideoShowing);
    }

    [Theory]
    [InlineData("cancel")]
    [InlineData("escape")]
    [InlineData("all windows close")]
    public void However_the_card_is_left_early_nothing_is_granted_and_the_next_video_plays(string way)
    {
        Ask();
        GameLoop.RunSeconds(1);
        if (way == "cancel")
            Windows.Top!.CloseButton.Click();
        else if (way == "escape")
            Keys.Tap(Key.Escape);
        else
            Windows.CloseAll();
        GameLoop.RunSeconds(0.6f);
        Assert.Equal(["ended"], told);
        Assert.False(Windows.HoldsCook || SoundSource.AreAllPaused);

        // A second request in the same game shows that the one left early no longer stands in the
        // way.
        Ask();
        GameLoop.RunSeconds(3.5f);
        Assert.Equal(["ended", "watched", "ended"], told);
    }

    [Theory]
    [InlineData(VideoOutcome.Watched, "ended watched ended")]
    [InlineData(VideoOutcome.Closed, "ended ended")]
    [InlineData(VideoOutcome.Unavailable, "ended ended")]
    public void Every_request_is_told_that_it_has_ended_even_one_that_came_too_soon(VideoOutcome outcome, string expected)
    {
        // The joined delegate asks twice in a row. The second request is refused while the first
        // is pending, so its "ended" comes before the "watched" and "ended" of the first.
        Videos.Play((Action)Ask + Ask, outcome);

        Assert.Equal(expected, string.Join(' ', told));
    }

    [Fact]
    public void Two_pending_videos_get_an_answer_each()
    {
        foreach (string name in new[] { "first", "second" })
            AD.OpenVideo(AD.AdNames.dj_mfzs, (bool _) => told.Add(name + " watched"), () => told.Add(name + " failed"), null, null);
        GameLoop.RunSeconds(4);
        // The second video still waits for its answer here, and closing gives it the failure.
        Assert.Equal(["first watched"], told);

        Windows.PressClose();
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(["first watched", "second failed"], told);
    }

    [Fact]
    public void Every_placement_has_a_video_even_those_without_a_slot_of_their_own()
    {
        List<string> slots = [];
        PublisherLayer.StandIn.VideoOpened += slots.Add;
        Videos.Force(VideoOutcome.Watched);
        foreach (EPlacement placement in Enum.GetValues<EPlacement>())
        {
            AdsHelper.RewardedVideo.Show(placement, "", _ => told.Add(placement.ToString()));
            Restaurant.RunFrames(3);
            // A frame as long as the click gap keeps the next request from counting as too soon.
            GameLoop.RunFrame(AD.ClickGapSeconds);
        }

        Assert.Equal(Enum.GetNames<EPlacement>(), told);
        // The slots were noted in enum order, so a placement's number finds its slot only while
        // the values run from 0 without gaps and each request opens exactly one video.
        Assert.Equal("upgrade_dj_mfzs", slots[(int)EPlacement.player_capacity]);
        Assert.Equal("out_mfzs", slots[(int)EPlacement.boost_ui]);
    }

    [Fact]
    public void A_video_of_our_own_network_which_has_none_grants_nothing_and_says_so()
    {
        Restaurant.Open();
        List<bool> answers = [];

        AdsHelper.RewardedVideo._ShowRewardedVideo("gift", answers.Add);

        Assert.Equal((false, false), (Assert.Single(answers), Vantrel.Core.User.IsRewardShown));
    }

    void Ask() => AdsHelper.RewardedVideo.Show(EPlacement.boost_floor, "", _ => told.Add("watched"), () => told.Add("ended"));
}
