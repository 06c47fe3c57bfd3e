/*
 * Spins the roulette both directly and through its window, and checks the odds, the price, the
 * waiting time, the moment a prize is given and what a save holds. Chance is handled in two ways:
 * the wheel is drawn often enough for its weights to show, or WinNext picks a seed that makes the
 * next draw a wanted prize. Waiting times are passed by moving Calendar, animations by running
 * GameLoop. Jewels, money and the wheel are shared static state, so a test sets them after the
 * game has started and before it presses a button.
 */
using Brisolo.Roulette;
using Brisolo.Tests.Boosts;
using Brisolo.Tests.Save;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;
using static Brisolo.Tests.Shop.Shopper;

namespace Brisolo.Tests.Events;

public sealed class RouletteTests : IDisposable
{
    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    static WindowStack Windows => Singletons.uiManager.Windows;

    static RouletteManager Roulette => RouletteManager.Instance;

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_hundred_thousand_spins_of_each_wheel_match_its_weights()
    {
        const int Spins = 100_000;
        Open();
        foreach (RouletteWheel wheel in RouletteData.GetDatas(1)!.Select(static row => RouletteWheel.Of(row)!))
        {
            double[] shares = new double[wheel.Slots.Count];
            for (int i = 0; i < Spins; i++)
                shares[wheel.Draw()] += 1.0 / Spins;
            double total = wheel.Slots.Sum(static slot => slot.weight);
            // Weights needn't add up to 1, so they are divided by their total: 3 of 12 expects a
            // share of 0.25. With 100,000 spins a share strays by at most about 0.0016 (one
            // standard deviation, at a share of one half), so 0.005 leaves room for three of them.
            Assert.All(wheel.Slots, (slot, place) => Assert.Equal(slot.weight / total, shares[place], tolerance: 0.005));
        }
    }

    [Fact]
    public void One_spin_is_free_three_cost_and_then_the_wheel_rests_and_each_stops_on_its_prize()
    {
        Open("AB_RL_TC=0");
        Game.ActiveButtons();
        Game.Jewel = 100;
        Press("RouletteButton");
        foreach (string button in new[] { "RouletteGetButton", "RouletteJewelButton", "RouletteJewelButton", "RouletteJewelButton" })
        {
            (long money, long jewels) = (Game.Money, Game.Jewel - (Roulette.IsFree ? 0 : GameManager.AD_JEWEL_USE_VALUE));
            Press(button);
            GameLoop.RunSeconds(4);
            // After four seconds the slot that stands highest is taken as the one the wheel has
            // stopped on; its prize must be the one the popup names and the one that was paid.
            Prize top = Windows.Get<RouletteView>()!.Wheel.Prizes.MaxBy(static slot => slot.Object.Position.Y)!.Prize;
            RunUntil(Windows.IsOpen<GetRewardPopup>);

            Assert.Contains(top.Text, TextsOn("Rewards"));
            Assert.Equal(
                (money + (top.Type == ERewardType.Money ? top.Value : 0), jewels + (top.Type == ERewardType.Jewel ? top.Value : 0)),
                (Game.Money, Game.Jewel));
            Windows.PressClose();
            GameLoop.RunSeconds(0.5f);
        }

        Calendar.Skip(TimeSpan.FromHours(3.9));
        RunFrames(2);
        Assert.False(Sees("RouletteGetButton") || Sees("RouletteJewelButton") || Sees("RouletteVideoButton"));
        // With the 3.9 hours before, this makes the four after which the free spin and the three
        // paid ones are back.
        Calendar.Skip(TimeSpan.FromHours(0.1));
        RunUntil(static () => Sees("RouletteGetButton") && Roulette.SpinsLeft == 3);
    }

    [Fact]
    public void The_film_for_a_doubled_spin_brings_one_also_when_the_free_spin_comes_back_meanwhile()
    {
        Open();
        Roulette.Spin();
        RouletteView view = Windows.Open<RouletteView>()!;
        GameLoop.RunSeconds(1);
        string[] doubled = Prizes();
        Press("RouletteVideoButton");
        // Four hours pass while the film is on, so the free spin returns before the film has
        // brought its own. The film's spin must still run on the doubled prizes and leave the free
        // one unspent.
        Calendar.Skip(TimeSpan.FromHours(4));
        RunUntil(() => view.IsShowRunning, seconds: 10);

        Assert.Equal(doubled, Prizes());
        Assert.True(Roulette.IsFree);

        string[] Prizes() => [.. view.Wheel.Prizes.Select(static slot => slot.Prize.Text)];
    }

