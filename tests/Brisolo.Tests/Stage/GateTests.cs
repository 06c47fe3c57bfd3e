using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests;

/// <summary>What opens with goals and with time, and the gauge that tells how far the goals have come.</summary>
public class GateTests
{
    static GameManager Game => Singletons.gameManager;

    static FeatureButtons Buttons => Singletons.uiManager.FeatureButtons;

    [Theory]
    [InlineData(3, 4, nameof(FeatureButtons.IsInviteOpen))]
    public void A_button_comes_with_its_goal_and_not_one_before(int row, int reached, string button)
    {
        Open();

        Assert.Equal((false, true), (IsOpenAt(reached - 1), IsOpenAt(reached)));

        bool IsOpenAt(int goals)
        {
            Game.StageFlowIndex[row] = goals;
            Game.ActiveButtons();
            return (bool)typeof(FeatureButtons).GetProperty(button)!.GetValue(Buttons)!;
        }
    }

    [Theory]
    [InlineData(23, false)]
    [InlineData(25, true)]
    public void The_premium_offer_comes_after_five_minutes_from_the_second_day_on(int hoursLater, bool isDue)
    {
        Enter();
        Calendar.Skip(TimeSpan.FromHours(hoursLater));
        RunUntil(() => Game.IsEndRestore, seconds: 10);
        GameLoop.RunSeconds(301);

        Assert.Equal(isDue, GameFeatures.Get<OfferManager>().CurrentOffers.Contains(OfferInfoType.PREMIUM_10));
    }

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
        GameLoop.RunSeconds(9);
        Assert.Equal((text, 1), (gauge.Object.GetInChildren<Label>()!.Text, shown.Alpha));

        GameLoop.RunSeconds(2);
        Assert.Equal(0, shown.Alpha);
    }
}
