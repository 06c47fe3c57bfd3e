/*
 * Plays the delivery event, in which the player watches a video for each stop and gets that stop's
 * prize, in periods with a break between them. The tests open a restaurant on a save folder of
 * their own, press the buttons a player would, and then compare purses, stops done and which
 * windows and buttons are shown. Time is moved by skipping the calendar or by coming back to the
 * same save some hours later.
 */
using Brisolo.Tests.Save;
using Game.Delivery;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;
using static Brisolo.Tests.Shop.Shopper;

namespace Brisolo.Tests.Events;

public sealed class DeliveryTests : IDisposable
{
    /// <summary>
    /// The two 600s are minutes: ten hours of deliveries, then a break of ten hours.
    /// </summary>
    static readonly string[] Switches = ["AB_DV_TC=0", "AB_DV_ON=600", "AB_DV_OFF=600"];

    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    static DeliveryManager Delivery => DeliveryManager.Instance;

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Each_video_delivers_one_stop_and_after_the_last_the_button_goes()
    {
        Open(Switches);
        // The prizes are read before the first delivery, so the sums do not depend on what the
        // deliveries change.
        Prize[] prizes = [.. Enumerable.Range(0, Delivery.Stops.Count).Select(Delivery.PrizeAt)];
        long Sum(ERewardType type) => prizes.Where(prize => prize.Type == type).Sum(static prize => prize.Value);
        (long, long) wanted = (Game.Money + Sum(ERewardType.Money), Game.Jewel + Sum(ERewardType.Jewel));
        Press("DeliveryButton");

        foreach (Prize prize in prizes)
        {
            Videos.Play(static () => Press("DeliveryVideoButton"));
            Assert.Contains(prize.Text, TextsOn("Rewards"));
            Singletons.uiManager.Windows.PressClose();
        }

        Assert.Equal(wanted, (Game.Money, Game.Jewel));
        Assert.False(Sees("DeliveryVideoButton") || Singletons.uiManager.FeatureButtons.Delivery.IsShown);
    }

    /// <summary>
    /// With ten hours on and ten off, hour 9 is in the same period, hour 11 in the break and hour
    /// 21 in a new period with no stops done. A clock set back by 500 hours keeps the period.
    /// </summary>
    [Theory]
    [InlineData(9, true, 1)]
    [InlineData(11, false, 1)]
    [InlineData(21, true, 0)]
    [InlineData(-500, true, 1)]
    public void A_period_keeps_its_stops_and_the_next_begins_anew_after_the_break(double hours, bool isShown, int stopsDone)
    {
        Begin(folder.Path, Switches);
        Furnish();
        RunUntil(static () => Delivery.IsOperating);
        Delivery.Deliver();

        ComeBack(folder.Path, hours, Switches);
        GameLoop.RunSeconds(1);
        Assert.Equal((isShown, stopsDone), (Singletons.uiManager.FeatureButtons.Delivery.IsShown, Delivery.StopsDone));
        // After the clock was set back, the time left must not grow beyond one whole period.
        Assert.True(Delivery.TimeLeft.TotalHours <= 10);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_window_closes_when_the_break_begins(bool isOnHisWay)
    {
        Open(Switches);
        Press("DeliveryButton");
        Assert.True(Singletons.uiManager.Windows.IsOpen<DeliveryView>());
        if (isOnHisWay)
        {
            Press("DeliveryVideoButton");
            RunUntil(static () => Delivery.StopsDone == 1);
        }

        Calendar.Skip(TimeSpan.FromMinutes(601));
        GameLoop.RunSeconds(2);
        // The reward of the video lies over the delivery window, so it is closed first; the
        // delivery window must then go by itself.
        if (isOnHisWay)
            Singletons.uiManager.Windows.PressClose();
        GameLoop.RunSeconds(2);

        Assert.False(Singletons.uiManager.Windows.IsOpen<DeliveryView>());
        Assert.False(Singletons.uiManager.FeatureButtons.Delivery.IsShown);
    }

    [Fact]
    public void A_video_that_outlasts_the_window_still_pays_its_stop()
    {
        Open(Switches);
        Prize prize = Delivery.PrizeAt(0);
        // Picks the purse by the kind of prize and reads it anew at each call, so it serves for
        // before and after.
        long Purse() => prize.Type == ERewardType.Money ? Game.Money : Game.Jewel;
        long before = Purse();
        Press("DeliveryButton");
        Press("DeliveryVideoButton");

        Singletons.uiManager.Windows.Close<DeliveryView>();
        // Gives the video time to end after its window has gone.
        GameLoop.RunSeconds(5);

        Assert.Equal((before + prize.Value, 1), (Purse(), Delivery.StopsDone));
    }
}