    [Fact]
    public void A_boost_among_the_prizes_shows_only_when_the_wheel_stands_still()
    {
        Open();
        Windows.Open<RouletteView>();
        WinNext(static prize => prize.Type == ERewardType.PlayerCapacityBuff);
        Press("RouletteGetButton");
        GameLoop.RunSeconds(1);
        // The boost runs from the moment of the spin, but its gauge stays away until the popup
        // opens; otherwise it would give the prize away while the wheel turns.
        Assert.True(BoostKind.PlayerCapacity.Current.IsRunning);
        Assert.Null(Gifts.GaugeOf(nameof(BoostKind.PlayerCapacity)));

        RunUntil(Windows.IsOpen<GetRewardPopup>);
        RunFrames(2);
        Assert.NotNull(Gifts.GaugeOf(nameof(BoostKind.PlayerCapacity)));
    }

    [Fact]
    public void Without_jewels_nothing_is_spun_and_a_clock_set_back_does_not_lengthen_the_wait()
    {
        Open();
        Roulette.Spin();
        Game.Jewel = 2;
        RouletteManager.ShowView();
        Press("RouletteJewelButton");
        // Counted plainly from the time of the last spin, a clock 30 days back would mean a wait
        // of 724 hours. It has to stay within the usual four.
        Calendar.Skip(TimeSpan.FromDays(-30));
        RunFrames(2);

        Assert.Equal((2, 3), (Game.Jewel, Roulette.SpinsLeft));
        Assert.InRange(Roulette.UntilFreeSpin.TotalHours, 3.9, 4);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(5)]
    public void A_game_that_ends_during_a_spin_has_paid_and_given_exactly_once(float seconds)
    {
        Begin(folder.Path);
        Game.SkipTutorialsCheat();
        Roulette.Spin();
        Windows.Open<RouletteView>();
        GameLoop.RunSeconds(1);
        Game.Jewel = 10;
        WinNext(static prize => prize is { Type: ERewardType.Jewel, Value: 20 });
        Press("RouletteJewelButton");
        GameLoop.RunSeconds(seconds);

        folder.KillAndStart();
        // A spin costs 3 and the prize is 20, so 10 - 3 + 20 = 27, whether the game ends at once,
        // during the turn or after it. Paying or giving twice, or losing either, would show in
        // this number.
        Assert.Equal((27, 2), (Game.Jewel, Roulette.SpinsLeft));
    }

    [Fact]
    public void Money_is_worth_as_many_notes_in_a_late_restaurant_and_more_at_a_higher_level()
    {
        Open();
        // Divides by the money unit of the stage, so that prizes of different restaurants can be
        // compared; the cast comes before the division and keeps the fraction.
        static double Notes(int stageId, int level) =>
            (double)Prize.For(stageId, ERewardType.Money, 6, level).Value / Game.StageManager.MoneyUnitOf(stageId);

        // One check for two rules: level 0 brings at least 100 notes, and level 11 at least five
        // times as many as level 0.
        Assert.InRange(Notes(0, 0), 100, Notes(0, 11) / 5);
        Assert.Equal(Notes(0, 11), Notes(9, 11));
    }

    /// <summary>
    /// Tries seeds from 0 to 999 until the current wheel draws a wanted prize, then sets that seed
    /// again, because the trial has used up its draw. It holds for the very next draw, so call it
    /// right before the spin and with the wheel already in place. If no seed fits, First throws.
    /// </summary>
    static void WinNext(Func<Prize, bool> isWanted)
    {
        int seed = Enumerable.Range(0, 1000).First(seed =>
        {
            Dice.Seed(seed);
            return isWanted(Roulette.Wheel.PrizeAt(Roulette.Wheel.Draw()));
        });
        Dice.Seed(seed);
    }
}
