/*
 * Drives a running restaurant and checks what appears when goals are reached or enough game time
 * passes: buttons, the jewel guide, offers, an opened gate and the progress gauge. The tests first
 * start a stage through the helpers of Restaurant, then set state directly, such as a row's index,
 * a pad's price or a saved date, and run the game loop until the result shows. The game is reached
 * through static singletons, so the opening call has to come before any of that state is touched.
 */
using Brisolo.Content;
using Brisolo.InviteFriend;
using Brisolo.SNSFollow;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests;

/// <summary>What opens with goals and with time, and the gauge that tells how far the goals have come.</summary>
public class GateTests
{
    static GameManager Game => Singletons.gameManager;

    /// <summary>
    /// At 3 the goal is not reached, so being able to share does not help; at 4 the button still
    /// needs a ShareSheet that is not null.
    /// </summary>
    [Theory]
    [InlineData(3, true, false)]
    [InlineData(4, false, false)]
    [InlineData(4, true, true)]
    public void The_invitation_comes_with_its_goal_where_the_platform_can_share(int reached, bool canShare, bool isShown)
    {
        Open();
        InviteFriendsHelper.ShareSheet = canShare ? static (_, done) => done(true) : null;
        Game.StageFlowIndex[(int)GoalRow.Seats] = reached;
        // The index was set without passing through the goals, so the buttons are told to look at
        // it again.
        Game.ActiveButtons();

        Assert.Equal(isShown, ByName.Find("InviteFriendsButton") != null);
    }

    [Fact]
    public void The_share_button_stays_once_a_network_was_offered()
    {
        Open();
        SNSFollowManager.Links[ESNSType.Youtube] = "https://example.org";
        Game.StartRoutine(SNSFollowManager.CheckSNSPopup());
        RunUntil(() => SNSFollowManager.IsVisibleSNSSinglePopup);
        // While the popup itself is open the button must be missing; it may come only after the
        // popup is hidden.
        Assert.Null(ByName.Find("SNSFollowButton"));

        SNSFollowManager.HideSNSSinglePopup();
        RunUntil(() => ByName.Pressable.Contains("SNSFollowButton"));
    }

    [Fact]
    public void The_second_machine_brings_three_jewels_once_and_the_fourth_table_an_offer()
    {
        Open();
        long jewels = Game.Jewel;
        List<(string, long)> reported = [];
        Vantrel.Liftdeck.Analytics.AnalyticsHelper.EarnedJewels += (reason, count) => reported.Add((reason, count));
        Node machine = Game.ZoneNodes[0].OfType<CoffeeMachineNode>().Last();
        machine.Object.Active = true;
        machine.Build();
        RunUntil(Singletons.uiManager.Windows.IsOpen<JewelGuideView>, seconds: 10);
        Assert.Equal((jewels + 3, 3), (Game.Jewel, Game.UnusableJewel));
        Assert.Equal([("Jewel_Guide", 3)], reported);
        // No offer may exist yet, or the wait further down would not prove that the table brought
        // it.
        Assert.Empty(GameFeatures.Get<OfferManager>().CurrentOffers);

        Singletons.uiManager.Windows.CloseAll();
        // A price of zero lets the pad finish without money or a cook standing on it.
        Game.ZoneTableAreas[0][3].SetPrice(new() { [ItemType.Money] = 0 });
        RunUntil(() => GameFeatures.Get<OfferManager>().CurrentOffers.Contains(OfferInfoType.ADSFREEPACK_0), seconds: 10);

        // With the flag cleared by hand, entering the stage again must not set it, although the
        // second machine already stands.
        Preferences.SetBool("GetTutorialJewel", false);
        StageSwitch.Swap(0);
        GameLoop.RunSeconds(1);
        Assert.False(Preferences.GetBool("GetTutorialJewel"));
    }

    [Fact]
    public void Jewels_are_explained_before_the_first_look_that_costs_some()
    {
        Begin();
        BuildFirst(5);
        WindowStack windows = Singletons.uiManager.Windows;
        RunUntil(
            () =>
            {
                // A level-up window may come first, so it is closed from within the condition and
                // the wait goes on.
                if (windows.Top is StarLevelUpView levelUp)
                    levelUp.Close();
                return windows.IsOpen<JewelGuideView>();
            },
            seconds: 20);
        Assert.DoesNotContain(Game.ZoneNodes[0], static station => station.grade > 0);
    }

    [Fact]
    public void A_locked_gate_opens_with_its_goal()
    {
        EnterStage(2);
        (int row, Progress goal) = Game.CurStage.StageFlows.Index()
            .SelectMany(static flow => flow.Item.Progresses, static (flow, goal) => (flow.Index, goal))
            .First(static next => next.goal.floorLock != null);
        // The row is moved straight to the locked goal, so earlier goals of that row need not be
        // met.
        Game.StageFlowIndex[row] = Array.IndexOf(Game.CurStage.StageFlows[row].Progresses, goal);
        foreach (BuildPad pad in goal.checkObjects!.Select(static thing => thing.GetInParents<BuildPad>()!))
        {
            pad.Object.Active = true;
            pad.CreateForCheat();
        }

        GameLoop.RunSeconds(1);
        // Everything the goal asks for is built by now, so the missing star level is all that
        // keeps the obstacles up.
        Assert.All(goal.floorLock!.obstacles, static thing => Assert.True(thing.Active));

        Game.CurInstanceData!.stageStarLevel = goal.starLevel;
        RunUntil(() => !Array.Exists(goal.floorLock.obstacles, static thing => thing.Active));
    }

    [Theory]
    [InlineData(23, false)]
    [InlineData(25, true)]
    public void The_premium_offer_comes_after_five_minutes_from_the_second_day_on(int hoursLater, bool isDue)
    {
        Enter();
        // The saved date lies 23 or 25 hours before FirstDay, one case on each side of a full day.
        Preferences.SetText("gm_fd_24", $"{FirstDay.AddHours(-hoursLater):s}");
        RunUntil(() => Game.IsEndRestore, seconds: 10);
        // One second more than five minutes, counted only after the restore has ended.
        GameLoop.RunSeconds(301);

        Assert.Equal(isDue, GameFeatures.Get<OfferManager>().CurrentOffers.Contains(OfferInfoType.PREMIUM_10));
    }

    /// <summary>
    /// The number is rounded: 99.4 still reads 99, while 99.5 reaches 100 and shows the text for
    /// full.
    /// </summary>
    [Theory]
    [InlineData(99.4f, "99 / 100")]
    [InlineData(99.5f, "滿級")]
    public void The_gauge_counts_up_stays_ten_seconds_after_the_last_change_and_goes(float percent, string text)
    {
        Open();
        StageProgressUI gauge = Singletons.uiManager.StageProgressUI;
        CanvasGroup shown = gauge.Object.Get<CanvasGroup>()!;
        gauge.SetProgress(50, isUseTween: true);
        GameLoop.RunSeconds(8);
        gauge.SetProgress(percent, isUseTween: true);
        // Now 17 seconds after the first change but 9 after the second, so the gauge is still
        // there only if the second restarted its ten seconds. Two more make 11, and it is gone.
        GameLoop.RunSeconds(9);
        Assert.Equal((text, 1), (gauge.Object.GetInChildren<Label>()!.Text, shown.Alpha));

        GameLoop.RunSeconds(2);
        Assert.Equal(0, shown.Alpha);
    }
}
